namespace Veyrand.Core.Platform;

/// <summary>The back end's answer to a login.</summary>
public sealed record BackendLogin(string SessionTicket, bool NewlyCreated, string EntityId);
