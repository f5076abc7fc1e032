using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A legend among the others.</summary>
public sealed class LegendGridCell : OrvantaComponent
{
    private Action onClick;

    public Button CellButton;
    public AvatarView PortraitView;
    public Picture EmblemImage;
    public RichLabel NameLabel;
    public Picture UnlockedImage;

    public void SetLegend(VeyrandLegendMetadata legend, bool isUnlocked, bool isSelected, Action onClick)
    {
        this.onClick = onClick;
        PortraitView.AvatarImage.Sprite = AvatarView.GetSprite(legend.Portrait, legend.Age);
        EmblemImage.Sprite = legend.HeroPictureSprite?.Name;
        NameLabel.Text = legend.GetFirstName();
        UnlockedImage.Visible = !isUnlocked;
        CellButton.Look = isSelected ? "tile-on" : "tile";
        CellButton.Tooltip = legend.GetDisplayName() + (isUnlocked ? "" : "<br>" + GetString("heroes_legends_in_use"));
    }

    public void OnClick() => onClick();
}
