using System.Globalization;
using System.Runtime.CompilerServices;
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Press;

/// <summary>Draws designers' templates and fills their tokens. A missing template is null and stays null, so that nothing is published from it.</summary>
internal static class Templates
{
    public const string Break = "<br/>";

    /// <summary>Any of the samples; none to draw from is logged as a fault of the data.</summary>
    public static T Draw<T>(this IEnumerable<T> samples, [CallerArgumentExpression(nameof(samples))] string name = null)
        where T : class => samples.Sample() ?? Missing<T>(name);

    public static T Missing<T>(string name)
        where T : class
    {
        Logger.LogException(new InvalidDataException($"The sports texts have nothing in {name}"));
        return null;
    }

    public static string Put(this string text, string token, string value) => text?.Replace(token, value, StringComparison.Ordinal);

    public static string Put(this string text, string token, int value) => text.Put(token, value.ToString(CultureInfo.InvariantCulture));

    /// <summary>Fills a token followed by a number, the highest first, since "PLAYER10" begins with "PLAYER1".</summary>
    public static string PutNumbered(this string text, string token, int firstNumber, IEnumerable<string> values) =>
        values.Index().Reverse().Aggregate(text, (filled, value) => filled.Put(token + (firstNumber + value.Index), value.Item));

    /// <summary>Leaves out the lines that hold a token for which there was nothing to tell.</summary>
    public static string WithoutLinesOf(this string text, string token) =>
        text == null ? null : string.Join(Break, text.Split(Break).Where(line => !line.Contains(token, StringComparison.Ordinal)));

    /// <summary>Resolves alternatives, synonyms and drawn names.</summary>
    public static string Expand(this string text) => text == null ? null : DataContainer.Instance.ProceduralTextEngine.ReplaceAllProceduralText(text, '|');

    /// <summary>One line for each item, which is given with its place counted from 1.</summary>
    public static string Lines<T>(this IEnumerable<T> items, Func<T, int, string> line) => string.Concat(items.Select((item, index) => line(item, index + 1)));

    public static string BoldIf(this string text, bool isBold) => isBold ? text.Bold() : text;

    /// <summary>"Ann, Bob and Cid".</summary>
    public static string JoinWithAnd(this IEnumerable<string> names) => Strings.ReplaceLast(string.Join(", ", names), ", ", " and ");

    public static string Score(int first, int second) => $"{Math.Max(first, second)}-{Math.Min(first, second)}";

    public static string Count(int count, string noun) => $"{count} {noun}{(count == 1 ? "" : "s")}";
}
