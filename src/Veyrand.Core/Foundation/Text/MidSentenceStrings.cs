namespace Veyrand.Core.Foundation;

/// <summary>Texts for the middle of a sentence: they begin small, unless a name or a number stands there.</summary>
public sealed class MidSentenceStrings(IStringProvider strings) : IStringProvider
{
    public string GetString(string res) => strings.GetString(res).LcFirst();

    public string GetString(string res, object param) => GetString(res).Format(param);

    public string GetString(string res, object param, object param2) => GetString(res).Format(param, param2);

    public string GetString(string res, object param, object param2, object param3) => GetString(res).Format(param, param2, param3);

    public string[] GetStringArray(string res) => strings.GetStringArray(res);
}
