namespace Veyrand.Core.Platform;

/// <summary>Something of the game's art that the rules only know by name.</summary>
public abstract class NamedAsset
{
    public string Name;

    public override string ToString() => Name ?? "";
}
