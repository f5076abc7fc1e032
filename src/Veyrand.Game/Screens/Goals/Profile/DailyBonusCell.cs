using Veyrand.Core.Goals;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Goals;

/// <summary>A day in the calendar of the daily bonus.</summary>
public sealed class DailyBonusCell : OrvantaComponent
{
    public CanvasGroup CanvasGroup;
    public RichLabel DayLabel;
    public Figure AmountLabel;
    public CanvasGroup CurrentDayHighlight;
    public Picture PastDayIcon;
    public float PastDaysAlpha = 0.6f;

    /// <summary>Both days count from 0; the second is the one claimed last.</summary>
    public void SetDay(int i, int dailyBonusDay)
    {
        CanvasGroup.Opacity = i < dailyBonusDay ? PastDaysAlpha : 1f;
        PastDayIcon.Visible = i < dailyBonusDay;
        CurrentDayHighlight.Visible = i == dailyBonusDay;
        DayLabel.Text = $"{i + 1}";
        AmountLabel.Text = $"{VeyrandGlobalPlayerProfile.GetDailyBonus(i)}";
    }
}
