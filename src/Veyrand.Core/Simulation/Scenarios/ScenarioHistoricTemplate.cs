/*
 * Describes a historic start for a game: the year, the technology level, and the provinces, rulers
 * and countries to be changed. It is mostly data, and its two lookups put up with gaps: a missing
 * description gives an empty string, a missing ruler null.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Simulation;

/// <summary>The world as it stood in a year of history, ready to start a game from.</summary>
public class ScenarioHistoricTemplate : VeyrandGenericMetadataEntity
{
    [MustBeSet]
    public int StartingYear;

    public int StartingEra;
    public bool IsEnabled = true;
    public Sprite TemplateImage;

    [MustBeSet]
    public LongTextAndTranslation DescriptionAndTranslations;

    public bool HasSpecialMetadatas = true;
    public bool ShouldEnableVikings;
    public bool ShouldEnableSassanid;
    public bool ShouldAdvanceTechAtStart;
    public VeyrandTechnology.TechnologyRarity StartingTechLevel;
    public List<ScenarioProvinceOverride> ListProvinceOverrides = [];
    public List<ScenarioRulerOverride> ScenarioRulerOverride = [];
    public List<VeyrandCountryMetadata> ListAdditionalCountries = [];
    public List<string> ScenarioNewCountries = [];
    public List<VeyrandCountryMetadata> ListOverrideCountries = [];

    public string GetDescription() => DescriptionAndTranslations?.GetText() ?? "";

    /// <summary>
    /// In the body the name means the list field, not the type of the same name. The first entry
    /// with exactly this country name wins, case included.
    /// </summary>
    public ScenarioRulerOverride GetRulerOverrideForCountry(string countryName) =>
        ScenarioRulerOverride?.Find(ruler => ruler.CountryName == countryName);
}
