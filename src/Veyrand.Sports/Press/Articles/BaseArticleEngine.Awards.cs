/*
 * Builds the award and ranking articles: a title and a text are drawn from articleData, their
 * tokens are filled, and Publish stores the result and returns its id, or null if either is null.
 * The sport's own engine supplies the wording of the lines through GetRankingLine and
 * GetSelectionLines. The two teams of the year share PublishSelection and differ in their sample
 * lists. Init must have set articleData first.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Football;

namespace Veyrand.Sports.Press;

/// <summary>The season's set pieces: all-stars, the players of the year, power rankings and the stadium awards.</summary>
public abstract partial class BaseArticleEngine
{
    /// <summary>From the two squads alone, for a contest that isn't played out; a sport that plays it has <c>CreateArticleAboutAllStarGame</c>.</summary>
    public abstract string createArticleAboutAllStarGame<TTeam, TFirst, TSecond>(
        PersonaCommentator commentator,
        List<Pair<TTeam, TFirst>> listAllStarBatters,
        List<Pair<TTeam, TSecond>> listAllStarPitchers,
        string firstCoach,
        string secondCoach,
        bool isCollegeMode)
        where TTeam : SportsTeam
        where TFirst : SportsPlayer
        where TSecond : SportsPlayer;

    public string createArticleAboutPositionPlayersOfYear<TTeam, TPlayer>(
        PersonaCommentator commentator,
        List<Pair<TTeam, TPlayer>> listPlayersAndTeams,
        IReadOnlyList<string> listPositionsAcronyms,
        IReadOnlyList<string> listPositions)
        where TTeam : SportsTeam
        where TPlayer : SportsPlayer => PublishSelection(
        commentator, articleData.listPositionPlayersYearTitles, articleData.listPositionPlayersYearMessages, listPlayersAndTeams, listPositions);

    public string CreateArticleAboutDefendersOfYear<TTeam, TPlayer>(
        PersonaCommentator commentator,
        List<Pair<TTeam, TPlayer>> listPlayersAndTeams,
        IReadOnlyList<string> listPositionsAcronyms,
        IReadOnlyList<string> listPositions)
        where TTeam : SportsTeam
        where TPlayer : SportsPlayer => PublishSelection(
        commentator, articleData.ListDefendersYearTitles, articleData.ListDefendersYearMessages, listPlayersAndTeams, listPositions);

    /// <summary>
    /// The teams must come in ranking order, since nothing is sorted here. The first one fills TEAM
    /// and CITY, so an empty list throws once a sample has been drawn.
    /// </summary>
    public string createArticleAboutPowerRankings(PersonaCommentator commentator, IReadOnlyList<SportsTeam> listSortedTeams, string coachTeamId)
    {
        var lines = listSortedTeams.Lines((team, place) => GetRankingLine(team, place, team.id == coachTeamId) + Environment.NewLine);
        var text = articleData.listPowerRankingsMessages.Draw()?.Message.Put(TEAM_TOKEN, listSortedTeams[0].InSentence());
        var title = articleData.listPowerRankingsTitles.Draw()?.Message.Put(CITY_TOKEN, listSortedTeams[0].city);
        return Publish(commentator, title, WithList(text, lines), addPersonaMessage: false);
    }

    /// <summary>
    /// A null stadium means that the award has no winner, and the article is written without it.
    /// </summary>
    public string createArticleAboutStadiumAwards(
        PersonaCommentator commentator,
        Stadium bestAttendanceStadium,
        Stadium bestFoodStadium,
        Stadium bestShoppingStadium,
        Stadium bestFamilyValueStadium,
        Stadium bestTouristsValueStadium,
        Stadium bestJerseySalesStadium,
        Stadium bestMuseumStadium)
    {
        // The FOOD entry below tests for a null stadium itself: null plus an empty chef would give
        // an empty string, which would count as a winner.
        var chef = bestFoodStadium?.Chef is { } cook ? $" (Chef {cook.GetCompleteName()})" : "";
        (string Token, string Winner)[] awards =
        [
            ("ATTENDANCE", bestAttendanceStadium?.Name), ("SHOPPING", bestShoppingStadium?.Name), ("FAMILY", bestFamilyValueStadium?.Name),
            ("TOURIST", bestTouristsValueStadium?.Name), ("JERSEY", bestJerseySalesStadium?.Name), ("MUSEUM", bestMuseumStadium?.Name),
            ("FOOD", bestFoodStadium == null ? null : bestFoodStadium.Name + chef),
        ];
        // Each award works on the text left by the one before. An award without a winner calls
        // WithoutLinesOf for its token instead of filling it in.
        var text = awards.Aggregate(
            articleData.listStadiumAwardsMessages.Draw()?.Message,
            (filled, award) => award.Winner == null ? filled.WithoutLinesOf(award.Token) : filled.Put(award.Token, award.Winner));
        return Publish(commentator, articleData.listStadiumAwardsTitles.Draw()?.Message, text, addPersonaMessage: false);
    }

    /// <summary>
    /// Null must stay null: plain concatenation would turn it into a separator and a list, and
    /// CreateArticle would then store an article that lacks its text.
    /// </summary>
    protected static string WithList(string text, string lines) => text == null ? null : text + PARAGRAPH_SEPARATOR + lines;

    /// <summary>
    /// COACH_TOKEN is the beginning of both tokens, so in a text that uses it too, these two must
    /// be put first.
    /// </summary>
    protected static string PutCoaches(string text, string firstCoach, string secondCoach) => text.Put("COACH1", firstCoach).Put("COACH2", secondCoach);

    /// <summary>
    /// Whatever is neither a baseball nor a football player is cast to BasketballPlayer, so another
    /// sport needs its own arm above the last one or the cast throws.
    /// </summary>
    protected static string GetPositionLabel(SportsPlayer player) => player switch
    {
        BaseballPlayer ballplayer => PlayerUiHelper.GetPlayerPositionLabel(DataContainer.Instance.StringProvider, ballplayer),
        FootballPlayer footballer => PlayerUiHelper.GetPlayerPositionLabel(DataContainer.Instance.StringProvider, footballer),
        _ => PlayerUiHelper.GetPlayerPositionLabel(DataContainer.Instance.StringProvider, (BasketballPlayer)player),
    };

    /// <summary>
    /// The caller adds the line break, so the returned line needs none.
    /// </summary>
    protected abstract string GetRankingLine(SportsTeam team, int place, bool isCoachTeam);

    /// <summary>The lines of a team of the year, one for each player.</summary>
    protected abstract IEnumerable<string> GetSelectionLines(
        IEnumerable<(SportsTeam Team, SportsPlayer Player)> selection, IReadOnlyList<string> listPositions);

    private string PublishSelection<TTeam, TPlayer>(
        PersonaCommentator commentator,
        List<PersonaArticleSample> titles,
        List<PersonaArticleSample> texts,
        List<Pair<TTeam, TPlayer>> selection,
        IReadOnlyList<string> positions)
        where TTeam : SportsTeam
        where TPlayer : SportsPlayer
    {
        // Entries without a player are dropped, which moves later ones up: if the second of three
        // is empty, the third arrives at index 1 and no longer matches its index in positions.
        var chosen = selection.Where(entry => entry?.Item2 != null).Select(entry => ((SportsTeam)entry.Item1, (SportsPlayer)entry.Item2));
        var lines = GetSelectionLines(chosen, positions).Lines((line, _) => line + Environment.NewLine);
        // The title is also posted to the feed, unlike those of the power rankings and stadium
        // awards.
        return Publish(commentator, titles.Draw()?.Message, texts.Draw()?.Message.Put("BATTERS", lines), addPersonaMessage: true);
    }
}
