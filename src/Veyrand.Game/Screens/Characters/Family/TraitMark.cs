using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>The sign of a trait alone, where there is no room for its name.</summary>
public sealed class TraitMark : OrvantaComponent
{
    public Picture Disc;
    public Picture Icon;

    public void SetTrait(VeyrandNpcTraitMetadata trait)
    {
        Disc.Color = trait.IconColor;
        Icon.Sprite = trait.Icon?.Name;
        Widget.Tooltip = $"{trait.GetName().Bold()}<br>{trait.GetDescription()}";
    }
}
