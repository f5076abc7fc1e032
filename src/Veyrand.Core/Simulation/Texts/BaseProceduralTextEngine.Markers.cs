/*
 * Resolves the markers of a template, one public method for each kind. Each method hands
 * ReplaceMarkers a pattern and a function that turns a found marker into its text. Producers and
 * conditions also look at the current character, which SetContextNpc stores in a context shared by
 * later calls until ClearContext drops it. So the character has to be set before the text is
 * processed, and cleared or replaced before a text about someone else.
 */
using System.Text.RegularExpressions;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>The markers of a template: "{this|that}", "[syn:word]", "(if:npc_tag=cook then=text)" and "[producer:job]".</summary>
public partial class BaseProceduralTextEngine
{
    private const string PRODUCER_START = "[producer:";
    private const string CONDITION_START = "(if:";
    private const string SYNONYM_START = "[syn:";

    public void SetContextNpc(INpc npc) => GetProducerContext().CurrentNpc = npc;

    public void ClearContext() => producerContext = null;

    /// <summary>
    /// Creates the context on first use, so callers never get null, though its CurrentNpc may be
    /// null.
    /// </summary>
    public ProducerContext GetProducerContext() => producerContext ??= new ProducerContext();

    public List<BaseTextProducer> GetListProducers() => [ProceduralTextMetadata.NpcTextProducer];

    /// <summary>
    /// City stands for "no producer" here, and null makes the caller remove the marker.
    /// </summary>
    public BaseTextProducer FindProducerForTag(BaseTextProducer.ContextType contextType) =>
        contextType == BaseTextProducer.ContextType.City ? null : GetListProducers().Find(producer => producer.IsInterestedInContext(contextType));

    /// <summary>
    /// "[producer:job]" is stripped to "job", parsed without regard to case as Job, and answered by
    /// the first producer interested in it. A name that does not parse becomes City and so leaves
    /// nothing.
    /// </summary>
    public string ReplaceTextWithProducers(string text) => ReplaceMarkers(text, '[', ProducerPattern(), marker =>
    {
        var name = Strip(marker, PRODUCER_START, "]");
        var type = Enum.TryParse<BaseTextProducer.ContextType>(name, true, out var parsed) ? parsed : BaseTextProducer.ContextType.City;
        return FindProducerForTag(type)?.GetTextForContext(type, GetProducerContext()) ?? "";
    });

    public string ReplaceTextFromConditions(string text) => ReplaceMarkers(text, '(', ConditionPattern(), marker =>
    {
        // "(if:npc_tag=cook then=soup)" splits into "npc_tag=cook" and "soup". The text stays only
        // if the current character has the tag "cook"; another kind of condition, a missing part
        // or no character gives an empty text.
        var parts = Strip(marker, CONDITION_START, ")").Split(" then=", StringSplitOptions.RemoveEmptyEntries);
        var condition = parts.Length == 2 ? parts[0].Split('=') : [];
        return condition is ["npc_tag", var tag] && GetProducerContext().CurrentNpc?.HasTag(tag) == true ? parts[1] : "";
    });

    /// <summary>
    /// "{this|that}" splits into "{this" and "that}", so the brace left on the drawn part has to be
    /// removed afterwards.
    /// </summary>
    public string ReplaceAlternativeTexts(string text, char separator) => ReplaceMarkers(text, '{', AlternativesPattern(), marker =>
        RandomExtension.SampleWording(marker.Split(separator)).Replace("{", "", StringComparison.Ordinal).Replace("}", "", StringComparison.Ordinal));

    public string ReplaceSynonyms(string text) => ReplaceMarkers(text, '[', SynonymPattern(), marker =>
    {
        var token = Strip(marker, SYNONYM_START, "]");
        var synonym = token.Length == 0 ? null : ProceduralTextMetadata.GetSynonymForToken(token)?.GetTokenOrSynonym();
        // An unknown word stands for itself. "[syn:Big]" is looked up as "big", and its capital is
        // carried over to the synonym.
        return synonym == null ? token : char.IsUpper(token[0]) ? synonym.UcFirst() : synonym;
    });

    /// <summary>Replaces each marker by its text; the same marker twice gets the same text.</summary>
    private static string ReplaceMarkers(string text, char opening, Regex pattern, Func<string, string> replacement)
    {
        if (!text.Contains(opening))
        {
            return text;
        }

        // The matches come from the text as it was at the start. The first of two equal markers
        // replaces both, so the second finds nothing and draws nothing.
        foreach (Match match in pattern.Matches(text))
        {
            text = Replace(text, match.Value, () => replacement(match.Value));
        }

        return text;
    }

    private static string Strip(string marker, string start, string end) =>
        marker.Replace(start, "", StringComparison.OrdinalIgnoreCase).Replace(end, "", StringComparison.Ordinal);

    [GeneratedRegex(@"[\[produce]+:[a-z0-9]*\]", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex ProducerPattern();

    /// <summary>
    /// The text after "then=" may hold only what this class lists; a marker with a full stop or an
    /// accented letter is not matched and stays in the text.
    /// </summary>
    [GeneratedRegex(@"\(if:[a-z0-9,=_ ]*\)", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex ConditionPattern();

    // Letters of every language, so that a translation may use its own.
    [GeneratedRegex(@"\{[\p{L}0-9=></,.?!;&|'’ -]*\}", RegexOptions.CultureInvariant)]
    private static partial Regex AlternativesPattern();

    [GeneratedRegex(@"[\[:\p{L}0-9]*\]", RegexOptions.CultureInvariant)]
    private static partial Regex SynonymPattern();
}
