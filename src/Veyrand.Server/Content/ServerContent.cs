using System.Collections.Concurrent;
using System.Text.Json;
using System.Text.Json.Serialization;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Server.Content;

/// <summary>
/// What the server reads below "content". It reads the game's catalogues as plain JSON: making their records would draw from the
/// dice of the game in whose process it may run.
/// </summary>
internal sealed class ServerContent
{
    private const string English = "en";

    private static readonly Dictionary<string, Translation.AvailableLanguage> Languages = new()
    {
        [English] = Translation.AvailableLanguage.English,
        [TranslationService.FRENCH_CODE] = Translation.AvailableLanguage.French,
        [TranslationService.SPANISH_CODE] = Translation.AvailableLanguage.Spanish,
        [TranslationService.PT_CODE] = Translation.AvailableLanguage.Portuguese,
        [TranslationService.ID_CODE] = Translation.AvailableLanguage.Indonesian,
        [TranslationService.TR_CODE] = Translation.AvailableLanguage.Turkish,
    };

    private static readonly JsonSerializerOptions Strict = new()
    {
        IncludeFields = true,
        RespectRequiredConstructorParameters = true,
        Converters = { new JsonStringEnumConverter(), new TextsConverter() },
    };

    private readonly ConcurrentDictionary<string, object> files = [];
    private readonly string contentPath;

    public ServerContent(string contentPath)
    {
        this.contentPath = contentPath;
        Settings = Read<ServerSettings>("server/settings");
        Legends = Read<JsonElement>("catalogues/legends").GetProperty("ListLegends").Deserialize<List<Legend>>()!;
        ClanIds = [.. Read<JsonElement>("catalogues/clans").GetProperty("ListClans").EnumerateArray().Select(clan => clan.GetProperty("ClanId").GetInt32())];
    }

    public ServerSettings Settings { get; }

    public List<Legend> Legends { get; }

    /// <summary>In the order of the catalogue.</summary>
    public List<int> ClanIds { get; }

    public ServerTexts GetTexts(string? language) => Read<ServerTexts>("texts", language);

    public List<Translation> Translate(Func<ServerTexts, string> pick) =>
        [.. Languages.Select(language => new Translation { Language = language.Value, Text = pick(GetTexts(language.Key)) })];

    /// <summary>The newest first.</summary>
    public IEnumerable<TitleNewsItem> GetNews(string? language) =>
        from item in Settings.News
        orderby item.Value descending
        let article = GetTexts(language).News[item.Key]
        select new TitleNewsItem(item.Key, article.Title, article.Text, item.Value);

    /// <summary>A file of the language's folder; the English one for a language that the game doesn't speak.</summary>
    public T Read<T>(string name, string? language) => Read<T>($"server/{(language != null && Languages.ContainsKey(language) ? language : English)}/{name}");

    public T Read<T>(string name) =>
        (T)files.GetOrAdd(name, _ => JsonSerializer.Deserialize<T>(File.ReadAllText(Path.Combine(contentPath, name + ".json")), Strict)!);
}
