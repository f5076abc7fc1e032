using Veyrand.Core.Foundation;

namespace Veyrand.Core.Online;

/// <summary>One of the optional files of the server.</summary>
[Stored]
public class CdnFileEntry
{
    public string Id;
    public string Url;
    public int Version;
    public string Type;
    public string Tag;

    public bool IsBgm() => Type == "bgm";

    public bool IsImage() => Type?.Contains("gfx", StringComparison.Ordinal) == true;
}
