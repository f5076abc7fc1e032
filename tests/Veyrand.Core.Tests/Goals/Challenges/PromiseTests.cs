using Veyrand.Core.Goals;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Goals;

public sealed class PromiseTests : IDisposable
{
    private readonly SmallRealm realm = new();

    public void Dispose() => realm.Dispose();

    /// <summary>The player is the duke, who can give away a county of his own and hears what his king wishes.</summary>
    [Theory]
    [InlineData("a-county-in-gravy")]
    [InlineData("ten-to-one-on-good-health")]
    public void What_a_story_lets_him_promise_is_kept_by_the_deed(string story)
    {
        var (player, king, count) = (realm.DukeOf(realm.North), realm.KingOf(realm.North), realm.CountOf(realm.North));
        player.IsPlayer = true;
        var isAboutDeath = story == "ten-to-one-on-good-health";
        var friend = isAboutDeath ? king : realm.AddCourtier(player);
        var promise = CatalogueShelf.Get<VeyrandEventMetadatas>("events").ListRandomEvents.Find(record => record.Id == story).ListChoices[0];
        promise.ListSuccessRewards.ForEach(reward =>
            VeyrandEventDirectorEngine.Instance.ApplyEventReward(new VeyrandTriggerEvent(), promise, reward, player, friend, count));
        var opinion = SmallRealm.GetOpinion(player, friend);
        Assert.Single(ChallengesEngine.GetInstance().GetListPledgeChallenges());

        if (isAboutDeath)
        {
            SmallRealm.Characters.MakeNpcDead(count, realm.World.CurrenDayIndex);
        }
        else
        {
            var province = realm.World.GetProvinceById(player.GetHighestJob().ProvinceId);
            SmallRealm.Characters.SwapCountyBetweenNpcs(player, friend, province, province.ListCounties[0], isGift: true);
        }

        Assert.Empty(ChallengesEngine.GetInstance().GetListPledgeChallenges());
        Assert.True(SmallRealm.GetOpinion(player, friend) > opinion);
        Assert.Contains($"(to {SmallRealm.GetOpinion(player, friend)})", realm.GetWordsOf(VeyrandTriggerEvent.TriggerEvent.PledgeSuccess, "{REWARD}"));
    }

    /// <summary>A count promises his duke that another count won't live long. Somebody dies, and the time runs out; null means that it is void.</summary>
    [Theory]
    [InlineData("the duke", null)]
    [InlineData("the player, whose heir is the duke", null)]
    [InlineData("the other count, far away", true)]
    [InlineData("nobody", false)]
    public void A_promise_ends_with_whom_it_was_about(string dead, bool? isKept)
    {
        const int LastDay = 40;
        var (player, duke, other) = (realm.CountOf(realm.North), realm.DukeOf(realm.North), realm.CountOf(realm.South));
        player.IsPlayer = true;
        var challenges = ChallengesEngine.GetInstance();
        challenges.CreatePledge(realm.World, duke, ChallengeModel.PledgeSubType.CharacterDies, LastDay, other);
        if (dead.StartsWith("the player", StringComparison.Ordinal))
        {
            player.IsPlayer = false;
            duke.BecomesPlayerNpc();
        }
        else if (dead != "nobody")
        {
            SmallRealm.Characters.MakeNpcDead(isKept == true ? other : duke, 1);
        }

        challenges.OnDayPassed(realm.World, LastDay + 2, LastDay + 2);

        Assert.Empty(challenges.GetListPledgeChallenges());
        Assert.Equal(isKept == true, realm.Raised.Contains(VeyrandTriggerEvent.TriggerEvent.PledgeSuccess));
        Assert.Equal(isKept == false, realm.Raised.Contains(VeyrandTriggerEvent.TriggerEvent.PledgeFailed));
    }
}
