using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Realm;

/// <summary>What a country of the map is like when its kingdom begins: name, colours, people, faith and first king.</summary>
public class VeyrandCountryMetadata
{
    public enum ContinentalRegion
    {
        Hibernia = 0,
        Britannia = 1,
        Sardinia = 2,
        Corsica = 3,
        Europe = 4,
        Norseland = 5,
        Persia = 6,
        India = 7,
        Asia = 8,
    }

    /// <summary>The name that the map gives the country.</summary>
    [MustBeSet]
    public string OriginalCountryName;

    /// <summary>The name to show instead; empty for none.</summary>
    public string OverrideName;

    [MustBeSet]
    public string InitialKingName;

    [MustBeSet]
    public string InitialKingLastName;

    public Rgba Color;
    public VeyrandNpc.Culture Culture;
    public VeyrandReligionMetadata.ReligionType ReligionType;
    public VeyrandKingdom.InheritanceRule DefaultInheritanceRule;
    public ContinentalRegion Continent = ContinentalRegion.Europe;

    /// <summary>-1 draws a blazon.</summary>
    public int BlazonIndex = -1;

    [MustBeSet]
    public string CapitalCityName;

    public List<Translation> ListNameTranslations = [];

    public string GetOverrideName() => Translation.GetTranslationFromListOrDefault(OverrideName, ListNameTranslations);
}
