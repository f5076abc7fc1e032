using Veyrand.Core.War;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.War;

/// <summary>A drill: what it earns and risks, or how far it has come.</summary>
public sealed class ArmyTrainingTemplateCell : OrvantaComponent
{
    public Button CellButton;
    public Picture TrainingImage;
    public RichLabel TrainingNameLabel;
    public RichLabel TrainingHintLabel;
    public Figure DurationLabel;
    public CorgiProgressBar InProgressBar;

    public void SetTrainingTemplate(VeyrandArmyTrainingTemplate template, VeyrandArmyUnit armyUnit)
    {
        var isTraining = armyUnit.IsTrainingWithTemplate;
        TrainingImage.Sprite = template.Icon.Name;
        TrainingNameLabel.Text = template.GetName();
        TrainingHintLabel.Text = isTraining ? GetString("army_training_cancel") : template.GetDescription();
        DurationLabel.Text = GetString("army_unit_weeks", isTraining ? armyUnit.TrainingWeeksRemaining : template.DurationInWeeks);
        CellButton.Look = isTraining ? "row-own" : "row";
        InProgressBar.SetActive(isTraining);
        if (isTraining)
        {
            InProgressBar.UpdateBar(armyUnit.TrainingTotalWeekTraining - armyUnit.TrainingWeeksRemaining, 0, armyUnit.TrainingTotalWeekTraining);
        }
    }
}
