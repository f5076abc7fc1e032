using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The store of the league's articles, and the articles that every sport writes alike.</summary>
public abstract partial class BaseArticleEngine : IArticleEngine
{
    public const string CITY_TOKEN = "CITY";
    public const string COACH_TOKEN = "COACH";
    public const string TEAM_TOKEN = "TEAM";
    public const string PLAYER_TOKEN = "PLAYER";

    /// <summary>Before an article's id, its key in the store.</summary>
    public const string ARTICLE_KEY = "article_";

    private const int FEED_PRIORITY = 10;

    public static readonly string PARAGRAPH_SEPARATOR = Environment.NewLine + Environment.NewLine;

    public ArticleData articleData;

    public void Init(ArticleData articleData) => this.articleData = articleData;

    public Article GetArticleById(string articleId) => DataContainer.Instance.LoadFromSlot<Article>(ARTICLE_KEY + articleId);

    /// <summary>Stores an article in the place of any other with this id; without a title or a text nothing is stored.</summary>
    public Article CreateArticle(string authorId, string author, string articleTitle, string content, string gameScoreId, bool addPersonaMessage)
    {
        if (articleTitle == null || content == null)
        {
            return null;
        }

        var container = DataContainer.Instance;
        var article = new Article(authorId, author, articleTitle, content.Expand(), gameScoreId);
        container.SaveToSlot(ARTICLE_KEY + gameScoreId, article);
        if (addPersonaMessage)
        {
            var feed = container.GetPersonaEngine();
            feed.AddGenericMessage(feed.GetRandomReporter(), articleTitle, shouldSave: false, FEED_PRIORITY, gameScoreId);
        }

        return article;
    }

    public virtual string getArticleAboutGame(
        PersonaCommentator commentator,
        GameScore gameScore,
        SportsTeam winnerTeam,
        SportsTeam loserTeam,
        ArticleTeamStats winnerStats,
        ArticleTeamStats loserStats,
        bool isPlayoffs,
        bool isInPlayoffsFinale,
        bool addPersonaMessage) => throw new NotSupportedException("Only a baseball game is told inning by inning");

    public string createArticleAboutGamescore(
        Season season,
        GameScore gameScore,
        SportsTeam winnerTeam,
        SportsTeam loserTeam,
        ArticleTeamStats winnerStats,
        ArticleTeamStats loserStats,
        PersonaCommentator commentator,
        bool addPersonaMessage)
    {
        var isInPlayoffsFinale = season.listPlayoffsFinaleTeamIds.Count > 0 && winnerStats.PlayoffsWins > 3;
        return getArticleAboutGame(
            commentator, gameScore, winnerTeam, loserTeam, winnerStats, loserStats, season.isInPlayoffs, isInPlayoffsFinale, addPersonaMessage);
    }

    /// <summary>Stores a journalist's article, under a new id unless one is given, and answers that id.</summary>
    protected string Publish(PersonaCommentator author, string title, string content, bool addPersonaMessage, string id = null) =>
        CreateArticle(
            PersonaSample.JOURNALIST_ID + author?.id, author?.name, title, content, id ?? RandomExtension.GenerateId(), addPersonaMessage)?.GameScoreId;
}
