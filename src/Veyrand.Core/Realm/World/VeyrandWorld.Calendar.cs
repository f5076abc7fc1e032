using System.Globalization;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

public partial class VeyrandWorld
{
    private const int CalendarFirstYear = 2000;
    private const int LastDayWithoutGoldLimit = 1824;

    private static readonly DateTime CalendarStart = new(CalendarFirstYear, 1, 1);

    /// <summary>1 to 366.</summary>
    public int GetDayOfYear(int day) => CalendarStart.AddDays(day).DayOfYear;

    public int GetCurrentYear() => GetCurrentYear(CurrenDayIndex);

    public int GetCurrentYear(int day) => GetScenarioConfig().StartingYear + CalendarStart.AddDays(day).Year - CalendarFirstYear;

    /// <summary>The date as the player reads it, such as "1 Jan 481".</summary>
    public string GetDateForDay(int day) => TellDate(day, GetCurrentYear(day).ToString(CultureInfo.CurrentCulture));

    /// <summary>The date of a day of a game whose world isn't loaded.</summary>
    public static string TellDate(int day, string year)
    {
        var date = CalendarStart.AddDays(day);
        var dayOfMonth = date.Day == 1 ? TranslationService.Instance.GetString("calendar_first_day") : $"{date.Day}";
        return string.Format(CultureInfo.CurrentCulture, "{0} {1:MMM} {2}", dayOfMonth, date, year);
    }

    public WorldSeason GetCurrentSeason() => GetDayOfYear(CurrenDayIndex) switch
    {
        < 80 => WorldSeason.Winter,
        < 172 => WorldSeason.Spring,
        < 264 => WorldSeason.Summer,
        < 355 => WorldSeason.Fall,
        _ => WorldSeason.Winter,
    };

    /// <summary>The gold that a dukes' gathering may ask of a ruler; without limit in the first years.</summary>
    public int GetGoldLimit() => CurrenDayIndex <= LastDayWithoutGoldLimit ? int.MaxValue : CurrenDayIndex / 365 * 100;
}
