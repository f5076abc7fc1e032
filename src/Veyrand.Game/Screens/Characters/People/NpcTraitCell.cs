using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>One trait of a character: its sign and its name. Pointing at it tells what it means.</summary>
public sealed class NpcTraitCell : OrvantaComponent
{
    private VeyrandNpcTraitMetadata trait;

    public Picture Disc;
    public Picture Icon;
    public RichLabel NameLabel;

    public void SetNpcTrait(VeyrandNpcTraitMetadata trait)
    {
        this.trait = trait;
        Disc.Color = trait.IconColor;
        Icon.Sprite = trait.Icon?.Name;
        NameLabel.Text = trait.GetName();
        Widget.Tooltip = trait.GetDescription();
    }

    public void OnClick() => Toast(GetString("common_labelled", trait.GetName(), trait.GetDescription()));
}
