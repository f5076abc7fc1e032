namespace Veyrand.Server.Content;

/// <summary>What the server needs to know of a legend of the game's catalogue.</summary>
internal sealed record Legend(string Id, string FirstName);
