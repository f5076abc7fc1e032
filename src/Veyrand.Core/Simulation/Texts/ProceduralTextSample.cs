using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>A list of words, or two lists whose words are joined.</summary>
public class ProceduralTextSample
{
    public enum SampleType
    {
        ONE_WORD = 0,
        TWO_WORDS = 1,
    }

    public SampleType Type;
    public List<string> ListWords = [];
    public List<string> ListSecondWords = [];
    public List<Translation> ListWordsTranslations = [];
    public List<Translation> ListSecondWordsTranslations = [];

    public List<string> GetListWords() => InCurrentLanguage(ListWordsTranslations, ListWords);

    public List<string> GetListSecondWords() => InCurrentLanguage(ListSecondWordsTranslations, ListSecondWords);

    /// <summary>A draw of the simulation, such as the name of a newborn.</summary>
    public string GenerateText() => Join(words => words.Sample());

    /// <summary>A draw for a text that is only read; it leaves the simulation's dice alone.</summary>
    public string GenerateWording() => Join(RandomExtension.SampleWording);

    private string Join(Func<IList<string>, string> draw) =>
        Type == SampleType.TWO_WORDS ? draw(GetListWords()) + " " + draw(GetListSecondWords()) : draw(GetListWords());

    private static List<string> InCurrentLanguage(List<Translation> translations, List<string> words)
    {
        if (translations is not { Count: > 0 })
        {
            return words;
        }

        var translated = Translation.FilterListForLanguage(translations, false);
        return translated.Count > 0 ? translated.ConvertAll(translation => translation.Text) : words;
    }
}
