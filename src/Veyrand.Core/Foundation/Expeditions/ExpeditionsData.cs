/*
 * Carries the numbers and lists that describe expeditions, with look-ups by id for stories,
 * artefacts and skills. It applies none of the prices or chances itself; it only hands them out.
 * Through IVeyrandTranslatableContainer it also offers the stories and skills for translation.
 */
namespace Veyrand.Core;

/// <summary>The catalogue of journeys: prices, morale, delays, captains, ships, stories and skills.</summary>
[Catalogue("expeditions")]
public class ExpeditionsData : IVeyrandTranslatableContainer
{
    public string CuratorName;
    public int AvailableExpeditions;
    public int ProbabilityToHaveEasyOrHardDifficulty;
    public int ProbabilityToHaveArtefactFragment;
    public int MinGuildHallLevelForSecondExpedition;
    public List<string> ListExpeditionNames = [];
    /// <summary>
    /// Medium and high budgets each have a morale bonus beside their price; the low budget has only
    /// a price.
    /// </summary>
    public int BaseMorale;
    public int ExpeditionLowBudgetPrice;
    public int ExpeditionMediumBudgetMoraleBonus;
    public int ExpeditionMediumBudgetPrice;
    public int ExpeditionHighBudgetMoraleBonus;
    public int ExpeditionHighBudgetPrice;
    public int ResupplyMoraleBonus;
    public int ResupplyMoralePrice;
    public int EasyDifficultyStoriesCount;
    public int RegularDifficultyStoriesCount;
    public int HardDifficultyStoriesCount;
    public int EasyDifficultySuccessModifier;
    public int HardDifficultySuccessModifier;
    public int MinDelayBetweenStories;
    public int MaxDelayBetweenStories;
    public List<ExpeditionStory> ListStories = [];
    public int AvailableArcheologists;
    public int RefreshCrewCandidatesPrice;
    /// <summary>
    /// Stands unless the data sets another value; numbers without an initial value start at 0.
    /// </summary>
    public int StartingAgeCaptain = 20;
    public int DeathStartAgeCaptain = 40;
    public int ProbabilityToHaveCustomAvatar;
    public string[] ListCaptainMaleAvatars = [];
    public string[] ListCaptainFemaleAvatars = [];
    public int RewardGoldEasyExpedition;
    public int RewardGoldMediumExpedition;
    public int RewardGoldHardExpedition;
    public List<Sports.ExpeditionArtefact> ListArtefacts = [];
    public int MaxExposedArtefacts;
    /// <summary>
    /// One number for each rarity; they are not normalised here, so changing one leaves the other
    /// four as they are.
    /// </summary>
    public int ProbabilityDropCommon;
    public int ProbabilityDropUncommon;
    public int ProbabilityDropRare;
    public int ProbabilityDropEpic;
    public int ProbabilityDropLumenor;
    public int ShipsPoolSize = 3;
    public int[] ShipsPricesPerLevel = [];
    public int ProbabilityBudgetFlavorText;
    public List<string> ListHighBudgetFlavorMessages = [];
    public List<string> ListLowBudgetFlavorMessages = [];
    public List<VeyrandExpeditionSkillMetadata> ListExpeditionSkills = [];

    /// <summary>
    /// Searches from the front with an exact, case-sensitive match: the first of two equal ids
    /// wins, and an unknown id gives null.
    /// </summary>
    public ExpeditionStory GetStoryById(string id) => ListStories.Find(story => story.Id == id);

    public Sports.ExpeditionArtefact GetArtefactById(string id) => ListArtefacts.Find(artefact => artefact.Id == id);

    /// <summary>
    /// Also answers null when the list itself is null.
    /// </summary>
    public VeyrandExpeditionSkillMetadata GetExpeditionSkillById(string id) => ListExpeditionSkills?.Find(skill => skill.Id == id);

    /// <summary>
    /// A fixed text, so renaming the class does not change the key.
    /// </summary>
    public string GetTranslatableContainerKey() => "ExpeditionsData";

    /// <summary>
    /// Builds a new list on each call. The names are plain texts, so another translatable list has
    /// to be added here by hand.
    /// </summary>
    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
    [
        new("ListStories", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListStories)),
        new("ListExpeditionSkills", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListExpeditionSkills)),
    ];
}
