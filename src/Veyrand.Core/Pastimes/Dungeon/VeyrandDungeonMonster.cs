/*
 * Puts a catalogue monster into a fight with its own health. The constructor copies the numbers,
 * so two monsters of one kind are wounded separately and later changes to the catalogue do not
 * reach a fight under way. The overrides use these copied numbers in place of attributes and worn
 * items.
 */
using Veyrand.Core.Platform;

namespace Veyrand.Core.Pastimes;

/// <summary>A monster of a dungeon.</summary>
public class VeyrandDungeonMonster : VeyrandDungeonCharacter
{
    public string MonsterMetadataId { get; set; }

    public int ArmorBonus { get; set; }

    public int DamagesDiceCount { get; set; }

    public int DamagesDiceRoll { get; set; }

    public int DamagesBonus { get; set; }

    public int InitiativeBonus { get; set; }

    public VeyrandDungeonMonster(VeyrandDungeonMonsterMetadata metadata)
    {
        MonsterMetadataId = metadata.Id;
        // The name is fixed as plain text here and is not looked up again.
        Name = metadata.NameAndTranslations.GetText();
        Level = metadata.Level;
        TotalHealth = CurrentHealth = metadata.Health;
        Attack = metadata.Attack;
        ArmorBonus = metadata.ArmorBonus;
        DamagesDiceCount = metadata.DamagesDiceCount;
        DamagesDiceRoll = metadata.DamagesDiceRoll;
        DamagesBonus = metadata.DamagesBonus;
        InitiativeBonus = metadata.InitiativeBonus;
    }

    /// <summary>
    /// Leaves out Strength and the weapon slot, so an item attached to a monster changes nothing.
    /// </summary>
    public override int GetAttack() => Attack;

    public override int GetDefense() => ArmorBonus + 10;

    public override int RollDamages() => DamagesBonus + VeyrandDungeonItemMetadata.RollDice(DamagesDiceCount, DamagesDiceRoll);

    public override int GetInitiativeBonus() => InitiativeBonus;

    /// <summary>
    /// Pictures are not copied but looked up by id, so the kind must still be in the catalogue when
    /// they are asked for.
    /// </summary>
    public VeyrandDungeonMonsterMetadata GetMonsterMetadata() => VeyrandDungeonEngine.Instance.DungeonMetadatas.GetMonsterById(MonsterMetadataId);

    public Sprite GetAvatarSprite() => GetMonsterMetadata().Icon;

    public string GetRemoteAvatar() => GetMonsterMetadata().RemoteAvatarUrl;
}
