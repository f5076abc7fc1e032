namespace Veyrand.Sports.Common;

/// <summary>Where one team stands in one season or cup.</summary>
public class SportsTeamStats
{
    public string teamId { get; set; }

    public int wins;
    public int loses;

    /// <summary>Of the running round only.</summary>
    public int playoffsWins;
    public int playoffsLoses;
    public string streak = "-";
    /// <summary>Of the rounds that are closed.</summary>
    private int totalPlayoffsGamesPlayed;

    public SportsTeamStats()
    {
    }

    public SportsTeamStats(string teamId) => this.teamId = teamId;

    public double Percentage => GetShare(wins, loses);

    /// <summary>The share of games won; 0 without a game.</summary>
    public static double GetShare(int wins, int losses) => wins + losses < 1 ? 0 : (double)wins / (wins + losses);

    public int GetTotalSeasonWins() => wins + playoffsWins;

    public double GetTotalSeasonWinPercentage() => GetShare(GetTotalSeasonWins(), loses + playoffsLoses);

    public int GetTotalGamesPlayed() => wins + loses + totalPlayoffsGamesPlayed + playoffsWins + playoffsLoses;

    public void ReinitPlayoffsStats()
    {
        totalPlayoffsGamesPlayed += playoffsWins + playoffsLoses;
        playoffsWins = playoffsLoses = 0;
    }

    public void ReinitStats()
    {
        streak = "-";
        wins = loses = playoffsWins = playoffsLoses = totalPlayoffsGamesPlayed = 0;
    }

    /// <summary>A record that stays as it is when this one is reset for the next season.</summary>
    public SportsTeamStats Copy() => (SportsTeamStats)MemberwiseClone();
}
