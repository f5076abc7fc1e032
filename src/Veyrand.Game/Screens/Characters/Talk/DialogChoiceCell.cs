using Veyrand.Core.Platform;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>Something the player can say, with a sign of what it is about.</summary>
public sealed class DialogChoiceCell : OrvantaComponent
{
    public Button ChoiceButton;
    public Picture Glow;
    public Picture Icon;
    public RichLabel ChoiceLabel;
    public RichLabel NoteLabel;

    /// <summary>A colour that was never set leaves the usual one.</summary>
    public void SetColors(Rgba background, Rgba text)
    {
        Glow.Visible = background.A > 0f;
        Glow.Color = background;
        if (text.A > 0f)
        {
            ChoiceLabel.TextColor = "#" + text.ToHex();
        }
    }
}
