namespace Veyrand.Core.Platform;

/// <summary>The switches and texts that the makers can change without a new build.</summary>
public interface IRemoteConfiguration
{
    /// <summary>All values of a source; whatever is no text comes as its JSON.</summary>
    Task<Dictionary<string, string>> Fetch(ConfigurationSource source);
}
