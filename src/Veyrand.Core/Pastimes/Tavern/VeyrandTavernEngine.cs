namespace Veyrand.Core;

/// <summary>Opens and closes the tavern's contests and pays their winners.</summary>
public class VeyrandTavernEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const string PREFS_TAVERN = "PREFS_TAVERN";

    private static VeyrandTavernEngine instance;

    public static VeyrandTavernEngine Instance => instance ??= new VeyrandTavernEngine();

    public VeyrandTavernMetadatas TavernMetadatas;
    private TavernData tavernData;

    public void Init(VeyrandTavernMetadatas metadatas)
    {
        TavernMetadatas = metadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public TavernData GetTavernData() => tavernData ??= new TavernData();

    [OpenBody]
    public void OnDayPassed(VeyrandWorld world, int currentDayIndex, int dayOfYear)
    {
    }

    public void GenerateNewTavernEvent() =>
        GetTavernData().SetNewEvent(RandomExtension.GetRandomBool() ? TavernData.TavernEventType.PoemChallenge : TavernData.TavernEventType.ChefChallenge);

    public TavernChefChallenge CreateNewChefChallenge()
    {
        var challenge = new TavernChefChallenge(GetPlayerNpc());
        GetTavernData().SetNewChefChallenge(challenge);
        return challenge;
    }

    [OpenBody]
    public void CloseChefShow() => throw new NotImplementedException();

    [OpenBody]
    public TavernPoemChallenge GetNewPoemChallenge() => throw new NotImplementedException();

    [OpenBody]
    public void ClosePoemShow(TavernPoemChallenge poemChallenge) => throw new NotImplementedException();

    public int GetChefChallengeGoldReward(VeyrandNpc npc) => TimesCareer(TavernMetadatas.ChefChallengeRewardTp, npc, VeyrandNpc.CareerType.Chef);

    public int GetChefChallengeGoldLossSecondReward(VeyrandNpc npc) => TimesCareer(TavernMetadatas.ChefChallengeLossRewardTp, npc, VeyrandNpc.CareerType.Chef);

    public int GetPoemChallengeGoldReward(VeyrandNpc npc) => TimesCareer(TavernMetadatas.PoemChallengeRewardGold, npc, VeyrandNpc.CareerType.Bard);

    public void RestartGame() => tavernData = null;

    public void LoadGameSave() => tavernData = LoadData<TavernData>(PREFS_TAVERN);

    public void SaveGame() => SaveData(PREFS_TAVERN, GetTavernData());

    public void ExportToGameSave(RemoteGameSave gameSave) => gameSave.TavernData = tavernData;

    public void ImportGameSave(RemoteGameSave gameSave) => tavernData = gameSave.TavernData;

    private static int TimesCareer(int gold, VeyrandNpc npc, VeyrandNpc.CareerType career) =>
        (int)(gold * VeyrandCareerEngine.Instance.GetNpcCareerGoldFactor(npc, career));
}
