/*
 * Holds the catalogues of the game as public fields and fills them all in one pass through
 * LoadCatalogues. Each field is taken from CatalogueShelf by a type and a content name, and both
 * must fit the data behind that name. The Ostelric fields read no content of their own: they point
 * to the same objects as their regular counterparts. ReadCataloguesAhead runs the same pass on a
 * throwaway engine, so only what the shelf keeps outlives that call.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Goals;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;
using Veyrand.Core.War;

namespace Veyrand.Core.Simulation;

/// <summary>The designers' data of the game, read from the content folder when a game begins.</summary>
public partial class VeyrandGameEngine
{
    /// <summary>
    /// These fields stay null until LoadCatalogues has run on this engine instance; running it on
    /// another instance does not fill them. They are public and writable, so code that uses them
    /// relies on nobody assigning over them during a game.
    /// </summary>
    public VeyrandBuilderMetadatas BuilderMetadatas;
    public VeyrandZizedMetadatas ZizedMetadatas;
    public VeyrandWorldMetadatas WorldMetadatas;
    public VeyrandEventMetadatas EventMetadatas;
    public VeyrandActivityMetadatas ActivityMetadatas;
    public VeyrandNpcActivityMetadatas NpcActivityMetadatas;
    /// <summary>
    /// Shares its type with NpcActivityMetadatas but is filled from "plot-activities" instead of
    /// "character-activities". The compiler cannot notice if the two are swapped.
    /// </summary>
    public VeyrandNpcActivityMetadatas PlotActivityMetadatas;
    /// <summary>
    /// Same type as ActivityMetadatas, filled from "order-activities", so here too only the content
    /// name keeps the two apart.
    /// </summary>
    public VeyrandActivityMetadatas OrdersActivityMetadatas;
    public VeyrandSuperActivityMetadatas SuperActivityMetadatas;
    public VeyrandDisasterMetadatas VeyrandDisasterMetadatas;
    public VeyrandTechnologyMetadatas TechMetadatas;
    public ProceduralTextMetadata ProceduralTextMetadata;
    public ChroniclerMetadatas ChroniclerMetadatas;
    /// <summary>
    /// The four challenge sets share one type and differ only by content name: tutorial, victory,
    /// pledges and daily. StarterChallenges is the tutorial set and RegularChallenges the daily
    /// one.
    /// </summary>
    public ChallengeModels StarterChallenges;
    public ChallengeModels VictoriaChallenges;
    public ChallengeModels PledgeChallenges;
    public ChallengeModels RegularChallenges;
    public ExpeditionsData ExpeditionsData;
    public IdleGeneratorsData MonumentsIdleGeneratorData;
    public VeyrandArtefacts Artefacts;
    public VeyrandBlazonMetadatas BlazonMetadatas;
    public VeyrandScenarioMetadatas ScenarioMetadatas;
    public VeyrandDynastySkillsMetadatas DynastySkillsMetadatas;
    public VeyrandEconomyMetadatas EconomyMetadatas;
    public VeyrandReligionMetadatas VeyrandReligionMetadatas;
    public VeyrandTournamentsMetadatas TournamentsMetadatas;
    public VeyrandPalaceMetadatas PalaceMetadatas;
    public VeyrandMonumentMetadatas MonumentMetadatas;
    public VeyrandPlotMetadatas PlotMetadatas;
    public VeyrandGiftMetadatas GiftMetadatas;
    public VeyrandNpcTraitMetadatas NpcTraitMetadatas;
    public VeyrandFamousCharacterMetadatas FamousCharacterMetadatas;
    public VeyrandDungeonMetadatas DungeonMetadatas;
    public VeyrandTavernMetadatas TavernMetadatas;
    public VeyrandHuntMetadatas HuntMetadatas;
    public VeyrandCareerMetadatas CareerMetadatas;
    public VeyrandOrderMetadatas OrderMetadatas;
    public VeyrandFantasyMetadatas FantasyMetadatas;
    public VeyrandForgeMetadatas ForgeMetadatas;
    public VeyrandSpellMetadatas SpellMetadatas;
    public VeyrandMythosMetadatas MythosMetadatas;
    public VeyrandTradeMetadatas TradeMetadatas;
    public VeyrandGardenMetadatas GardenMetadatas;
    public VeyrandLegendMetadatas LegendMetadatas;
    public Achievements Achievements;

    /// <summary>The later era's world, used by scenarios that begin there.</summary>
    public VeyrandWorldMetadatas OstelricWorldMetadatas;
    /// <summary>
    /// This and the three fields below are second names for regular catalogues. Code for the later
    /// era can read them without asking whether separate data exists, and gets the same entries as
    /// the regular era.
    /// </summary>
    public ChallengeModels OstelricStarterChallenges;
    public VeyrandScenarioMetadatas OstelricScenarioMetadatas;
    public VeyrandFamousCharacterMetadatas OstelricFamousCharacterMetadatas;
    public VeyrandOrderMetadatas OstelricOrderMetadatas;

    /// <summary>Puts every catalogue on the shelf without beginning a game.</summary>
    internal static void ReadCataloguesAhead() => new VeyrandGameEngine().LoadCatalogues();

    /// <summary>
    /// Fills the fields in place and returns nothing. If one Get throws, the fields after it keep
    /// their former values, null on a new engine, so a half-filled engine should not be used. A new
    /// catalogue needs both a field above and a line here, otherwise its field stays null.
    /// </summary>
    private void LoadCatalogues()
    {
        // The string is the content name and the type argument is the shape it is read as. Only
        // the type is checked by the compiler; a misspelt name shows when the game runs.
        BuilderMetadatas = CatalogueShelf.Get<VeyrandBuilderMetadatas>("building");
        ZizedMetadatas = CatalogueShelf.Get<VeyrandZizedMetadatas>("war");
        WorldMetadatas = CatalogueShelf.Get<VeyrandWorldMetadatas>("world");
        EventMetadatas = CatalogueShelf.Get<VeyrandEventMetadatas>("events");
        ActivityMetadatas = CatalogueShelf.Get<VeyrandActivityMetadatas>("activities");
        NpcActivityMetadatas = CatalogueShelf.Get<VeyrandNpcActivityMetadatas>("character-activities");
        PlotActivityMetadatas = CatalogueShelf.Get<VeyrandNpcActivityMetadatas>("plot-activities");
        OrdersActivityMetadatas = CatalogueShelf.Get<VeyrandActivityMetadatas>("order-activities");
        SuperActivityMetadatas = CatalogueShelf.Get<VeyrandSuperActivityMetadatas>("super-activities");
        // This field and VeyrandReligionMetadatas carry the same name as their type. Inside the
        // type argument the name means the type, and on the left it means the field.
        VeyrandDisasterMetadatas = CatalogueShelf.Get<VeyrandDisasterMetadatas>("disasters");
        TechMetadatas = CatalogueShelf.Get<VeyrandTechnologyMetadatas>("technologies");
        ProceduralTextMetadata = CatalogueShelf.Get<ProceduralTextMetadata>("words");
        ChroniclerMetadatas = CatalogueShelf.Get<ChroniclerMetadatas>("chronicles");
        StarterChallenges = CatalogueShelf.Get<ChallengeModels>("challenges-tutorial");
        VictoriaChallenges = CatalogueShelf.Get<ChallengeModels>("challenges-victory");
        PledgeChallenges = CatalogueShelf.Get<ChallengeModels>("challenges-pledges");
        RegularChallenges = CatalogueShelf.Get<ChallengeModels>("challenges-daily");
        ExpeditionsData = CatalogueShelf.Get<ExpeditionsData>("expeditions");
        MonumentsIdleGeneratorData = CatalogueShelf.Get<IdleGeneratorsData>("monument-generators");
        Artefacts = CatalogueShelf.Get<VeyrandArtefacts>("artefacts");
        BlazonMetadatas = CatalogueShelf.Get<VeyrandBlazonMetadatas>("blazons");
        ScenarioMetadatas = CatalogueShelf.Get<VeyrandScenarioMetadatas>("scenarios");
        DynastySkillsMetadatas = CatalogueShelf.Get<VeyrandDynastySkillsMetadatas>("dynasty-skills");
        EconomyMetadatas = CatalogueShelf.Get<VeyrandEconomyMetadatas>("economy");
        VeyrandReligionMetadatas = CatalogueShelf.Get<VeyrandReligionMetadatas>("religions");
        TournamentsMetadatas = CatalogueShelf.Get<VeyrandTournamentsMetadatas>("tournaments");
        PalaceMetadatas = CatalogueShelf.Get<VeyrandPalaceMetadatas>("palace");
        MonumentMetadatas = CatalogueShelf.Get<VeyrandMonumentMetadatas>("monuments");
        PlotMetadatas = CatalogueShelf.Get<VeyrandPlotMetadatas>("plots");
        GiftMetadatas = CatalogueShelf.Get<VeyrandGiftMetadatas>("gifts");
        NpcTraitMetadatas = CatalogueShelf.Get<VeyrandNpcTraitMetadatas>("traits");
        FamousCharacterMetadatas = CatalogueShelf.Get<VeyrandFamousCharacterMetadatas>("famous-characters");
        DungeonMetadatas = CatalogueShelf.Get<VeyrandDungeonMetadatas>("dungeons");
        TavernMetadatas = CatalogueShelf.Get<VeyrandTavernMetadatas>("tavern");
        HuntMetadatas = CatalogueShelf.Get<VeyrandHuntMetadatas>("hunt");
        CareerMetadatas = CatalogueShelf.Get<VeyrandCareerMetadatas>("careers");
        OrderMetadatas = CatalogueShelf.Get<VeyrandOrderMetadatas>("orders");
        FantasyMetadatas = CatalogueShelf.Get<VeyrandFantasyMetadatas>("fantasy");
        ForgeMetadatas = CatalogueShelf.Get<VeyrandForgeMetadatas>("forge");
        SpellMetadatas = CatalogueShelf.Get<VeyrandSpellMetadatas>("spells");
        MythosMetadatas = CatalogueShelf.Get<VeyrandMythosMetadatas>("mythos");
        TradeMetadatas = CatalogueShelf.Get<VeyrandTradeMetadatas>("trade");
        GardenMetadatas = CatalogueShelf.Get<VeyrandGardenMetadatas>("garden");
        LegendMetadatas = CatalogueShelf.Get<VeyrandLegendMetadatas>("legends");
        Achievements = CatalogueShelf.Get<Achievements>("achievements");
        // These five lines copy references and must stay below the reads of world, starter
        // challenges, scenarios, famous characters and orders. Placed earlier on a new engine,
        // they would copy null. Because the objects are shared, changing an entry through
        // OstelricWorldMetadatas also changes it for WorldMetadatas, while assigning a new object
        // to one field leaves the other as it was.
        OstelricWorldMetadatas = WorldMetadatas;
        OstelricStarterChallenges = StarterChallenges;
        OstelricScenarioMetadatas = ScenarioMetadatas;
        OstelricFamousCharacterMetadatas = FamousCharacterMetadatas;
        OstelricOrderMetadatas = OrderMetadatas;
    }
}
