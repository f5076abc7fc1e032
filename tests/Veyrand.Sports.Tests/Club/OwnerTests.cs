using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;
using Veyrand.Sports.Tests.Support;
using Xunit;
using static Veyrand.Sports.Tests.Club.ClubOffice;
using GameType = Veyrand.Core.Foundation.DataContainer.GameType;
using Move = Veyrand.Sports.Club.OwnerNpc.ConsequenceAction;

namespace Veyrand.Sports.Tests.Club;

public class OwnerTests
{
    private static OwnerEngine Engine => OwnerEngine.GetInstance();

    private static OwnerNpc Owner => Engine.GetOwner();

    [Fact]
    public void TheOwnerSetsGoalsReviewsAndPaysYearAfterYear()
    {
        using var league = Start();
        (Owner.AgeOfDeath, Engine.GetMetadatas().ProbabilityToBeLowOnMoney) = (200, 0);
        for (var year = 1; year <= 2; year++)
        {
            List<PostmanMessage> letters = [];
            while (league.Host.Year == year)
            {
                letters.AddRange(OwnersLetters(league.Step));
            }

            RestartClub();
            var data = Engine.GetMetadatas();
            List<Translation>[] occasions =
            [
                data.ListMidSeasonReviewTitles,
                [.. data.ListSeasonEndGoalReachedTitles, .. data.ListSeasonEndGoalNotReachedTitles],
                [.. data.ListGoalFiveHundredTitles, .. data.ListGoalPlayoffsTitles, .. data.ListGoalChampionTitles],
            ];
            Assert.All(occasions, titles => Assert.Single(letters, letter => titles.Exists(title => title.Text == letter.subject)));
            Assert.Equal(150 + 4 * (Owner.ReputationLevel - 5), league.CoachTeam.teamMoney, 4.0);
        }
    }

    [Fact]
    public void TheOwnerJudgesTheMovesThatHeCaresAbout()
    {
        using var league = Start();
        var (team, star) = (league.CoachTeam, league.CoachTeam.GetListAllPlayers()[0]);
        (star.playerLevel, star.universityId, star.currentContract.money) = (SportsPlayer.PLAYER_LEVEL_ALL_STAR, Owner.BestFriendUniversityId, 32);
        (Move Move, Action Do)[] moves =
        [
            (Move.TradingAwayAllStarPlayer, () => Engine.OnCoachTeamPlayerTradedAway(team, star, Inbox)),
            (Move.TradingForAllStarPlayer, () => Engine.OnPlayerTradedFor(team, star, Inbox)),
            (Move.SigningBigFa, () => Engine.OnFreeAgentSigned(team, star, Inbox)),
            (Move.DraftingTopPicks, () => Engine.OnPlayerDrafted(team, star, 5, 0, Inbox)),
            (Move.DraftingUniversityFriend, () => Engine.OnPlayerDrafted(team, star, 6, 0, Inbox)),
        ];
        foreach (var (liked, disliked) in moves.SelectMany(
            first => moves.Where(second => second.Move != first.Move), (first, second) => (first.Move, second.Move)))
        {
            foreach (var (move, act) in moves)
            {
                (Owner.LikedAction, Owner.DislikedAction, Owner.ReputationLevel) = (liked, disliked, 5);
                var change = move == liked ? 1 : move == disliked ? -1 : 0;
                Assert.Equal((Math.Abs(change), 5 + change), (OwnersLetters(act).Count, Owner.ReputationLevel));
            }
        }
    }

    [Fact]
    public void RequestsAndVetoesNameTheirPlayer()
    {
        using var league = Start();
        var data = Engine.GetMetadatas();
        data.ProbabilityToKillExtensionDeal = data.ProbabilityToAskForUniversityFriend = 200;
        var player = league.CoachTeam.GetListAllPlayers()[0];
        (player.universityId, player.nextContract) = (Owner.BestFriendUniversityId, player.currentContract);
        for (var i = 0; i < 20; i++)
        {
            var letters = OwnersLetters(() =>
            {
                Engine.OnDraftClassGenerated([player], Inbox);
                Assert.True(Engine.OnExtensionSigned(league.CoachTeam, player, Inbox));
            });
            Assert.Equal(2, letters.Count(letter => letter.body.Contains(player.name)));
            Assert.DoesNotContain(letters, letter => letter.body.Contains("hisER"));
        }

        Assert.Null(player.nextContract);
    }

    [Theory]
    [InlineData(9, 6)]
    [InlineData(2, 4)]
    public void AnHeirKeepsTheNameAndSomeOfTheOpinion(int reputation, int inherited)
    {
        using var league = Start();
        var former = Owner;
        (former.AgeOfDeath, former.HasHeir, former.ReputationLevel) = (former.Age + 1, true, reputation);
        var letter = Assert.Single(OwnersLetters(() => Engine.OnSeasonEnd(league.Season, league.CoachTeam, Inbox)));
        RestartClub();
        Assert.Equal((former.Name, inherited, 0, Owner.GetCompleteName()), (Owner.Name, Owner.ReputationLevel, Owner.OwnershipYears, letter.sender));
        Assert.Contains(former.GetCompleteName(), letter.body);
    }

    [Fact]
    public void AnExtensionIsTakenBackTwice()
    {
        using var league = Start();
        Engine.GrantSpecialBudgetExtension(league.CoachTeam);
        Assert.Equal(165, league.CoachTeam.teamMoney);
        (Owner.ReputationLevel, Owner.IsLowOnMoney) = (1, true);
        Owner.CalculateNewPayroll(league.Season, league.CoachTeam, Engine.GetMetadatas());
        Assert.Equal((94, false), (league.CoachTeam.teamMoney, Owner.CanAskForBudgetExtension));
    }

    private static TestLeague Start() => TestLeague.Start(GameType.Basketball, config: new SeasonConfig { IsOwnerEngineEnabled = true });

    private static List<PostmanMessage> OwnersLetters(Action action)
    {
        var letters = LettersOf(action).FindAll(letter => letter.tag == "Owner");
        letters.ForEach(letter => AssertFinished(letter.body));
        return letters;
    }
}
