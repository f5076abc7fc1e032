using System.Xml.Linq;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Xunit;

namespace Veyrand.Core.Tests.Content;

/// <summary>Lists of texts are read by number: one entry too few is a crash, one too many shifts every name.</summary>
public sealed class TextListsTests
{
    private static readonly (int Length, string[] Lists)[] Lengths =
    [
        (Enum.GetValues<VeyrandNpc.Culture>().Length, ["culture_ruler_labels", "culture_ruler_labels_female"]),
        (Enum.GetValues<VeyrandNpc.HealthDecreaseCause>().Length, ["npc_death_causes"]),
        (Enum.GetValues<VeyrandNpc.AttributeType>().Length, ["npc_attributes", "artefact_effects"]),
        (Enum.GetValues<VeyrandNpcRelationship.RelationshipChangeReason>().Length, ["npc_rel_change_reasons"]),
        (Enum.GetValues<VeyrandAdvisorsCouncil.AdvisorType>().Length, ["advisor_types"]),
        (Enum.GetValues<VeyrandBuilderMetadatas.ConstructionType>().Length, ["construction_types"]),
        (Enum.GetValues<VeyrandCounty.TaxLevels>().Length, ["tax_levels"]),
        (Enum.GetValues<VeyrandProvince.TradedGood>().Length, ["trade_goods"]),
        (Enum.GetValues<SaveSettings.SaveDifficulty>().Length, ["difficulty_titles", "difficulty_hints"]),
        (Enum.GetValues<SaveSettings.MapLayer>().Length, ["map_layers"]),
        (Enum.GetValues<HelpMessage.HelpSection>().Length, ["help_sections"]),
        (2, ["laws_generic_choices", "laws_castles_upkeep"]),
        (3, ["laws_authority_levels", "laws_duels_levels", "new_game_difficulties", "rankings_categories", "trade_price_categories"]),
        (4, ["laws_inheritance_levels", "expedition_themes"]),
        (5, ["achievements_categories", "hunt_regions"]),
        (6, ["god_mode_menu_options", "mp_task_goals", "game_adjectives"]),
        (7, ["virtues_name", "virtues_labels"]),
    ];

    [Fact]
    public void Every_list_has_an_entry_for_each_number_in_every_language()
    {
        using var platform = HeadlessPlatform.Install();
        var folder = Path.Combine(platform.Assets.ContentPath, "texts");
        var english = ReadLengths(folder);

        Assert.Empty(Lengths.SelectMany(kind => kind.Lists.Where(list => english.GetValueOrDefault(list) != kind.Length)));
        Assert.True(english["loading_messages"] >= 20);
        foreach (var language in Directory.EnumerateDirectories(folder))
        {
            Assert.Empty(
                ReadLengths(language).Where(list => english.GetValueOrDefault(list.Key) != list.Value)
                    .Select(list => $"{Path.GetFileName(language)}: {list.Key}"));
        }
    }

    private static Dictionary<string, int> ReadLengths(string folder) => Directory.EnumerateFiles(folder, "*.xml")
        .SelectMany(file => XDocument.Load(file).Descendants("string-array"))
        .ToDictionary(list => (string)list.Attribute("name"), list => list.Elements("item").Count());
}
