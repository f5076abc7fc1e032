/*
 * Describes a shop item by its type, rarity, look and four skill bonuses.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Sports.Careers;

/// <summary>A piece of kit from the prodigy's shop; one of each type can be worn.</summary>
public class ProdigyEquipment
{
    /// <summary>
    /// ProdigyMetadata.GetEquipmentById finds an item by this id, and InitialItemId refers to it.
    /// </summary>
    public string Id = RandomExtension.GenerateId();

    [MustBeSet]
    public string Name;

    public bool IsEnabled = true;
    public bool IsForPitchers = true;
    public bool IsForBatters = true;
    public EquipmentType Type;
    /// <summary>
    /// Selects the item's colour in ProdigyMetadata.GetItemColor, while Type selects its sprite.
    /// </summary>
    public EquipmentRarity Rarity;
    public int Skill1Bonus;
    public int Skill2Bonus;
    public int Skill3Bonus;
    public int Skill4Bonus;
    public Sprite Decoration;
    public Rgba ItemColor;
    public Rgba DecorationColor;

    public enum EquipmentType
    {
        GLOVE = 0,
        BAT = 1,
        HAT = 2,
    }

    public enum EquipmentRarity
    {
        COMMON = 0,
        UNCOMMON = 1,
        RARE = 2,
        EPIC = 3,
        LEGENDARY = 4,
    }
}
