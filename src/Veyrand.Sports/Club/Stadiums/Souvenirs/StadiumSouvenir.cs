/*
 * Describes one monument with its place, its form, the moment it honours and its inscription, and
 * tells whether it is still being built.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Club;

/// <summary>A monument in the coach's stadium to a great moment of the club.</summary>
[Stored]
public class StadiumSouvenir(
    StadiumSouvenir.SouvenirSection section,
    Souvenir.SouvenirType souvenirType,
    StadiumSouvenir.SouvenirMonumentType monumentType,
    string entityId,
    string entityName,
    string description,
    int year)
{
    public string Id = RandomExtension.GenerateShortId();
    public SouvenirSection Section = section;
    public Souvenir.SouvenirType SouvenirType = souvenirType;
    public SouvenirMonumentType MonumentType = monumentType;
    /// <summary>
    /// Not set by the constructor, so a new monument is Common until a rarity is assigned.
    /// </summary>
    public SouvenirRarity Rarity;
    public string EntityId = entityId;
    public string EntityName = entityName;
    public string Description = description;
    /// <summary>
    /// Until it is set, this is the earliest possible date, and IsBuilding gives false.
    /// </summary>
    public DateTime EndBuilding;
    public int Year = year;

    /// <summary>
    /// The names are more than labels: SouvenirTextMetadata writes the member's name into the
    /// inscription in place of SECTION.
    /// </summary>
    public enum SouvenirSection
    {
        Outdoor = 0,
        MainEntrance = 1,
        LeftField = 2,
        CenterField = 3,
        RightField = 4,
    }

    public enum SouvenirMonumentType
    {
        Statue = 0,
        Plaque = 1,
        Memorabilia = 2,
        Exposition = 3,
        Banner = 4,
    }

    public enum SouvenirRarity
    {
        Common = 0,
        Uncommon = 1,
        Rare = 2,
        Epic = 3,
    }

    public bool IsBuilding() => SportsClock.Now < EndBuilding;
}
