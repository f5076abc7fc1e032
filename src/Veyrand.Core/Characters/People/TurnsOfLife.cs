namespace Veyrand.Core.Characters;

/// <summary>
/// What becomes of all that lasts longer than a day when its owner dies, gives the player's role away, moves abroad or is locked up.
/// There is a file for each of the four turns; whoever adds something that lasts adds its line to each that it knows.
/// </summary>
internal static partial class TurnsOfLife;
