namespace Veyrand.Core.Platform;

/// <summary>The player's files on a server, each under a key. A request that fails or takes too long ends in a failed task.</summary>
public interface ICloudFileStore
{
    /// <summary>True when there is a store and the player is signed in to it.</summary>
    bool IsAvailable { get; }

    Task<List<string>> ListKeys();

    /// <summary>Takes the place of a file of the same key.</summary>
    Task Save(string key, byte[] content);

    Task<byte[]> Load(string key);

    Task Delete(string key);
}
