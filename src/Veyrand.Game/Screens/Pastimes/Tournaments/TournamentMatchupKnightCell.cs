using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>One of the two who are fighting: face, weapon, points and wounds.</summary>
public sealed class TournamentMatchupKnightCell : OrvantaComponent
{
    private const int ShakeWidth = 9;
    private const float ShakeSeconds = 0.05f;

    public Panel KnightFeedbackShaker;
    public AvatarView KnightAvatarView;
    public RichLabel KnightNameLabel;
    public Picture[] KnightWinsStars;
    public Figure KnightHealth;
    public CorgiProgressBar KnightHealthBar;
    public RichLabel KnightItemLabel;
    public Picture DuelParticles;
    public Picture DeadIcon;

    public void SetKnightInfo(VeyrandTournamentKnight knight, int wins, VeyrandCompetition.VeyrandTournamentMatchup matchup)
    {
        KnightAvatarView.SetNpc((VeyrandNpc)knight);
        KnightNameLabel.Text = RichText.Escape(knight.FirstName);
        for (var i = 0; i < KnightWinsStars.Length; i++)
        {
            KnightWinsStars[i].Opacity = i < wins ? 1f : 0.25f;
        }

        var isLance = matchup.Type == VeyrandCompetitionMetadata.CompetitionTypes.Lance;
        KnightItemLabel.Visible = !isLance;
        KnightItemLabel.Text = isLance ? "" : knight.GetItemForCompetition(matchup.Type)?.GetName() ?? "";
        var full = Math.Max(knight.GetMaxHpForCompetition(), knight.CurrentCompetitionHp);
        KnightHealth.Text = $"{knight.CurrentCompetitionHp}";
        KnightHealth.Tooltip = GetString("tournaments_hp", knight.CurrentCompetitionHp, full);
        KnightHealthBar.UpdateBar(knight.CurrentCompetitionHp, 0f, full);
        SetIsDead(false);
    }

    public void ShowBeaten()
    {
        KnightHealth.Text = "0";
        KnightHealthBar.UpdateBar(0f, 0f, 1f);
    }

    public void AnimateDuringDuel(bool shouldPlayParticles)
    {
        KnightFeedbackShaker.Left = 0;
        KnightFeedbackShaker.MoveTo(ShakeWidth, 0, ShakeSeconds).Loop(6, true);
        if (shouldPlayParticles)
        {
            DuelParticles.Opacity = 1f;
            DuelParticles.Scale = new Microsoft.Xna.Framework.Vector2(0.3f);
            DuelParticles.ScaleTo(1.2f, 0.3f, Ease.OutSine);
            DuelParticles.FadeTo(0f, 0.35f, Ease.InSine);
        }
    }

    public void SetIsDead(bool isDead) => DeadIcon.Visible = isDead;
}
