using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Football;

namespace Veyrand.Sports.Tests.Support;

internal sealed class SmallFootballLeague() : SmallLeague(DataContainer.GameType.Football, season => ((FootballSeason)season).listTeamsStats)
{
    private FootballSeason Football => (FootballSeason)Season;

    public override void HoldVotes()
    {
        Next<FootballPlayer>("best").seasonGameScore = 1000;
        Next<FootballPlayer>("last game").lastGameScore = 2000;
        Next<FootballPlayer>("late rookie", SportsPlayer.PLAYER_LEVEL_ROOKIE, seasons: 3).seasonGameScore = 950;
        Next<FootballPlayer>("rookie", SportsPlayer.PLAYER_LEVEL_ROOKIE, seasons: 2).seasonGameScore = 900;
        Season.currentDay = FootballGameConsts.MVP_ELECTION_DAY;
        Football.manageAwardsForPlayers(Data.StringProvider, Data.GetArticleEngine(), Inbox, Coach.id);
    }

    public override void PlayGame(SportsTeam home, SportsTeam visitor) => Football.generateScoreForGameScore(
        new FootballGameScore { homeTeamId = home.id, visitorTeamId = visitor.id },
        Football.listTeams.ToDictionary(team => team.id),
        FootballDataContainer.Instance.GetOnFieldPersonaEngine(),
        FootballDataContainer.Instance.getGameStrategies(),
        Analytics);

    public override void DrawInjury() => throw new NotSupportedException("Nobody gets hurt in football");

    public override void OfferTrades() => Football.generateTradeOffers(Coach.id, Inbox, Analytics);

    public override void AwardTitles() => Football.addTeamTitlesAtSeasonEnd(Coach, Inbox);

    public override void CloseYear() => Football.upgradeTeamsAfterSeason(isPreseason: false);

    public override void BeginYear() => Football.restartSeason();

    public override void StartOffseason() => Football.startOffseason(Coach.id, Inbox);

    public override void AnswerOffers() => Football.manageContractOffers(Coach.id, Inbox, Analytics);

    public override void SignLeftStars() => throw new NotSupportedException("Football leaves them in the pool");

    public override SportsPlayer CreatePlayer(bool isStar) => new FootballPlayer
    {
        playerPosition = FootballPlayer.POSITION_CENTER,
        offensiveLinePassingRating = isStar ? 94 : 70,
        offensiveLineRunningRating = isStar ? 94 : 70,
    };

    public override SportsTeam EmptyPool()
    {
        Football.getFreeAgentsTeam().listPlayers.Clear();
        return Football.freeAgentsTeam;
    }
}
