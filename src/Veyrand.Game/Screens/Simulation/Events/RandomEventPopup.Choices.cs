/*
 * Turns the choices of an event into buttons and carries out the one that is picked. AddChoices
 * makes the buttons with hints from DescribeChoice, and ShowButtons keeps them inert for a moment.
 * OnChoiceClick applies the choice: one with a test goes on to ShowOutcome, which replaces the
 * buttons with a single one for closing, while one without a test may ask for names and then
 * closes the popup. IsInteractive on the button canvas is the lock against a second answer, and
 * isOutcomeShown decides whether the popup stays open after the click.
 */
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;
using EventChoice = Veyrand.Core.Simulation.VeyrandTriggerEvent.EventChoice;
using RewardType = Veyrand.Core.Simulation.VeyrandTriggerEvent.ChoiceReward.RewardType;
using TestType = Veyrand.Core.Simulation.VeyrandTriggerEvent.ChoiceTestType;

namespace Veyrand.Game.Screens.Simulation;

/// <content>The player's answers and what comes of them.</content>
public sealed partial class RandomEventPopup
{
    /// <summary>
    /// In a duel a needed roll up to 2 is called easy, 3 or 4 fair, and anything higher hard.
    /// </summary>
    private const int EasyRoll = 2;
    private const int FairRoll = 4;
    /// <summary>
    /// Outside duels, a needed roll above this is described as hopeless.
    /// </summary>
    private const int HighestRoll = 6;

    /// <summary>The second half of a double click must not close what the dice have said.</summary>
    private const int DelayBeforeCloseAppearsMs = 500;

    private void AddChoices()
    {
        var choices = triggerEvent.GetListAvailableChoices(player, triggerEvent.GetTargetNpc());
        GuardianLabel.Text = GetString("events_guardian");
        // The guardian is mentioned only where there is a real choice, the player is under age and
        // the event is not one of childhood.
        GuardianLabel.Visible = choices.Count > 1 && player is { IsOfAge: false } && !triggerEvent.IsOfChildhood;
        if (choices.Count == 0)
        {
            // Without this button an event with no choices could not be answered; it closes the
            // popup and applies nothing.
            AddButton(GetString("continue"), "", Hide);
        }

        foreach (var choice in choices)
        {
            AddButton(TransformText(choice.GetLabel()), DescribeChoice(choice), () => Run(() => OnChoiceClick(choice)));
        }
    }

    // Their place is there from the beginning, so that nothing moves when they appear.
    private async Task ShowButtons(int delayMs)
    {
        // The buttons must already be in the container, because their height counts in the
        // fitting. After an outcome this also fits the new text.
        FitIntoWindow();
        ActionButtonsContainerCanvas.Opacity = 0f;
        // While this is off, OnChoiceClick returns at once and Update does not count time towards
        // the number keys.
        ActionButtonsContainerCanvas.IsInteractive = false;
        await DelayAsync(delayMs);
        ActionButtonsContainerCanvas.IsInteractive = true;
        AnimationUtils.FadeIn(ActionButtonsContainerCanvas);
    }

    private void AddButton(string text, string hint, Action onClick)
    {
        var view = InstantiateTemplate<EventChoiceView>(null, ActionButtonsContainer);
        // The whole answer is a button, so links inside it are removed from the label and the
        // hint.
        view.ChoiceLabel.Text = RichText.WithoutLinks(text);
        view.HintLabel.Text = RichText.WithoutLinks(hint.FromHtmlComplete());
        view.HintLabel.Visible = hint.Length > 0;
        view.ChoiceButton.Clicked += onClick;
    }

    private async Task OnChoiceClick(EventChoice choice)
    {
        // The first answer counts, however fast the second click comes.
        if (!ActionButtonsContainerCanvas.IsInteractive)
        {
            return;
        }

        // Set before the first await, so that a second click already finds the lock closed.
        ActionButtonsContainerCanvas.IsInteractive = false;
        PlaySound(FxManager.AvailableSounds.CLICK);
        try
        {
            var outcome = VeyrandEventDirectorEngine.Instance.ApplyChoice(triggerEvent, choice);
            if (choice.HasTest)
            {
                // The finally block still runs after this return, but ShowOutcome has set
                // isOutcomeShown by then, so the popup stays. If it throws before that, the popup
                // is hidden.
                ShowOutcome(outcome);
                return;
            }

            AppliedRewards = outcome.Rewards;
            // The dialogs come one after the other, and the finally block hides the popup only
            // after both, so whoever awaits Show gets control back with the names settled.
            await OpenRenameDialog(RewardType.RENAME_NPC, triggerEvent.GetTargetNpc());
            await OpenRenameDialog(RewardType.RENAME_CHILD, triggerEvent.GetChildFromParameters());
        }
        finally
        {
            // Whatever went wrong, the clock must not stay stopped behind buttons that no longer answer.
            if (!isOutcomeShown)
            {
                Hide();
            }
        }
    }

    /// <summary>Some rewards let the player name somebody.</summary>
    private async Task OpenRenameDialog(RewardType reward, VeyrandNpc npc)
    {
        if (npc == null || !AppliedRewards.Any(applied => applied.Type == reward))
        {
            return;
        }

        var name = await RenameNpcDialog.CreateInstance(null, this, (Container)Widget.Parent).Show(npc, true);
        // An empty answer keeps the present first name.
        if (!string.IsNullOrEmpty(name))
        {
            npc.FirstName = name;
        }
    }

    private void ShowOutcome(EventOutcome outcome)
    {
        var result = GetString(outcome.IsSuccess ? "events_success" : "events_failure");
        var colored = outcome.IsSuccess ? result.ColorForGreenBonus() : result.ColorForRedBonus();
        var roll = GetString("common_labelled", GetString("events_roll", outcome.Roll), colored).Bold();
        UpdateEventText(outcome.Text.FromHtmlComplete());
        OutcomeLabel.Text = (string.IsNullOrEmpty(outcome.RewardsLabel) ? roll : $"{roll}<br>{outcome.RewardsLabel}").FromHtmlComplete();
        OutcomeLabel.Visible = true;
        GuardianLabel.Visible = false;
        ActionButtonsContainer.DestroyAllChildren();
        AddButton(GetString("close"), "", Hide);
        // Must be set before control returns to OnChoiceClick, whose finally block would otherwise
        // hide the result. It also lets Escape close the popup.
        isOutcomeShown = true;
        Run(() => ShowButtons(DelayBeforeCloseAppearsMs));
    }

    /// <summary>What the player knows before he decides: what he gets, what the dice must show, why he may choose this.</summary>
    private string DescribeChoice(EventChoice choice)
    {
        var lines = new List<string>();
        // A test with a score of 1 or less is not announced as one; such a choice shows its
        // rewards instead, if it is meant to.
        if (choice.HasTest && choice.ScoreToReach > 1)
        {
            lines.Add(DescribeTest(choice));
            var price = choice.GetCertainPrice(player, triggerEvent);
            var stake = choice.GetPriceOfFailure(player, triggerEvent);
            lines.Add(price > 0 ? $"-{price:N0} COINS" : null);
            // The stake is named only if failure costs more than the certain price: with a price
            // of 100 and a stake of 300 both lines appear, with 100 and 100 only the price. The
            // null entries are filtered out in the Join.
            lines.Add(stake > price ? GetString("events_stake", stake) : null);
        }
        else if (choice.ShouldShowReward)
        {
            lines.Add(choice.GetSuccessRewardsLabel(player, triggerEvent, this));
        }

        if (choice.IsConditionalChoice)
        {
            // Only one trait is named, and the player's goes before the target's.
            lines.Add(DescribeTrait("events_condition_trait_player", choice.RequiredPlayerTrait)
                ?? DescribeTrait("events_condition_trait_target", choice.RequiredTargetTrait));
        }

        if (VeyrandEventDirectorEngine.GetDebtAfterChoice(triggerEvent, choice, player) is > 0 and var debt)
        {
            // With a test the debt is worded as a risk, without one as a plain consequence.
            lines.Add(GetString(choice.HasTest ? "events_debt_risk" : "events_debt", debt).ColorForRedBonus().Bold());
        }

        return string.Join("<br>", lines.Where(line => !string.IsNullOrEmpty(line)));
    }

    private string DescribeTest(EventChoice choice)
    {
        // The enum value is used as an index, so the order of the "events_tests" texts must match
        // ChoiceTestType.
        var name = GetStringArray("events_tests")[(int)choice.TestType];
        var roll = VeyrandEventDirectorEngine.Instance.GetRollNeeded(choice, player, triggerEvent.GetTargetNpc());
        // A duel gets only a word for its difficulty. Other tests show the number: 7 is hopeless,
        // 1 or less is sure, and 2 to 6 is given as the score to roll.
        return choice.TestType == TestType.Duel
            ? GetString("common_labelled", name, GetString(roll <= EasyRoll ? "events_test_easy" : roll <= FairRoll ? "events_test_fair" : "events_test_hard"))
            : GetString(roll > HighestRoll ? "events_test_hopeless" : roll <= 1 ? "events_test_sure" : "events_test_score", name, roll);
    }

    /// <summary>
    /// Default means that no trait is required, and the null lets DescribeChoice try the next one.
    /// </summary>
    private string DescribeTrait(string key, VeyrandNpcTraitMetadata.TraitType trait) => trait == VeyrandNpcTraitMetadata.TraitType.Default
        ? null
        : GetString(key, VeyrandNpcTraitEngine.Instance.GetTraitByType(trait)?.GetName());
}
