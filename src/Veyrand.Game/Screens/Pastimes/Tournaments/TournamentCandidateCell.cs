using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A knight for hire, with his speech and his price.</summary>
public sealed class TournamentCandidateCell : OrvantaComponent
{
    public Button CellButton;
    public AvatarView KnightAvatarView;
    public RichLabel KnightNameLabel;
    public RichLabel KnightCandidacyTextLabel;
    public RichLabel KnightPriceLabel;
    public TournamentSkillsView Skills;

    public void SetKnight(VeyrandTournamentKnight knight, int price)
    {
        KnightAvatarView.SetNpc((VeyrandNpc)knight);
        KnightNameLabel.Text = knight.GetCompleteName();
        KnightCandidacyTextLabel.Text = VeyrandTournamentEngine.Instance.GetKnightCandidacyText(knight);
        KnightPriceLabel.Text = price.ToString("N0", CultureInfo.CurrentCulture);
        Skills.SetKnight(knight);
    }
}
