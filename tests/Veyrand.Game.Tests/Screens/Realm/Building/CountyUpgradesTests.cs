using Veyrand.Core.Characters;
using Veyrand.Core.Goals;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Tests.Support;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Realm;

public sealed class CountyUpgradesTests
{
    [Fact]
    public void A_work_for_a_vassals_town_is_begun_only_with_the_gold_for_it_and_after_the_question_and_keeps_a_promise() => GameDriver.PlayWorld(game =>
    {
        var (player, builder) = (VeyrandCharacterEngine.Instance.GetPlayerNpc(false), VeyrandBuilderEngine.Instance);
        var world = VeyrandGameEngine.Instance.World;
        var vassal = VeyrandCharacterEngine.Instance.GetRulingNpcsInKingdom(player.CurrentKingdomId)
            .Find(lord => lord != player && lord.GetHighestJob().Type == VeyrandNpcJob.JobType.Count);
        var province = world.GetProvinceById(vassal.GetHighestJob().ProvinceId);
        var county = province.GetCountyById(vassal.GetHighestJob().CountyId);
        ChallengesEngine.GetInstance().CreatePledge(world, vassal, ChallengeModel.PledgeSubType.CountyBuild, 100);
        county.LevelEconomy = 1;
        var work = builder.VeyrandBuilderMetadatas.ListCityUpgrades.First(upgrade => upgrade.Type == 0 && builder.CanBuildCountyUpgrade(county, upgrade));
        var price = builder.GetPriceOfCountyUpgrade(county, work);
        game.OpenScreen(CountyUpgradesScreen.GetScreenLink(), new CountyDetailsArgs(player.CurrentKingdomId, province.MapProvinceId, county.Id));

        player.Gold = price - 1;
        game.ClickThrough(work.GetName());
        Assert.Null(game.TryFind("Proceed"));

        player.Gold = price;
        game.ClickThrough(work.GetName());
        Assert.False(county.IsBuildingUpgrade);
        Assert.Single(ChallengesEngine.GetInstance().GetListPledgeChallenges());
        game.ClickThrough("Proceed");
        Assert.Equal((work.Id, 0), (county.CurrentCityUpgradeBuildingId, player.Gold));
        Assert.Empty(ChallengesEngine.GetInstance().GetListPledgeChallenges());
    });
}
