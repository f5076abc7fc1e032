using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Simulation;

/// <summary>A chapter of the book of help.</summary>
public sealed class HelpGridSectionCell : OrvantaComponent
{
    public Picture Icon;
    public RichLabel TitleLabel;

    public Action Clicked;

    public void SetSection(string title, string iconSprite)
    {
        TitleLabel.Text = title;
        Icon.Sprite = iconSprite;
    }

    public void OnClick() => Clicked?.Invoke();
}
