namespace Veyrand.Sports.Common;

/// <summary>The user's place in a weekly reward pass; -1 means none.</summary>
public class BattlePassProgression
{
    public int CurrentWeek { get; set; } = -1;

    public int LastClaimedFreeRewardLevel { get; set; } = -1;

    public int LastClaimedPremiumRewardLevel { get; set; } = -1;

    public List<int> ListSeasonTitles { get; set; } = [];

    public void OnRewardClaimed(int id, bool isPremium) => _ = isPremium ? LastClaimedPremiumRewardLevel = id : LastClaimedFreeRewardLevel = id;

    /// <summary>Starts the pass anew when the week has changed, and says so.</summary>
    public bool CheckCurrentWeek(int weekFromServer)
    {
        if (weekFromServer == CurrentWeek)
        {
            return false;
        }

        CurrentWeek = weekFromServer;
        LastClaimedFreeRewardLevel = LastClaimedPremiumRewardLevel = -1;
        return true;
    }

    public void AddSeasonTitle(int week) => (ListSeasonTitles ??= []).Add(week);

    public void ForceCurrentWeek(int newWeek) => CurrentWeek = newWeek;
}
