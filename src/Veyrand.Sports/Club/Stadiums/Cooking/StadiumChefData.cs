/*
 * Holds the settings, judges, meals and texts from which StadiumChefChallenge runs the cooking
 * show. The challenge draws its panel and dishes from these lists and finds judges again through
 * GetChefById. Both classes have a ReplaceShowText: this one fills in the show's fixed facts, the
 * other those of the current round.
 */
using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Sports.Club;

/// <summary>The cooking show's judges, dishes, rewards and patter.</summary>
public class StadiumChefData
{
    [MustBeSet]
    public string ShowName;
    public int ChefsInChallenge = 10;
    /// <summary>
    /// Must not go below 3, because the challenge's texts name three judges by position.
    /// </summary>
    public int JudgesCount = 3;
    public int PriceToRecruit = 750;
    [MustBeSet]
    public int ShowRewardTp;
    [MustBeSet]
    public int ShowRewardFinalLossTp;
    [MustBeSet]
    public List<StadiumChef> ListJudges = [];
    [MustBeSet]
    public List<string> ListChefBios = [];
    /// <summary>
    /// Each ingredient should appear in at least three meals, since that many are offered per
    /// round.
    /// </summary>
    [MustBeSet]
    public List<StadiumMeal> ListMeals = [];
    [MustBeSet]
    public List<Rgba> ListSkinColors = [];
    [MustBeSet]
    public List<Rgba> ListHairColors = [];
    public StadiumChef ShowHost;
    [Percent]
    public int PunchLineProbability;
    [MustBeSet]
    public List<string> ListShowInitTexts = [];
    [MustBeSet]
    public List<string> ListShowMealIntros = [];
    [MustBeSet]
    public List<string> ListShowMealSelectionTexts = [];
    [MustBeSet]
    public List<string> ListShowResultIntros = [];
    [MustBeSet]
    public List<string> ListShowResultBad = [];
    [MustBeSet]
    public List<string> ListShowResultMedium = [];
    [MustBeSet]
    public List<string> ListShowResultHigh = [];
    [MustBeSet]
    public List<string> ListShowFinalWin = [];
    [MustBeSet]
    public List<string> ListShowFinalLoss = [];

    /// <summary>
    /// Searches the judges only and returns null for an unknown id, which CheckJudgeSanity relies
    /// on to notice a stale panel.
    /// </summary>
    public StadiumChef GetChefById(string id) => ListJudges.Find(judge => judge.Id == id);

    public void CheckIngredientData()
    {
        foreach (var ingredient in Enum.GetValues<StadiumFood.FoodIngredient>())
        {
            // Reports ingredients with two meals or fewer, too few for a full choice of three; it
            // only logs and changes nothing.
            if (ListMeals.Count(meal => meal.ListIngredients.Contains(ingredient)) <= 2)
            {
                Logger.Log("Not enough meals for " + ingredient);
            }
        }
    }

    /// <summary>
    /// ShowHost must be set, even for a text that does not mention the host.
    /// </summary>
    public string ReplaceShowText(string text) =>
        text.Replace("SHOW", ShowName).Replace("JUDGESCOUNT", JudgesCount.ToString(CultureInfo.InvariantCulture)).Replace("HOST", ShowHost.GetCompleteName());
}
