using System.Globalization;
using Veyrand.Core.War;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.War;

/// <summary>A way to arm soldiers, with what it costs and what it is worth in battle.</summary>
public sealed class ArmyUnitTypeCell : OrvantaComponent
{
    public Button CellButton;
    public Picture UnitIcon;
    public RichLabel UnitNameLabel;
    public Figure AttackLabel;
    public Figure DefenseLabel;
    public Figure PriceLabel;
    public Figure DurationLabel;
    public Picture SelectedHighlightHalo;

    public void SetUnitMetadata(VeyrandArmyUnitMetadata unitMetadata, bool isCurrent)
    {
        UnitIcon.Sprite = unitMetadata.Icon.Name;
        UnitNameLabel.Text = unitMetadata.GetName();
        AttackLabel.Text = unitMetadata.PowerAttack.ToString(CultureInfo.CurrentCulture);
        DefenseLabel.Text = unitMetadata.PowerDefense.ToString(CultureInfo.CurrentCulture);
        PriceLabel.Text = VeyrandZizedEngine.Instance.GetIncreaseArmyUnitPrice(unitMetadata).ToString("N0", CultureInfo.CurrentCulture);
        DurationLabel.Text = unitMetadata.TrainingDuration.ToString(CultureInfo.CurrentCulture);
        SelectedHighlightHalo.Visible = isCurrent;
        CellButton.Look = isCurrent ? "record-own" : "record";
        CellButton.Enabled = !isCurrent;
    }
}
