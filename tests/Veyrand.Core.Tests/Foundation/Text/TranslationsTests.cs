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
    [InlineData("fr", "Fille de {0}", "Duc <b>Odo</b>", "Fille du duc <b>Odo</b>")]
    [InlineData("fr", "À {0}", "Reine Bathilde", "À la reine Bathilde")]
    [InlineData("fr", "La lettre de {0}", "Empereur Odo", "La lettre de l'empereur Odo")]
    [InlineData("fr", "Fondée par {0} en 481", "Roi Odo", "Fondée par le roi Odo en 481")]
    [InlineData("fr", "Fille de {0}", "Duc <b>d'Artagnan</b>", "Fille du duc <b>d'Artagnan</b>")]
    [InlineData("es", "{0} pide ayuda a {0}.", "Conde 👑", "El conde 👑 pide ayuda al conde 👑.")]
    [InlineData("fr", "La lettre de {0}", "Ōtomo", "La lettre d'Ōtomo")]
    [InlineData("fr", "Il dit que {0} ment", "Odo", "Il dit qu'Odo ment")]
    [InlineData("fr", "Avec l'évêque {0}", "Odo", "Avec l'évêque Odo")]
    [InlineData("fr", "Promettre que {0} vivra", "Hypatius", "Promettre qu'Hypatius vivra")]
    [InlineData("fr", "Le titre de {0}", "Duc de Provence", "Le titre de duc de Provence")]
    [InlineData("fr", "Ourdi par {0}", "Duc Odo", "Ourdi par le duc Odo")]
    [InlineData("fr", "Il a plu sur {0}, et {0} a froid", "Flandre", "Il a plu sur la Flandre, et la Flandre a froid")]
    [InlineData("fr", "{0} dit que {0} et le Duc de {0} plaisent à {0}", "Apulie", "L'Apulie dit que l'Apulie et le Duc d'Apulie plaisent à l'Apulie")]
    [InlineData("fr", "Roi de {0}, avec {0}", "Danemark", "Roi du Danemark, avec le Danemark")]
    [InlineData("fr", "Roi de {0}, avec {0}", "Huns", "Roi des Huns, avec les Huns")]
    [InlineData("fr", "Roi de {0}", "Ligue de Flandre", "Roi de la Ligue de Flandre")]
    [InlineData("fr", "{0} mène de 3.", "Reine Bathilde", "La reine Bathilde mène de 3.")]
    [InlineData("fr", "{0}, niveau 3", "Duc Odo", "Duc Odo, niveau 3")]
    [InlineData("fr", "Votre rival, {0}, dort.", "Duc Odo", "Votre rival, le duc Odo, dort.")]
    [InlineData("fr", "Vos gens et {{T:votre mari/votre femme}}, {0} : paix.", "Reine Medb", "Vos gens et {{T:votre mari/votre femme}}, la reine Medb : paix.")]
    [InlineData("fr", "De {{T:votre mari/votre femme}}, {0}\u00A0: un pot.", "Reine Medb", "De {{T:votre mari/votre femme}}, la reine Medb\u00A0: un pot.")]
    [InlineData("fr", "Votre maître de chasse, {0}, dort.", "Duc Odo", "Votre maître de chasse, le duc Odo, dort.")]
    [InlineData("fr", "Un autre convive, {0}, l'a vu.", "Duc Odo", "Un autre convive, le duc Odo, l'a vu.")]
    [InlineData("fr", "Prenez votre part de gibier, {0}, et dormez.", "Duc Odo", "Prenez votre part de gibier, duc Odo, et dormez.")]
    [InlineData("fr", "Votre nom est désormais connu, {0}, et craint.", "Duc Odo", "Votre nom est désormais connu, duc Odo, et craint.")]
    [InlineData("fr", "Dormez, {0}.", "Duc Odo", "Dormez, duc Odo.")]
    [InlineData("es", "Tu {{T:señor/señora}}, {0}, duerme.", "Rey Eurico", "Tu {{T:señor/señora}}, el rey Eurico, duerme.")]
    [InlineData("es", "A {{T:uno de tus invitados/una de tus invitadas}}, {0}, le duele.", "Duque Odo",
        "A {{T:uno de tus invitados/una de tus invitadas}}, el duque Odo, le duele.")]
    [InlineData("pt", "{{T:Outro convidado/Outra convidada}}, {0}, viu.", "Duque Odo", "{{T:Outro convidado/Outra convidada}}, o duque Odo, viu.")]
    [InlineData("pt", "Seu cavaleiro, {0}, caiu.", "Duque Odo", "Seu cavaleiro, o duque Odo, caiu.")]
    [InlineData("pt", "{{T:Seu/Sua}} intendente, {0}, caiu.", "Duque Odo", "{{T:Seu/Sua}} intendente, o duque Odo, caiu.")]
    [InlineData("fr", "{0}, à la tête de la foi, écrit.", "Pape Félix", "Le pape Félix, à la tête de la foi, écrit.")]
    [InlineData("fr", "Une lettre de {0}", "Capitaine Odo", "Une lettre du capitaine Odo")]
    [InlineData("fr", "Avec {0}, à {0}", "Héroïne Medb", "Avec l'héroïne Medb, à l'héroïne Medb")]
    [InlineData("fr", "{0} gagne, et les gens de {0} aiment {0}", "Orthodoxie", "L'orthodoxie gagne, et les gens de l'orthodoxie aiment l'orthodoxie")]
    [InlineData("fr", "Près de {0}, les gens de {0}", "Flandre", "Près de la Flandre, les gens de Flandre")]
    [InlineData("fr", "En {0}, un vacher chante en {0}.", "Flandre", "En Flandre, un vacher chante en Flandre.")]
    [InlineData("fr", "En {0}, un vacher chante en {0}.", "Kent", "Au Kent, un vacher chante au Kent.")]
    [InlineData("fr", "En {0}, un vacher chante en {0}.", "Ulster", "En Ulster, un vacher chante en Ulster.")]
    [InlineData("fr", "En {0}, un vacher chante en {0}.", "Baléares", "Aux Baléares, un vacher chante aux Baléares.")]
    [InlineData("fr", "En {0}, un vacher chante en {0}.", "Carthage", "À Carthage, un vacher chante à Carthage.")]
    [InlineData("fr", "Payable en {0}", "481", "Payable en 481")]
    [InlineData("fr", "Signer {0}", "Traité de Thrace", "Signer le traité de Thrace")]
    [InlineData("fr", "{0} demande du sang à {0}.", "<b>Ordre du Dragon</b>", "L'<b>ordre du Dragon</b> demande du sang à l'<b>ordre du Dragon</b>.")]
    [InlineData("fr", "La clef de {0}", "Cuisines", "La clef des cuisines")]
    [InlineData("es", "Ayuda a {0}", "Conde Odo", "Ayuda al conde Odo")]
    [InlineData("es", "{0} ha muerto.", "Jarl Rorik", "El jarl Rorik ha muerto.")]
    [InlineData("es", "Guerra con {0}", "Reina Urraca", "Guerra con la reina Urraca")]
    [InlineData("es", "{0}, 20 años", "Conde Odo", "Conde Odo, 20 años")]
    [InlineData("es", "Una carta de {0} espera.", "Capitana Indeg", "Una carta de la capitana Indeg espera.")]
    [InlineData("es", "Ha ganado {0}.", "Don Vortimer", "Ha ganado don Vortimer.")]
    [InlineData("es", "{0} cabalga para ti.", "Don Vortimer", "Don Vortimer cabalga para ti.")]
    [InlineData("es", "Rey de {0}", "Visigodos", "Rey de los Visigodos")]
    [InlineData("es", "Duque de {0}", "Baleares", "Duque de las Baleares")]
    [InlineData("es", "Viaje a {0}", "Reino de Soissons", "Viaje al Reino de Soissons")]
    [InlineData("es", "{0} pide ayuda a {0}.", "<b>Orden del Dragón</b>", "La <b>Orden del Dragón</b> pide ayuda a la <b>Orden del Dragón</b>.")]
    [InlineData("es", "La llave de {0}", "Cocinas", "La llave de las cocinas")]
    [InlineData("es", "Odo y {0}, un niño o {0}", "<b>Irmina</b>", "Odo e <b>Irmina</b>, un niño o <b>Irmina</b>")]
    [InlineData("es", "Irmina y {0}, Irmina o {0}", "Odo", "Irmina y Odo, Irmina u Odo")]
    [InlineData("es", "Odo y {0}, hoy {0}", "Hierón", "Odo y Hierón, hoy Hierón")]
    [InlineData("pt", "Filha de {0}", "Rainha Urraca", "Filha da rainha Urraca")]
    [InlineData("pt", "Filha de {0}", "Alto Rei Niall", "Filha do alto rei Niall")]
    [InlineData("pt", "Uma carta de {0} espera.", "Capitã Indeg", "Uma carta da capitã Indeg espera.")]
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
    [InlineData("fr", "{OFFICE} ? Ce siège est celui de {OFFICE}.", "Archevêque", "Archevêque ? Ce siège est celui d'archevêque.")]
    [InlineData("es", "Tu consejo vuelve a tener un {OFFICE}.", "Primado", "Tu consejo vuelve a tener un primado.")]
    [InlineData("id", "{OFFICE} baru tiba. Gerobak {OFFICE} itu berdengung.", "Uskup agung", "Uskup agung baru tiba. Gerobak uskup agung itu berdengung.")]
    public void An_office_is_small_within_a_sentence(string language, string text, string office, string told)
    {
        using var platform = HeadlessPlatform.Install();
        platform.Host.Language = language;
        TranslationService.SetInstance(new TranslationService { allowsTranslations = true });

        Assert.Equal(told, text.ReplaceOffice("{OFFICE}", office));
    }

    [Theory]
    [InlineData("fr", "{TARGET} a écrit. Dînez avec {TARGET}.", "Duc Odo", "Le duc Odo a écrit. Dînez avec le duc Odo.")]
    [InlineData("fr", "{TARGET}, le mari de Berthe, a écrit.", "Duc Odo", "Le duc Odo, le mari de Berthe, a écrit.")]
    [InlineData("es", "Son {TARGET} o {TARGET}.", "Duque Odo", "Son el duque Odo o el duque Odo.")]
    [InlineData("fr", "Et vous, {TARGET}, mon cher {TARGET} ? La lettre de {TARGET}", "Duc Odo", "Et vous, duc Odo, mon cher duc Odo ? La lettre du duc Odo")]
    [InlineData("fr", "{TARGET} a écrit.", "Odo", "Odo a écrit.")]
    [InlineData("fr", "{TARGET}", "Duc Odo", "Duc Odo")]
    [InlineData("fr", "Voici {{T:votre fils/votre fille}} {TARGET}, huit ans.", "Duc Odo", "Voici {{T:votre fils/votre fille}} le duc Odo, huit ans.")]
    [InlineData("fr", "{TARGET} a écrit que {TARGET} ment.", "Empereur Odo", "L'empereur Odo a écrit que l'empereur Odo ment.")]
    [InlineData("es", "Llueve. {TARGET} espera, y {TARGET} calla.", "Reina Urraca", "Llueve. La reina Urraca espera, y la reina Urraca calla.")]
    [InlineData("es", "{TARGET} no paga, y el vino es de {TARGET}.", "Jarl Rorik", "El jarl Rorik no paga, y el vino es del jarl Rorik.")]
    [InlineData("pt", "Confia em {TARGET}, e {TARGET} sabe.", "Conde Odo", "Confia no conde Odo, e o conde Odo sabe.")]
    [InlineData("pt", "Neva em {TARGET}. {TARGET} dorme.", "Baviera", "Neva na Baviera. A Baviera dorme.")]
    [InlineData("pt", "{TARGET} bebe, e Odo paga a {TARGET}.", "Heroína Tetradia", "A heroína Tetradia bebe, e Odo paga à heroína Tetradia.")]
    [InlineData("fr", "{TARGET}, dont la fille dort, se tait. {TARGET}, venez !", "Comte Odo", "Le comte Odo, dont la fille dort, se tait. Comte Odo, venez !")]
    [InlineData("es", "{TARGET}, que te aprecia, calla. {TARGET}, ven.", "Conde Odo", "El conde Odo, que te aprecia, calla. Conde Odo, ven.")]
    [InlineData("pt", "{TARGET}, cujo primo reina, cala. {TARGET}, venha.", "Conde Odo", "O conde Odo, cujo primo reina, cala. Conde Odo, venha.")]
    public void In_a_story_a_title_has_its_article_unless_its_holder_is_spoken_to(string language, string text, string name, string told)
    {
        using var platform = HeadlessPlatform.Install();
        platform.Host.Language = language;
        TranslationService.SetInstance(new TranslationService { allowsTranslations = true });

        Assert.Equal(told, text.ReplaceName("{TARGET}", name));
        Assert.Equal(Link(told, name), NameSpelling.JoinLinkedNames(text.Replace("{TARGET}", Link(name, name))));
    }

    [Theory]
    [InlineData("Empereur Odo", "L'empereur Odo a écrit à l'empereur Odo.")]
    [InlineData("Duc Odo", "Le duc Odo a écrit au duc Odo.")]
    public void A_name_that_is_joined_already_gets_no_second_article(string name, string told)
    {
        using var platform = HeadlessPlatform.Install();
        platform.Host.Language = "fr";
        TranslationService.SetInstance(new TranslationService { allowsTranslations = true });

        var joined = "{0} a écrit à {0}.".Format(Link(name, name));

        Assert.Equal(Link(told, name), joined);
        Assert.Equal(joined, NameSpelling.JoinLinkedNames(joined));
    }

    [Fact]
    public void In_the_middle_of_a_sentence_an_article_is_small_and_a_name_keeps_its_capital()
    {
        using var platform = HeadlessPlatform.Install();
        platform.Host.Language = "fr";
        var texts = TranslationService.CreateFromFolder(Path.Combine(platform.Assets.ContentPath, "texts"));
        texts.SetTranslationsAllowedStatus(true);
        TranslationService.SetInstance(texts);
        var middle = new MidSentenceStrings(texts);

        Assert.Equal("le comte Odo reçoit une blessure", middle.GetString("events_reduce_health_npc_wounded", "Comte Odo"));
        Assert.Equal("Odo gagne un surnom", middle.GetString("events_nickname", "Odo"));
        Assert.Equal("votre santé s'améliore", middle.GetString("events_health_increase"));
    }

    [Fact]
    public void The_names_and_the_calendar_of_a_French_game_are_French()
    {
        using var game = TestGame.StartRealWorld(language: "fr");

        Assert.Contains(game.World.GetListCurrentKingdoms(), kingdom => VeyrandCharacterEngine.Instance.GetKingdomKing(kingdom.Id).FirstName == "Zénon");
        Assert.StartsWith("1er ", game.World.GetDateForDay(0));
        var lord = VeyrandCharacterEngine.Instance.GetNpcs().First(npc => npc.ListJobs.Count > 1 && !npc.IsFemale());
        Assert.Matches(", (duc|comte) d", lord.GetJobLabels(game.World, 2, withLink: false));
    }

    [Fact]
    public void The_card_of_a_saved_game_speaks_the_language_of_the_menu()
    {
        using var game = TestGame.StartRealWorld(language: "fr");
        var byzantium = game.World.GetListCurrentKingdoms().Single(kingdom => kingdom.OriginalCountryName == "Byzantium");
        var saved = new GameSaveMetadata();
        saved.UpdateWithGameData(game.World, byzantium, game.Player, game.Driver.GetSaveSettings());
        (saved.CurrentDayIndex, saved.DateLabel) = (32, "2 févr. 481");
        var card = JsonConverter.FromJson<GameSaveMetadata>(JsonConverter.ToJson(saved));
        Assert.Equal(byzantium.Name, card.GetKingdomName());

        TranslationService.Instance.SetTranslationsAllowedStatus(false);

        Assert.Equal("Byzantium", card.GetKingdomName());
        Assert.Equal(game.World.GetDateForDay(32), card.GetDate());
    }

    [Fact]
    public void History_names_the_heir_of_a_king_who_was_named_in_another_language()
    {
        using var game = TestGame.StartRealWorld(language: "fr");
        var byzantium = game.World.GetListCurrentKingdoms().Single(kingdom => kingdom.OriginalCountryName == "Byzantium");
        var zeno = VeyrandCharacterEngine.Instance.GetKingdomKing(byzantium.Id);
        game.Platform.Host.Language = "tr";

        Assert.Equal("Zénon", zeno.FirstName);
        Assert.Equal("Leo", game.Driver.WorldMetadatas.GetHeirName(byzantium, zeno));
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

    [Fact]
    public void An_order_calls_a_woman_by_the_womans_form_of_her_rank()
    {
        using var game = TestGame.StartRealWorld(language: "es");
        var order = VeyrandOrdersEngine.Instance.GetOrderMetadata("ORDAUGU");
        var subjects = VeyrandCharacterEngine.Instance.GetNpcs();

        Assert.Equal("Novicia", order.GetRankName(0, subjects.First(npc => npc.IsFemale())));
        Assert.Equal("Novicio", order.GetRankName(0, subjects.First(npc => !npc.IsFemale())));
        Assert.Empty(order.GetRankName(order.MaxRanks, game.Player));
    }

    [Fact]
    public void A_name_typed_in_capitals_is_not_taken_for_a_pronoun()
    {
        using var game = TestGame.Start();
        game.Player.FirstName = "HERBROWN";

        Assert.Equal(
            $"HERBROWN and {game.Player.GetGenderOwning()} horse",
            DataContainer.Instance.ProceduralTextEngine.ReplaceGenderTexts(game.Player.FirstName + " and OWN horse", game.Player));
    }

    private static string Link(string text, string name) =>
        Regex.Replace(text, name, found => $"<u><link=npc/1>{found.Value}</link></u>", RegexOptions.IgnoreCase);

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
                var mayAgree = place == "events" || key == "string expeditions_captain_formatter"
                    || key.EndsWith("/MemberRankNamesAndTranslations", StringComparison.Ordinal);
                mistakes.AddRange(originals.Zip(texts)
                    .Where(pair => pair.Second.Length == 0 ? pair.First.Length > 0 : !HasSameMarks(pair.First, pair.Second, mayAgree))
                    .Select(pair => $"{place}: {key} is empty or has other marks than \"{pair.First}\": \"{pair.Second}\""));
            }
        }

        return mistakes;
    }

    // A text that comes once in English may need its name twice elsewhere, so that only the kinds of marks count.
    // Each language has its own need of words that follow a gender, but only a story, a rank, a captain's name or a text that has one
    // in English gets them filled.
    private static bool HasSameMarks(string english, string translated, bool mayAgree)
    {
        var (marks, others) = (GetMarks(english), GetMarks(translated));
        if (mayAgree && (Pronouns().IsMatch(english) || Pronouns().IsMatch(translated)))
        {
            // Where one language says "her", another repeats her name.
            marks.Remove("{TARGET}");
            others.Remove("{TARGET}");
        }

        return marks.SetEquals(others) && (mayAgree || GenderMarks().IsMatch(english) || !GenderMarks().IsMatch(translated));
    }

    // Where one language names a faith, another says "Catholic".
    private static HashSet<string> GetMarks(string text) => Marks().Matches(GenderMarks().Replace(text, ""))
        .Select(mark => mark.Value.Replace("{FAITH", "{RELIGION", StringComparison.Ordinal))
        .ToHashSet();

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

    [GeneratedRegex(@"\{\{(T|T2|P|L|B):[^/{}]*/[^/{}]*\}\}|\{\{(U?(HEA|OWN|HER)2|PLAYER_FEMALE_SUFFIX)\}\}|FEMALE_SUFFIX2?|\b(U?(HEA|OWN)|HER)\b")]
    private static partial Regex GenderMarks();

    [GeneratedRegex(@"\{\{T:|\b(U?(HEA|OWN)|HER)\b")]
    private static partial Regex Pronouns();

    [GeneratedRegex(@"\{[^}|]*\}|<[^>]*>|\[[^\]]*\]|\b[A-Z][A-Z_]{2,}\b| X |\n")]
    private static partial Regex Marks();
}
