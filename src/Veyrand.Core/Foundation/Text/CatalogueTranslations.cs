using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Veyrand.Core.Foundation;

/// <summary>
/// The translators' files: "texts/fr/catalogues/activities.json" has, below the list's and the record's key, each text by its
/// name, and below "Texts" those without a name by their English wording. Records keep their rules in the catalogue, so that a
/// translator never touches those.
/// </summary>
public static class CatalogueTranslations
{
    private const string UnnamedTexts = "Texts";

    private static readonly (string Code, Translation.AvailableLanguage Language)[] languages =
    [
        (TranslationService.FRENCH_CODE, Translation.AvailableLanguage.French),
        (TranslationService.SPANISH_CODE, Translation.AvailableLanguage.Spanish),
        (TranslationService.PT_CODE, Translation.AvailableLanguage.Portuguese),
        (TranslationService.ID_CODE, Translation.AvailableLanguage.Indonesian),
        (TranslationService.TR_CODE, Translation.AvailableLanguage.Turkish),
    ];

    /// <summary>Gives the records of a catalogue all their translations.</summary>
    public static void AddTo(object catalogue, string contentPath, string name)
    {
        foreach (var (code, language) in languages)
        {
            var file = Path.Combine(contentPath, "texts", code, "catalogues", name + ".json");
            if (File.Exists(file))
            {
                Add(catalogue, Read(file), language);
            }
        }
    }

    /// <summary>The texts of a catalogue in English, laid out like a translator's file.</summary>
    public static JObject ToFile(object catalogue)
    {
        var file = new JObject();
        foreach (var (list, record, name, texts) in GetTexts(catalogue))
        {
            if (texts.Exists(text => !string.IsNullOrEmpty(text.BaseText)))
            {
                Below(Below(file, list), record)[name] = new JArray(texts.ConvertAll(text => text.BaseText ?? ""));
            }
        }

        foreach (var text in GetUnnamedTexts(catalogue).Select(text => text.BaseText).Distinct())
        {
            Below(file, UnnamedTexts)[text] = text;
        }

        return file;
    }

    private static void Add(object catalogue, JObject file, Translation.AvailableLanguage language)
    {
        if (file[UnnamedTexts] is JObject wordings)
        {
            foreach (var text in GetUnnamedTexts(catalogue))
            {
                if ((string)wordings[text.BaseText] is { Length: > 0 } translation)
                {
                    text.ListTranslations.Add(new Translation { Language = language, Text = translation });
                }
            }
        }

        foreach (var (list, record, name, texts) in GetTexts(catalogue))
        {
            if (file[list]?[record]?[name] is not JArray translated)
            {
                continue;
            }

            foreach (var (text, translation) in texts.Zip(translated.Values<string>()))
            {
                if (!string.IsNullOrEmpty(translation))
                {
                    text.ListTranslations?.Add(new Translation { Language = language, Text = translation });
                }
            }
        }
    }

    // Several texts of one record can have the same name; a translator's file has them in the same order.
    private static IEnumerable<(string List, string Record, string Name, List<VeyrandTranslationEntityList> Texts)> GetTexts(object catalogue) =>
        from list in (catalogue as IVeyrandTranslatableContainer)?.GetListTranslatables() ?? []
        from records in list.Item2.GroupBy(record => record.EntityKey ?? "")
        from texts in records.SelectMany(record => record.ListEntityTranslations).GroupBy(text => text.AttributeKey)
        select (list.Item1, records.Key, texts.Key, texts.ToList());

    private static List<VeyrandTranslationEntityList> GetUnnamedTexts(object catalogue)
    {
        var named = GetTexts(catalogue).SelectMany(text => text.Texts)
            .Select(text => text.ListTranslations)
            .ToHashSet<object>(ReferenceEqualityComparer.Instance);
        return CatalogueTextFinder.Find(catalogue).FindAll(text => !named.Contains(text.ListTranslations));
    }

    private static JObject Below(JObject parent, string key) => (JObject)(parent[key] ??= new JObject());

    private static JObject Read(string file)
    {
        try
        {
            return JObject.Parse(File.ReadAllText(file));
        }
        catch (JsonException exception)
        {
            throw new InvalidDataException($"{file}: {exception.Message}", exception);
        }
    }
}
