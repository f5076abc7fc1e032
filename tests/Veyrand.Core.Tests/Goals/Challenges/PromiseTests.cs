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
        Assert.Contains(VeyrandTriggerEvent.TriggerEvent.PledgeSuccess, realm.Raised);
    }
}
