/*
 * Keeps one help article with its translations and prepares its marked-up text for display.
 * GetSections takes the translated text and cuts it into pages at the separator, dropping empty
 * pages. TransformTextLinks is static and works on the string it is handed, so pages come out of
 * GetSections with their link and highlight tags still raw, and a caller who wants them shown
 * passes each page through it.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Simulation;

/// <summary>One article of the help.</summary>
public class HelpMessage
{
    public const string DADOVA_SECTION_SEPARATOR = "<page>";

    private const string HIGHLIGHT_START = "<b><u><color=#DBC675>";
    private const string HIGHLIGHT_END = "</color></u></b>";

    public enum HelpSection
    {
        GettingStarted = 0,
        MyCharacter = 1,
        Kingdom = 2,
        Buildings = 3,
        War = 4,
        Plots = 5,
        Laws = 6,
        Religion = 7,
        Guild = 8,
        Account = 9,
    }

    [MustBeSet]
    public string Title;
    public int Id;
    [MustBeSet]
    public string ReferenceId;
    public HelpSection Section;
    public Sprite HeaderImage;
    public int OrderInSection;
    [MustBeSet]
    public string Text;
    public List<Translation> ListTitleTranslations = [];
    public List<Translation> ListTranslations = [];

    public string GetTitle() => Translation.GetTranslationFromListOrDefault(Title, ListTitleTranslations);

    public string GetText() => Translation.GetTranslationFromListOrDefault(Text, ListTranslations);

    /// <summary>The pages of the article.</summary>
    public List<string> GetSections() => (GetText() ?? "")
        .Replace("<hr/>", "", StringComparison.Ordinal)
        .Split(DADOVA_SECTION_SEPARATOR, StringSplitOptions.RemoveEmptyEntries)
        .ToList();

    /// <summary>
    /// FromHtmlComplete comes last so that it also receives the highlight tags put in here.
    /// Matching is ordinal, so a lower-case hl tag is left as it stands. A null text throws.
    /// </summary>
    public static string TransformTextLinks(string text) => text
        .Replace("<link=", HIGHLIGHT_START + "<link=", StringComparison.Ordinal)
        .Replace("</link>", HIGHLIGHT_END + "</link>", StringComparison.Ordinal)
        .Replace("<HL>", HIGHLIGHT_START, StringComparison.Ordinal)
        .Replace("</HL>", HIGHLIGHT_END, StringComparison.Ordinal)
        .Replace("<hr/>", "", StringComparison.Ordinal)
        .FromHtmlComplete();
}
