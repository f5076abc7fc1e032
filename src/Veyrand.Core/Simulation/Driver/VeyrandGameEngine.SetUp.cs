using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.War;

namespace Veyrand.Core.Simulation;

/// <summary>Readying every engine when the game scene starts.</summary>
public partial class VeyrandGameEngine
{
    /// <summary>Reads the catalogues, selects the last slot and readies every engine.</summary>
    public void Init()
    {
        listVeyrandEngines = [];

        // Whoever asked the driver after the last game was left has made it read that game's settings.
        saveSettings = null;
        LoadCatalogues();
        var container = DataContainer.Instance;
        container.DataSaver = SavedGame.OpenStore();
        container.SetGameSaveId(container.GetLastGameSaveId());
        container.ProceduralTextEngine.InitMetadata(ProceduralTextMetadata);
        InitRealm();
        InitCourt();
        InitPastimes();
        GamePlatform.Host.FramePassed -= Update;
        GamePlatform.Host.FramePassed += Update;
    }

    // The order of these calls is the order of every later save, load, restart, export and import.
    private void InitRealm()
    {
        VeyrandCharacterEngine.Instance.RegisterToGameEngine();
        VeyrandZizedEngine.Instance.Init(ZizedMetadatas);
        VeyrandDiplomazuRevoru.Instance.Init();
        VeyrandEconomicEngine.Instance.RegisterToGameEngine();
        VeyrandEconomicEngine.Instance.EconomyMetadatas = EconomyMetadatas;
        VeyrandPlotEngine.Instance.Init(PlotMetadatas);
        VeyrandAssassinEngine.Instance.Init(PlotMetadatas);
        VeyrandBuilderEngine.Instance.Init(BuilderMetadatas);
        VeyrandTechEngine.Instance.Init(TechMetadatas);
        VeyrandEventDirectorEngine.Instance.Init(
            EventMetadatas,
            ActivityMetadatas,
            NpcActivityMetadatas,
            PlotActivityMetadatas,
            VeyrandDisasterMetadatas,
            OrdersActivityMetadatas,
            SuperActivityMetadatas);
        VeyrandHistoryEngine.Instance.Init();
        VeyrandExpeditionEngine.Instance.Init(ExpeditionsData);
        VeyrandMonumentsEngine.Instance.MonumentMetadatas = MonumentMetadatas;
        VeyrandArtefactsEngine.Instance.Init(Artefacts);
    }

    private void InitCourt()
    {
        VeyrandDynastySkillsEngine.Instance.Init(DynastySkillsMetadatas);
        VeyrandHeroEngine.Instance.Init(LegendMetadatas);
        VeyrandRivalryEngine.Instance.Init();
        VeyrandReligionEngine.Instance.Init(VeyrandReligionMetadatas);
        VeyrandTournamentEngine.Instance.Init(TournamentsMetadatas);
        VeyrandPalaceEngine.Instance.Init(PalaceMetadatas);
        VeyrandGiftEngine.Instance.Init(GiftMetadatas);
        VeyrandNpcTraitEngine.Instance.Init(NpcTraitMetadatas);
        VeyrandFamousCharacterEngine.Instance.Init(FamousCharacterMetadatas);
    }

    private void InitPastimes()
    {
        VeyrandDungeonEngine.Instance.Init(DungeonMetadatas);
        VeyrandTavernEngine.Instance.Init(TavernMetadatas);
        VeyrandCareerEngine.Instance.Init(CareerMetadatas);
        VeyrandLoveEngine.Instance.Init();
        VeyrandHuntEngine.Instance.Init(HuntMetadatas);
        VeyrandOrdersEngine.Instance.Init(OrderMetadatas);
        VeyrandFantasyEngine.Instance.FantasyMetadatas = FantasyMetadatas;
        VeyrandForgeEngine.Instance.Init(ForgeMetadatas);
        VeyrandDynastyEngine.Instance.Init();
        VeyrandPrisonEngine.Instance.Init();
        VeyrandMagicEngine.Instance.Init(SpellMetadatas);
        VeyrandMythosEngine.Instance.Init(MythosMetadatas);
        VeyrandTradeEngine.Instance.Init(TradeMetadatas);
        VeyrandGardenEngine.Instance.Init(GardenMetadatas);
        ChroniclerEngine.GetInstance().Init(ChroniclerMetadatas);
        ChallengesEngine.GetInstance().InitData(RegularChallenges, StarterChallenges, VictoriaChallenges, PledgeChallenges);
        AchievementsEngine.GetInstance().Init(Achievements);
    }
}
