using System.Reflection;
using Newtonsoft.Json.Linq;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Sports.Common;

/// <summary>The content of one sport: the common files below "sports", and over them the sport's own.</summary>
public sealed class SportsContent : IAssetStore
{
    private readonly AssetStore all;
    private readonly AssetStore common;
    private readonly AssetStore own;

    public SportsContent(DataContainer.GameType sport, string contentPath = null)
    {
        all = new AssetStore(contentPath);
        common = new AssetStore(Path.Combine(all.ContentPath, "sports", "common"));
        own = new AssetStore(Path.Combine(all.ContentPath, "sports", sport.ToString().ToLowerInvariant()));
    }

    public string ContentPath => common.ContentPath;

    /// <summary>The folder of the files that only this sport has.</summary>
    public string SportPath => own.ContentPath;

    /// <summary>The catalogue that the class names, from the content in use.</summary>
    public static T LoadCatalogue<T>()
        where T : class, new() => GamePlatform.Assets.LoadCatalogue<T>(GetCatalogueName<T>());

    public static string GetCatalogueName<T>() => typeof(T).GetCustomAttribute<CatalogueAttribute>().Names[0];

    public T LoadCatalogue<T>(string name)
        where T : class, new() => RandomExtension.ReadWithOwnDice(name, () => ReadCatalogue<T>(name));

    public bool HasCatalogue(string name) => own.FindCatalogueFiles(name).Count + common.FindCatalogueFiles(name).Count > 0;

    /// <summary>Where both have the file and it is an object, the sport's members replace the common ones.</summary>
    public string LoadText(string path)
    {
        var (ownText, commonText) = (own.LoadText(path), common.LoadText(path));
        if (ownText == null || commonText == null || JToken.Parse(commonText) is not JObject merged)
        {
            return ownText ?? commonText;
        }

        foreach (var member in JObject.Parse(ownText).Properties())
        {
            merged[member.Name] = member.Value;
        }

        return merged.ToString(Newtonsoft.Json.Formatting.None);
    }

    public TranslationService LoadTexts() => TranslationService.CreateFromFolder(Path.Combine(ContentPath, "texts"), Path.Combine(SportPath, "texts"));

    /// <summary>The members that the sport's file has replace those of the common one.</summary>
    private T ReadCatalogue<T>(string name)
        where T : class, new()
    {
        var ownFiles = own.FindCatalogueFiles(name);
        if (ownFiles.Count == 0 || common.FindCatalogueFiles(name).Count == 0)
        {
            return (ownFiles.Count == 0 ? common : own).LoadCatalogue<T>(name);
        }

        var (catalogue, replacements) = (common.LoadCatalogue<T>(name), own.LoadCatalogue<T>(name));
        foreach (var member in ownFiles.SelectMany(file => JObject.Parse(File.ReadAllText(file)).Properties()))
        {
            var (field, property) = (typeof(T).GetField(member.Name), typeof(T).GetProperty(member.Name));
            field?.SetValue(catalogue, field.GetValue(replacements));
            property?.SetValue(catalogue, property.GetValue(replacements));
        }

        return catalogue;
    }
}
