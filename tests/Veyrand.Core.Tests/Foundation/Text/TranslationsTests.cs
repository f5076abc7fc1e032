using System.Reflection;
using System.Text.RegularExpressions;
using System.Xml.Linq;
using Newtonsoft.Json.Linq;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Foundation;

public sealed partial class TranslationsTests
{
    [Theory]
    [InlineData("fr")]
    [InlineData("es")]
    [InlineData("pt")]
    [InlineData("id")]
    [InlineData("tr")]
    public void Every_English_text_has_its_translation_with_the_same_marks(string code)
    {
        using var platform = HeadlessPlatform.Install();
        var folder = Path.Combine(platform.Assets.ContentPath, "texts");
        var mistakes = FindMistakes("the interface", ReadInterface(folder), ReadInterface(Path.Combine(folder, code)));
        var files = Directory.GetFiles(Path.Combine(folder, code, "catalogues"), "*.json")
            .ToDictionary(Path.GetFileNameWithoutExtension, file => ReadCatalogue(JObject.Parse(File.ReadAllText(file))));
        foreach (var (name, catalogue) in LoadCatalogues())
        {
            files.Remove(name, out var translated);
            mistakes.AddRange(FindMistakes(name, ReadCatalogue(CatalogueTranslations.ToFile(catalogue)), translated ?? []));
        }

        mistakes.AddRange(files.Keys.Select(name => $"There is no catalogue {name}"));
        Assert.True(mistakes.Count == 0, string.Join("\n", mistakes) + $"""

            Put it right in content/texts/{code}: the interface's texts stand there in the XML file of the same name as the English one, those of
            a catalogue, such as events, in catalogues/events.json. To get the English texts in that form: dotnet run --project tools/Translations -- FOLDER
            """);
    }

    [Theory]
    [InlineData("fr", "Comte de {0}", "Anjou", "Comte d'Anjou")]
    [InlineData("fr", "Comte de {0}", "<link=county/3><b>Évreux</b></link>", "Comte d'<link=county/3><b>Évreux</b></link>")]
    [InlineData("fr", "Comte de {0}", "Provence", "Comte de Provence")]
    [InlineData("fr", "Fille de {0}", "Duc <b>Odo</b>", "Fille du Duc <b>Odo</b>")]
    [InlineData("fr", "À {0}", "Reine Bathilde", "À la Reine Bathilde")]
    [InlineData("fr", "La lettre de {0}", "Empereur Odo", "La lettre de l'Empereur Odo")]
    [InlineData("fr", "Fondée par {0} en 481", "Roi Odo", "Fondée par le Roi Odo en 481")]
    [InlineData("fr", "Il dit que {0} ment", "Odo", "Il dit qu'Odo ment")]
    [InlineData("fr", "Avec l'évêque {0}", "Odo", "Avec l'évêque Odo")]
    [InlineData("fr", "Le titre de {0}", "Duc de Provence", "Le titre de Duc de Provence")]
    [InlineData("fr", "Ourdi par {0}", "Duc Odo", "Ourdi par le Duc Odo")]
    [InlineData("fr", "Il a plu sur {0}, et {0} a froid", "Flandre", "Il a plu sur la Flandre, et la Flandre a froid")]
    [InlineData("fr", "{0} dit que {0} et le Duc de {0} plaisent à {0}", "Apulie", "L'Apulie dit que l'Apulie et le Duc d'Apulie plaisent à l'Apulie")]
    [InlineData("fr", "Roi de {0}, avec {0}", "Danemark", "Roi du Danemark, avec le Danemark")]
    [InlineData("fr", "Roi de {0}, avec {0}", "Huns", "Roi des Huns, avec les Huns")]
    [InlineData("fr", "Roi de {0}", "Ligue de Flandre", "Roi de la Ligue de Flandre")]
    [InlineData("fr", "{0} mène de 3.", "Reine Bathilde", "La Reine Bathilde mène de 3.")]
    [InlineData("fr", "{0}, niveau 3", "Duc Odo", "Duc Odo, niveau 3")]
    [InlineData("fr", "Une lettre de {0}", "Capitaine Odo", "Une lettre du Capitaine Odo")]
    [InlineData("fr", "Avec {0}, à {0}", "Héroïne Medb", "Avec l'Héroïne Medb, à l'Héroïne Medb")]
    [InlineData("es", "Ayuda a {0}", "Conde Odo", "Ayuda al Conde Odo")]
    [InlineData("es", "{0} ha muerto.", "Jarl Rorik", "El Jarl Rorik ha muerto.")]
    [InlineData("es", "Guerra con {0}", "Reina Urraca", "Guerra con la Reina Urraca")]
    [InlineData("es", "{0}, 20 años", "Conde Odo", "Conde Odo, 20 años")]
    [InlineData("es", "Rey de {0}", "Visigodos", "Rey de los Visigodos")]
    [InlineData("es", "Duque de {0}", "Baleares", "Duque de las Baleares")]
    [InlineData("es", "Viaje a {0}", "Reino de Soissons", "Viaje al Reino de Soissons")]
    [InlineData("pt", "Filha de {0}", "Rainha Urraca", "Filha da Rainha Urraca")]
    [InlineData("pt", "Filha de {0}", "Alto Rei Niall", "Filha do Alto Rei Niall")]
    [InlineData("pt", "Duque de {0}", "<b>Bélgica</b>", "Duque da <b>Bélgica</b>")]
    [InlineData("pt", "Rei de {0}", "Visigodos", "Rei dos Visigodos")]
    [InlineData("pt", "Rei de {0}", "Soissons", "Rei de Soissons")]
    public void Names_and_titles_join_the_word_before_them(string language, string text, string name, string joined)
    {
        using var platform = HeadlessPlatform.Install();
        platform.Host.Language = language;
        TranslationService.SetInstance(new TranslationService { allowsTranslations = true });

        Assert.Equal(joined, text.Format(name));
    }

    [Theory]
    [InlineData("fr", "{TARGET} a écrit. Dînez avec {TARGET}.", "Duc Odo", "Le Duc Odo a écrit. Dînez avec le Duc Odo.")]
    [InlineData("fr", "Et vous, {TARGET}, mon cher {TARGET} ? La lettre de {TARGET}", "Duc Odo", "Et vous, Duc Odo, mon cher Duc Odo ? La lettre du Duc Odo")]
    [InlineData("fr", "{TARGET} a écrit.", "Odo", "Odo a écrit.")]
    [InlineData("fr", "{TARGET}", "Duc Odo", "Duc Odo")]
    [InlineData("fr", "{TARGET} a écrit que {TARGET} ment.", "Empereur Odo", "L'Empereur Odo a écrit que l'Empereur Odo ment.")]
    [InlineData("es", "Llueve. {TARGET} espera, y {TARGET} calla.", "Reina Urraca", "Llueve. La Reina Urraca espera, y la Reina Urraca calla.")]
    [InlineData("es", "{TARGET} no paga, y el vino es de {TARGET}.", "Jarl Rorik", "El Jarl Rorik no paga, y el vino es del Jarl Rorik.")]
    [InlineData("pt", "Confia em {TARGET}, e {TARGET} sabe.", "Conde Odo", "Confia no Conde Odo, e o Conde Odo sabe.")]
    [InlineData("pt", "Neva em {TARGET}. {TARGET} dorme.", "Baviera", "Neva na Baviera. A Baviera dorme.")]
    [InlineData("pt", "{TARGET} bebe, e Odo paga a {TARGET}.", "Heroína Tetradia", "A Heroína Tetradia bebe, e Odo paga à Heroína Tetradia.")]
    public void In_a_story_a_title_has_its_article_unless_its_holder_is_spoken_to(string language, string text, string name, string told)
    {
        using var platform = HeadlessPlatform.Install();
        platform.Host.Language = language;
        TranslationService.SetInstance(new TranslationService { allowsTranslations = true });

        Assert.Equal(told, text.ReplaceName("{TARGET}", name));
        var link = $"<u><link=npc/1>{name}</link></u>";
        Assert.Equal(told.Replace(name, link), NameSpelling.JoinLinkedNames(text.Replace("{TARGET}", link)));
    }

    [Theory]
    [InlineData("Empereur Odo", "L'{0} a écrit à l'{0}.")]
    [InlineData("Duc Odo", "Le {0} a écrit au {0}.")]
    public void A_name_that_is_joined_already_gets_no_second_article(string name, string told)
    {
        using var platform = HeadlessPlatform.Install();
        platform.Host.Language = "fr";
        TranslationService.SetInstance(new TranslationService { allowsTranslations = true });
        var link = $"<link=npc/1>{name}</link>";

        var joined = "{0} a écrit à {0}.".Format(link);

        Assert.Equal(told.Replace("{0}", link), joined);
        Assert.Equal(joined, NameSpelling.JoinLinkedNames(joined));
    }

    [Fact]
    public void A_story_is_told_in_the_players_language_and_agrees_with_its_people_and_lands_keep_their_records()
    {
        using var game = TestGame.StartRealWorld();
        var (lady, province) = (VeyrandCharacterEngine.Instance.GetNpcs().First(npc => npc.IsFemale()), game.World.GetProvinceByName("Burgundy"));
        game.Platform.Host.Language = "fr";
        TranslationService.SetInstance(new TranslationService { allowsTranslations = true });
        var story = new VeyrandTriggerEvent { Title = "Late", ListPossibleTexts = ["{TARGET} has come to {PROVINCE}."] };
        story.ListListPossibleTextsTranslations.Add(
            new Translation { Language = Translation.AvailableLanguage.French, Text = "{{T:Venu/Venue}} de {PROVINCE}, {{P:mon cher/ma chère}}{{T2:./!}}" });

        story.SetParameters(new() { ["target"] = lady, ["province"] = province }, game.Player);

        Assert.Equal("Venue de Bourgogne, mon cher.", story.GetText());
        Assert.Same(province, game.World.GetProvinceByName("Burgundy"));
        Assert.NotNull(game.Driver.WorldMetadatas.GetProvinceMetadataByName(province.Name));
    }

    private static List<string> FindMistakes(string place, Dictionary<string, string[]> english, Dictionary<string, string[]> translated)
    {
        var mistakes = english.Keys.Except(translated.Keys).Select(key => $"{place}: {key} is not translated").ToList();
        foreach (var (key, texts) in translated)
        {
            if (!english.TryGetValue(key, out var originals))
            {
                mistakes.Add($"{place}: {key} is no longer in English");
            }
            else if (texts.Length != originals.Length)
            {
                mistakes.Add($"{place}: {key} has {texts.Length} texts instead of {originals.Length}");
            }
            else
            {
                mistakes.AddRange(originals.Zip(texts)
                    .Where(pair => pair.Second.Length == 0 ? pair.First.Length > 0 : !HasSameMarks(pair.First, pair.Second, isStory: place == "events"))
                    .Select(pair => $"{place}: {key} is empty or has other marks than \"{pair.First}\": \"{pair.Second}\""));
            }
        }

        return mistakes;
    }

    // A text that comes once in English may need its name twice elsewhere, so that only the kinds of marks count.
    // Each language has its own need of words that follow a gender, but only a story or a text that has one in English gets them filled.
    private static bool HasSameMarks(string english, string translated, bool isStory) =>
        GetMarks(english).SetEquals(GetMarks(translated)) && (isStory || GenderMarks().IsMatch(english) || !GenderMarks().IsMatch(translated));

    private static HashSet<string> GetMarks(string text) => Marks().Matches(GenderMarks().Replace(text, "")).Select(mark => mark.Value).ToHashSet();

    private static Dictionary<string, string[]> ReadInterface(string folder) => Directory.GetFiles(folder, "*.xml")
        .SelectMany(file => XDocument.Load(file).Root.Elements())
        .ToDictionary(
            element => element.Name + " " + element.Attribute("name").Value,
            element => element.Name == "string" ? [element.Value] : element.Elements().Select(item => item.Value).ToArray());

    private static Dictionary<string, string[]> ReadCatalogue(JObject file) => (
        from list in file.Properties()
        from record in ((JObject)list.Value).Properties()
        from text in record.Value is JObject texts ? texts.Properties() : [record]
        select (Key: $"{list.Name}/{record.Name}/{text.Name}", Texts: text.Value is JArray
            ? text.Value.Values<string>().ToArray()
            : [(string)text.Value])).ToDictionary(text => text.Key, text => text.Texts);

    private static IEnumerable<(string Name, object Catalogue)> LoadCatalogues() =>
        from type in typeof(CatalogueAttribute).Assembly.GetTypes()
        from name in type.GetCustomAttribute<CatalogueAttribute>()?.Names ?? []
        select (name, typeof(AssetStore).GetMethod(nameof(AssetStore.LoadCatalogue)).MakeGenericMethod(type).Invoke(new AssetStore(), [name]));

    [GeneratedRegex(@"\{\{(T|T2|P):[^/{}]*/[^/{}]*\}\}|\{\{(U?(HEA|OWN|HER)2|PLAYER_FEMALE_SUFFIX)\}\}|FEMALE_SUFFIX2?|\b(U?(HEA|OWN)|HER)\b")]
    private static partial Regex GenderMarks();

    [GeneratedRegex(@"\{[^}|]*\}|<[^>]*>|\[[^\]]*\]|\b[A-Z][A-Z_]{2,}\b|\n")]
    private static partial Regex Marks();
}
