using Newtonsoft.Json;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Platform;

/// <summary>A sound or a piece of music by its name; the window plays it. Written in content files as the bare name.</summary>
[JsonConverter(typeof(NamedAssetJsonConverter))]
public sealed class AudioClip : NamedAsset
{
    public AudioClip()
    {
    }

    public AudioClip(string name) => Name = name;
}
