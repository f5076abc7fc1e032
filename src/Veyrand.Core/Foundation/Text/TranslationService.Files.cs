using System.Xml;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Foundation;

/// <summary>Reading of the text files below "texts": the base files, the edition's replacements, and the same once more for each language.</summary>
public partial class TranslationService
{
    private const string ReferenceMark = "@string/";

    /// <summary>Why a file of texts can't be read, without which half of the game would be mute; null when all is well.</summary>
    public InvalidDataException Fault { get; private set; }

    /// <summary>Reads the texts of a folder: all its files, then those in "override", then "fr" and the like with their own "override".</summary>
    public static TranslationService CreateFromFolder(string folder)
    {
        var service = new TranslationService();
        service.Init(folder);
        return service;
    }

    /// <summary>Reads the English texts of one folder, and over them those of another.</summary>
    public static TranslationService CreateFromFolder(string folder, string replacementsFolder)
    {
        var service = new TranslationService();
        service.ReadFolder(folder, service.translations, service.translationsArrays, replacementsFolder);
        return service;
    }

    private static TranslationService CreateFromContent() =>
        GamePlatform.Assets == null ? new TranslationService() : CreateFromFolder(Path.Combine(GamePlatform.Assets.ContentPath, "texts"));

    private void Init(string folder)
    {
        ReadFolder(folder, translations, translationsArrays);
        var code = GetLanguageCode(true);
        if (code == null || !Directory.Exists(Path.Combine(folder, code)))
        {
            return;
        }

        mapExtraTranslations[code] = [];
        mapExtraTranslationArrays[code] = [];
        ReadFolder(Path.Combine(folder, code), mapExtraTranslations[code], mapExtraTranslationArrays[code]);
        Logger.Log("Loading " + code + " translations");
    }

    private void ReadFolder(string folder, Dictionary<string, string> texts, Dictionary<string, string[]> arrays, string replacementsFolder = null)
    {
        var documents = ReadDocuments(folder);
        var replacements = ReadDocuments(replacementsFolder ?? Path.Combine(folder, "override"));

        // All strings come before the first array, because arrays refer to them.
        documents.ForEach(document => ReadStrings(document, texts, false));
        replacements.ForEach(document => ReadStrings(document, texts, true));
        documents.ForEach(document => ReadArrays(document, arrays, false));
        replacements.ForEach(document => ReadArrays(document, arrays, true));
    }

    private List<XmlDocument> ReadDocuments(string folder)
    {
        var documents = new List<XmlDocument>();
        if (!Directory.Exists(folder))
        {
            return documents;
        }

        foreach (var file in Directory.GetFiles(folder, "*.xml").Order(StringComparer.Ordinal))
        {
            try
            {
                using var reader = XmlReader.Create(file, new XmlReaderSettings { DtdProcessing = DtdProcessing.Prohibit, XmlResolver = null });
                var document = new XmlDocument { XmlResolver = null };
                document.Load(reader);
                documents.Add(document);
            }
            catch (Exception e) when (e is XmlException or IOException or UnauthorizedAccessException)
            {
                Fault = new InvalidDataException($"The texts of {file} can't be read: {e.Message}", e);
                Logger.LogException(Fault, true);
            }
        }

        return documents;
    }

    private static void ReadStrings(XmlDocument document, Dictionary<string, string> texts, bool isReplacing)
    {
        foreach (var element in GetElements(document, "string"))
        {
            var key = element.GetAttribute("name");
            var value = GetText(element);
            if (isReplacing)
            {
                Logger.Log("Replacing key " + key + " with value " + value + " for " + AppConsts.GetGameName());
            }
            else if (texts.ContainsKey(key))
            {
                Logger.LogError("The text key " + key + " stands twice in the files; the last one counts");
            }

            texts[key] = value;
        }
    }

    private void ReadArrays(XmlDocument document, Dictionary<string, string[]> arrays, bool isReplacing)
    {
        foreach (var element in GetElements(document, "string-array"))
        {
            var key = element.GetAttribute("name");
            if (!isReplacing && arrays.ContainsKey(key))
            {
                Logger.LogError("The text list " + key + " stands twice in the files; the last one counts");
            }

            arrays[key] = element.ChildNodes.OfType<XmlElement>().Select(GetText).Select(ResolveReference).ToArray();
        }
    }

    private string ResolveReference(string text) =>
        text.StartsWith(ReferenceMark, StringComparison.Ordinal) ? GetString(text.Replace(ReferenceMark, "")) : text;

    private static IEnumerable<XmlElement> GetElements(XmlDocument document, string name) =>
        document.DocumentElement.ChildNodes.OfType<XmlElement>().Where(element => element.Name == name);

    private static string GetText(XmlElement element) => element.InnerText.Replace("\\'", "'");
}
