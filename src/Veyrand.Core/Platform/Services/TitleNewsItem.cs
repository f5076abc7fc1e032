namespace Veyrand.Core.Platform;

/// <summary>One piece of the makers' news.</summary>
public sealed record TitleNewsItem(string NewsId, string Title, string Body, DateTime Timestamp);
