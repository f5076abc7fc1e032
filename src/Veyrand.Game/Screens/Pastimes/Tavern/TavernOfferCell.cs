using Veyrand.Core.Foundation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>One of the things that can be had or done in the tavern.</summary>
public sealed class TavernOfferCell : OrvantaComponent
{
    public Button CellButton;
    public Picture Icon;
    public RichLabel NameLabel;
    public RichLabel HintLabel;
    public RichLabel PriceLabel;

    public void Show(string icon, string name, string hint, int price, Action onClick)
    {
        Icon.Sprite = icon;
        NameLabel.Text = name;
        HintLabel.Text = hint;
        PriceLabel.Text = price > 0 ? $"{price:N0} COINS".FromHtmlComplete() : "";
        CellButton.RemoveAllListeners();
        CellButton.Clicked += onClick;
    }
}
