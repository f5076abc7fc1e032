using Myra.Graphics2D.UI;
using Veyrand.Core.War;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.War;

/// <summary>One man of a county's militia; pale while there is nobody to fill his place.</summary>
public sealed class CountyMilitiaSlotCell : OrvantaComponent
{
    public Button CellButton;
    public Container Portrait;
    public Picture UnitImage;
    public RichLabel UnitNameLabel;

    public float UnavailableAlpha = 0.5f;

    public void SetUnit(VeyrandMilitiaUnitMetadata unit)
    {
        UnitImage.Sprite = unit.Icon.Name;
        UnitNameLabel.Text = unit.NameAndTranslations.GetText();
        Portrait.Opacity = 1f;
        CellButton.Tooltip = GetString("county_militia_change");
    }

    public void SetUnavailableStatus()
    {
        Portrait.Opacity = UnavailableAlpha;
        CellButton.Tooltip = GetString("county_militia_absent");
    }
}
