using Veyrand.Core.Characters;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Tests.Support;

/// <summary>What the catalogues must say about the small map.</summary>
public static class SmallWorld
{
    public const string ScenarioId = "small";

    public static VeyrandWorldMetadatas CreateWorldMetadatas(SmallMap map) => new()
    {
        ListCountries = map.Countries.Select((country, index) => new VeyrandCountryMetadata
        {
            OriginalCountryName = country.Name,
            Color = new Rgba(0.2f + (0.2f * index), 0.4f, 0.6f),
            Culture = VeyrandNpc.Culture.Germanic,
            ReligionType = VeyrandReligionMetadata.ReligionType.Catholic,
        }).ToList(),
        ListProvinces = map.Provinces.Select(province => new VeyrandProvinceMetadata
        {
            ProvinceDebugName = province.Name,
            PositionX = province.Index % SmallMap.Columns,
            PositionY = province.Index / SmallMap.Columns,
            ListCountiesName = [province.Name + " Castle", province.Name + " Mill"],
            ListTradeTypes = [VeyrandProvince.TradedGood.Food],
        }).ToList(),
        ListColorsForNewKingdoms = [new Rgba(0.9f, 0.8f, 0.1f)],
        ListHistoricTemplates = [new ScenarioHistoricTemplate { StartingYear = 481 }],
    };

    public static ScenarioMetadata CreateScenario() => new()
    {
        Id = ScenarioId,
        Name = "The small world",
        IsEnabled = true,
        StartingYear = 481,
        EndYear = 1095,
        PlayerKingdomName = "Middlemark",
        KingStartingGold = 200,
    };
}
