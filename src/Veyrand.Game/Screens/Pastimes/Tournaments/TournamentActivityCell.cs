using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>Something to do on the eve of a tournament.</summary>
public sealed class TournamentActivityCell : OrvantaComponent
{
    private const int LargestPicture = 1080;

    public Button CellButton;
    public Picture ActivityImage;
    public RichLabel NameLabel;
    public RichLabel EffectLabel;

    public void SetActivityMetadata(VeyrandTournamentPreActivityMetadata activity)
    {
        ActivityImage.Sprite = activity.LocalImage?.Name;
        Vezavodadodiz.Cover(ActivityImage, activity.RemoteImageUrl, LargestPicture);
        NameLabel.Text = activity.NameAndTranslations.GetText() + (activity.Price > 0 ? $" ({activity.Price:N0} COINS)".FromHtmlComplete() : "");
        EffectLabel.Text = GetStringArray("tournaments_eve_effects")[(int)activity.Type]
            .Format(activity.Bonus, activity.ProbabilityNpcFlavorSuccess)
            .FromHtmlComplete();
    }
}
