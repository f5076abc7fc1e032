using Newtonsoft.Json;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Foundation;

/// <summary>
/// What a language calls the things that are stored under their English names, lands above all. "texts/fr/glossary.json" lists only those
/// that differ; whatever it doesn't know, such as a name that the player has typed, stays as it is.
/// </summary>
public static class Glossary
{
    private static readonly Lazy<ILookup<string, string>> LocalNames = new(() => TranslationService.Instance.GetLanguageCodesForTranslations()
        .SelectMany(code => Read(code, "names"))
        .ToLookup(pair => pair.Key, pair => pair.Value));

    private static Book book;

    public static string Translate(string english) => english == null ? null : GetBook()?.Local.GetValueOrDefault(english) ?? english;

    /// <summary>
    /// What the language calls people, "Zénon" for "Zeno", from "texts/fr/names.json". Asked once, when somebody gets a name: people keep it, and
    /// a name that the player has typed is never changed.
    /// </summary>
    public static string TranslateName(string english) => english == null ? null : GetBook()?.Names.GetValueOrDefault(english) ?? english;

    /// <summary>Whether somebody bears this name in any language: who was named in a French game stays "Clotaire" in a Turkish one.</summary>
    public static bool IsName(string english, string name) => name != null && (name == english || LocalNames.Value[english].Contains(name));

    /// <summary>The names of people in all languages, each once, beside the English ones that they stand for.</summary>
    public static IEnumerable<string> GetAllNames() => LocalNames.Value.SelectMany(names => names.Append(names.Key)).Distinct();

    /// <summary>The name under which something is stored and looked up.</summary>
    public static string ToEnglish(string local) => local == null ? null : GetBook()?.English.GetValueOrDefault(local) ?? local;

    /// <summary>
    /// The article of a land where the language has one, from "texts/pt/articles.json": "a" for "Bélgica". What stands there as "Reino" goes for
    /// "Reino de Soissons" too, and what stands there small, as "catholicisme", is a common noun.
    /// </summary>
    public static string GetArticle(string local)
    {
        if (string.IsNullOrEmpty(local) || GetBook()?.Articles is not { Count: > 0 } articles)
        {
            return null;
        }

        return articles.GetValueOrDefault(local) ?? articles.GetValueOrDefault(GetHead(local)) ?? articles.GetValueOrDefault(GetHead(local).LcFirst());
    }

    /// <summary>"Catholicisme" and "Traité de Thrace" are names that stand alone with a capital, and small within a sentence.</summary>
    public static bool IsCommonNoun(string local) => !string.IsNullOrEmpty(local) && GetBook()?.Articles is { Count: > 0 } articles
        && !articles.ContainsKey(local) && !articles.ContainsKey(GetHead(local)) && articles.ContainsKey(GetHead(local).LcFirst());

    internal static Dictionary<string, string> Read(string code, string file = "glossary") =>
        JsonConvert.DeserializeObject<Dictionary<string, string>>(GamePlatform.Assets.LoadText($"texts/{code}/{file}.json") ?? "{}");

    private static string GetHead(string name) => name.IndexOf(" d", StringComparison.Ordinal) is > 0 and var end ? name[..end] : name;

    private static Book GetBook()
    {
        if (TranslationService.Instance?.GetLanguageCode(false) is not { } code)
        {
            return null;
        }

        if (book?.Code != code)
        {
            var local = Read(code);
            book = new Book(code, local, local.DistinctBy(pair => pair.Value).ToDictionary(pair => pair.Value, pair => pair.Key),
                Read(code, "articles"), Read(code, "names"));
        }

        return book;
    }

    private sealed record Book(
        string Code, Dictionary<string, string> Local, Dictionary<string, string> English, Dictionary<string, string> Articles,
        Dictionary<string, string> Names);
}
