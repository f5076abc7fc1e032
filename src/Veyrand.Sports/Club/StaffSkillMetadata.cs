/*
 * Turns the level of a learned skill into its description and its price. A null skill stands for
 * one not learned yet: the description then previews level 1, while the price is that of the first
 * level.
 */
using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Sports.Club;

/// <summary>Something that a coach or a scout can learn, level by level.</summary>
public abstract class StaffSkillMetadata
{
    public string Id = RandomExtension.GenerateShortId();
    [MustBeSet]
    public string Name;
    [MustBeSet]
    public string Description;
    public Sprite Icon;
    public int MinCoachLevel;
    [MustBeSet]
    public int PricePerLevel;
    public int MaxLevel = 5;
    public int EffectPerLevel = 1;

    /// <summary>
    /// Each capital X in the text becomes the total effect, so the letter can serve no other
    /// purpose there. At level 3 with 2 per level it reads 6; levels above MaxLevel add nothing.
    /// </summary>
    public string GetDescription(MinorCoachSkill skill) =>
        Description.Replace("X", (Math.Min(skill?.Level ?? 1, MaxLevel) * EffectPerLevel).ToString(CultureInfo.InvariantCulture));

    /// <summary>
    /// This is the cost of the next level: at 100 per level, a skill at level 2 costs 300 to raise.
    /// </summary>
    public int GetPrice(MinorCoachSkill skill) => PricePerLevel * ((skill?.Level ?? 0) + 1);
}
