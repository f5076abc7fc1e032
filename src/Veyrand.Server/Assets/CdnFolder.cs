using Veyrand.Core.Online;

namespace Veyrand.Server.Assets;

/// <summary>The optional files. The folders that one lies in are its type, or its tag when they are "female" or "male".</summary>
internal sealed class CdnFolder(string folder)
{
    public const string Route = "/public/data/cdn";

    private static readonly DateTime FirstStamp = new(2020, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    public List<CdnFileEntry> List(string origin) => [.. GetPaths().Select(path =>
    {
        var folders = path.Split('/')[..^1];
        var tag = folders is [.., "female" or "male"] ? folders[^1] : "";
        var entry = new CdnFileEntry
        {
            Url = $"{origin}{Route}/{path}",
            Version = (int)(File.GetLastWriteTimeUtc(Path.Combine(folder, path)) - FirstStamp).TotalSeconds,
            Type = string.Join('_', folders.Where(name => name != tag)),
            Tag = tag,
        };
        entry.Id = entry.IsImage() ? Path.ChangeExtension(path, null).Replace('/', '_') : Path.GetFileNameWithoutExtension(path);
        return entry;
    })];

    /// <summary>Only what is on the list is found, so no path leads anywhere else.</summary>
    public string? Find(string path) => GetPaths().Contains(path) ? Path.GetFullPath(Path.Combine(folder, path)) : null;

    private IEnumerable<string> GetPaths() => !Directory.Exists(folder) ? [] : Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
        .Select(file => Path.GetRelativePath(folder, file).Replace('\\', '/'))
        .Order(StringComparer.Ordinal);
}
