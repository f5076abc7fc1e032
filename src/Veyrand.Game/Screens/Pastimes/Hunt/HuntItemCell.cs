using Myra.Graphics2D.UI;
using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>Something to hunt with: what it is good for, its price or that it hangs in the lodge already, and whether it is taken along.</summary>
public sealed class HuntItemCell : OrvantaComponent
{
    public Button CellButton;
    public Picture Plate;
    public Picture ItemIcon;
    public RichLabel NameLabel;
    public RichLabel DescriptionLabel;
    public Widget PriceLayout;
    public RichLabel PriceLabel;
    public Widget OwnedLayout;
    public Widget ChosenMark;

    public void SetItem(VeyrandHuntItem item, bool isOwned, bool isChosen)
    {
        CellButton.Look = isChosen ? "record-own" : "record";
        Plate.Color = HuntingGrounds.GetRarityColor((int)item.Rarity);
        ItemIcon.Sprite = item.Icon?.Name;
        NameLabel.Text = item.GetName();
        DescriptionLabel.Text = item.GetDescription(this);
        PriceLabel.Text = VeyrandHuntEngine.Instance.GetItemPrice(item).ToString("N0", System.Globalization.CultureInfo.CurrentCulture);
        PriceLayout.Visible = !isOwned;
        OwnedLayout.Visible = isOwned && !isChosen;
        ChosenMark.Visible = isChosen;
    }
}
