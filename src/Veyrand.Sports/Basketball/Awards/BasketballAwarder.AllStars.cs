/*
 * Picks the players for each event, settles it by a draw or a simulated game, and reports it
 * through the engines passed in. The all-star and crown games build on
 * GetListAllStarsForConference and GenerateAllStarGame, while the three contests draw on
 * GetRegulars and pass their winner to Honour. An event for which too few players qualify is
 * skipped. Only VoteForAllStarPlayers calls becomesAllStar, so choosing the same lists again for
 * the crown game does not count as a second selection.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Basketball;

/// <summary>The all-star weekend: three contests, the all-star game and the crown game.</summary>
public static partial class BasketballAwarder
{
    private const int PlayersPerSide = 10;
    private const int Contestants = 5;
    private const int ArticlePostPriority = 10;

    public static List<BasketballPlayer> GetListAllStarsForConference(BasketballSeason season, int conference)
    {
        var players = season.ListTeams.Where(team => team.conference == conference).SelectMany(team => team.ListPlayers);
        // The comparison is strict: where the minimum stays at 32, a player needs 33 games.
        return TakeByPosition(RankByForm(season, players.Where(player => player.seasonGames > GetAllStarMinimumGames(season))), 2);
    }

    /// <summary>Played by copies, so that it leaves the real statistics alone.</summary>
    public static BasketballGame GenerateAllStarGame(List<BasketballPlayer> listWest, List<BasketballPlayer> listEast, bool shouldSaveGame)
    {
        var game = new BasketballGame(
            FormSide(listWest, "West", "#B8433A", "allstar_west"),
            FormSide(listEast, "East", "#2C6FA6", "allstar_east"),
            isBlacktopMode: false,
            isMpMode: false);
        game.PlayToTheEnd();
        if (shouldSaveGame)
        {
            DataContainer.Instance.SaveLegendsContestGame(game);
        }

        return game;
    }

    public static void VoteForAllStarPlayers(
        BasketballSeason season,
        IBasketballPersonaEngine personaEngine,
        IBasketballArticleEngine articleEngine,
        IPostmanEngine postmanEngine,
        string playerTeamId)
    {
        var west = GetListAllStarsForConference(season, SportsTeam.CONFERENCE_WEST);
        var east = GetListAllStarsForConference(season, SportsTeam.CONFERENCE_EAST);
        // This comes before the size check, so the players become all-stars even when there are
        // too few of them for a game.
        west.Concat(east).ToList().ForEach(player => player.becomesAllStar());
        if (Math.Min(west.Count, east.Count) < Positions)
        {
            return;
        }

        var game = GenerateAllStarGame(west, east, shouldSaveGame: true);
        var reporter = personaEngine.GetRandomReporter();
        var articleId = articleEngine.CreateArticleAboutAllStarGame(
            game,
            reporter,
            WithTeams(season, west),
            WithTeams(season, east),
            GetCoach(SportsTeam.CONFERENCE_WEST),
            GetCoach(SportsTeam.CONFERENCE_EAST),
            season.IsCollegeMode());
        // Without an article the reporter posts nothing, but the message below still goes out.
        if (articleEngine.GetArticleById(articleId) is { } article)
        {
            personaEngine.AddGenericMessage(reporter, article.Title, shouldSave: true, ArticlePostPriority);
        }

        postmanEngine.sendLegendsContestMessage(articleId, season.IsCollegeMode());

        // The conference is represented by the coach whose club has the most wins; on equal wins,
        // by the club listed first.
        string GetCoach(int conference) =>
            season.ListTeams.Where(team => team.conference == conference).MaxBy(team => season.getTeamStatsById(team.id).wins).coachName;
    }

    public static void VoteForCrownGamePlayers(
        BasketballSeason season, IBasketballPersonaEngine personaEngine, IBasketballArticleEngine articleEngine, IPostmanEngine postmanEngine)
    {
        List<BasketballPlayer> stars =
            [.. GetListAllStarsForConference(season, SportsTeam.CONFERENCE_WEST), .. GetListAllStarsForConference(season, SportsTeam.CONFERENCE_EAST)];
        // The western players come first in the list, so cutting it without a shuffle would favour
        // them.
        stars.Shuffle();
        stars = [.. stars.Take(PlayersPerSide)];
        // Only the stars who were drawn are excluded, so a rookie all-star who missed the draw can
        // still play for the challengers.
        var rookies = RankByForm(season, WithGames(season, GetAllStarMinimumGames(season)).Where(IsRookie).Except(stars)).Take(PlayersPerSide).ToList();
        if (Math.Min(stars.Count, rookies.Count) < PlayersPerSide)
        {
            return;
        }

        var (crown, challengers) = (WithTeams(season, stars), WithTeams(season, rookies));
        var crownTeam = crown[0].Item1;
        // Looks for a coach other than the crown side's. If all the rookies belong to that one
        // club, its coach leads both sides.
        var challengersTeam = (challengers.Find(pair => pair.Item1 != crownTeam) ?? challengers[0]).Item1;
        var game = GenerateAllStarGame(stars, rookies, shouldSaveGame: false);
        var reporter = personaEngine.GetRandomReporter();
        var articleId = articleEngine.CreateArticleAboutCrownGame(game, reporter, crown, challengers, crownTeam.coachName, challengersTeam.coachName);
        if (articleEngine.GetArticleById(articleId) is { } article)
        {
            personaEngine.AddGenericMessage(reporter, article.Title, shouldSave: false, ArticlePostPriority, articleId);
        }

        postmanEngine.SendCrownGameMessage(articleId, stars.Sample(), rookies.Sample());
    }

    public static void VoteForThreePointsChallenge(
        BasketballSeason season, IBasketballPersonaEngine personaEngine, string playerTeamId, IPostmanEngine postmanEngine)
    {
        // At least 11 made shots are required, since a player with very few attempts could
        // otherwise top the list by percentage.
        var shooters = GetRegulars(season).Where(player => player.Season3FieldGoalsMade > 10)
            .OrderByDescending(player => player.Get3SeasonFieldGoalPercentage()).Take(Contestants).ToList();
        // There are five shooters or no contest. The winner is then drawn by lot, whatever his
        // percentage.
        if (shooters.Count == Contestants)
        {
            var winner = shooters.Sample();
            var team = Honour(season, winner, BasketballPlayer.TITLE_LONG_RANGE_SHOW);
            postmanEngine.AddThreePointsChallengeMessage(shooters, winner, team);
            personaEngine.AddThreePointsChallengeMessage(shooters, winner, team);
        }
    }

    public static void VoteForDunkContest(BasketballSeason season, IBasketballPersonaEngine personaEngine, IPostmanEngine postmanEngine)
    {
        // The ten with the most dunks are shuffled before five are taken, so even the leader may
        // miss out. The contest can go ahead with fewer than five.
        var dunkers = ShuffleBest(season, player => player.SeasonDunks, 10).Take(Contestants).ToList();
        if (dunkers.Sample() is { } winner)
        {
            var team = Honour(season, winner, BasketballPlayer.TITLE_DUNK_SHOW);
            postmanEngine.AddDunkContestMessage(dunkers, winner, team);
            personaEngine.AddDunkContestMessage(dunkers, winner, team);
        }
    }

    public static void VoteForUltimateDuel(BasketballSeason season, IBasketballPersonaEngine personaEngine, IPostmanEngine postmanEngine)
    {
        // At least two scorers are needed. After the shuffle the first one wins and the second
        // loses, so points decide who may enter but not who wins.
        if (ShuffleBest(season, player => player.GetSeasonPointsMade(), 8) is [var winner, var loser, ..] scorers)
        {
            // Honour runs while the arguments are evaluated, so removing this message would remove
            // the winner's title with it.
            postmanEngine.AddUltimateDuelMessage(scorers, winner, Honour(season, winner, BasketballPlayer.TITLE_ULTIMATE_DUEL), loser);
        }
    }

    private static int GetAllStarMinimumGames(BasketballSeason season) => season.HalveIfShort(season.IsCollegeMode() ? 10 : 32);

    /// <summary>
    /// One is added after the halving, so the number of games asked for does not shrink to 0 early
    /// in the season. On day 41, 41 / 2 gives 20, which makes 21 if HalveIfShort leaves it
    /// unchanged.
    /// </summary>
    private static IEnumerable<BasketballPlayer> GetRegulars(BasketballSeason season) => WithGames(season, season.HalveIfShort(season.currentDay / 2) + 1);

    private static List<BasketballPlayer> ShuffleBest(BasketballSeason season, Func<BasketballPlayer, double> key, int count)
    {
        // The cut must come before the shuffle, which destroys the order by key.
        var best = GetRegulars(season).OrderByDescending(key).Take(count).ToList();
        best.Shuffle();
        return best;
    }

    private static BasketballTeam FormSide(List<BasketballPlayer> players, string name, string color, string logo)
    {
        var team = new BasketballTeam { city = "All-Stars", name = name, color = color, logo = logo, ListPlayers = players.ConvertAll(JsonConverter.Clone) };
        // Runs once the clones are in place, so the arranging is done on them and not on the real
        // players.
        team.OrganizePositions();
        return team;
    }
}
