/*
 * Builds the draft, college and scouting letters. Most methods draw a template with Write, fill
 * its tokens through a chain of calls and finish with Send, so a new token has to be put in before
 * that last call. SendDraftNews and SendCollegeList hold the shared endings of such chains, while
 * the draft summary skips templates and goes straight to sendGenericMessage. Lists are numbered in
 * the order the caller gives them, because nothing is sorted here.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Press;

/// <summary>Letters about the draft and from the scouts.</summary>
public abstract partial class BasePostmanEngine
{
    public void sendDraftBeginningMessage(SportsTeam playerTeam) => Write(postmanData.listDraftBeginningMessages)
        .PutInSender(TEAM_TOKEN, playerTeam.name).PutCoach(playerTeam).Tagged(DRAFT_TAG).About(playerTeam.id).Send();

    /// <summary>
    /// The three article-based draft letters differ only in their template list; SendDraftNews
    /// gives them the same tag, article link and news flag.
    /// </summary>
    public void SendDraftProjectionsMessage(string articleId) => SendDraftNews(Write(postmanData.ListDraftProjectionMessages), articleId);

    public void SendDraftFirstProspectMessage(string articleId) => SendDraftNews(Write(postmanData.ListDraftFirstProspectMessages), articleId);

    public void SendDraftPreGameMessage(string articleId) => SendDraftNews(Write(postmanData.ListDraftPreGameMessages), articleId);

    /// <summary>
    /// The words are the caller's own, so no template is drawn; a null text files nothing, because
    /// sendGenericMessage returns early.
    /// </summary>
    public void SendDraftSummaryMessage(string author, string title, string text, string articleId) =>
        sendGenericMessage(author, title, text, DRAFT_TAG, articleId, senderTeamId: null, isNews: true);

    /// <summary>
    /// sendGenericMessage expands only the body and stores the subject as given, so the subject is
    /// expanded here, before the names go in.
    /// </summary>
    public void SendDraftHofChildMessage(SportsPlayer hofer, SportsPlayer child) => Write(postmanData.ListDraftHofChildMessages)
        .RewriteSubject(Templates.Expand).PutPlayer(hofer.name).Put("CHILD", child.name).Tagged(DRAFT_TAG).AsNews().Send();

    public void AddDraftLotteryMessage(IReadOnlyList<SportsTeam> listLotteryTeams)
    {
        // An empty lottery sends nothing; without this check, reading the first team's city below
        // would throw.
        if (listLotteryTeams.Count > 0)
        {
            Write(postmanData.ListDraftLotteryMessages)
                .Put("TEAMS", listLotteryTeams.Lines((team, place) => $"{place}. {team.teamCompleteName}{Environment.NewLine}"))
                .Put("FIRSTTEAMCITY", listLotteryTeams[0].city)
                .Tagged(DRAFT_TAG)
                .Send();
        }
    }

    /// <summary>
    /// Sends the ranking of all teams' drafts with one drafted player as its example, and publishes
    /// the same text as an article. listTeamPoints must run parallel to listRankedTeams, since the
    /// points are looked up by rank: the team at place 3 shows listTeamPoints[2].
    /// </summary>
    public void sendPostDraftRankingMessage<TPlayer>(
        IPersonaEngine personaEngine,
        IArticleEngine articleEngine,
        Dictionary<string, List<TPlayer>> mapTeamIdAndPlayers,
        IReadOnlyList<SportsTeam> listRankedTeams,
        IReadOnlyList<int> listTeamPoints,
        string playerTeamId)
        where TPlayer : SportsPlayer
    {
        // Takes the first team in the dictionary's enumeration order that drafted anyone. If there
        // is none, the result is a default pair, so both teamId and picks are null.
        var (teamId, picks) = mapTeamIdAndPlayers.FirstOrDefault(entry => entry.Value.Count > 0);
        // Both the example player and his team are needed to fill the template, so the letter and
        // the article are dropped together when either is missing.
        if (picks.Sample() is not { } player || listRankedTeams.FirstOrDefault(ranked => ranked.id == teamId) is not { } featuredTeam)
        {
            return;
        }

        // The body is expanded at the end of this chain and not left to sendGenericMessage,
        // because the article below takes the subject and body before the letter is sent.
        var letter = Write(postmanData.listPostDraftRankingArticles)
            .PutPlayer(player.name.Bold())
            .Put(UNIVERSITY_TOKEN, Universities.NameOf(player).Bold())
            .PutTeam(featuredTeam.InSentence().Bold())
            .Put("RANKING", listRankedTeams.Lines((team, place) =>
                $"{place}. {team.teamCompleteName} ({listTeamPoints[place - 1]}/80){LINEBREAK}".BoldIf(team.id == playerTeamId)))
            .Rewrite(Templates.Expand);
        // The article has to be created first: its return value is what About ties the letter to.
        letter.Tagged(DRAFT_RANKINGS_TAG)
            .About(articleEngine.CreateArticleAboutDraftRankings(personaEngine.GetRandomReporter(), letter.Subject, letter.Body))
            .Send();
    }

    /// <summary>
    /// Lists the coach's former players in the order of listCoachDraftees, while
    /// listAllDraftedPlayers serves only to find each pick number and so must be in draft order.
    /// </summary>
    public void SendCollegeCoachTeamDraftedPlayersMessage(
        SportsTeam coachTeam, IReadOnlyList<SportsPlayer> listAllDraftedPlayers, IReadOnlyList<SportsPlayer> listCoachDraftees)
    {
        var picks = listAllDraftedPlayers.ToList();
        SendCollegeList(
            Write(postmanData.ListCollegeCoachDraftedPlayersMessages),
            coachTeam,
            listCoachDraftees.Lines((player, place) => $"{place}. {player.Link()}{PickNote(picks.IndexOf(player))}{LINEBREAK}"));

        // IndexOf is zero-based and gives -1 for a player who is not in the draft list. Index 4
        // becomes the ordinal of 5, and -1 leaves the row without a note.
        static string PickNote(int index) => index < 0 ? "" : $" ({Strings.getOrdinalFor(index + 1)} pick)";
    }

    /// <summary>
    /// Item1 of each pair is the team and Item2 the player; the row names the team by its city
    /// alone.
    /// </summary>
    public void SendCollegePreDraftMessage<TTeam, TPlayer>(SportsTeam coachTeam, List<Pair<TTeam, TPlayer>> listAllDraftedPlayers)
        where TTeam : SportsTeam
        where TPlayer : SportsPlayer => SendCollegeList(
        Write(postmanData.ListCollegePreDraftMessages),
        coachTeam,
        listAllDraftedPlayers.Lines((prospect, place) => $"{place}. {prospect.Item2.Link()} from {prospect.Item1.city}{LINEBREAK}"));

    public void SendHighSchoolGraduatingMessage(IReadOnlyList<SportsPlayer> listDraftPlayers) =>
        Write(postmanData.ListHighSchoolGraduatingMessages).Put("PLAYERS", listDraftPlayers.Select(player => player.name).JoinWithAnd()).Send();

    /// <summary>
    /// isPositive alone chooses the template list; the two ratings are only printed and never
    /// compared here. The author is both the sender and the scout named in the text.
    /// </summary>
    public void SendPostDraftScoutingReport(SportsTeam coachTeam, string author, bool isPositive, int averageRating, int averageReportRating) =>
        Write(isPositive ? postmanData.ListPostDraftScoutingReportPositiveMessages : postmanData.ListPostDraftScoutingReportNegativeMessages)
            .From(author).Put("REPORTRATING", averageReportRating).PutCoach(coachTeam).Put(SCOUT_TOKEN, author).Put(RATING_TOKEN, averageRating)
            .Tagged(SCOUTS_TAG).Send();

    public void SendScoutRetiringMessage(string name, int age) =>
        Write(postmanData.ListScoutRetiringMessages).From(name).Put(SCOUT_TOKEN, name).Put("AGE", age).Send();

    public void SendScoutOfYearMessage(SportsTeam coachTeam, DraftScout awardedScout) =>
        Write(postmanData.ListScoutOfYearMessages).Put(SCOUT_TOKEN, awardedScout.Name).PutTeam(coachTeam.InSentence()).PutCoach(coachTeam).Send();

    public void SendScoutLevelUpMessage(DraftScout draftScout) =>
        Write(postmanData.ListScoutLevelUpMessages).From(draftScout.Name).Put(SCOUT_TOKEN, draftScout.Name.Bold()).Tagged(SCOUTS_TAG).Send();

    private static void SendDraftNews(Letter letter, string articleId) => letter.Tagged(DRAFT_TAG).About(articleId).AsNews().Send();

    /// <summary>
    /// Ends both college letters. The city is put into the subject separately from the body, and
    /// the finished rows are appended after the template's text.
    /// </summary>
    private static void SendCollegeList(Letter letter, SportsTeam coachTeam, string lines) =>
        letter.PutInSubject(CITY_TOKEN, coachTeam.city).PutCity(coachTeam).PutCoach(coachTeam).Append(lines).Send();
}
