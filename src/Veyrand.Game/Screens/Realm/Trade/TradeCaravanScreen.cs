/*
 * Runs the player's caravan from hiring a master to sending him off. UpdateUi draws one of three
 * states: no master, a master who waits, or a journey under way. A master is chosen on the picker
 * screen, whose answer comes back through OnNavigateTo to Hire, and Hire goes straight on to
 * StartCaravan. All state lies in the engine's TradeCaravanData, which is read anew for each
 * drawing, so the screen keeps no copy that could grow old.
 */
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Realm;

/// <summary>The player's caravan: who leads it, what it carries, and how far it has come.</summary>
public sealed class TradeCaravanScreen : AbstractPlayerScreen
{
    private const string LinkColor = "link";

    private readonly VeyrandTradeEngine engine = VeyrandTradeEngine.Instance;

    public AvatarView CaravanMasterAvatarView;
    public RichLabel CaravanMasterName;
    public RichLabel CaravanMasterDescription;
    public TrainingStarsContainer CaravanMasterTrainingStars;
    public Container XpContainer;
    public CorgiProgressBar XpProgressBar;
    public RichLabel XpLabel;
    public Container CurrentTradeCard;
    public Picture TradedGoodIcon;
    public RichLabel CurrentTradeTitle;
    public RichLabel RemainingDurationLabel;
    public RichLabel TradedGoodLabelAndReward;
    public CorgiProgressBar CaravanProgressBar;
    public Button StartButton;
    public Button HireButton;
    public Sprite ConfirmPopupHeaderSprite = new("events/road-2");

    public static string GetScreenLink() => "Kingdom/Trade/TradeCaravan";

    public override string GetScreenNameForAnalytics() => "SCREEN_TRADE_CARAVAN";

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateUi();
        // Only a return from the picker with someone chosen leads to hiring. Coming back without a
        // choice just redraws.
        if (fromBack && args is NpcPickerResult { SelectedNpc: { } merchant })
        {
            Run(() => Hire(merchant));
        }
    }

    /// <summary>
    /// Redraws with the game loop, so the days left and the progress bar follow the calendar while
    /// the screen is open.
    /// </summary>
    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        UpdateUi();
    }

    public void OnCaravanMasterClick() => NavigateToScreen(
        NpcPickerScreen.GetScreenLink(),
        new NpcPickerArgs(
            GetString("trade_caravan_master"),
            [.. engine.GetListAvailableMerchants().OrderByDescending(VeyrandTradeCaravanEngine.GetMerchantHiringPrice)],
            NpcPickerScreen.NpcPickerConfig.TradeCaravanMasterStats,
            true,
            -1));

    public void OnStartCaravanClick() => Run(StartCaravan);

    private void UpdateUi()
    {
        var caravan = engine.GetTradeCaravanData();
        var master = caravan.CurrentCaravanMaster;
        CaravanMasterTrainingStars.SetActive(master != null);
        XpContainer.Visible = master != null;
        CurrentTradeCard.Visible = master != null;
        // Hidden between journeys, when ShowEmptyCart leaves both texts untouched and they could
        // still tell of the last one.
        CurrentTradeTitle.Visible = RemainingDurationLabel.Visible = caravan.HasCaravanInProgress;
        HireButton.Visible = master == null;
        // The two buttons never show together: hiring needs an empty post, starting needs a master
        // at rest. During a journey neither is seen.
        StartButton.Visible = master != null && !caravan.HasCaravanInProgress;
        // Everything below this block reads the master or his experience, so it must end here
        // without one.
        if (master == null)
        {
            CaravanMasterAvatarView.SetGenericAvatar();
            CaravanMasterName.Text = GetString("trade_caravan_master_none");
            CaravanMasterDescription.Text = GetString("trade_caravan_master_none_hint");
            return;
        }

        var level = caravan.GetCaravanMasterLevel();
        CaravanMasterAvatarView.SetNpc(master);
        CaravanMasterName.Text = master.GetDisplayName();
        CaravanMasterDescription.Text = GetString(
            "trade_caravan_master_attributes",
            engine.GetMerchantCriticalSuccessProbability(master, level),
            engine.GetMerchantCriticalFailureProbability(master, level));
        // There are as many stars as experience ranks, so a new rank needs no change here.
        CaravanMasterTrainingStars.SetHighestLevel(engine.GetXpRanks().Length);
        CaravanMasterTrainingStars.SetLevel(level);
        ShowExperience(caravan.CaravanMasterXpProfile);
        if (caravan.HasCaravanInProgress)
        {
            ShowJourney(caravan);
        }
        else
        {
            ShowEmptyCart();
        }
    }

    private void ShowEmptyCart()
    {
        TradedGoodIcon.Sprite = ProvinceTradeGoodCell.GetSprite(VeyrandProvince.TradedGood.Food);
        TradedGoodLabelAndReward.Text = $"<color={LinkColor}>{GetString("trade_caravan_current_none")}</color>";
        // An empty bar on a scale of 0 to 100, set without animation so that it doesn't run
        // backwards after a journey.
        CaravanProgressBar.UpdateBar(0, 0, 100, animate: false);
    }

    private void ShowExperience(GenericXpProfile profile)
    {
        // At the highest level there is no next threshold to measure against, so the bar is simply
        // filled with 1 of 1.
        if (profile.HasReachedMaxLevel(engine))
        {
            XpProgressBar.UpdateBar(1, 0, 1);
            XpLabel.Text = GetString("trade_caravan_level_max");
            return;
        }

        var next = profile.GetXpForNextLevel(engine);
        // The bar covers the present level only. If it began at 100 XP and the next begins at 200,
        // then 150 XP fills half of it, while the label gives the full numbers 150 and 200.
        XpProgressBar.UpdateBar(profile.Xp, profile.GetXpForLevel(engine), next);
        XpLabel.Text = GetString("trade_caravan_experience", profile.Xp, next);
    }

    private void ShowJourney(TradeCaravanData caravan)
    {
        var today = GetWorld().CurrenDayIndex;
        var good = GetStringArray("trade_goods").ElementAtOrDefault((int)caravan.CurrentCaravanGood);
        TradedGoodIcon.Sprite = ProvinceTradeGoodCell.GetSprite(caravan.CurrentCaravanGood);
        CurrentTradeTitle.Text = GetString("trade_caravan_journey", good, RichText.Escape(caravan.CurrentCaravanDestination?.DestinationName));
        RemainingDurationLabel.Text = GetString("trade_caravan_remaining_duration", caravan.CurrentCaravanEndDay - today);
        TradedGoodLabelAndReward.Text = GetString("trade_caravan_reward", caravan.EstimatedGoldEarned).FromHtmlComplete();
        // Days since the start, out of the length of the journey. From day 10 to day 30, day 15
        // gives 5 of 20, and the label above says 15 days remain.
        CaravanProgressBar.UpdateBar(today - caravan.CurrentCaravanStartDay, 0, caravan.CurrentCaravanEndDay - caravan.CurrentCaravanStartDay, true, true);
    }

    private async Task Hire(VeyrandNpc merchant)
    {
        var price = VeyrandTradeCaravanEngine.GetMerchantHiringPrice(merchant);
        // Asked before the popup, so that nobody agrees to a price he can't pay.
        if (!CanPay(price))
        {
            return;
        }

        var question = GetString("trade_caravan_master_hire_hint", merchant.GetDisplayName(), price);
        // The engine is asked to hire only after a yes, and it can still refuse. In both cases the
        // screen stays as it was.
        if (!await DisplayConfirmPopup(GetString("trade_caravan_master"), question, false, ConfirmPopupHeaderSprite, true)
            || !engine.HireCaravanMaster(GetPlayerNpc(false), merchant))
        {
            return;
        }

        UpdateUi();
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        // The new master can leave at once. Closing the menus here only puts off the journey; he
        // stays hired.
        await StartCaravan();
    }

    private async Task StartCaravan()
    {
        var caravan = engine.GetTradeCaravanData();
        // Also reached from Hire, not just from the button, so the conditions for StartButton are
        // tested here again.
        if (caravan.HasCaravanInProgress || caravan.CurrentCaravanMaster == null)
        {
            return;
        }

        var player = GetPlayerNpc(false);
        // The master's level is the number of goods on offer: level 2 offers goods 1 and 2.
        // Skip(1) leaves out the entry for no good, so index + 1 gives back the right number, here
        // and when the caravan starts.
        var goods = GetStringArray("trade_goods").Skip(1).Take(caravan.GetCaravanMasterLevel()).Select((good, index) =>
            GetString("trade_caravan_good_formatter", good, engine.GetCaravanReward(GetWorld(), player, (VeyrandProvince.TradedGood)(index + 1)))).ToList();
        var good = await OpenOptionsMenu(GetString("trade_caravan_goods"), goods, true, false);
        if (good < 0)
        {
            return;
        }

        // Made into a list once, because the index from the menu must point at the same place that
        // the player saw.
        var destinations = caravan.GetListAvailableDestinations(GetWorld()).ToList();
        var destination = await OpenOptionsMenu(
            GetString("trade_caravan_destination"),
            destinations.ConvertAll(place => GetString(
                "trade_caravan_destination_formatter", RichText.Escape(place.DestinationName), place.CriticalSuccessBonus, place.CriticalFailureBonus)),
            false,
            true);
        // A caravan may have set out while the menus were open, and a second must not replace it.
        if (destination < 0 || caravan.HasCaravanInProgress)
        {
            return;
        }

        engine.StartNewCaravan(player, (VeyrandProvince.TradedGood)(good + 1), destinations[destination]);
        UpdateUi();
        ToastWithTranslation("trade_caravan_start_success");
        PlaySound(FxManager.AvailableSounds.SUCCESS);
    }
}
