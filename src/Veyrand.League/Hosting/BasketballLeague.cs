using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Driver;

namespace Veyrand.League.Hosting;

/// <summary>The host's part in a basketball league.</summary>
internal sealed class BasketballLeague : LeagueSport
{
    private const int ShortRoster = 11;

    public override BasketballSeason Season => BasketballDataContainer.Instance.GetSeason();

    internal override CommonDraftEngine DraftEngine => Data.GetDraftEngine<BasketballDraftEngine>();

    // At full price six drafted players would take most of a budget, and the roster would be made up with fill-ins.
    internal override double RookieWageShare => 0.5;

    private BasketballTeam Team => (BasketballTeam)CoachTeam;

    public override IReadOnlyList<GameScore> GetGames(int day) => Season.getGameDay(day).GetListGameScores();

    public override IEnumerable<(string Name, Predicate<SportsPlayer> HasWon)> GetAwards() =>
    [
        ("Most valuable player", HasTitle(BasketballPlayer.TITLE_MVP)),
        ("Finals MVP", HasTitle(BasketballPlayer.TITLE_CUP_MVP)),
        ("Defender of the year", HasTitle(BasketballPlayer.TITLE_DEFENDER_YEAR)),
        ("Rookie of the year", HasTitle(BasketballPlayer.TITLE_ROOKIE_YEAR)),
        ("Freshman of the year", HasTitle(BasketballPlayer.TITLE_COLLEGE_FRESHMAN_YEAR)),
        ("Most improved player", HasTitle(BasketballPlayer.TITLE_MIP)),
        ("Sixth man", HasTitle(BasketballPlayer.TITLE_SIXTH_MAN)),
    ];

    public override IEnumerable<Leader> GetLeaders() =>
    [
        FindPerGameLeader("Points a game", Season.GetSeasonPtsPerGame),
        FindPerGameLeader("Rebounds a game", player => player.GetSeasonReboundsPerGame()),
        FindPerGameLeader("Assists a game", player => player.GetSeasonAssistsPerGame()),
        FindPerGameLeader("Steals a game", player => player.GetSeasonStealsPerGame()),
        FindPerGameLeader("Blocks a game", player => player.GetSeasonBlocksPerGame()),
    ];

    /// <summary>Own clubs are all in the league; other cities fill it up.</summary>
    internal override Task Found(LeagueOptions options)
    {
        if (options.Clubs is { } clubs)
        {
            var cities = Data.GetTeamData().listCities;
            cities.Shuffle();
            Data.GetTeamData().listCities =
            [
                .. cities.GroupBy(city => city.conference).SelectMany(conference => conference
                    .OrderByDescending(city => clubs.ContainsKey(city.name))
                    .Take(GetClubsPerConference(options.Config))),
            ];
        }

        return base.Found(options);
    }

    internal static int GetClubsPerConference(SeasonConfig config) => config.Is16TeamsLeague ? 8 : 15;

    internal override void ManageCoachTeam() => Team.OrganizePositions();

    internal override Task<bool> FinishDay() => DravikEngine.FinishGameDay(Season, Analytics, shouldSave: false);

    internal override void AwardTitles() => Season.AddTeamTitlesAtSeasonEnd(Team, Inbox, SportsContent.LoadCatalogue<CollectableRings>());

    internal override Task StartNextSeason() => DravikEngine.StartNextSeason(Season, Team);

    internal override void PlayOffseason()
    {
        // With a franchise player the season runs every club itself.
        if (!Season.GetSeasonConfig().IsMyFranchisePlayerMode)
        {
            Team.OffersExtensionToBestPlayers();
            while (Season.offseasonDay < GameConsts.OFFSEASON_MIN_DAYS)
            {
                BidForFreeAgents(Team.ListPlayers, ShortRoster, Season.freeAgentsTeam.ListPlayers);
                Season.AdvanceOffseason(Team.id, FarmTeam, Inbox, Analytics);
            }
        }

        Season.EndOffseason(Team.id, FarmTeam, Feed, Inbox, Analytics);
    }

    internal override async Task GenerateDraftClass()
    {
        var draftClass = await DraftClass.GenerateDraftClass<BasketballDraftClass>(Season, Feed, Inbox, Season.IsWomenLeague);
        draftClass.AddProspectsFromHallOfFame(Season, Inbox);
        draftClass.AutoScoutDraft();
        Data.SaveDraftClass(draftClass);
    }

    internal override SportsTeam GetPickOwner(SportsTeam originalOwner, int round)
    {
        var team = (BasketballTeam)originalOwner;
        return Season.getTeamById(round == 1 ? team.FirstPickTeamGivenToId : team.SecondPickTeamGivenToId) ?? team;
    }

    internal override SportsPlayer? TakeProspect(DraftClass draftClass, SportsTeam team, int round)
    {
        var player = DraftEngine.ChoosePlayerToDraft<BasketballPlayer, SportsTeam>(draftClass, Feed, team, round);
        ((BasketballDraftClass)draftClass).ListPlayers.Remove(player);
        player?.DraftingTeamId = team.id;
        return player;
    }

    internal override void CloseDraft(DraftClass draftClass, List<Pair<SportsTeam, SportsPlayer>> picks)
    {
        Season.ListTeams.ForEach(team => team.FirstPickTeamGivenToId = team.SecondPickTeamGivenToId = null);
        var ownPicks = picks.Where(pick => pick.Item1 == Team).Select(pick => (BasketballPlayer)pick.Item2).ToList();
        ScoutingEngine.GetInstance().GeneratePostDraftScoutingReport(Team, draftClass, ownPicks, Inbox);
    }

    internal override RosterPost GetPost(SportsPlayer player) => new(((BasketballPlayer)player).Position, Places: 2);

    internal override bool CanSpare(SportsPlayer player) => !IsShortOf(player);

    internal override bool IsShortOf(SportsPlayer player) => Team.ListPlayers.Count <= ShortRoster;

    internal override bool CanLearnOnTheFarm(SportsPlayer player) => FarmTeam.CanPlayerBeTrained(player);

    internal override SportsPlayer? TrainBestPlayer(int points)
    {
        var types = Enum.GetValues<BasketballPlayer.TrainingType>();
        var best = Team.ListPlayers.FindAll(player => types.Any(player.CanTrain)).MaxBy(player => player.GetPlayerRating());
        if (best == null)
        {
            return null;
        }

        var type = types.MinBy(best.GetTrainingLevel);
        if (best.GetNextTrainingLevelPrice(type) > points)
        {
            return null;
        }

        Season.TrainPlayer(best, Team, type);
        return best;
    }

    internal override void AcceptTrade(TradeOffer offer) =>
        BasketballTrader.AcceptTrade(Season, offer, (BasketballTeam)Season.getTeamById(offer.proposingTeamId), Team);

    protected override SportsTeam CreateTeam() => new BasketballTeam();

    protected override async Task CreateSeason(SportsTeam coachTeam, LeagueOptions options) => BasketballDataContainer.Instance.SaveSeason(
        await BasketballGenerator.CreateNewSeason((BasketballTeam)coachTeam, options.Config, options.Clubs, resetChallenges: true), saveGameDays: true);

    private Leader FindPerGameLeader(string category, Func<BasketballPlayer, double> average) =>
        FindLeader<BasketballPlayer>(category, player => player.seasonGames < Season.GetSeasonLength() / 2 ? 0 : average(player), "0.0");
}
