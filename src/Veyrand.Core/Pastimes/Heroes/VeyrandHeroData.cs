/*
 * Keeps the progress of the school: its level, its unspent points and the ids of its unlocked
 * perks.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>The player's school of heroes.</summary>
[Stored]
public class VeyrandHeroData
{
    public int Level { get; set; }

    public int HeroSchoolPoints { get; set; }

    public List<string> ListSchoolUnlockedPerks { get; set; } = [];

    /// <summary>
    /// Checks nothing; VeyrandHeroEngine.UnlockPerk first makes sure that the perk is new and
    /// affordable.
    /// </summary>
    public void UnlockPerk(VeyrandHeroSchoolPerk perk)
    {
        ListSchoolUnlockedPerks.Add(perk.Id);
        HeroSchoolPoints -= perk.BonusValue;
    }

    public void OnHeroTrained()
    {
        if (Level < GetMaxLevel())
        {
            Level++;
            HeroSchoolPoints++;
        }
    }

    /// <summary>
    /// With 6 perks in the catalogue, the seventh trained hero brings neither a level nor a point.
    /// </summary>
    public int GetMaxLevel() => VeyrandHeroEngine.Instance.LegendMetadatas.ListHeroSchoolPerks.Count;
}
