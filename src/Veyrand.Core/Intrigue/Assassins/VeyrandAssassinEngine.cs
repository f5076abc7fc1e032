/*
 * Holds the one guild of the running game, ties it to the game engine and updates a member's
 * record when his plot ends. Init has to run before the guild recruits or works out a price, since
 * both read the plot metadata. The member data is created on first use when a restart or a load
 * has left none. Plots report back with the assassin's id.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Intrigue;

/// <summary>The assassins' guild: its members, their prices and their record.</summary>
public partial class VeyrandAssassinEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const string PREFS_ASSASSINS = "PREFS_ASSASSINS";

    private static VeyrandAssassinEngine instance;

    private VeyrandAssassinData assassinData;
    private VeyrandPlotMetadatas metadatas;

    public static VeyrandAssassinEngine Instance => instance ??= new VeyrandAssassinEngine();

    public void Init(VeyrandPlotMetadatas plotMetadatas)
    {
        metadatas = plotMetadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public void RestartGame() => assassinData = null;

    public void LoadGameSave() => assassinData = LoadData<VeyrandAssassinData>(PREFS_ASSASSINS);

    public void SaveGame()
    {
        if (assassinData != null)
        {
            SaveData(PREFS_ASSASSINS, assassinData);
        }
    }

    public void ImportGameSave(RemoteGameSave gameSave) => assassinData = gameSave.AssassinData;

    public void ExportToGameSave(RemoteGameSave gameSave) => gameSave.AssassinData = assassinData;

    public void OnDayPassed(int currentDay, int dayOfYear)
    {
        if (dayOfYear % 60 == 0)
        {
            FillPoolOfAssassins();
        }
    }

    public VeyrandAssassinData GetAssassinData() => assassinData ??= new VeyrandAssassinData();

    public VeyrandAssassinProfile GetAssassinProfileByNpcId(string id) => GetAssassinData().GetAssassinProfileById(id);

    public int GetAvailableAssassinsCount() => GetAssassinData().AssassinsPoolSize;

    public void OnPlotExecuted(string assassinNpcId, bool isSuccess, bool isRevealed)
    {
        var profile = GetAssassinProfileByNpcId(assassinNpcId);
        if (profile == null)
        {
            return;
        }

        var intrigue = GetNpcById(assassinNpcId)?.AttributeIntrigue ?? 0;
        // The chance falls by 20 for each point of Intrigue, down to 10: Intrigue 3 gives 40,
        // Intrigue 5 gives 10. A missing character counts as Intrigue 0.
        var isExposed = isRevealed && RandomExtension.RollD100() < Math.Max(10, 100 - (20 * intrigue));
        profile.OnPlotFinished(isSuccess, isExposed);
    }

    /// <summary>
    /// An id without a profile, as from a plot with no assassin, changes nothing.
    /// </summary>
    public void OnPlotCanceled(string assassinNpcId) => GetAssassinProfileByNpcId(assassinNpcId)?.OnPlotCanceled();
}
