using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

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

    /// <summary>An offer lasts until the next day of the calendar; then there is none for as long at least.</summary>
    public void OnDayPassed(VeyrandWorld world, int currentDayIndex, int dayOfYear)
    {
        SettleChefShow();
        if (TavernMetadatas.DayOfTavernEvent < 1 || currentDayIndex % TavernMetadatas.DayOfTavernEvent != 0)
        {
            return;
        }

        if (GetTavernData().CurrentTavernEvent != TavernData.TavernEventType.None)
        {
            GetTavernData().SetNewEvent(TavernData.TavernEventType.None);
        }
        else if (RandomExtension.RollD100() <= TavernMetadatas.ProbabilityOfTavernEvent)
        {
            GenerateNewTavernEvent();
        }
    }

    public void GenerateNewTavernEvent() =>
        GetTavernData().SetNewEvent(RandomExtension.GetRandomBool() ? TavernData.TavernEventType.PoemChallenge : TavernData.TavernEventType.ChefChallenge);

    public TavernChefChallenge CreateNewChefChallenge()
    {
        var challenge = new TavernChefChallenge(GetPlayerNpc());
        GetTavernData().SetNewChefChallenge(challenge);
        return challenge;
    }

    /// <summary>Pays the player what the show brought, and ends it.</summary>
    public void CloseChefShow()
    {
        var player = GetPlayerNpc();
        var show = GetTavernData().ChefChallenge;
        if (show != null && (show.WinnerId == player.Id || show.SecondFinalistId == player.Id))
        {
            var isWinner = show.WinnerId == player.Id;
            player.ChangeGold(isWinner ? GetChefChallengeGoldReward(player) : GetChefChallengeGoldLossSecondReward(player), "tavern_chef_challenge");
        }

        tavernData.SetNewChefChallenge(null);
        tavernData.SetNewEvent(TavernData.TavernEventType.None);
    }

    /// <summary>Closes the show if it is over for the player, should he have left before he was paid. Another contest on offer stays.</summary>
    public bool SettleChefShow()
    {
        if (tavernData?.ChefChallenge is not { } show || (!show.IsFinished() && show.ListRemainingParticipants.Contains(GetPlayerNpc().Id)))
        {
            return false;
        }

        var offer = tavernData.CurrentTavernEvent;
        CloseChefShow();
        if (offer == TavernData.TavernEventType.PoemChallenge)
        {
            tavernData.SetNewEvent(offer);
        }

        return true;
    }

    /// <summary>The day on which the contest on offer ends, or a new one may begin.</summary>
    public int GetDayOfNextChange(VeyrandWorld world)
    {
        var period = Math.Max(1, TavernMetadatas.DayOfTavernEvent);
        return ((world.CurrenDayIndex / period) + 1) * period;
    }

    public TavernPoemChallenge GetNewPoemChallenge()
    {
        var player = GetPlayerNpc();
        var poets = VeyrandCharacterEngine.Instance.GetNpcsOfAgeInKingdom(player.CurrentKingdomId).FindAll(npc => npc.Id != player.Id && npc.IsFree);
        return new TavernPoemChallenge(TavernMetadatas.ListPoemTopics.Sample(), player, poets);
    }

    /// <summary>Pays the player for the best poem; a winner whom the kingdom knows gets into the chronicles.</summary>
    public void ClosePoemShow(TavernPoemChallenge poemChallenge)
    {
        var player = GetPlayerNpc();
        if (poemChallenge.WinnerNpcId == player.Id)
        {
            player.ChangeGold(GetPoemChallengeGoldReward(player), "tavern_poem_challenge");
        }

        GetTavernData().SetNewEvent(TavernData.TavernEventType.None);
        if (VeyrandCharacterEngine.Instance.GetNpcById(poemChallenge.WinnerNpcId) is { } winner)
        {
            var text = TranslationService.Instance.GetString("tavern_poem_chronicle").Format(winner.GetDisplayName());
            ChroniclerEngine.GetInstance().AddChronicle(Chronicle.ChronicleType.Generic, winner, player.CurrentKingdomId, text);
        }
    }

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
