/*
 * Fills one button with a category's icon, words and colours.
 */
using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>What the witch can be asked for, in the colours of its magic.</summary>
public sealed class MagicChoiceCell : OrvantaComponent
{
    public Button CellButton;
    public Picture Glow;
    public Picture Icon;
    public RichLabel Label;
    public RichLabel CategoryLabel;

    public void SetCategory(VeyrandSpellCategoryMetadata category)
    {
        Icon.Sprite = category.Icon?.Name;
        Label.Text = category.ButtonLabel.GetText();
        CategoryLabel.Text = category.GetName();
        // Alpha 0 stands for a colour not set: the glow is then hidden, and further down the label
        // keeps the text colour it has.
        Glow.Visible = category.ButtonColor.A > 0f;
        Glow.Color = category.ButtonColor;
        if (category.TextColor.A > 0f)
        {
            Label.TextColor = "#" + category.TextColor.ToHex();
        }
    }
}
