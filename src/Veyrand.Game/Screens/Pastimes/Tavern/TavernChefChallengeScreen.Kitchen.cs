using Microsoft.Xna.Framework;
using Veyrand.Core.Foundation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <content>From the fire to the high table.</content>
public sealed partial class TavernChefChallengeScreen
{
    private const float BakingSeconds = 5f;
    private const int MsPerSecond = 1000;
    private const int VerdictMs = 900;
    private const int BadReaction = 4;
    private const int GoodReaction = 8;

    private async Task Bake()
    {
        Open(ChallengeStep.MealBaking, null);
        CookAvatarView.SetNpc(Player);
        MealBakingCell.SetMeal(selectedMeal, isKnown: true);
        MealBakingLabel.Text = GetStringArray("tavern_chef_challenge_loading_texts").Sample();
        MealBakingProgress.AnimationSpeed = BakingSeconds;
        MealBakingProgress.UpdateBar(0f, 0f, 100f, false);
        MealBakingProgress.UpdateBar(100f, 0f, 100f);
        await DelayAsync((int)(BakingSeconds * MsPerSecond));
        await ShowResults();
    }

    private async Task ShowResults()
    {
        playerGrade = chefChallenge.GetChefRoundGrade(Player.Id);
        ResultIntroLabel.Text = ReplaceMeal(Catalogue.ListShowResultIntros.Sample().GetText());
        GradePanel.Visible = false;
        for (var i = 0; i < Judges.Length; i++)
        {
            Judges[i].SetJudge(GetJudge(i));
            Judges[i].SetActive(false);
        }

        Open(ChallengeStep.Results, null);
        foreach (var judge in Judges)
        {
            await DelayAsync(VerdictMs);
            judge.Say(ReplaceMeal(DrawVerdict()));
            this.PlayAny(ListJudgeReactionSounds);
        }

        await DelayAsync(VerdictMs);
        GradePanel.Visible = true;
        await this.ScrambleGrade(GradeLabel, playerGrade);
        GradeLabel.Scale = new Vector2(1.4f);
        GradeLabel.ScaleTo(1f, 0.35f, Ease.OutBack);
        NextButton.Visible = true;
        NextButton.Text = GetString("common_continue");
    }

    /// <summary>Each judge sees the dish a little better or worse than it is, and nothing is said twice while there is something new to say.</summary>
    private string DrawVerdict()
    {
        var reaction = playerGrade + Random.Shared.Next(-1, 2);
        var texts = reaction <= BadReaction ? Catalogue.ListShowResultBad
            : reaction >= GoodReaction ? Catalogue.ListShowResultHigh
            : Catalogue.ListShowResultMedium;
        var text = texts.ConvertAll(item => item.GetText()).FindAll(item => !said.Contains(item)).Sample() ?? texts.Sample().GetText();
        said.Add(text);
        return text;
    }

    private string ReplaceMeal(string text) => ReplaceShowText(text
        .ReplaceWord("{{MEAL}}", selectedMeal.GetName())
        .ReplaceWord("{{INGREDIENT}}", Catalogue.GetIngredientName(selectedMeal.ListIngredients.Sample())));
}
