/*
 * Keeps the settings of a scenario as plain fields: texts, years, rules, changes to the map and
 * ways to win. The constructor gives a new scenario an id, default years and empty lists.
 * ScenarioConfig copies the id, both years and the tutorial flag when it is built from a scenario,
 * so changing those fields here afterwards does not reach that config.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Simulation;

/// <summary>A scenario: when and where a game starts, under which rules, and what wins it.</summary>
public partial class ScenarioMetadata : IVeyrandTranslatable
{
    public enum ScenarioDifficulty
    {
        Easy = 0,
        Regular = 1,
        Hard = 2,
    }

    public enum ScenarioCategory
    {
        Historical = 0,
        Thematic = 1,
        Fun = 2,
    }

    /// <summary>
    /// Also serves as the key for translations through GetTranslatableKey, so a changed id changes
    /// that key.
    /// </summary>
    public string Id;

    [MustBeSet]
    public string Name;

    /// <summary>
    /// The constructor leaves this and Category alone, so a new scenario starts with the members
    /// numbered 0, Easy and Historical.
    /// </summary>
    public ScenarioDifficulty Difficulty;
    public ScenarioCategory Category;
    public bool IsEnabled;
    public int Order;

    [MustBeSet]
    public string Description;

    public int StartingYear;
    public int EndYear;
    public int StartingEra;
    public bool UseHistoricalTemplate;
    public bool CanPickHistoricalTemplate;
    public bool IsTutorialScenario;
    public bool CanUseDifficultySelector;
    public string SpecialTag;
    public Sprite OverrideIcon;
    public string IntroductionTitle;
    public string IntroductionText;
    public Sprite IntroductionSprite;
    public bool HasLeaderboardsEnabled;
    public string LeaderboardId;

    /// <summary>The map's name of the country that becomes the player's kingdom.</summary>
    [MustBeSet, MapName(MapNameAttribute.Kind.Country)]
    public string PlayerKingdomName;

    public int KingStartingGold;
    public bool ShouldStartAsCount;
    public bool ShouldStartAsCourtisan;
    public bool IsSandboxMode;
    public bool CanWomenRule;
    public bool CanMixUpWomenRulersAtStart;
    public bool SupportsWomenCanRule;
    public bool IsAllowedOnlyOneRuler;
    public bool ShouldAdvanceTechAtStart;
    public VeyrandTechnology.TechnologyRarity StartingTechLevel;
    public bool IsPeacefulMode;
    public bool ShouldEnableNpcCreator;
    public bool ShouldEnableVikings;
    public bool ShouldEnableSassanid;
    public bool ShouldEnableAsia;
    public List<ScenarioProvinceOverride> ListProvinceOverrides;
    public List<ScenarioRulerOverride> ScenarioRulerOverride;
    public List<VeyrandCountryMetadata> ListAdditionalCountries;
    public List<VeyrandCountryMetadata> ListOverrideCountries;
    public List<string> ScenarioNewCountries;
    /// <summary>
    /// The groups are alternatives: one that is met is enough, and if several are met the earliest
    /// in the list is reported. With none, CheckForVictoryConditions is false.
    /// </summary>
    public List<ScenarioVictoryConditionsGroup> ListVictoryConditionGroups;
    public bool HasMonsters;
    public VeyrandMonsterMetadata.MonsterType MonsterType;
    public bool HasNpcPicker;

    [MapName(MapNameAttribute.Kind.Country)]
    public List<string> ListNpcPickerCountries;

    public List<Translation> ListNameTranslations;
    public List<Translation> ListDescriptionTranslations;
    public List<Translation> ListSpecialTagTranslations;
    public List<Translation> ListIntroductionTitleTranslations;
    public List<Translation> ListIntroductionTextTranslations;

    public ScenarioMetadata()
    {
        Id = RandomExtension.GenerateShortId();
        // Fields of type bool begin as false, so a switch that should be on in a new scenario has
        // to be set here, as this one and CanUseDifficultySelector are.
        IsEnabled = true;
        StartingYear = ScenarioConfig.DEFAULT_STARTING_YEAR;
        // Later than ScenarioConfig.DEFAULT_ENDING_YEAR, which is 800. As the config copies this
        // value, a game from an unchanged scenario runs from 481 to 1095, and 800 holds only for a
        // config made without a scenario.
        EndYear = 1095;
        CanUseDifficultySelector = true;
        // The lists start empty so that entries can be added at once. They are public and may
        // still be set to null, which is why the country and ruler lookups use a null check.
        ListProvinceOverrides = [];
        ScenarioRulerOverride = [];
        ListAdditionalCountries = [];
        ListOverrideCountries = [];
        ScenarioNewCountries = [];
        ListVictoryConditionGroups = [];
        ListNpcPickerCountries = [];
        ListNameTranslations = [];
        ListDescriptionTranslations = [];
        ListSpecialTagTranslations = [];
        ListIntroductionTitleTranslations = [];
        ListIntroductionTextTranslations = [];
    }
}
