using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>A calling to choose.</summary>
public sealed class CareerPickerCell : OrvantaComponent
{
    public Button CellButton;
    public Picture CareerIcon;
    public RichLabel CareerName;
    public RichLabel CareerPrice;

    public void SetCareer(VeyrandCareerMetadata career)
    {
        CareerIcon.Sprite = UiResources.Art.Has(career.Icon?.Name) ? career.Icon.Name : "career";
        CareerName.Text = career.GetName();
        CareerPrice.Text = $"{career.StartingPrice:N0} COINS".FromHtmlComplete();
    }
}
