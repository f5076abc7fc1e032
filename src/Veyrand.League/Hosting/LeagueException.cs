namespace Veyrand.League.Hosting;

/// <summary>Why a league can't be opened or go on, in one line for the user.</summary>
public sealed class LeagueException(string message, Exception? cause = null) : Exception(message, cause);
