/*
 * Tests one requirement of an event against the prodigy's current state. Type decides which of
 * Value, PreviousEventId and RequiredTrait is read, and an event needs all its conditions to hold.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Careers;

/// <summary>Something that must be true of the prodigy for an event to happen.</summary>
public class ProdigyRandomEventCondition
{
    public ConditionType Type;
    /// <summary>
    /// Limits are inclusive, so MIN_LEVEL with 1 admits level 1. MAX_LEVEL is the one upper limit.
    /// </summary>
    public float Value;

    [RefersTo(typeof(ProdigyRandomEvent))]
    public string PreviousEventId;

    /// <summary>
    /// Read only for TRAIT, and matched exactly against the prodigy's traits.
    /// </summary>
    public string RequiredTrait;

    public enum ConditionType
    {
        MAX_LEVEL = 0,
        MIN_LEVEL = 1,
        POPULARITY = 2,
        LEVEL_SKILL = 3,
        LEVEL_MORALE = 4,
        LEVEL_CONFIDENCE = 5,
        PREVIOUS_EVENT = 6,
        TRAIT = 7,
        LOVE_MIN_LEVEL = 8,
        NO_LOVE = 9,
    }

    /// <summary>
    /// NO_LOVE ignores Value and asks for a love level of exactly 0; an unlisted type always holds.
    /// </summary>
    internal bool HoldsFor(ProdigyCharacter character) => Type switch
    {
        ConditionType.MAX_LEVEL => character.Level <= Value,
        ConditionType.MIN_LEVEL => character.Level >= Value,
        ConditionType.POPULARITY => character.Popularity >= Value,
        ConditionType.LEVEL_SKILL => character.LevelSkills >= Value,
        ConditionType.LEVEL_MORALE => character.LevelMorale >= Value,
        ConditionType.LEVEL_CONFIDENCE => character.LevelConfidence >= Value,
        ConditionType.PREVIOUS_EVENT => character.ListPreviousEventsId.Contains(PreviousEventId),
        ConditionType.TRAIT => character.ListPersonalityTraits.Contains(RequiredTrait),
        ConditionType.LOVE_MIN_LEVEL => character.LoveLevel >= Value,
        ConditionType.NO_LOVE => character.LoveLevel == 0,
        _ => true,
    };
}
