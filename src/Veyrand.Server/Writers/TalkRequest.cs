namespace Veyrand.Server.Writers;

/// <summary>What the player has said to whom, and what went before.</summary>
internal sealed record TalkRequest(string PlayerName, string Message, string Relationship, int Level, Dictionary<string, int> Attributes)
{
    public string Chronicle { get; init; } = "";

    public List<string> EarlierMessages { get; init; } = [];

    public List<string> EarlierReplies { get; init; } = [];
}
