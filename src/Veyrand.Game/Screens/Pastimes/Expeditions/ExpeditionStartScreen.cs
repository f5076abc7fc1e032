using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using BudgetLevel = Veyrand.Core.Pastimes.Expedition.BudgetLevel;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>Fitting out a voyage: who leads it, what they eat, and what they sail in.</summary>
public sealed partial class ExpeditionStartScreen : AbstractPlayerScreen
{
    private VeyrandExpedition selectedExpedition;
    private VeyrandExpeditionNpc selectedCaptain;
    private BudgetLevel selectedBudgetLevel = BudgetLevel.Medium;
    private VeyrandExpeditionShip selectedShip;

    public ScreenHeader ExpeditionName;
    public Picture ViewImage;
    public RichLabel DifficultyLabel;
    public RichLabel OfferLabel;
    public AvatarView ExpeditionCaptainAvatarView;
    public TrainingStarsContainer TrainingStarsContainer;
    public RichLabel ExpeditionCaptainName;
    public RichLabel ExpeditionCaptainCount;
    public TalentsView CaptainTalents;
    public ExpeditionBudgetCell[] BudgetButtons = [];
    public RichLabel ShipButtonLabel;
    public RichLabel ShipBonusLabel;
    public CorgiProgressBar MoraleProgressBar;
    public RichLabel MoraleLabel;
    public Button StartButton;

    private static VeyrandExpeditionEngine Engine => VeyrandExpeditionEngine.Instance;

    public static string GetScreenLink() => "Expeditions/ExpeditionStart";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            selectedExpedition = args is ExpeditionDetailsArg details ? Engine.GetExpeditionyId(details.ExpeditionId) : null;
        }
        else if (args is NpcPickerResult { SelectedNpc: VeyrandExpeditionNpc captain })
        {
            OnCaptainPicked(captain);
        }

        ShowOrLeave(selectedExpedition != null, UpdateUi);
    }

    public void OnCaptainAvatarClick()
    {
        var captains = Engine.GetListAvailableCaptains()
            .OrderByDescending(captain => captain.IsUnlocked)
            .ThenByDescending(captain => captain.GetPrice())
            .ToList<VeyrandNpc>();
        NavigateToScreen(
            NpcPickerScreen.GetScreenLink(),
            new NpcPickerArgs(GetString("expeditions_captain_title"), captains, NpcPickerScreen.NpcPickerConfig.StatsWithPrice, true, -1));
    }

    /// <summary>A captain is paid when he is chosen, and stays hired whatever becomes of this voyage.</summary>
    public void OnCaptainPicked(VeyrandExpeditionNpc selectedNpc)
    {
        var price = selectedNpc.GetPrice();
        if (!selectedNpc.IsUnlocked)
        {
            var player = GetPlayerNpc(false);
            if (!CanPay(price))
            {
                return;
            }

            player.ChangeGold(-price, "expedition_captain");
            selectedNpc.UnlockCaptain();
        }

        selectedCaptain = selectedNpc;
        UpdateUi();
    }

    public void OnBudgetClick(int index)
    {
        selectedBudgetLevel = (BudgetLevel)index;
        UpdateUi();
    }

    public void OnStartClick()
    {
        if (selectedCaptain == null)
        {
            ToastWithTranslation("expeditions_select_captain");
            return;
        }

        // While the page stood open, another voyage may have taken the place, the captain or the ship.
        if (selectedExpedition.HasStarted || !selectedCaptain.CanSail)
        {
            ToastWithTranslation("activities_not_any_more");
            return;
        }

        var player = GetPlayerNpc(false);
        var price = GetPrice(selectedBudgetLevel);
        if (!CanPay(price))
        {
            return;
        }

        player.ChangeGold(-price, "expeditions");
        Engine.StartExpedition(selectedExpedition, selectedBudgetLevel, selectedCaptain, selectedShip);
        ToastWithTranslation("expeditions_start_success");
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        Finish();
    }

    public void OnSkillsClick() => NavigateToScreen(ExpeditionSkillsScreen.GetScreenLink());

    protected override void OnCreated()
    {
        for (var i = 0; i < BudgetButtons.Length; i++)
        {
            var index = i;
            BudgetButtons[i].CellButton.Clicked += () => OnBudgetClick(index);
        }
    }

    private static int GetPrice(BudgetLevel level) => level switch
    {
        BudgetLevel.High => Engine.ExpeditionsMetadatas.ExpeditionHighBudgetPrice,
        BudgetLevel.Medium => Engine.ExpeditionsMetadatas.ExpeditionMediumBudgetPrice,
        _ => Engine.ExpeditionsMetadatas.ExpeditionLowBudgetPrice,
    };

    private void UpdateUi()
    {
        ExpeditionName.Title = selectedExpedition.Name;
        ViewImage.Sprite = VoyagePictures.Get(selectedExpedition);
        DifficultyLabel.Text = GetStringArray("expeditions_difficulties")[(int)selectedExpedition.Difficulty];
        OfferLabel.Text = GetString(
            "expeditions_offer",
            selectedExpedition.GetStoriesCountForDifficulty(Engine.ExpeditionsMetadatas, selectedExpedition.Difficulty),
            Engine.GetExpeditionReward(selectedExpedition)).FromHtmlComplete();
        var morale = Engine.GetMoraleForExpedition(selectedExpedition, selectedBudgetLevel, selectedCaptain);
        MoraleLabel.Text = GetString("expeditions_morale", morale);
        MoraleProgressBar.UpdateBar(morale, 0, 100);
        ShowCaptain();
        for (var i = 0; i < BudgetButtons.Length; i++)
        {
            var level = (BudgetLevel)i;
            var bonus = Engine.GetMoraleForExpedition(selectedExpedition, level, null) -
                Engine.GetMoraleForExpedition(selectedExpedition, BudgetLevel.Low, null);
            BudgetButtons[i].SetBudget(level, GetPrice(level), bonus, level == selectedBudgetLevel);
        }

        ShipButtonLabel.Text = selectedShip == null
            ? GetString("expeditions_ships_select")
            : GetString("expeditions_ships_selected", RichText.Escape(selectedShip.Name));
        ShipBonusLabel.Text = selectedShip == null ? GetString("expeditions_ships_pick") : DescribeShip(selectedShip);
        StartButton.Text = GetString("expeditions_start", GetPrice(selectedBudgetLevel)).FromHtmlComplete();
    }

    private void ShowCaptain()
    {
        var hasCaptain = selectedCaptain != null;
        TrainingStarsContainer.SetActive(hasCaptain);
        CaptainTalents.SetActive(hasCaptain);
        if (!hasCaptain)
        {
            ExpeditionCaptainAvatarView.SetGenericAvatar();
            ExpeditionCaptainName.Text = GetString("expeditions_captain_none");
            ExpeditionCaptainCount.Text = GetString("expeditions_captain_none_hint");
            return;
        }

        ExpeditionCaptainAvatarView.SetNpc((VeyrandNpc)selectedCaptain);
        ExpeditionCaptainName.Text = selectedCaptain.GetDisplayName(false, false, false);
        ExpeditionCaptainCount.Text = GetString("expeditions_start_captain_expeditions_count", selectedCaptain.ExpeditionsCount);
        TrainingStarsContainer.SetLevel(selectedCaptain.Level);
        CaptainTalents.SetOwnAttributes(selectedCaptain);
    }

    private string DescribeShip(VeyrandExpeditionShip ship)
    {
        var names = GetStringArray("talent_names");
        var bonuses = new[] { (names[1], ship.AttributeDiplomacy), (names[2], ship.AttributeIntrigue), (names[3], ship.AttributeWar) };
        return string.Join(
            ", ", bonuses.Where(bonus => bonus.Item2 > 0).Select(bonus => string.Create(CultureInfo.CurrentCulture, $"{bonus.Item1} +{bonus.Item2}")));
    }
}
