using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

/// <summary>The baseball league of one save: its clubs and their records, the free agents, the schedule and the playoffs.</summary>
[Stored]
public partial class BaseballSeason : Season, IGameDayCreator
{
    private const string FreeAgentsColor = "#b0120a";

    public List<BaseballTeam> ListTeams = [];
    public List<SportsTeamStats> ListTeamsStats = [];
    public BaseballTeam freeAgentsTeam;
    public List<string> listPlayoffsWildcardTeamIds = [];
    public List<string> listPlayoffsSecondRoundTeamIds = [];
    /// <summary>The round being played; the base's <see cref="Season.currentPlayoffsStep"/> only counts along.</summary>
    public PlayoffsStep CurrentPlayoffsStep;
    public int shouldBalancePitching;
    public bool hasPickedInternationalProspect;
    public bool IsUsingAutoBalanceV3;

    /// <summary>The year's entry in the history, begun when the regular season ends.</summary>
    public BaseballSeasonHistory YearHistory;

    [NonSerialized]
    private List<string> listTeamIds;

    /// <summary>The round of the playoffs that is being played.</summary>
    public enum PlayoffsStep
    {
        None,
        Wildcard,
        FirstRound,
        SecondRound,
        Finale,
        Finished,
    }

    public override int draftDay => BaseballGameConsts.DRAFT_DAY;

    public override int daysInSeason => BaseballGameConsts.SEASON_LENGTH;

    public override int DraftRoundsNumber => BaseballGameConsts.DRAFT_ROUNDS_COUNT;

    public List<BaseballBatter> allListBatters => [.. ListTeams.SelectMany(team => team.listBatters)];

    public List<BaseballPitcher> allListPitchers => [.. ListTeams.SelectMany(team => team.listPitchers)];

    public List<SportsTeamStats> sortedListTeamStats => [.. ListTeamsStats.OrderByDescending(stats => stats.Percentage)];

    private static DataContainer Data => DataContainer.Instance;

    public override IReadOnlyList<SportsTeam> GetAllTeams() => ListTeams;

    public override void AddNewTeam(SportsTeam newTeam)
    {
        ListTeams.Add((BaseballTeam)newTeam);
        ListTeamsStats.Add(new SportsTeamStats(newTeam.id));
        listTeamIds = null;
    }

    public override SportsTeam getTeamById(string teamId) => GetBaseballTeamById(teamId);

    public BaseballTeam GetBaseballTeamById(string teamId) => ListTeams.Find(team => team.id == teamId);

    public override SportsTeamStats getTeamStatsById(string teamId) => ListTeamsStats.Find(stats => stats.teamId == teamId);

    public List<string> getListTeamIds() => listTeamIds ??= ListTeams.ConvertAll(team => team.id);

    public BaseballTeam GetBatterTeamById(string batterId) => ListTeams.Find(team => team.getBatterById(batterId) != null);

    public BaseballTeam GetPitcherTeamById(string pitcherId) => ListTeams.Find(team => team.getPitcherById(pitcherId) != null);

    public BaseballTeam GetPlayerTeamById(string playerId) => GetBatterTeamById(playerId) ?? GetPitcherTeamById(playerId);

    /// <summary>A player together with his club; null for nobody.</summary>
    public Pair<BaseballTeam, T> WithTeam<T>(T player)
        where T : BaseballPlayer => player == null ? null : new(GetPlayerTeamById(player.id), player);

    public BaseballTeam getFreeAgentsTeam()
    {
        if (freeAgentsTeam == null)
        {
            generateNewFreeAgentsTeam();
        }

        return freeAgentsTeam;
    }

    public void generateNewFreeAgentsTeam()
    {
        freeAgentsTeam = new BaseballTeam(SportsTeam.FREE_AGENTS_NAME, SportsTeam.FREE_AGENTS_NAME, FreeAgentsColor);
        freeAgentsTeam.generateTeam(Data.GetListLastNames(), Data.getExistingBatters(), Data.getExistingPitchers(), useRandomRoster: false);
        foreach (var player in freeAgentsTeam.AllPlayers)
        {
            player.currentContract = null;
            player.Gender = PlayersGender;
        }
    }

    public override bool isSeasonComplete() => isInPlayoffs ? arePlayoffsFinished : currentDay > daysInSeason;

    public int GetSeasonScore(string teamId) => 10 * getTeamStatsById(teamId).wins
        + (listPlayoffsTeamIds.Contains(teamId) ? 50 : 0)
        + (listPlayoffsFinaleTeamIds.Contains(teamId) ? 75 : 0)
        + (teamId == playoffsChampionTeamId ? 100 : 0);

    public bool isTeamRebuilding(SportsTeam team) =>
        currentDay is >= GameConsts.REBUILDING_START_DAY and <= GameConsts.TRADE_PERIOD_END_DAY && getTeamStatsById(team.id)?.Percentage < 0.4;

    public void relaxTeam(string teamId) => GetBaseballTeamById(teamId)?.ApplyEnergyBonus(GameConsts.ENERGY_REST_BONUS);

    public void relaxCompleteTeam(BaseballTeam team) => team.ApplyEnergyBonus(100);

    /// <summary>Whenever the coach trains a player, every other club trains its best batter who can still learn.</summary>
    public override void TrainPlayer(SportsPlayer selectedPlayer, SportsTeam selectedTeam)
    {
        base.TrainPlayer(selectedPlayer, selectedTeam);
        foreach (var team in TeamsOtherThan(selectedTeam.id))
        {
            if (team.listBatters.Where(batter => batter.TrainingBonus < GameConsts.TRAINING_MAX_LEVEL).MaxBy(batter => batter.GetPlayerRating()) is { } best)
            {
                base.TrainPlayer(best, team);
            }
        }
    }

    /// <summary>Baseball's new year, and the one to call: <see cref="Season.RestartSeason"/> alone forgets its playoffs.</summary>
    public void restartSeason()
    {
        RestartSeason();
        LegendsContestCity = ListTeams.Sample()?.city ?? LegendsContestCity;
        CurrentPlayoffsStep = PlayoffsStep.None;
        YearHistory = null;
        listPlayoffsWildcardTeamIds.Clear();
        listPlayoffsSecondRoundTeamIds.Clear();
        hasPickedInternationalProspect = false;
        SeasonRules.BalanceFans(this);
    }

    private IEnumerable<BaseballTeam> TeamsOtherThan(string teamId) => ListTeams.Where(team => team.id != teamId);
}
