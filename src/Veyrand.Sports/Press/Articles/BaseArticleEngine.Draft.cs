/*
 * Writes the draft's articles: rankings that arrive finished, a projection of the first picks, an
 * interview with a top prospect, and summaries for the league and the college mode. The projection
 * and the interview both order prospects by a rating with random noise, drawn anew for each
 * article, so they may disagree about who is first. The two summaries differ in samples and line
 * format and meet in PublishDraftSummary, which stores the article and then announces it by
 * message.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>The articles before and after the draft.</summary>
public abstract partial class BaseArticleEngine
{
    private const int PROJECTED_PICKS = 10;

    public string CreateArticleAboutDraftRankings(PersonaCommentator commentator, string title, string article) =>
        Publish(commentator, title, article, addPersonaMessage: false);

    public string CreateArticleAboutDraftProjections(
        IStringProvider stringProvider,
        PersonaCommentator commentator,
        IReadOnlyList<SportsPlayer> listProspects,
        DraftClass draftClass,
        IReadOnlyList<SportsTeam> listSortedTeams)
    {
        var titles = stringProvider.GetStringArray("draft_player_titles");
        // The noise is a factor from 0.8 to 1.2, so a prospect rated 80 counts as 64 to 96 and can
        // pass one rated 90. Zip stops at the shorter list: with three teams there are three
        // lines, not ten.
        var lines = OrderByHearsay(listProspects).Take(PROJECTED_PICKS).Zip(listSortedTeams)
            .Lines((pick, place) => $"{place}. {pick.First.name}{Title(pick.First)} to {pick.Second.city}{Environment.NewLine}");
        var text = articleData.ListDraftProjectionMessages.Draw()?.Message.Put("PLAYERS", lines);
        return Publish(commentator, articleData.ListDraftProjectionTitles.Draw()?.Message, text, addPersonaMessage: true);

        // An index outside the array yields null, and the prospect is then listed without a title
        // instead of causing an exception.
        string Title(SportsPlayer prospect) => titles.ElementAtOrDefault(draftClass.GetPlayerTitleId(prospect.id)) is { } title ? $" ({title})" : "";
    }

    public string CreateArticleForDraftFirstProspect(PersonaCommentator commentator, IReadOnlyList<SportsPlayer> listProspects)
    {
        // With no prospects there is nobody to interview, so null is returned and nothing is
        // stored.
        if (OrderByHearsay(listProspects).FirstOrDefault() is not { } prospect)
        {
            return null;
        }

        // The order of this array is the order of the paragraphs.
        List<PersonaArticleSample>[] paragraphs =
        [
            articleData.ListDraftProspectInterviewIntros, articleData.ListDraftProspectInterviewPickPosition,
            articleData.ListDraftProspectInterviewInterest, articleData.ListDraftProspectInterviewConclusions,
        ];
        // A draw that yields null leaves a bare line break. NAME is put in last, so the earlier
        // replacements don't search the prospect's own name.
        var text = paragraphs.Lines((samples, _) => samples.Draw("the prospect's interview")?.Message + Environment.NewLine)
            .Put("UNIVERSITY", Universities.NameOf(prospect))
            .Put(COACH_TOKEN, Universities.Of(prospect).CoachName)
            .PutGender(prospect)
            .Expand()
            .Put("NAME", prospect.name);
        return Publish(commentator, articleData.ListDraftProspectInterviewTitles.Draw()?.Message, text, addPersonaMessage: true);
    }

    public string CreateArticleForDraftSummary(
        List<Pair<SportsTeam, SportsPlayer>> mapTeamAndPlayers, IPersonaEngine personaEngine, IPostmanEngine postmanEngine) =>
        PublishDraftSummary(
            articleData.ListDraftSummaryTitles.Draw(),
            articleData.ListDraftSummaryTexts.Draw(),
            mapTeamAndPlayers.Lines((pick, place) => $"{place}. {pick.Item2.Link()} to {pick.Item1.InSentence()}{Environment.NewLine}"),
            personaEngine,
            postmanEngine);

    /// <summary>
    /// The line of the coach's own team is set in bold, with the line break kept outside.
    /// </summary>
    public string CreateCollegeArticleForDraftSummary(
        List<Pair<SportsTeam, SportsPlayer>> mapTeamAndPlayers, string coachTeamId, IPersonaEngine personaEngine, IPostmanEngine postmanEngine) =>
        PublishDraftSummary(
            articleData.ListCollegeDraftSummaryTitles.Draw(),
            articleData.ListCollegeDraftSummaryTexts.Draw(),
            mapTeamAndPlayers.Lines((pick, place) =>
                $"{place}. {pick.Item2.PlainLink()} from {pick.Item1.InSentence()}".BoldIf(pick.Item1.id == coachTeamId) + Environment.NewLine),
            personaEngine,
            postmanEngine);

    /// <summary>Best first, as far as the press can tell.</summary>
    private static IEnumerable<SportsPlayer> OrderByHearsay(IEnumerable<SportsPlayer> prospects) =>
        prospects.OrderByDescending(prospect => prospect.GetPlayerRating() * RandomExtension.NextDouble(0.8, 1.2));

    private string PublishDraftSummary(string title, string text, string picks, IPersonaEngine personaEngine, IPostmanEngine postmanEngine)
    {
        // Drawn once, so that the article's author and the sender of the message are the same
        // reporter.
        var reporter = personaEngine.GetRandomReporter();
        var id = Publish(reporter, title, WithList(text, picks), addPersonaMessage: true);
        // The id is null when the title or text was missing; a message would then point to no
        // article. It carries the text without the picks.
        if (id != null)
        {
            postmanEngine.SendDraftSummaryMessage(reporter?.name, title, text, id);
        }

        return id;
    }
}
