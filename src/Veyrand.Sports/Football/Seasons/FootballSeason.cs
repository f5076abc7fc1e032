/*
 * Holds the league's teams, their yearly records and the playoff round, and answers questions
 * about them. A team and its record are joined by id, not by position, and AddNewTeam adds to both
 * lists so that they stay in step. Lookups search the lists and give null for an unknown id.
 * TrainPlayer and restartSeason extend the base class's work with what football needs on top.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Football;

/// <summary>A football league's running year: thirty teams, their standings and the pool of free agents.</summary>
[Stored]
public partial class FootballSeason : Season, IGameDayCreator
{
    public List<FootballTeam> listTeams = [];
    public List<SportsTeamStats> listTeamsStats = [];
    /// <summary>
    /// Kept apart from listTeams, so searches and totals over the league's teams leave the free
    /// agents out.
    /// </summary>
    public FootballTeam freeAgentsTeam;
    public List<string> listPlayoffsSecondRoundTeamIds = [];
    /// <summary>The round being played; the base's <see cref="Season.currentPlayoffsStep"/> only counts along.</summary>
    public PlayoffsStep CurrentPlayoffsStep;

    /// <summary>
    /// The order is the order of play, since StartNextPlayoffsStep moves on by adding one; a new
    /// round must be inserted at its place.
    /// </summary>
    public enum PlayoffsStep
    {
        None,
        FirstRound,
        SecondRound,
        Finale,
        Finished,
    }

    public override int daysInSeason => FootballGameConsts.SEASON_LENGTH;

    public override int draftDay => FootballGameConsts.DRAFT_DAY;

    public override int DraftRoundsNumber => FootballGameConsts.DRAFT_ROUNDS_NUMBER;

    private static DataContainer Data => DataContainer.Instance;

    public override IReadOnlyList<SportsTeam> GetAllTeams() => listTeams;

    /// <summary>
    /// The live list: a caller that changes it changes the league.
    /// </summary>
    public List<FootballTeam> GetListTeams() => listTeams;

    public List<SportsTeamStats> GetListTeamsStats() => listTeamsStats;

    /// <summary>
    /// A new list each time, so the schedule can shuffle it without disturbing listTeams.
    /// </summary>
    public List<string> GetListTeamIds() => listTeams.ConvertAll(team => team.id);

    public override FootballTeam getTeamById(string teamId) => listTeams.Find(team => team.id == teamId);

    public override SportsTeamStats getTeamStatsById(string teamId) => listTeamsStats.Find(stats => stats.teamId == teamId);

    public FootballTeam GetPlayerTeamById(string playerId) => listTeams.Find(team => team.getPlayerById(playerId) != null);

    public List<FootballPlayer> getAllListPlayers() => [.. listTeams.SelectMany(team => team.listPlayers)];

    /// <summary>
    /// Sorts into a new list; teams with equal percentages keep their order.
    /// </summary>
    public List<SportsTeamStats> getSortedListTeamStats() => [.. listTeamsStats.OrderByDescending(stats => stats.Percentage)];

    /// <summary>The teams by conference, best first.</summary>
    public override List<FootballTeam> GetStandings() => new StandingsCalculator<FootballTeam>(listTeams, listTeamsStats).listTeams;

    /// <summary>
    /// Ten wins, a playoff place, the final and the title give 500 + 50 + 75 + 100 = 725. The team
    /// must have a stats record.
    /// </summary>
    public int GetSeasonScore(string teamId) => 50 * getTeamStatsById(teamId).wins
        + (listPlayoffsTeamIds.Contains(teamId) ? 50 : 0)
        + (listPlayoffsFinaleTeamIds.Contains(teamId) ? 75 : 0)
        + (playoffsChampionTeamId == teamId ? 100 : 0);

    /// <summary>
    /// The day equal to daysInSeason still belongs to the season; only the next one completes it.
    /// In the playoffs the day no longer counts.
    /// </summary>
    public override bool isSeasonComplete() => isInPlayoffs ? arePlayoffsFinished : currentDay > daysInSeason;

    public override bool areTradesOpen() => currentDay < FootballGameConsts.TRADE_PERIOD_END_DAY && base.areTradesOpen();

    public override void AddNewTeam(SportsTeam newTeam)
    {
        // The cast throws for a team of another sport before either list has changed.
        listTeams.Add((FootballTeam)newTeam);
        listTeamsStats.Add(new SportsTeamStats(newTeam.id));
    }

    /// <summary>
    /// An unknown id does nothing, here and in improveTeamMorale.
    /// </summary>
    public void relaxTeam(string teamId) => getTeamById(teamId)?.ApplyEnergyBonus(GameConsts.ENERGY_REST_BONUS);

    public void improveTeamMorale(string teamId, int moraleBonus) => getTeamById(teamId)?.ApplyMoraleBonus(moraleBonus);

    /// <summary>Every other team keeps pace by training its best player who can still learn.</summary>
    public override void TrainPlayer(SportsPlayer selectedPlayer, SportsTeam selectedTeam)
    {
        base.TrainPlayer(selectedPlayer, selectedTeam);
        foreach (var team in TeamsOtherThan(selectedTeam.id))
        {
            // A team whose players have all reached the top training level yields null and is
            // skipped.
            if (team.listPlayers.Where(player => player.TrainingBonus < GameConsts.TRAINING_MAX_LEVEL).MaxBy(player => player.GetPlayerRating()) is { } best)
            {
                // Calls the base method on purpose: this override would train all the other teams
                // again, without end.
                base.TrainPlayer(best, team);
            }
        }
    }

    /// <summary>
    /// One condition is enough: five all-star titles, two MVP titles, legendary standing, or
    /// all-star level with at least 76 games and a rating above 90.
    /// </summary>
    public override bool IsPlayerWorthyOfTheHall(SportsPlayer player) =>
        player.listTitles.Count(title => title == FootballPlayer.TITLE_PLAYER_ALL_STAR) > 4
        || player.listTitles.Count(title => title == FootballPlayer.TITLE_PLAYER_MVP) > 1
        || player.IsLegendary()
        || (player is { playedGames: > 75, playerLevel: SportsPlayer.PLAYER_LEVEL_ALL_STAR } && player.GetPlayerRating() > 90);

    /// <summary>Football's new year, and the one to call: <see cref="Season.RestartSeason"/> alone forgets its playoffs.</summary>
    public void restartSeason()
    {
        RestartSeason();
        listPlayoffsSecondRoundTeamIds.Clear();
        CurrentPlayoffsStep = PlayoffsStep.None;
        // If there is no team to draw from, the old city stays.
        LegendsContestCity = listTeams.Sample()?.city ?? LegendsContestCity;
    }

    private List<FootballTeam> TeamsOtherThan(string teamId) => listTeams.FindAll(team => team.id != teamId);
}
