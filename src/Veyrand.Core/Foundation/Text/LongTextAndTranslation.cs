namespace Veyrand.Core.Foundation;

/// <summary>A long catalogue text, such as a description, with its wordings in other languages.</summary>
public class LongTextAndTranslation
{
    public string Text;
    public List<Translation> ListTranslations = [];

    public LongTextAndTranslation()
    {
    }

    public LongTextAndTranslation(string text) => Text = text;

    /// <summary>The text in the player's language; one of several wordings at random.</summary>
    public string GetText() => Translation.GetTranslationFromListOrDefault(Text, ListTranslations);

    public override string ToString() => Text;
}
