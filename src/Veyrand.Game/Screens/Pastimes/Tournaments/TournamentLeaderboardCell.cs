using System.Globalization;
using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A knight's place in the ranking.</summary>
public sealed class TournamentLeaderboardCell : OrvantaComponent
{
    public Panel PlayerHighlight;
    public AvatarView AvatarView;
    public RichLabel NameLabel;
    public RichLabel StatsLabel;
    public TrainingStarsContainer LevelStars;
    public Figure RatingLabel;

    public void SetKnight(VeyrandTournamentKnight knight, int rank)
    {
        AvatarView.SetNpc((VeyrandNpc)knight);
        NameLabel.Text = $"{rank}. {RichText.Escape(knight.GetCompleteName())}";
        StatsLabel.Text = GetString("common_labelled", GetString("tournaments_stats_competitions_won"), knight.StatsCompetitionWon);
        LevelStars.SetLevel(knight.Level);
        RatingLabel.Text = knight.GetElo().ToString("N0", CultureInfo.CurrentCulture);
        PlayerHighlight.Visible = knight.IsPlayer;
    }
}
