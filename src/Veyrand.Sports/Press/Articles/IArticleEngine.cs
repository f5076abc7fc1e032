/*
 * Contract through which a league has its articles written, whatever the sport. Init hands over
 * the samples, the creating methods turn teams, scores or awards into an article, and the id they
 * return can be given to GetArticleById. Several methods are generic because a List of pairs is
 * invariant: callers can pass pairs of their sport's own team and player types without converting
 * them.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>Writes and keeps the league's articles. Most operations answer the id by which letters and posts point to the article.</summary>
public interface IArticleEngine
{
    /// <summary>
    /// Comes before the creating methods: the sports' engines draw titles and texts from
    /// articleData without checking it for null.
    /// </summary>
    void Init(ArticleData articleData);

    Article GetArticleById(string articleId);

    /// <summary>
    /// Winner and loser are told apart by the caller, and each side's stats have to be passed in
    /// the matching place.
    /// </summary>
    string getArticleAboutGame(
        PersonaCommentator commentator,
        GameScore gameScore,
        SportsTeam winnerTeam,
        SportsTeam loserTeam,
        ArticleTeamStats winnerStats,
        ArticleTeamStats loserStats,
        bool isPlayoffs,
        bool isInPlayoffsFinale,
        bool addPersonaMessage);

    /// <summary>From the two squads alone, for a contest that isn't played out; a sport that plays it has <c>CreateArticleAboutAllStarGame</c>.</summary>
    string createArticleAboutAllStarGame<TTeam, TFirst, TSecond>(
        PersonaCommentator commentator,
        List<Pair<TTeam, TFirst>> listAllStarBatters,
        List<Pair<TTeam, TSecond>> listAllStarPitchers,
        string firstCoach,
        string secondCoach,
        bool isCollegeMode)
        where TTeam : SportsTeam
        where TFirst : SportsPlayer
        where TSecond : SportsPlayer;

    /// <summary>
    /// Each sport words its own line; basketball and baseball set the coach's team in bold,
    /// football doesn't.
    /// </summary>
    string createArticleAboutPowerRankings(PersonaCommentator commentator, IReadOnlyList<SportsTeam> listSortedTeams, string coachTeamId);

    /// <summary>
    /// Title and text come from the caller, rather than being built from squads or scores.
    /// </summary>
    string CreateArticleAboutDraftRankings(PersonaCommentator commentator, string title, string article);

    /// <summary>
    /// Basketball's selection lines look up the label in listPositions by the player's Position, so
    /// there the list has to cover the highest position among the players, counting from 0.
    /// </summary>
    string createArticleAboutPositionPlayersOfYear<TTeam, TPlayer>(
        PersonaCommentator commentator,
        List<Pair<TTeam, TPlayer>> listPlayersAndTeams,
        IReadOnlyList<string> listPositionsAcronyms,
        IReadOnlyList<string> listPositions)
        where TTeam : SportsTeam
        where TPlayer : SportsPlayer;

    /// <summary>
    /// Baseball passes null for both position lists, as it takes the label from the player;
    /// basketball's selection lines index listPositions and can't do without it.
    /// </summary>
    string CreateArticleAboutDefendersOfYear<TTeam, TPlayer>(
        PersonaCommentator commentator,
        List<Pair<TTeam, TPlayer>> listPlayersAndTeams,
        IReadOnlyList<string> listPositionsAcronyms,
        IReadOnlyList<string> listPositions)
        where TTeam : SportsTeam
        where TPlayer : SportsPlayer;

    /// <summary>
    /// Takes the season, where getArticleAboutGame takes two playoff flags.
    /// </summary>
    string createArticleAboutGamescore(
        Season season,
        GameScore gameScore,
        SportsTeam winnerTeam,
        SportsTeam loserTeam,
        ArticleTeamStats winnerStats,
        ArticleTeamStats loserStats,
        PersonaCommentator commentator,
        bool addPersonaMessage);

    string createArticleAboutStadiumAwards(
        PersonaCommentator commentator,
        Stadium bestAttendanceStadium,
        Stadium bestFoodStadium,
        Stadium bestShoppingStadium,
        Stadium bestFamilyValueStadium,
        Stadium bestTouristsValueStadium,
        Stadium bestJerseySalesStadium,
        Stadium bestMuseumStadium);

    string CreateArticleAboutDraftProjections(
        IStringProvider stringProvider,
        PersonaCommentator commentator,
        IReadOnlyList<SportsPlayer> listProspects,
        DraftClass draftClass,
        IReadOnlyList<SportsTeam> listSortedTeams);

    string CreateArticleForDraftFirstProspect(PersonaCommentator commentator, IReadOnlyList<SportsPlayer> listProspects);

    /// <summary>
    /// No commentator is passed in; the method gets the persona and postman engines instead.
    /// </summary>
    string CreateArticleForDraftSummary(List<Pair<SportsTeam, SportsPlayer>> mapTeamAndPlayers, IPersonaEngine personaEngine, IPostmanEngine postmanEngine);

    /// <summary>
    /// Its inputs differ from those of CreateArticleForDraftSummary by the id of the coach's team.
    /// </summary>
    string CreateCollegeArticleForDraftSummary(
        List<Pair<SportsTeam, SportsPlayer>> mapTeamAndPlayers, string coachTeamId, IPersonaEngine personaEngine, IPostmanEngine postmanEngine);

    string CreateArticleForMagazine(Season season, IPersonaEngine personaEngine, IPostmanEngine postmanEngine, int issue);
}
