using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;
using ChoiceTestType = Veyrand.Core.Simulation.VeyrandTriggerEvent.ChoiceTestType;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A letter from the sea: what has happened, what the captain asks, and how it ended.</summary>
public sealed partial class ExpeditionStoryScreen : AbstractPlayerScreen
{
    private VeyrandExpedition selectedExpedition;
    private ExpeditionStory expeditionStory;
    private bool isAnswered;

    public ScreenHeader ToolbarTitle;
    public Picture ViewImage;
    public RichLabel StoryNameLabel;
    public RichLabel StoryText;
    public AvatarView CaptainAvatarView;
    public RichLabel CaptainLabel;
    public RichLabel LieutenantLabel;
    public VerticalStackPanel ActionButtonsContainer;
    public Panel MoraleContainer;
    public CorgiProgressBar MoraleProgressBar;
    public RichLabel MoraleLabel;
    public VerticalStackPanel PostStoryChoicesContainer;
    public Button ResupplyChoiceButton;

    private static VeyrandExpeditionEngine Engine => VeyrandExpeditionEngine.Instance;

    private bool IsLossUntold => selectedExpedition is { IsDead: true } && Engine.GetExpeditionyId(selectedExpedition.Id) != null;

    public static string GetScreenLink() => "Expeditions/ExpeditionStory";

    public override string GetScreenNameForAnalytics() => null;

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            selectedExpedition = args is ExpeditionDetailsArg details ? Engine.GetExpeditionyId(details.ExpeditionId) : null;
            expeditionStory = Engine.GetCurrentStory(selectedExpedition);
        }

        if (selectedExpedition is not { HasStarted: true })
        {
            Run(WaitAndFinishScreen);
            return;
        }

        // Back from another page, the player finds the letter as he left it, and can't answer it again.
        if (!isAnswered)
        {
            UpdateUi();
        }
    }

    /// <summary>Nobody puts the letter away without hearing that the ship is lost.</summary>
    public override void OnBackPressed()
    {
        if (IsLossUntold)
        {
            Run(FinishExpedition);
        }
        else
        {
            base.OnBackPressed();
        }
    }

    public void OnChoiceClick(ExpeditionChoice choice)
    {
        isAnswered = true;
        var morale = selectedExpedition.CurrentMorale;
        DisplayChoiceResult(choice, Engine.PlayStoryChoice(selectedExpedition, expeditionStory, choice), morale);
    }

    public void OnPostStoryContinueClick() => Finish();

    public void OnResupplyClick()
    {
        if (!CanPay(Engine.ExpeditionsMetadatas.ResupplyMoralePrice))
        {
            return;
        }

        Engine.ResupplyExpeditions(selectedExpedition, GetPlayerNpc(false));
        Toast(GetString("expeditions_resupplied", selectedExpedition.CurrentMorale));
        PlaySound(FxManager.AvailableSounds.ECONOMY);
        Finish();
    }

    public void OnCancelExpeditionClick()
    {
        Engine.CancelExpedition(selectedExpedition);
        Finish();
    }

    /// <summary>The way to the map leaves no room for a popup.</summary>
    public override void Settle()
    {
        if (IsLossUntold)
        {
            Engine.FinishExpedition(selectedExpedition, GetPlayerNpc(false));
            Toast(GetString("expeditions_death"));
        }
    }

    private void UpdateUi()
    {
        var captain = selectedExpedition.CaptainNpc;
        ToolbarTitle.Title = selectedExpedition.Name;
        CaptainAvatarView.SetNpc((VeyrandNpc)captain);
        CaptainLabel.Text = captain.GetCompleteName();
        LieutenantLabel.Text = GetString("expeditions_lieutenant", captain.LieutenantName);
        ClearActions();
        if (selectedExpedition.IsDead)
        {
            ViewImage.Sprite = VoyagePictures.Storm;
            UpdateMoraleUi();
            Run(FinishExpedition);
            return;
        }

        if (selectedExpedition.IsFinished)
        {
            ShowHomecoming();
            return;
        }

        if (expeditionStory == null)
        {
            // A letter that this game no longer knows can't be answered, and must not keep the ship waiting for ever.
            selectedExpedition.OnStoryEnd(Engine.ExpeditionsMetadatas);
            Run(WaitAndFinishScreen);
            return;
        }

        ViewImage.Sprite = VoyagePictures.Get(expeditionStory);
        StoryNameLabel.Text = TransformText(expeditionStory.GetTitle());
        StoryText.Text = TransformText(expeditionStory.GetText());
        if (expeditionStory.IsQte)
        {
            DisplayStartQteButton();
        }
        else
        {
            expeditionStory.ListChoices.ForEach(choice => AddActionButton(choice.GetLabelWithAttribute(captain), GetHint(choice), () => OnChoiceClick(choice)));
        }

        UpdateMoraleUi();
    }

    private void ShowHomecoming()
    {
        ViewImage.Sprite = VoyagePictures.Get(selectedExpedition.Theme);
        StoryNameLabel.Text = GetString("expeditions_end_title");
        var text = GetString("expeditions_end_message", selectedExpedition.CaptainNpc.GetCompleteName(), Engine.GetExpeditionReward(selectedExpedition));
        if (selectedExpedition.ContainsArtefactFragment)
        {
            text += "<br><br>" + GetString("expeditions_end_message_with_artefact");
        }

        StoryText.Text = text.FromHtmlComplete();
        MoraleContainer.Visible = false;
        AddActionButton(GetString("close"), null, () =>
        {
            Engine.FinishExpedition(selectedExpedition, GetPlayerNpc(false));
            PlaySound(FxManager.AvailableSounds.SUCCESS);
            Finish();
        });
    }

    private void DisplayChoiceResult(ExpeditionChoice choice, bool isSuccess, int moraleBefore)
    {
        var change = selectedExpedition.CurrentMorale - moraleBefore;
        var outcome = change == 0 ? "" : "<br><br><b>" + (change > 0
            ? GetString("expeditions_morale_gain", change).ColorForGreenBonus()
            : GetString("expeditions_morale_loss", -change).ColorForRedBonus()) + "</b>";
        StoryText.Text = TransformText(isSuccess ? choice.GetSuccessText() : choice.GetFailureText()) + outcome;
        UpdateMoraleUi();
        ClearActions();
        AddActionButton(GetString("common_continue"), null, () => Run(FinishExpedition));
    }

    /// <summary>What becomes of the voyage after the letter: orders for the living, the news of the dead.</summary>
    private async Task FinishExpedition()
    {
        ClearActions();
        if (!selectedExpedition.IsDead)
        {
            StoryText.Text = GetString("expeditions_orders");
            PostStoryChoicesContainer.Visible = true;
            ResupplyChoiceButton.Visible = selectedExpedition.CanResupply;
            ResupplyChoiceButton.Text = GetString(
                "expeditions_resupply", Engine.ExpeditionsMetadatas.ResupplyMoraleBonus, Engine.ExpeditionsMetadatas.ResupplyMoralePrice).FromHtmlComplete();
            return;
        }

        Engine.FinishExpedition(selectedExpedition, GetPlayerNpc(false));
        await DisplayConfirmPopup(selectedExpedition.Name, GetString("expeditions_death"), true, new Sprite(VoyagePictures.Storm));
        if (!IsDestroyed)
        {
            Finish();
        }
    }

    private void UpdateMoraleUi()
    {
        MoraleLabel.Text = GetString("expeditions_morale", selectedExpedition.CurrentMorale);
        MoraleProgressBar.UpdateBar(selectedExpedition.CurrentMorale, 0, 100);
    }

    private void ClearActions() => ActionButtonsContainer.DestroyAllChildren();

    private void AddActionButton(string label, string hint, Action clickAction)
    {
        var view = InstantiateTemplate<EventChoiceView>(null, ActionButtonsContainer);
        view.ChoiceLabel.Text = label.FromHtmlComplete();
        view.HintLabel.Text = hint ?? "";
        view.HintLabel.Visible = hint != null;
        view.ChoiceButton.Clicked += clickAction;
    }

    private string GetHint(ExpeditionChoice choice)
    {
        var talent = choice.TestType switch
        {
            ChoiceTestType.Economy => 0,
            ChoiceTestType.Diplomacy => 1,
            ChoiceTestType.Intrigue => 2,
            ChoiceTestType.Learning => 4,
            ChoiceTestType.Random => -1,
            _ => 3,
        };
        return talent < 0
            ? GetString("expeditions_choice_random")
            : GetString("common_labelled", GetStringArray("talent_names")[talent], choice.GetDifficultyLabel(selectedExpedition.CaptainNpc));
    }

    private string TransformText(string text)
    {
        var engine = DataContainer.Instance.ProceduralTextEngine;
        if (selectedExpedition.CaptainNpc is { } captain)
        {
            var name = captain.GetCompleteName().Bold();
            text = text.ReplaceName("{CAPTAIN}", name).ReplaceName("CAPTAIN", name).ReplaceName("{LIEUTENANT}", captain.LieutenantName);
            text = engine.ReplaceGenderTexts(text, captain, false);
        }

        return engine.ReplaceAllProceduralText(text, '|').FromHtmlComplete();
    }
}
