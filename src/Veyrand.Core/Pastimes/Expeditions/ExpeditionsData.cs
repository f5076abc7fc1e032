/*
 * Holds the settings and content from which journeys are made. Expedition takes its waits, number
 * of stories, odds of an artefact fragment and gold reward from here, and draws its stories from
 * ListStories. Since a journey keeps story ids, GetStoryById is the way back from a journey to its
 * texts. The lookups walk their lists and give the first match or null.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>The catalogue of journeys: prices, morale, delays, captains, ships, stories and skills.</summary>
[Catalogue("expeditions")]
public class ExpeditionsData : IVeyrandTranslatableContainer
{
    public string CuratorName;
    [MustBeSet]
    public int AvailableExpeditions;
    [MustBeSet, Percent]
    public int ProbabilityToHaveEasyOrHardDifficulty;
    /// <summary>
    /// Expedition adds 1 for a regular and 2 for a hard journey before comparing it with the roll.
    /// </summary>
    [MustBeSet, Percent]
    public int ProbabilityToHaveArtefactFragment;
    [MustBeSet]
    public int MinGuildHallLevelForSecondExpedition;
    public List<string> ListExpeditionNames = [];
    [MustBeSet]
    public int BaseMorale;
    [MustBeSet]
    public int ExpeditionLowBudgetPrice;
    [MustBeSet]
    public int ExpeditionMediumBudgetMoraleBonus;
    [MustBeSet]
    public int ExpeditionMediumBudgetPrice;
    [MustBeSet]
    public int ExpeditionHighBudgetMoraleBonus;
    [MustBeSet]
    public int ExpeditionHighBudgetPrice;
    [MustBeSet]
    public int ResupplyMoraleBonus;
    [MustBeSet]
    public int ResupplyMoralePrice;
    /// <summary>
    /// The three counts are upper limits: when fewer stories fit the type and theme, the journey is
    /// shorter. One wait is drawn at the start and one after each story, so a higher count also
    /// lengthens the journey.
    /// </summary>
    [MustBeSet]
    public int EasyDifficultyStoriesCount;
    [MustBeSet]
    public int RegularDifficultyStoriesCount;
    [MustBeSet]
    public int HardDifficultyStoriesCount;
    public int EasyDifficultySuccessModifier;
    public int HardDifficultySuccessModifier;
    /// <summary>
    /// With MaxDelayBetweenStories this bounds every wait a journey draws, in days, so it should
    /// not be the larger of the two.
    /// </summary>
    [MustBeSet]
    public int MinDelayBetweenStories;
    [MustBeSet]
    public int MaxDelayBetweenStories;
    /// <summary>
    /// Include enough generic stories with the Mediterranean theme, since these fit every journey
    /// and fill up rare combinations of type and theme.
    /// </summary>
    [MustBeSet]
    public List<ExpeditionStory> ListStories = [];
    [MustBeSet]
    public int AvailableArcheologists;
    public int RefreshCrewCandidatesPrice;
    [MustBeSet]
    public int StartingAgeCaptain = 20;
    [MustBeSet]
    public int DeathStartAgeCaptain = 40;
    [Percent]
    public int ProbabilityToHaveCustomAvatar;
    public string[] ListCaptainMaleAvatars = [];
    public string[] ListCaptainFemaleAvatars = [];
    /// <summary>
    /// The three gold rewards are chosen by difficulty alone; morale and the number of stories do
    /// not change them.
    /// </summary>
    [MustBeSet]
    public int RewardGoldEasyExpedition;
    [MustBeSet]
    public int RewardGoldMediumExpedition;
    [MustBeSet]
    public int RewardGoldHardExpedition;
    public int MaxExposedArtefacts;
    public int ProbabilityDropCommon;
    public int ProbabilityDropUncommon;
    public int ProbabilityDropRare;
    public int ProbabilityDropEpic;
    public int ProbabilityDropLumenor;
    [MustBeSet]
    public int ShipsPoolSize = 3;
    [MustBeSet]
    public int[] ShipsPricesPerLevel = [];
    public int ProbabilityBudgetFlavorText;
    public List<string> ListHighBudgetFlavorMessages = [];
    public List<string> ListLowBudgetFlavorMessages = [];
    [MustBeSet]
    public List<VeyrandExpeditionSkillMetadata> ListExpeditionSkills = [];

    /// <summary>
    /// Gives null for a story that has left the catalogue, which a journey begun earlier may still
    /// name.
    /// </summary>
    public ExpeditionStory GetStoryById(string id) => ListStories.Find(story => story.Id == id);

    /// <summary>
    /// Unlike the story lookup, this accepts a missing list and then gives null.
    /// </summary>
    public VeyrandExpeditionSkillMetadata GetExpeditionSkillById(string id) => ListExpeditionSkills?.Find(skill => skill.Id == id);

    public string GetTranslatableContainerKey() => "ExpeditionsData";

    /// <summary>
    /// Pairs each list with the name it is known by in translations. Plain texts kept here, such as
    /// ListExpeditionNames and the flavour messages, are not part of it.
    /// </summary>
    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
    [
        new("ListStories", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListStories)),
        new("ListExpeditionSkills", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListExpeditionSkills)),
    ];
}
