using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Baseball;

namespace Veyrand.Sports.Tests.Support;

internal sealed class SmallBaseballLeague() : SmallLeague(DataContainer.GameType.Baseball, season => ((BaseballSeason)season).ListTeamsStats)
{
    private BaseballSeason Baseball => (BaseballSeason)Season;

    public override void HoldVotes()
    {
        Bat("best", atBats: 300, hits: 100, doubles: 20, homeruns: 20, walks: 50);
        Bat("always there", atBats: 650, hits: 185, doubles: 30, homeruns: 25, walks: 20);
        Bat("few at-bats", atBats: 30, hits: 20);
        Bat("only home runs", atBats: 300, hits: 60, homeruns: 35);
        Bat("rookie", SportsPlayer.PLAYER_LEVEL_ROOKIE, seasons: 2, atBats: 300, hits: 90, doubles: 20, homeruns: 15, walks: 30);
        Bat("late rookie", SportsPlayer.PLAYER_LEVEL_ROOKIE, seasons: 3, atBats: 300, hits: 95, doubles: 20, homeruns: 15, walks: 30);
        Pitch("ace", innings: 150, runs: 40);
        Pitch("few innings", innings: 20, runs: 2);
        Pitch("only strikeouts", innings: 160, runs: 70).seasonStrikeouts = 250;
        Pitch("rookie starter", SportsPlayer.PLAYER_LEVEL_ROOKIE, seasons: 2, innings: 140, runs: 42);
        Pitch("late rookie starter", SportsPlayer.PLAYER_LEVEL_ROOKIE, seasons: 3, innings: 145, runs: 42);
        Season.currentDay = GameConsts.MVP_ELECTION_DAY;
        Baseball.manageAwardsForPlayers(Data.StringProvider, Data.GetPersonaEngine(), Data.GetArticleEngine(), Inbox, Coach.id);
    }

    public override void PlayGame(SportsTeam home, SportsTeam visitor) => Baseball.generateScoreForGameScore(
        new BaseballGameScore { homeTeamId = home.id, visitorTeamId = visitor.id },
        Baseball.ListTeams.ToDictionary(team => team.id),
        Data.GetPersonaEngine(),
        Analytics);

    public override void DrawInjury() => Baseball.ManageInjuries(Inbox, Coach.id);

    public override void OfferTrades() => Baseball.generateTradeOffers(Coach.id, Inbox, Analytics, Data.StringProvider);

    public override void AwardTitles() => Baseball.AddTeamTitlesAtSeasonEnd(Coach, Inbox);

    public override void CloseYear() => Baseball.upgradeTeamsAfterSeason(fromSpringTraining: false);

    public override void BeginYear() => Baseball.restartSeason();

    public override void StartOffseason() => Baseball.startOffseason(Coach.id, Inbox);

    public override void AnswerOffers() => Baseball.ManageContractOffers(Coach.id, Inbox, Analytics);

    public override void SignLeftStars() => Baseball.SignRemainingBigFreeAgents(Coach.id);

    public override SportsPlayer CreatePlayer(bool isStar) => Ballplayers.Rated(isStar ? 95 : 70);

    public override SportsTeam EmptyPool()
    {
        Baseball.getFreeAgentsTeam().UpdatePlayers([], []);
        return Baseball.freeAgentsTeam;
    }

    private void Bat(
        string name,
        int level = SportsPlayer.PLAYER_LEVEL_NORMAL,
        int seasons = 5,
        int atBats = 0,
        int hits = 0,
        int doubles = 0,
        int homeruns = 0,
        int walks = 0)
    {
        var batter = Next<BaseballBatter>(name, level, seasons);
        (batter.seasonAtBat, batter.seasonHits, batter.seasonDoubleHits) = (atBats, hits, doubles);
        (batter.seasonHomeruns, batter.seasonWalks) = (homeruns, walks);
    }

    private BaseballPitcher Pitch(string name, int level = SportsPlayer.PLAYER_LEVEL_NORMAL, int seasons = 5, int innings = 0, int runs = 0)
    {
        var pitcher = Next<BaseballPitcher>(name, level, seasons);
        (pitcher.isStarter, pitcher.seasonInningsPlayed, pitcher.seasonRuns) = (true, innings, runs);
        return pitcher;
    }
}
