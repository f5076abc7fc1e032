using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Online;

/// <summary>Puts another state of a game into its slot. What stood there is kept beside it until the new state has been loaded.</summary>
public static class SlotRestore
{
    private const string ReplacedSuffix = "_replaced";

    // What comes from outside is read in a slot of its own before it may touch anybody's game.
    private static readonly string TrialGameId = Guid.Empty.ToString();

    private static DataContainer Container => DataContainer.Instance;

    private static DataSaver Saver => (DataSaver)Container.DataSaver;

    /// <summary>True when the current game has an autosave to go back to.</summary>
    public static bool HasAutoSave()
    {
        Saver.WaitForWrites();
        return HasFiles(Saver.GetAutoSaveBackupDestinationPath());
    }

    /// <summary>Puts the autosave in the place of the current game, which must then be loaded anew.</summary>
    public static void FromAutoSave()
    {
        if (!HasAutoSave())
        {
            throw new FileNotFoundException("The game has no autosave");
        }

        Replace(Saver.GetCurrentGameId(), Saver.RestoreAutoSaveFolder);
    }

    /// <summary>
    /// Has a folder filled behind the game and, when that holds a whole game, makes it the slot of this id and selects it.
    /// Fails otherwise, and changes nothing.
    /// </summary>
    public static async Task FromOutside(string gameId, Action<string> fillFolder)
    {
        var trial = SavedGame.OpenStore();
        var trialFolder = trial.GetFolderName(TrialGameId);
        try
        {
            trial.DeleteSaveFolder(TrialGameId);
            await Task.Run(() => fillFolder(SaveManager.DetermineSavePath(trialFolder)));
            var card = ReadCard(trial, gameId);
            Replace(gameId, () => SaveManager.RestoreFolder(trialFolder, trial.GetFolderName(gameId)));
            var saves = Container.GetListGameSaves() ?? [];
            if (!saves.Exists(save => save.GameId == gameId))
            {
                Container.SaveGameSaves([.. saves, card]);
            }

            Container.SetGameSaveId(gameId);
        }
        catch
        {
            trial.DeleteSaveFolder(TrialGameId);
            throw;
        }
    }

    /// <summary>The current game has loaded. If it was a restored one, its card follows it and what it replaced may go.</summary>
    public static void Confirm()
    {
        var gameId = Saver.GetCurrentGameId();
        if (!IsPending(gameId))
        {
            return;
        }

        var driver = VeyrandGameEngine.Instance;
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        if (driver.World.GetKingdomById(player.CurrentKingdomId) is { } kingdom)
        {
            Container.UpdateGameSaveMetadata(gameId, driver.CurrentDayIndex, player, kingdom, driver.World, driver.GetSaveSettings());
        }

        DropReplaced(gameId);
    }

    /// <summary>The current game could not be loaded. If it was a restored one, the slot is again what it was before, and the answer is true.</summary>
    public static bool Undo()
    {
        var gameId = Saver.GetCurrentGameId();
        if (!IsPending(gameId))
        {
            return false;
        }

        Saver.WaitForWrites();
        if (HasFiles(GetReplaced(gameId)))
        {
            SaveManager.RestoreFolder(GetReplaced(gameId), Saver.GetFolderName(gameId));
        }
        else
        {
            Container.DeleteGameSave(new GameSaveMetadata { GameId = gameId });
        }

        return true;
    }

    /// <summary>Deletes what was kept for a game, if anything was.</summary>
    public static void DropReplaced(string gameId)
    {
        if (IsPending(gameId))
        {
            // Moved away in one step: half a folder must never pass for a state to go back to.
            var trialFolder = Saver.GetFolderName(TrialGameId);
            SaveManager.RestoreFolder(GetReplaced(gameId), trialFolder);
            Directory.Delete(SaveManager.DetermineSavePath(trialFolder), true);
        }
    }

    private static string GetReplaced(string gameId) => Saver.GetFolderName(gameId) + ReplacedSuffix;

    private static bool IsPending(string gameId) => Directory.Exists(SaveManager.DetermineSavePath(GetReplaced(gameId)));

    private static bool HasFiles(string folderName)
    {
        var folder = SaveManager.DetermineSavePath(folderName);
        return Directory.Exists(folder) && Directory.EnumerateFiles(folder).Any();
    }

    // After a restore that never came to be loaded, the kept folder is still the last state known to be good.
    private static void Replace(string gameId, Action putInPlace)
    {
        if (!IsPending(gameId) && Saver.CheckSaveExists(gameId) && HasFiles(Saver.GetFolderName(gameId)))
        {
            SaveManager.CopyFolder(Saver.GetFolderName(gameId), GetReplaced(gameId), true);
        }

        Directory.CreateDirectory(SaveManager.DetermineSavePath(GetReplaced(gameId)));
        putInPlace();
    }

    private static GameSaveMetadata ReadCard(DataSaver trial, string gameId)
    {
        trial.SetCurrentGameId(TrialGameId);
        return (trial.IsSlotVouchedFor() ? GameList.MakeCard(trial, gameId) : null) ?? throw new InvalidDataException("The archive holds no whole game");
    }
}
