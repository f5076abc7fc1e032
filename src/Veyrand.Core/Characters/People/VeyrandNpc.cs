/*
 * Holds the state of one character and the yes-or-no questions derived from it. The constructor
 * gives empty lists, random temperament and a birthday; Init then adds culture, names, age,
 * health, portrait, ambition and attributes. The other parts of the class work on the same fields,
 * above all ListJobs with its cached highest title. Most of the questions are computed on each
 * read, so they need no refreshing when a field changes.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;
using Veyrand.Core.War;

namespace Veyrand.Core.Characters;

/// <summary>A character of the realm: the player's own, every noble, courtier, priest, hero and monster.</summary>
[Stored]
public partial class VeyrandNpc : GenericNpc
{
    public const int MAX_ATTRIBUTE = 10;
    public const int AgeForLove = 18;
    /// <summary>
    /// Also the first age at which GetAvatar returns the character's own portrait, as it tests Age
    /// &gt; 15.
    /// </summary>
    public const int AgeOfMajority = 16;

    public bool IsPlayer;

    public int Gold { get; set; }

    public NpcAmbition Ambition { get; set; }

    public string CurrentKingdomId;

    public string BirthKingdomId { get; set; }

    /// <summary>
    /// Chooses the portrait of an adult, while Race chooses that of a baby or child. Init sets both
    /// to the same culture, and InitRace or InitCharacterCulture can then part them.
    /// </summary>
    public Culture CharacterCulture { get; set; }

    public Culture? KingdomCulture { get; set; }

    public Culture? Race { get; set; }

    public string FamilyId { get; set; }

    public CareerType CurrentCareerType { get; set; }

    public string RulerId
    {
        get;
        set
        {
            // The engine hears only of real changes, so writing the same ruler again costs
            // nothing.
            if (field != value)
            {
                field = value;
                VeyrandCharacterEngine.Instance.OnOverlordChanged();
            }
        }
    }

    public string SpouseId;
    public string FatherId;
    public string MotherId;

    /// <summary>Written down at birth, since the dead are forgotten; people of older games have none here.</summary>
    public List<string> ListGrandparentsIds = [];

    public int ChildrenCount { get; set; }

    public List<string> ListChildrenIds { get; set; }

    public int AttributeEconomy;
    public int AttributeDiplomacy;
    public int AttributeIntrigue;
    public int AttributeWar;
    public int AttributeLearning;
    public int AggressivenessFactor;
    public int GreedynessFactor;
    public bool HasTraitTraitor;

    public int StatsPlotsMade { get; set; }

    public int StatsPlotsAssassinationSuccess { get; set; }

    public int StatsPlotsAssassinationFailures { get; set; }

    public bool IsDying { get; set; }

    public bool IsDead { get; set; }

    public int DayOfDeath { get; set; }

    public int DayOfBirth { get; set; }

    public int Health { get; set; }

    public HealthDecreaseCause LastHealthDecreaseCause { get; set; }

    public List<string> ListWarIds { get; set; }

    public bool IsAtWar;

    public int DaysSinceLastDuel { get; set; }

    public int StatsDuelsWon { get; set; }

    public int StatsDuelsLost { get; set; }

    public int StatsWarDuelsWon { get; set; }

    public int StatsWarDuelsLost { get; set; }

    public int StatsLeadBattlesWon { get; set; }

    public int StatsLeadBattlesLost { get; set; }

    public int StatsNpcsExecuted { get; set; }

    public bool IsExpectingChild { get; set; }

    public bool IsChildReadyToBeBorn { get; set; }

    public string FutureChildFatherId { get; set; }

    /// <summary>
    /// Titles should be changed through StartJob, RemoveJob or ClearJobs. They keep
    /// highestJobCache, BestJobTitleHeld and the character engine in step, which a direct change
    /// does not.
    /// </summary>
    public List<VeyrandNpcJob> ListJobs { get; set; }

    public VeyrandNpcJob.JobType BestJobTitleHeld;

    /// <summary>Whether he has only ever been a lord as somebody's spouse or child. Older games don't know it.</summary>
    public bool HasOnlyBorneTitles;

    public List<CasusBelli> ListCasusBelli { get; set; }

    public List<string> ListImprisonableNpcs { get; set; }

    public int LegacyScore { get; set; }

    public int DynastyPoints { get; set; }

    public int TotalEarnedDynastyPoints { get; set; }

    public int SacredPoints { get; set; }

    public string CurrentReligionId { get; set; }

    public int StatsBuildingsBuilt { get; set; }

    public bool CanPickVirtue { get; set; }

    public bool IsHeroNpc { get; set; }

    public string FamousCharacterId { get; set; }

    public bool IsReligiousNpc { get; set; }

    public string MonsterId { get; set; }

    public int plotCooldownWeeks { get; set; }

    public int pregnancyDay;
    /// <summary>
    /// Filled by ComputeHighestJob. It can outlive the titles in ListJobs, as ClearJobs without a
    /// courtier's place leaves it alone.
    /// </summary>
    public VeyrandNpcJob highestJobCache;
    /// <summary>
    /// May still hold the council of a reign that has ended until GetAdvisorsCouncil is called, so
    /// read it through that method.
    /// </summary>
    public VeyrandAdvisorsCouncil advisorsCouncil;
    /// <summary>
    /// GetPlayerArmy creates it for a player who is king and clears it for whoever is not a king.
    /// </summary>
    public VeyrandArmy army;

    public VeyrandNpc()
    {
        ListChildrenIds = [];
        ListWarIds = [];
        ListJobs = [];
        ListCasusBelli = [];
        ListImprisonableNpcs = [];
        AggressivenessFactor = RandomExtension.RollD100();
        GreedynessFactor = RandomExtension.RollD100();
        // No real day, so it stands for not having died.
        DayOfDeath = -1;
        DayOfBirth = RandomExtension.NextInt(1, 364);
        // The starting point for ComputeHighestJob, which replaces it only with a higher title.
        // StartJob also reads it to see whether a character has ever been more than a courtier.
        BestJobTitleHeld = VeyrandNpcJob.JobType.Courtisan;
        CanPickVirtue = true;
    }

    public bool HasReligion => !string.IsNullOrEmpty(CurrentReligionId);

    public bool IsFamousCharacter => !string.IsNullOrEmpty(FamousCharacterId);

    public bool IsMonster => !string.IsNullOrEmpty(MonsterId);

    /// <summary>
    /// At 16 and 17 a character is of age but not yet grown up in the sense of IsGrownUp.
    /// </summary>
    public bool IsOfAge => Age >= AgeOfMajority;

    /// <summary>Love, marriage and children are for grown people. Whoever is younger can only be promised to somebody as young.</summary>
    public bool IsGrownUp => Age >= AgeForLove;

    /// <summary>
    /// Either sign is enough: a war in the list, or the flag alone. A null list counts as no wars.
    /// </summary>
    public bool IsInWar => ListWarIds is { Count: > 0 } || IsAtWar;

    /// <summary>False for the dead and for prisoners. Whoever is chosen for something that isn't done in a cell is asked this first.</summary>
    public bool IsFree => !IsDead && !VeyrandPrisonEngine.Instance.IsNpcImprisoned(this, canUseCache: true);

    public bool IsOverallAggressive => AggressivenessFactor > 69;

    /// <summary>
    /// Loyalty has no value of its own but is the low end of aggressiveness: 10 or less is very
    /// loyal, 70 or more aggressive, and 11 to 69 neither.
    /// </summary>
    public bool IsVeryLoyal => AggressivenessFactor < 11;

    public bool IsOverallGreedy => GreedynessFactor > 69;

    /// <summary>
    /// Greed works the same way, with 30 or less charitable and 70 or more greedy.
    /// </summary>
    public bool IsOverallCharitable => GreedynessFactor < 31;

    /// <summary>
    /// Takes a learning of at least 2 as well as a religion; faith alone is not enough.
    /// </summary>
    public bool IsOverallReligious => AttributeLearning > 1 && HasReligion;

    public bool CanCreatePlot => plotCooldownWeeks < 1;

    public virtual void Init(Culture culture, bool generateName, bool generateLastName)
    {
        // The culture comes first because GenerateAvatar picks the portrait folder from it.
        // GenerateAvatar also reads CurrentKingdomId, so the kingdom must be set before Init if
        // the face is to come from that kingdom's series.
        CharacterCulture = culture;
        Race = culture;
        if (generateName)
        {
            GenerateFirstNameFromGender(DataContainer.Instance.ProceduralTextEngine.ProceduralTextMetadata);
        }

        if (generateLastName)
        {
            Name = VeyrandKingdomGenerator.GenerateFamilyNameFromCulture(culture);
        }

        GenerateAge(20, 55);
        CalculateHealthAtCreation();
        GenerateAvatar();
        GenerateAmbition();
        GenerateAttributes();
    }

    public void InitRace(Culture race) => Race = race;

    public void InitCharacterCulture(Culture culture) => CharacterCulture = culture;

    public virtual int GetPrice() => 0;

    public string GetString(string key) => TranslationService.Instance.GetString(key);

    public override string ToString() => GetDisplayName(false, false, false);
}
