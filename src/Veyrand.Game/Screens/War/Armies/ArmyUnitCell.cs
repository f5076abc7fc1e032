using System.Globalization;
using Veyrand.Core.Realm;
using Veyrand.Core.War;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.War;

/// <summary>One kind of the king's soldiers: how many there are, how well they fight, and what is being done with them.</summary>
public sealed class ArmyUnitCell : OrvantaComponent
{
    private const float LockedOpacity = 0.45f;

    public Picture UnitImage;
    public Picture LockIcon;
    public RichLabel UnitLabel;
    public Figure AttackLabel;
    public Figure DefenseLabel;
    public RichLabel UnitHint;
    public RichLabel UnitCountLabel;
    public Figure TrainingHalo;
    public Button TrainingButton;
    public Button DecreaseNumberButton;
    public Button IncreaseNumberButton;
    public Button SwitchUnitTypeButton;

    /// <summary>Shows the soldiers; there may be none of their kind yet, or the scholars may not know how to arm them.</summary>
    public void SetUnit(
        VeyrandArmyUnit.UnitType type,
        VeyrandArmyUnit unit,
        VeyrandArmyUnitMetadata unitMetadata,
        int trainingProgress,
        VeyrandTechnology missingTechnology,
        bool canSwitchUnitType)
    {
        var isInFormation = unit is { IsInFormation: true };
        UnitLabel.Text = unitMetadata.GetName();
        UnitImage.Sprite = unitMetadata.Icon.Name;
        UnitImage.Opacity = missingTechnology == null ? 1f : LockedOpacity;
        LockIcon.Visible = missingTechnology != null;
        AttackLabel.Text = unitMetadata.PowerAttack.ToString(CultureInfo.CurrentCulture);
        DefenseLabel.Text = unitMetadata.PowerDefense.ToString(CultureInfo.CurrentCulture);
        UnitHint.Text = missingTechnology != null
            ? GetString("army_unit_needs", missingTechnology.GetName())
            : GetString("army_unit_kind", GetStringArray("army_unit_types")[(int)type], unit?.GetPower() ?? 0);
        UnitCountLabel.Text = (unit?.Count ?? 0).ToString("N0", CultureInfo.CurrentCulture);
        DecreaseNumberButton.Enabled = unit?.Count >= 1 && !isInFormation;
        IncreaseNumberButton.Enabled = !isInFormation && missingTechnology == null;
        TrainingHalo.Visible = isInFormation;
        TrainingHalo.Text = isInFormation ? GetString("army_unit_weeks", unit.FormationWeeksRemaining) : "";
        TrainingButton.Text = trainingProgress < 1 && unit is not { IsTrainingWithTemplate: true }
            ? GetString("army_training_title_short")
            : GetString("army_training_title_progress", trainingProgress);
        SwitchUnitTypeButton.Visible = canSwitchUnitType;
    }
}
