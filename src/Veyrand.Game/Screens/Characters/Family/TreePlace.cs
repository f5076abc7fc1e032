namespace Veyrand.Game.Screens.Characters;

/// <summary>Where somebody stands in a family tree: in card widths from the left, and in generations.</summary>
/// <param name="Member">Null for a parent of whom nothing is known.</param>
public sealed record TreePlace(FamilyMember Member, float X, int Row);
