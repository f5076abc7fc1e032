using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>Keeps the cup that is being played.</summary>
public class WorldCupEngine : SportsEngine<WorldCupEngine>
{
    private const string PREFS_WORLD_CUP = "PREFS_WORLD_CUP";

    private WorldCup currentWorldcup;

    public override void RestartGame() => currentWorldcup = null;

    public T CreateWorldCup<T>()
        where T : WorldCup, new()
    {
        var cup = new T();
        ImportGameSave(cup);
        return cup;
    }

    /// <summary>The running cup; null when there is none or it is of another kind.</summary>
    public T GetCurrentWorldCup<T>()
        where T : WorldCup => (currentWorldcup ??= DataContainer.Instance.LoadFromSlot<WorldCup>(PREFS_WORLD_CUP)) as T;

    public void SaveWorldCup() => DataContainer.Instance.SaveToSlot(PREFS_WORLD_CUP, GetCurrentWorldCup<WorldCup>());

    public void DeleteWorldCup()
    {
        currentWorldcup = null;
        DataContainer.Instance.DeleteFromSlot(PREFS_WORLD_CUP);
    }

    /// <summary>Makes this cup the running one; null changes nothing.</summary>
    public void ImportGameSave(WorldCup worldCup)
    {
        if (worldCup != null)
        {
            currentWorldcup = worldCup;
            SaveWorldCup();
        }
    }
}
