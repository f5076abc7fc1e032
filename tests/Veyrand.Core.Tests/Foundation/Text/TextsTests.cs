using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Xunit;

namespace Veyrand.Core.Tests.Foundation;

public sealed class TextsTests
{
    [Fact]
    public void Texts_come_in_the_players_language_and_one_bad_file_spoils_only_itself()
    {
        using var platform = HeadlessPlatform.Install();
        platform.Host.Language = "fr";
        var folder = Path.Combine(platform.Host.PersistentDataPath, "texts");
        Write(
            folder,
            "a.xml",
            """
            <resources>
            <string name="king">King</string>
            <string name="peace">It\'s peace with {0}, {GOLD}</string>
            <string name="king">The king</string>
            </resources>
            """);
        Write(folder, "b.xml", """<resources><string-array name="titles"><item>@string/king</item><item>Duke</item></string-array></resources>""");
        Write(folder, "broken.xml", "<resources><string name=\"x\">");
        Write(folder, "hostile.xml", """<!DOCTYPE r [<!ENTITY e SYSTEM "file:///etc/passwd">]><resources><string name="secret">&e;</string></resources>""");
        Write(folder, "override/a.xml", """<resources><string name="war">War of the edition</string></resources>""");
        Write(
            folder,
            "fr/a.xml",
            """
            <resources>
            <string name="king">Le roi</string>
            <string name="unknown">Inconnu</string>
            <string-array name="titles"><item>@string/king</item></string-array>
            </resources>
            """);

        var texts = TranslationService.CreateFromFolder(folder);

        Assert.Equal("The king", texts.GetString("king"));
        Assert.Equal("It's peace with Anna, {GOLD}", texts.GetString("peace", "Anna"));
        Assert.Equal("War of the edition", texts.GetString("war"));
        Assert.Equal(["The king", "Duke"], texts.GetStringArray("titles"));
        Assert.Equal("", texts.GetString("secret"));
        Assert.Contains(platform.Host.Log, line => line.Message.Contains("broken.xml"));

        texts.SetTranslationsAllowedStatus(true);
        Assert.Equal(["Le roi", "War of the edition", ""], new[] { "king", "war", "unknown" }.Select(key => texts.GetString(key)));
        Assert.Equal(["The king"], texts.GetStringArray("titles"));
    }

    [Fact]
    public void Catalogue_texts_take_their_translations_from_the_translators_files()
    {
        using var platform = HeadlessPlatform.Install();
        var content = Path.Combine(platform.Host.PersistentDataPath, "content");
        Write(content, "catalogues/traits.json", """
            { "ListTraits": [
                { "Id": "brave", "NameAndTranslations": { "Text": "Brave" }, "DescriptionAndTranslations": { "Text": "Never runs." } },
                { "Id": "sly", "NameAndTranslations": { "Text": "Sly" }, "DescriptionAndTranslations": { "Text": "Smiles." } } ] }
            """);
        Write(
            content,
            "texts/fr/catalogues/traits.json",
            """{ "ListTraits": { "brave": { "NameAndTranslations": ["Courageux"] }, "gone": { "NameAndTranslations": ["Parti"] } } }""");

        var traits = new AssetStore(content).LoadCatalogue<VeyrandNpcTraitMetadatas>("traits").ListTraits;
        string[] GetTexts() =>
            [traits[0].NameAndTranslations.GetText(), traits[0].DescriptionAndTranslations.GetText(), traits[1].NameAndTranslations.GetText()];

        Assert.Equal(["Brave", "Never runs.", "Sly"], GetTexts());
        platform.Host.Language = "fr";
        TranslationService.SetInstance(new TranslationService { allowsTranslations = true });
        Assert.Equal(["Courageux", "Never runs.", "Sly"], GetTexts());
    }

    [Theory]
    [InlineData("Louis", "Louis II")]
    [InlineData("Jean Louis XIX", "Jean Louis XX")]
    [InlineData("Louis XX", "Louis XX II")]
    [InlineData("Louis XXI", "Louis XXI")]
    public void An_heir_is_named_after_his_ancestor(string name, string next) => Assert.Equal(next, Strings.IncrementRomanNumeral(name));

    [Fact]
    public void Ordinals_go_by_the_last_two_digits()
    {
        TranslationService.SetInstance(new TranslationService());
        Assert.Equal(
            ["1st", "2nd", "3rd", "4th", "11th", "12th", "13th", "21st", "111th", "1013th"],
            new[] { 1, 2, 3, 4, 11, 12, 13, 21, 111, 1013 }.Select(Strings.getOrdinalFor));
    }

    [Fact]
    public void A_typed_name_can_neither_open_a_link_nor_break_a_text()
    {
        var name = Strings.CleanInput(" <link=npc/1>An{0}na</link> [PLAYER]! ");

        Assert.Equal("link=npc1An0nalink PLAYER", name);
        Assert.Equal("War with link=npc1An0nalink PLAYER for {GOLD} and {5}", "War with {0} for {GOLD} and {5}".Format(name));
    }

    [Theory]
    [InlineData(1, "1 week left")]
    [InlineData(0, "0 weeks left")]
    [InlineData(21, "21 weeks left")]
    public void A_word_follows_its_number(int number, string text) => Assert.Equal(text, "{0} {0:week|weeks} left".Format(number));

    [Theory]
    [InlineData("😀 Bob", "😀 Bo", 5)]
    [InlineData("a👨‍👩‍👧b", "a", 8)]
    [InlineData("a👨‍👩‍👧b", "a👨‍👩‍👧", 9)]
    [InlineData("Zoe\u0308", "Zo", 3)]
    [InlineData("🇫🇷🇩🇪", "🇫🇷", 6)]
    [InlineData("ab", "ab", 2)]
    [InlineData("ab", "", 0)]
    public void A_text_is_cut_between_two_letters(string text, string cut, int length) => Assert.Equal(cut, text.CutTo(length));

    [Theory]
    [InlineData("e\u0301lan", "E\u0301lan")]
    [InlineData("𐐨x", "𐐀x")]
    [InlineData("😀x", "😀x")]
    [InlineData("", "")]
    public void A_sentence_begins_with_a_capital(string text, string sentence) => Assert.Equal(sentence, text.UcFirst());

    [Fact]
    public void A_typed_name_has_something_to_see_and_no_half_letters()
    {
        string[] typed = ["Bob \uD83D", "\uDE00", "\u200B\u2060 ", "👨‍👩‍👧", "a\0\u0007b"];
        Assert.Equal(["Bob", "", "", "👨‍👩‍👧", "ab"], typed.Select(Strings.CleanInput));
    }

    private static void Write(string folder, string name, string text)
    {
        var file = Path.Combine(folder, name);
        Directory.CreateDirectory(Path.GetDirectoryName(file));
        File.WriteAllText(file, text);
    }
}
