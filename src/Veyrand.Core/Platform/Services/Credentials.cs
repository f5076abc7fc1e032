namespace Veyrand.Core.Platform;

/// <summary>What is sent to get in: a device's id, a session token, or a name with its password.</summary>
public sealed record Credentials(string Secret, string Name = null);
