/*
 * Holds the state of a kingdom and moves it on day by day. AdvanceToNextDay is the clock: it calls
 * the monthly and half-yearly work that the class defines elsewhere, and counts down the civil war
 * cooldown. Much of the state is plain public data that other code may write directly, whereas
 * technologies, laws, loans and perks are private and created on first use if missing. Two objects
 * with the same Id are the same kingdom.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

/// <summary>A kingdom: its name and arms, its laws, its scores and its debts.</summary>
public partial class VeyrandKingdom : IEquatable<VeyrandKingdom>
{
    /// <summary>
    /// Weariness must be above this, not equal to it, before a player's dukes turn away.
    /// </summary>
    public const int WAR_ATTRITION_THRESHOLD = 12;
    public const int MAX_VOTES_ON_NEW_LAW = 12;

    /// <summary>
    /// The numbers are used in sums: GetMaxTitlesAllowed adds them to the titles a lord may hold,
    /// so changing them changes that limit.
    /// </summary>
    public enum RoyalAuthority
    {
        Low = 0,
        Medium = 1,
        High = 2,
    }

    public enum InheritanceRule
    {
        FirstHeir = 0,
        SalicLaw = 1,
        Vote = 2,
        DesignatedHeir = 3,
    }

    public enum LawGenericChoices
    {
        Allowed = 0,
        Forbidden = 1,
    }

    public enum LawDuels
    {
        Allowed = 0,
        Forbidden = 1,
        MortalDuelsAllowed = 2,
    }

    public string Id;
    /// <summary>
    /// Matches the UniqueId of the country on the map; provinces are moved to their kingdom by it
    /// after loading.
    /// </summary>
    public int MapCountryId;
    /// <summary>
    /// The name by which the map knows the country. Name is only the label shown for it and may
    /// differ.
    /// </summary>
    public string OriginalCountryName;
    /// <summary>Stored in English, told in the player's language.</summary>
    public string Name { get => Glossary.Translate(field); set => field = Glossary.ToEnglish(value); }
    public string Color;
    public string ForegroundColor;
    public string ForegroundBorderColor;
    public VeyrandNpc.Culture Culture;
    public RoyalAuthority Authority;

    public string MainReligionId { get; set; }

    public int BlazonIndex;
    public int BlazonForegroundIndex;

    public int OverrideKingdomArmySize { get; set; }

    /// <summary>
    /// Each law has its value in force and a nullable twin for a proposed one, where null stands
    /// for no proposal.
    /// </summary>
    public RoyalAuthority? ProposedAuthority;
    public VeyrandCounty.TaxLevels KingdomTaxLevel;
    public VeyrandCounty.TaxLevels? ProposedTaxLevel;
    public InheritanceRule KingdomInheritanceRule;
    public InheritanceRule? ProposedInheritanceRule;
    public LawGenericChoices KingdomLawReligiousMarriage;
    public LawGenericChoices? ProposedLawReligiousMarriage;
    public LawGenericChoices KingdomLawForeignTrade;
    public LawGenericChoices? ProposedLawForeignTrade;
    public LawGenericChoices KingdomLawForeignMarriage;
    public LawGenericChoices? ProposedLawForeignMarriage;
    public LawGenericChoices KingdomLawReplacementAdvisor;
    public LawGenericChoices? ProposedLawReplacementAdvisor;
    public LawDuels KingdomLawDuels;
    public LawDuels? ProposedLawDuels;
    public LawGenericChoices KingdomLawDukesProposeLaws;
    public LawGenericChoices? ProposedLawDukesProposeLaws;
    public LawGenericChoices LawCastleUpkeepByKing;
    public LawGenericChoices? ProposedCastleUpkeepLaw;

    public int LastLawTotalVotes { get; set; }

    public int LastLawTotalVotesInFavor { get; set; }

    public int DayOfLastLawChange { get; set; }

    public int numberOfVotesOnProposedLaw;
    public bool IsKingdomDead;
    /// <summary>
    /// A stored count, set by UpdateKingdomSize. It doesn't follow by itself when a province
    /// changes hands.
    /// </summary>
    public int ComputedProvincesCount;

    public int FortressesCount { get; set; }

    public double MilitaryScore { get; set; }

    public double EconomicScore { get; set; }

    public double TechnologicalScore { get; set; }

    public int TradeScore { get; set; }

    public int WarAttrition { get; set; }

    public bool IsEmpire { get; set; }

    public int DayBeforeNextCivilWarIsAllowed { get; set; }

    public int InfamyScore { get; set; }

    public string DesignatedHeirId { get; set; }

    public int CurrentEra { get; set; }

    private VeyrandKingdomTechnologies technologies;
    private List<VeyrandLoan> listTakenLoans;
    private List<string> listUnlockedArmyPerks;
    private VeyrandKingdomLaws kingdomLaws;

    /// <summary>
    /// Laws that aren't set here start at the enum value 0: low authority, first heir, and Allowed
    /// for the rest. Reordering those enums would change how new kingdoms begin.
    /// </summary>
    public VeyrandKingdom()
    {
        Id = RandomExtension.GenerateId();
        // Lies outside the 0 to 100 that InitOverrideKingdomArmy can store, so it marks a size
        // that was never set.
        OverrideKingdomArmySize = -1;
        KingdomTaxLevel = VeyrandCounty.TaxLevels.Low;
        DayOfLastLawChange = -1;
        listTakenLoans = [];
        listUnlockedArmyPerks = [];
    }

    public bool HasReligion() => !string.IsNullOrEmpty(MainReligionId);

    public VeyrandKingdomTechnologies GetTechnologies()
    {
        technologies ??= new VeyrandKingdomTechnologies();
        return technologies;
    }

    public VeyrandKingdomLaws GetLaws()
    {
        kingdomLaws ??= new VeyrandKingdomLaws();
        return kingdomLaws;
    }

    /// <summary>Votes, weariness and scores move at their own pace; a dead kingdom rests.</summary>
    public void AdvanceToNextDay(VeyrandWorld world, int day)
    {
        if (IsKingdomDead)
        {
            return;
        }

        // Fortresses are counted first, so the rest of the month's work meets a fresh number. Day
        // 180 is a multiple of 30 too, and so runs this block and then the next.
        if (day % 30 == 0)
        {
            ComputeFortressesCount(world);
            VoteOnNewLaw(world, false);
            ManageMonthlyAttrition();
        }

        if (day % 180 == 0)
        {
            ComputeKingdomScore(world);
            SearchForRareResources(world);
        }

        // A cooldown of 90 set by OnCivilWarForKingOver reaches 0 after 90 calls and stops there.
        if (DayBeforeNextCivilWarIsAllowed > 0)
        {
            DayBeforeNextCivilWarIsAllowed--;
        }
    }

    /// <summary>
    /// KingdomRanking relies on this when it looks a kingdom up in a sorted list with IndexOf.
    /// </summary>
    public bool Equals(VeyrandKingdom other) => other is not null && Id == other.Id;

    public override bool Equals(object obj) => Equals(obj as VeyrandKingdom);

    /// <summary>
    /// Follows Id, which is a writable field: changing it while the kingdom is in a hash set or is
    /// a dictionary key would make it impossible to find there.
    /// </summary>
    public override int GetHashCode() => Id?.GetHashCode(StringComparison.Ordinal) ?? 0;

    /// <summary>
    /// Looked up anew on each call and null if the throne is empty, so callers have to check.
    /// </summary>
    private VeyrandNpc GetKing() => VeyrandCharacterEngine.Instance.GetKingdomKing(Id);
}
