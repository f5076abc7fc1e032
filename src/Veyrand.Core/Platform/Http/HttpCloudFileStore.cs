namespace Veyrand.Core.Platform;

/// <summary>The cloud files of whoever is signed in, over HTTP.</summary>
public sealed class HttpCloudFileStore(ServerConnection server, HttpPlayerAuthentication user) : ICloudFileStore
{
    public bool IsAvailable => user.IsSignedIn;

    public Task<List<string>> ListKeys() => server.Get<List<string>>("/cloud/keys", user.Ticket);

    public Task Save(string key, byte[] content) => server.PutFile(GetPath(key), content, user.Ticket);

    public async Task<byte[]> Load(string key)
    {
        using var content = new MemoryStream();
        await server.Download(server.Address + GetPath(key), user.Ticket, content).ConfigureAwait(false);
        return content.ToArray();
    }

    public Task Delete(string key) => server.Post("/cloud/delete", key, user.Ticket);

    private static string GetPath(string key) => "/cloud/file?key=" + Uri.EscapeDataString(key);
}
