namespace Veyrand.Core;

/// <summary>The cooking show: ten cooks, three judges, five rounds.</summary>
public class TavernChefChallenge
{
    public const int JUDGES_COUNT = 3;
    public const int MAX_PARTICIPANTS = 10;

    public List<string> ListJudgesId { get; set; } = [];

    public List<VeyrandNpc> ListParticipants { get; set; } = [];

    public List<string> ListRemainingParticipants { get; set; } = [];

    public int CurrentRound { get; set; }

    public TavernChefMeal.TavernChefMealIngredient.IngredientType CurrentRoundIngredientTheme;

    public string WinnerId { get; set; }

    public string SecondFinalistId { get; set; }

    public Dictionary<string, TavernChefMeal> mapChefIdAndMeal = [];
    public Dictionary<string, int> mapChefIdAndGrade = [];

    public TavernChefChallenge()
    {
    }

    [OpenBody]
    public TavernChefChallenge(VeyrandNpc playerNpc) => throw new NotImplementedException();

    [OpenBody]
    public void FillJudgesList() => throw new NotImplementedException();

    [OpenBody]
    public void CheckJudgeSanity() => throw new NotImplementedException();

    [OpenBody]
    public void StartCurrentRound() => throw new NotImplementedException();

    [OpenBody]
    public List<TavernChefMeal> GetListAvailableMealsForTheme() => throw new NotImplementedException();

    [OpenBody]
    public void OnMealPickedByPlayer(VeyrandNpc playerNpc, TavernChefMeal selectedMeal) => throw new NotImplementedException();

    public List<VeyrandNpc> GetListRemainingParticipantsNpcs() => ListParticipants.FindAll(npc => ListRemainingParticipants.Contains(npc.Id));

    [OpenBody]
    public void RankCurrentRoundChefs() => throw new NotImplementedException();

    public List<VeyrandNpc> GetListCurrentRoundGrades() => GetListRemainingParticipantsNpcs().OrderByDescending(npc => GetChefRoundGrade(npc.Id)).ToList();

    public int GetChefRoundGrade(string npcId) => mapChefIdAndGrade[npcId];

    public TavernChefMeal GetChefRoundMeal(string npcId) => mapChefIdAndMeal[npcId];

    [OpenBody]
    public void EndCurrentRound() => throw new NotImplementedException();

    [OpenBody]
    public int GetParticipantsToKeepInThisRound() => throw new NotImplementedException();

    public bool IsFinished() => CurrentRound == 5;

    [OpenBody]
    public string ReplaceShowText(IStringProvider stringProvider, string text) => throw new NotImplementedException();
}
