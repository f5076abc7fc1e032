/*
 * Defines a piece of dungeon equipment and rolls its damage. VeyrandDungeonCharacter stores the Id
 * and reads AttackBonus and the dice from its weapon slot, ArmorBonus from its armour slot.
 * RollDice is also used by monsters, so changing it alters both sides of a fight.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Pastimes;

/// <summary>A weapon or an armour found in dungeons.</summary>
public class VeyrandDungeonItemMetadata : IVeyrandTranslatable
{
    public string Id = RandomExtension.GenerateShortId();
    public TextAndTranslation NameAndTranslations;
    public Sprite Icon;
    public DungeonItemType Type;
    public VeyrandTournamentItemMetadata.ItemRarity Rarity;
    public TextAndTranslation DescriptionAndTranslations;
    public int AttackBonus;
    public int DamagesDiceRoll = 6;
    public int DamagesDiceCount = 1;
    public int DamagesBonus;
    public int ArmorBonus;

    public enum DungeonItemType
    {
        /// <summary>
        /// As the zero value this is also the default, so an item whose type was not set goes to
        /// the armour slot.
        /// </summary>
        Armor = 0,
        Sword = 1,
    }

    public bool IsArmor => Type == DungeonItemType.Armor;

    /// <summary>
    /// Adds up the separate rolls; a count of zero or less gives 0.
    /// </summary>
    public static int RollDice(int count, int sides)
    {
        var sum = 0;
        for (var i = 0; i < count; i++)
        {
            sum += RandomExtension.NextInt(1, sides);
        }

        return sum;
    }

    /// <summary>
    /// The bonus is added once, not per die: a bonus of 2 with rolls of 3 and 5 makes 10.
    /// </summary>
    public int GenerateBaseDamages() => DamagesBonus + RollDice(DamagesDiceCount, DamagesDiceRoll);

    public virtual string GetTranslatableKey() => Id;

    public virtual List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        new("NameAndTranslations", NameAndTranslations.Text, NameAndTranslations.ListTranslations),
        new("DescriptionAndTranslations", DescriptionAndTranslations.Text, DescriptionAndTranslations.ListTranslations),
    ];
}
