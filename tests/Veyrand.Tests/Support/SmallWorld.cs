using Veyrand.Core;

namespace Veyrand.Tests;

/// <summary>What the catalogues must say about the small map, and stand-ins for words that are not written yet.</summary>
public static class SmallWorld
{
    public const string ScenarioId = "small";

    /// <summary>With this begin the ids of records that stand in for unwritten ones.</summary>
    public const string StandIn = "plain-";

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

    /// <summary>Names and words for tests that run without the written content.</summary>
    public static void FillGaps(ProceduralTextMetadata words)
    {
        foreach (var field in typeof(ProceduralTextMetadata).GetFields())
        {
            if (field.GetValue(words) is ProceduralTextSample { ListWords.Count: 0 } sample)
            {
                var name = field.Name.Replace("List", "");
                sample.ListWords = [name + "bert", name + "win", name + "mund"];
                sample.ListSecondWords = sample.ListWords;
            }
        }
    }

    /// <summary>A plain record for every event type that the written content does not know yet.</summary>
    public static void FillGaps(VeyrandEventMetadatas events)
    {
        var known = events.ListTriggerEvents.Select(record => record.Trigger).ToHashSet();
        events.ListTriggerEvents.AddRange(Enum.GetValues<VeyrandTriggerEvent.TriggerEvent>()
            .Where(type => !known.Contains(type))
            .Select(type => new VeyrandTriggerEvent
            {
                Id = StandIn + type,
                Trigger = type,
                Title = type.ToString(),
                ListPossibleTexts = ["It has happened."],
                ListChoices = [new VeyrandTriggerEvent.EventChoice { Label = "So be it" }],
            }));
    }
}
