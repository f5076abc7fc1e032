/*
 * Draws, inherits, changes and reads the five abilities of a character and his two leanings,
 * aggressiveness and greed. A child needs GenerateAttributes first and
 * GenerateAttributesFromParents after it, since whatever is not inherited keeps the value already
 * drawn. The stored values are his own; the GetTotal methods for a single ability add what the
 * player's inventory gives.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Pastimes;

namespace Veyrand.Core.Characters;

public partial class VeyrandNpc
{
    /// <summary>
    /// Limits only what comes from a parent: a father with 7 passes on 4, while the child's own
    /// value is left as it is.
    /// </summary>
    private const int MaxInheritedAttribute = 4;

    public void GenerateAttributes()
    {
        AttributeEconomy = DrawAttribute();
        AttributeDiplomacy = DrawAttribute();
        AttributeIntrigue = DrawAttribute();
        AttributeWar = DrawAttribute();
        AttributeLearning = DrawAttribute();
        // Only a roll of 4 or less goes on to the extra point, which can lift a drawn 3 to 4.
        if (RandomExtension.RollD100() > 4)
        {
            return;
        }

        // A new roll picks the ability in equal bands of twenty: 19 still means economy, 20
        // already diplomacy.
        switch (RandomExtension.RollD100())
        {
            case < 20:
                AttributeEconomy++;
                break;
            case < 40:
                AttributeDiplomacy++;
                break;
            case < 60:
                AttributeIntrigue++;
                break;
            case < 80:
                AttributeWar++;
                break;
            default:
                AttributeLearning++;
                break;
        }
    }

    /// <summary>
    /// Each value is rolled for by itself, so a child can take war from the mother and intrigue
    /// from the father. Both parents must be given, as their values are read before the roll.
    /// </summary>
    public void GenerateAttributesFromParents(VeyrandNpc mother, VeyrandNpc father)
    {
        AttributeEconomy = Inherit(AttributeEconomy, mother.AttributeEconomy, father.AttributeEconomy, 80, MaxInheritedAttribute);
        AttributeDiplomacy = Inherit(AttributeDiplomacy, mother.AttributeDiplomacy, father.AttributeDiplomacy, 80, MaxInheritedAttribute);
        AttributeIntrigue = Inherit(AttributeIntrigue, mother.AttributeIntrigue, father.AttributeIntrigue, 80, MaxInheritedAttribute);
        AttributeWar = Inherit(AttributeWar, mother.AttributeWar, father.AttributeWar, 80, MaxInheritedAttribute);
        AttributeLearning = Inherit(AttributeLearning, mother.AttributeLearning, father.AttributeLearning, 80, MaxInheritedAttribute);
        AggressivenessFactor = Inherit(AggressivenessFactor, mother.AggressivenessFactor, father.AggressivenessFactor, 50, 99);
        GreedynessFactor = Inherit(GreedynessFactor, mother.GreedynessFactor, father.GreedynessFactor, 50, 99);
    }

    /// <summary>What he can do himself, without what he wears.</summary>
    public int GetAttribute(AttributeType attributeType) => attributeType switch
    {
        AttributeType.Economy => AttributeEconomy,
        AttributeType.Diplomacy => AttributeDiplomacy,
        AttributeType.Intrigue => AttributeIntrigue,
        AttributeType.War => AttributeWar,
        _ => AttributeLearning,
    };

    /// <summary>
    /// The result stays between 0 and MAX_ATTRIBUTE, and whatever goes beyond is lost: -3 on a
    /// value of 1 gives 0. An unknown type changes nothing.
    /// </summary>
    public void ChangeAttribute(AttributeType attributeType, int bonus)
    {
        switch (attributeType)
        {
            case AttributeType.Economy:
                AttributeEconomy = ClampAttribute(AttributeEconomy + bonus);
                break;
            case AttributeType.Diplomacy:
                AttributeDiplomacy = ClampAttribute(AttributeDiplomacy + bonus);
                break;
            case AttributeType.Intrigue:
                AttributeIntrigue = ClampAttribute(AttributeIntrigue + bonus);
                break;
            case AttributeType.War:
                AttributeWar = ClampAttribute(AttributeWar + bonus);
                break;
            case AttributeType.Learning:
                AttributeLearning = ClampAttribute(AttributeLearning + bonus);
                break;
        }
    }

    public void SetAllAttributesToValue(int newValue)
    {
        var value = ClampAttribute(newValue);
        AttributeEconomy = value;
        AttributeDiplomacy = value;
        AttributeIntrigue = value;
        AttributeWar = value;
        AttributeLearning = value;
    }

    /// <summary>
    /// Without an inventory the bonus is 0. The sum is not clamped, so items can lift it above
    /// MAX_ATTRIBUTE.
    /// </summary>
    public int GetTotalEconomyAttribute() => AttributeEconomy + (GetPlayerInventory()?.AttributeEconomyBonus ?? 0);

    public virtual int GetTotalDiplomacyAttribute() => AttributeDiplomacy + (GetPlayerInventory()?.AttributeDiplomacyBonus ?? 0);

    public virtual int GetTotalIntrigueAttribute() => AttributeIntrigue + (GetPlayerInventory()?.AttributeIntrigueBonus ?? 0);

    public virtual int GetTotalWarAttribute() => AttributeWar + (GetPlayerInventory()?.AttributeWarBonus ?? 0);

    public int GetTotalLearningAttribute() => AttributeLearning + (GetPlayerInventory()?.AttributeLearningBonus ?? 0);

    /// <summary>
    /// Age takes 1 from 46, 2 from 56 and 3 from 61. Nothing stops the result at 0: a total of 1
    /// without a skill bonus gives -2 at 61.
    /// </summary>
    public int GetWarAttributeForDuels() =>
        GetTotalWarAttribute()
        + VeyrandDynastySkillsEngine.Instance.GetBonusFromSkill(this, VeyrandDynastySkill.DynastySkillSubtype.WarDuel)
        - (Age > 60 ? 3 : Age > 55 ? 2 : Age > 45 ? 1 : 0);

    public int GetTotalAttributes() => AttributeEconomy + AttributeDiplomacy + AttributeIntrigue + AttributeWar + AttributeLearning;

    /// <summary>
    /// Whole division drops the rest: a total of 14 gives 2.
    /// </summary>
    public int GetAverageAttributeRating() => GetTotalAttributes() / 5;

    public void ChangeAggressiveness(int bonus) => AggressivenessFactor = Math.Clamp(AggressivenessFactor + bonus, 0, 100);

    public void ChangeGreedyness(int bonus) => GreedynessFactor = Math.Clamp(GreedynessFactor + bonus, 0, 100);

    /// <summary>
    /// The cast cuts off the fraction: a roll of 33 gives 0, 34 gives 1, 67 gives 2, and it takes
    /// 100 to reach 3.
    /// </summary>
    private static int DrawAttribute() => (int)(RandomExtension.RollD100() / 100f * 3f);

    private static int ClampAttribute(int value) => Math.Clamp(value, 0, MAX_ATTRIBUTE);

    /// <summary>
    /// A roll up to the chance takes the value of one parent, picked at random, never a mean of
    /// both.
    /// </summary>
    private static int Inherit(int own, int fromMother, int fromFather, int chance, int max)
    {
        if (RandomExtension.RollD100() > chance)
        {
            return own;
        }

        return Math.Min(max, RandomExtension.GetRandomBool() ? fromMother : fromFather);
    }

    /// <summary>
    /// Only the player's inventory is looked up; for everybody else null stands for no bonus.
    /// </summary>
    private NpcInventory GetPlayerInventory() => IsPlayer ? VeyrandArtefactsEngine.Instance.GetNpcInventory(Id, false) : null;
}
