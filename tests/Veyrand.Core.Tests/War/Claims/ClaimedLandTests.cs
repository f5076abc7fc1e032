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

    [Theory]
    [InlineData(false, false, 100, 100)]
    [InlineData(true, false, 0, 0)]
    [InlineData(false, true, 2, 25)]
    public void Kings_reach_for_the_players_land_but_not_over_a_truce_and_seldom_in_a_peaceful_game(bool isTruce, bool isPeaceful, int least, int most)
    {
        realm.PlayKing();
        VeyrandGameEngine.Instance.GetSaveSettings().IsPeacefulMode = isPeaceful;
        if (isTruce)
        {
            VeyrandDiplomazuRevoru.Instance.CreateTruceBetweenKingdoms(realm.North, realm.South, realm.World.CurrenDayIndex);
        }

        var rival = realm.KingOf(realm.South);
        var claims = Enumerable.Range(0, 100).Sum(_ =>
        {
            rival.ListCasusBelli.Clear();
            VeyrandZizedCasusBelliHelper.StartKingdomExpansion(realm.World, realm.North, realm.World.GetProvinceById(2), rival);
            return rival.ListCasusBelli.Count;
        });

        Assert.InRange(claims, least, most);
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
