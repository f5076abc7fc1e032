using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Football;

namespace Veyrand.Sports.Driver;

/// <summary>The stadiums' share of a game day and of the turn of the season.</summary>
public partial class DravikEngine
{
    private const int STADIUM_WELCOME_DAY = 3;

    public static Task manageStadiums(BaseballSeason season, IAnalyticsSender analyticsSender) => PlayStadiumDay(season, analyticsSender);

    public static Task manageFootballStadiums(FootballSeason season, IAnalyticsSender analyticsSender) => PlayStadiumDay(season, analyticsSender);

    public static Task ManageBasketballStadium(BasketballSeason season, IAnalyticsSender analyticsSender) => PlayStadiumDay(season, analyticsSender);

    public static async Task StartStadiumNewSeason(Season season, PlayerProfile player)
    {
        var engine = StadiumEngine.GetInstance();
        if (engine.StadiumContainer.GetListStadiums() is not { Count: > 0 } stadiums)
        {
            return;
        }

        var postmanEngine = DataContainer.Instance.GetPostmanEngine();
        engine.OnSeasonEnded(stadiums, player.TeamId, postmanEngine);
        await engine.StadiumContainer.SaveListStadiumsAsync();
        if (engine.StadiumContainer.GetStadiumByTeamId(player.TeamId) is { } stadium && stadium.IsRipeForExtension() && IsCoachInChargeOfStadium(season))
        {
            postmanEngine.sendStadiumExtensionsMessage(stadium);
        }
    }

    private static bool IsCoachInChargeOfStadium(Season season) => !season.IsCollegeMode() && !season.GetSeasonConfig().IsMyFranchisePlayerMode;

    private static async Task PlayStadiumDay(Season season, IAnalyticsSender analyticsSender)
    {
        try
        {
            var container = StadiumEngine.GetInstance().StadiumContainer;
            if (container.GetListStadiums() is not { Count: > 0 })
            {
                return;
            }

            var player = DataContainer.Instance.GetPlayer();
            var (gameDay, scores) = GetTodaysGames(season);
            foreach (var score in scores ?? [])
            {
                PlayHomeGame(season, gameDay, score, player.TeamId, analyticsSender);
            }

            FollowStadiumCalendar(season, player);
            await container.SaveListStadiumsAsync();
            if (season.currentDay == STADIUM_WELCOME_DAY && player.SeasonsCount == 1 && IsCoachInChargeOfStadium(season)
                && container.GetStadiumByTeamId(player.TeamId) is { } stadium)
            {
                DataContainer.Instance.GetPostmanEngine().sendStadiumBeginningMessage(season.getTeamById(player.TeamId), stadium);
            }
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
        }
    }

    private static (GameDay Day, IEnumerable<GameScore> Scores) GetTodaysGames(Season season) => season switch
    {
        BaseballSeason baseball when baseball.currentGameDay is { } day => (day, day.listGameScores),
        BasketballSeason basketball when basketball.GetCurrentGameDay() is { } day => (day, day.GetListGameScores()),
        FootballSeason football when football.GetCurrentGameDay() is { } day => (day, day.GetListGameScores()),
        _ => (null, null),
    };

    private static void PlayHomeGame(Season season, GameDay gameDay, GameScore score, string coachTeamId, IAnalyticsSender analyticsSender)
    {
        var engine = StadiumEngine.GetInstance();
        if (season.isPreseason
            || season.getTeamById(score.homeTeamId) is not { } home
            || season.getTeamById(score.visitorTeamId) is not { } visitor
            || engine.StadiumContainer.GetNullableStadiumByTeamId(home.id) is not { } stadium)
        {
            return;
        }

        var streak = season.getTeamStatsById(home.id).streak switch
        {
            ['W', .. var length] => length.toInt(),
            ['L', .. var length] => -length.toInt(),
            _ => 0,
        };
        var money = engine.OnGameEnded(
            home,
            stadium,
            season.currentDay,
            home.popularity,
            visitor.popularity,
            streak,
            shouldBuild: home.id != coachTeamId,
            gameDay.id,
            score.id,
            isRivalry: home.rivalTeamId == visitor.id,
            visitor.conference,
            DataContainer.Instance.GetPersonaEngine(),
            DataContainer.Instance.GetPostmanEngine());
        home.ApplyStadiumBonus(stadium.Size + 1);
        visitor.ApplyStadiumBonus(stadium.Size + 1);
        if (home.id == coachTeamId)
        {
            analyticsSender.OnStadiumMoneyEarned((float)money);
        }
    }

    private static void FollowStadiumCalendar(Season season, PlayerProfile player)
    {
        var engine = StadiumEngine.GetInstance();
        var data = DataContainer.Instance;
        var (contestDay, awardsDay) = season is FootballSeason
            ? (FootballGameConsts.LEGENDS_CONTEST_CITY_DAY, FootballGameConsts.STADIUM_AWARDS_DAY)
            : (GameConsts.LEGENDS_CONTEST_CITY_DAY, BaseballGameConsts.STADIUM_AWARDS_DAY);
        if (season.currentDay == awardsDay)
        {
            engine.GiveAwards(season, player.TeamId, data.GetPersonaEngine(), data.GetArticleEngine(), data.GetPostmanEngine());
        }

        if (season.currentDay == contestDay && !season.IsCollegeMode())
        {
            engine.GiveMoneyForLegendsContest(season.GetAllTeams().FirstOrDefault(team => team.city == season.LegendsContestCity), 100);
            data.GetPostmanEngine().sendLegendsContestCityMessage(season.LegendsContestCity);
        }

        if (season is not FootballSeason && !season.IsCollegeMode())
        {
            engine.ManageChefChallenge(season, player);
        }

        if (season is BasketballSeason { IsInPlayoffs: false, isPreseason: false } basketball)
        {
            engine.ManageJerseySales(basketball.ListTeams);
        }
    }
}
