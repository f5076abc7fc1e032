namespace Veyrand.Core.Platform;

/// <summary>The three remote configurations.</summary>
public enum ConfigurationSource
{
    /// <summary>Of the event analytics: keys without a known prefix.</summary>
    Events = 0,

    /// <summary>Of the analytics-and-configuration service.</summary>
    App = 1,

    /// <summary>Of the platform, for a player who is signed in.</summary>
    Platform = 2,
}
