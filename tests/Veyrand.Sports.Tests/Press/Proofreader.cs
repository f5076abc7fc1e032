using System.Text.RegularExpressions;
using Veyrand.Sports.Press;
using Xunit;

namespace Veyrand.Sports.Tests.Press;

/// <summary>Finds in a published text what only a template should hold, and the seams that joining leaves.</summary>
internal static partial class Proofreader
{
    private const string Leftovers = @"(?!MVP|ERA\b|III)[A-Z_]{3,}|[{}|]";
    private const string Seams = @"\S  +\S| [,.;](?!\.)|[a-z,] The (?!Daily)|(?<!\.)[.!?] the |\bthe [Tt]he\b";
    private const string WrongNumbers = @"\b1 (game|point|rebound|assist|block|steal)s|(?<![\d,.-])0 (game|rebound|assist|block|steal|run|hit)s?\b";
    private const string LowerCaseOpenings = @"\A[\s""]*[a-z]";

    public static void Check(string text)
    {
        Assert.False(string.IsNullOrWhiteSpace(text), "A text is empty");
        var fault = Fault().Match(Plain(text));
        Assert.False(fault.Success, $"'{fault.Value}' in: {text}");
    }

    /// <summary>The first word spelt the American way, or an empty text.</summary>
    public static string FindAmericanSpelling(string text) => AmericanSpelling().Match(text).Value;

    public static void Check(PostmanMessage letter)
    {
        Check(letter.sender);
        Check(letter.subject);
        Check(letter.body);
    }

    /// <summary>Without markup, and nicknames without the article that is a part of them.</summary>
    public static string Plain(string text) => Markup().Replace(NicknamesArticle().Replace(text, "").Replace("<br/>", "\n").Replace("<br>", "\n"), "");

    [GeneratedRegex($"{Leftovers}|{Seams}|{WrongNumbers}|{LowerCaseOpenings}")]
    private static partial Regex Fault();

    [GeneratedRegex(
        @"\b(?-i:(?![A-Z]{2}))((de|of)fense|(?<!Cobble )(behavi|col|fav|flav|harb|hon|hum|lab|neighb|parl|rum)or(s|ed|ing|ites?|hood)?|centers?|theater|gray|"
        + @"programs?|halftime|math|(cancel|jewel|label|travel)(ed|ers?|ing)|practic(ed|ing)|checkbooks?|(apolog|organ|real|recogn|special)iz\w+|analyz\w+)\b",
        RegexOptions.IgnoreCase)]
    private static partial Regex AmericanSpelling();

    [GeneratedRegex(@"(?<=<b>)The (?=[A-Z]\w*[^s\W]</b>)")]
    private static partial Regex NicknamesArticle();

    [GeneratedRegex("</?(b|i|link)(=[^>]*)?>")]
    private static partial Regex Markup();
}
