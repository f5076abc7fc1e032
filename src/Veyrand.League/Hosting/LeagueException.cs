namespace Veyrand.League.Hosting;

/// <summary>Why a league can't be opened or go on: one line for the user, or the errors that were logged.</summary>
public sealed class LeagueException(string message, Exception? cause = null) : Exception(message, cause);
