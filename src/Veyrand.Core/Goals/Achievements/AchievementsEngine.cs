/*
 * Keeps the ids of unlocked feats and the experience in the DataSaver, apart from the state of a
 * single game. Init must supply the catalogue before a feat is unlocked by id or index; these
 * calls end in the overload that takes the feat itself, which checks, records and reports it. The
 * list of unlocked ids is loaded at its first use and then shared by every check and change.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Goals;

/// <summary>Which feats the account has unlocked, and its experience.</summary>
public class AchievementsEngine
{
    public const string PREFS_UNLOCKED_ACHIEVEMENTS = "PREFS_UNLOCKED_ACHIEVEMENTS";
    public const string PREFS_XP = "PREFS_XP";

    private static AchievementsEngine instance;

    private List<string> listUnlockedAchievements;

    public Achievements Achievements { get; set; }

    public List<string> ListAchievementsToUnlock { get; set; } = [];

    public static AchievementsEngine GetInstance() => instance ??= new AchievementsEngine();

    public void Init(Achievements achievements)
    {
        // Null makes the next access load the stored list again; whatever was unlocked but not
        // saved is dropped here.
        listUnlockedAchievements = null;
        ListAchievementsToUnlock = [];
        Achievements = achievements;
    }

    public List<string> GetListUnlockedAchievements() =>
        listUnlockedAchievements ??= DataContainer.Instance.DataSaver.Load<List<string>>(PREFS_UNLOCKED_ACHIEVEMENTS, false) ?? [];

    /// <summary>
    /// An unknown id, or a call before Init, gives false.
    /// </summary>
    public bool UnlockAchievement(SaveSettings saveSettings, string achievementId, bool save)
    {
        var achievement = Achievements?.GetAchievementById(achievementId);
        return achievement != null && UnlockAchievement(saveSettings, achievement, save);
    }

    /// <summary>
    /// The index is a place in the whole catalogue, not in the ordered list, and throws when out of
    /// range.
    /// </summary>
    public bool UnlockAchievement(SaveSettings saveSettings, int achievementIndex, bool save) =>
        UnlockAchievement(saveSettings, Achievements.ListAchievements[achievementIndex], save);

    /// <summary>True when the feat is new for the account.</summary>
    public bool UnlockAchievement(SaveSettings saveSettings, Achievement achievement, bool save)
    {
        if (!CanUnlockAchievementsInSave(saveSettings, achievement) || HasUnlockedAchievement(achievement.Id))
        {
            return false;
        }

        // This adds to the cached list itself, so HasUnlockedAchievement is true at once, even
        // before anything is saved.
        GetListUnlockedAchievements().Add(achievement.Id);
        ListAchievementsToUnlock.Add(achievement.Id);
        PlatformAchievementsHelper.UnlockAchievement(achievement.GetSocialId());
        // Without save the caller must call SaveAchievements later, or the unlock lives in memory
        // alone.
        if (save)
        {
            SaveAchievements();
        }

        Logger.Log("Achievement unlocked: " + achievement.Name);
        return true;
    }

    public bool CanUnlockAchievementsInSave(SaveSettings saveSettings, Achievement achievement) => !saveSettings.HasUsedGodModeBefore;

    public bool HasUnlockedAchievement(string achievementId) => GetListUnlockedAchievements().Contains(achievementId);

    public void SaveAchievements() => DataContainer.Instance.DataSaver.Save(PREFS_UNLOCKED_ACHIEVEMENTS, GetListUnlockedAchievements(), false);

    /// <summary>
    /// At least 1: with nothing stored the result is 1, so adding 5 to a new account stores 6.
    /// </summary>
    public int GetPlayerXp() => Math.Max(1, DataContainer.Instance.DataSaver.Load<int?>(PREFS_XP, false) ?? 1);

    public void AddPlayerXp(int xp) => DataContainer.Instance.DataSaver.Save(PREFS_XP, GetPlayerXp() + xp, false);
}
