/*
 * Starts a game on the full map with a freshly generated world. Start prepares the game, the map
 * and the save in that order, and Generate then builds the world from them. The map is shared
 * between games and reset by each Start, so an earlier game must be finished with it.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Tests.Support;

/// <summary>A game on the map and with the catalogues that players get.</summary>
internal static class RealWorld
{
    private static WorldMap map;

    public static TestGame Start(string scenarioId, int seed = 1, string templateId = null, bool canWomenRule = false)
    {
        var game = TestGame.WithoutWorld(seed);
        map ??= WorldMap.Load(GamePlatform.Assets);
        map.Reset();
        GamePlatform.Map = map;
        var config = new NewGameSaveConfig { CanWomenRule = canWomenRule, HistoricalTemplateId = templateId };
        DataContainer.Instance.AddNewSave(scenarioId, SaveSettings.SaveDifficulty.Regular, config);
        game.Driver.Init();
        // Seeded again after Init, so that random numbers drawn during the setup do not shift the
        // world that is generated.
        RandomExtension.Seed(seed);
        game.Driver.InitWorld(Generate(game, scenarioId, templateId));
        return game;
    }

    /// <summary>
    /// Needs the map and the current save that Start sets up.
    /// </summary>
    public static VeyrandWorld Generate(TestGame game, string scenarioId, string templateId = null)
    {
        var catalogue = game.Driver.WorldMetadatas;
        var scenario = game.Driver.ScenarioMetadatas.GetMetadataById(scenarioId);
        // The named template wins, then the one for the scenario's starting year, then the
        // default.
        var template = catalogue.GetHistoricalTemplateById(templateId)
            ?? catalogue.GetHistoricalTemplateByYear(scenario.StartingYear)
            ?? catalogue.GetDefaultHistoricalTemplate();
        return VeyrandKingdomGenerator.GenerateWorld(
            map, catalogue, game.Driver.ProceduralTextMetadata, scenario, DataContainer.Instance.GetCurrentGameSave(), template);
    }
}
