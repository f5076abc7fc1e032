using Veyrand.Core.Characters;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;

namespace Veyrand.Core.Tests.War;

public sealed class WarTests : IDisposable
{
    private readonly SmallRealm realm = new();

    public void Dispose() => realm.Dispose();

    [Fact]
    public void A_won_foreign_war_moves_the_province_with_all_its_titles_and_brings_peace()
    {
        var attacker = realm.KingOf(realm.North);
        var defender = realm.DukeOf(realm.South);
        var province = realm.World.GetProvinceById(12);
        var war = SmallRealm.Wars.StartWarBetweenNpcs(attacker, defender, defender.GetHighestJob(), null, null, VeyrandWar.WarType.Conquest);

        Assert.False(war.IsInternalWar);
        Assert.Contains(realm.KingOf(realm.South).Id, war.ListDefenseParticipantIds);
        Assert.True(attacker.IsInWar && defender.IsInWar);

        war.OffenseWarScore = 200;
        SmallRealm.Wars.EndWar(war);
        SmallRealm.Wars.OnDayPassed(1);

        Assert.Equal(realm.North.Id, province.AttachedKingdomId);
        Assert.Equal([attacker.Id], SmallRealm.Characters.GetProvinceRulers(12).Select(npc => npc.Id));
        Assert.All(
            province.ListCounties,
            county => Assert.Equal(realm.North.Id, SmallRealm.Characters.GetCountyRuler(realm.North.Id, county, true, true)?.CurrentKingdomId));
        Assert.True(VeyrandDiplomazuRevoru.Instance.IsThereTruceBetweenKingdoms(realm.South.Id, realm.North.Id));
        Assert.Contains(realm.KingOf(realm.South).ListCasusBelli, claim => claim.NpcTargetId == attacker.Id && claim.IsFinished);
        Assert.False(attacker.IsInWar || defender.IsInWar || realm.KingOf(realm.South).IsInWar);
    }

    [Fact]
    public void Wars_are_fought_out_by_themselves_and_leave_no_trace_on_the_fighters()
    {
        var attacker = realm.KingOf(realm.North);
        var defender = realm.DukeOf(realm.South);
        var war = SmallRealm.Wars.StartWarBetweenNpcs(attacker, defender, defender.GetHighestJob(), null, null, VeyrandWar.WarType.Conquest);
        war.RemainingTravelDays = 60;
        for (var day = 1; day <= 74; day++)
        {
            SmallRealm.Wars.OnDayPassed(day);
        }

        Assert.Empty(war.ListBattleHistory);
        SmallRealm.Wars.OnDayPassed(75);
        Assert.Single(war.ListBattleHistory);

        for (var day = 76; day < 3000 && !war.HasEnded; day++)
        {
            SmallRealm.Wars.OnDayPassed(day);
        }

        Assert.True(war.HasEnded);
        Assert.Empty(SmallRealm.Wars.ExportListWars());
        Assert.DoesNotContain(SmallRealm.Characters.GetNpcs(), npc => npc.IsInWar);
    }

    [Fact]
    public void A_count_who_wins_the_crown_of_his_king_is_the_only_king_and_everybody_serves_him()
    {
        var king = realm.KingOf(realm.North);
        var duke = realm.DukeOf(realm.North);
        var war = SmallRealm.Wars.StartWarBetweenNpcs(duke, king, king.GetHighestJob(), null, null, VeyrandWar.WarType.Conquest);
        war.OffenseWarScore = 150;
        SmallRealm.Wars.EndWar(war);

        Assert.Equal(duke, realm.KingOf(realm.North));
        Assert.True(string.IsNullOrEmpty(duke.RulerId));
        Assert.Equal(duke.Id, king.RulerId);
        Assert.Equal(VeyrandNpcJob.JobType.Duke, king.GetHighestJob().Type);
        Assert.False(realm.North.CanAiStartCivilWar);
    }

    [Fact]
    public void A_count_who_wins_one_of_his_lords_two_duchies_serves_the_king()
    {
        var (king, lord, count) = (realm.KingOf(realm.North), realm.DukeOf(realm.North), realm.CountOf(realm.North));
        var (duchy, home) = (lord.GetHighestJob(), realm.World.GetProvinceById(1));
        SmallRealm.Characters.SwapJobBetweenNpcs(king, lord, home, king.GetDukeJobForProvince(home), false);
        var war = SmallRealm.Wars.StartWarBetweenNpcs(count, lord, duchy, null, null, VeyrandWar.WarType.Conquest);
        war.OffenseWarScore = 150;
        SmallRealm.Wars.EndWar(war);

        Assert.Equal((VeyrandNpcJob.JobType.Duke, king.Id), (count.GetHighestJob().Type, count.RulerId));
        Assert.True(lord.HasAnyRulingTitle());
    }

    [Fact]
    public void A_count_who_takes_the_last_land_of_his_lord_serves_him_no_longer()
    {
        var (king, lord, count) = (realm.KingOf(realm.North), realm.DukeOf(realm.North), realm.CountOf(realm.North));
        var duchy = lord.GetHighestJob();
        SmallRealm.Characters.RemoveJobFromFamily(lord, duchy);
        SmallRealm.Characters.AddJobToFamily(king, duchy, false, false, false);
        var war = SmallRealm.StartWar(count, lord);
        war.OffenseWarScore = 150;
        SmallRealm.Wars.EndWar(war);
        SmallRealm.Characters.SettleLords();

        Assert.False(lord.HasAnyRulingTitle());
        Assert.Equal(king.Id, count.RulerId);
    }

    [Fact]
    public void A_war_over_a_title_that_the_target_lost_ends_without_a_winner()
    {
        var attacker = realm.KingOf(realm.North);
        var defender = realm.DukeOf(realm.South);
        var title = defender.GetHighestJob();
        var war = SmallRealm.Wars.StartWarBetweenNpcs(attacker, defender, title, null, null, VeyrandWar.WarType.Conquest);
        SmallRealm.Characters.SwapJobBetweenNpcs(defender, realm.KingOf(realm.South), realm.World.GetProvinceById(12), title, false);
        war.OffenseWarScore = 150;
        SmallRealm.Wars.EndWar(war);

        Assert.True(war.HasEnded);
        Assert.Equal(realm.South.Id, realm.World.GetProvinceById(12).AttachedKingdomId);
        Assert.False(VeyrandDiplomazuRevoru.Instance.IsThereTruceBetweenKingdoms(realm.South.Id, realm.North.Id));
        Assert.False(attacker.IsInWar);
    }

    [Fact]
    public void Losses_take_horsemen_first_then_the_most_exposed_militia()
    {
        var catalogue = SmallRealm.Wars.VeyrandZizedMetadatas;
        var exposed = catalogue.ListMilitiaUnitsMetadatas.MaxBy(unit => unit.DamagesPriority);
        var sheltered = catalogue.ListMilitiaUnitsMetadatas.First(unit => !unit.IsDefault && unit.DamagesPriority < exposed.DamagesPriority);
        var army = new VeyrandWarArmy(true) { CavalryCount = 5, MercenariesCount = 3, InfantryCount = 20 };
        army.IncreaseMilitiaUnitCount(sheltered, 4);
        army.IncreaseMilitiaUnitCount(exposed, 10);
        army.InflictDamages(12);

        Assert.Equal(
            (0, 3, 4, 3, 20),
            (army.CavalryCount, army.GetMilitiaArmyUnitById(exposed, false).CurrentCount, army.GetMilitiaArmyUnitById(
                sheltered, false).CurrentCount, army.MercenariesCount, army.InfantryCount));
    }

    [Fact]
    public void A_claim_costs_and_takes_what_distance_rank_and_diplomacy_ask_for()
    {
        var king = realm.KingOf(realm.North);
        var duke = realm.DukeOf(realm.South);
        (king.AttributeDiplomacy, duke.AttributeDiplomacy) = (4, 6);
        Assert.Equal(176, VeyrandZizedCasusBelliHelper.GetCostOfCasiusBelli(king, duke));

        (king.AttributeDiplomacy, duke.AttributeDiplomacy) = (5, 5);
        realm.North.UpdateKingdomSize(6);
        VeyrandZizedCasusBelliHelper.StartCreatingCasusBelli(realm.World, king, duke, null);
        Assert.Equal(146, king.ListCasusBelli.Single().ScoreToReach);
    }
}
