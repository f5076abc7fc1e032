using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;
using StarterType = Veyrand.Core.Goals.ChallengeModel.StarterChallengeType;
using Subtype = Veyrand.Core.Realm.VeyrandTechnology.TechnologySubtype;
using UnitType = Veyrand.Core.War.VeyrandArmyUnit.UnitType;

namespace Veyrand.Game.Screens.War;

/// <summary>The king's standing army: its four kinds of soldiers, recruited, dismissed, trained and armed anew.</summary>
public sealed class ArmyScreen : AbstractPlayerScreen
{
    private const string FirstRidersAchievementId = "AAEBEEC";
    private const string FirstEnginesAchievementId = "653B5A0";

    private VeyrandNpc playerNpc;
    private VeyrandArmy army;
    private bool hasUnitSwitchTechnology;
    private RowList rows;

    public Container Content;
    public UiTemplate UnitCellTemplate;
    public Container ArmySummarySection;
    public Figure ArmySummaryLabel;
    public Figure TrainingPointsLabel;
    public Button ArmyPerksButton;
    public RichLabel EmptyView;

    [SetByCode]
    public Sprite ConfirmPopupSprite = new("events/war-2");

    private static VeyrandZizedEngine Engine => VeyrandZizedEngine.Instance;

    public static string GetScreenLink() => "Zized/Army";

    public override string GetScreenNameForAnalytics() => "SCREEN_ARMY";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            ChallengesEngine.GetInstance().AccomplishStarterChallenge(StarterType.ARMY_BUILDING);
        }

        UpdateUi();
    }

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        UpdateUi();
    }

    public void OnIncreaseUnitCountClick(UnitType unitType) => Run(async () =>
    {
        if (GetRecruitingRefusal(unitType) is { } refusal)
        {
            Toast(refusal);
            return;
        }

        var kingdom = GetKingdomById(playerNpc.CurrentKingdomId);
        var price = Engine.GetIncreaseArmyUnitPrice(army, unitType);
        var duration = Engine.GetIncreaseArmyUnitDuration(army, playerNpc, kingdom, unitType);
        if (await DisplayConfirmPopup(
            GetStringArray("army_unit_types")[(int)unitType],
            GetString("army_unit_increase_confirm", price, duration).FromHtmlComplete(),
            false,
            ConfirmPopupSprite,
            true))
        {
            OnConfirmIncreaseUnitCount(unitType, playerNpc, price, duration);
        }
    });

    public void OnConfirmIncreaseUnitCount(UnitType unitType, VeyrandNpc recruiter, int price, int duration)
    {
        if (recruiter.Gold < price)
        {
            Toast(TellPrice(price));
            return;
        }

        recruiter.ChangeGold(-price, "army_training");
        army.IncreaseUnitCount(unitType, duration);
        UpdateUi();
        PlaySound(FxManager.AvailableSounds.ARMY);
        ChallengesEngine.GetInstance().AddProgressToChallengesOfType(ChallengeModel.ChallengeType.ARMY_TRAINING, 1, true, null);
        if (unitType is UnitType.Cavalry or UnitType.Siege)
        {
            VeyrandGameEngine.Instance.UnlockAchievement(unitType == UnitType.Cavalry ? FirstRidersAchievementId : FirstEnginesAchievementId);
        }
    }

    public void OnDecreaseUnitCountClick(UnitType unitType) => Run(async () =>
    {
        if (await DisplayConfirmPopup(
            GetStringArray("army_unit_types")[(int)unitType], GetString("army_unit_decrease_confirm"), false, ConfirmPopupSprite, true))
        {
            army.DecreaseUnitCount(unitType);
            UpdateUi();
        }
    });

    public void OnTrainingClick(UnitType unitType) => NavigateToScreen(ArmyTrainingScreen.GetScreenLink(), new ArmyTrainingArgs(unitType));

    public void OnSwitchUnitTypeClick(UnitType unitType) => NavigateToScreen(ArmyUnitTypePickerScreen.GetScreenLink(), new ArmyTrainingArgs(unitType));

    public void OnArmyPerksClick()
    {
        if (IsTutorialInProgress())
        {
            ToastWithTranslation("challenges_starter_blocked");
        }
        else
        {
            NavigateToScreen(ArmyPerksScreen.GetScreenLink());
        }
    }

    public void OnArmySummaryClick() => NavigateToScreen(ArmySummaryScreen.GetScreenLink());

    protected override void OnCreated() => rows = new RowList(this, Content);

    /// <summary>The discovery that this kind of soldier still waits for; null when there is none.</summary>
    private VeyrandTechnology GetMissingTechnology(UnitType unitType)
    {
        var tech = VeyrandTechEngine.Instance;
        return tech.GetListRequiredTechForArmy()[(int)unitType] is { } subtype && !tech.HasUnlockedTechnologyWithSubtype(playerNpc, subtype)
            ? tech.GetTechnologyBySubtype(subtype)
            : null;
    }

    private string GetRecruitingRefusal(UnitType unitType)
    {
        if (GetMissingTechnology(unitType) is { } technology)
        {
            return GetString("army_unit_increase_error_tech", technology.GetName());
        }

        var count = army.GetUnitByType(unitType)?.Count ?? 1;
        return Engine.GetMaxUnitSize(GetKingdomById(playerNpc.CurrentKingdomId)) < count ? GetString("army_unit_increase_error_count_tech") : null;
    }

    private void UpdateUi()
    {
        // Titles and rulers change while the screen is open.
        playerNpc = GetPlayerNpc(false);
        army = playerNpc.GetPlayerArmy();
        EmptyView.Visible = army == null;
        ArmySummarySection.Visible = ArmyPerksButton.Visible = army != null;
        TrainingPointsLabel.Text = (army?.TrainingPoints ?? 0).ToString("N0", CultureInfo.CurrentCulture);
        rows.Begin();
        if (army != null)
        {
            army.OnArmyNotificationRead();
            hasUnitSwitchTechnology = VeyrandTechEngine.Instance.HasUnlockedTechnologyWithSubtype(playerNpc, Subtype.MilitaryUnitType);
            ArmySummaryLabel.Text = GetString("army_summary", army.GetArmySize());
            foreach (var unitType in Enum.GetValues<UnitType>())
            {
                AddUnitCell(unitType);
            }
        }

        rows.End();
    }

    private void AddUnitCell(UnitType unitType)
    {
        var metadatas = Engine.VeyrandZizedMetadatas;
        var kingdom = GetKingdomById(playerNpc.CurrentKingdomId);
        var unit = army.GetUnitByType(unitType);
        var model = metadatas.GetArmyUnitMetadataById(unit?.UnitMetadataId, unitType);
        var missing = GetMissingTechnology(unitType);
        var canSwitch = missing == null
            && hasUnitSwitchTechnology
            && unit is not { IsInFormation: true }
            && metadatas.GetListUnitMetadatasAvailableToPlayer(GetWorld(), kingdom, unitType, model.Id).Count > 1;
        var cell = rows.Add<ArmyUnitCell>(UnitCellTemplate);
        cell.SetUnit(unitType, unit, model, unit is { IsTrainingWithTemplate: true } ? unit.TrainingProgressAsPercentage : 0, missing, canSwitch);
        cell.IncreaseNumberButton.Tooltip = missing != null
            ? GetString("army_unit_increase_error_tech", missing.GetName())
            : unit is { IsInFormation: true } ? GetString("army_unit_increase_training", unit.FormationWeeksRemaining)
            : GetString(
                "army_unit_increase_hint",
                Engine.GetIncreaseArmyUnitPrice(army, unitType),
                Engine.GetIncreaseArmyUnitDuration(army, playerNpc, kingdom, unitType)).FromHtmlComplete();
        cell.TrainingButton.Visible = unit != null && !IsTutorialInProgress();
        Listen(cell.IncreaseNumberButton, () => OnIncreaseUnitCountClick(unitType));
        Listen(cell.DecreaseNumberButton, () => OnDecreaseUnitCountClick(unitType));
        Listen(cell.TrainingButton, () => OnTrainingClick(unitType));
        Listen(cell.SwitchUnitTypeButton, () => OnSwitchUnitTypeClick(unitType));
    }

    // Rows are used again, so their earlier owners must be forgotten.
    private static void Listen(Button button, Action action)
    {
        button.RemoveAllListeners();
        button.Clicked += action;
    }
}
