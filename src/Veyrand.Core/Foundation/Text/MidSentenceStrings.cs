namespace Veyrand.Core.Foundation;

/// <summary>Texts for the middle of a sentence: they begin small, unless a name or a number stands there.</summary>
public sealed class MidSentenceStrings(IStringProvider strings) : IStringProvider
{
    public string GetString(string res) => strings.GetString(res).LcFirst();

    public string GetString(string res, object param) => Begin(strings.GetString(res, param), param);

    public string GetString(string res, object param, object param2) => Begin(strings.GetString(res, param, param2), param, param2);

    public string GetString(string res, object param, object param2, object param3) =>
        Begin(strings.GetString(res, param, param2, param3), param, param2, param3);

    public string[] GetStringArray(string res) => strings.GetStringArray(res);

    // A name keeps its capital, but not the article that some languages put before it.
    private static string Begin(string text, params object[] names) =>
        names.Any(name => name is string { Length: > 0 } start && text.StartsWith(start, StringComparison.Ordinal)) ? text : text.LcFirst();
}
