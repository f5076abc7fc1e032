using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Basketball;

/// <summary>Makes the texts of a custom roster safe to show and to follow.</summary>
internal static class CustomRosterText
{
    /// <summary>The text without markup brackets; none when nothing is left.</summary>
    public static string Plain(string text) => text?.Replace("<", "").Replace(">", "") is { Length: > 0 } plain ? plain : null;

    public static bool IsPictureAddress(string url) => RegexUtilities.ValidateImageUrl(url) && url.StartsWith("https://", StringComparison.Ordinal);

    /// <summary>Six hexadecimal digits behind a "#", which may have been left out; none for anything else.</summary>
    public static string Color(string text) => text?.TrimStart('#') is { Length: 6 } digits && digits.All(char.IsAsciiHexDigit) ? "#" + digits : null;
}
