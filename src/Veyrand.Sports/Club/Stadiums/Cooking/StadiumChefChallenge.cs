/*
 * Runs the cooking show from the draw of contestants to the last chef standing. For each round,
 * StartCurrentRound draws the ingredient, OnMealPickedByCoach gives everybody a meal and has
 * RankCurrentRoundChefs grade it, and EndCurrentRound cuts the field and moves on. Meals and
 * grades live in two maps keyed by team id, which are emptied between rounds; judges and
 * contestants are kept as ids and looked up when needed.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Club;

/// <summary>A cooking show in progress: five rounds, each on one ingredient, until one stadium's chef is left.</summary>
[Stored]
public class StadiumChefChallenge
{
    private const int ROUNDS = 5;

    public List<string> ListJudgesId = [];
    public List<string> ListParticipantIds = [];
    public List<string> ListRemainingParticipants = [];
    /// <summary>
    /// Counts the rounds already ended, so it is 0 during the first and 5 once the show is over.
    /// </summary>
    public int CurrentRound;
    public StadiumFood.FoodIngredient CurrentRoundIngredientTheme;
    public Dictionary<string, StadiumMeal> mapChefIdAndMeal = [];
    public Dictionary<string, int> mapChefIdAndGrade = [];

    public StadiumChefChallenge()
    {
    }

    public StadiumChefChallenge(StadiumChefData chefData, IStadiumContainer stadiumContainer, Stadium coachStadium)
    {
        ListParticipantIds = DrawSome(stadiumContainer.GetListStadiums().Select(stadium => stadium.TeamId), chefData.ChefsInChallenge);
        // The coach always takes part: if the draw missed his stadium, it replaces the last one
        // drawn, which leaves the count unchanged.
        if (!ListParticipantIds.Contains(coachStadium.TeamId))
        {
            ListParticipantIds[^1] = coachStadium.TeamId;
        }

        ListRemainingParticipants = [.. ListParticipantIds];
        FillJudgesList(chefData);
    }

    public void FillJudgesList(StadiumChefData chefData) => ListJudgesId = DrawSome(chefData.ListJudges.Select(judge => judge.Id), chefData.JudgesCount);

    public void CheckJudgeSanity(StadiumData stadiumData)
    {
        // Judges are stored by id, and one no longer in the catalogue comes back as null; the
        // whole panel is then drawn again.
        if (GetJudges(stadiumData).Contains(null))
        {
            FillJudgesList(stadiumData.StadiumChefData);
        }
    }

    public void StartCurrentRound() => CurrentRoundIngredientTheme = StadiumFood.DrawIngredient();

    /// <summary>
    /// Draws anew on each call, so a caller must hold on to the meals it has shown. Fewer than
    /// three come back if the theme has fewer.
    /// </summary>
    public List<StadiumMeal> GetListAvailableMealsForTheme(StadiumData stadiumData) =>
        DrawSome(stadiumData.StadiumChefData.ListMeals.Where(meal => meal.ListIngredients.Contains(CurrentRoundIngredientTheme)), 3);

    public void OnMealPickedByCoach(StadiumData stadiumData, IStadiumContainer stadiumContainer, StadiumMeal coachMeal, string coachTeamId)
    {
        var meals = GetRemainingStadiums(stadiumContainer).ToDictionary(
            stadium => stadium.TeamId,
            stadium => stadium.TeamId == coachTeamId ? coachMeal : GetListAvailableMealsForTheme(stadiumData).Sample());
        // A missing meal stops the round before anything is stored, leaving the earlier meals and
        // grades in place.
        if (meals.ContainsValue(null))
        {
            Logger.LogError($"The cooking show has no meal with {CurrentRoundIngredientTheme}.");
            return;
        }

        mapChefIdAndMeal = meals;
        RankCurrentRoundChefs(coachTeamId, stadiumData, stadiumContainer);
        // A coach already sent home has no entry, yet his rivals' round is still graded. The meal
        // is learned only after the ranking, so a first attempt bears its penalty, and the
        // stadiums are saved again because the ranking saved them before that.
        if (meals.ContainsKey(coachTeamId))
        {
            stadiumContainer.GetNullableStadiumByTeamId(coachTeamId).Chef.OnMealSelected(coachMeal);
            stadiumContainer.SaveListStadiumsSync();
        }
    }

    public void RankCurrentRoundChefs(string coachTeamId, StadiumData stadiumData, IStadiumContainer stadiumContainer)
    {
        CheckJudgeSanity(stadiumData);
        mapChefIdAndGrade = [];
        foreach (var stadium in GetRemainingStadiums(stadiumContainer))
        {
            if (stadium.Chef == null)
            {
                StadiumEngine.GetInstance().RecruitAiChef(stadium);
            }

            // Every remaining stadium must have a meal by now, or this lookup throws.
            var meal = mapChefIdAndMeal[stadium.TeamId];
            // For example, a cooking result of 7, a flair of 1 and verdicts adding up to 2 make
            // 10; a coach's chef new to the meal loses 1 and gets 9. The clamp then holds the
            // grade within 1 to 10.
            var grade = DrawCooking(meal)
                + GetFlair(stadium.Chef, meal)
                + GetJudges(stadiumData).Sum(judge => GetVerdict(judge, meal))
                - (stadium.TeamId == coachTeamId && !stadium.Chef.KnowsMeal(meal) ? 1 : 0);
            mapChefIdAndGrade[stadium.TeamId] = stadium.Chef.LastChallengeGrade = Math.Clamp(grade, 1, 10);
        }

        Save(stadiumContainer);
    }

    /// <summary>Sends the worst chefs home; a round that was not cooked does not end.</summary>
    public void EndCurrentRound(StadiumData stadiumData, IStadiumContainer stadiumContainer)
    {
        if (mapChefIdAndGrade.Count == 0)
        {
            return;
        }

        // The number to keep must be read before CurrentRound goes up. From ten chefs the rounds
        // leave 8, 6, 4, 2 and 1, and since the best grade comes first, kept[0] is the winner
        // after the fifth.
        var kept = GetListCurrentRoundGrades(stadiumContainer).Take(GetParticipantsToKeepInThisRound()).ToList();
        ListRemainingParticipants = kept.ConvertAll(chef => GetChefStadiumId(chef, stadiumContainer));
        if (++CurrentRound == ROUNDS)
        {
            kept[0].HasWonChefChallenge();
        }

        mapChefIdAndMeal.Clear();
        mapChefIdAndGrade.Clear();
        Save(stadiumContainer);
    }

    /// <summary>
    /// Stadiums without a chef are dropped, and equal grades keep the order of the stadium list.
    /// </summary>
    public List<StadiumChef> GetListCurrentRoundGrades(IStadiumContainer stadiumContainer) =>
        [.. GetRemainingStadiums(stadiumContainer).Select(stadium => stadium.Chef).OfType<StadiumChef>().OrderByDescending(chef => chef.LastChallengeGrade)];

    public int GetParticipantsToKeepInThisRound() => CurrentRound switch
    {
        1 => 6,
        2 => 4,
        3 => 2,
        4 => 1,
        _ => 8,
    };

    public bool IsFinished() => CurrentRound == ROUNDS;

    public string GetChefStadiumId(StadiumChef chef, IStadiumContainer stadiumContainer) =>
        stadiumContainer.GetListStadiums().Find(stadium => stadium.Chef == chef)?.TeamId;

    /// <summary>
    /// Throws for a stadium without a grade, so it must be read before EndCurrentRound empties the
    /// map.
    /// </summary>
    public int GetChefRoundGrade(string stadiumId) => mapChefIdAndGrade[stadiumId];

    public StadiumMeal GetChefRoundMeal(string stadiumId) => mapChefIdAndMeal[stadiumId];

    /// <summary>
    /// Needs at least three judges, all of them found in the catalogue. MEAL becomes the name of
    /// the round's ingredient, not of a dish.
    /// </summary>
    public string ReplaceShowText(string text, StadiumData stadiumData, Stadium coachStadium)
    {
        var judges = GetJudges(stadiumData).ConvertAll(judge => judge.GetCompleteName());
        return text.Replace("JUDGE1", judges[0]).Replace("JUDGE2", judges[1]).Replace("JUDGE3", judges[2])
            .Replace("MEAL", CurrentRoundIngredientTheme.ToString())
            .Replace(Stadium.PARK_NAME_TOKEN, coachStadium.Name);
    }

    private static List<T> DrawSome<T>(IEnumerable<T> all, int count)
    {
        // Copied first so that shuffling does not disturb the source list.
        var shuffled = all.ToList();
        shuffled.Shuffle();
        return [.. shuffled.Take(count)];
    }

    private static int DrawCooking(StadiumMeal meal)
    {
        // Harder meals trade safety for a higher grade. A hard meal drawn at 6 is worth 8, but a
        // failure costing 3 brings it down to 5.
        var (ambition, successChance) = meal.Difficulty switch
        {
            StadiumMeal.MealDifficulty.Easy => (-1, 90),
            StadiumMeal.MealDifficulty.Hard => (2, 60),
            _ => (0, 80),
        };
        var grade = RandomExtension.NextInt(4, 7) + ambition;
        return SportsDice.RollsAbove(successChance) ? Math.Min(grade - RandomExtension.NextInt(2, 4), 8) : grade;
    }

    /// <summary>
    /// Counts one point up or down per matching ingredient, so the result can be negative.
    /// </summary>
    private static int GetFlair(StadiumChef chef, StadiumMeal meal) => chef.ListSpecialtyIngredients.Count(meal.ListIngredients.Contains)
        - chef.ListUnskilledIngredients.Count(meal.ListIngredients.Contains)
        + (chef.HasSpecialty(meal.Category) ? 1 : 0)
        + (chef.ChefStars >= 3 ? 1 : 0);

    /// <summary>
    /// A favourite ingredient outweighs a disliked one: a meal with both still earns 1.
    /// </summary>
    private static int GetVerdict(StadiumChef judge, StadiumMeal meal) =>
        meal.ListIngredients.Exists(judge.HasBonusWithIngredient) ? 1 : meal.ListIngredients.Exists(judge.HasMalusWithIngredient) ? -1 : 0;

    private List<StadiumChef> GetJudges(StadiumData stadiumData) => ListJudgesId.ConvertAll(stadiumData.StadiumChefData.GetChefById);

    private List<Stadium> GetRemainingStadiums(IStadiumContainer stadiumContainer) =>
        stadiumContainer.GetListStadiums().FindAll(stadium => ListRemainingParticipants.Contains(stadium.TeamId));

    // The grades that decide the round stand on the chefs, who are kept with their stadiums.
    private void Save(IStadiumContainer stadiumContainer)
    {
        stadiumContainer.SaveChefChallenge(this);
        stadiumContainer.SaveListStadiumsSync();
    }
}
