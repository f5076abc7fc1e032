/*
 * Describes a kind of monster, from which VeyrandDungeonMonster copies its fighting values. The
 * defaults make a complete weak monster, so an entry needs to give just what differs.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Pastimes;

/// <summary>A kind of monster that lives in dungeons.</summary>
public class VeyrandDungeonMonsterMetadata : IVeyrandTranslatable
{
    public string Id = RandomExtension.GenerateShortId();
    public TextAndTranslation NameAndTranslations;
    public Sprite Icon;
    public string RemoteAvatarUrl;
    public int Level = 1;
    public int Health = 10;
    public int Attack;
    /// <summary>
    /// Added to a base of 10, so at 0 an attack total of 10 or more hits.
    /// </summary>
    public int ArmorBonus;
    public int DamagesDiceCount = 1;
    public int DamagesDiceRoll = 6;
    public int DamagesBonus;
    public int InitiativeBonus;
    public int FpDifficulty = 1;

    /// <summary>
    /// Keyed by Id, so a monster can be renamed without changing the key.
    /// </summary>
    public virtual string GetTranslatableKey() => Id;

    public virtual List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
        [new("NameAndTranslations", NameAndTranslations.Text, NameAndTranslations.ListTranslations)];
}
