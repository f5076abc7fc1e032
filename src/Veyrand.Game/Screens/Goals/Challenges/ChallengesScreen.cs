using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;
using ChallengeType = Veyrand.Core.Goals.ChallengeModel.ChallengeType;
using ListView = Veyrand.Game.UI.ListView;
using StarterType = Veyrand.Core.Goals.ChallengeModel.StarterChallengeType;

namespace Veyrand.Game.Screens.Goals;

/// <summary>The player's goals: the first steps, those of the story, or the tasks of the day.</summary>
public sealed class ChallengesScreen : AbstractPlayerScreen
{
    private ChallengeType challengeToDisplayType;

    public ScreenHeader ToolbarTitle;
    public ListView Content;
    public RichLabel ResetChallengesTimerLabel;
    public Button DiscordButton;
    public Button HelpRecipesButton;
    public Widget TutorialFinishedScreen;
    public RichLabel OnwardLabel;

    private static ChallengesEngine Engine => ChallengesEngine.GetInstance();

    private bool IsDaily => challengeToDisplayType is not (ChallengeType.STARTER or ChallengeType.VICTORIA);

    public static string GetScreenLink() => "Challenges/Challenges";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            challengeToDisplayType = (args as ChallengesArgs)?.Type ?? ChallengeType.STARTER;
            Engine.UpdateChallenges();
            if (challengeToDisplayType == ChallengeType.STARTER &&
                Engine.ListChallenges.Find(item => item.StarterType == StarterType.OPEN_PROVINCE) is { } first)
            {
                Run(() => OnChallengeClick(first, FindModel(first)));
            }
        }

        UpdateUi();
    }

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        UpdateUi();
    }

    public void OnGoalsClick()
    {
        challengeToDisplayType = ChallengeType.VICTORIA;
        UpdateUi();
    }

    public void OnHelpRecipesClick() => NavigateToScreen(HelpRecipesScreen.GetScreenLink());

    public void OnDiscordClick() => OsTaskHelper.OpenCommunity();

    protected override void Update(float seconds)
    {
        base.Update(seconds);
        if (IsDaily)
        {
            var nextTasks = GetPlayerProfile().LastDailyChallengesGen + ChallengesEngine.DAY_DURATION_TS;
            ResetChallengesTimerLabel.Text = GetString("challenges_daily_quests_timer", TimeUtils.GetRemainingDuration(nextTasks) ?? "");
        }
    }

    private void UpdateUi()
    {
        var hasFinishedTutorial = GetSaveSettings().HasCompletedTutorial;
        var (titleKey, challenges) = challengeToDisplayType switch
        {
            ChallengeType.STARTER => ("challenges_starter_title", hasFinishedTutorial ? [] : Engine.GetStarterChallenges()),
            ChallengeType.VICTORIA => ("challenges_victoria_title", Engine.GetVictoriaChallenges()),
            _ => ("challenges_daily_quests", Engine.GetDailyChallenges()),
        };
        ToolbarTitle.Title = GetString(titleKey);
        OnwardLabel.Text = GetString(GetPlayerNpc(false) is { IsGrownUp: false } ? "challenges_tutorial_onward_child" : "challenges_tutorial_onward");
        TutorialFinishedScreen.Visible = challengeToDisplayType == ChallengeType.STARTER && hasFinishedTutorial;
        HelpRecipesButton.Visible = challengeToDisplayType == ChallengeType.VICTORIA;
        DiscordButton.Visible = IsDaily && OsTaskHelper.HasCommunity;
        ResetChallengesTimerLabel.Visible = IsDaily;
        var prospects = challengeToDisplayType == ChallengeType.VICTORIA ? GetProspects() : [];
        var next = prospects.Find(prospect => prospect is { IsReached: false, IsFar: false });
        var isRoyal = IsRulingKing(GetPlayerNpc(false));
        var tasks = challenges.FindAll(task => FindModel(task) != null).OrderByDescending(task => task.State == Challenge.ChallengeState.WAITING).ToList();

        // A reward that waits is what has brought the player here.
        var hasReward = tasks.Exists(task => task.State == Challenge.ChallengeState.WAITING);
        Content.Show<object, ChallengeCell>(
            hasReward ? tasks.Concat<object>(prospects) : prospects.Concat<object>(tasks),
            (cell, row) =>
            {
                cell.CellButton.RemoveAllListeners();
                if (row is Prospect prospect)
                {
                    cell.SetProspect(prospect, isNext: prospect == next && !isRoyal);
                    cell.CellButton.Enabled = prospect.Link != null;
                    cell.CellButton.Clicked += () => NavigateToScreen(prospect.Link, prospect.Args);
                }
                else
                {
                    ShowChallenge(cell, (Challenge)row);
                }
            },
            prospects.Count == 0 ? null : row => GetString(row is not Prospect ? "challenges_title" : isRoyal ? "prospects_royal" : "prospects_ladder"));
    }

    /// <summary>What there is to strive for outside of all tasks: for a king what his gold can buy, for everybody else the way up.</summary>
    private List<Prospect> GetProspects()
    {
        var player = GetPlayerNpc(false);
        return player == null ? []
            : IsRulingKing(player) ? [.. new RoyalWares(player, GetKingdomById(player.CurrentKingdomId)).GetWares()]
            : [.. new RankLadder(player).GetRungs()];
    }

    private static bool IsRulingKing(VeyrandNpc player) => player?.GetHighestRulingJob()?.Type == VeyrandNpcJob.JobType.King;

    private void ShowChallenge(ChallengeCell cell, Challenge challenge)
    {
        var model = FindModel(challenge);
        cell.SetChallenge(challenge, model);

        // A task of the day says all there is to it on its card.
        cell.CellButton.Enabled = challenge.State == Challenge.ChallengeState.WAITING || challenge.IsTutorialType();
        cell.CellButton.Clicked += () => Run(() => OnChallengeClick(challenge, model));
    }

    private ChallengeModel FindModel(Challenge challenge) =>
        Engine.VictoriaChallengeModels.GetTemplateModelById(challenge.ModelTemplateId)
        ?? Engine.StarterChallengeModels.GetTemplateModelById(challenge.ModelTemplateId)
        ?? (IsDaily ? Engine.ChallengeModels.GetTemplateModelById(challenge.ModelTemplateId) : null);

    private async Task OnChallengeClick(Challenge challenge, ChallengeModel model)
    {
        if (challenge.State == Challenge.ChallengeState.WAITING)
        {
            Engine.FinishChallenge(challenge);
            UpdateUi();
            PlaySound(FxManager.AvailableSounds.SUCCESS);
            var reward = challenge.IsTutorialType() || challenge.RewardValue < 1 ? "" : $"<br><br>+{challenge.RewardValue} PREMIUM";
            await DisplayConfirmPopup(GetString("challenges_done_title"), model.GetTitle() + reward, true);
        }
        else if (challenge.IsTutorialType())
        {
            await Explain(model);
        }
    }

    private async Task Explain(ChallengeModel model)
    {
        var text = $"{model.GetDescription()}<br><br>{model.GetHint().Bold()}";
        var popup = ConfirmPopup.CreateInstance(ScreenManager.ConfirmPopupTemplate, this, model.GetTitle(), text, true);
        var isStarter = model.Type == ChallengeType.STARTER;
        if (isStarter && model.StarterType is StarterType.CASUS_BELLI or StarterType.WAR)
        {
            popup.SetupSecondaryActionButton(GetString("challenges_starter_war_action"), OpenSwabiaLordPageForTutorial);
            popup.SecondaryActionButton.LeadsTo = NpcDetailsScreen.GetScreenLink();
        }

        await popup.Show();
        if (isStarter && model.StarterType is StarterType.IMPROVE_OPINION or StarterType.BUILDING or StarterType.OPEN_PROVINCE)
        {
            // What is to be done is done on the map.
            Finish();
        }
    }

    private void OpenSwabiaLordPageForTutorial()
    {
        if (Lessons.FindFoe() is { } lord)
        {
            SeeNpcDetails(lord);
        }
    }
}
