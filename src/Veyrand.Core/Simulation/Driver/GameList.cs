using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Simulation;

/// <summary>Keeps the list of saved games true to the games that lie on the disk.</summary>
public static class GameList
{
    /// <summary>Adds the games that the list has lost, and takes a game's own card where it is newer than the list's.</summary>
    public static void Mend()
    {
        var container = DataContainer.Instance;
        var cards = container.GetListGameSaves() ?? [];
        var store = SavedGame.OpenStore();
        var hasChanged = false;
        foreach (var gameId in store.FindGameIds())
        {
            var place = cards.FindIndex(card => card.GameId == gameId);
            var own = store.Peek<GameSaveMetadata>(DataContainer.PREFS_CARD, gameId) is { } card && card.GameId == gameId ? card : null;
            if (place >= 0 && own?.LastModificationDate > cards[place].LastModificationDate)
            {
                cards[place] = own;
                hasChanged = true;
            }
            else if (place < 0 && (own ?? ReadCard(store, gameId)) is { } found)
            {
                cards.Add(found);
                hasChanged = true;
            }
        }

        if (hasChanged)
        {
            container.SaveGameSaves(cards);
        }

        if (container.GetLastGameSaveId() == null && cards.Where(card => card.LastModificationDate > 0).MaxBy(card => card.LastModificationDate) is { } last)
        {
            container.SetGameSaveId(last.GameId);
        }
    }

    /// <summary>A card for the game that the store has selected, made from the game itself; null when it holds none.</summary>
    internal static GameSaveMetadata MakeCard(DataSaver store, string gameId)
    {
        if (store.Load<VeyrandWorld>(VeyrandGameEngine.PREFS_WORLD, true) is not { ListKingdoms.Count: > 0 } world)
        {
            return null;
        }

        var settings = store.Load<SaveSettings>(VeyrandGameEngine.PREFS_SAVE_SETTINGS, true) ?? new SaveSettings();
        var config = new NewGameSaveConfig { IsIronMan = settings.IsIronManMode, IsPeacefulMode = settings.IsPeacefulMode };
        return new GameSaveMetadata(gameId, world.GetScenarioConfig().ScenarioId, settings.Difficulty, config)
        {
            LastModificationDate = TimeUtils.GetCurrentTimestamp(),
        };
    }

    private static GameSaveMetadata ReadCard(DataSaver store, string gameId)
    {
        store.SetCurrentGameId(gameId);
        return MakeCard(store, gameId);
    }
}
