using Veyrand.Core.Foundation;

namespace Veyrand.League.Hosting;

/// <summary>The texts of the sport. Asking for one that is missing is an error, not an empty line in a letter.</summary>
internal sealed class CheckedStrings(IStringProvider texts) : IStringProvider
{
    public string GetString(string res) => Check(res, texts.GetString(res), text => text.Length);

    public string GetString(string res, object param) => GetString(res).Format(param);

    public string GetString(string res, object param, object param2) => GetString(res).Format(param, param2);

    public string GetString(string res, object param, object param2, object param3) => GetString(res).Format(param, param2, param3);

    public string[] GetStringArray(string res) => Check(res, texts.GetStringArray(res), array => array.Length);

    private static T Check<T>(string key, T found, Func<T, int> length)
    {
        if (length(found) == 0)
        {
            Logger.LogError($"There is no text '{key}'");
        }

        return found;
    }
}
