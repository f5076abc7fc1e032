namespace Veyrand.Game.Audio;

/// <summary>A piece of music: its mode, its pace, its tunes and in which order who plays them.</summary>
public sealed record Piece(string Name, int[] Mode, int Keynote, float Beat, int BeatsPerBar, Tune First, Tune Second, string Form, PieceColor Color);
