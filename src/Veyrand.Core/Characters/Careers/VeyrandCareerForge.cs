/*
 * Tracks a smith's energy, finished pieces and experience. OnItemCrafted turns the quality of a
 * piece into points, and AddXp hands them to the XP profile together with this object as its host.
 */
using Veyrand.Core.Pastimes;

namespace Veyrand.Core.Characters;

/// <summary>A smith's skill and strength.</summary>
public class VeyrandCareerForge : IXpHost
{
    public int ForgeEnergy { get; set; } = 100;

    public GenericXpProfile XpProfile { get; set; } = new();

    public int StatsForgedItems { get; set; }

    /// <summary>
    /// Counts from 1 where the profile counts from 0.
    /// </summary>
    public int ForgeLevel => XpProfile.CurrentLevel + 1;

    public int ForgeXp => XpProfile.Xp;

    /// <summary>
    /// Keeps energy within 0 to 100: 90 plus 25 gives 100, and 10 minus 30 gives 0.
    /// </summary>
    public void ChangeEnergy(int delta) => ForgeEnergy = Math.Clamp(ForgeEnergy + delta, 0, 100);

    /// <summary>Scores a finished piece: even a ruined one teaches something.</summary>
    public void OnItemCrafted(VeyrandForgeCraftedItem craftedItem)
    {
        var stars = craftedItem.GetQualityStars();
        if (stars < 1)
        {
            // Below one star, a total failure earns 3 points and another poor piece 1; neither
            // raises StatsForgedItems.
            AddXp(craftedItem.IsTotalFailure ? 3 : 1);
            return;
        }

        StatsForgedItems++;
        // Three stars with superior quality earn 5 points.
        AddXp(stars + (craftedItem.IsSuperiorQuality ? 2 : 0));
    }

    public void AddXp(int xp) => XpProfile.AddXp(this, xp);

    public virtual int[] GetXpRanks() => VeyrandForgeEngine.Instance.VeyrandForgeMetadatas.XpProfileRanks;

    public virtual int GetMaxLevel() => GetXpRanks().Length;

    public virtual bool CanAutoLevel() => true;

    public int GetXpForCurrentLevel() => XpProfile.GetXpForLevel(GetXpRanks(), XpProfile.CurrentLevel);

    public int GetXpForNextLevel() => XpProfile.GetXpForNextLevel(GetXpRanks(), XpProfile.CurrentLevel);

    /// <summary>
    /// With five ranks, the top is reached at CurrentLevel 4.
    /// </summary>
    public bool HasReachedMaxLevel() => XpProfile.CurrentLevel + 1 >= GetXpRanks().Length;
}
