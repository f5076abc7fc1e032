using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Press;

public class SeasonStoryTests
{
    private static readonly string[] ArticleTags =
    [
        BasePostmanEngine.POWER_RANKINGS_TAG, BasePostmanEngine.LEGENDS_CONTEST_TAG, BasePostmanEngine.POSITION_PLAYERS_YEAR_TAG,
        BasePostmanEngine.MAGAZINE_TAG,
        BasePostmanEngine.DEFENSIVE_PLAYERS_YEAR_TAG, BasePostmanEngine.BALLPARK_AWARDS_TAG, BasePostmanEngine.DRAFT_RANKINGS_TAG,
    ];

    private static DataContainer Data => DataContainer.Instance;

    private static BaseArticleEngine Articles => (BaseArticleEngine)Data.GetArticleEngine();

    [Theory]
    [MemberData(nameof(TestLeague.Sports), MemberType = typeof(TestLeague))]
    public void ALeagueTellsItsSeasonsInFinishedTextsAndKeepsItsArticles(DataContainer.GameType sport)
    {
        using var league = TestLeague.Start(sport, seed: 3);
        var letters = new HashSet<PostmanMessage>();
        var posts = new HashSet<PersonaMessage>();
        var articles = new HashSet<string>();
        league.Host.PlaySeason(Read);
        Assert.Equal(sport == DataContainer.GameType.Basketball ? 4 : 0, letters.Count(letter => letter.tag == BasePostmanEngine.MAGAZINE_TAG));
        league.Host.PlaySeason(Read);
        Data.GetPostmanEngine().DeleteAllMessages();

        league.Step();

        Read();
        Assert.InRange(articles.Count, 20, int.MaxValue);
        Assert.All(articles, id => Assert.NotNull(Articles.GetArticleById(id)));

        void Read()
        {
            Assert.All(Data.GetPostmanEngine().GetListAllMessages().Where(letters.Add), Proofreader.Check);
            Assert.All(Data.GetPersonaEngine().GetListMessages().Where(posts.Add), post => Proofreader.Check(post.Content));
            foreach (var article in GetLinks().Where(articles.Add).Select(Articles.GetArticleById))
            {
                Proofreader.Check(article.Title);
                Proofreader.Check(article.Content);
            }
        }
    }

    [Fact]
    public void AStadiumAwardWithoutAWinnerIsLeftOut()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Baseball);
        var park = new Stadium(league.CoachTeam.id, "Harbor Park");

        var id = Articles.createArticleAboutStadiumAwards(
            Data.GetPersonaEngine().GetRandomReporter(), park, park, park, park, park, park, bestMuseumStadium: null);

        var text = Articles.GetArticleById(id).Content;
        Proofreader.Check(text);
        Assert.Equal(6, text.Split(park.Name).Length - 1);
    }

    [Fact]
    public void TheAssistantGivesTheMostUrgentTipsThatApply()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        var tips = SportsContent.LoadCatalogue<AssistantMessages>();
        var crisis = tips.GetMessageById("morale-crisis");
        var player = league.CoachTeam.getBestPlayer();

        player.changeMorale(crisis.MaxMoraleWarning + 1);
        Assert.DoesNotContain(crisis, Ask(int.MaxValue));

        player.changeMorale(crisis.MaxMoraleWarning);
        Assert.Contains(crisis, Ask(3));
        Assert.Equal(Ask(int.MaxValue).Select(tip => tip.Priority).OrderDescending().Take(3), Ask(3).Select(tip => tip.Priority));

        List<AssistantMessage> Ask(int count) => tips.GetListAppropriateMessages(league.CoachTeam, Data.GetMinorTeam<MinorTeam>(), count);
    }

    private static IEnumerable<string> GetLinks() => Data.GetPostmanEngine().GetListAllMessages()
        .Where(letter => ArticleTags.Contains(letter.tag) || letter is { tag: BasePostmanEngine.DRAFT_TAG, IsNews: true, tagId: not null })
        .Select(letter => letter.tagId)
        .Concat(Data.GetPersonaEngine().GetListMessages().Where(post => post.HasArticle).Select(post => post.GamescoreId));
}
