/*
 * Holds the numbers a fighter brings to a dungeon and turns them into attack, defence, damage and
 * initiative. VeyrandDungeonFight reads the virtual methods, so a subclass can replace the
 * formulas without changing the fight. Worn items are kept as ids and looked up through
 * VeyrandDungeonEngine.Instance whenever a value is needed, so the engine's catalogue must be set
 * before an equipped fighter is asked for one.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>A fighter in a dungeon.</summary>
public abstract class VeyrandDungeonCharacter : GenericNpc
{
    public int Level { get; set; } = 1;

    public int Attack { get; set; }

    public int TotalHealth { get; set; }

    public int CurrentHealth { get; set; }

    public int Strength { get; set; }

    public int Dexterity { get; set; }

    public int Constitution { get; set; }

    public int Intelligence { get; set; }

    public int Charisma { get; set; }

    public string AttachedWeaponItemId { get; set; }

    public string AttachedArmorItemId { get; set; }

    /// <summary>
    /// Health is not floored, so it can go below zero; a fighter on exactly 0 is dead.
    /// </summary>
    public bool IsDead => CurrentHealth < 1;

    public override string GetAvatar() => Avatar;

    /// <summary>
    /// The sign is dropped, so a negative amount wounds as well and this method cannot heal.
    /// </summary>
    public void ReceiveDamages(int damages) => CurrentHealth -= Math.Abs(damages);

    /// <summary>
    /// There is one slot per kind: a new item replaces the id in its slot, and whatever is not
    /// armour goes to the weapon slot.
    /// </summary>
    public void AttachItem(VeyrandDungeonItemMetadata itemMetadata)
    {
        if (itemMetadata.IsArmor)
        {
            AttachedArmorItemId = itemMetadata.Id;
        }
        else
        {
            AttachedWeaponItemId = itemMetadata.Id;
        }
    }

    public VeyrandDungeonItemMetadata GetWeaponMetadata() => GetItem(AttachedWeaponItemId);

    public VeyrandDungeonItemMetadata GetArmorMetadata() => GetItem(AttachedArmorItemId);

    /// <summary>
    /// With Strength 3, Attack 1 and a weapon bonus of 2 this gives 6; an empty slot or an unknown
    /// id adds 0.
    /// </summary>
    public virtual int GetAttack() => Strength + Attack + (GetWeaponMetadata()?.AttackBonus ?? 0);

    public virtual int GetDefense() => Dexterity + (GetArmorMetadata()?.ArmorBonus ?? 0) + 10;

    public virtual int RollDamages() => (GetWeaponMetadata()?.GenerateBaseDamages() ?? RandomExtension.NextInt(1, 4)) + Strength;

    public virtual bool IsNpc() => false;

    public virtual int GetInitiativeBonus() => Dexterity;

    /// <summary>
    /// An empty slot and an id missing from the catalogue both give null, which the callers turn
    /// into their bare-handed or unarmoured values.
    /// </summary>
    private static VeyrandDungeonItemMetadata GetItem(string id) =>
        string.IsNullOrEmpty(id) ? null : VeyrandDungeonEngine.Instance.DungeonMetadatas.GetItemById(id);
}
