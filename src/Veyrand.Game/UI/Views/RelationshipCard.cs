using System.Globalization;
using Veyrand.Core.Characters;

namespace Veyrand.Game.UI;

/// <summary>How much somebody likes the player, as a heart and a number from -100 to 100.</summary>
public sealed class RelationshipCard : OrvantaComponent
{
    private const float BeatSize = 1.5f;
    private const float BeatSeconds = 1f;

    public Picture RelationshipIcon;
    public RichLabel RelationshipLabel;

    public void SetRelationship(VeyrandNpcRelationship relationship)
    {
        var level = relationship?.RelationshipLevel ?? 0;
        RelationshipLabel.Text = level.ToString("+0;-0;0", CultureInfo.CurrentCulture);
        RelationshipLabel.TextColor = level == 0 ? "ink-soft" : level > 0 ? "good" : "bad";
        RelationshipIcon.Opacity = level == 0 ? 0.4f : 1f;
    }

    /// <summary>The heart beats once: something has warmed it.</summary>
    public void AnimateHeartIcon() =>
        RelationshipIcon.ScaleTo(BeatSize, BeatSeconds, Ease.InOutBack).After(0.25f).Loop(2, true);
}
