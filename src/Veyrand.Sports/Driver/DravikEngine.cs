using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Simulation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Football;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Driver;

/// <summary>The sports driver: hands every engine its designer data, and runs a league's days and years.</summary>
public partial class DravikEngine
{
    public IDataSaver DataSaver;
    public PersonaFlavorData PersonaFlavorData;
    public ArticleData ArticleData;
    public StadiumData StadiumData;
    public ChallengeModels ChallengeModels;
    public ChallengeModels StarterChallengeModels;
    public UniversityMetadatas UniversityMetadatas;
    public Achievements Achievements;
    public ScoutingMetadata ScoutingMetadata;
    public ProdigyMetadata ProdigyMetadata;
    public ProceduralTextMetadata ProceduralTextMetadata;
    public WillData WillData;
    public PlayerGoalGenericMetadatas PlayerGoalGenericMetadatas;
    public BaseballGoalMetadatas BaseballGoalMetadatas;
    public JungMetadata JungMetadata;
    public NeverendingData NeverendingData;
    public PersonaCourtSamples PersonaCourtSamples;
    public BasketballGameStrategies GameStrategies;
    public BasketGoalMetadatas BasketGoalMetadatas;
    public ScenarioMetadatas ScenarioMetadatas;
    public MyPlayerMetadata MyPlayerMetadata;
    public EpicTiersMetadata EpicTiersMetadata;
    public MinorCoachSkillMetadatas MinorCoachSkillMetadatas;
    public HighSchoolMetadatas HighSchoolMetadatas;
    public MuseumExpeditionsData ExpeditionsData;
    public OwnerEngineMetadatas OwnerEngineMetadatas;
    public LegacyMetadatas LegacyMetadatas;

    /// <summary>The scenes of a coach's life.</summary>
    public RandomEvents RandomEvents;
    public MiniInterviews MiniInterviews;

    /// <summary>A driver with the designer data that the sport has.</summary>
    public static DravikEngine Create(IDataSaver dataSaver, SportsContent content)
    {
        T Load<T>(string name = null)
            where T : class, new() => content.HasCatalogue(name ??= SportsContent.GetCatalogueName<T>()) ? content.LoadCatalogue<T>(name) : new T();

        var rivalStory = Load<NeverendingData>();
        rivalStory.ImportFromJson();
        return new DravikEngine
        {
            DataSaver = dataSaver,
            PersonaFlavorData = Load<PersonaFlavorData>(),
            ArticleData = Load<ArticleData>(),
            StadiumData = Load<StadiumData>(),
            ChallengeModels = Load<ChallengeModels>("challenges-daily"),
            StarterChallengeModels = Load<ChallengeModels>("challenges-tutorial"),
            UniversityMetadatas = Load<UniversityMetadatas>(),
            Achievements = Load<Achievements>(),
            ScoutingMetadata = Load<ScoutingMetadata>(),
            ProdigyMetadata = Load<ProdigyMetadata>(),
            ProceduralTextMetadata = Load<ProceduralTextMetadata>("words"),
            WillData = Load<WillData>(),
            PlayerGoalGenericMetadatas = Load<PlayerGoalGenericMetadatas>(),
            BaseballGoalMetadatas = Load<BaseballGoalMetadatas>(),
            JungMetadata = Load<JungMetadata>(),
            NeverendingData = rivalStory,
            PersonaCourtSamples = Load<PersonaCourtSamples>(),
            GameStrategies = Load<BasketballGameStrategies>(),
            BasketGoalMetadatas = Load<BasketGoalMetadatas>(),
            ScenarioMetadatas = Load<ScenarioMetadatas>(),
            MyPlayerMetadata = Load<MyPlayerMetadata>(),
            EpicTiersMetadata = Load<EpicTiersMetadata>(),
            MinorCoachSkillMetadatas = Load<MinorCoachSkillMetadatas>(),
            HighSchoolMetadatas = Load<HighSchoolMetadatas>(),
            ExpeditionsData = Load<MuseumExpeditionsData>(),
            OwnerEngineMetadatas = Load<OwnerEngineMetadatas>(),
            LegacyMetadatas = Load<LegacyMetadatas>(),
            RandomEvents = Load<RandomEvents>(),
            MiniInterviews = Load<MiniInterviews>(),
        };
    }

    public static bool IsDesktop() => false;

    public static void AddTrainingPoints(SportsTeam team, int points, string source)
    {
        team.AddTrainingPoints(points);
        DataContainer.Instance.DeprecatedAnalyticsSender.OnTrainingPointsEarned(points, source);
    }

    /// <summary>Does not ask whether the team can pay.</summary>
    public static void SpendTrainingPoints(SportsTeam team, int price, string source)
    {
        team.AddTrainingPoints(-price);
        DataContainer.Instance.DeprecatedAnalyticsSender.OnTrainingPointsSpent(price, source);
    }

    /// <summary>Writes the season that the sport's container holds, and the coach's profile; the argument only tells the sport.</summary>
    public static void SaveSeasonAndPlayer(Season season, bool saveGameDays)
    {
        switch (season)
        {
            case BaseballSeason:
                BaseballDataContainer.Instance.SaveSeason(saveGameDays);
                break;
            case BasketballSeason:
                BasketballDataContainer.Instance.SaveSeason(saveGameDays);
                break;
            case FootballSeason:
                FootballDataContainer.Instance.SaveSeason(saveGameDays);
                break;
        }

        DataContainer.Instance.SavePlayer();
    }

    /// <summary>Fixes what is saved at once; the task ends when it is on disk.</summary>
    public static async Task SaveSeasonAndPlayerAsync(Season season, bool saveGameDays)
    {
        using var batch = DataContainer.Instance.DataSaver.BeginBatch();
        SaveSeasonAndPlayer(season, saveGameDays);
        await batch.Commit();
    }

    /// <summary>Selects the sport. After the container's restart it must be called again before the next league.</summary>
    public void Init(DataContainer.GameType type)
    {
        if (type == DataContainer.GameType.Hockey)
        {
            throw new NotSupportedException("There are no engines for hockey");
        }

        var container = DataContainer.Instance;
        DataSaver.Init();
        container.Type = type;
        container.DataSaver = DataSaver;
        container.ScenarioMetadatas = ScenarioMetadatas;
        BaseballDataContainer.Instance.DataSaver = DataSaver;
        BasketballDataContainer.Instance.DataSaver = DataSaver;
        FootballDataContainer.Instance.DataSaver = DataSaver;
        container.Init();
        container.GetPersonaEngine().InitFlavorData(PersonaFlavorData);
        container.GetArticleEngine().Init(ArticleData);
        container.GetNeverendingEngine().Init(NeverendingData);
        InitSharedEngines();
        container.ProceduralTextEngine.InitMetadata(ProceduralTextMetadata);
        ((BaseProceduralTextEngine)container.GetPersonaEngine()).InitMetadata(ProceduralTextMetadata);
        InitSport(type);
        Logger.Log("Dravik Engine is init!");
    }

    public void OnGameSaveLoaded()
    {
        BountyEngine.GetInstance().InitData(ChallengeModels);
        ChallengesEngine.GetInstance().InitData(ChallengeModels, StarterChallengeModels, null, null);
    }

    private void InitSharedEngines()
    {
        StadiumEngine.GetInstance().InitStadiumData(StadiumData);
        UniversityEngine.GetInstance().InitMetadata(UniversityMetadatas);
        AchievementsEngine.GetInstance().Init(Achievements);
        ScoutingEngine.GetInstance().InitMetadata(ScoutingMetadata);
        ProdigyEngine.GetInstance().InitMetadata(ProdigyMetadata, ProceduralTextMetadata);
        WillEngine.GetInstance().InitMetadata(WillData);
        JungEngine.GetInstance().JungMetadata = JungMetadata;
        EpicEngine.GetInstance().Init(EpicTiersMetadata, MinorCoachSkillMetadatas);
        HighSchoolEngine.GetInstance().InitMetadatas(HighSchoolMetadatas);
        ExpeditionEngine.GetInstance().InitMetadatas(ExpeditionsData);
        OwnerEngine.GetInstance().ownerEngineMetadatas = OwnerEngineMetadatas;
        LegazuRevoru.GetInstance().InitMetadatas(LegacyMetadatas);
    }

    // The prepared rosters are read when a league is first made from them, not here: a stored league rarely needs them.
    private void InitSport(DataContainer.GameType type)
    {
        switch (type)
        {
            case DataContainer.GameType.Baseball:
                PlayerGoalsEngine.GetInstance().InitMetadata(PlayerGoalGenericMetadatas, BaseballGoalMetadatas);
                break;
            case DataContainer.GameType.Basketball:
                PlayerGoalsEngine.GetInstance().InitMetadata(PlayerGoalGenericMetadatas, BasketGoalMetadatas);
                BasketballDataContainer.Instance.GameStrategies = GameStrategies;
                BasketballDataContainer.Instance.InitFieldPersonaEngine(PersonaCourtSamples);
                MyPlayerEngine.GetInstance().MyPlayerMetadata = MyPlayerMetadata;
                break;
            case DataContainer.GameType.Football:
                FootballDataContainer.Instance.getGameStrategies();
                FootballDataContainer.Instance.GetOnFieldPersonaEngine().Init();
                break;
        }
    }
}
