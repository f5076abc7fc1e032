using Microsoft.Xna.Framework;
using Veyrand.Core.Foundation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <content>From the fire to the high table.</content>
public sealed partial class TavernChefChallengeScreen
{
    private const float BakingSeconds = 5f;
    private const int VerdictMs = 900;
    private const int BadReaction = 4;
    private const int GoodReaction = 8;

    private async Task Bake()
    {
        Open(ChallengePage.MealBaking, null);
        MealBakingName.Text = selectedMeal.GetName();
        MealBakingLabel.Text = GetStringArray("tavern_chef_challenge_loading_texts").Sample();
        TimingLabel.Text = GetString("tavern_chef_challenge_timing");
        MealBakingProgress.AnimationSpeed = BakingSeconds;
        MealBakingProgress.UpdateBar(0f, 0f, 100f, false);
        MealBakingProgress.UpdateBar(100f, 0f, 100f);

        var seconds = BakingSeconds * (0.5f + (Random.Shared.NextSingle() * 0.4f));
        Timer.TimerDuration = seconds;
        var isWellTimed = await Timer.StartTimer();
        TimingLabel.Text = GetString(isWellTimed ? "tavern_chef_challenge_timing_good" : "tavern_chef_challenge_timing_bad");
        if (isWellTimed)
        {
            chefChallenge.ImproveGrade(Player.Id);
        }

        await DelayAsync(1200);
        await ShowResults();
    }

    private async Task ShowResults()
    {
        // Decided before anybody hears of it, so that nobody can leave and cook the round again.
        dishes = chefChallenge.GetListCurrentRoundGrades()
            .ConvertAll(cook => (cook, chefChallenge.GetChefRoundMeal(cook.Id), chefChallenge.GetChefRoundGrade(cook.Id)));
        playerGrade = chefChallenge.GetChefRoundGrade(Player.Id);
        chefChallenge.EndCurrentRound();
        ResultIntroLabel.Text = ReplaceMeal(Catalogue.ListShowResultIntros.Sample().GetText());
        GradePanel.Visible = false;
        for (var i = 0; i < Judges.Length; i++)
        {
            Judges[i].SetJudge(GetJudge(i));
            Judges[i].SetActive(false);
        }

        Open(ChallengePage.Results, null);
        var said = new HashSet<string>();
        foreach (var judge in Judges)
        {
            await DelayAsync(VerdictMs);
            judge.Say(ReplaceMeal(DrawVerdict(said)));
            PlaySound(FxManager.AvailableSounds.SOFT_CLICK);
        }

        await DelayAsync(VerdictMs);
        GradePanel.Visible = true;
        GradeLabel.Text = $"{playerGrade} / 10";
        GradeLabel.Scale = new Vector2(0.4f);
        GradeLabel.ScaleTo(1f, 0.35f, Ease.OutBack);
        PlayNoise("bell");
        NextButton.Visible = true;
        NextButton.Text = GetString("common_continue");
    }

    /// <summary>Each judge sees the dish a little better or worse than it is, and none repeats another.</summary>
    private string DrawVerdict(HashSet<string> said)
    {
        var reaction = playerGrade + Random.Shared.Next(-1, 2);
        var texts = reaction <= BadReaction ? Catalogue.ListShowResultBad
            : reaction >= GoodReaction ? Catalogue.ListShowResultHigh
            : Catalogue.ListShowResultMedium;
        var text = texts.ConvertAll(item => item.GetText()).FindAll(item => !said.Contains(item)).Sample();
        said.Add(text);
        return text;
    }

    private string ReplaceMeal(string text) => ReplaceShowText(text
        .Replace("{{MEAL}}", selectedMeal.GetName().LcFirst())
        .Replace("{{INGREDIENT}}", Catalogue.GetIngredientName(selectedMeal.ListIngredients.Sample())));
}
