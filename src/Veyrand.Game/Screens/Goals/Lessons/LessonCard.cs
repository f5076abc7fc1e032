using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.War;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Goals;

/// <summary>The lesson at hand beside the map: what it is about, and what to do now.</summary>
public sealed class LessonCard : OrvantaComponent
{
    public Picture LessonIcon;
    public RichLabel NumberLabel;
    public RichLabel TitleLabel;
    public RichLabel DescriptionLabel;
    public RichLabel InstructionLabel;
    public CorgiProgressBar ClaimProgress;
    public Button CardButton;
    public Button FoeButton;
    public Button NextButton;
    public TutorialCursor FoeCursor;
    public TutorialCursor NextCursor;
    public Picture TutorialStepCompletedAnimation;

    private Challenge shownLesson;

    public void SetLesson(Challenge lesson, AbstractScreen openScreen)
    {
        var models = ChallengesEngine.GetInstance().StarterChallengeModels;
        var model = lesson == null ? null : models.GetTemplateModelById(lesson.ModelTemplateId);
        SetActive(model != null);
        if (model == null)
        {
            return;
        }

        if (lesson != shownLesson)
        {
            Introduce(lesson, model, models.ListChallengeModels);
        }

        var isDone = lesson.State == Challenge.ChallengeState.WAITING && !IsLastClickLeft(lesson, openScreen);
        if (isDone && !NextButton.Visible)
        {
            TutorialStepCompletedAnimation.Scale = new(3f);
            TutorialStepCompletedAnimation.ScaleTo(1f, 0.4f, Ease.OutBack);
        }

        TutorialStepCompletedAnimation.Visible = NextButton.Visible = isDone;
        InstructionLabel.Visible = !isDone;
        InstructionLabel.Text = GetInstruction(model).FromHtmlComplete();
        FoeButton.Visible = Lessons.IsAboutWar && !Lessons.IsWaitingForClaim && Lessons.FindFoe() != null;
        ClaimProgress.SetActive(Lessons.IsWaitingForClaim);
        if (Lessons.IsWaitingForClaim)
        {
            ClaimProgress.UpdateBar(Lessons.Claim.CurrentScore, 0f, Lessons.Claim.ScoreToReach, false);
        }
    }

    /// <summary>Two lessons count as soon as their screen opens; the card doesn't call the player away before he has done what it asked.</summary>
    private static bool IsLastClickLeft(Challenge lesson, AbstractScreen openScreen) => (lesson.StarterType, openScreen) switch
    {
        (ChallengeModel.StarterChallengeType.WAR, StartWarScreen) => true,
        (ChallengeModel.StarterChallengeType.RESEARCH, ResearchScreen or TechnologyPickerScreen or TechnologyHistoryScreen) => Lessons.AreScholarsIdle,
        _ => false,
    };

    private void Introduce(Challenge lesson, ChallengeModel model, List<ChallengeModel> models)
    {
        shownLesson = lesson;
        LessonIcon.Sprite = model.Sprite?.Name;
        NumberLabel.Text = GetString("tutorial_lesson_number", models.IndexOf(model) + 1, models.Count);
        TitleLabel.Text = model.GetTitle();
        DescriptionLabel.Text = model.GetDescription().FromHtmlComplete();
        NextButton.Text = GetString(model.IsEndOfTutorial ? "tutorial_lesson_last" : "tutorial_lesson_next");
        NextCursor.ListStepsThatCanBeDisplayed = FoeCursor.ListStepsThatCanBeDisplayed = [lesson.StarterId];
        Widget.Opacity = 0f;
        Widget.FadeTo(1f, 0.4f);
    }

    private string GetInstruction(ChallengeModel model)
    {
        if (Lessons.IsWaitingForClaim)
        {
            return GetString("tutorial_claim_wait");
        }

        if (Lessons.UnaffordablePrice is > 0 and var price)
        {
            return GetString("tutorial_claim_gold", price);
        }

        return model.StarterType == ChallengeModel.StarterChallengeType.WAR && Lessons.Claim == null ? GetString("tutorial_claim_lost") : model.GetHint();
    }
}
