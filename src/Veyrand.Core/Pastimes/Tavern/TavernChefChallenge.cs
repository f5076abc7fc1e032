using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>The cooking show: ten cooks, three judges, five rounds.</summary>
public class TavernChefChallenge
{
    public const int JUDGES_COUNT = 3;
    public const int MAX_PARTICIPANTS = 10;

    private const int FINAL_ROUND = 4;
    private const int MEALS_TO_CHOOSE_FROM = 3;
    private const int BEST_GRADE = 10;
    private const int BEST_SPOILED_GRADE = 8;
    private const string HOST_NAME = "Dadarir";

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

    /// <summary>A new show for the player's character, against cooks whom nobody has heard of.</summary>
    public TavernChefChallenge(VeyrandNpc playerNpc)
    {
        ListParticipants.Add(JsonConverter.Clone(playerNpc));
        while (ListParticipants.Count < MAX_PARTICIPANTS)
        {
            ListParticipants.Add(TavernStranger.Create());
        }

        ListRemainingParticipants = ListParticipants.ConvertAll(npc => npc.Id);
        FillJudgesList();
    }

    private static VeyrandTavernMetadatas Catalogue => VeyrandTavernEngine.Instance.TavernMetadatas;

    public void FillJudgesList()
    {
        var judges = Catalogue.ListMealJudges.ToList();
        judges.Shuffle();
        ListJudgesId = judges.Take(JUDGES_COUNT).Select(judge => judge.Id).ToList();
    }

    /// <summary>Draws new judges when one of a saved show is no longer in the catalogue.</summary>
    public void CheckJudgeSanity()
    {
        if (ListJudgesId.Count < JUDGES_COUNT || ListJudgesId.Exists(id => Catalogue.GetMealJudgeById(id) == null))
        {
            FillJudgesList();
        }
    }

    public void StartCurrentRound() =>
        CurrentRoundIngredientTheme = Enum.GetValues<TavernChefMeal.TavernChefMealIngredient.IngredientType>().Sample();

    /// <summary>Three meals at random that hold the round's ingredient.</summary>
    public List<TavernChefMeal> GetListAvailableMealsForTheme()
    {
        Logger.Log("Current round ingredient theme: " + CurrentRoundIngredientTheme);
        var meals = Catalogue.ListMeals.FindAll(meal => meal.HasIngredient(CurrentRoundIngredientTheme));
        meals.Shuffle();
        return meals.Take(MEALS_TO_CHOOSE_FROM).ToList();
    }

    /// <summary>The player cooks this meal, everybody else one of his own choice; all are graded.</summary>
    public void OnMealPickedByPlayer(VeyrandNpc playerNpc, TavernChefMeal selectedMeal)
    {
        mapChefIdAndMeal.Clear();
        foreach (var cook in GetListRemainingParticipantsNpcs())
        {
            mapChefIdAndMeal[cook.Id] = cook.IsPlayer ? selectedMeal : GetListAvailableMealsForTheme().Sample();
        }

        RankCurrentRoundChefs();
        VeyrandCareerEngine.Instance.OnChefMealLearned(playerNpc, selectedMeal.Id);
    }

    public List<VeyrandNpc> GetListRemainingParticipantsNpcs() => ListParticipants.FindAll(npc => ListRemainingParticipants.Contains(npc.Id));

    public void RankCurrentRoundChefs()
    {
        foreach (var cook in GetListRemainingParticipantsNpcs())
        {
            mapChefIdAndGrade[cook.Id] = DrawGrade(cook, GetChefRoundMeal(cook.Id));
        }
    }

    /// <summary>Those still in the show, best first; the player's character comes first among equals.</summary>
    public List<VeyrandNpc> GetListCurrentRoundGrades() => GetListRemainingParticipantsNpcs().OrderByDescending(npc => GetChefRoundGrade(npc.Id)).ToList();

    public int GetChefRoundGrade(string npcId) => mapChefIdAndGrade[npcId];

    public TavernChefMeal GetChefRoundMeal(string npcId) => mapChefIdAndMeal[npcId];

    /// <summary>Sends the worst cooks home; after the final there is a winner.</summary>
    public void EndCurrentRound()
    {
        var ranking = GetListCurrentRoundGrades().ConvertAll(npc => npc.Id);
        ListRemainingParticipants = ranking.Take(GetParticipantsToKeepInThisRound()).ToList();
        if (CurrentRound == FINAL_ROUND)
        {
            WinnerId = ranking[0];
            SecondFinalistId = ranking.ElementAtOrDefault(1);
        }

        CurrentRound++;
        mapChefIdAndMeal.Clear();
        mapChefIdAndGrade.Clear();
    }

    public int GetParticipantsToKeepInThisRound() => CurrentRound switch
    {
        1 => 6,
        2 => 4,
        3 => 2,
        FINAL_ROUND => 1,
        _ => 8,
    };

    public bool IsFinished() => CurrentRound > FINAL_ROUND;

    public string ReplaceShowText(IStringProvider stringProvider, string text)
    {
        var ingredient = Catalogue.GetIngredientName(CurrentRoundIngredientTheme);
        for (var i = 0; i < ListJudgesId.Count; i++)
        {
            text = text.ReplaceName($"{{{{JUDGE{i + 1}}}}}", Glossary.Translate(Catalogue.GetMealJudgeById(ListJudgesId[i])?.GetCompleteName()));
        }

        return text
            .ReplaceWord("{{MEAL}}", ingredient)
            .ReplaceWord("{{INGREDIENT}}", ingredient)
            .Replace("{{SHOW}}", stringProvider.GetString("tavern_chef_challenge"))
            .Replace("{{HOST}}", HOST_NAME);
    }

    private static int DrawGrade(VeyrandNpc cook, TavernChefMeal meal)
    {
        var (bonus, threshold) = meal.Difficulty switch
        {
            TavernChefMeal.MealDifficulty.Easy => (-1, 90),
            TavernChefMeal.MealDifficulty.Hard => (2, 60),
            _ => (0, 80),
        };
        var grade = RandomExtension.NextInt(4, 7) + bonus;
        if (RandomExtension.RollD100() > threshold)
        {
            grade = Math.Min(BEST_SPOILED_GRADE, grade - RandomExtension.NextInt(2, 4));
        }

        if (cook.IsPlayer && !VeyrandCareerEngine.Instance.HasChefLearnedMeal(cook, meal.Id))
        {
            grade--;
        }

        return Math.Clamp(grade, 1, BEST_GRADE);
    }
}
