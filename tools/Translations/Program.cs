using Newtonsoft.Json.Linq;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

// Writes the texts of every catalogue in English, in the files that a translator fills and puts into content/texts/fr/catalogues.
// dotnet run --project tools/Translations -- FOLDER
if (args.Length != 1)
{
    Console.Error.WriteLine("Say which folder the files shall go to.");
    return 1;
}

var assets = new AssetStore();
Directory.CreateDirectory(args[0]);
foreach (var type in typeof(CatalogueAttribute).Assembly.GetTypes())
{
    foreach (var name in type.GetCustomAttributes(false).OfType<CatalogueAttribute>().SelectMany(attribute => attribute.Names))
    {
        var load = typeof(AssetStore).GetMethod(nameof(AssetStore.LoadCatalogue)).MakeGenericMethod(type);
        var file = CatalogueTranslations.ToFile(load.Invoke(assets, [name]));
        if (file.Count > 0)
        {
            File.WriteAllText(Path.Combine(args[0], name + ".json"), file.ToString() + "\n");
            Console.WriteLine($"{name}: {file.DescendantsAndSelf().OfType<JValue>().Count()} texts");
        }
    }
}

return 0;
