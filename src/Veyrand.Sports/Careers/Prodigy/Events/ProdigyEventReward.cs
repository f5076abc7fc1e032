/*
 * Holds one effect of a choice and applies it to the prodigy. ApplyTo picks the character's method
 * from Type and passes it the whole part of Value, leaving the limits to that method.
 */
using System.Globalization;

namespace Veyrand.Sports.Careers;

/// <summary>One effect of the prodigy's choice.</summary>
public class ProdigyEventReward
{
    public RewardType Type;
    public float Value;
    public string NewTrait;

    public enum RewardType
    {
        ProdigyPoints = 0,
        SkillPoints = 1,
        Trait = 2,
        Popularity = 3,
        LevelSkill = 4,
        LevelMorale = 5,
        LevelConfidence = 6,
        LoveLevel = 7,
    }

    /// <summary>
    /// A negative number brings its own minus sign, so only zero and above need the plus.
    /// </summary>
    public string GetFormattedReward() => (Value >= 0 ? "+" : "") + Value.ToString(CultureInfo.InvariantCulture);

    internal void ApplyTo(ProdigyCharacter character)
    {
        // Trait adds NewTrait and ignores the number; LevelConfidence is handled by the last arm.
        Action<int> change = Type switch
        {
            RewardType.ProdigyPoints => character.AddProdigyPoints,
            RewardType.SkillPoints => character.AddSkillPoints,
            RewardType.Trait => _ => character.ListPersonalityTraits.Add(NewTrait),
            RewardType.Popularity => character.AddPopularity,
            RewardType.LevelSkill => character.ChangeSkillsLevel,
            RewardType.LevelMorale => character.ChangeMoraleLevel,
            RewardType.LoveLevel => character.AddLoveLevel,
            _ => character.ChangeConfidenceLevel,
        };
        // The cast cuts towards zero, so 2.7 counts as 2 and -0.5 as 0.
        change((int)Value);
    }
}
