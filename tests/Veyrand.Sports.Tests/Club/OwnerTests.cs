/*
 * Tests the owner of the club: his goals, his opinion of the coach, his letters and his money.
 * Most tests start a basketball league with the owner engine switched on, pin down the settings
 * that depend on chance, trigger one event and then read opinion and letters. OwnersLetters runs
 * an action and returns only the owner's mail, while ActAndReload also proves that the owner was
 * saved. The owner is reached through the engine each time, because a restart or an heir puts
 * another object in his place.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;
using Veyrand.Sports.Tests.Support;
using Xunit;
using static Veyrand.Sports.Tests.Club.ClubOffice;
using GameType = Veyrand.Core.Foundation.DataContainer.GameType;
using Goal = Veyrand.Sports.Club.OwnerNpc.SeasonGoal;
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
        (Owner.AgeOfDeath, Owner.LikedAction, Owner.DislikedAction) = (200, Move.None, Move.None);
        (Engine.GetMetadatas().ProbabilityToBeLowOnMoney, Engine.GetMetadatas().MidSeasonProbabilityToChangeReputation) = (0, 0);
        // Opinion is tracked alongside the game from a start of 5. Early death, liked moves, money
        // trouble and the mid-season change are ruled out, so that only the season's goal can move
        // it.
        var opinion = 5;
        for (var year = 1; year <= 2; year++)
        {
            List<PostmanMessage> letters = [];
            // The step that turns the year belongs to the old year's letters, so the verdict on
            // the season and the new goal are both among them.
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
            // Each of the three occasions brings exactly one letter a year, recognised by a
            // subject that equals one of its titles.
            Assert.All(occasions, titles => Assert.Single(letters, letter => titles.Exists(title => title.Text == letter.subject)));
            opinion += letters.Exists(letter => data.ListSeasonEndGoalReachedTitles.Exists(title => title.Text == letter.subject)) ? 1 : -1;
            // The budget moves by 4 for each point of opinion away from 5: an opinion of 6 gives
            // 154, and one of 4 gives 146.
            Assert.Equal((opinion, 150 + 4 * (opinion - 5)), (Owner.ReputationLevel, league.CoachTeam.teamMoney));
        }
    }

    /// <summary>
    /// A full season needs 19 wins by its middle and a short one 9. One win fewer turns a gain of
    /// one point into a loss.
    /// </summary>
    [Theory]
    [InlineData(false, 18, 4)]
    [InlineData(false, 19, 6)]
    [InlineData(true, 8, 4)]
    [InlineData(true, 9, 6)]
    public void AtMidSeasonTheOwnersOpinionFollowsTheWins(bool isShort, int wins, int opinion)
    {
        using var league = Start(isShort);
        // Set above 100 so that chance does not decide whether the opinion moves.
        Engine.GetMetadatas().MidSeasonProbabilityToChangeReputation = 101;
        league.Season.getTeamStatsById(league.CoachTeam.id).wins = wins;
        ActAndReload(() => Engine.OnMidSeasonReached(league.Season, league.CoachTeam, Inbox));
        Assert.Equal(opinion, Owner.ReputationLevel);
    }

    /// <summary>
    /// The third value is 0 for no playoffs, 1 for taking part and 2 for the title. Only the
    /// current goal counts: 40 wins miss the first goal even with a title, and 60 wins miss the
    /// second without playoffs. A goal reached leads to the next harder one and a missed one to the
    /// next easier, stopping at either end.
    /// </summary>
    [Theory]
    [InlineData(Goal.FiveHundred, 41, 0, 6, Goal.Playoffs)]
    [InlineData(Goal.FiveHundred, 40, 2, 4, Goal.FiveHundred)]
    [InlineData(Goal.FiveHundred, 20, 0, 6, Goal.Playoffs, true)]
    [InlineData(Goal.FiveHundred, 19, 0, 4, Goal.FiveHundred, true)]
    [InlineData(Goal.Playoffs, 30, 1, 6, Goal.Champion)]
    [InlineData(Goal.Playoffs, 60, 0, 4, Goal.FiveHundred)]
    [InlineData(Goal.Champion, 30, 2, 6, Goal.Champion)]
    [InlineData(Goal.Champion, 60, 1, 4, Goal.Playoffs)]
    public void ASeasonMovesTheOwnersOpinionAndHisNextGoal(Goal goal, int wins, int playoffs, int opinion, Goal next, bool isShort = false)
    {
        using var league = Start(isShort);
        var (season, coachId) = (league.Season, league.CoachTeam.id);
        (Engine.GetMetadatas().ProbabilityToAskForRing, Engine.GetMetadatas().ProbabilityToBeLowOnMoney) = (0, 0);
        (Owner.AgeOfDeath, Owner.CurrentGoal, season.getTeamStatsById(coachId).wins) = (200, goal, wins);
        season.listPlayoffsTeamIds = playoffs > 0 ? [coachId] : [];
        // When the coach has not won, another club is named champion, so the season has a winner
        // in each case.
        season.playoffsChampionTeamId = playoffs > 1 ? coachId : season.GetAllTeams().First(team => team.id != coachId).id;
        ActAndReload(() => Engine.OnSeasonEnd(season, league.CoachTeam, Inbox));
        Assert.Equal((opinion, next), (Owner.ReputationLevel, Owner.CurrentGoal));
    }

    [Fact]
    public void TheOwnerJudgesTheMovesThatHeCaresAbout()
    {
        using var league = Start();
        // One player is made to fit all five moves at once: an all-star, from the friend's
        // university, with a contract of 32. The moves therefore differ only in the event raised
        // and the pick given.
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
        // Every ordered pair of different moves is tried as liked and disliked, which makes 20
        // pairs, each checked against all five moves.
        foreach (var (liked, disliked) in moves.SelectMany(
            first => moves.Where(second => second.Move != first.Move), (first, second) => (first.Move, second.Move)))
        {
            foreach (var (move, act) in moves)
            {
                (Owner.LikedAction, Owner.DislikedAction, Owner.ReputationLevel) = (liked, disliked, 5);
                // A move that is neither liked nor disliked must change nothing and bring no
                // letter. So pick 5 may not count as a friend's draft, though the player comes
                // from that university, nor pick 6 as a top pick.
                var change = move == liked ? 1 : move == disliked ? -1 : 0;
                // The tuple is evaluated from left to right, so the move has been made before the
                // opinion is read.
                Assert.Equal((Math.Abs(change), 5 + change), (OwnersLetters(act).Count, Owner.ReputationLevel));
            }
        }
    }

    [Fact]
    public void TheOwnerHearsOfTheCoachsTradesAndOfNobodyElses()
    {
        using var league = Start();
        var teams = league.Basketball.ListTeams;
        // With an all-star first on each team, any such swap sends one away and brings one in. The
        // coach's trade thus touches both the liked and the disliked move and yields two letters.
        teams.ForEach(team => team.ListPlayers[0].playerLevel = SportsPlayer.PLAYER_LEVEL_ALL_STAR);
        (Owner.LikedAction, Owner.DislikedAction) = (Move.TradingForAllStarPlayer, Move.TradingAwayAllStarPlayer);
        List<PostmanMessage> Trade(BasketballTeam first, BasketballTeam second) => OwnersLetters(() =>
            Assert.True(BasketballTrader.ValidateTrade<BasketballPlayer>(first, second, [first.ListPlayers[0]], [second.ListPlayers[0]], [], [])));

        Assert.Empty(Trade(teams[1], teams[2]));
        Assert.Equal(2, Trade((BasketballTeam)league.CoachTeam, teams[3]).Count);
    }

    [Fact]
    public void RequestsAndVetoesNameTheirPlayer()
    {
        using var league = Start();
        var data = Engine.GetMetadatas();
        // Values far above 100 keep chance out of both the veto and the request.
        data.ProbabilityToKillExtensionDeal = data.ProbabilityToAskForUniversityFriend = 200;
        var player = league.CoachTeam.GetListAllPlayers()[0];
        (player.universityId, player.nextContract) = (Owner.BestFriendUniversityId, player.currentContract);
        // Texts are drawn anew in each pass, so repeating it gives more of the variants a chance
        // to show a missing name or a badly filled pronoun.
        for (var i = 0; i < 20; i++)
        {
            var letters = OwnersLetters(() =>
            {
                Engine.OnDraftClassGenerated([player], Inbox);
                // True means that the owner has struck down the extension, which is why no next
                // contract is left at the end.
                Assert.True(Engine.OnExtensionSigned(league.CoachTeam, player, Inbox));
            });
            Assert.Equal(2, letters.Count(letter => letter.body.Contains(player.name)));
            Assert.DoesNotContain(letters, letter => letter.body.Contains("hisER"));
        }

        Assert.Null(player.nextContract);
    }

    /// <summary>
    /// The heir starts nearer the middle value of 5: 9 becomes 6, and 2 becomes 4.
    /// </summary>
    [Theory]
    [InlineData(9, 6)]
    [InlineData(2, 4)]
    public void AnHeirKeepsTheNameAndSomeOfTheOpinion(int reputation, int inherited)
    {
        using var league = Start();
        // The old owner is kept by reference, since Owner returns the heir once the season has
        // ended.
        var former = Owner;
        (former.AgeOfDeath, former.HasHeir, former.ReputationLevel) = (former.Age + 1, true, reputation);
        var letter = Assert.Single(OwnersLetters(() => Engine.OnSeasonEnd(league.Season, league.CoachTeam, Inbox)));
        RestartClub();
        // The only letter is signed by the heir and names the dead owner in its body. The heir has
        // the same family name but no years of ownership yet.
        Assert.Equal((former.Name, inherited, 0, Owner.GetCompleteName()), (Owner.Name, Owner.ReputationLevel, Owner.OwnershipYears, letter.sender));
        Assert.Contains(former.GetCompleteName(), letter.body);
    }

    [Fact]
    public void AnExtensionIsTakenBackTwice()
    {
        using var league = Start();
        // The extension is worth 15, which lifts the budget from 150 to 165.
        Engine.GrantSpecialBudgetExtension(league.CoachTeam);
        Assert.Equal(165, league.CoachTeam.teamMoney);
        (Owner.ReputationLevel, Owner.IsLowOnMoney) = (1, true);
        // Low opinion, lack of money and the earlier extension all go into this one calculation,
        // so the result falls far below the starting budget and a further extension is ruled out.
        Owner.CalculateNewPayroll(league.Season, league.CoachTeam, Engine.GetMetadatas());
        Assert.Equal((94, false), (league.CoachTeam.teamMoney, Owner.CanAskForBudgetExtension));
    }

    private static TestLeague Start(bool isShort = false) =>
        TestLeague.Start(GameType.Basketball, config: new SeasonConfig { IsOwnerEngineEnabled = true, IsShortSeason = isShort });

    /// <summary>The store holds the very owner, so only a key that was taken out shows whether he is written.</summary>
    private static void ActAndReload(Action act)
    {
        // The order matters: the key is removed, the action must write it again, and this is
        // checked before the restart, which reloads only the keys that have data.
        Data.DeleteFromSlot("PREFS_OWNER");
        act();
        Assert.True(Data.DataSaver.HasData("PREFS_OWNER", useGameId: true));
        RestartClub();
    }

    private static List<PostmanMessage> OwnersLetters(Action action)
    {
        // Only mail tagged as the owner's counts, and each body must be free of leftover tokens,
        // so every test that asks for his letters checks their wording too.
        var letters = LettersOf(action).FindAll(letter => letter.tag == "Owner");
        letters.ForEach(letter => AssertFinished(letter.body));
        return letters;
    }
}
