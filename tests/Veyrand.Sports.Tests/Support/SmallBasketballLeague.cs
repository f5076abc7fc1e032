using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Tests.Support;

internal sealed class SmallBasketballLeague() : SmallLeague(DataContainer.GameType.Basketball, season => ((BasketballSeason)season).ListTeamsStats)
{
    private BasketballSeason Basketball => (BasketballSeason)Season;

    public override void HoldVotes()
    {
        Give("all-round", points: 20, rebounds: 8, assists: 6).ListSeasonWars = [50];
        Give("scorer", games: 82, points: 29);
        Give("rebounder", points: 23, rebounds: 12);
        Give("short season", games: 40, points: 60);
        Give("improved", points: 18).ListSeasonWars = [0.1];
        Give("reserve", games: 60, points: 15).SeasonStartedGames = 10;

        // Each of the others has more than the defender in all but one figure.
        Give("defender", rebounds: 6, steals: 2, blocks: 2, defense: 60);
        Give("no rebounds", steals: 2.5, blocks: 2.5, defense: 75);
        Give("no steals", rebounds: 7.5, blocks: 2.5, defense: 75);
        Give("no blocks", rebounds: 7.5, steals: 2.5, defense: 75);
        Give("no defence", rebounds: 7.5, steals: 2.5, blocks: 2.5);
        Give("rookie", SportsPlayer.PLAYER_LEVEL_ROOKIE, seasons: 2, points: 10);
        Give("late rookie", SportsPlayer.PLAYER_LEVEL_ROOKIE, seasons: 3, points: 12);
        foreach (var day in (int[])[GameConsts.MVP_ELECTION_DAY, GameConsts.ROTY_ELECTION_DAY])
        {
            Season.currentDay = day;
            Basketball.ManageAwardsForPlayers(Data.StringProvider, Data.GetArticleEngine(), Inbox, Coach.id);
        }
    }

    public override void PlayGame(SportsTeam home, SportsTeam visitor) => Basketball.GenerateScoreForGameScore(
        new BasketballGameScore { homeTeamId = home.id, visitorTeamId = visitor.id },
        Data.GetPlayer(),
        Coach.id,
        Basketball.ListTeams.ToDictionary(team => team.id),
        Inbox,
        onCourtPersonaEngine: null,
        Analytics);

    public override void DrawInjury() => Basketball.ManageInjuries(Inbox, Coach.id);

    public override void OfferTrades()
    {
        // A club without a centre looks for one.
        Basketball.ListTeams[^1].ListPlayers.FindAll(player => player.IsCenter()).ForEach(player => player.Position = BasketballPlayer.POSITION_PG);
        Basketball.GenerateTradeOffers(Coach.id, Inbox, Analytics);
    }

    public override void AwardTitles() =>
        Basketball.AddTeamTitlesAtSeasonEnd(Basketball.ListTeams[0], Inbox, SportsContent.LoadCatalogue<CollectableRings>());

    public override void CloseYear() => Basketball.UpgradeTeamsAfterSeason(Coach.id, isPreseason: false);

    public override void BeginYear() => Basketball.RestartSeason();

    public override void StartOffseason() => Basketball.StartOffseason(Coach.id, Inbox);

    public override void AnswerOffers() => Basketball.ManageContractOffers(Coach.id, Inbox, Analytics);

    public override void SignLeftStars() => Basketball.SignRemainingBigFreeAgents(Coach.id);

    public override SportsPlayer CreatePlayer(bool isStar)
    {
        var player = BasketballPlayer.GeneratePlayer("", BasketballPlayer.POSITION_PG, SportsPlayer.PLAYER_LEVEL_NORMAL, isStar ? 1.3 : 0.7);
        player.uniqueId = isStar ? "star" : null;
        return player;
    }

    public override SportsTeam EmptyPool()
    {
        Basketball.GetFreeAgentsTeam().ListPlayers.Clear();
        return Basketball.freeAgentsTeam;
    }

    private BasketballPlayer Give(
        string name,
        int level = SportsPlayer.PLAYER_LEVEL_NORMAL,
        int seasons = 5,
        int games = 42,
        int points = 0,
        double rebounds = 0,
        int assists = 0,
        double steals = 0,
        double blocks = 0,
        int defense = 0)
    {
        var player = Next<BasketballPlayer>(name, level, seasons);
        (player.seasonGames, player.SeasonStartedGames, player.DefenseRating) = (games, games, defense);
        player.SeasonFreeThrowsMade = player.SeasonFreeThrowsAttempts = games * points;
        (player.SeasonDefensiveRebounds, player.SeasonAssists) = ((int)(games * rebounds), games * assists);
        (player.SeasonSteals, player.SeasonBlocks) = ((int)(games * steals), (int)(games * blocks));
        return player;
    }
}
