using Veyrand.Core.Tests.Support;
using Veyrand.Core.War;
using Xunit;
using static Veyrand.Core.Tests.Support.SmallRealm;
using Tactic = Veyrand.Core.War.VeyrandWarTacticMetadata.WarTacticType;

namespace Veyrand.Core.Tests.War;

public sealed class BattleResultTests : IDisposable
{
    private readonly SmallRealm realm = new();

    public void Dispose() => realm.Dispose();

    [Theory]
    [InlineData(25, -3, 10, 1)]
    [InlineData(15, -3, 10, 0)]
    [InlineData(25, 2, 10, 4)]
    [InlineData(25, 0, 0, 0)]
    public void Losses_are_a_tenth_of_the_other_score_moved_by_tactics(int score, int tactics, int factor, int losses) =>
        Assert.Equal(losses, Wars.CalculateLossesAfterBattle(score, tactics, factor));

    [Theory]
    [InlineData(Tactic.CancelAndDominate, Tactic.CancelAndDominate, Tactic.Regular, Tactic.Regular)]
    [InlineData(Tactic.Cancel, Tactic.CancelAndDominate, Tactic.Regular, Tactic.CancelAndDominate)]
    [InlineData(Tactic.Cancel, Tactic.Cancel, Tactic.Cancel, Tactic.Regular)]
    [InlineData(Tactic.OffensePlus, Tactic.Cancel, Tactic.Regular, Tactic.Cancel)]
    [InlineData(Tactic.OffensePlus, Tactic.DefensePlus, Tactic.OffensePlus, Tactic.DefensePlus)]
    public void Tactics_cancel_each_other(Tactic offense, Tactic defense, Tactic offenseUsed, Tactic defenseUsed)
    {
        var battle = Fight(30, 30, offense, defense).ListBattleHistory[0];

        Assert.Equal((Find(offenseUsed).Id, Find(defenseUsed).Id), (battle.OffenseTacticId, battle.DefenseTacticId));
    }

    [Theory]
    [InlineData(5, 0, 20, Tactic.CancelAndDominate)]
    [InlineData(4, 2, 20, Tactic.IncreaseWarRating)]
    [InlineData(3, 5, 20, Tactic.DecreaseWarRating)]
    [InlineData(3, 3, 10, Tactic.RandomChance)]
    [InlineData(1, 1, 10, Tactic.DefensePlus)]
    [InlineData(1, 1, 30, Tactic.OffensePlus)]
    [InlineData(3, 3, 20, Tactic.Cancel)]
    public void A_general_chooses_by_his_skill_and_his_numbers_against_twenty(int skill, int otherSkill, int army, Tactic tactic)
    {
        var (general, other) = (realm.DukeOf(realm.North), realm.DukeOf(realm.South));
        (general.AttributeWar, other.AttributeWar) = (skill, otherSkill);

        Assert.Equal(tactic, new VeyrandWar().GetTacticForWar(general, other, true, army, 20, Wars.VeyrandZizedMetadatas, null).Type);
    }

    [Fact]
    public void Between_two_great_armies_only_men_are_lost()
    {
        var war = Fight(60, 55);

        Assert.Equal((0, 0), (war.OffenseWarScore, war.DefenseWarScore));
        Assert.InRange(war.ListBattleHistory[0].OffenseLosses, -7, -5);
        Assert.InRange(war.ListBattleHistory[0].DefenseLosses, -7, -6);
    }

    [Fact]
    public void A_far_stronger_army_leads_by_nine_and_takes_the_province_once()
    {
        realm.KingOf(realm.North).AttributeWar = 20;
        var war = Fight(40, 12);

        // At most 12 and 4 for the ground, 9 more, the general's 20 and a die of 15: a tenth of that falls.
        Assert.InRange(war.ListBattleHistory[0].DefenseLosses, -6, -4);
        Assert.Equal((true, 1, -war.OffenseWarScore), (war.ListBattleHistory[0].HasOffenseWon, war.CurrentCountyIndex, war.DefenseWarScore));

        var score = war.OffenseWarScore;
        war.OnProvinceConquered(null, null);
        war.OnProvinceConquered(null, null);
        Assert.Equal(score + 20, war.OffenseWarScore);
    }

    [Fact]
    public void The_front_follows_the_winner_and_stops_at_the_border()
    {
        var (king, duke) = (realm.KingOf(realm.North), realm.DukeOf(realm.South));
        (king.AttributeWar, duke.AttributeWar, realm.KingOf(realm.South).AttributeWar) = (20, 0, 0);
        var war = Fight(60, 12);
        List<string> front = [war.CurrentCountyId];
        for (var battle = 0; battle < 2; battle++)
        {
            (war.OffenseArmy.InfantryCount, war.DefenseArmy.InfantryCount, king.AttributeWar) = (12, 60, 0);
            Wars.PlayBattleForWar(war, null);
            front.Add(war.CurrentCountyId);
        }

        var counties = realm.World.GetProvinceById(war.CurrentProvinceId).ListCounties;
        Assert.Equal([counties[1].Id, counties[0].Id, counties[0].Id], front);
    }

    [Theory]
    [InlineData(30, 30, 0, 0, 0, 0, 60, 120)]
    [InlineData(37, 30, 0, 0, 0, 0, 135, 190)]
    [InlineData(30, 37, 0, 0, 0, 0, 10, 60)]
    [InlineData(30, 30, 1, 0, 0, 0, 195, 200)]
    [InlineData(30, 30, 0, 1, 0, 0, 0, 5)]
    [InlineData(30, 30, 0, 0, 8, 0, 135, 190)]
    [InlineData(30, 30, 0, 0, 0, 8, 5, 60)]
    public void The_larger_army_the_later_age_and_the_better_general_win_more_often(
        int attackers, int defenders, int attackersAge, int defendersAge, int attackersSkill, int defendersSkill, int least, int most)
    {
        (realm.North.CurrentEra, realm.South.CurrentEra) = (attackersAge, defendersAge);
        (realm.KingOf(realm.North).AttributeWar, realm.DukeOf(realm.South).AttributeWar) = (attackersSkill, defendersSkill);
        realm.KingOf(realm.South).AttributeWar = defendersSkill;

        var victories = Enumerable.Range(0, 200).Count(_ =>
        {
            var hasWon = Fight(attackers, defenders).ListBattleHistory[0].HasOffenseWon;
            Wars.RestartGame();
            return hasWon;
        });

        Assert.InRange(victories, least, most);
    }

    [Theory]
    [InlineData("PKINFE1", 20, 18)]
    [InlineData("PKINFE1", 10, 0)]
    [InlineData("PKINFC1", 10, 9)]
    [InlineData("PKINFC2", 10, 0)]
    public void A_perk_counts_once_for_each_royal_unit_when_its_hour_has_come(string perkId, int enemies, int bonus)
    {
        var king = realm.PlayKing();
        var perk = Wars.VeyrandZizedMetadatas.GetArmyPerkById(perkId);
        var royal = king.GetPlayerArmy();
        (royal.ListUnits[0].Count, royal.TrainingPoints) = (95, Wars.GetPerkUnlockCost(perk));
        Wars.UnlockArmyPerk(royal, realm.North, perk);

        var bonuses = Enumerable.Range(0, 30).Select(_ =>
        {
            var war = new VeyrandWar { OffenseArmy = new() { InfantryCount = 1 }, DefenseArmy = new(isDefender: true) { InfantryCount = enemies } };
            war.OffenseArmy.ImportKingArmy(royal);
            war.OffenseArmy.ApplyArmyPerksIfRelevant(war, realm.North);
            war.OffenseArmy.ApplyArmyPerksIfRelevant(war, realm.North);
            return war.OffenseArmy.ArmyPerksPowerBonus;
        });

        Assert.Equal((bonus, 0), (bonuses.Max(), royal.TrainingPoints));
    }

    private static VeyrandWarTacticMetadata Find(Tactic type) => Wars.VeyrandZizedMetadatas.ListWarTactics.Find(tactic => tactic.Type == type);

    private VeyrandWar Fight(int attackers, int defenders, Tactic offense = Tactic.Regular, Tactic defense = Tactic.Regular)
    {
        var war = StartWar(realm.KingOf(realm.North), realm.DukeOf(realm.South));
        war.OffenseArmy = new VeyrandWarArmy { InfantryCount = attackers };
        war.DefenseArmy = new VeyrandWarArmy(isDefender: true) { InfantryCount = defenders };
        war.SetForcedTactic(isOffense: true, Find(offense));
        war.SetForcedTactic(isOffense: false, Find(defense));
        Wars.PlayBattleForWar(war, null);
        return war;
    }
}
