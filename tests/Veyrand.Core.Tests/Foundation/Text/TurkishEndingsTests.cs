using System.Text.RegularExpressions;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Xunit;

namespace Veyrand.Core.Tests.Foundation;

public sealed class TurkishEndingsTests
{
    [Theory]
    [InlineData("{0}'~in atı, {0}'~e mektup, {0}'~i gör, {0}'~den haber, {0}'~le yemek", "Odo",
        "Odo'nun atı, Odo'ya mektup, Odo'yu gör, Odo'dan haber, Odo'yla yemek")]
    [InlineData("{0}'~in atı, {0}'~e mektup, {0}'~i gör, {0}'~den haber, {0}'~le yemek", "Kont <b>Clovis</b>",
        "Kont <b>Clovis</b>'in atı, Kont <b>Clovis</b>'e mektup, Kont <b>Clovis</b>'i gör, Kont <b>Clovis</b>'ten haber, Kont <b>Clovis</b>'le yemek")]
    [InlineData("{0}'~in atı, {0}'~de, {0}'~deki", "<u><link=npc/1>Kral <b>Artur</b></link></u>",
        "<u><link=npc/1>Kral <b>Artur</b></link></u>'un atı, <u><link=npc/1>Kral <b>Artur</b></link></u>'da, <u><link=npc/1>Kral <b>Artur</b></link></u>'daki")]
    [InlineData("{0}'~in, {0}'~e, {0}'~i, {0}'~de, {0}'~den", "Frank Krallığı",
        "Frank Krallığı'nın, Frank Krallığı'na, Frank Krallığı'nı, Frank Krallığı'nda, Frank Krallığı'ndan")]
    [InlineData("{0}'~in, {0}'~e, {0}'~i, {0}'~de, {0}'~den", "Vizigotlar", "Vizigotların, Vizigotlara, Vizigotları, Vizigotlarda, Vizigotlardan")]
    [InlineData("{0}'~in, {0}'~e, {0}'~deki", "Sivas", "Sivas'ın, Sivas'a, Sivas'taki")]
    [InlineData("{0}'~in, {0}'~e", "Kay", "Kay'ın, Kay'a")]
    [InlineData("{0}'~in, {0}'~den", "Strathclyde", "Strathclyde'ın, Strathclyde'dan")]
    [InlineData("Anjou {0}~si", "Jarl", "Anjou Jarlı")]
    [InlineData("Anjou {0}~si", "<b>Kraliçe</b>", "Anjou <b>Kraliçe</b>si")]
    [InlineData("Anjou {0}~si", "Jarl Hanımı", "Anjou Jarl Hanımı")]
    [InlineData("{0}'~in, {0}'~e", "Papa Boniface", "Papa Boniface'ın, Papa Boniface'a")]
    [InlineData("{0}'~in, {0}'~e", "<b>Odo III</b>", "<b>Odo III</b>'nün, <b>Odo III</b>'ye")]
    [InlineData("{0}'~in, {0} ~da", "Odo 👑", "Odo 👑'nun, Odo 👑 da")]
    [InlineData("{0}'~in, {0}'~e", "<b>👑</b>", "<b>👑</b>'in, <b>👑</b>'e")]
    [InlineData("{0}'~de, {0}'~e", "1066", "1066'da, 1066'ya")]
    [InlineData("{0} ~da, {0} ~mi", "Clovis", "Clovis de, Clovis mi")]
    [InlineData("{0} ~da, {0} ~mi", "Hunlar", "Hunlar da, Hunlar mı")]
    [InlineData("{0}'~i ~da, {0}'~e ~da", "Ghislemar", "Ghislemar'ı da, Ghislemar'a da")]
    [InlineData("{0}'~i ~da, {0}'~e ~da", "Dük Maurice", "Dük Maurice'i de, Dük Maurice'e de")]
    [InlineData("{0}'~in, {0}'~e, {0}'~i", "Gertrude", "Gertrude'un, Gertrude'a, Gertrude'u")]
    [InlineData("{0}'~de, {0}'~e", "Bordeaux", "Bordeaux'da, Bordeaux'ya")]
    [InlineData("{0}'~e, {TARGET}'~e, TKINGDOM'~e", "Köln", "Köln'e, {TARGET}'~e, TKINGDOM'~e")]
    [InlineData("{0}'~e ~da, {TARGET}'~e ~da", "Odo", "Odo'ya da, {TARGET}'~e ~da")]
    public void A_Turkish_ending_follows_the_sound_of_the_name_before_it(string text, string name, string told)
    {
        using var platform = HeadlessPlatform.Install();
        platform.Host.Language = "tr";
        TranslationService.SetInstance(new TranslationService { allowsTranslations = true });

        Assert.Equal(told, text.Format(name));
    }

    [Fact]
    public void In_a_finished_text_a_name_that_looks_like_a_token_gets_its_ending()
    {
        using var platform = HeadlessPlatform.Install();
        platform.Host.Language = "tr";
        TranslationService.SetInstance(new TranslationService { allowsTranslations = true });

        Assert.Equal("<b>HERO</b>'nun", TurkishEndings.Fit("<b>HERO</b>'~in", isFinished: true));
    }

    [Fact]
    public void Turkish_texts_know_every_ending_that_they_ask_for()
    {
        using var platform = HeadlessPlatform.Install();
        platform.Host.Language = "tr";
        TranslationService.SetInstance(new TranslationService { allowsTranslations = true });
        var lines = Directory.GetFiles(Path.Combine(platform.Assets.ContentPath, "texts", "tr"), "*.*", SearchOption.AllDirectories)
            .SelectMany(File.ReadAllLines)
            .Where(line => line.Contains('~'));

        Assert.All(lines, line => Assert.DoesNotContain("~", TurkishEndings.Fit(Regex.Replace(line, @"\{[^{}]*\}\}?|\b[A-Z]{4,}\b", "Odo"))));
    }
}
