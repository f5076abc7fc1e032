namespace Veyrand.Core.Foundation;

/// <summary>A short catalogue text, such as a name, with its wordings in other languages.</summary>
public class TextAndTranslation
{
    public string Text;
    public List<Translation> ListTranslations = [];

    public TextAndTranslation()
    {
    }

    public TextAndTranslation(string text) => Text = text;

    /// <summary>The text in the player's language; one of several wordings at random.</summary>
    public string GetText() => Translation.GetTranslationFromListOrDefault(Text, ListTranslations);

    public override string ToString() => Text;
}
