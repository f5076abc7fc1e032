using Newtonsoft.Json;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

/// <summary>The world's catalogue: countries, provinces, and what history has ready for them.</summary>
[Catalogue("world")]
public class VeyrandWorldMetadatas : IVeyrandTranslatableContainer
{
    [MustBeSet]
    public List<VeyrandCountryMetadata> ListCountries = [];

    [MustBeSet]
    public List<VeyrandProvinceMetadata> ListProvinces = [];

    public List<ScenarioProvinceOverride> ListProvinceOverrides = [];

    [MustBeSet]
    public List<TextAndTranslation> ListNewKingdomNames = [];

    [MustBeSet]
    public List<Rgba> ListColorsForNewKingdoms = [];

    [MustBeSet]
    public List<HistoricalEventMetadata> ListHistoricalNames = [];

    [MustBeSet]
    public List<HistoricalEventMetadata> ListHistoricalChronicles = [];

    [MustBeSet]
    public List<ScenarioHistoricTemplate> ListHistoricTemplates = [];

    [JsonIgnore]
    private Dictionary<string, VeyrandProvinceMetadata> provincesByName;

    [JsonIgnore]
    private List<VeyrandProvinceMetadata> provincesOfIndex;

    public VeyrandProvinceMetadata GetProvinceMetadataByName(string name)
    {
        // The driver may put another edition's list in place after this one was read.
        if (provincesByName == null || provincesOfIndex != ListProvinces)
        {
            provincesByName = new Dictionary<string, VeyrandProvinceMetadata>(StringComparer.Ordinal);
            provincesOfIndex = ListProvinces;
            foreach (var province in ListProvinces)
            {
                provincesByName.TryAdd(province.ProvinceDebugName ?? "", province);
            }
        }

        return name == null ? null : provincesByName.GetValueOrDefault(Glossary.ToEnglish(name));
    }

    public VeyrandCountryMetadata GetCountryById(string countryName) => ListCountries.Find(country => country.OriginalCountryName == countryName);

    /// <summary>The name that history gave the first son of this king, or null.</summary>
    public string GetHeirName(VeyrandKingdom kingdom, VeyrandNpc fatherNpc) => ListHistoricalNames.Find(entry =>
        entry.Type == HistoricalEventMetadata.EventTriggerType.FirstHeirName
        && entry.KingdomName == kingdom.OriginalCountryName
        && Glossary.IsName(entry.FatherName, fatherNpc.FirstName))?.HeirName;

    public HistoricalEventMetadata GetHistoricalChronicleByYear(int year) => ListHistoricalChronicles.Find(entry => entry.HistoricalChronicleYear == year);

    public ScenarioHistoricTemplate GetDefaultHistoricalTemplate() => ListHistoricTemplates.FirstOrDefault();

    public ScenarioHistoricTemplate GetHistoricalTemplateByYear(int year) => ListHistoricTemplates.Find(template => template.StartingYear == year);

    public ScenarioHistoricTemplate GetHistoricalTemplateById(string id) => ListHistoricTemplates.Find(template => template.Id == id);

    public string GetTranslatableContainerKey() => nameof(VeyrandWorldMetadatas);

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
    [
        new(nameof(ListNewKingdomNames), IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListNewKingdomNames)),
        new(nameof(ListHistoricalChronicles), IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListHistoricalChronicles)),
        new(nameof(ListHistoricTemplates), IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListHistoricTemplates)),
    ];
}
