using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Simulation;

/// <summary>Keeps every catalogue that was read, so that a second game does not read it again.</summary>
public static class CatalogueShelf
{
    private static readonly ConditionalWeakTable<IAssetStore, ConcurrentDictionary<string, Lazy<object>>> shelves = [];

    /// <summary>The catalogue of this name below "catalogues" in the content. Whoever asks while another thread reads it waits for that one.</summary>
    public static T Get<T>(string name)
        where T : class, new() => (T)shelves.GetOrCreateValue(GamePlatform.Assets)
            .GetOrAdd(name, static (key, source) => new Lazy<object>(() => source.LoadCatalogue<T>(key)), GamePlatform.Assets)
            .Value;
}
