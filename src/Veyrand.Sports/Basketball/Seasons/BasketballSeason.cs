using Veyrand.Core.Foundation;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Basketball;

/// <summary>A basketball league: its teams and standings, the free agents, the schedule and the playoff rounds.</summary>
[Stored]
public partial class BasketballSeason : Season, IGameDayCreator
{
    /// <summary>The coach's team comes first; the free agents are not among them.</summary>
    public List<BasketballTeam> ListTeams = [];
    public List<SportsTeamStats> ListTeamsStats = [];
    public BasketballTeam freeAgentsTeam;
    public List<string> ListPlayoffsWildcardTeamIds = [];
    public List<string> ListPlayoffsFirstRoundTeamIds = [];
    public List<string> ListPlayoffsSecondRoundTeamIds = [];
    /// <summary>The round being played; the base's <see cref="Season.currentPlayoffsStep"/> only counts along.</summary>
    public PlayoffsStep CurrentPlayoffsStep;
    public bool IsEasyMode;
    public bool IsAcceptingTradeNotifications = true;
    public string MvpPlayerId;
    public string CupMvpPlayerId;
    public int DdaLevel;

    /// <summary>The ids of the teams as they stood when the regular season ended; empty before.</summary>
    public List<string> FinalStandings = [];

    /// <summary>The year's entry in the history, begun with the leaders of the regular season.</summary>
    public BasketHistory YearHistory;

    [NonSerialized]
    private List<string> listTeamIds;

    public enum PlayoffsStep
    {
        None,
        Wildcard,
        FirstRound,
        SecondRound,
        Finale,
        Finished,
    }

    public override int draftDay => 60;

    /// <summary>The days of the regular season, as every sport gives them: the one to ask.</summary>
    public override int daysInSeason => IsCollegeMode() ? 32 : 82;

    /// <summary>The same as <see cref="daysInSeason"/>.</summary>
    public int DaysInSeason => daysInSeason;

    public override int DraftRoundsNumber => 2;

    private static List<string> LastNames => DataContainer.Instance.GetListLastNames();

    private static BasketballMinorTeam FarmTeam => DataContainer.Instance.GetMinorTeam<BasketballMinorTeam>();

    private SeasonConfig Config => GetSeasonConfig();

    /// <summary>The user plays one player's career; the computer manages his club like all others.</summary>
    private bool IsFranchisePlayerMode => Config.IsMyFranchisePlayerMode;

    /// <summary>The user runs a professional club, and so gets the letters of its front office.</summary>
    private bool HasFrontOffice => !IsFranchisePlayerMode && !IsCollegeMode();

    public override IReadOnlyList<SportsTeam> GetAllTeams() => ListTeams;

    public override void AddNewTeam(SportsTeam newTeam)
    {
        ListTeams.Add((BasketballTeam)newTeam);
        ListTeamsStats.Add(new SportsTeamStats(newTeam.id));
        listTeamIds = null;
    }

    public override BasketballTeam getTeamById(string teamId) => ListTeams.Find(team => team.id == teamId);

    public override SportsTeamStats getTeamStatsById(string teamId) => ListTeamsStats.Find(stats => stats.teamId == teamId);

    public List<string> getListTeamIds() => listTeamIds ??= ListTeams.ConvertAll(team => team.id);

    public BasketballTeam GetFreeAgentsTeam()
    {
        if (freeAgentsTeam == null)
        {
            GenerateNewFreeAgentsTeam();
        }

        return freeAgentsTeam;
    }

    public void GenerateNewFreeAgentsTeam()
    {
        Logger.Log("Generating the free agent team!");
        freeAgentsTeam = new BasketballTeam(SportsTeam.FREE_AGENTS_NAME, SportsTeam.FREE_AGENTS_NAME, "#b0120a");
        freeAgentsTeam.GenerateTeam(isCoachTeam: false, LastNames, listExistingPlayers: null, isCustomRosterMod: false, Config);
        foreach (var player in freeAgentsTeam.ListPlayers)
        {
            player.currentContract = null;
            player.Gender = PlayersGender;
        }
    }

    public List<BasketballPlayer> GetAllListPlayers() => [.. ListTeams.SelectMany(team => team.ListPlayers)];

    public BasketballTeam GetPlayerTeamById(string playerId) => ListTeams.Find(team => team.getBasketballPlayerById(playerId) != null);

    /// <summary>Searches the rosters, the free agents and the hall of fame.</summary>
    public BasketballPlayer GetPlayerById(string playerId) => (GetPlayerTeamById(playerId) ?? GetFreeAgentsTeam()).getBasketballPlayerById(playerId)
        ?? mapHallOfFame.Values.SelectMany(members => members).OfType<BasketballPlayer>().FirstOrDefault(player => player.id == playerId);

    public List<SportsTeamStats> GetSortedListTeamStats() => [.. ListTeamsStats.OrderByDescending(stats => stats.Percentage)];

    /// <summary>Since the playoffs' points go into the same sums, the order that seeded them stands until the next season.</summary>
    public override List<BasketballTeam> GetStandings() => FinalStandings is { Count: > 0 }
        ? FinalStandings.ConvertAll(getTeamById)
        : new StandingsCalculator<BasketballTeam>(ListTeams, ListTeamsStats).listTeams;

    /// <summary>As this league counts them.</summary>
    public double GetSeasonPtsPerGame(BasketballPlayer player) =>
        Config.IsBlacktopLeague ? player.GetSeasonStreetPtsPerGame() : player.GetSeasonPtsPerGame();

    public override bool isSeasonComplete() => IsInPlayoffs ? arePlayoffsFinished : currentDay > daysInSeason;

    public List<BasketballTeam> GetListAvailableTeamsForCoachCareer(PlayerProfile player)
    {
        var offered = player.CoachReputation switch { < 10 => 3, >= 20 => 5, _ => 4 };
        var skipped = Math.Min(player.CoachReputation, ListTeams.Count - offered);
        return [.. GetTeamsWeakestFirst().Skip(skipped).Take(offered).Where(team => team.id != player.TeamId)];
    }

    public List<BasketballTeam> GetListAvailableTeamsForFranchisePlayer(PlayerProfile player, MyFranchisePlayer franchisePlayer, bool isForFreeAgency) =>
        isForFreeAgency
            ? [.. GetRichestTeams(player.TeamId).Take(3)]
            : [.. GetTeamsWeakestFirst().Take(Math.Max(2, franchisePlayer.GetAverageRating() / 3)).Reverse().Where(team => team.id != player.TeamId)];

    private IEnumerable<BasketballTeam> GetTeamsWeakestFirst() => Enumerable.Reverse(StandingsCalculator.SortTeamsByWinPoints(ListTeams, ListTeamsStats));

    private IEnumerable<BasketballTeam> GetRichestTeams(string exceptId) =>
        ListTeams.Where(team => team.id != exceptId).OrderByDescending(team => team.moneyForFreeAgents);

    /// <summary>Whether he is the player whose career the user plays.</summary>
    private bool IsAthlete(BasketballPlayer player) => IsFranchisePlayerMode && player.id == MyPlayerEngine.GetInstance().GetPlayer()?.PlayerId;

    private bool IsComputerManaged(SportsTeam team, string playerTeamId) => team.id != playerTeamId || IsFranchisePlayerMode;
}
