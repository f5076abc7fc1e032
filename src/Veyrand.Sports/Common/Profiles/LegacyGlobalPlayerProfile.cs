/*
 * Holds what belongs to the account and not to one league, mostly as plain values with small
 * methods that move them on. The two tutorials, the daily bonus and the pass experience each have
 * their own fields and do not touch each other. Experience for the solo pass and the other pass is
 * kept in separate counters, chosen by the isSolo flag. Lists are created on first use when they
 * are null, so the methods should be preferred to the raw fields.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>The account as all leagues share it: tutorials, the daily bonus, chosen columns, level and passes.</summary>
[Stored]
public class LegacyGlobalPlayerProfile
{
    private const int MaxPlayerLevel = 20;
    private const int DailyBonusDays = 10;
    private const int MaxAccountsPerDevice = 2;

    public SagaProgression SagaProgression = new();
    public BattlePassProgression BattlePassProgression = new();
    public BattlePassProgression SoloBattlePassProgression = new();
    public BattlePassProgression FpBattlePassProgression = new();

    public int SoloPassXp { get; set; }

    public int FpPassXp { get; set; }

    public int LastSeenLiveEventId = -1;
    public bool KnowsAboutJourney;

    public bool HasEnabledSocialGames { get; set; }

    /// <summary>
    /// Starts at the time of creation, so a new account waits a full day for its first bonus.
    /// </summary>
    public double LastDailyBonus = SportsClock.Timestamp;
    public int CurrentDailyBonusDay;
    public List<string> listLoggedTags = [];
    public bool HasSeenReviewDialog;
    public bool HasSeenDungeonDialog;

    public int CurrentTutorialStep { get; set; }

    public bool HasFinishedTutorial { get; set; }

    public bool HasStartedAdvancedLevelTutorial { get; set; }

    public int CurrentAdvancedTutorialStep { get; set; }

    public bool HasFinishedAdvancedTutorial { get; set; }

    public int LastSeenOlympusId = -1;

    public int SavesCreated { get; set; }

    public BoxscoreStat BoxscoreColumn1;
    public BoxscoreStat BoxscoreColumn2;
    public BoxscoreStat BoxscoreColumn3;
    public BoxscoreStat BoxscoreColumn4;
    public LineupStat LineupColumn1;
    public LineupStat LineupColumn2;
    public LineupStat LineupColumn3;
    public LineupStat LineupColumn4;
    public LineupStat LineupColumn5;
    public DateTime AccountCreationDate = SportsClock.Now;
    public bool HasUsedReferralCode;

    public int PlayerLevel { get; set; }

    public bool HasReachedHofInFranchisePlayer { get; set; }

    public bool HasUnlockedPantheonSave { get; set; }

    public List<string> listLiveOpsDisplayedIams = [];

    public void OnSaveCreated()
    {
        SavesCreated++;
        // Lifts a level of 0 to 1 with the first save and leaves a higher level as it is.
        PlayerLevel = Math.Max(1, PlayerLevel);
    }

    public void OnSeasonEnd() => PlayerLevel += PlayerLevel < MaxPlayerLevel ? 1 : 0;

    public void EnableSocialGames() => HasEnabledSocialGames = true;

    /// <summary>
    /// Counts in milliseconds from the last claim and not by calendar day; exactly 24 hours is not
    /// yet enough.
    /// </summary>
    public bool HasNewDailyBonus() => LastDailyBonus + TimeSpan.MillisecondsPerDay < SportsClock.Timestamp;

    /// <summary>
    /// The waiting time is read from the profile in DataContainer, not from this instance. On the
    /// first day of a season there is no bonus unless it is the offseason.
    /// </summary>
    public bool CanClaimDailyBonus(Season season, bool hasGameInProgress) =>
        DataContainer.Instance.LegacyGetGlobalPlayerProfile().HasNewDailyBonus()
        && !hasGameInProgress
        && (season.currentDay > 1 || season.isOffseason)
        && season.GetSeasonConfig().SpecialSelectedGameMode != SpecialGameMode.Speedrun;

    /// <summary>Claims the daily bonus; true when it was the last of its cycle.</summary>
    public bool UpdateDailyChallengeTime()
    {
        LastDailyBonus = SportsClock.Timestamp;
        // The day runs from 0 to 9 and wraps, so a claim on day 9 leads to 0 and returns true.
        CurrentDailyBonusDay = (CurrentDailyBonusDay + 1) % DailyBonusDays;
        return CurrentDailyBonusDay == 0;
    }

    public int GetCountOfLoggedInAccounts() => (listLoggedTags ??= []).Count;

    /// <summary>
    /// Does not look at the limit on accounts; that is asked separately through CanLogInWithNewTag.
    /// </summary>
    public bool AddGamerTagToLoggedInIfNeeded(string tag)
    {
        var isNew = !HasAlreadyLoggedInWithAccount(tag);
        if (isNew)
        {
            // The list cannot be null here, because HasAlreadyLoggedInWithAccount has just created
            // it if needed.
            listLoggedTags.Add(tag);
        }

        return isNew;
    }

    public bool HasAlreadyLoggedInWithAccount(string tag) => (listLoggedTags ??= []).Contains(tag);

    /// <summary>
    /// True with no or one known account, false from the second on. An account that is already
    /// listed is not affected by this answer.
    /// </summary>
    public bool CanLogInWithNewTag() => GetCountOfLoggedInAccounts() < MaxAccountsPerDevice;

    public void OnNewLiveEventLoaded(int id) => LastSeenLiveEventId = id;

    /// <summary>
    /// Steps start at 1 because 0 means that the tutorial was never started, which
    /// IsTutorialInProgress relies on.
    /// </summary>
    public void StartTutorial() => (HasFinishedTutorial, CurrentTutorialStep) = (false, 1);

    public void CompleteTutorialStep() => CurrentTutorialStep++;

    public bool IsTutorialInProgress() => CurrentTutorialStep >= 1 && !HasFinishedTutorial;

    public void FinishTutorial() => HasFinishedTutorial = true;

    /// <summary>
    /// Step 0 is a real step here, so a flag of its own has to tell whether the tutorial has
    /// started.
    /// </summary>
    public void StartAdvancedLevelTutorial() => (CurrentAdvancedTutorialStep, HasStartedAdvancedLevelTutorial, HasFinishedAdvancedTutorial) = (0, true, false);

    public void CompleteAdvancedTutorialStep() => CurrentAdvancedTutorialStep++;

    public bool IsAdvancedTutorialInProgress() => HasStartedAdvancedLevelTutorial && !HasFinishedAdvancedTutorial;

    public void FinishAdvancedTutorial()
    {
        Logger.Log("Finished advanced tutorial");
        (HasStartedAdvancedLevelTutorial, HasFinishedAdvancedTutorial) = (false, true);
    }

    /// <summary>
    /// Accepts 0 to 3 and throws for anything else, whereas SetBoxscoreStatByIndex writes every
    /// other index to the first column.
    /// </summary>
    public BoxscoreStat GetBoxscoreStatByIndex(int index) => ((BoxscoreStat[])[BoxscoreColumn1, BoxscoreColumn2, BoxscoreColumn3, BoxscoreColumn4])[index];

    public void SetBoxscoreStatByIndex(int index, BoxscoreStat stat) => _ = index switch
    {
        1 => BoxscoreColumn2 = stat,
        2 => BoxscoreColumn3 = stat,
        3 => BoxscoreColumn4 = stat,
        _ => BoxscoreColumn1 = stat,
    };

    /// <summary>
    /// Returns a fresh array in column order; writing to it does not change the columns.
    /// </summary>
    public LineupStat[] GetLineupStats() => [LineupColumn1, LineupColumn2, LineupColumn3, LineupColumn4, LineupColumn5];

    public LineupStat GetLineupStatByIndex(int index) => GetLineupStats()[index];

    /// <summary>
    /// Index 0 and every index outside 1 to 4 set the first column.
    /// </summary>
    public void SetLineupStatByIndex(int index, LineupStat stat) => _ = index switch
    {
        1 => LineupColumn2 = stat,
        2 => LineupColumn3 = stat,
        3 => LineupColumn4 = stat,
        4 => LineupColumn5 = stat,
        _ => LineupColumn1 = stat,
    };

    public void OnGameWin(bool isSolo) => AddPassXp(isSolo, 1);

    /// <summary>
    /// A title is worth as much as thirty wins.
    /// </summary>
    public void OnChampionshipWon(bool isSolo) => AddPassXp(isSolo, 30);

    public void ResetSoloPassXp() => SoloPassXp = 0;

    public void ResetFpPassXp() => FpPassXp = 0;

    public bool HasSeenLiveOpsIam(string id) => (listLiveOpsDisplayedIams ??= []).Contains(id);

    public void OnIamSeen(string id) => (listLiveOpsDisplayedIams ??= []).Add(id);

    /// <summary>
    /// Exactly one of the two counters grows; the other gets 0.
    /// </summary>
    private void AddPassXp(bool isSolo, int xp)
    {
        SoloPassXp += isSolo ? xp : 0;
        FpPassXp += isSolo ? 0 : xp;
    }
}
