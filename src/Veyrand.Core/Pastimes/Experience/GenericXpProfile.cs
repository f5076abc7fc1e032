/*
 * Collects experience for a host and raises its level as far as the experience allows. The host
 * supplies the ranks, and the virtual methods pass them to XpHelper, so a subclass can change the
 * rules without touching the loop. Both AddXp and TriggerLevelUp end in CheckForLevelUp.
 */
namespace Veyrand.Core.Pastimes;

/// <summary>Experience and level of one host; the level counts from 0.</summary>
public class GenericXpProfile : IXpProfile
{
    public int CurrentLevel { get; set; }

    public int Xp { get; set; }

    public virtual void AddXp(IXpHost host, int xp)
    {
        // At the highest level further experience is dropped, not saved up.
        if (HasReachedMaxLevel(host))
        {
            return;
        }

        Xp += xp;
        CheckForLevelUp(host, isTrigger: false);
    }

    public void TriggerLevelUp(IXpHost host) => CheckForLevelUp(host, isTrigger: true);

    public virtual bool HasReachedMaxLevel(int[] ranks, int currentLevel) => XpHelper.HasReachedMaxLevel(ranks, currentLevel);

    public virtual int GetXpForNextLevel(int[] ranks, int currentLevel) => XpHelper.GetXpForNextLevel(ranks, currentLevel);

    public virtual int GetXpForLevel(int[] ranks, int level) => XpHelper.GetXpForLevel(ranks, level);

    public virtual bool IsUsingAutoLevels() => false;

    public virtual int GetBaseValueForAutoLevels() => 0;

    public virtual float GetCoeffForAutoLevels() => 0f;

    public bool HasReachedMaxLevel(IXpHost host) => HasReachedMaxLevel(host.GetXpRanks(), CurrentLevel);

    public int GetXpForNextLevel(IXpHost host) => GetXpForNextLevel(host.GetXpRanks(), CurrentLevel);

    public int GetXpForLevel(IXpHost host) => GetXpForLevel(host, CurrentLevel);

    public int GetXpForLevel(int[] ranks) => GetXpForLevel(ranks, CurrentLevel);

    public int GetXpForLevel(IXpHost host, int level) => GetXpForLevel(host.GetXpRanks(), level);

    private void CheckForLevelUp(IXpHost host, bool isTrigger)
    {
        // A host that does not level by itself only gathers Xp here, until TriggerLevelUp is
        // called.
        if (!isTrigger && !host.CanAutoLevel())
        {
            return;
        }

        // One gain can bring several levels: with thresholds of 100 and 250, an Xp of 300 passes
        // both. Xp is not reduced on the way.
        while (!HasReachedMaxLevel(host) && Xp >= GetXpForNextLevel(host))
        {
            CurrentLevel++;
        }
    }
}
