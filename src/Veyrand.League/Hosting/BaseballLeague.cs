using Veyrand.Sports.Baseball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Driver;

namespace Veyrand.League.Hosting;

/// <summary>The host's part in a baseball league.</summary>
internal sealed class BaseballLeague : LeagueSport
{
    private const int ShortOfBatters = 14;
    private const int ShortOfPitchers = 9;

    public override BaseballSeason Season => BaseballDataContainer.Instance.GetSeason();

    internal override CommonDraftEngine DraftEngine => Data.GetDraftEngine<BaseballDraftEngine>();

    private BaseballTeam Team => (BaseballTeam)CoachTeam;

    public override IReadOnlyList<GameScore> GetGames(int day) => Season.getGameDay(day).listGameScores;

    // Batters and pitchers share these numbers.
    public override IEnumerable<(string Name, Predicate<SportsPlayer> HasWon)> GetAwards() =>
    [
        ("Most valuable player, batting", HasTitle<BaseballBatter>(BaseballBatter.BATTER_TITLE_MVP)),
        ("Most valuable player, pitching", HasTitle<BaseballPitcher>(BaseballBatter.BATTER_TITLE_MVP)),
        ("Finals MVP", HasTitle(BaseballBatter.BATTER_TITLE_CUP_MVP)),
        ("Rookie of the year, batting", HasTitle<BaseballBatter>(BaseballBatter.BATTER_TITLE_ROOKIE_YEAR)),
        ("Rookie of the year, pitching", HasTitle<BaseballPitcher>(BaseballBatter.BATTER_TITLE_ROOKIE_YEAR)),
        ("Closer of the year", HasTitle(BaseballPitcher.PITCHER_TITLE_CLOSER_YEAR)),
    ];

    public override IEnumerable<Leader> GetLeaders() =>
    [
        FindLeader<BaseballBatter>("Batting average", batter => batter.seasonAtBat < BaseballStatsEngine.QualifyingAtBats ? 0 : batter.SeasonAverage, ".000"),
        FindLeader<BaseballBatter>("Home runs", batter => batter.seasonHomeruns, "0"),
        FindLeader<BaseballBatter>("Runs batted in", batter => batter.seasonRbi, "0"),
        FindLeader<BaseballPitcher>("Wins", pitcher => pitcher.seasonWins, "0"),
        FindLeader<BaseballPitcher>("Strikeouts", pitcher => pitcher.seasonStrikeouts, "0"),
        FindLeader<BaseballPitcher>("Saves", pitcher => pitcher.seasonSaves, "0"),
    ];

    internal override void ManageCoachTeam()
    {
        Team.rotateLineup(optimized: true, forPlayoffs: false);
        Team.updateStealsStrategy();
    }

    internal override Task<bool> FinishDay()
    {
        // The day's own games know no coach: booked with his id first, his game also brings his farm team's, and counts in the rivalry.
        if (!Season.isPreseason && Season.getTodayTeamGameScore(Team.id) is { HasBeenPlayed: false } score)
        {
            var game = new BaseballGame(Season.GetBaseballTeamById(score.homeTeamId), Season.GetBaseballTeamById(score.visitorTeamId))
            {
                shouldBalancePitching = Season.shouldBalancePitching,
            };
            BaseballSeason.PlayToTheEnd(game, score, Feed);
            Season.updateTeamsFromGame(game, Team.id, Inbox, Analytics);
        }

        return DravikEngine.FinishGameDay(Season, Analytics, shouldSave: false);
    }

    internal override void AwardTitles() => Season.AddTeamTitlesAtSeasonEnd(Team, Inbox);

    internal override Task StartNextSeason() => DravikEngine.StartNextSeason(Season, Team);

    internal override void PlayOffseason()
    {
        Team.offersExtensionToBestPlayers();
        while (Season.offseasonDay < GameConsts.OFFSEASON_MIN_DAYS)
        {
            BidForFreeAgents(Team.listBatters, ShortOfBatters, Season.getFreeAgentsTeam().listBatters);
            BidForFreeAgents(Team.listPitchers, ShortOfPitchers, Season.getFreeAgentsTeam().listPitchers);
            Season.advanceOffseason(Team.id, FarmTeam, Inbox, Analytics);
        }

        Season.endOffseason(Team.id, FarmTeam, Feed, Inbox, Analytics);
    }

    internal override async Task GenerateDraftClass()
    {
        var draftClass = await DraftClass.GenerateDraftClass<BaseballDraftClass>(Season, Feed, Inbox, Season.IsWomenLeague);
        draftClass.AddProspectsFromHallOfFame(Season);
        Watch(draftClass, draftClass.listRankedPlayers.Select(draftClass.getPlayerById<SportsPlayer>));
        Data.SaveDraftClass(draftClass);
    }

    internal override SportsPlayer? TakeProspect(DraftClass draftClass, SportsTeam team, int round)
    {
        var player = DraftEngine.ChoosePlayerToDraft<BaseballPlayer, SportsTeam>(draftClass, Feed, team, round);
        ((BaseballDraftClass)draftClass).RemovePlayerFromList(player);
        return player;
    }

    internal override RosterPost GetPost(SportsPlayer player) => player switch
    {
        BaseballBatter batter => new(BaseballBatter.POSITIONS_LIST.IndexOf(batter.preferedPosition), Places: 1),
        BaseballPitcher { isStarter: true } => new(Position: -1, BaseballGameConsts.IDEAL_STARTERS_COUNT),
        _ => new(Position: -2, BaseballGameConsts.IDEAL_RELIEVERS_COUNT),
    };

    internal override bool CanSpare(SportsPlayer player) => player is BaseballPitcher || !IsShortOf(player);

    internal override bool IsShortOf(SportsPlayer player) =>
        player is BaseballPitcher ? Team.listPitchers.Count <= ShortOfPitchers : Team.listBatters.Count <= ShortOfBatters;

    internal override bool CanLearnOnTheFarm(SportsPlayer player) => ((BaseballPlayer)player).CanBeTrained();

    internal override void AcceptTrade(TradeOffer offer) =>
        BaseballTrader.acceptTrade(offer, Season.GetBaseballTeamById(offer.proposingTeamId), Team, fromAi: false);

    protected override SportsTeam CreateTeam() => new BaseballTeam();

    protected override async Task CreateSeason(SportsTeam coachTeam, LeagueOptions options)
    {
        var config = options.Config;
        var season = await BaseballGenerator.createNewSeason((BaseballTeam)coachTeam, [], config.IsWomenLeague, config.IsUsingRandomRosters);
        season.SetConfig(config);
        season.AreInjuriesEnabled = config.AreInjuriesEnabled;
        BaseballDataContainer.Instance.SaveSeason(season, saveGameDays: true);
    }
}
