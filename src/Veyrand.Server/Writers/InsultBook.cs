namespace Veyrand.Server.Writers;

/// <summary>What nobody at court lets himself be told, in one language, as <see cref="Phrases"/> reads it.</summary>
/// <param name="OthersWords">Words of a sentence about somebody else, in which a clause that is only a rude word is a part of the tale.</param>
/// <param name="InsultDenials">Words before an insult, such as "they say", that make it somebody else's or none.</param>
/// <param name="Endearments">Phrases such as "I love you": whoever says one may call the other a fool in the same sentence.</param>
/// <param name="ThreatDenials">The same for a threat.</param>
/// <param name="Jests">Words of games and kisses, among which nobody is threatened.</param>
/// <param name="FoulWords">Those that offend in whatever sentence.</param>
internal sealed record InsultBook(
    Dictionary<string, string> Lists,
    string FillWords,
    string FollowWords,
    string LeadWords,
    string OthersWords,
    List<string> Insults,
    string InsultDenials,
    List<string> Endearments,
    List<string> Threats,
    string ThreatDenials,
    string Jests,
    string FoulWords)
{
    private InsultJudge? judge;

    /// <summary>Made once: it has many phrases to read.</summary>
    public InsultJudge GetJudge() => judge ??= new InsultJudge(this);
}
