namespace Veyrand.Core.Online;

/// <summary>One bubble of a conversation; its author is "Player" or "AI".</summary>
public sealed class NpcDialogMessageEntry(string author, string text)
{
    public string Author = author;
    public string Text = text;
}
