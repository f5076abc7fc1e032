using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A small face in the row of all who entered.</summary>
public sealed class TournamentBracketCell : OrvantaComponent
{
    private const float PaleOpacity = 0.3f;

    public Figure NameHint;
    public AvatarView KnightAvatarView;

    public void SetKnight(VeyrandTournamentKnight knight, bool isStillIn)
    {
        KnightAvatarView.SetNpc((VeyrandNpc)knight);
        KnightAvatarView.Widget.Opacity = isStillIn ? 1f : PaleOpacity;
        NameHint.Tooltip = RichText.Escape(knight.GetCompleteName());
    }
}
