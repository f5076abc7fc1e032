using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.UI;
using AdvisorType = Veyrand.Core.Realm.VeyrandAdvisorsCouncil.AdvisorType;
using StepType = Veyrand.Core.Pastimes.VeyrandDungeonMetadata.DungeonStep.QuestStepType;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>Three people and a bag go down below the ground; with luck all of them come up again.</summary>
public sealed class DungeonMainScreen : AbstractPlayerScreen
{
    private const float FadeSeconds = 0.25f;

    private readonly List<DungeonFighterCell> listFightCells = [];
    private int currentPageIndex = -1;
    private VeyrandDungeonInstance currentDungeon;
    private VeyrandDungeonFight currentFight;
    private float timeSinceLastAction;

    /// <summary>Long enough to read who has hit whom.</summary>
    public float TimeBetweenActionsInSec = 0.6f;

    public ScreenHeader TitleLabel;
    public CanvasGroup[] Pages;
    public RichLabel DialogLabel;
    public VerticalStackPanel DialogActionButtonsContainer;
    public EvenGrid MonstersContainer;
    public EvenGrid NpcsContainer;
    public RichLabel FightLogLabel;
    public RichLabel DefeatLabel;

    public enum DungeonPage
    {
        Text = 0,
        Fight = 1,
        Defeat = 2,
    }

    private static VeyrandDungeonEngine Engine => VeyrandDungeonEngine.Instance;

    public static string GetScreenLink() => "Dungeon/DungeonMain";

    public override string GetScreenNameForAnalytics() => "SCREEN_DUNGEON_MAIN";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (fromBack)
        {
            return;
        }

        var player = GetPlayerNpc(false);
        var council = player.GetAdvisorsCouncil();
        currentDungeon = Engine.CreateDungeon(player, council?.GetAdvisorForType(AdvisorType.RoyalCaptain), council?.GetAdvisorForType(AdvisorType.Military));
        TitleLabel.Title = currentDungeon.GetMetadata().NameAndTranslations.GetText();
        UpdateCurrentStepUi();
    }

    protected override void Update(float seconds)
    {
        base.Update(seconds);
        if (currentFight is not { IsFinished: false })
        {
            return;
        }

        timeSinceLastAction += seconds;
        if (timeSinceLastAction < TimeBetweenActionsInSec)
        {
            return;
        }

        timeSinceLastAction = 0f;
        var log = currentFight.PlayNextAction();
        if (currentFight.IsFinished)
        {
            if (currentFight.IsWinForPlayer())
            {
                currentDungeon.AdvanceToNextStep();
            }
            else
            {
                ShowDefeat();
            }
        }

        UpdateFightUi(log);
    }

    private void UpdateCurrentStepUi()
    {
        if (currentDungeon.IsFinished())
        {
            ShowHomecoming();
            return;
        }

        var step = currentDungeon.GetCurrentStep();
        if (step.Type == StepType.Combat)
        {
            ChangePage(DungeonPage.Fight);
            StartFight();
            return;
        }

        ChangePage(DungeonPage.Text);
        UpdateDialogUi(step);
    }

    private void ChangePage(DungeonPage page)
    {
        if (currentPageIndex == (int)page)
        {
            return;
        }

        currentPageIndex = (int)page;
        for (var i = 0; i < Pages.Length; i++)
        {
            Pages[i].Visible = i == currentPageIndex;
        }

        Pages[currentPageIndex].Opacity = 0f;
        Pages[currentPageIndex].FadeTo(1f, FadeSeconds);
    }

    private void UpdateDialogUi(VeyrandDungeonMetadata.DungeonStep step)
    {
        ClearDialogButtons();
        DialogLabel.Text = TransformText(step.DialogText?.GetText());
        if (step.Type != StepType.AttributeTest || step.ListChoices.Count == 0)
        {
            AddDialogButton(GetString("common_continue"), () =>
            {
                currentDungeon.AdvanceToNextStep();
                UpdateCurrentStepUi();
            });
            return;
        }

        foreach (var check in step.ListChoices)
        {
            var chance = GetString("dungeon_chance", GetStringArray("dungeon_talents")[(int)check.TestType], Engine.GetChancesInSix(check));
            AddDialogButton(check.LabelAndTranslations.GetText(), () => OnCheckClick(check), chance);
        }
    }

    private void OnCheckClick(VeyrandDungeonCheckMetadata check)
    {
        var isSuccess = Engine.MakeAttributeCheck(check);
        PlaySound(isSuccess ? FxManager.AvailableSounds.SUCCESS : FxManager.AvailableSounds.FAILURE);
        DialogLabel.Text = TransformText((isSuccess ? check.SuccessTextAndTranslations : check.FailureTextAndTranslations).GetText());
        ClearDialogButtons();
        AddDialogButton(GetString("common_continue"), UpdateCurrentStepUi);
    }

    private void ClearDialogButtons() => DialogActionButtonsContainer.DestroyAllChildren();

    private void AddDialogButton(string label, Action clickAction, string hint = null)
    {
        var view = InstantiateTemplate<EventChoiceView>(null, DialogActionButtonsContainer);
        view.ChoiceLabel.Text = label;
        view.HintLabel.Text = hint ?? "";
        view.HintLabel.Visible = hint != null;
        view.ChoiceButton.Clicked += clickAction;
    }

    private void StartFight()
    {
        currentFight = Engine.GetCurrentFight();
        timeSinceLastAction = 0f;
        listFightCells.Clear();
        UpdateFightUi(null);
    }

    private void UpdateFightUi(VeyrandDungeonFightLog fightLog)
    {
        if (currentFight.IsFinished)
        {
            if (currentFight.IsWinForPlayer())
            {
                PlaySound(FxManager.AvailableSounds.SUCCESS);
                var words = RandomExtension.SampleWording(GetString("dungeon_fight_won_text").Split("||"));
                Run(() => DisplayConfirmPopup(GetString("dungeon_fight_won"), words, true));
                UpdateCurrentStepUi();
            }

            return;
        }

        if (listFightCells.Count == 0)
        {
            MonstersContainer.DestroyAllChildren();
            NpcsContainer.DestroyAllChildren();
            currentFight.ListParticipants.ForEach(fighter => AddFightCharacterCell(fighter, fighter.IsNpc() ? NpcsContainer : MonstersContainer));
            MonstersContainer.Columns = Math.Max(1, currentFight.GetListMonsters().Count);
            NpcsContainer.Columns = currentFight.GetListNpcs().Count;
        }
        else
        {
            listFightCells.ForEach(cell => cell.Refresh());
        }

        FightLogLabel.Text = fightLog == null ? GetString("dungeon_fight_start") : RichText.Escape(fightLog.GetDescription(currentFight));
    }

    private void AddFightCharacterCell(VeyrandDungeonCharacter character, Container parent)
    {
        var cell = InstantiateTemplate<DungeonFighterCell>(null, parent);
        cell.SetCharacter(character);
        listFightCells.Add(cell);
    }

    private void ShowDefeat()
    {
        var wound = Engine.WoundAfterDefeat(GetPlayerNpc(false));
        DefeatLabel.Text = TransformText(currentDungeon.GetMetadata().LossTextAndTranslations.GetText())
            + "<br><br>" + GetString("dungeon_defeat_wound", wound).ColorForRedBonus();
        PlaySound(FxManager.AvailableSounds.FAILURE);
        ChangePage(DungeonPage.Defeat);
    }

    private void ShowHomecoming()
    {
        ChangePage(DungeonPage.Text);
        ClearDialogButtons();
        var rewards = Engine.TakeRewards(GetPlayerNpc(false));
        DialogLabel.Text = TransformText(currentDungeon.GetMetadata().VictoryTextAndTranslations.GetText()) + DescribeRewards(rewards);
        AddDialogButton(GetString("dungeon_leave"), OnBackPressed);
    }

    private string DescribeRewards(List<VeyrandTriggerEvent.ChoiceReward> rewards)
    {
        var words = DataContainer.Instance.ProceduralTextEngine;
        var texts = new MidSentenceStrings(TranslationService.Instance);
        var labels = rewards.GroupBy(reward => reward.Type).Select(group =>
        {
            var sum = new VeyrandTriggerEvent.ChoiceReward { Type = group.Key, RewardNumberValue = group.Sum(reward => reward.RewardNumberValue) };
            return words.ReplaceAllProceduralText(sum.GetRewardLabel(GetPlayerNpc(false), null, texts), '|').FromHtmlComplete();
        }).ToList();
        return labels.Count == 0 ? "" : "<br><br>" + GetString("dungeon_found").Bold() + " " + string.Join(", ", labels);
    }

    /// <summary>The catalogue holds several tellings of a passage, between double bars.</summary>
    private string TransformText(string text)
    {
        text = RandomExtension.SampleWording(text?.Split("||"));
        var words = DataContainer.Instance.ProceduralTextEngine;
        var second = currentDungeon.GetSecondNpc();
        text = (text ?? "")
            .ReplaceName("{{PLAYER}}", RichText.Escape(GetPlayerNpc(false).GetDisplayName()).Bold())
            .Replace("{{NPC2}}", RichText.Escape(second?.Name ?? GetString("dungeon_missing_companion")).Bold())
            .Replace("{{NPC3}}", RichText.Escape(currentDungeon.GetThirdNpc()?.Name ?? GetString("dungeon_missing_bearer")).Bold());
        if (second != null)
        {
            text = words.ReplaceGenderTexts(text, second, false);
        }

        return words.ReplaceAllProceduralText(text, '|').FromHtmlComplete();
    }
}
