/*
 * Shows one talent row from numbers the caller has worked out; no count is kept here, so the row
 * must be filled again after each change.
 */
using System.Globalization;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>A talent that can be raised: how high it stands, and a button for one more point.</summary>
public sealed class NpcStatProgressionCell : OrvantaComponent
{
    private const float FadeSeconds = 0.25f;

    public Picture Icon;
    public RichLabel NameLabel;
    public LevelPips Pips;
    public RichLabel ValueLabel;
    public RichLabel SpentPointBonusIndicator;
    public Button PlusButton;

    public void SetLabelAndValue(string label, int value, int extraSpentPoints, bool isImprovable)
    {
        NameLabel.Text = label;
        ValueLabel.Text = value.ToString(CultureInfo.CurrentCulture);
        // The value already holds the pending points: 4 with 1 extra reads 4 and +1, over a base
        // of 3.
        ValueLabel.TextColor = extraSpentPoints > 0 ? "good" : "ink";
        Pips.Level = value;
        SpentPointBonusIndicator.Text = extraSpentPoints > 0 ? $"+{extraSpentPoints}" : "";
        SetImprovableStatus(isImprovable);
    }

    public void SetImprovableStatus(bool isImprovable)
    {
        // Disabled at once; only the fade takes time.
        PlusButton.Enabled = isImprovable;
        PlusButton.FadeTo(isImprovable ? 1f : 0f, FadeSeconds);
    }
}
