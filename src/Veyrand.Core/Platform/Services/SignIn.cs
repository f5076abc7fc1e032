namespace Veyrand.Core.Platform;

/// <summary>The answer to a sign-in. Only an account has a session token, by which the device signs in again without the password.</summary>
public sealed record SignIn(string Ticket, string PlayerId, string PlayerName, string SessionToken);
