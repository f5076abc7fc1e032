/*
 * Checks the tavern's timed offers, chef show, poem contest and dice table. All but the dice test
 * go through the shared VeyrandTavernEngine singleton, so a catalogue value changed by one test
 * has to be put back for the others. The chef and poem tests read the player's gold before and
 * after a show is closed to see what was paid. The dice test plays on tables of its own.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Tests.Support;
using Xunit;
using EventType = Veyrand.Core.Pastimes.TavernData.TavernEventType;

namespace Veyrand.Core.Tests.Pastimes;

public sealed class TavernTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    private static VeyrandTavernEngine Engine => VeyrandTavernEngine.Instance;

    private static VeyrandTavernMetadatas Catalogue => Engine.TavernMetadatas;

    [Fact]
    public void An_offer_lasts_one_period_and_the_next_comes_one_period_later()
    {
        var (period, chance) = (Catalogue.DayOfTavernEvent, Catalogue.ProbabilityOfTavernEvent);
        try
        {
            (Catalogue.DayOfTavernEvent, Catalogue.ProbabilityOfTavernEvent) = (30, 100);
            // The query is lazy: the days are played only when Assert.Equal walks it. It therefore
            // has to be consumed inside the try, while 30 and 100 are still in force.
            var offered = Enumerable.Range(1, 130).Where(day =>
            {
                Engine.OnDayPassed(game.World, day, day);
                return Engine.GetTavernData().CurrentTavernEvent != EventType.None;
            });

            // With a period of 30, days 30 to 59 have an offer, 60 to 89 none, 90 to 119 the
            // second one, and 120 to 130 show that it ends too.
            Assert.Equal([.. Enumerable.Range(30, 30), .. Enumerable.Range(90, 30)], offered);
        }
        finally
        {
            (Catalogue.DayOfTavernEvent, Catalogue.ProbabilityOfTavernEvent) = (period, chance);
        }
    }

    /// <summary>Shows are saved between two rounds, and pay once whatever the player has reached.</summary>
    [Fact]
    public void Cooking_shows_send_two_home_each_round_and_pay_the_finalists()
    {
        var prizes = new HashSet<int>();
        // Chance decides how far the player gets, so seasons are repeated until three different
        // payments have been seen, 400 at most.
        for (var season = 0; season < 400 && prizes.Count < 3; season++)
        {
            Engine.GetTavernData().SetNewEvent(EventType.ChefChallenge);
            Engine.CreateNewChefChallenge();
            var left = new List<int>();
            do
            {
                // The show is fetched again after each load, so all that the round needs must have
                // come through the save.
                Engine.SaveGame();
                Engine.RestartGame();
                Engine.LoadGameSave();
                var show = Engine.GetTavernData().ChefChallenge;
                show.CheckJudgeSanity();
                Assert.Equal(3, show.ListJudgesId.Distinct().Count(id => Catalogue.GetMealJudgeById(id) != null));
                left.Add(show.ListRemainingParticipants.Count);
                show.StartCurrentRound();
                show.OnMealPickedByPlayer(game.Player, show.GetListAvailableMealsForTheme()[0]);
                Assert.All(show.GetListRemainingParticipantsNpcs(), cook => Assert.InRange(show.GetChefRoundGrade(cook.Id), 1, 10));
                show.EndCurrentRound();
            }
            while (Engine.GetTavernData().ChefChallenge is { } running && !running.IsFinished() && running.ListRemainingParticipants.Contains(game.Player.Id));

            // A player sent home early leaves a shorter list, for example 10, 8 after two rounds,
            // so only that many numbers are compared.
            Assert.Equal(new[] { 10, 8, 6, 4, 2 }.Take(left.Count), left);
            var gold = game.Player.Gold;
            // The gold is compared after both calls, so a second closing that paid again would
            // give an amount outside the three expected.
            Engine.CloseChefShow();
            Engine.CloseChefShow();
            prizes.Add(game.Player.Gold - gold);
            Assert.Equal(EventType.None, Engine.GetTavernData().CurrentTavernEvent);
        }

        Assert.Equal([0, Catalogue.ChefChallengeLossRewardTp, Catalogue.ChefChallengeRewardTp], prizes.Order());
        Assert.Empty(game.Failures);
    }

    [Fact]
    public void The_best_poem_wins_and_only_the_player_is_paid()
    {
        var contest = Engine.GetNewPoemChallenge();
        Assert.Equal(5, contest.GetSortedListParticipants(10).Select(poet => poet.Id).Distinct().Count());
        Assert.Equal(game.Player.Id, contest.WinnerNpcId);
        var gold = game.Player.Gold;
        Engine.ClosePoemShow(contest);
        Assert.Equal(gold + Catalogue.PoemChallengeRewardGold, game.Player.Gold);

        // Asking for the ranking also settles WinnerNpcId, so the second call, with a score of 0,
        // takes the victory from the player.
        contest.GetSortedListParticipants(0);
        Assert.NotEqual(game.Player.Id, contest.WinnerNpcId);
        Engine.ClosePoemShow(contest);
        Assert.Equal(gold + Catalogue.PoemChallengeRewardGold, game.Player.Gold);
        Assert.Empty(game.Failures);
    }

    [Fact]
    public void No_coin_is_lost_on_the_dice_table_and_the_game_ends()
    {
        for (var evening = 0; evening < 50; evening++)
        {
            var table = new GluckshausTable();
            for (var side = table.Opponent; !table.HasWinner; side = side == table.Player ? table.Opponent : table.Player)
            {
                var total = RandomExtension.RollD6() + RandomExtension.RollD6();
                var (gold, pot) = (side.Gold, table.GetCoins(GluckshausTable.WEDDING));
                var change = table.Play(side, total);
                Assert.Equal(gold + change, side.Gold);
                Assert.Equal(total == GluckshausTable.KING ? 0 : pot + (total == GluckshausTable.WEDDING ? 1 : 0), table.GetCoins(GluckshausTable.WEDDING));
                // No coin may appear or vanish: both purses and the fields 2 to 12 together hold
                // 50 after each throw.
                Assert.Equal(50, table.Player.Gold + table.Opponent.Gold + Enumerable.Range(2, 11).Sum(table.GetCoins));
            }

            Assert.Equal(5, Math.Min(table.Player.Gold, table.Opponent.Gold));
        }
    }

    public void Dispose() => game.Dispose();
}
