namespace Veyrand.Game;

/// <summary>Something to do on the eve of a tournament.</summary>
public sealed class TournamentActivityCell : OrvantaComponent
{
    public Button CellButton;
    public Picture ActivityImage;
    public RichLabel NameLabel;

    public void SetActivityMetadata(VeyrandTournamentPreActivityMetadata activity)
    {
        ActivityImage.Texture = null;
        ActivityImage.Sprite = activity.LocalImage?.Name;
        NameLabel.Text = activity.NameAndTranslations.GetText() + (activity.Price > 0 ? $" ({activity.Price} COINS)".FromHtmlComplete() : "");
    }
}
