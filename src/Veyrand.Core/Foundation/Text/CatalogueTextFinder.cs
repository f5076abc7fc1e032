/*
 * Walks a catalogue depth first, through lists and the public fields of this assembly's classes,
 * and collects an entry for each text that has a list of translations. Search calls itself and
 * fills the one result that Find made; field names tell which text a list belongs to.
 * CatalogueTranslations sorts out named texts by comparing these lists by reference and adds
 * translations to the others, so an entry must be given the record's own list.
 */
using System.Collections;
using System.Reflection;

namespace Veyrand.Core.Foundation;

/// <summary>Finds every text of a catalogue that has room for translations, whatever record it stands in.</summary>
internal static class CatalogueTextFinder
{
    public static List<VeyrandTranslationEntityList> Find(object catalogue)
    {
        var texts = new List<VeyrandTranslationEntityList>();
        Search(catalogue, texts);
        return texts;
    }

    /// <summary>
    /// Visited objects are not remembered: the catalogue must not lead back to itself, and a record
    /// reached twice is listed twice.
    /// </summary>
    private static void Search(object value, List<VeyrandTranslationEntityList> texts)
    {
        // Lists come first, since their own class belongs to another assembly and would end the
        // search. Dictionaries and structs match neither branch and are not entered.
        if (value is IList items)
        {
            foreach (var item in items)
            {
                Search(item, texts);
            }
        }
        else if (value?.GetType() is { IsClass: true } type && type.Assembly == typeof(CatalogueTextFinder).Assembly)
        {
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public).Where(field => !field.IsDefined(typeof(UntranslatedAttribute))))
            {
                if (field.FieldType != typeof(List<Translation>))
                {
                    Search(field.GetValue(value), texts);
                }
                else if (GetBaseText(type, field.Name, value) is { Length: > 0 } text)
                {
                    if (field.GetValue(value) == null)
                    {
                        // Stored in the record before the entry is made, so that translations
                        // added later through the entry reach the record.
                        field.SetValue(value, new List<Translation>());
                    }

                    texts.Add(new VeyrandTranslationEntityList(field.Name, text, (List<Translation>)field.GetValue(value)));
                }
                else if (GetBaseWordings(type, field.Name, value) is { } english)
                {
                    // All wordings share one list: two strings in "ListWords" give two entries
                    // with the same translations.
                    texts.AddRange(english.Select(wording => new VeyrandTranslationEntityList(field.Name, wording, (List<Translation>)field.GetValue(value))));
                }
                else if (field.GetValue(value) is List<Translation> wordings && GetBaseField(type, field.Name) == null)
                {
                    // Wordings of one thing to draw from: each English one stands for itself, and the translations join them.
                    texts.AddRange(wordings
                        .Where(wording => wording.Language == Translation.AvailableLanguage.English)
                        .Select(wording => new VeyrandTranslationEntityList(field.Name, wording.Text, wordings)));
                }
            }
        }
    }

    /// <summary>The translations of "Title" stand in "ListTitleTranslations" or "ListTranslationsTitle", those of "Text" also in "ListTranslations".</summary>
    private static string GetBaseText(Type type, string translations, object record) => GetBaseField(type, translations)?.GetValue(record) as string;

    /// <summary>The translations of the list "ListWords" stand in "ListWordsTranslations" or "ListTranslatedWords".</summary>
    private static List<string> GetBaseWordings(Type type, string translations, object record) =>
        type.GetField(translations.Replace("Translations", "").Replace("Translated", ""))?.GetValue(record) as List<string>;

    /// <summary>
    /// Null tells Search that no single text belongs to the list. A text that exists but is empty
    /// still has its field, which keeps its list from being taken for wordings to draw from.
    /// </summary>
    private static FieldInfo GetBaseField(Type type, string translations)
    {
        var name = translations.Replace("List", "").Replace("Translations", "");
        return type.GetField(name.Length == 0 ? "Text" : name);
    }
}
