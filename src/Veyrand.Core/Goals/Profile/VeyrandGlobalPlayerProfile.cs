using Veyrand.Core.Foundation;
using Veyrand.Core.Online;

namespace Veyrand.Core.Goals;

/// <summary>What the player keeps across all games: premium currency, daily bonus and artefact research.</summary>
[Stored]
public class VeyrandGlobalPlayerProfile
{
    public const int BonusCycleDays = 10;
    private const int BonusPerDay = 6;

    public DateTime AccountCreationDate = DateTime.Now;

    public string CurrentlyUnlockingArtefactId { get; set; }

    public int CurrentUnlockingArtefactProgress { get; set; }

    public double DailyBonusNextTs { get; set; }

    public int DailyBonusDay { get; set; }

    public double LastDailyChallengesGen { get; set; }

    public double LastWeeklyChallengesGen { get; set; }

    public int PremiumCurrency { get; set; }

    private List<string> listUnlockedArtefacts = [];
    private List<RewardClaim> openClaims = [];

    /// <summary>What the server has been asked for and may not have answered.</summary>
    public List<RewardClaim> OpenClaims => openClaims ??= [];

    public bool HasUnlockedArtefact(string artefactId) => (listUnlockedArtefacts ??= []).Contains(artefactId);

    public void StartUnlockingArtefact(string id)
    {
        CurrentlyUnlockingArtefactId = id;
        CurrentUnlockingArtefactProgress = 0;
    }

    public void AddProgressToArtefactSearch(int progress)
    {
        if (!string.IsNullOrEmpty(CurrentlyUnlockingArtefactId))
        {
            CurrentUnlockingArtefactProgress += progress;
        }
    }

    public void UnlockArtefact(string id)
    {
        (listUnlockedArtefacts ??= []).Add(id);
        if (CurrentlyUnlockingArtefactId == id)
        {
            StartUnlockingArtefact(null);
        }
    }

    public void AddPremiumCurrency(int amount, string source) => PremiumCurrency += Math.Abs(amount);

    public void SpendPremiumCurrency(int price) => PremiumCurrency -= Math.Abs(price);

    public bool CanClaimDailyBonus() => TimeUtils.IsDue(DailyBonusNextTs, TimeUtils.DAY_MS);

    /// <summary>The bonus of a day of the cycle, counted from 0.</summary>
    public static int GetDailyBonus(int day) => (day + 1) * BonusPerDay;

    /// <summary>Pays today's bonus and moves on to the next day of the ten-day cycle; answers the amount.</summary>
    public int OnDailyBonusClaimed()
    {
        var amount = GetDailyBonus(DailyBonusDay);
        DailyBonusDay = (DailyBonusDay + 1) % BonusCycleDays;
        DailyBonusNextTs = TimeUtils.GetCurrentTimestamp() + TimeUtils.DAY_MS;
        AddPremiumCurrency(amount, "generic");
        return amount;
    }

    public void DailyBonusTsGoBackOnDay() => DailyBonusNextTs -= 25 * 3600 * 1000;

    public void OnDailyChallengesGenerated(int challengesToGenerate, double currentTimestamp) => LastDailyChallengesGen = currentTimestamp;
}
