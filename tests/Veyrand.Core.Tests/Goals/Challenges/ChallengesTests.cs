using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;
using ChallengeType = Veyrand.Core.Goals.ChallengeModel.ChallengeType;
using PledgeSubType = Veyrand.Core.Goals.ChallengeModel.PledgeSubType;
using StarterType = Veyrand.Core.Goals.ChallengeModel.StarterChallengeType;

namespace Veyrand.Core.Tests.Goals;

public sealed class ChallengesTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();
    private double now = TimeUtils.GetCurrentTimestamp();

    public ChallengesTests() => TimeUtils.Clock = () => DateTimeOffset.FromUnixTimeMilliseconds((long)now);

    private static ChallengesEngine Engine => ChallengesEngine.GetInstance();

    private static VeyrandGlobalPlayerProfile Profile => DataContainer.Instance.GetGlobalPlayerProfile();

    public void Dispose()
    {
        TimeUtils.Clock = () => DateTimeOffset.UtcNow;
        game.Dispose();
    }

    [Fact]
    public void The_tutorial_leads_through_every_step_and_only_by_its_own_deeds()
    {
        Engine.InitFirstStarterChallenge();
        game.Driver.GetSaveSettings().StartTutorial();
        for (var step = 0; step < Engine.StarterChallengeModels.ListChallengeModels.Count; step++)
        {
            var challenge = Assert.Single(Engine.GetStarterChallenges());
            Assert.Equal(step, challenge.StarterId);

            // Neither a daily challenge nor an expedition is a step of the tutorial.
            Engine.AccomplishVictoriaChallenge(ChallengeModel.VictoriaSubType.EXPEDITIONS, false);
            Engine.FinishChallenge(Engine.GenerateChallengeFromModel(Engine.ChallengeModels.ListChallengeModels[0], true, 1));
            Assert.Equal(step, game.Driver.GetSaveSettings().CurrentTutorialStep);
            Assert.Equal(Challenge.ChallengeState.IN_PROGRESS, challenge.State);

            Engine.AccomplishStarterChallenge(challenge.StarterType);
            Assert.True(Engine.IsStarterChallengeWaiting(challenge.StarterType));
            Engine.FinishChallenge(challenge);
        }

        Assert.False(game.Driver.GetSaveSettings().IsTutorialInProgress);
        Assert.Empty(Engine.GetStarterChallenges());
        Assert.Equal(Engine.VictoriaChallengeModels.ListChallengeModels.Count, Engine.GetVictoriaChallenges().Count);
    }

    [Fact]
    public void Nobody_is_told_to_forge_a_claim_while_his_war_is_on()
    {
        game.Driver.GetSaveSettings().StartTutorial();
        var characters = VeyrandCharacterEngine.Instance;
        var enemy = game.World.GetListCurrentKingdoms().Select(kingdom => characters.GetKingdomKing(kingdom.Id)).First(king => king is { IsPlayer: false });
        var lessons = Engine.StarterChallengeModels.ListChallengeModels.FindAll(model => model.StarterType is StarterType.CASUS_BELLI or StarterType.WAR);
        var atHand = Engine.GenerateChallengeFromModel(lessons[1], false, 0);
        Assert.Equal(Challenge.ChallengeState.IN_PROGRESS, atHand.State);

        VeyrandZizedEngine.Instance.StartWarBetweenNpcs(game.Player, enemy, enemy.GetHighestJob(), null, null, VeyrandWar.WarType.Conquest);

        Assert.Equal(Challenge.ChallengeState.WAITING, atHand.State);
        Assert.Equal(Challenge.ChallengeState.WAITING, Engine.GenerateChallengeFromModel(lessons[0], false, 0).State);
    }

    [Fact]
    public void Daily_challenges_are_drawn_once_a_day_counted_and_paid_once()
    {
        now += 2.0 * TimeUtils.DAY_MS;
        Assert.True(Engine.UpdateChallenges());
        Assert.Equal(3, Engine.GetDailyChallenges().Count);
        now += TimeUtils.DAY_MS / 24;
        Assert.False(Engine.UpdateChallenges());

        var challenge = Engine.GetDailyChallenges()[0];
        Assert.DoesNotContain(" X ", challenge.Description);
        for (var i = 0; i < challenge.ValueToAchieve; i++)
        {
            Assert.Equal(Challenge.ChallengeState.IN_PROGRESS, challenge.State);
            Engine.AddProgressToChallengesOfType(challenge.Type, 1, true);
        }

        var currency = Profile.PremiumCurrency;
        Engine.FinishChallenge(challenge);
        Engine.FinishChallenge(challenge);
        Assert.Equal(currency + 10, Profile.PremiumCurrency);

        // What was paid and what is left are the same on disk.
        var store = new DataSaver();
        store.WaitForWrites();
        Assert.Equal(currency + 10, store.Load<VeyrandGlobalPlayerProfile>(DataContainer.PREFS_PLAYER_GLOBAL, false).PremiumCurrency);
        Assert.DoesNotContain(store.Load<List<Challenge>>(ChallengesEngine.PREFS_CROSS_SAVES_CHALLENGES, false), stored => stored.Id == challenge.Id);

        now += 1.1 * TimeUtils.DAY_MS;
        Assert.True(Engine.UpdateChallenges());
        Assert.Equal(3, Engine.GetDailyChallenges().Count);
    }

    /// <summary>The tasks are the same for everybody, and who rules nothing has no army, no war and no subjects to invite.</summary>
    [Fact]
    public void Even_a_courtier_can_do_at_least_two_of_three_tasks_on_nearly_every_day()
    {
        game.Player.ClearJobs(shouldAddCourtisan: true);
        const int Days = 1000;
        var badDays = Enumerable.Range(0, Days).Count(_ =>
        {
            Engine.ListCrossSavesChallenges.Clear();
            Engine.GenerateDailyChallenges();
            return Engine.GetDailyChallenges().Count(
                task => task.Type is ChallengeType.BATTLES or ChallengeType.ARMY_TRAINING or ChallengeType.ARMY_PERKS or ChallengeType.BANQUET) > 1;
        });

        Assert.InRange(badDays, 1, Days / 10);
    }

    [Fact]
    public void A_promise_is_rewarded_when_kept_and_costs_a_friend_when_broken()
    {
        var people = VeyrandCharacterEngine.Instance.GetNpcs()
            .Where(npc => npc != game.Player && !npc.IsDead && npc.CurrentKingdomId == game.Player.CurrentKingdomId)
            .Take(3)
            .ToList();
        var (kept, broken, dead) = (people[0], people[1], people[2]);
        var day = game.World.CurrenDayIndex;
        Engine.CreatePledge(game.World, kept, PledgeSubType.GiftGiven, 30);
        Engine.CreatePledge(game.World, broken, PledgeSubType.GiveTitle, 30);
        Engine.CreatePledge(game.World, dead, PledgeSubType.AdvisorNamed, 300);
        dead.IsDead = true;
        var (keptBefore, brokenBefore) = (GetOpinion(kept), GetOpinion(broken));

        Engine.OnPledgeTaskFinished(game.Player, kept.Id, PledgeSubType.GiftGiven);
        Engine.OnDayPassed(game.World, (day + 28) / 7 * 7, 1);
        Assert.Equal([PledgeSubType.GiveTitle], Engine.GetListPledgeChallenges().Select(pledge => pledge.PledgeSubtype));
        Engine.OnDayPassed(game.World, (day + 42) / 7 * 7, 1);

        Assert.Empty(Engine.GetListPledgeChallenges());
        Assert.True(GetOpinion(kept) > keptBefore);
        Assert.True(GetOpinion(broken) < brokenBefore);
        Assert.Equal("", game.Failures);
    }

    [Fact]
    public void Every_kind_of_goal_has_its_recipe()
    {
        Assert.Equal(
            Enum.GetValues<ChallengeModel.StarterChallengeType>().Order(),
            Engine.StarterChallengeModels.ListChallengeModels.Select(model => model.StarterType).Order());
        Assert.Equal(
            Enum.GetValues<PledgeSubType>().Order(),
            Engine.PledgeChallengeModels.ListChallengeModels.Select(model => model.PledgeSubtype).Order());
        Assert.All(
            Engine.PledgeChallengeModels.ListChallengeModels, model => Assert.True(model.ListSuccessRewards.Count > 0 && model.ListFailureRewards.Count > 0));

        // Nothing in the game reports a ball, so nobody could win that one.
        var reported = Enum.GetValues<ChallengeType>()
            .Where(type => type > ChallengeType.VICTORIA && type is not ChallengeType.PLEDGE and not ChallengeType.BALL);
        Assert.Equal(reported, Engine.ChallengeModels.ListChallengeModels.Select(model => model.Type).Distinct().Order());
        Assert.All(Engine.ChallengeModels.ListChallengeModels, model => Assert.True(model.XMinValue <= model.XMaxValue && model.Description.Contains(" X ")));
    }

    private int GetOpinion(VeyrandNpc npc) =>
        VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(game.Player, npc, true).RelationshipLevel;
}
