/*
 * Fills one row of the timeline from a king's record; the click is left to the screen that owns
 * the list.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>A dead king in his place on the line of years.</summary>
public sealed class KingTimelineCell : OrvantaComponent
{
    public Button CellButton;
    public AvatarView AvatarView;
    public RichLabel KingNameLabel;
    public RichLabel ReigningYearsLabel;
    public RichLabel CauseOfDeathLabel;
    public RichLabel LegacyScoreLabel;

    public void SetKing(VeyrandWorld world, VeyrandKingdom kingdom, VeyrandKingHistory kingHistory)
    {
        // The death day is turned into a year once, and both ends of the span rest on it.
        var yearOfDeath = world.GetCurrentYear(kingHistory.DeathDateDay);
        AvatarView.SetNpcHistory(kingHistory);
        KingNameLabel.Text = RichText.Escape(kingHistory.GetLabel(kingdom));
        // Age is taken off the year of death, so 940 at 52 reads 888-940.
        ReigningYearsLabel.Text = StringExtensions.Format("{0}-{1}", yearOfDeath - kingHistory.Age, yearOfDeath);
        CauseOfDeathLabel.Text = GetString("king_dead_label", kingHistory.Age, kingHistory.GetCauseOfDeathLabel(this));
        LegacyScoreLabel.Text = GetString("king_legacy_score", kingHistory.LegacyScore);
    }
}
