/*
 * Gives derived engines protected one-line helpers that forward to the shared Instance of the game
 * engine, the character engine, the text service or the data container. Nothing is cached here:
 * each call looks the singleton up again, so a replaced world or changed settings show at once.
 * Those instances must exist before a helper is called.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Simulation;

/// <summary>Short ways to the world, the characters, the settings, the texts and the store for the engines of the simulation.</summary>
public abstract class VeyrandBaseEngine
{
    protected VeyrandWorld GetWorld() => VeyrandGameEngine.Instance.World;

    protected VeyrandNpc GetPlayerNpc() => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    protected VeyrandNpc GetNpcById(string id) => VeyrandCharacterEngine.Instance.GetNpcById(id);

    protected SaveSettings GetSaveSettings() => VeyrandGameEngine.Instance.GetSaveSettings();

    /// <summary>
    /// This and the two helpers below read the settings afresh through GetSaveSettings, so they
    /// fail if no settings are there yet.
    /// </summary>
    protected bool IsTutorialInProgress() => GetSaveSettings().IsTutorialInProgress;

    protected SaveSettings.SaveDifficulty GetDifficulty() => GetSaveSettings().Difficulty;

    protected bool IsReligionEnabled() => GetSaveSettings().IsReligionEnabled;

    protected void TriggerEvent(VeyrandTriggerEvent.TriggerEvent triggerType, Dictionary<string, object> parameters, int delay = 0) =>
        VeyrandGameEngine.Instance.TriggerEvent(triggerType, parameters, delay);

    /// <summary>
    /// Wraps the character in a new dictionary under the target keyword and passes it to the
    /// overload above, so both forms take one path.
    /// </summary>
    protected void TriggerEvent(VeyrandTriggerEvent.TriggerEvent triggerType, VeyrandNpc targetNpc, int delay = 0) =>
        TriggerEvent(triggerType, new Dictionary<string, object> { [VeyrandTriggerEvent.CONST_KEY_TARGET_KEYWORD] = targetNpc }, delay);

    protected string GetString(string key) => TranslationService.Instance.GetString(key);

    protected string GetString(string key, object arg1) => TranslationService.Instance.GetString(key, arg1);

    protected string GetString(string key, object arg1, object arg2) => TranslationService.Instance.GetString(key, arg1, arg2);

    protected string GetString(string key, object arg1, object arg2, object arg3) => TranslationService.Instance.GetString(key, arg1, arg2, arg3);

    /// <summary>
    /// Saving and loading both pass true as the last argument; keep the pair alike.
    /// </summary>
    protected void SaveData(string key, object data) => DataContainer.Instance.DataSaver.Save(key, data, true);

    protected T LoadData<T>(string key) => DataContainer.Instance.DataSaver.Load<T>(key, true);

    protected void UnlockAchievement(string id) => VeyrandGameEngine.Instance.UnlockAchievement(id);
}
