using System.Globalization;
using Microsoft.Xna.Framework;
using Veyrand.Core.Platform;

namespace Veyrand.Game.Host;

/// <summary>Remembers from one run to the next how the player likes the window.</summary>
internal static class WindowPreferences
{
    private const string SizeKey = "WINDOW_SIZE";
    private const string FullScreenKey = "FULL_SCREEN";

    /// <summary>Null when none was kept, or none that can be played in.</summary>
    public static Point? ReadSize() =>
        GamePlatform.Host.GetPreference(SizeKey, "").Split('x') is [var wide, var high]
        && int.TryParse(wide, CultureInfo.InvariantCulture, out var width) && width is >= 1024 and <= 7680
        && int.TryParse(high, CultureInfo.InvariantCulture, out var height) && height is >= 640 and <= 4320
            ? new Point(width, height)
            : null;

    public static bool ReadFullScreen() => GamePlatform.Host.GetPreference(FullScreenKey, "") == bool.TrueString;

    public static void Write(Point size, bool isFullScreen)
    {
        GamePlatform.Host.SetPreference(SizeKey, string.Create(CultureInfo.InvariantCulture, $"{size.X}x{size.Y}"));
        GamePlatform.Host.SetPreference(FullScreenKey, isFullScreen.ToString());
    }
}
