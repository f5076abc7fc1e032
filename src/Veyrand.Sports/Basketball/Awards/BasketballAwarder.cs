using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Basketball;

/// <summary>Elects the basketball league's award winners and has them announced. Among equals the first in league and roster order wins.</summary>
public static partial class BasketballAwarder
{
    private const int Positions = BasketballPlayer.POSITION_CENTER + 1;

    private static IStringProvider Texts => DataContainer.Instance.StringProvider;

    public static void VoteForPlayersOfWeek(BasketballSeason season, IBasketballPersonaEngine personaEngine, string playerTeamId, IPostmanEngine postmanEngine)
    {
        var players = season.GetAllListPlayers();
        if (players.MaxByOrDefault(player => player.LastGameScore) is { } best)
        {
            Logger.Log("Player of the week GS: " + best.LastGameScore);
            var team = Honour(season, best, BasketballPlayer.TITLE_PLAYER_WEEK);
            personaEngine.AddPlayerOfTheWeekMessage(Texts, best, team, postmanEngine);
            if (team.id == playerTeamId)
            {
                JungEngine.GetInstance().OnAwardWon(team, best);
            }
        }

        players.ForEach(player => player.ResetLastGamescore());
    }

    public static void VoteForPlayerOfMonth(BasketballSeason season, IBasketballPersonaEngine personaEngine, string playerTeamId, IPostmanEngine postmanEngine)
    {
        if (RankByForm(season, WithGames(season, season.HalveIfShort(season.currentDay / 2))).FirstOrDefault() is { } best)
        {
            personaEngine.AddPlayerOfTheMonthMessage(Texts, best, Honour(season, best, BasketballPlayer.TITLE_PLAYER_MONTH), postmanEngine);
        }
    }

    public static void SendMvpRacePreview(BasketballSeason season, IBasketballPostmanEngine postmanEngine)
    {
        var favourites = WithTeams(season, RankForMvp(season, season.GetAllListPlayers()).Take(3));
        favourites.Shuffle();
        postmanEngine.AddMvpRaceMessage(favourites);
    }

    public static void SendBestPlayersWorldRanking(BasketballSeason season, IBasketballPostmanEngine postmanEngine)
    {
        var established = season.GetAllListPlayers().Where(player => player.ListSeasonWars.Count > 1);
        postmanEngine.SendBestPlayersWorldRankingMessage(season, [.. established.OrderByDescending(player => player.GetBestPlayerWorldScore()).Take(10)]);
    }

    /// <summary>Gives the title and answers the winner's team.</summary>
    private static BasketballTeam Honour(BasketballSeason season, BasketballPlayer winner, int title)
    {
        winner.addTitle(title);
        return season.GetPlayerTeamById(winner.id);
    }

    private static IEnumerable<BasketballPlayer> WithGames(BasketballSeason season, int atLeast) =>
        season.GetAllListPlayers().Where(player => player.seasonGames >= atLeast);

    private static IEnumerable<BasketballPlayer> RankByForm(BasketballSeason season, IEnumerable<BasketballPlayer> players) =>
        players.OrderByDescending(player => player.GetMvpEfficiency(forEndSeasonAward: false, season.daysInSeason));

    private static IEnumerable<BasketballPlayer> RankForMvp(BasketballSeason season, IEnumerable<BasketballPlayer> players) =>
        players.OrderByDescending(player => player.GetMvpEfficiency(forEndSeasonAward: true, season.GetSeasonLength()));

    private static bool IsRookie(BasketballPlayer player) => player.playerLevel == SportsPlayer.PLAYER_LEVEL_ROOKIE;

    /// <summary>The first few of a ranking at each position, point guards first.</summary>
    private static List<BasketballPlayer> TakeByPosition(IEnumerable<BasketballPlayer> ranking, int count) =>
        [.. ranking.GroupBy(player => player.Position).OrderBy(group => group.Key).SelectMany(group => group.Take(count))];

    private static List<Pair<BasketballTeam, BasketballPlayer>> WithTeams(BasketballSeason season, IEnumerable<BasketballPlayer> players) =>
        [.. players.Select(player => new Pair<BasketballTeam, BasketballPlayer>(season.GetPlayerTeamById(player.id), player))];
}
