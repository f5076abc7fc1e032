namespace Veyrand.Core.Foundation;

/// <summary>A whole file, but one that holds what only a newer version of the game knows.</summary>
public sealed class NewerFileException(string message) : Exception(message);
