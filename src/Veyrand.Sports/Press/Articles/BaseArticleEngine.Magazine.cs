/*
 * Puts an issue of the magazine together from samples on the subjects that the issue allows.
 * CreateArticleForMagazine draws subjects until it has enough pieces or has used up its draws,
 * joins the pieces, stores them as one article and announces it. A sport adapts a piece by
 * overriding TransformMagazineArticle. An unknown issue, or one without a single piece, returns
 * null and publishes nothing.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The league's magazine: one article made of a few short pieces.</summary>
public abstract partial class BaseArticleEngine
{
    private const int MAGAZINE_PIECES = 4;
    private const int MAGAZINE_DRAWS = 9;

    public string CreateArticleForMagazine(Season season, IPersonaEngine personaEngine, IPostmanEngine postmanEngine, int issue)
    {
        var magazine = articleData.ArticleMagazineData;
        if (magazine.GetIssueDataByIssueNumber(issue) is not { } issueData)
        {
            return null;
        }

        // A copy, because drawn subjects are removed and the issue's own list must stay intact.
        var subjects = issueData.ListAllowedTypes.ToList();
        var pieces = new List<string>();
        // A subject without a piece still costs a draw, so the limit ends the loop even when four
        // pieces can't be found.
        for (var draw = 0; draw < MAGAZINE_DRAWS && pieces.Count < MAGAZINE_PIECES; draw++)
        {
            subjects.Remove(AddSubArticle(season, subjects, pieces));
        }

        if (pieces.Count == 0)
        {
            return null;
        }

        // Done after the check above, so an issue without pieces leaves the chronicles as they
        // were.
        ChroniclerEngine.GetInstance().ClearChronicles();
        var reporter = personaEngine.GetRandomReporter();
        var title = $"League Magazine #{issue} - {issueData.ListTitles.Draw()}";
        var id = Publish(reporter, title, string.Concat(pieces), addPersonaMessage: true);
        postmanEngine.SendGenericArticleMessage(title, magazine.ListPostmanTexts.Draw(), reporter?.name, id);
        return id;
    }

    public string GetSubArticleForMagazine(Season season, ArticleMagazineSample.ArticleType type) =>
        articleData.ArticleMagazineData.ListMagazineSamples.FindAll(sample => sample.Type == type).Sample() is { } piece
            ? TransformMagazineArticle(season, piece.Title.Bold() + Environment.NewLine + piece.Text, type).Expand()
            : null;

    protected virtual string TransformMagazineArticle(Season season, string text, ArticleMagazineSample.ArticleType type) => text;

    private ArticleMagazineSample.ArticleType AddSubArticle(Season season, List<ArticleMagazineSample.ArticleType> listTypes, List<string> pieces)
    {
        // Once the subjects are used up, the empty value is drawn: a recent game.
        var subject = listTypes.Sample();
        if (GetSubArticleForMagazine(season, subject) is { } piece)
        {
            pieces.Add(piece + PARAGRAPH_SEPARATOR);
        }

        return subject;
    }
}
