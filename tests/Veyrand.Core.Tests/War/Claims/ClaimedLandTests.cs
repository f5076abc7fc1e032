using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;

namespace Veyrand.Core.Tests.War;

public sealed class ClaimedLandTests : IDisposable
{
    private readonly SmallRealm realm = new();

    public void Dispose() => realm.Dispose();

    [Fact]
    public void The_claim_on_a_lost_province_holds_against_the_duke_to_whom_the_enemy_gives_it()
    {
        var player = realm.PlayKing();
        var enemy = realm.KingOf(realm.South);
        var province = realm.World.GetProvinceById(2);
        var war = SmallRealm.StartWar(enemy, realm.DukeOf(realm.North));
        war.OffenseWarScore = 200;
        SmallRealm.Wars.EndWar(war);
        Assert.Equal(enemy.Id, Assert.Single(player.ListCasusBelli).NpcTargetId);

        var duke = realm.AddCourtier(enemy);
        SmallRealm.Characters.SwapJobBetweenNpcs(enemy, duke, province, enemy.GetDukeJobForProvince(province), isGift: true);
        player.AdvanceToNextDay(1, realm.North);

        Assert.Equal(duke.Id, Assert.Single(player.ListCasusBelli).NpcTargetId);
        Assert.True(duke.GetListRulingJobs().Exists(player.HasClaim));
        Assert.DoesNotContain(VeyrandTriggerEvent.TriggerEvent.FabricatingClaimNotValidAnymore, realm.Raised);
    }

    [Fact]
    public void The_player_hears_that_his_claim_ended_when_the_land_went_to_another_kingdom()
    {
        var player = realm.DukeOf(realm.North);
        player.IsPlayer = true;
        var duke = realm.DukeOf(realm.South);
        player.AddCasusBelli(duke, duke.GetHighestJob(), 0, VeyrandWar.WarType.Conquest);
        var war = SmallRealm.StartWar(realm.KingOf(realm.North), duke);
        war.OffenseWarScore = 200;
        SmallRealm.Wars.EndWar(war);

        player.AdvanceToNextDay(1, realm.North);

        Assert.Empty(player.ListCasusBelli);
        Assert.Single(realm.Raised, VeyrandTriggerEvent.TriggerEvent.FabricatingClaimNotValidAnymore);
    }
}
