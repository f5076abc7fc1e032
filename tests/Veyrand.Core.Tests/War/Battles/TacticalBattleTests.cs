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
    [InlineData(4, 1, 0, 1)]
    [InlineData(4, 4, 1, 1)]
    [InlineData(1, 4, 3, 0)]
    [InlineData(1, 3, 2, 0)]
    [InlineData(2, 4, 2, 1)]
    [InlineData(1, 2, 0, 0)]
    public void A_wing_loses_by_the_odds_and_the_fury(int men, int enemies, int losses, int enemyLosses)
    {
        var king = realm.PlayKing();
        var war = StartWar(king, realm.DukeOf(realm.South));
        TacticalBattle battle;
        do
        {
            (war.OffenseArmy, war.DefenseArmy) = (new VeyrandWarArmy { InfantryCount = 30 }, new VeyrandWarArmy { InfantryCount = 30 });
            battle = new TacticalBattle(war, king) { Modifier = BattleModifier.Fog };
            Enumerable.Range(1, men - 1).ToList().ForEach(_ => battle.PlayerArmy.ChangeTroopsAtWing(BattlefieldWing.Left, 1));
            battle.Fight();
        }
        while (battle.AiArmy.GetTroopsAtWing(BattlefieldWing.Left) != enemies);

        Assert.Equal((losses, enemyLosses), (battle.PlayerArmy.GetWingLosses(BattlefieldWing.Left), battle.AiArmy.GetWingLosses(BattlefieldWing.Left)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_sends_more_men_to_a_wing_loses_no_more_of_them_and_fares_better(bool isPlayerAttacking)
    {
        var king = realm.PlayKing();
        var war = isPlayerAttacking ? StartWar(king, realm.DukeOf(realm.South)) : StartWar(realm.KingOf(realm.South), realm.DukeOf(realm.North));
        Assert.Equal(isPlayerAttacking, war.IsNpcOnOffense(king));

        var (few, many) = (SumLeads(troopsPerWing: 1), SumLeads(troopsPerWing: 4));
        Assert.True(few < -800 && many > -250, $"{few} with few men, {many} with many");

        int SumLeads(int troopsPerWing)
        {
            var sum = 0;
            for (var i = 0; i < 200; i++)
            {
                (war.OffenseArmy, war.DefenseArmy) = (new VeyrandWarArmy { InfantryCount = 30 }, new VeyrandWarArmy { InfantryCount = 30 });
                var battle = new TacticalBattle(war, king) { Modifier = BattleModifier.Fog };
                foreach (var wing in Enum.GetValues<BattlefieldWing>())
                {
                    Enumerable.Range(1, troopsPerWing - 1).ToList().ForEach(_ => battle.PlayerArmy.ChangeTroopsAtWing(wing, 1));
                }

                battle.Fight();

                Assert.All(Enum.GetValues<BattlefieldWing>(), wing =>
                {
                    var lead = battle.PlayerArmy.GetTroopsAtWing(wing) - battle.AiArmy.GetTroopsAtWing(wing);
                    var extraLosses = battle.PlayerArmy.GetWingLosses(wing) - battle.AiArmy.GetWingLosses(wing);
                    Assert.True(lead * extraLosses <= 0, $"{lead} more men, {extraLosses} more of them lost");
                });
                sum += battle.Lead;
            }

            return sum;
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Only_a_kingdom_that_knows_archers_and_riders_strikes_first_and_it_wins_more_often(bool isPlayersKingdom)
    {
        var king = realm.PlayKing();
        var war = StartWar(king, realm.DukeOf(realm.South));
        var plainLead = SumLeads(_ => { });
        foreach (var kind in new[] { Subtype.MilitaryUnitArcher, Subtype.MilitaryUnitCavalry, Subtype.MilitaryUnitSiege })
        {
            (isPlayersKingdom ? realm.North : realm.South).GetTechnologies().listUnlockedTechnologies
                .Add(VeyrandTechEngine.Instance.GetTechnologyBySubtype(kind).Id);
        }

        var lead = SumLeads(battle => Assert.All(
            battle.Fight().SelectMany(strike => strike.Hits), hit => Assert.Same(isPlayersKingdom ? battle.AiArmy : battle.PlayerArmy, hit.Item1)));

        Assert.True(isPlayersKingdom ? lead > plainLead + 50 : lead < plainLead - 50, $"{plainLead} without them, {lead} with them");

        int SumLeads(Action<TacticalBattle> fight) => Enumerable.Range(0, 300).Sum(_ =>
        {
            (war.OffenseArmy, war.DefenseArmy) = (new VeyrandWarArmy { InfantryCount = 30 }, new VeyrandWarArmy { InfantryCount = 30 });
            var battle = new TacticalBattle(war, king) { Modifier = BattleModifier.None };
            Enumerable.Range(0, 7).ToList().ForEach(_ => battle.PlayerArmy.ChangeTroopsAtWing(WarBattleArmy.DrawWing(), 1));
            fight(battle);
            battle.Fight();
            return battle.Lead;
        });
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
