using Veyrand.Sports.Common;

namespace Veyrand.Sports.Basketball;

/// <summary>One player's statistics of one finished basketball season.</summary>
public class BasketPlayerHistory
{
    public string PlayerId;
    public string TeamId;
    public int SeasonGames;
    public int SeasonFieldGoalsAttempts;
    public int SeasonFieldGoalsMade;
    public int Season3FieldGoalsAttempts;
    public int Season3FieldGoalsMade;
    public int SeasonOffensiveRebounds;
    public int SeasonDefensiveRebounds;
    public int SeasonSteals;
    public int SeasonTurnovers;
    public int SeasonFreeThrowsAttempts;
    public int SeasonFreeThrowsMade;
    public int SeasonAssists;
    public int SeasonBlocks;
    public int SeasonTripleDoubles;
    public List<int> ListSeasonTitles;

    public BasketPlayerHistory()
    {
    }

    public BasketPlayerHistory(BasketballPlayer player, string teamId)
    {
        PlayerId = player.id;
        TeamId = teamId;
        SeasonGames = player.seasonGames;
        SeasonFieldGoalsAttempts = player.SeasonFieldGoalsAttempts;
        SeasonFieldGoalsMade = player.SeasonFieldGoalsMade;
        Season3FieldGoalsAttempts = player.Season3FieldGoalsAttempts;
        Season3FieldGoalsMade = player.Season3FieldGoalsMade;
        SeasonOffensiveRebounds = player.SeasonOffensiveRebounds;
        SeasonDefensiveRebounds = player.SeasonDefensiveRebounds;
        SeasonSteals = player.SeasonSteals;
        SeasonTurnovers = player.SeasonTurnovers;
        SeasonFreeThrowsAttempts = player.SeasonFreeThrowsAttempts;
        SeasonFreeThrowsMade = player.SeasonFreeThrowsMade;
        SeasonAssists = player.SeasonAssists;
        SeasonBlocks = player.SeasonBlocks;
        SeasonTripleDoubles = player.SeasonTripleDoubles;

        // A copy, since the player's own list is emptied when the season ends.
        ListSeasonTitles = [.. player.ListSeasonTitles ?? []];
    }

    public double GetPtsPerGame() => Ratio.Of(3 * Season3FieldGoalsMade + 2 * SeasonFieldGoalsMade + SeasonFreeThrowsMade, SeasonGames);

    public double GetReboundsPerGame() => Ratio.Of(SeasonOffensiveRebounds + SeasonDefensiveRebounds, SeasonGames);

    public double GetOffensiveReboundsPerGame() => Ratio.Of(SeasonOffensiveRebounds, SeasonGames);

    public double GetDefensiveReboundsPerGame() => Ratio.Of(SeasonDefensiveRebounds, SeasonGames);

    public double GetAssistsPerGame() => Ratio.Of(SeasonAssists, SeasonGames);

    public double GetStealsPerGame() => Ratio.Of(SeasonSteals, SeasonGames);

    public double GetBlocksPerGame() => Ratio.Of(SeasonBlocks, SeasonGames);

    public double GetFreeThrowPercentage() => Ratio.Of(SeasonFreeThrowsMade, SeasonFreeThrowsAttempts);

    public double GetFieldGoalPercentage() => Ratio.Of(SeasonFieldGoalsMade, SeasonFieldGoalsAttempts);

    public double Get3FieldGoalPercentage() => Ratio.Of(Season3FieldGoalsMade, Season3FieldGoalsAttempts);
}
