using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.War;

/// <summary>The drills that soldiers of the king's army can be sent to; or the one that they are at.</summary>
public sealed class ArmyTrainingScreen : AbstractPlayerScreen
{
    private VeyrandArmyUnit selectedUnit;
    private RowList rows;

    public ScreenHeader ToolbarTitle;
    public Container Content;
    public UiTemplate ArmyTrainingCellTemplate;
    public Figure TrainingPointsLabel;
    public Container ApplyAllUnitsContainer;
    public Toggle ApplyAllUnitsToggle;

    public static string GetScreenLink() => "Zized/ArmyTraining";

    public override string GetScreenNameForAnalytics() => null;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            selectedUnit = args is ArmyTrainingArgs trainingArgs ? GetPlayerNpc(false).GetPlayerArmy()?.GetUnitByType(trainingArgs.UnitType) : null;
        }

        if (selectedUnit == null || GetPlayerNpc(false).GetPlayerArmy() == null)
        {
            Logger.LogError("No army found for player");
            Run(WaitAndFinishScreen);
            return;
        }

        UpdateUi();
    }

    public override void OnGameloopUpdate()
    {
        base.OnGameloopUpdate();
        if (selectedUnit != null && GetPlayerNpc(false).GetPlayerArmy() != null)
        {
            UpdateUi();
        }
    }

    protected override void OnCreated() => rows = new RowList(this, Content);

    private void UpdateUi()
    {
        var templates = VeyrandZizedEngine.Instance.VeyrandZizedMetadatas.ListTrainingTemplates;
        var isTraining = selectedUnit.IsTrainingWithTemplate;
        ToolbarTitle.Title = selectedUnit.GetMetadata()?.GetName() ?? GetString("army_training_title");
        TrainingPointsLabel.Text = GetPlayerNpc(false).GetPlayerArmy().TrainingPoints.ToString("N0", CultureInfo.CurrentCulture);
        ApplyAllUnitsContainer.Visible = !isTraining;
        rows.Begin();
        foreach (var template in templates.Where(template => !isTraining || template.Id == selectedUnit.TrainingTemplateId))
        {
            AddTrainingCell(template, isTraining);
        }

        rows.End();
    }

    private void AddTrainingCell(VeyrandArmyTrainingTemplate trainingTemplate, bool isInProgress)
    {
        var cell = rows.Add<ArmyTrainingTemplateCell>(ArmyTrainingCellTemplate);
        cell.SetTrainingTemplate(trainingTemplate, selectedUnit);
        cell.CellButton.RemoveAllListeners();
        cell.CellButton.Clicked += () => OnTrainingClick(trainingTemplate, isInProgress);
    }

    private void OnTrainingClick(VeyrandArmyTrainingTemplate trainingTemplate, bool isInProgress) => Run(async () =>
    {
        if (isInProgress)
        {
            if (await DisplayConfirmPopup(GetString("army_training_title"), GetString("army_training_cancel_hint")))
            {
                selectedUnit.CancelTraining();
                UpdateUi();
            }

            return;
        }

        var provinceId = -1;
        if (trainingTemplate.IsPublicSafetyTraining)
        {
            var provinces = GetWorld().GetProvincesInKingdom(GetPlayerNpc(false).CurrentKingdomId)
                .OrderBy(province => province.Name, StringComparer.CurrentCulture)
                .ToList();
            var index = await OpenOptionsMenu(trainingTemplate.GetName(), provinces.ConvertAll(province => RichText.Escape(province.Name)), false, false);
            if (index < 0)
            {
                return;
            }

            provinceId = provinces[index].MapProvinceId;
        }

        if (GetPlayerNpc(false).GetPlayerArmy() is not { } army)
        {
            ToastWithTranslation("activities_not_any_more");
            Finish();
            return;
        }

        foreach (var unit in ApplyAllUnitsToggle.IsOn ? army.ListUnits : [selectedUnit])
        {
            if (!unit.IsTrainingWithTemplate)
            {
                unit.StartTrainingWithTemplate(trainingTemplate, provinceId);
            }
        }

        Toast(GetString("army_training_start", trainingTemplate.DurationInWeeks));
        UpdateUi();
        ChallengesEngine.GetInstance().AccomplishVictoriaChallenge(ChallengeModel.VictoriaSubType.ARMY_TRAINING, true);
        PlaySound(FxManager.AvailableSounds.ARMY);
    });
}
