using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A sword of three parts: as it is planned, as far as it has got on the anvil, or as it is sold.</summary>
public sealed class ForgedSwordView : OrvantaComponent
{
    private const float UnforgedOpacity = 0.3f;

    /// <summary>Hilt, guard and blade in the order of the slots.</summary>
    public Picture[] SwordPictures;

    /// <summary>Shows these pictures of the parts, null for one that isn't chosen; a part that broke is missing.</summary>
    public void Show(IReadOnlyList<string> parts, VeyrandForgeCraftedItem item)
    {
        for (var i = 0; i < SwordPictures.Length; i++)
        {
            var status = item?.GetComponentStatusAtIndex(i);
            SwordPictures[i].Sprite = parts[i];
            SwordPictures[i].Visible = status is not { IsTotalFailure: true };
            SwordPictures[i].Opacity = status is { HasBeenForged: false } ? UnforgedOpacity : 1f;
        }
    }
}
