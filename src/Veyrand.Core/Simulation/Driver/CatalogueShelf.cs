namespace Veyrand.Core;

/// <summary>Keeps every catalogue that was read, so that a second game does not read it again.</summary>
public static class CatalogueShelf
{
    private static readonly Dictionary<string, object> shelf = new(StringComparer.Ordinal);
    private static IAssetStore source;

    /// <summary>The catalogue of this name below "catalogues" in the content.</summary>
    public static T Get<T>(string name)
        where T : class, new()
    {
        if (source != GamePlatform.Assets)
        {
            source = GamePlatform.Assets;
            shelf.Clear();
        }

        if (!shelf.TryGetValue(name, out var catalogue))
        {
            shelf[name] = catalogue = source.LoadCatalogue<T>(name);
        }

        return (T)catalogue;
    }
}
