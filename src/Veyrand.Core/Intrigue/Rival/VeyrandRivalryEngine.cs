/*
 * Keeps the state of the one rivalry in a single field, where null stands for no rival. Init
 * registers the engine with the game engine; loading or importing replaces the field, saving or
 * exporting hands it on. The data belongs to one player character, so GetRivalId drops it when
 * asked for another, and OnNpcDied drops it once a revealed rival is dead.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Intrigue;

/// <summary>The one duke who makes a king's life hard.</summary>
public partial class VeyrandRivalryEngine : IVeyrandEngine
{
    public const string PREFS_RIVALRY = "PREFS_RIVALRY";

    private static VeyrandRivalryEngine instance;

    private VeyrandRivalryData veyrandRivalryData;

    public static VeyrandRivalryEngine Instance => instance ??= new VeyrandRivalryEngine();

    public void Init() => RegisterToGameEngine();

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public void RestartGame() => veyrandRivalryData = null;

    public void LoadGameSave() => veyrandRivalryData = DataContainer.Instance.DataSaver.Load<VeyrandRivalryData>(PREFS_RIVALRY, true);

    public void SaveGame()
    {
        // Without data the stored entry is deleted, or the next load would bring back a rivalry
        // that has ended.
        if (veyrandRivalryData == null)
        {
            DataContainer.Instance.DataSaver.Delete(PREFS_RIVALRY, true);
        }
        else
        {
            DataContainer.Instance.DataSaver.Save(PREFS_RIVALRY, veyrandRivalryData, true);
        }
    }

    public void ImportGameSave(RemoteGameSave gameSave) => veyrandRivalryData = gameSave.RivalryData;

    public void ExportToGameSave(RemoteGameSave gameSave) => gameSave.RivalryData = veyrandRivalryData;

    /// <summary>A rival hates one man, and not the next.</summary>
    internal void OnPlayerChanged() => veyrandRivalryData = null;

    public bool IsRivalryEnabled() => VeyrandGameEngine.Instance.GetSaveSettings().IsRivalryEnabled;

    /// <summary>The rival of the player's character; an heir starts without one.</summary>
    public string GetRivalId(VeyrandNpc npc)
    {
        // Data kept for player 7 is cleared when player 8 asks, who gets null; a null or
        // non-player npc clears nothing and gets the current rival's id.
        if (npc != null && npc.IsPlayer && veyrandRivalryData != null && veyrandRivalryData.PlayerNpcId != npc.Id)
        {
            veyrandRivalryData = null;
        }

        return veyrandRivalryData?.RivalNpcId;
    }

    public bool IsRivalryRevealed() => veyrandRivalryData is { IsRivalryRevealed: true };

    public void OnNpcDied(VeyrandNpc npc)
    {
        // IsRivalryRevealed is false without data, so it must be tested before RivalNpcId is read.
        if (!IsRivalryEnabled() || !IsRivalryRevealed() || veyrandRivalryData.RivalNpcId != npc.Id)
        {
            return;
        }

        VeyrandGameEngine.Instance.TriggerEvent(VeyrandTriggerEvent.TriggerEvent.RivalryDeath, new Dictionary<string, object> { ["target"] = npc }, 0, 0);
        veyrandRivalryData = null;
    }
}
