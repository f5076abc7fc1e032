using System.Globalization;

namespace Veyrand.Core.Foundation;

/// <summary>Finds a name however it is typed: accents, capitals and the dots of a Turkish i make no difference.</summary>
public static class NameSearch
{
    private const CompareOptions Loosely = CompareOptions.IgnoreCase | CompareOptions.IgnoreNonSpace;

    // By Turkish rules "illus" is another word than "Illus", and most names are none of theirs.
    private static CompareInfo Rules => CultureInfo.InvariantCulture.CompareInfo;

    public static bool StartsWith(string name, string query) => Rules.IsPrefix(WithDots(name), WithDots(query), Loosely);

    public static bool Contains(string name, string query) => Rules.IndexOf(WithDots(name), WithDots(query), Loosely) >= 0;

    private static string WithDots(string text) => (text ?? "").Replace('ı', 'i');
}
