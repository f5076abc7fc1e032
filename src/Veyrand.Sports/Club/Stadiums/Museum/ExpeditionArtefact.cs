using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Club;

/// <summary>A find that an expedition can bring home for the stadium's museum.</summary>
public class ExpeditionArtefact
{
    public string Id = RandomExtension.GenerateShortId();
    [MustBeSet]
    public string Name;
    public ArtefactRarity Rarity;
    [MustBeSet]
    public string Description;
    public string InfoLink;
    [MustBeSet]
    public string DiscoveryEventText;

    public enum ArtefactRarity
    {
        Common = 0,
        Uncommon = 1,
        Rare = 2,
        Epic = 3,
        Lumenor = 4,
    }

    public int GetMuseumValue() => (int)Rarity + 1;
}
