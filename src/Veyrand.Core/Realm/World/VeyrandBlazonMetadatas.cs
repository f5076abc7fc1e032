using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Realm;

/// <summary>The pictures of which coats of arms are made.</summary>
[Catalogue("blazons")]
public class VeyrandBlazonMetadatas
{
    /// <summary>The exclusive symbols stand at the end, so that a drawn index never reaches them.</summary>
    [MustBeSet]
    public List<Sprite> ListBlazonSymbols = [];

    [MustBeSet]
    public List<Sprite> ListBlazonForeground = [];

    [MustBeSet]
    public List<Sprite> ListDynastyBlazonForeground = [];

    /// <summary>Symbols that are never drawn at random.</summary>
    public List<Sprite> ListExclusiveBlazons = [];

    private List<Sprite> listAvailableBlazons;

    /// <summary>The index of a symbol that any house may bear.</summary>
    public int GetRandomBlazon()
    {
        if (listAvailableBlazons is not { Count: > 0 })
        {
            listAvailableBlazons = ListBlazonSymbols.FindAll(symbol => !ListExclusiveBlazons.Exists(exclusive => exclusive.Name == symbol.Name));
        }

        return RandomExtension.NextInt(0, listAvailableBlazons.Count - 1);
    }

    public Sprite GetBlazonById(int id) => GetElement(ListBlazonSymbols, id);

    public Sprite GetForegroundById(int id, bool isDynastyBlazon) => GetElement(isDynastyBlazon ? ListDynastyBlazonForeground : ListBlazonForeground, id);

    private static Sprite GetElement(List<Sprite> sprites, int id) => id >= 0 && id < sprites.Count ? sprites[id] : null;
}
