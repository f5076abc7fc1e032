using System.Text.RegularExpressions;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Simulation;

public partial class ChroniclerEngine
{
    private const int DayOfMagazine = 340;
    private const int MOST_TITLES_DRAWN = 10;

    private static readonly Regex Articles = new("^(L[ea]s?|L'|Une?|On|Des|El|Los|Una|Han|Alguien|O|A|Os|As|Uma?|Alguém|Assassinaram)(?=[ <]|(?<=')) ?");

    public void OnDayPassed(VeyrandWorld world, int currentDayIndex, int dayOfYear)
    {
        if (dayOfYear == 1)
        {
            PostHistoricalChronicleIfRelevant(world);
        }
        else if (dayOfYear == DayOfMagazine)
        {
            PublishMagazine();
        }
    }

    /// <summary>Tells the news in the words of the catalogue; null when it has no words for them.</summary>
    public Chronicle AddChronicle(
        Chronicle.ChronicleType type,
        GenericNpc npc,
        string kingdomId,
        Func<string, string> transformerFunction,
        VeyrandSouvenir.VeyrandSouvenirType souvenirType = VeyrandSouvenir.VeyrandSouvenirType.None,
        VeyrandNpc souvenirNpc = null)
    {
        var text = npc is VeyrandNpc character ? ChroniclerMetadatas.GetChronicleTextWithTokens(type, character) : "";
        if (string.IsNullOrEmpty(text))
        {
            text = ChroniclerMetadatas.GetChronicleMetadataByType(type)?.GetText(GetChroniclesForYearlySummary().FindAll(told => told.Type == type));
        }

        if (text == null)
        {
            Logger.LogError("No chronicle metadata found for chronicle of type " + type);
            return null;
        }

        text = DataContainer.Instance.ProceduralTextEngine.ReplaceAllProceduralText(transformerFunction(text), '|');
        var chronicle = new Chronicle { Type = type, NpcId = npc?.Id, KingdomId = kingdomId, Text = text };
        if (souvenirType != VeyrandSouvenir.VeyrandSouvenirType.None && GetPlayerNpc() is { } playerNpc)
        {
            AddPlayerSouvenir(playerNpc, souvenirType, souvenirNpc);
        }

        return AddChronicle(chronicle, npc);
    }

    public void PostHistoricalChronicleIfRelevant(VeyrandWorld world)
    {
        var chronicle = VeyrandGameEngine.Instance.WorldMetadatas.GetHistoricalChronicleByYear(world.GetCurrentYear());
        if (chronicle != null)
        {
            AddChronicle(Chronicle.ChronicleType.Generic, null, null, chronicle.GetDescription());
        }
    }

    /// <summary>English says "against Persia", but "against the League of Otto"; other languages want an article before a title.</summary>
    private string AddArticles(string text)
    {
        if (text == null || GetWorld() is not { } world)
        {
            return text;
        }

        if (TranslationService.Instance.AreTranslationsEnabled())
        {
            return NameSpelling.JoinLinkedNames(text);
        }

        foreach (var name in world.ListKingdoms.Select(kingdom => kingdom.Name))
        {
            if (TakesArticle(name) && text.Contains(name, StringComparison.Ordinal))
            {
                text = Regex.Replace(text, @"(?<!\b([Tt]he|New) )" + Regex.Escape(name), match => (BeginsSentence(text, match.Index) ? "The " : "the ") + name);
            }
        }

        return text;

        static bool BeginsSentence(string text, int at) => at < 2 || text[at - 2] is '.' or '!' or '?';

        static bool TakesArticle(string name) => name != null
            && !name.StartsWith("The ", StringComparison.OrdinalIgnoreCase)
            && (name.Contains(" of ", StringComparison.Ordinal) || name.EndsWith(" Empire", StringComparison.Ordinal));
    }

    /// <summary>Three headlines of the past twelve months, told in different words while there are such; a quiet year has no magazine.</summary>
    private void PublishMagazine()
    {
        var headlines = GetChroniclesForYearlySummary().ToList();
        headlines.Shuffle();
        if (headlines.Count >= YEARLY_RECAP_STORIES_COUNT)
        {
            var titles = new List<string>();
            var lines = headlines.DistinctBy(ChroniclerMetadatas.GetWording).Union(headlines).Take(YEARLY_RECAP_STORIES_COUNT)
                .Select(headline => TranslationService.Instance
                    .GetString("common_labelled", ChooseSectionTitle(headline, titles).Bold(), GoOnBehindColon(headline.Text)) + "\n\n");
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.YearlyMagazine, new Dictionary<string, object> { ["CONTENT"] = string.Concat(lines) }, 0);
        }

        listChroniclesForTheYear = [];
    }

    /// <summary>"Difficile à croire : le roi Odo a ri", while a name keeps its capital, and so does a Turkish or an English sentence.</summary>
    private string GoOnBehindColon(string text) => TranslationService.Instance.GetLanguageCode(false)
            is TranslationService.FRENCH_CODE or TranslationService.SPANISH_CODE or TranslationService.PT_CODE
        && (Articles.IsMatch(text ?? "") || ChroniclerMetadatas.BeginsWithOwnWord(text))
            ? text.LcFirst()
            : text;

    /// <summary>Any of the titles, though not one twice while there are others. What is told of the player says so.</summary>
    private string ChooseSectionTitle(Chronicle headline, List<string> used)
    {
        if (GetPlayerNpc() is { } player && (headline.NpcId == player.Id || headline.Text?.Contains($"npc/{player.Id}>", StringComparison.Ordinal) == true))
        {
            return TranslationService.Instance.GetString("chronicles_about_you");
        }

        var title = "";
        for (var i = 0; i < MOST_TITLES_DRAWN && (title.Length == 0 || used.Contains(title)); i++)
        {
            title = ChroniclerMetadatas.GetRandomMagazineSectionTitle() ?? "";
        }

        used.Add(title);
        return title;
    }
}
