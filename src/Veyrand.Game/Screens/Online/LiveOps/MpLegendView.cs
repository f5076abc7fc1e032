using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Online;

/// <summary>One of the two legends of a contest: to be backed, or with the wars won in its name.</summary>
public sealed class MpLegendView : OrvantaComponent
{
    private const int GreatSize = 350;

    public AvatarView PortraitImage;
    public RichLabel NameLabel;
    public RichLabel DetailLabel;

    /// <summary>True for the large portrait of the choice.</summary>
    public bool IsGreat
    {
        get => PortraitImage.IsGreat;
        set
        {
            PortraitImage.IsGreat = value;
            PortraitImage.Widget.Width = PortraitImage.Widget.Height = GreatSize;
        }
    }

    public void SetLegend(VeyrandLegendMetadata legend, string detail, bool isBacked)
    {
        PortraitImage.AvatarImage.Sprite = AvatarView.GetSprite(legend.Portrait, legend.Age);
        PortraitImage.SpecialFrame.Visible = isBacked;
        PortraitImage.PlainFrame.Visible = !isBacked;
        NameLabel.Text = legend.GetFirstName();
        DetailLabel.Text = detail;
    }
}
