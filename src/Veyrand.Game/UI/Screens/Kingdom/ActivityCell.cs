namespace Veyrand.Game;

/// <summary>Something to undertake: its picture, its name, and its price or what stands in its way.</summary>
public sealed class ActivityCell : OrvantaComponent
{
    /// <summary>A reason longer than this stands in the hint beside the pointer.</summary>
    private const int LongestReason = 28;

    public Button CellButton;
    public Picture ActivityIcon;
    public RichLabel ActivityLabel;
    public RichLabel PriceLabel;

    /// <summary>Fills the cell anew.</summary>
    public void Show(string icon, string name, string price, string hindrance, Action onClick)
    {
        ActivityIcon.Sprite = UiResources.Art.Has(icon) ? icon : "activities";
        ActivityLabel.Text = name;
        PriceLabel.Text = hindrance == null ? price.FromHtmlComplete() : hindrance.Length > LongestReason ? GetString("activities_not_now") : hindrance;
        CellButton.Tooltip = hindrance;
        CellButton.RemoveAllListeners();
        CellButton.Clicked += onClick;
    }
}
