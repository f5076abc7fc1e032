/*
 * Describes an event with its conditions, texts and choices, and judges whether it can happen to a
 * given prodigy. ProdigyEventsMetadatas filters by CanHappenTo, then works on a Copy that carries
 * its own State.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Sports.Common;
using ConditionType = Veyrand.Sports.Careers.ProdigyRandomEventCondition.ConditionType;

namespace Veyrand.Sports.Careers;

/// <summary>A scene from the prodigy's youth, with its choices.</summary>
public class ProdigyRandomEvent
{
    public string Id = RandomExtension.GenerateId();

    [MustBeSet]
    public string Title;

    public bool IsUnique;
    public int Weight = 1;
    public bool ForPitchersOnly;
    public bool ForBattersOnly;
    public List<ProdigyRandomEventCondition> ListConditions = [];

    [MustBeSet]
    public string Text;

    [MustBeSet]
    public List<ProdigyRandomEventChoice> ListChoices = [];

    public Sprite Portrait;
    public ProdigyRandomEventState State;

    /// <summary>
    /// One sign is enough: a love condition, a love reward, or GIRLFRIEND in the main text, a
    /// choice or its consequence.
    /// </summary>
    private bool IsLoveStory =>
        ListConditions.Exists(condition => condition.Type is ConditionType.LOVE_MIN_LEVEL or ConditionType.NO_LOVE)
        || ListChoices.SelectMany(choice => choice.ListRewards).Any(reward => reward.Type == ProdigyEventReward.RewardType.LoveLevel)
        || ListChoices.SelectMany(choice => new[] { choice.Text, choice.Consequence }).Append(Text).Any(text => text?.Contains("GIRLFRIEND") == true);

    /// <summary>
    /// Love stories wait until the prodigy is an adult. A unique event happens once, and other
    /// events may return, but not twice running.
    /// </summary>
    internal bool CanHappenTo(ProdigyCharacter character) =>
        (!ForPitchersOnly || ForBattersOnly)
        && (LoveRule.IsAdult(character.Age) || !IsLoveStory)
        && ListConditions.TrueForAll(condition => condition.HoldsFor(character))
        && !(IsUnique && character.ListPreviousEventsId.Contains(Id))
        && character.ListPreviousEventsId.LastOrDefault() != Id;

    /// <summary>
    /// A shallow copy: State can be set separately, but the lists of conditions and choices are
    /// shared and must not be changed through it.
    /// </summary>
    internal ProdigyRandomEvent Copy() => (ProdigyRandomEvent)MemberwiseClone();
}
