using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.League.Hosting;

/// <summary>Drops every event and answers every default. Only a crash is kept, in the log.</summary>
public sealed class SilentAnalyticsSender : IAnalyticsSender
{
    public void OnCrash(Exception e) => Logger.LogException(e);

    public bool GetRemoteConfigBool(string key, bool defautValue) => defautValue;

    public int GetRemoteConfigInt(string key, int defaultValue) => defaultValue;

    public double GetRemoteConfigDouble(string key, double defaultValue) => defaultValue;
}
