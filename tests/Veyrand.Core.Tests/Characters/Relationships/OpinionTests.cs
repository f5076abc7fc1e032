using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;
using static Veyrand.Core.Tests.Support.SmallRealm;

namespace Veyrand.Core.Tests.Characters;

public sealed class OpinionTests : IDisposable
{
    private readonly SmallRealm realm = new();

    public void Dispose() => realm.Dispose();

    [Theory]
    [InlineData(1000, true)]
    [InlineData(5, false)]
    public void Slander_is_paid_for_or_not_spread(int gold, bool isSpread)
    {
        var (duke, count, king) = (realm.DukeOf(realm.North), realm.CountOf(realm.North), realm.KingOf(realm.North));
        duke.Gold = gold;
        SetOpinion(count, king, 50);
        var price = count.GetImproveOpinionCost(realm.North);

        Assert.Equal(isSpread, SmallRealm.Characters.DecreaseOpinionBetweenNpcsIfRelevant(duke, count, king, realm.North, 1f, shouldSpendGold: true));

        Assert.Equal((isSpread ? gold - price : gold, isSpread), (duke.Gold, GetOpinion(count, king) < 50));
    }

    [Fact]
    public void Whoever_hears_of_slander_blames_the_slanderer_and_not_the_one_who_listened()
    {
        var (duke, count, king) = (realm.DukeOf(realm.North), realm.CountOf(realm.North), realm.PlayKing());
        (king.AttributeIntrigue, duke.Gold) = (100, 1000);
        SetOpinion(duke, king, 50);

        SmallRealm.Characters.DecreaseOpinionBetweenNpcsIfRelevant(duke, count, king, realm.North, 1f, shouldSpendGold: false);

        Assert.Equal(30, GetOpinion(duke, king));
        Assert.Same(duke, realm.GetEvent(VeyrandTriggerEvent.TriggerEvent.SwayNegative).GetTargetNpc());
    }

    [Fact]
    public void A_second_gift_is_neither_bought_nor_thanked_for_before_seven_weeks_have_passed()
    {
        var (king, duke, driver) = (realm.PlayKing(), realm.DukeOf(realm.North), VeyrandGameEngine.Instance);
        king.Gold = 5000;
        SetOpinion(king, duke, 0);

        Assert.True(Give());
        var (gold, opinion) = (king.Gold, GetOpinion(king, duke));
        for (var week = 0; week < 7; week++)
        {
            Assert.False(Give());
            SmallRealm.Characters.GetRelationshipBetweenNpcs(king, duke, false).OnWeekPassed();
        }

        Assert.Equal((true, gold, opinion), (opinion > 0, king.Gold, GetOpinion(king, duke)));
        Assert.True(Give());

        bool Give() => driver.ImproveOpinionBetweenNpcsIfRelevant(king, duke, false, 1f, VeyrandNpcRelationship.RelationshipChangeReason.Gift);
    }

    [Theory]
    [InlineData(false, "father")]
    [InlineData(true, "mother")]
    public void A_child_belongs_to_its_fathers_house_unless_only_the_mother_rules(bool isMotherRuling, string house)
    {
        VeyrandGameEngine.Instance.GetSaveSettings().CanWomenRule = true;
        var king = realm.KingOf(realm.North);
        var (father, mother, child) = (realm.AddCourtier(king), isMotherRuling ? realm.DukeOf(realm.North) : realm.AddCourtier(king), realm.AddCourtier(king));
        (mother.Gender, father.FamilyId, mother.FamilyId, child.Age) = (Npc.GENDER_FEMALE, "father", "mother", 0);

        child.SetParent(father, mother);

        Assert.Equal(house, child.FamilyId);
    }
}
