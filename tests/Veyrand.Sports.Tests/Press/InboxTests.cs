/*
 * Tests the letters that reach the inbox. One theory calls the sending operations of each sport's
 * engine by reflection, picked by IsSentIn and supplied by LetterArguments, and proofreads each
 * result. The others check the limit on stored letters and their survival of a restart, the choice
 * of acceptance letter, the percentages of the MVP vote, and the behaviour when a template list is
 * empty. Inbox leads to the engine held by the DataContainer singleton, so a league must have been
 * started first.
 */
using System.Reflection;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;
using Veyrand.Sports.Tests.Support;
using Xunit;

namespace Veyrand.Sports.Tests.Press;

public class InboxTests
{
    private static BasePostmanEngine Inbox => (BasePostmanEngine)DataContainer.Instance.GetPostmanEngine();

    [Theory]
    [MemberData(nameof(TestLeague.Sports), MemberType = typeof(TestLeague))]
    public void EveryOperationSendsAFinishedLetterFromEveryTemplate(DataContainer.GameType sport)
    {
        using var league = TestLeague.Start(sport);
        league.CoachTeam.GetListAllPlayers()[0].changeMorale(5);
        league.CoachTeam.GetListAllPlayers()[1].changeMorale(95);
        DataContainer.Instance.GetMinorTeam<MinorTeam>().Wins = 3;
        var arguments = new LetterArguments(league);
        foreach (var operation in Inbox.GetType().GetMethods().Where(method => IsSentIn(sport, method)))
        {
            // An open generic method cannot be invoked, so its type parameters are filled in
            // first, by their names.
            var method = operation.IsGenericMethod ? operation.MakeGenericMethod(arguments.GetTypeArguments(operation)) : operation;
            // Arguments, and possibly the template, are chosen at random, so repeated calls are
            // what brings the different texts to the proofreader.
            for (var round = 0; round < 32; round++)
            {
                // The last letter is compared instead of the count, because the inbox stops
                // growing at 200 letters and a count would then no longer show a new arrival. The
                // inbox may be empty at first, hence LastOrDefault.
                var before = Inbox.GetListAllMessages().LastOrDefault();
                method.Invoke(Inbox, [.. method.GetParameters().Select(arguments.Make)]);

                var letter = Inbox.GetListAllMessages()[^1];
                Assert.True(letter != before, $"{method.Name} sent nothing");
                Proofreader.Check(letter);
                // A letter may have no replies, but an id that is set must lead to existing ones.
                Assert.True(letter.PossibleRepliesId == null || Inbox.GetRepliesById(letter.PossibleRepliesId) != null, letter.PossibleRepliesId);
            }
        }
    }

    [Fact]
    public void TheLetterAfterTheTwoHundredthDropsTheFirstAndTheListOutlivesARestart()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Football);
        // Letters left by the start of the league would shift the numbering, so the list is
        // emptied before counting begins.
        Inbox.DeleteMessages([.. Inbox.GetListAllMessages()]);
        // Even numbers are news: of the 201 letters, 100 are news (2 to 200) and 101 are not. The
        // one dropped is number 1, an ordinary letter.
        for (var number = 1; number <= 201; number++)
        {
            Inbox.SendGenericMessage("Office", $"{number}", "Text", tag: null, isNews: number % 2 == 0);
        }

        // Done before saving, so that the assertions after the restart show whether the read state
        // was stored.
        Inbox.MarkNewsAsRead();
        var data = DataContainer.Instance;
        data.SaveToSlot(BasePostmanEngine.PREFS_POSTMAN, TestLeague.SaveAndLoad(data.LoadListFromSlot<PostmanMessage>(BasePostmanEngine.PREFS_POSTMAN)));
        data.RestartGame();

        Assert.Equal(Enumerable.Range(2, 200).Select(number => $"{number}"), Inbox.GetListAllMessages().Select(letter => letter.subject));
        // The inbox view gives the sixteen newest news items, newest first: 200, 198 and so on
        // down to 170.
        Assert.Equal(Enumerable.Range(0, 16).Select(age => $"{200 - 2 * age}"), Inbox.GetListMessagesForInbox(isNews: true).Select(news => news.subject));
        Assert.Equal((false, true), (Inbox.HasUnreadMessages(isNews: true), Inbox.HasUnreadMessages(isNews: false)));

        // This operation spares the news: the 100 even letters stay and the ordinary ones go.
        Inbox.DeleteAllMessages();
        Assert.Equal(100, Inbox.GetListAllMessages().Count(message => message.IsNews));
        Assert.Empty(Inbox.GetListMessagesForInbox(isNews: false));
    }

    [Theory]
    [MemberData(nameof(TestLeague.Sports), MemberType = typeof(TestLeague))]
    public void Only_a_newcomer_writes_like_one(DataContainer.GameType sport)
    {
        using var league = SmallLeague.Start(sport);
        var letters = JsonConverter.FromResFile<PostmanData>("Data/postman");
        // The offer is the same in both cases; only the player's last club differs. Coming from
        // another club he must answer as a free agent, coming from the coach's own club as one who
        // extends.
        foreach (var (lastTeam, expected) in new[]
        {
            (league.Clubs[1], letters.listAcceptanceMessagesForFreeAgent),
            (league.Coach, letters.listAcceptanceMessagesForContractExtension),
        })
        {
            var (pool, star) = (league.EmptyPool(), league.CreatePlayer(isStar: true));
            // The star is placed in an emptied pool so that no other player's answer can end up as
            // the last letter.
            pool.AddNewPlayer(star, reorganizePitchingStaff: false);
            (star.lastTeamId, league.Coach.TeamMoney) = (lastTeam.id, 1000);
            // The offer uses the length the player asks for, so that the years give him no reason
            // to refuse.
            var years = star.GetYearsWantedForContract();
            star.listOfferedContract = [new SportsContract(years, 100, isExtension: false, isMinorTeam: false, league.Coach.id, 100)];

            league.AnswerOffers();

            var subject = DataContainer.Instance.GetPostmanEngine().GetListAllMessages()[^1].subject;
            // The subject is compared with the raw templates, so these lists work only with
            // subjects that contain nothing to be filled in.
            Assert.Contains(subject, expected.Select(template => template.subject));
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void TheSharesOfTheMvpVoteAddUpToAHundred(int runnersUp)
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        var players = league.CoachTeam.GetListAllPlayers();
        for (var round = 0; round < 100; round++)
        {
            ((BasketballPostmanEngine)Inbox).AddMvpMessage(players[0], league.CoachTeam, [.. players.Skip(1).Take(runnersUp)]);

            var body = Inbox.GetListAllMessages()[^1].body;
            Proofreader.Check(body);
            // Sums every percentage in the body, for example 61 + 25 + 14. A template that
            // mentioned some other percentage would break the test.
            Assert.Equal(100, System.Text.RegularExpressions.Regex.Matches(body, @"(\d+)%").Sum(share => share.Groups[1].Value.toInt()));
        }
    }

    [Fact]
    public void AnEmptyListPublishesNothingAndIsLoggedAsAFault()
    {
        var league = TestLeague.Start(DataContainer.GameType.Basketball);
        using var host = league.Host;
        var feed = (BasePersonaEngine)DataContainer.Instance.GetPersonaEngine();
        // Both counts are taken before the calls and compared as a pair afterwards, so an addition
        // to either the inbox or the feed fails the test.
        var before = (Inbox.GetListAllMessages().Count, feed.GetListMessages().Count);
        Inbox.postmanData.ListYearProjectionMessages.Clear();
        feed.personaData.listMipMessages.Clear();

        Inbox.SendYearProjectionsMessage(league.Season.GetAllTeams(), league.CoachTeam.id);
        feed.AddMipMessage(DataContainer.Instance.StringProvider, league.CoachTeam.getBestPlayer(), league.CoachTeam, Inbox);

        Assert.Equal(before, (Inbox.GetListAllMessages().Count, feed.GetListMessages().Count));
        // Collection demands exactly two errors in this order, so an additional one fails the test
        // as well.
        Assert.Collection(host.Errors, error => Assert.Contains("ListYearProjectionMessages", error), error => Assert.Contains("award_mip", error));
    }

    /// <summary>
    /// Decides by name, so overloads share an answer, except for AddMvpRaceMessage, where only the
    /// non-generic one is called. The specific cases must precede the default, which accepts "send"
    /// in any case but "Add" only as written. The lower-case sendGenericMessage is excluded, while
    /// SendGenericMessage passes through the default.
    /// </summary>
    private static bool IsSentIn(DataContainer.GameType sport, MethodInfo method) => method.Name switch
    {
        nameof(BasePostmanEngine.sendGenericMessage) => false,
        nameof(BasePostmanEngine.AddMvpRaceMessage) => !method.IsGenericMethod,
        nameof(IPostmanEngine.SendAllStarPreview) => sport == DataContainer.GameType.Baseball,
        nameof(IPostmanEngine.SendCrownGameMessage) or nameof(IPostmanEngine.AddThreePointsChallengeMessage) or nameof(IPostmanEngine.AddDunkContestMessage)
            or nameof(IPostmanEngine.AddUltimateDuelMessage) or nameof(IPostmanEngine.SendMyPlayerAllBadgesUnlockedMessage)
            or nameof(IPostmanEngine.SendMyPlayerSponsorUnlockedMessage) => sport == DataContainer.GameType.Basketball,
        _ => method.Name.StartsWith("send", StringComparison.OrdinalIgnoreCase) || method.Name.StartsWith("Add", StringComparison.Ordinal),
    };
}
