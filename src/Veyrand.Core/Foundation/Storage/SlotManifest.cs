namespace Veyrand.Core.Foundation;

/// <summary>Which files make up the last save of a game and the one before it, each by its key and seal.</summary>
[Stored]
internal sealed class SlotManifest
{
    public const string Key = "MANIFEST";

    public Dictionary<string, string> Current = [];
    public Dictionary<string, string> Previous = [];
}
