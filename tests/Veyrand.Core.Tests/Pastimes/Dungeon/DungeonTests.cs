/*
 * Tests dungeon runs: the odds of victory, the payment of rewards and the order of turns in a
 * fight. A run is created through the engine and moved on step by step; at a combat step the
 * engine supplies the current fight, which is played action by action until it is finished. The
 * tests fill every occupied place in the company with the same player character.
 */
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;
using StepType = Veyrand.Core.Pastimes.VeyrandDungeonMetadata.DungeonStep.QuestStepType;

namespace Veyrand.Core.Tests.Pastimes;

public sealed class DungeonTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    private static VeyrandDungeonEngine Engine => VeyrandDungeonEngine.Instance;

    [Fact]
    public void Good_company_mostly_comes_out_and_weak_company_mostly_does_not()
    {
        var weak = CountVictories(1);
        var modest = CountVictories(2);
        var usual = CountVictories(3);
        var strong = CountVictories(5);
        // Written before the assertions, so the counts can still be read when one of them fails.
        TestContext.Current.TestOutputHelper?.WriteLine($"of 300: weak {weak}, modest {modest}, usual {usual}, strong {strong}");
        // The bounds leave room for chance, and some neighbouring ranges overlap. The lower bound
        // of 3 also demands that a weak company wins now and then.
        Assert.InRange(weak, 3, 100);
        Assert.InRange(modest, 80, 200);
        Assert.InRange(usual, 200, 280);
        Assert.InRange(strong, 270, 300);
    }

    [Fact]
    public void The_final_reward_alone_is_paid_once_and_only_to_those_who_reach_the_end()
    {
        var run = Engine.CreateDungeon(game.Player, null, null);
        var easy = new VeyrandDungeonCheckMetadata
        {
            ScoreToReach = 1,
            ListSuccessRewards = [new() { Type = VeyrandTriggerEvent.ChoiceReward.RewardType.GIVE_GOLD_PLAYER, RewardNumberValue = 7 }],
        };
        // Passing the check moves the run on by one step but must not make its 7 gold payable.
        Assert.True(Engine.MakeAttributeCheck(easy));
        Assert.Equal(1, run.CurrentStepIndex);
        var gold = game.Player.Gold;
        // Rewards are refused before the end, and asking early must not use them up.
        Assert.Empty(Engine.TakeRewards(game.Player));
        while (!run.IsFinished())
        {
            run.AdvanceToNextStep();
        }

        Engine.TakeRewards(game.Player);
        var paid = game.Player.Gold - gold;
        // Only gold from the run's own reward list is expected; other kinds of reward count as 0
        // here.
        Assert.Equal(
            run.GetMetadata().ListRewards.Sum(
                reward => reward.Type == VeyrandTriggerEvent.ChoiceReward.RewardType.GIVE_GOLD_PLAYER ? (int)reward.RewardNumberValue : 0),
            paid);
        Assert.Empty(Engine.TakeRewards(game.Player));
        Assert.Equal(gold + paid, game.Player.Gold);
    }

    [Fact]
    public void Nobody_loses_his_turn_because_another_has_fallen()
    {
        for (var i = 0; i < 50; i++)
        {
            var run = Engine.CreateDungeon(game.Player, game.Player, game.Player);
            while (run.GetCurrentStep().Type != StepType.Combat)
            {
                run.AdvanceToNextStep();
            }

            var fight = Engine.GetCurrentFight();
            // A copy of the starting order, which keeps the fallen, while the fight's alive list
            // shrinks. If B kills A in the order A, B, C, the alive list becomes B, C and the
            // index must stay at 1 to reach C.
            var order = fight.ListParticipants.ToList();
            // The remainder returns to the first fighter after the last, and the dead are passed
            // over without an action.
            for (var turn = 0; !fight.IsFinished; turn = (turn + 1) % order.Count)
            {
                if (!order[turn].IsDead)
                {
                    Assert.Same(order[turn], fight.listAliveParticipants[fight.CurrentParticipantIndex]);
                    fight.PlayNextAction();
                }
            }
        }
    }

    public void Dispose() => game.Dispose();

    private int CountVictories(int talent)
    {
        // The talents are written to the shared player, so each call replaces those of the one
        // before; intrigue is always one lower, which is 0 for a talent of 1.
        var npc = game.Player;
        (npc.AttributeWar, npc.AttributeIntrigue, npc.AttributeLearning, npc.AttributeDiplomacy) = (talent, talent - 1, talent, talent);
        var victories = 0;
        for (var i = 0; i < 300; i++)
        {
            var run = Engine.CreateDungeon(npc, npc, npc);
            while (!run.IsFinished() && !run.ListNpcParticipants.TrueForAll(profile => profile.IsDead))
            {
                if (run.GetCurrentStep().Type != StepType.Combat)
                {
                    // Other steps are skipped without a check, so the count measures combat alone.
                    run.AdvanceToNextStep();
                    continue;
                }

                var fight = Engine.GetCurrentFight();
                while (!fight.IsFinished)
                {
                    Assert.NotNull(fight.PlayNextAction());
                }

                // The two must be opposites: a won fight leaves somebody alive and a lost one
                // leaves nobody.
                Assert.NotEqual(fight.IsWinForPlayer(), run.ListNpcParticipants.TrueForAll(profile => profile.IsDead));
                run.AdvanceToNextStep();
            }

            // A run with a survivor can only have left the loop by being finished, so one living
            // member is enough for a victory.
            victories += run.ListNpcParticipants.Exists(profile => !profile.IsDead) ? 1 : 0;
        }

        return victories;
    }
}
