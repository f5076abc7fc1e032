namespace Veyrand.League.Hosting;

/// <summary>A position of a sport, and how many players a club wants for it.</summary>
internal readonly record struct RosterPost(int Position, int Places);
