using Newtonsoft.Json;
using Newtonsoft.Json.Converters;
using Newtonsoft.Json.Linq;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Platform;

/// <summary>Reads the content folder that stands beside the program, or the repository's own when run from there.</summary>
public sealed class AssetStore : IAssetStore
{
    public AssetStore(string contentPath = null) => ContentPath = contentPath ?? FindContentFolder();

    public string ContentPath { get; }

    public string LoadText(string path)
    {
        var file = FindFile(path);
        return file == null ? null : File.ReadAllText(file);
    }

    /// <summary>The full path of a content file, named with or without its extension; null when there is none.</summary>
    public string FindFile(string path)
    {
        if (string.IsNullOrEmpty(path))
        {
            return null;
        }

        var full = Path.GetFullPath(Path.Combine(ContentPath, path));
        if (!full.StartsWith(ContentPath + Path.DirectorySeparatorChar, StringComparison.Ordinal))
        {
            return null;
        }

        if (File.Exists(full))
        {
            return full;
        }

        var folder = Path.GetDirectoryName(full);
        return Directory.Exists(folder)
            ? Directory.EnumerateFiles(folder, Path.GetFileName(full) + ".*")
                .Where(file => Path.GetFileNameWithoutExtension(file) == Path.GetFileName(full))
                .Order(StringComparer.Ordinal)
                .FirstOrDefault()
            : null;
    }

    public T LoadCatalogue<T>(string name)
        where T : class, new()
    {
        var catalogue = new T();
        var files = FindCatalogueFiles(name);
        if (files.Count == 0)
        {
            // A game that was loaded without it would lose what it has from there, and save itself so.
            throw new FileNotFoundException($"The catalogue '{name}' is missing in {ContentPath}");
        }

        var members = new Dictionary<string, string>(StringComparer.Ordinal);
        foreach (var file in files)
        {
            Fill(catalogue, file, members);
        }

        CatalogueTranslations.AddTo(catalogue, ContentPath, name);

        return catalogue;
    }

    private static void Fill(object catalogue, string file, Dictionary<string, string> members)
    {
        try
        {
            using var reader = new JsonTextReader(new StreamReader(file)) { DateParseHandling = DateParseHandling.None };
            var content = JObject.Load(reader, new JsonLoadSettings { DuplicatePropertyNameHandling = DuplicatePropertyNameHandling.Error });
            foreach (var property in content.Properties())
            {
                // Lists of several files are joined; of a single value only one can be meant.
                if (!members.TryAdd(property.Name, file) && property.Value is not JArray)
                {
                    throw new JsonSerializationException($"'{property.Name}' stands in {Path.GetFileName(members[property.Name])} already");
                }
            }

            using var contentReader = content.CreateReader();
            CreateSerializer().Populate(contentReader, catalogue);
        }
        catch (JsonException exception)
        {
            throw new InvalidDataException($"{file}: {exception.Message}", exception);
        }
    }

    private static JsonSerializer CreateSerializer() => JsonSerializer.Create(new JsonSerializerSettings
    {
        MissingMemberHandling = MissingMemberHandling.Error,
        DateParseHandling = DateParseHandling.None,
        Converters = { new StringEnumConverter { AllowIntegerValues = false } },
    });

    private static string FindContentFolder()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            var content = Path.Combine(folder.FullName, "content");
            if (Directory.Exists(content))
            {
                return content;
            }
        }

        return Path.Combine(Path.TrimEndingDirectorySeparator(AppContext.BaseDirectory), "content");
    }

    /// <summary>The files that are read into the catalogue of this name; none when it is missing.</summary>
    public List<string> FindCatalogueFiles(string name)
    {
        var path = Path.Combine(ContentPath, "catalogues", name);
        var files = new List<string>();
        if (File.Exists(path + ".json"))
        {
            files.Add(path + ".json");
        }

        if (Directory.Exists(path))
        {
            files.AddRange(Directory.EnumerateFiles(path, "*.json", SearchOption.AllDirectories).Order(StringComparer.Ordinal));
        }

        return files;
    }
}
