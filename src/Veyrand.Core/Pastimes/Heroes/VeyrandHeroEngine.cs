/*
 * Holds the hero list and the school data for the whole game, and saves, loads and restarts them.
 * Init must come first: it supplies the catalogue that the perk lookups need and registers the
 * engine with the game engine. Loading and importing may leave either field null, so other code
 * should use GetListHeroes and GetHeroData, which fill the gap.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>The heroes of the realm, the lords who hire them and the player's hero school.</summary>
public partial class VeyrandHeroEngine : IVeyrandEngine
{
    /// <summary>
    /// The list is filled up to this number at each New Year; it is no upper limit.
    /// </summary>
    public const int HEROES_COUNT = 7;
    public const int TRAINING_COST = 100;
    /// <summary>
    /// Both keys are used for saving and loading, so a changed key would leave existing saves
    /// unread.
    /// </summary>
    public const string PREFS_HEROES = "PREFS_HEROES";
    public const string PREFS_HEROES_DATA = "PREFS_HEROES_DATA";

    private static VeyrandHeroEngine instance;

    private List<VeyrandHero> listHeroes = [];
    private VeyrandHeroData heroData = new();

    public static VeyrandHeroEngine Instance => instance ??= new VeyrandHeroEngine();

    public VeyrandLegendMetadatas LegendMetadatas { get; private set; }

    public void Init(VeyrandLegendMetadatas legendMetadatas)
    {
        LegendMetadatas = legendMetadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public void RestartGame()
    {
        // New objects are made instead of clearing the old ones, because an exported save can
        // still hold the same list.
        listHeroes = [];
        heroData = new VeyrandHeroData();
    }

    public void LoadGameSave()
    {
        listHeroes = DataContainer.Instance.DataSaver.Load<List<VeyrandHero>>(PREFS_HEROES, true) ?? [];
        heroData = DataContainer.Instance.DataSaver.Load<VeyrandHeroData>(PREFS_HEROES_DATA, true);
    }

    public void SaveGame()
    {
        DataContainer.Instance.DataSaver.Save(PREFS_HEROES, GetListHeroes(), true);
        DataContainer.Instance.DataSaver.Save(PREFS_HEROES_DATA, GetHeroData(), true);
    }

    public void ImportGameSave(RemoteGameSave gameSave)
    {
        listHeroes = gameSave.ListHeroes;
        heroData = gameSave.HeroData;
    }

    /// <summary>
    /// The save receives the live list and data, not copies, so later changes in the game show in
    /// it as well.
    /// </summary>
    public void ExportToGameSave(RemoteGameSave gameSave)
    {
        gameSave.ListHeroes = GetListHeroes();
        gameSave.HeroData = GetHeroData();
    }

    public List<VeyrandHero> GetListHeroes() => listHeroes ??= [];

    public VeyrandHeroData GetHeroData() => heroData ??= new VeyrandHeroData();

    /// <summary>
    /// Returns the first match only; a lord who inherited can have a second hero whom this does not
    /// show.
    /// </summary>
    public VeyrandHero GetHeroHiredByLord(VeyrandNpc lord) => GetListHeroes().Find(hero => hero.RulerId == lord.Id);

    public bool DoesLordHaveHero(VeyrandNpc lord) => GetHeroHiredByLord(lord) != null;

    /// <summary>
    /// The player's heroes come first, then those of other lords, then the free ones. OrderBy is
    /// stable, so the list order holds within each group.
    /// </summary>
    public List<VeyrandHero> GetListHeroesForDisplay(VeyrandNpc playerNpc) => GetListHeroes()
        .OrderBy(hero => string.IsNullOrEmpty(hero.RulerId) ? 2 : hero.RulerId == playerNpc.Id ? 0 : 1)
        .ToList();

    public int GetTrainingPrice() => TRAINING_COST;

    public List<string> GetListUnlockedPerks() => GetHeroData().ListSchoolUnlockedPerks;

    /// <summary>
    /// Ids that the catalogue does not know are skipped, so a perk removed from it loses its effect
    /// without an error.
    /// </summary>
    public List<VeyrandHeroSchoolPerk> GetListUnlockedPerksMetadatas() => GetListUnlockedPerks()
        .Select(id => LegendMetadatas.GetSchoolPerkById(id))
        .Where(perk => perk != null)
        .ToList();

    public bool IsPerkUnlocked(VeyrandHeroSchoolPerk perk) => IsPerkUnlocked(perk.Id);

    public bool IsPerkUnlocked(string id) => GetListUnlockedPerks().Contains(id);

    public bool CanLordStealHero(VeyrandHero hero) => RandomExtension.RollD100() < GetRollToStealHero(hero);

    /// <summary>How many of the hundred rolls succeed.</summary>
    public int GetChanceToStealHero(VeyrandHero hero) => Math.Clamp(GetRollToStealHero(hero) - 1, 0, 100);

    private static int GetRollToStealHero(VeyrandHero hero) => 20 * hero.AttributeIntrigue;
}
