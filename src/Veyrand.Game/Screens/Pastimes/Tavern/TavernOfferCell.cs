using Veyrand.Core.Characters;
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

    private int price;

    public void Show(string icon, string name, string hint, int cost, Action onClick)
    {
        price = cost;
        Icon.Sprite = icon;
        NameLabel.Text = name;
        HintLabel.Text = hint;
        PriceLabel.Text = price > 0 ? $"{price:N0} COINS".FromHtmlComplete() : "";
        CellButton.RemoveAllListeners();
        CellButton.Clicked += onClick;
    }

    /// <summary>Whether he who looks at it can pay, and why he won't get it; null when nothing stands in the way.</summary>
    public void ShowTo(VeyrandNpc player, string refusal)
    {
        PriceLabel.TextColor = player.Gold < price ? "bad" : null;
        CellButton.Refusal = refusal;
    }
}
