/*
 * Writes the articles about basketball's all-star, crown and pre-draft games, and words its
 * ranking and selection lines. The all-star and crown articles share one path: a drawn sample goes
 * through PutSides, PutCaptains, PutCoaches and PutResult, each replacing its own tokens, and then
 * to Publish. Scores come from the game where one was played and are made up otherwise. The west
 * or home side is passed first throughout, and PutResult relies on that order to name the winner.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The articles of a basketball league.</summary>
public partial class BasketballArticleEngine : BaseArticleEngine, IBasketballArticleEngine
{
    /// <summary>
    /// Goes to Publish with the article of an all-star game that was played; the article with a
    /// made-up score is published without it.
    /// </summary>
    public const string ALL_STAR_GAME_ID = "ALL_STAR";

    /// <summary>Makes up a score; after a game that was played call <see cref="CreateArticleAboutAllStarGame"/>.</summary>
    public override string createArticleAboutAllStarGame<TTeam, TFirst, TSecond>(
        PersonaCommentator commentator,
        List<Pair<TTeam, TFirst>> listAllStarBatters,
        List<Pair<TTeam, TSecond>> listAllStarPitchers,
        string firstCoach,
        string secondCoach,
        bool isCollegeMode)
    {
        var (west, east) = (RandomExtension.NextInt(100, 140), RandomExtension.NextInt(90, 130));
        // A made-up draw is broken in favour of the west: 112-112 becomes 113-112. PutResult has
        // no case for a draw and would name the east.
        west += west == east ? 1 : 0;
        var (title, text) = DrawAllStarSamples(isCollegeMode);
        // Captains are sampled at random, while the WINNER named below is the first player of the
        // winning list, so the two can differ. Both lists need at least one player, as the index
        // [0] throws on an empty list.
        text = PutCaptains(PutSides(text, listAllStarBatters, listAllStarPitchers), listAllStarBatters.Sample().Item2, listAllStarPitchers.Sample().Item2);
        text = PutResult(PutCoaches(text, firstCoach, secondCoach), west, east, listAllStarBatters[0].Item2, listAllStarPitchers[0].Item2);
        return Publish(commentator, title, text, addPersonaMessage: false);
    }

    /// <summary>The all-star game as it was played, with the west at home.</summary>
    public string CreateArticleAboutAllStarGame(
        BasketballGame game,
        PersonaCommentator commentator,
        List<Pair<BasketballTeam, BasketballPlayer>> listWest,
        List<Pair<BasketballTeam, BasketballPlayer>> listEast,
        string firstCoach,
        string secondCoach,
        bool isCollegeMode)
    {
        var (title, text) = DrawAllStarSamples(isCollegeMode);
        // Sampled once and kept, because the same two players fill the captain tokens and then
        // stand for their sides in PutResult: the winner named is the captain of the winning side.
        var (westCaptain, eastCaptain) = (listWest.Sample().Item2, listEast.Sample().Item2);
        text = PutCoaches(PutCaptains(PutSides(text, listWest, listEast), westCaptain, eastCaptain), firstCoach, secondCoach);
        return Publish(
            commentator,
            title,
            PutResult(text, game.HomeTeamScore, game.VisitorTeamScore, westCaptain, eastCaptain),
            addPersonaMessage: false,
            ALL_STAR_GAME_ID);
    }

    /// <summary>The game of the all-stars, at home, against the rookies.</summary>
    public string CreateArticleAboutCrownGame(
        BasketballGame game,
        PersonaCommentator commentator,
        List<Pair<BasketballTeam, BasketballPlayer>> listAllStars,
        List<Pair<BasketballTeam, BasketballPlayer>> listRookies,
        string firstCoach,
        string secondCoach)
    {
        // The first of each list is captain, so the caller's order matters and neither list may be
        // empty.
        var (veteran, rookie) = (listAllStars[0].Item2, listRookies[0].Item2);
        // The king is a random player of the winning side and needn't be its captain. The
        // all-stars are at home, so a home score that isn't higher makes the rookies the winners.
        var king = (game.HomeTeamScore > game.VisitorTeamScore ? listAllStars : listRookies).Sample().Item2;
        var text = PutCaptains(PutSides(articleData.listCrownGameMessages.Draw()?.Message, listAllStars, listRookies), veteran, rookie).Put(
            "KING", king.Link());
        text = PutResult(PutCoaches(text, firstCoach, secondCoach), game.HomeTeamScore, game.VisitorTeamScore, veteran, rookie);
        return Publish(commentator, articleData.listCrownGameTitles.Draw()?.Message.Expand(), text, addPersonaMessage: false);
    }

    public string CreateArticleAboutPreDraftGame(IReadOnlyList<SportsPlayer> listPlayers, PersonaCommentator commentator)
    {
        // Ratings are shifted by a small random amount before sorting, so players of nearly equal
        // rating can swap places and the ten invited vary between calls. OrderByDescending
        // computes each key once, which keeps the sort consistent despite the random part.
        var invited = listPlayers.OrderByDescending(player => player.GetPlayerRating() + RandomExtension.NextInt(-5, 5)).Take(10).ToList();
        // Without the shuffle the two highest keys would always be the captains, with the highest
        // as the winner.
        invited.Shuffle();
        // Needs two players to face each other; with fewer there is no article.
        if (invited is not [var winner, var loser, ..])
        {
            return null;
        }

        var (won, lost) = (RandomExtension.NextInt(100, 140), RandomExtension.NextInt(90, 130));
        // The ranges overlap, so the winner's score may have come out too low: with 110 against
        // 120 and a roll of 7 it becomes 127.
        won = lost >= won ? lost + RandomExtension.RollD100() : won;
        var text = articleData.ListPreDraftGameTexts.Draw()
            .Put("WCAPTAIN", winner.name).Put("WUNIVERSITY", Universities.NameOf(winner))
            .Put("LCAPTAIN", loser.name).Put("LUNIVERSITY", Universities.NameOf(loser))
            .Put("SCORE", Templates.Score(won, lost))
            .PutGender(winner);
        return Publish(commentator, articleData.ListPreDraftGameTitles.Draw(), text, addPersonaMessage: false);
    }

    protected override string GetRankingLine(SportsTeam team, int place, bool isCoachTeam)
    {
        // Positive means the team has climbed: from 5 to 2 gives (+3), from 2 to 5 gives (-3), and
        // an unchanged place gives (=). A previous ranking of 0 or less counts as none, and no
        // movement is shown.
        var movement = team.PreviousPowerRanking > 0 ? $" ({team.PreviousPowerRanking - place:+0;-0;=})" : "";
        return $"{place}. {team.city} {team.name}{movement}".BoldIf(isCoachTeam);
    }

    /// <summary>
    /// Sorts by position and uses its number as an index into listPositions, which must therefore
    /// not be null and must reach the highest position selected, counting from 0. The cast throws
    /// for a player who isn't a BasketballPlayer.
    /// </summary>
    protected override IEnumerable<string> GetSelectionLines(
        IEnumerable<(SportsTeam Team, SportsPlayer Player)> selection, IReadOnlyList<string> listPositions) =>
        from entry in selection
        let position = ((BasketballPlayer)entry.Player).Position
        orderby position
        select $"<b>{listPositions[position]}:</b> {entry.Player.PlainLink()} from {entry.Team.city}{entry.Player.QuotedNickname()}";

    /// <summary>
    /// Generic because List is invariant: the made-up all-star article passes pairs of type
    /// parameters, the played games pairs of basketball types, and neither converts to a list of
    /// base types.
    /// </summary>
    private static string PutSides<TTeam, TFirst, TSecond>(string text, List<Pair<TTeam, TFirst>> west, List<Pair<TTeam, TSecond>> east)
        where TTeam : SportsTeam
        where TFirst : SportsPlayer
        where TSecond : SportsPlayer
    {
        return text.Put("WEST", west.Lines((star, _) => Line(star.Item1, star.Item2))).Put("EAST", east.Lines((star, _) => Line(star.Item1, star.Item2)));

        static string Line(SportsTeam team, SportsPlayer player) => $"{player.Link()}{player.QuotedNickname()} from {team.city}{Templates.Break}";
    }

    private static string PutCaptains(string text, SportsPlayer west, SportsPlayer east) => text.Put("WCAPTAIN", west.name).Put("ECAPTAIN", east.name);

    /// <summary>
    /// The scores decide which of the two players is named: west needs strictly more points, so
    /// equal scores name the east player.
    /// </summary>
    private static string PutResult(string text, int westScore, int eastScore, SportsPlayer west, SportsPlayer east) =>
        text.Put("SCORE", Templates.Score(westScore, eastScore)).Put("WINNER", (westScore > eastScore ? west : east).name);

    /// <summary>
    /// Title and text are drawn independently, so any title of a mode must suit any text of it.
    /// Either is null when its list yields nothing.
    /// </summary>
    private (string Title, string Text) DrawAllStarSamples(bool isCollegeMode) => isCollegeMode
        ? (articleData.ListCollegeAllStarTitles.Draw()?.Message, articleData.ListCollegeAllStarMessages.Draw()?.Message)
        : (articleData.listAllStarTitles.Draw()?.Message, articleData.listAllStarMessages.Draw()?.Message);
}
