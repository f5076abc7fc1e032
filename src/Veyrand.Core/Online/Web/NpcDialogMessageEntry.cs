namespace Veyrand.Core.Online;

/// <summary>One bubble of a conversation; its author is "Player" or "AI".</summary>
public sealed record NpcDialogMessageEntry(string Author, string Text);
