/*
 * Declares the kingdom's laws as static fields, each built by Add, which also enters it in Table.
 * The order of the declarations is therefore the order of the list, and moving one moves the law.
 * Most entries differ only in texts, required technologies and the rules for how lords react; the
 * two lambdas of each tell where its option in force and its proposal are stored.
 */
using Choice = Veyrand.Core.Realm.VeyrandKingdom.LawGenericChoices;
using InheritanceRule = Veyrand.Core.Realm.VeyrandKingdom.InheritanceRule;
using RoyalAuthority = Veyrand.Core.Realm.VeyrandKingdom.RoyalAuthority;
using Subtype = Veyrand.Core.Realm.VeyrandTechnology.TechnologySubtype;
using Tax = Veyrand.Core.Realm.VeyrandCounty.TaxLevels;

namespace Veyrand.Core.Realm;

/// <content>The table, in the order in which laws are shown and voted on.</content>
public partial class KingdomLaw
{
    /// <summary>
    /// Must stay above the laws: static fields are initialised from top to bottom, and Add would
    /// otherwise meet a null list.
    /// </summary>
    internal static readonly List<KingdomLaw> Table = [];

    /// <summary>
    /// The place in Technologies is the option's number, so option 0 needs nothing, 1 the medium
    /// and 2 the high authority. Since the law is a burden, a step from 1 to 2 angers the lords and
    /// one from 2 to 1 does not.
    /// </summary>
    public static readonly KingdomLaw Authority = Add(new KingdomLawInFields<RoyalAuthority>(k => ref k.Authority, k => ref k.ProposedAuthority)
    {
        NameKey = "laws_authority",
        OptionsKey = "laws_authority_levels",
        HintKey = "laws_hint_authority",
        Icon = "sceptre",
        Technologies = [null, Subtype.LearningLawMediumAuthority, Subtype.LearningLawHighAuthority],
        TechnologyErrorKey = "laws_authority_change_error_technological",
        IsBurden = true,
        Achievement = ((int)RoyalAuthority.High, "7D685A4"),
    });

    /// <summary>
    /// Options 0 and 1 are free of technology. From medium upwards the dukes ask for the level just
    /// below the one in force; under that they ask for nothing.
    /// </summary>
    public static readonly KingdomLaw Taxes = Add(new KingdomLawInFields<Tax>(k => ref k.KingdomTaxLevel, k => ref k.ProposedTaxLevel)
    {
        NameKey = "county_tax_level",
        TitleKey = "laws_taxes",
        OptionsKey = "tax_levels",
        HintKey = "laws_hint_taxes",
        Icon = "taxes",
        Technologies = [null, null, Subtype.EconomyTaxMedium, Subtype.EconomyTaxHigh, Subtype.EconomyTaxOutrageous],
        TechnologyErrorKey = "laws_tax_change_error_technological",
        GetWishesOfDukes = level => level >= (int)Tax.Medium ? [level - 1] : [],
        IsBurden = true,
        Achievement = ((int)Tax.High, "8D9036A"),
    });

    /// <summary>
    /// Only option 0 needs a discovery, as the list ends after it. Dukes ask for a vote or Salic
    /// law while the first heir inherits, and for nothing under the other rules.
    /// </summary>
    public static readonly KingdomLaw Inheritance = Add(
        new KingdomLawInFields<InheritanceRule>(k => ref k.KingdomInheritanceRule, k => ref k.ProposedInheritanceRule)
        {
            NameKey = "laws_inheritance",
            OptionsKey = "laws_inheritance_levels",
            OptionHintsKey = "laws_inheritance_hints",
            Icon = "crown",
            Technologies = [Subtype.LearningLawFirstHeirInheritance],
            TechnologyErrorKey = "laws_inheritance_error_technological",
            GetWishesOfDukes = rule => rule == (int)InheritanceRule.FirstHeir ? [(int)InheritanceRule.Vote, (int)InheritanceRule.SalicLaw] : [],
        });

    public static readonly KingdomLaw ReplacementAdvisor = Add(
        new KingdomLawInFields<Choice>(k => ref k.KingdomLawReplacementAdvisor, k => ref k.ProposedLawReplacementAdvisor)
        {
            NameKey = "laws_replace_advisor",
            HintKey = "laws_hint_advisors",
            Icon = "council",
            GetWishesOfDukes = choice => choice == (int)Choice.Allowed ? [(int)Choice.Forbidden] : [],
            IsBurden = true,
        });

    /// <summary>
    /// Not marked as a burden, so a change in either direction leaves the lords calm.
    /// </summary>
    public static readonly KingdomLaw ForeignMarriage = Add(
        new KingdomLawInFields<Choice>(k => ref k.KingdomLawForeignMarriage, k => ref k.ProposedLawForeignMarriage)
        {
            NameKey = "laws_foreign_marriage",
            HintKey = "laws_hint_marriage",
            Icon = "ring",
        });

    public static readonly KingdomLaw Duels = Add(new KingdomLawInFields<VeyrandKingdom.LawDuels>(k => ref k.KingdomLawDuels, k => ref k.ProposedLawDuels)
    {
        NameKey = "laws_duels",
        OptionsKey = "laws_duels_levels",
        Icon = "crossed-swords",
    });

    /// <summary>
    /// Burden and hardness both go by the number of the option, so the order of the values in the
    /// enum decides which change counts as a step up.
    /// </summary>
    public static readonly KingdomLaw DukesProposeLaws = Add(
        new KingdomLawInFields<Choice>(k => ref k.KingdomLawDukesProposeLaws, k => ref k.ProposedLawDukesProposeLaws)
        {
            NameKey = "laws_duke_propose_laws",
            HintKey = "laws_hint_dukes",
            Icon = "law-scroll",
            IsBurden = true,
            IsHardToPass = true,
            Achievement = ((int)Choice.Forbidden, "6460E4A"),
        });

    /// <summary>
    /// One key serves twice, read as a single text for the name and as an array for the options.
    /// The law is unknown in era 0, and in later ones too while fortress upkeep is off.
    /// </summary>
    public static readonly KingdomLaw CastleUpkeep = Add(new KingdomLawInFields<Choice>(k => ref k.LawCastleUpkeepByKing, k => ref k.ProposedCastleUpkeepLaw)
    {
        NameKey = "laws_castles_upkeep",
        OptionsKey = "laws_castles_upkeep",
        Icon = "tower",
        IsKnownIn = kingdom => VeyrandKingdom.HasFortressUpkeep && kingdom.CurrentEra > 0,
        IsBurden = true,
    });

    /// <summary>
    /// These two fields lie in the record behind GetLaws, not in the kingdom itself; the reference
    /// reaches them all the same.
    /// </summary>
    public static readonly KingdomLaw Monuments = Add(
        new KingdomLawInFields<Choice>(k => ref k.GetLaws().LawAllowsMonumentsForAll, k => ref k.GetLaws().ProposedLawAllowsMonumentsForAll)
        {
            NameKey = "laws_monuments_building",
            Icon = "monument-mark",
            IsKnownIn = kingdom => VeyrandMonumentsEngine.Instance.AreMonumentsKnownIn(kingdom),
            IsBurden = true,
        });

    public static IReadOnlyList<KingdomLaw> All => Table;

    /// <summary>
    /// Returns the law it has entered, so that one expression fills both the field and the list.
    /// </summary>
    private static KingdomLaw Add(KingdomLaw law)
    {
        Table.Add(law);
        return law;
    }
}
