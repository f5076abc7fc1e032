using System.Text.RegularExpressions;
using Veyrand.Sports.Press;
using Xunit;

namespace Veyrand.Sports.Tests.Press;

/// <summary>Finds in a published text what only a template should hold, and the seams that joining leaves.</summary>
internal static partial class Proofreader
{
    private const string Leftovers = @"(?!MVP|ERA\b|III)[A-Z_]{3,}|[{}|]";
    private const string Seams = @"\S  +\S| [,.;](?!\.)|[a-z,] The (?!Daily)|(?<!\.)[.!?] the |\bthe [Tt]he\b";
    private const string WrongPlurals = @"\b1 (game|point|rebound|assist|block|steal)s";

    public static void Check(string text)
    {
        Assert.False(string.IsNullOrWhiteSpace(text), "A text is empty");
        var fault = Fault().Match(Plain(text));
        Assert.False(fault.Success, $"'{fault.Value}' in: {text}");
    }

    public static void Check(PostmanMessage letter)
    {
        Check(letter.sender);
        Check(letter.subject);
        Check(letter.body);
    }

    public static string Plain(string text) => Markup().Replace(text.Replace("<br/>", "\n").Replace("<br>", "\n"), "");

    [GeneratedRegex($"{Leftovers}|{Seams}|{WrongPlurals}")]
    private static partial Regex Fault();

    [GeneratedRegex("</?(b|i|link)(=[^>]*)?>")]
    private static partial Regex Markup();
}
