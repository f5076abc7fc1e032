/*
 * Defines what a challenge is made from; ChallengesEngine and BountyEngine take recipes from
 * ChallengeModels and turn them into running Challenge objects. Type says which kind of deed
 * counts, and the subtype fields narrow it for some types. For pledges, the two reward lists are
 * applied when the promise is kept or broken. Texts are looked up in the translation lists when
 * they are asked for, so they follow the language.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Goals;

/// <summary>The recipe of a challenge: its texts, its target and what fulfils it.</summary>
public class ChallengeModel : IVeyrandTranslatable
{
    /// <summary>
    /// The bounty board stores this id, so a recipe whose id changes disappears from boards already
    /// saved.
    /// </summary>
    public string Id = RandomExtension.GenerateShortId();
    [MustBeSet]
    public string Title;
    [MustBeSet]
    public string Description;
    [MustBeSet]
    public string Hint;
    [MustBeSet]
    public Sprite Sprite;
    /// <summary>
    /// A recipe that names no type counts as VICTORIA, and so belongs to one game.
    /// </summary>
    public ChallengeType Type = ChallengeType.VICTORIA;
    public StarterChallengeType StarterType;
    public VictoriaSubType Subtype;
    /// <summary>
    /// Defaults to GiveTitle for every recipe, so it says nothing unless Type is PLEDGE; the lookup
    /// by subtype checks both.
    /// </summary>
    public PledgeSubType PledgeSubtype;
    public float XFactor;
    [MustBeSet]
    public float XMinValue;
    [MustBeSet]
    public float XMaxValue;
    /// <summary>
    /// True unless the recipe says otherwise, which makes it a candidate for the bounty board.
    /// </summary>
    public bool IsDaily = true;
    public bool IsWeekly = true;
    public int StarterId = -1;
    public bool IsEndOfTutorial;
    public int[] UnlockedChallengeId = [];
    public string TutorialVideoLink;
    /// <summary>
    /// Applied one after another by FinishPledge when the promise is kept; their labels are
    /// composed before that.
    /// </summary>
    public List<VeyrandTriggerEvent.ChoiceReward> ListSuccessRewards = [];
    /// <summary>
    /// The price of a broken promise, applied in the same way as the rewards.
    /// </summary>
    public List<VeyrandTriggerEvent.ChoiceReward> ListFailureRewards = [];
    public List<Translation> ListTitleTranslations = [];
    public List<Translation> ListDescriptionTranslations = [];
    public List<Translation> ListHintTranslations = [];

    /// <summary>
    /// CHALLENGE_ACCOMPLISHED is kept off the bounty board. STARTER, VICTORIA and PLEDGE belong to
    /// a single game, see IsSaveSpecific.
    /// </summary>
    public enum ChallengeType
    {
        STARTER = 0,
        CHALLENGE_ACCOMPLISHED = 1,
        VICTORIA = 2,
        PLOT_SUCCESS = 3,
        MATCHMAKING = 4,
        ARMY_TRAINING = 5,
        ARMY_PERKS = 6,
        BATTLES = 7,
        PLAY_X_YEARS = 8,
        PLEDGE = 9,
        BANQUET = 10,
        BALL = 11,
        TOURNAMENT = 12,
        BUY_GIFT = 13,
    }

    public enum StarterChallengeType
    {
        IMPROVE_OPINION = 0,
        BUILDING = 1,
        RESEARCH = 2,
        ADVISOR = 3,
        PLOT = 4,
        LAW = 5,
        CASUS_BELLI = 6,
        WAR = 7,
        PAUSE_PLAY = 8,
        OPEN_PROVINCE = 9,
        HELP = 10,
        ARMY_BUILDING = 11,
    }

    public enum VictoriaSubType
    {
        EXPEDITIONS = 0,
        BANQUET = 1,
        ARMY_TRAINING = 2,
        GEMS = 3,
        MARRIAGE = 4,
        CHILD = 5,
        RENAME_CHARACTER = 6,
        NPC_PORTRAIT = 7,
        JOIN_BATTLE = 8,
    }

    /// <summary>
    /// The numbers also index the texts for promises of the dead: GiftGiven = 3 takes the fourth. A
    /// new value needs a text there and a recipe of its own, as CreatePledge does nothing without a
    /// recipe.
    /// </summary>
    public enum PledgeSubType
    {
        GiveTitle = 0,
        AdvisorNamed = 1,
        CountyBuild = 2,
        GiftGiven = 3,
        CharacterDies = 4,
    }

    public bool HasVideo => !string.IsNullOrEmpty(TutorialVideoLink);

    public string GetTitle() => Translation.GetTranslationFromListOrDefault(Title, ListTitleTranslations);

    /// <summary>The description with the number that is to be reached, in the language of the moment.</summary>
    public string Describe(int target) => (GetDescription() ?? "").Replace(" X ", $" {target} ", StringComparison.Ordinal);

    /// <summary>
    /// Leaves the placeholder X in the text; Describe fills it in. With a target of 5, "Win X
    /// battles" becomes "Win 5 battles", but an X at the very start or end, or beside a punctuation
    /// mark, stays, since the spaces on both sides are part of the match.
    /// </summary>
    public string GetDescription() => Translation.GetTranslationFromListOrDefault(Description, ListDescriptionTranslations);

    public string GetHint() => Translation.GetTranslationFromListOrDefault(Hint, ListHintTranslations);

    /// <summary>True when the challenge belongs to one game; the others are shared by all games.</summary>
    public bool IsSaveSpecific() => Type is ChallengeType.STARTER or ChallengeType.VICTORIA or ChallengeType.PLEDGE;

    /// <summary>
    /// Decided by the type alone: starter challenges give 0, the others 10.
    /// </summary>
    public int GetReward(int x) => Type == ChallengeType.STARTER ? 0 : 10;

    public string GetTranslatableKey() => Id;

    /// <summary>
    /// Pairs each text with the list that holds its translations; a new translatable text has to be
    /// added here too.
    /// </summary>
    public List<VeyrandTranslationEntityList> GetListOfTextAndTranslations() =>
    [
        new("Title", Title, ListTitleTranslations),
        new("Description", Description, ListDescriptionTranslations),
        new("Hint", Hint, ListHintTranslations),
    ];
}
