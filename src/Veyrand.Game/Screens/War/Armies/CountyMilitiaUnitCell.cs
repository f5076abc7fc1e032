using System.Globalization;
using Veyrand.Core.War;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.War;

/// <summary>A kind of militia: its price, its strength, and whom it beats.</summary>
public sealed class CountyMilitiaUnitCell : OrvantaComponent
{
    public Button CellButton;
    public Picture UnitImage;
    public RichLabel UnitNameLabel;
    public Picture SelectedHighlightHalo;
    public Figure PriceLabel;
    public Figure OffenseLabel;
    public Figure DefenseLabel;
    public RichLabel CounterLabel;

    public void SetUnit(VeyrandMilitiaUnitMetadata unit, bool isCurrent)
    {
        UnitImage.Sprite = unit.Icon.Name;
        UnitNameLabel.Text = unit.NameAndTranslations.GetText();
        SelectedHighlightHalo.Visible = isCurrent;
        PriceLabel.Visible = unit.Price > 0;
        PriceLabel.Text = unit.Price.ToString("N0", CultureInfo.CurrentCulture);
        OffenseLabel.Text = unit.PowerAttack.ToString(CultureInfo.CurrentCulture);
        DefenseLabel.Text = unit.PowerDefense.ToString(CultureInfo.CurrentCulture);
        CounterLabel.Text = unit.CanCounterUnitType
            ? GetString("county_militia_counters", GetStringArray("county_militia_units")[(int)unit.CounteredUnitType])
            : "";
        CellButton.Look = isCurrent ? "row-own" : "row";
    }
}
