using System.Collections;
using System.Reflection;

namespace Veyrand.Core;

/// <summary>Finds every text of a catalogue that has room for translations, whatever record it stands in.</summary>
internal static class CatalogueTextFinder
{
    public static List<VeyrandTranslationEntityList> Find(object catalogue)
    {
        var texts = new List<VeyrandTranslationEntityList>();
        Search(catalogue, texts);
        return texts;
    }

    private static void Search(object value, List<VeyrandTranslationEntityList> texts)
    {
        if (value is IList items)
        {
            foreach (var item in items)
            {
                Search(item, texts);
            }
        }
        else if (value?.GetType() is { IsClass: true } type && type.Assembly == typeof(CatalogueTextFinder).Assembly)
        {
            foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public))
            {
                if (field.FieldType != typeof(List<Translation>))
                {
                    Search(field.GetValue(value), texts);
                }
                else if (GetBaseText(type, field.Name, value) is { Length: > 0 } text)
                {
                    if (field.GetValue(value) == null)
                    {
                        field.SetValue(value, new List<Translation>());
                    }

                    texts.Add(new VeyrandTranslationEntityList(field.Name, text, (List<Translation>)field.GetValue(value)));
                }
            }
        }
    }

    /// <summary>The translations of "Title" stand in "ListTitleTranslations" or "ListTranslationsTitle", those of "Text" also in "ListTranslations".</summary>
    private static string GetBaseText(Type type, string translations, object record)
    {
        var name = translations.Replace("List", "").Replace("Translations", "");
        return type.GetField(name.Length == 0 ? "Text" : name)?.GetValue(record) as string;
    }
}
