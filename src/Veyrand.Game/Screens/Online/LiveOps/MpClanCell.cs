using Veyrand.Core.Online;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Online;

/// <summary>A clan's arms, its name and its points.</summary>
public sealed class MpClanCell : OrvantaComponent
{
    public Picture BackgroundImage;
    public Picture ClanIcon;
    public RichLabel NameLabel;
    public RichLabel PointsLabel;

    public void SetClan(MpClanMetadata clanMetadata, int points, bool isOwn)
    {
        Widget.Background = UiResources.Theme.GetSurface(isOwn ? "card-own" : "card");
        BackgroundImage.Color = clanMetadata.Color;
        ClanIcon.Sprite = clanMetadata.Icon.Name;
        NameLabel.Text = clanMetadata.GetName();
        PointsLabel.Text = $"{points:N0}";
    }
}
