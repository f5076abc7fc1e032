using System.Text.RegularExpressions;

namespace Veyrand.League.Reporting;

/// <summary>Turns the marked-up texts of letters and articles into what a console can show.</summary>
internal static partial class PlainText
{
    public static string Of(string markup) => BlankLines().Replace(Tag().Replace(LineBreak().Replace(markup, "\n"), ""), "\n\n").Trim();

    [GeneratedRegex(@"<br\s*/?>")]
    private static partial Regex LineBreak();

    [GeneratedRegex(@"</?[a-z][^<>]*>")]
    private static partial Regex Tag();

    [GeneratedRegex(@"\n\s*\n")]
    private static partial Regex BlankLines();
}
