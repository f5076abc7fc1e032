using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Budget = Veyrand.Core.Simulation.VeyrandSuperActivityMetadata.VeyrandSuperActivityBudgetOption;
using Goal = Veyrand.Core.Simulation.VeyrandSuperActivityMetadata.VeyrandSuperActivityGoal;

namespace Veyrand.Game.Screens.Simulation;

/// <summary>A great undertaking: first the player says what it may cost, then what it is for.</summary>
public sealed partial class SuperActivityScreen : AbstractPlayerScreen
{
    private const int FrameMs = 16;

    private VeyrandActivityMetadata activityMetadata;
    private VeyrandSuperActivityMetadata superActivityMetadata;
    private bool isActivityStarted;
    private Budget selectedBudget;
    private Goal selectedGoal;

    public ScreenHeader ToolbarTitle;
    public Picture Image;
    public RichLabel IntroText;
    public Container Content;
    public float InitialDelayFadeQuestionButtons = 0.3f;
    public float DelayFadeQuestionButtons = 0.12f;

    private static VeyrandEventDirectorEngine Director => VeyrandEventDirectorEngine.Instance;

    private VeyrandNpc Player => GetPlayerNpc(false);

    public static string GetScreenLink() => "Kingdom/SuperActivity";

    public override string GetScreenNameForAnalytics() => null;

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            if (args is NpcPickerResult { SelectedNpc: { } target })
            {
                Run(() => StartWith(target));
            }

            return;
        }

        activityMetadata = Director.VeyrandActivityMetadatas.GetActivityMetadataById((args as GenericPickerResultArgs)?.SelectedId);
        superActivityMetadata = activityMetadata is { IsSuperActivity: true }
            ? Director.VeyrandSuperActivityMetadatas.GetActivityMetadataById(activityMetadata.SuperActivityId)
            : null;
        if (superActivityMetadata == null)
        {
            Run(WaitAndFinishScreen);
            return;
        }

        ToolbarTitle.Title = activityMetadata.GetName();
        Image.Sprite = activityMetadata.ActivityConfirmPopupImage?.Name;
        Image.Visible = UiResources.Art.Has(Image.Sprite);
        Ask(superActivityMetadata.BudgetIntroLabelAndTranslations?.GetText(), superActivityMetadata.ListBudgetOptions, DescribeBudget, OnBudgetClick);
    }

    /// <summary>Shows a question and its answers, one after the other.</summary>
    private void Ask<T>(string question, List<T> answers, Func<T, string> getLabel, Action<T> onAnswer)
    {
        IntroText.Text = Transform(question);
        Content.DestroyAllChildren();
        for (var i = 0; i < answers.Count; i++)
        {
            var answer = answers[i];
            AddResponseButton(getLabel(answer), i, () => onAnswer(answer));
        }
    }

    private void AddResponseButton(string text, int index, Action onClick)
    {
        var cell = InstantiateTemplate<SuperActivityCell>(null, Content);
        cell.Label.Text = text.FromHtmlComplete();
        cell.CellButton.Clicked += () =>
        {
            // The second half of a double click would choose an answer that can't be read yet.
            if (cell.Widget.Opacity > 0f)
            {
                onClick();
            }
        };
        cell.Widget.Opacity = 0f;
        cell.Widget.FadeTo(1f, AnimationUtils.FadeSeconds).After(InitialDelayFadeQuestionButtons + (DelayFadeQuestionButtons * index));
    }

    private string DescribeBudget(Budget option)
    {
        var label = GetRefusal(WithBudget(option)) == null ? option.GetLabel() : $"<color=bad>{option.GetLabel()}</color>";
        return $"{label}<br><size=80%><color=ink-soft>{GetString("activities_budget_occasions", option.EventsCount)}</color></size>";
    }

    private string DescribeGoal(Goal goal) =>
        Director.IsSuperActivityGoalAvailable(Player, goal, out _) ? goal.GetLabel() : $"<color=ink-soft>{goal.GetLabel()}</color>";

    private string Transform(string text)
    {
        var engine = DataContainer.Instance.ProceduralTextEngine;
        return engine.ReplaceAllProceduralText(engine.ReplaceLordNpcText(text ?? "", Player), '|').FromHtmlComplete();
    }

    private void OnBudgetClick(Budget option)
    {
        if (GetRefusal(WithBudget(option)) is { } refusal)
        {
            Toast(refusal);
            return;
        }

        selectedBudget = option;
        PlaySound(FxManager.AvailableSounds.CLICK);
        Ask(superActivityMetadata.GoalIntroLabelAndTranslations?.GetText(), superActivityMetadata.GetListAvailableGoals(Player), DescribeGoal, OnGoalClick);
    }

    private void OnGoalClick(Goal goal)
    {
        if (!Director.IsSuperActivityGoalAvailable(Player, goal, out var errorKey))
        {
            var isWithoutPlot = goal.RequiresActivePlot && VeyrandPlotEngine.Instance.GetPlotStartedByNpc(Player) == null;
            ToastWithTranslation(isWithoutPlot ? "super_activity_error_no_active_plot" : errorKey);
            return;
        }

        selectedGoal = goal;
        if (!goal.DoEventsNeedTargetNpc)
        {
            ValidateEvent(null);
        }
        else if (goal.UsesNpcPickerForTarget)
        {
            PickTarget(goal);
        }
        else if (goal.RequiresActivePlot)
        {
            var plot = VeyrandPlotEngine.Instance.GetPlotsInvolvingNpc(Player).FirstOrDefault();
            var target = GetNpcById(plot?.TargetNpcId);
            if (target is { IsDead: false })
            {
                ValidateEvent(target);
            }
            else
            {
                ToastWithTranslation(plot == null ? "super_activity_error_no_active_plot" : "activities_forbidden");
            }
        }
    }

    private void PickTarget(Goal goal)
    {
        var candidates = VeyrandCharacterEngine.Instance.GetNpcsInKingdom(Player.CurrentKingdomId)
            .Where(npc => npc.Id != Player.Id && IsSuitable(npc, goal))
            .OrderByDescending(npc => npc.GetHighestJob()?.Type)
            .ThenBy(npc => npc.FirstName, StringComparer.CurrentCulture)
            .ToList();
        if (candidates.Count == 0)
        {
            ToastWithTranslation("activities_no_target");
            return;
        }

        NavigateToScreen(
            NpcPickerScreen.GetScreenLink(),
            new NpcPickerArgs(activityMetadata.GetName(), candidates, NpcPickerScreen.NpcPickerConfig.RelationshipWith, true, -1));
    }

    private bool IsSuitable(VeyrandNpc npc, Goal goal)
    {
        if (!CanCome(npc) || (goal.RequiresActivePlot && VeyrandPlotEngine.Instance.GetPlotStartedByNpc(Player)?.TargetNpcId == npc.Id))
        {
            return false;
        }

        return goal.RequiresTargetToBeRuling
            ? npc.IsRuling()
            : !goal.RequiresTargetToBePotentialLover || (npc.IsFemale() != Player.IsFemale() && npc.Id != Player.SpouseId && Player.CanLove(npc));
    }

    private static bool CanCome(VeyrandNpc guest) => guest is { IsFree: true, IsOfAge: true };

    // The picker is still closing above this screen.
    private async Task StartWith(VeyrandNpc target)
    {
        await DelayAsync(FrameMs);
        if (CanCome(target))
        {
            ValidateEvent(target);
        }
        else
        {
            ToastWithTranslation("activities_not_any_more");
        }
    }

    private ActivityLaunch WithBudget(Budget option) => new(Player, activityMetadata) { Budget = option };

    /// <summary>Only now everything is paid, and the first guests are on their way.</summary>
    private void ValidateEvent(VeyrandNpc target)
    {
        if (isActivityStarted || !TryLaunch(WithBudget(selectedBudget) with { Goal = selectedGoal, Target = target }))
        {
            return;
        }

        isActivityStarted = true;
        Toast(activityMetadata.GetStartSuccessMessage());
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        Finish();
    }
}
