/*
 * Models a partner of the athlete: job, traits, stage of the relationship and children. OnGameEnd
 * moves things along after a game: it shortens the wait for the next date and, for a married
 * couple, rolls for a pregnancy and sends the news through Write. IsExpectingChild then blocks
 * further rolls until NewChildArrives clears it and counts the child.
 */
using Newtonsoft.Json;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Careers;

/// <summary>Somebody whom the athlete dates or has married.</summary>
public class LegacyNpc : GenericNpc
{
    public const int TRAITS_COUNT = 3;
    public const int MAX_CHILDREN = 5;

    public string JobTitle;

    /// <summary>
    /// The constructor already fills this list, and Json.NET would by default add the loaded traits
    /// to it. Replace makes the saved list take its place.
    /// </summary>
    [JsonProperty(ObjectCreationHandling = ObjectCreationHandling.Replace)]
    public List<LegacyPersonalityTraits> ListLegacyTraits;

    public RelationshipState Relationship;
    public int DaysBeforeNextDate;
    public bool IsExpectingChild;
    public int ChildrenBorn;

    /// <summary>
    /// Rolls three traits and drops repeats, so a partner can have fewer than TRAITS_COUNT; code
    /// that reads the list shouldn't expect three.
    /// </summary>
    public LegacyNpc() => ListLegacyTraits =
        [
            .. Enumerable.Range(0, TRAITS_COUNT)
                .Select(_ => (LegacyPersonalityTraits)RandomExtension.NextInt(0, (int)LegacyPersonalityTraits.Playful))
                .Distinct(),
        ];

    public enum RelationshipState
    {
        Started = 0,
        AfterFirstDate = 1,
        AfterSecondDate = 2,
        MovedTogether = 3,
        ReadyToPropose = 4,
        Married = 5,
    }

    public enum LegacyPersonalityTraits
    {
        /// <summary>
        /// Values follow the order of the names, and Playful, the last, is the upper bound of the
        /// roll in the constructor. A trait put in the middle shifts the numbers after it, and one
        /// added behind Playful isn't drawn until that bound changes.
        /// </summary>
        Sad, Happy, Moody, Cheerful, Energetic, Lazy, Optimistic, Pessimistic, Outgoing, Introverted,
        Ambitious, Confident, Insecure, Reliable, Unreliable, Creative, Analytical, Adventurous, Cautious, Compassionate,
        Selfish, Empathetic, Stubborn, Flexible, Sociable, Reclusive, Generous, Thrifty, Patient, Impatient,
        Humble, Arrogant, Loyal, Disloyal, Independent, Dependent, Perfectionist, Carefree, Organized, Spontaneous,
        Reserved, Assertive, Passive, Competitive, Cooperative, Sensitive, Tough, Kind, Cruel, Understanding,
        Judgmental, Curious, Indifferent, Honest, Dishonest, Forgiving, Vengeful, Responsible, Irresponsible, Resourceful,
        Helpless, Humorous, Serious, Relaxed, Stressed, Trusting, Suspicious, Romantic, Rational, Emotional,
        Realistic, Idealistic, Practical, Dreamy, Thoughtful, Impulsive, Logical, Faithful, Playful,
    }

    public bool IsReadyForNextDate => DaysBeforeNextDate < 1;

    public void GenerateJob() => JobTitle = DataContainer.Instance.ProceduralTextEngine.ProceduralTextMetadata.ListCompleteJobs.GenerateText();

    public void OnGameEnd(LegacyMetadatas legacyMetadatas, IPostmanEngine postmanEngine)
    {
        DaysBeforeNextDate = Math.Max(0, DaysBeforeNextDate - 1);
        // The countdown above runs for every relationship, but the rest is for married partners
        // who aren't expecting and have fewer than five children.
        if (Relationship != RelationshipState.Married || IsExpectingChild || ChildrenBorn >= MAX_CHILDREN)
        {
            return;
        }

        // Both rolls must succeed. With odds of 30 the first has to be 30 or less; with 2 children
        // the second has to be at least 20, so each child makes another less likely.
        IsExpectingChild = RandomExtension.RollD100() <= legacyMetadatas.ProbabilityToBePregnant && RandomExtension.RollD100() >= ChildrenBorn * 10;
        if (IsExpectingChild)
        {
            Write(postmanEngine, legacyMetadatas.ListExpectingChildTitles, legacyMetadatas.ListExpectingChildMessages, childName: "");
        }
    }

    public void NewChildArrives()
    {
        IsExpectingChild = false;
        ChildrenBorn++;
    }

    /// <summary>
    /// Clears the wait, so a date is possible as soon as the season is over.
    /// </summary>
    public void OnSeasonEnd() => DaysBeforeNextDate = 0;

    /// <summary>
    /// Sends a message under the partner's first name. Title and text are looked up separately,
    /// with an empty text as the default, and CHILD in the text is replaced by the given name.
    /// </summary>
    internal void Write(IPostmanEngine postmanEngine, List<Translation> titles, List<Translation> messages, string childName) =>
        postmanEngine.SendGenericMessage(
            FirstName,
            Translation.GetTranslationFromListOrDefault("", titles),
            Translation.GetTranslationFromListOrDefault("", messages).Replace("CHILD", childName),
            BasePostmanEngine.LEGACY_FP_TAG,
            isNews: false);
}
