/*
 * Holds the written music that SoundStudio finds by name and hands to Musicians to be recorded; a
 * name that matches no piece goes to Noises instead. Tune turns the note text into degrees counted
 * from 0. In both tunes of a piece each bar fills the number of beats given just before the first
 * tune, and the bass has one note for each bar, so a changed bar must keep both counts. A whole
 * recording with the same name and version is used again, so changed notes alone don't cause a new
 * one.
 */
namespace Veyrand.Game.Audio;

/// <summary>The tunes that the game's musicians know.</summary>
public static class Repertoire
{
    /// <summary>
    /// Each mode lists the semitones of its seven degrees above the keynote, rising. The modes must
    /// stand above Pieces: static fields are set in the order of the text, and a piece made earlier
    /// would get null for its mode.
    /// </summary>
    private static readonly int[] Dorian = [0, 2, 3, 5, 7, 9, 10];
    /// <summary>
    /// The sixth is what parts this from Dorian: "6" reads as degree 5, which is 8 semitones here
    /// and 9 there.
    /// </summary>
    private static readonly int[] Aeolian = [0, 2, 3, 5, 7, 8, 10];
    /// <summary>
    /// Ionian with a lowered seventh: 10 semitones, not 11.
    /// </summary>
    private static readonly int[] Mixolydian = [0, 2, 4, 5, 7, 9, 10];
    private static readonly int[] Ionian = [0, 2, 4, 5, 7, 9, 11];
    /// <summary>
    /// Aeolian with a lowered second: "2" reads as degree 1, 1 semitone above the keynote.
    /// </summary>
    private static readonly int[] Phrygian = [0, 1, 3, 5, 7, 8, 10];

    /// <summary>In "Form" a letter stands for the first or second tune; capitals are played by more people.</summary>
    public static readonly Piece[] Pieces =
    [
        new(
            "old-banners", Dorian, 50, 0.62f, 4,
            new Tune("1:2 5:2 | 4 3 4:2 | 5:2 7 8 | 5:4 | 6:2 5 4 | 3:2 4:2 | 5 4 3 2 | 1:4", "1 4 5 5 4 3 5, 1"),
            new Tune("8:2 7:2 | 6 5 6:2 | 5 6 7 5 | 6:4 | 4:2 6:2 | 5 4 3:2 | 2 3 4 7, | 1:4", "1 4 3 4 4 3 7, 1"),
            "aABAbA", PieceColor.Chant),
        new(
            "the-long-road", Dorian, 62, 0.3f, 6,
            new Tune("1:2 3 5:3 | 6:2 5 4:3 | 5:2 4 3:2 2 | 1:6 | 1:2 3 5:3 | 8:2 7 6:2 5 | 4:2 3 2:2 7, | 1:6", "1 4 3 1 1 4 7, 1"),
            new Tune("8:3 7:2 6 | 5:3 6:2 7 | 8:2 7 6:2 5 | 6:3 5:3 | 4:2 5 6:2 5 | 4:3 3:2 2 | 3:2 2 1:2 7, | 1:6", "1 5 4 5 4 7, 5, 1"),
            "aAbBaBA", PieceColor.Lute),
        new(
            "the-ferrymen", Mixolydian, 55, 0.235f, 6,
            new Tune("1 2 3:2 5:2 | 4 3 2:2 1:2 | 2 3 4:2 6:2 | 5:6 | 1 2 3:2 5:2 | 4 3 2:2 4:2 | 3 2 1:2 7,:2 | 1:6", "1 5 4 5 1 4 7, 1"),
            new Tune("5 6 7:2 8:2 | 7 6 5:2 3:2 | 4 5 6:2 4:2 | 5:6 | 5 6 7:2 8:2 | 9 8 7:2 5:2 | 6 5 4:2 2:2 | 1:6", "5 3 4 5 5 7, 4 1"),
            "aABBaAbBA", PieceColor.Dance),
        new(
            "candle-in-the-cloister", Aeolian, 45, 0.78f, 4,
            new Tune("1:2 2 3 | 2:2 1:2 | 3 4 5:2 | 4 3 2:2 | 5:2 6 5 | 4 3 4:2 | 3 2 1 7, | 1:4", "1 7, 3 7, 3 4 5, 1"),
            new Tune("5:2 8:2 | 7 6 5:2 | 6 7 8 6 | 5:4 | 4 5 6 5 | 4 3 2:2 | 3 1 2 7, | 1:4", "1 3 4 5 4 7, 5, 1"),
            "aAbBA", PieceColor.Chant),
        new(
            "lullaby-for-a-small-king", Ionian, 65, 0.52f, 3,
            new Tune("3:2 5 | 3:2 2 | 1:2 2 | 3:3 | 3:2 5 | 6:2 5 | 4 3 2 | 1:3", "1 5, 1 6, 1 4 5, 1"),
            new Tune("5:2 8 | 7 6 5 | 6:2 4 | 5:3 | 5 6 5 | 4 3 4 | 3 2 7, | 1:3", "1 3 4 5 1 4 5, 1"),
            "aaBbAbaA", PieceColor.Harp),
        new(
            "snow-on-the-pass", Phrygian, 64, 0.66f, 4,
            new Tune("1:3 2 | 4:2 3 2 | 1:3 7, | 1:4 | 5:3 4 | 6 5 4:2 | 3 2 4 2 | 1:4", "1 4 7, 1 1 4 7, 1"),
            new Tune("8:2 7 5 | 6:3 5 | 4 5 3 4 | 2:4 | 5:2 4 3 | 4 3 2:2 | 7,:2 2 7, | 1:4", "1 6, 4 7, 3 4 7, 1"),
            "aAbaBA", PieceColor.Flute),
        new(
            "the-three-herons", Mixolydian, 62, 0.215f, 8,
            new Tune(
                "1 1 5 5 6 5 4:2 | 3 3 4 3 2:4 | 1 1 5 5 6 7 8:2 | 7 5 6 4 5:4 | 8 7 6 5 6:2 5:2 | 4 5 6 4 5:4 | 6 5 4 3 4:2 2:2 | 3 2 7, 2 1:4",
                "1 5, 1 5 4 1 4 1"),
            new Tune(
                "5 5 6 5 8:2 5:2 | 6 6 7 6 5:4 | 4 4 5 4 6:2 4:2 | 3 4 2 3 1:4 | 5 5 6 5 9:2 8:2 | 7 8 6 7 5:4 | 4 6 5 3 4:2 2:2 | 1:8", "1 5 4 1 7, 5 4 1"),
            "aABAbBA", PieceColor.Dance),
        new(
            "the-queens-garden", Ionian, 67, 0.31f, 6,
            new Tune("5:2 6 5:2 3 | 4:2 3 2:3 | 1:2 3 5:2 8 | 7:3 5:3 | 6:2 5 4:2 3 | 2:2 4 3:3 | 5:2 4 2:2 7, | 1:6", "1 5, 1 5, 4 1 5, 1"),
            new Tune("8:2 9 8:2 7 | 6:2 7 5:3 | 4:2 6 5:2 3 | 2:6 | 3:2 5 8:2 7 | 6:2 4 5:3 | 3:2 1 2:2 7, | 1:6", "1 4 4 5, 1 4 5, 1"),
            "aAbBaBA", PieceColor.Harp),
    ];
}
