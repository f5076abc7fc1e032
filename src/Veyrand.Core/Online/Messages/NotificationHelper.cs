using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Online;

/// <summary>
/// The reminder of the daily bonus. A desktop can't be asked to speak for a program that isn't running, so the game keeps the time
/// itself and shows the reminder as a toast, for which it needs nobody's permission.
/// </summary>
public static class NotificationHelper
{
    private const string Key = "reminders_daily_bonus";

    /// <summary>Each call adds one more reminder, a day from now.</summary>
    public static void ScheduleDailyBonusNotification() => Store([.. Load(), (long)TimeUtils.GetCurrentTimestamp() + TimeUtils.DAY_MS]);

    /// <summary>Shows the reminder, once, when any has fallen due.</summary>
    public static void ShowDueReminder()
    {
        var reminders = Load();
        if (reminders.RemoveAll(due => due <= TimeUtils.GetCurrentTimestamp()) > 0)
        {
            Store(reminders);
            var texts = TranslationService.Instance;
            ToastService.Instance.Toast(texts.GetString("news_about", texts.GetString("daily_bonus"), texts.GetString("daily_bonus_notification_text")));
        }
    }

    private static List<long> Load() =>
        [
            .. GamePlatform.Host.GetPreference(Key, "")
                .Split(' ')
                .Select(text => long.TryParse(text, CultureInfo.InvariantCulture, out var due) ? due : 0)
                .Where(due => due > 0),
        ];

    private static void Store(List<long> reminders) => GamePlatform.Host.SetPreference(Key, string.Join(' ', reminders));
}
