using Veyrand.Sports.Common;
using Veyrand.Sports.Driver;
using Veyrand.Sports.Football;

namespace Veyrand.League.Hosting;

/// <summary>The host's part in a football league.</summary>
internal sealed class FootballLeague : LeagueSport
{
    private const int ShortRoster = 39;

    public override FootballSeason Season => FootballDataContainer.Instance.GetSeason();

    internal override int DraftClassDay => 2;

    internal override CommonDraftEngine DraftEngine => Data.GetDraftEngine<FootballDraftEngine>();

    private FootballTeam Team => (FootballTeam)CoachTeam;

    public override IReadOnlyList<GameScore> GetGames(int day) => Season.getGameDay(day).GetListGameScores();

    public override IEnumerable<(string Name, Predicate<SportsPlayer> HasWon)> GetAwards() =>
    [
        ("Most valuable player", HasTitle(FootballPlayer.TITLE_PLAYER_MVP)),
        ("Rookie of the year", HasTitle(FootballPlayer.TITLE_PLAYER_ROTY)),
    ];

    public override IEnumerable<Leader> GetLeaders() =>
    [
        FindLeader<FootballPlayer>("Passing yards", player => player.seasonPassingTotalYards, "0"),
        FindLeader<FootballPlayer>("Rushing yards", player => player.seasonRushingYards, "0"),
        FindLeader<FootballPlayer>("Receiving yards", player => player.seasonReceivingYards, "0"),
        FindLeader<FootballPlayer>("Tackles", player => player.seasonDefenseTkl, "0"),

        // The passer's count goes up with the interceptor's.
        FindLeader<FootballPlayer>("Interceptions", player => player.isDefensive() ? player.seasonDefenseInterceptions : 0, "0"),
    ];

    internal override void ManageCoachTeam() => Team.organizePositions();

    internal override Task<bool> FinishDay()
    {
        // The day's own games know no coach: booked with his id first, his game also brings his farm team's.
        if (!Season.isPreseason && Season.getTodayTeamGameScore(Team.id) is { summary: null } score)
        {
            var container = FootballDataContainer.Instance;
            var game = new FootballGame(Season.getTeamById(score.homeTeamId), Season.getTeamById(score.visitorTeamId));
            FootballSeason.PlayToTheEnd(game, container.GetOnFieldPersonaEngine(), container.getGameStrategies());
            score.initFromGame(game);
            Season.updateTeamsFromGame(game, Team.id, Inbox, Analytics);
        }

        return DravikEngine.FinishGameDay(Season, Analytics, shouldSave: false);
    }

    internal override void AwardTitles() => Season.addTeamTitlesAtSeasonEnd(Team, Inbox);

    internal override Task StartNextSeason()
    {
        if (Season.getTeamStatsById(Team.id).wins <= FootballSeason.MostWinsOfAFailedStrategy)
        {
            Team.ChangeStrategy();
        }

        return DravikEngine.StartNextSeason(Season, Team);
    }

    internal override void PlayOffseason()
    {
        Team.offersExtensionToBestPlayers();
        while (Season.offseasonDay < GameConsts.OFFSEASON_MIN_DAYS)
        {
            BidForFreeAgents(Team.listPlayers, ShortRoster, Season.getFreeAgentsTeam().listPlayers);
            Season.advanceOffseason(Team.id, FarmTeam, Inbox, Analytics);
        }

        Season.endOffseason(Team.id, FarmTeam, Feed, Inbox, Analytics);
    }

    internal override async Task GenerateDraftClass()
    {
        var draftClass = await DraftClass.GenerateDraftClass<FootballDraftClass>(Season, Feed, Inbox, Season.IsWomenLeague);
        Watch(draftClass, draftClass.ListPlayers.OrderByDescending(player => player.GetPlayerRating()));
        Data.SaveDraftClass(draftClass);
    }

    internal override SportsPlayer? TakeProspect(DraftClass draftClass, SportsTeam team, int round)
    {
        var player = DraftEngine.ChoosePlayerToDraft<FootballPlayer, SportsTeam>(draftClass, Feed, team, round);
        ((FootballDraftClass)draftClass).ListPlayers.Remove(player);
        return player;
    }

    internal override RosterPost GetPost(SportsPlayer player)
    {
        var position = ((FootballPlayer)player).playerPosition;
        return new(position, FootballTeam.getRequireNumberOfPlayersAtPosition(position));
    }

    internal override bool IsShortOf(SportsPlayer player) => Team.listPlayers.Count <= ShortRoster;

    // Nobody is trained there: a young player grows with the years.
    internal override bool CanLearnOnTheFarm(SportsPlayer player) => player.potential >= 1;

    protected override SportsTeam CreateTeam() => new FootballTeam();

    protected override async Task CreateSeason(SportsTeam coachTeam, LeagueOptions options)
    {
        var config = options.Config;
        var season = await FootballGenerator.createNewSeason((FootballTeam)coachTeam, [], config.IsUsingRandomRosters);
        season.SetConfig(config);
        FootballDataContainer.Instance.SaveSeason(season, saveGameDays: true);
    }
}
