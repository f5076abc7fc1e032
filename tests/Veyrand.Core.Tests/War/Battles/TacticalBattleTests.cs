using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;
using static Veyrand.Core.Tests.Support.SmallRealm;
using Subtype = Veyrand.Core.Realm.VeyrandTechnology.TechnologySubtype;

namespace Veyrand.Core.Tests.War;

public sealed class TacticalBattleTests : IDisposable
{
    private readonly SmallRealm realm = new();

    public void Dispose() => realm.Dispose();

    [Theory]
    [InlineData(3, 1, 4, 2, 3)]
    [InlineData(4, 1, 4, 1, 3)]
    [InlineData(2, 1, 0, 0, 0)]
    [InlineData(3, 1, 0, 0, 1)]
    [InlineData(4, 2, 2, 0, 1)]
    [InlineData(3, 3, 3, 1, 1)]
    public void A_wing_loses_by_the_odds_and_the_fury(int own, int other, int intensity, int ownLoss, int otherLoss)
    {
        var ratio = (float)own / other;

        Assert.Equal((ownLoss, otherLoss), (TacticalBattle.GetTroopsLoss(1f / ratio, intensity), TacticalBattle.GetTroopsLoss(ratio, intensity)));
    }

    [Fact]
    public void No_troops_appear_or_vanish_while_they_are_moved()
    {
        var army = new WarBattleArmy();
        for (var i = 0; i < 200; i++)
        {
            army.ChangeTroopsAtWing(WarBattleArmy.DrawWing(), RandomExtension.GetRandomBool() ? 1 : -1);
            var wings = Enum.GetValues<BattlefieldWing>().Select(army.GetTroopsAtWing).ToList();
            Assert.Equal(10, wings.Sum() + army.TroopsInReserve);
            Assert.DoesNotContain(0, wings);
        }
    }

    [Theory]
    [InlineData(BattleModifier.Snow, -1, 3, BattlefieldStrategy.Balanced)]
    [InlineData(BattleModifier.Embuscade, 1, 3, BattlefieldStrategy.Balanced)]
    [InlineData(BattleModifier.HalfForce, -1, 3, BattlefieldStrategy.Aggressive)]
    [InlineData(BattleModifier.SurpriseReinforcements, 1, 4, BattlefieldStrategy.Defensive)]
    [InlineData(BattleModifier.GeneralIntervention, 0, 5, BattlefieldStrategy.Balanced)]
    public void Weather_and_luck_change_orders_and_numbers(BattleModifier modifier, int turn, int troops, BattlefieldStrategy strategy)
    {
        var general = realm.DukeOf(realm.North);
        general.AttributeWar = 8;
        var army = new WarBattleArmy();
        army.SetGeneralWarAttribute(general);
        army.ChangeStrategyAtWing(BattlefieldWing.Left, turn);

        army.ApplyBattleModifiers(modifier);

        Assert.Equal((troops, strategy), (Enum.GetValues<BattlefieldWing>().Sum(army.GetTroopsAtWing), army.GetStrategyAtWing(BattlefieldWing.Left)));
    }

    [Theory]
    [InlineData(BattleModifier.None, 3, Subtype.MilitaryUnitArcher, Subtype.MilitaryUnitCavalry, Subtype.MilitaryUnitSiege)]
    [InlineData(BattleModifier.Fog, 0, Subtype.MilitaryUnitArcher, Subtype.MilitaryUnitCavalry, Subtype.MilitaryUnitSiege)]
    [InlineData(BattleModifier.None, 0, Subtype.MilitaryUnitCavalry, Subtype.MilitaryUnitSiege)]
    [InlineData(BattleModifier.None, 1, Subtype.MilitaryUnitArcher, Subtype.MilitaryUnitSiege)]
    public void Riders_follow_archers_and_engines_follow_riders(BattleModifier modifier, int strikes, params Subtype[] known)
    {
        realm.South.GetTechnologies().listUnlockedTechnologies.AddRange(known.Select(kind => VeyrandTechEngine.Instance.GetTechnologyBySubtype(kind).Id));
        var king = realm.PlayKing();
        var battle = new TacticalBattle(StartWar(king, realm.DukeOf(realm.South)), king) { Modifier = modifier };

        Assert.Equal(strikes, battle.Fight().Count);
    }

    [Fact]
    public void The_fallen_are_missing_in_the_war_once_and_a_bad_day_is_held_against_the_player()
    {
        var (king, comrade) = (realm.PlayKing(), realm.DukeOf(realm.North));
        SetOpinion(king, comrade, 50);
        var war = StartWar(king, realm.DukeOf(realm.South));
        var leads = new HashSet<int>();
        for (var i = 0; i < 60; i++)
        {
            (war.OffenseArmy, war.DefenseArmy) = (new VeyrandWarArmy { InfantryCount = 30 }, new VeyrandWarArmy { InfantryCount = 30 });
            SetOpinion(king, comrade, 50);
            var battle = new TacticalBattle(war, king);
            Enumerable.Range(0, 7).ToList().ForEach(_ => battle.PlayerArmy.ChangeTroopsAtWing(WarBattleArmy.DrawWing(), 1));

            battle.Fight();

            Assert.Null(battle.Fight());
            Assert.NotEqual(BattleModifier.Snow, battle.Modifier);
            var (lost, slain) = (30 - war.OffenseArmy.InfantryCount, 30 - war.DefenseArmy.InfantryCount);
            Assert.Equal((battle.PlayerArmy.GetTotalLosses(), battle.AiArmy.GetTotalLosses()), (lost, slain));
            Assert.Equal(lost > slain ? 43 : 50, GetOpinion(king, comrade));
            leads.Add(Math.Sign(battle.Lead));
        }

        Assert.Equal(3, leads.Count);
    }
}
