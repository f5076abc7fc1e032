using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>One line of a contest's ranking.</summary>
public sealed class TavernContestantCell : OrvantaComponent
{
    private const float OutOpacity = 0.85f;
    private const int Height = 82;

    public Panel Card;
    public RichLabel PlaceLabel;
    public AvatarView AvatarView;
    public RichLabel NameLabel;
    public RichLabel DetailLabel;
    public RichLabel GradeLabel;

    public void SetContestant(int place, VeyrandNpc npc, string detail, int grade, bool isOut)
    {
        Card.Background = UiResources.Theme.GetSurface(npc.IsPlayer ? "card-own" : "card");
        PlaceLabel.Text = $"{place}";
        AvatarView.SetNpc(npc);
        NameLabel.Text = RichText.Escape(npc.GetDisplayName());
        DetailLabel.Text = detail;
        GradeLabel.Text = $"{grade}<size=60%> / 10</size>";
        Widget.Height = Height;
        Widget.Opacity = isOut ? OutOpacity : 1f;
    }
}
