namespace Veyrand.Core.Simulation;

/// <summary>
/// One field of the simulation that begins, is saved, is loaded and ends together with a game; an engine without data of its own skips those steps.
/// </summary>
public interface IVeyrandEngine
{
    /// <summary>Adds the engine to the driver's list, whose order is the order of every later walk.</summary>
    void RegisterToGameEngine();

    /// <summary>Forgets the game.</summary>
    void RestartGame()
    {
    }

    /// <summary>Reads the engine's data from the current slot.</summary>
    void LoadGameSave()
    {
    }

    /// <summary>Writes the engine's data to the current slot.</summary>
    void SaveGame()
    {
    }

    /// <summary>Takes the engine's part from a whole game.</summary>
    void ImportGameSave(RemoteGameSave gameSave)
    {
    }

    /// <summary>Puts the engine's part into a whole game.</summary>
    void ExportToGameSave(RemoteGameSave gameSave)
    {
    }
}
