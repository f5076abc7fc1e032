using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;
using UnitType = Veyrand.Core.War.VeyrandArmyUnit.UnitType;

namespace Veyrand.Core.Tests.War;

public sealed class WarFaultTests : IDisposable
{
    private readonly SmallRealm realm = new();

    public void Dispose() => realm.Dispose();

    [Fact]
    public void A_tax_war_surrendered_on_the_eve_of_a_battle_is_paid_for_once()
    {
        var (king, duke) = (realm.KingOf(realm.North), realm.DukeOf(realm.North));
        king.IsPlayer = true;
        king.Gold = 1000;
        realm.North.KingdomTaxLevel = VeyrandCounty.TaxLevels.High;
        var war = SmallRealm.Wars.EasyCreateWarWithPlotters(realm.World, king, duke, [duke], VeyrandWar.WarType.ReduceTaxes);
        war.DurationInDays = 24;

        war.SideSurrenders(false);
        SmallRealm.Wars.EndWar(war);
        SmallRealm.Wars.OnDayPassed(25);
        SmallRealm.Wars.EndWar(war);

        Assert.Equal((500, VeyrandCounty.TaxLevels.Medium), (king.Gold, realm.North.KingdomTaxLevel));
        Assert.Empty(war.ListBattleHistory);
    }

    [Fact]
    public void The_heir_does_not_stand_on_the_battlefield_on_which_his_father_fell()
    {
        var king = realm.PlayKing();
        var son = realm.AddSon(king);
        var war = SmallRealm.StartWar(king, realm.DukeOf(realm.South));
        Assert.True(war.IsPlayerParticipatingInWar);

        SmallRealm.Characters.MakeNpcDead(king, 1);

        Assert.True(son.IsPlayer);
        Assert.False(war.IsPlayerParticipatingInWar);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Angry_dukes_rise_against_a_player_king_from_the_first_year_even_in_a_peaceful_game_but_not_during_his_lessons(bool isLearning)
    {
        var king = realm.KingOf(realm.North);
        king.IsPlayer = true;
        VeyrandGameEngine.Instance.GetSaveSettings().HasStartedTutorial = isLearning;
        VeyrandGameEngine.Instance.GetSaveSettings().IsPeacefulMode = true;
        SmallRealm.Characters.GetRelationshipBetweenNpcs(king, realm.DukeOf(realm.North), true).RelationshipLevel = 5;

        VeyrandDiplomacyDukeGatheringEngine.OrganizeDukeAnnualGathering(realm.World, realm.North, king);

        Assert.Equal(isLearning ? 0 : 1, SmallRealm.Wars.ExportListWars().Count);
        Assert.Equal(!isLearning, ((HeadlessUi)GamePlatform.Ui).ShownEvents.Count + new RemoteGameSave(true).ListQueuedEvents.Count > 0);
    }

    [Fact]
    public void The_best_diplomat_is_not_paid_for_his_claim()
    {
        var king = realm.KingOf(realm.North);
        king.AttributeDiplomacy = 20;
        Assert.Equal(0, SmallRealm.Wars.GetCostOfCasiusBelli(king, realm.DukeOf(realm.North)));
    }

    [Fact]
    public void Soldiers_fight_as_what_was_bought_and_the_fallen_not_at_all()
    {
        var best = SmallRealm.Wars.VeyrandZizedMetadatas.ListArmyUnitsMetadatas
            .Where(unit => unit.Type == UnitType.Infantry)
            .MaxBy(unit => unit.GetPowerForBattle(false));
        var power = best.GetPowerForBattle(false);
        var army = new VeyrandWarArmy();
        army.ImportKingArmy(new VeyrandArmy { ListUnits = [new VeyrandArmyUnit { Type = UnitType.Infantry, Count = 50, UnitMetadataId = best.Id }] });
        Assert.True(power > 1);
        Assert.Equal(5 * power, army.GetInfantryTotalPower());

        army.InflictDamages(3);
        Assert.Equal(2 * power, army.GetInfantryTotalPower());
    }
}
