/*
 * Turns a Piece into a finished Recording. Play builds a player for one use; PlayAll walks the
 * letters of Form, and PlayPart lays down a tune's notes through PlayNote and its bars through
 * Accompany. Everything is added to one shared recording at absolute seconds, and only after the
 * last sound do hall, softening and fade run over the whole. All chance comes from one dice, so a
 * draw added, dropped or moved changes the sounds after it.
 */
namespace Veyrand.Game.Audio;

/// <summary>Plays a piece: who carries the tune, who answers and who keeps the beat.</summary>
public sealed class Musicians
{
    private readonly Piece piece;
    private readonly Random dice;
    private readonly Recording recording;

    private Musicians(Piece piece)
    {
        this.piece = piece;
        // Seeding from the piece makes each rendering of it come out the same.
        dice = new Random(piece.Keynote * 31 + piece.BeatsPerBar);
        // TuneSeconds reads piece, so piece must be set first. The 7 s cover one second of lead-in
        // and six of tail.
        recording = new Recording(piece.Form.Length * TuneSeconds + 7f);
    }

    private float BarSeconds => piece.Beat * piece.BeatsPerBar;

    /// <summary>
    /// Both tunes are timed by the first one's bars; PlayAll steps by this after the second too, so
    /// they need equally many.
    /// </summary>
    private float TuneSeconds => BarSeconds * piece.First.ReadBass().Length;

    public static Recording Play(Piece piece)
    {
        var musicians = new Musicians(piece);
        musicians.PlayAll();
        return musicians.recording;
    }

    private void PlayAll()
    {
        var start = 1f;
        for (var part = 0; part < piece.Form.Length; part++)
        {
            var letter = piece.Form[part];
            // The letter "a" picks the first tune and any other letter the second; a capital asks
            // for the full setting. "aB" plays the first tune sparsely, then the second in full.
            PlayPart(char.ToLowerInvariant(letter) == 'a' ? piece.First : piece.Second, start, char.IsUpper(letter), part);
            start += TuneSeconds;
        }

        if (piece.Color is PieceColor.Dance or PieceColor.Flute or PieceColor.Chant)
        {
            var keynote = Pitch(0, -1);
            var quiet = piece.Color == PieceColor.Dance ? 0.05f : 0.035f;
            recording.Add(Instruments.Drone(keynote, start + 1f), 0f, quiet, -0.2f);
            recording.Add(Instruments.Drone(keynote * 1.5f, start + 1f), 0f, quiet * 0.55f, 0.2f);
        }

        // The echo works on what is already there, and the fade comes last so that it takes the
        // echo down as well.
        Hall.Ring(recording, piece.Color == PieceColor.Chant ? 0.55f : 0.3f, piece.Color == PieceColor.Chant ? 0.87f : 0.8f);
        recording.Soften();
        recording.FadeOut(4f);
    }

    private void PlayPart(Tune tune, float start, bool isFull, int part)
    {
        var at = start;
        foreach (var (degree, beats) in tune.Read())
        {
            if (degree is { } note)
            {
                // A note within 10 ms after a bar line counts as the bar's first; the slack
                // absorbs rounding in the summed beats.
                PlayNote(note, at, beats * piece.Beat, isFull, part, (at - start) % BarSeconds < 0.01f);
            }

            at += beats * piece.Beat;
        }

        var bass = tune.ReadBass();
        for (var bar = 0; bar < bass.Length; bar++)
        {
            Accompany(bass[bar], start + bar * BarSeconds, isFull);
        }
    }

    private void PlayNote(int note, float at, float seconds, bool isFull, int part, bool isFirst)
    {
        var volume = (isFirst ? 1.08f : 0.92f) + dice.NextSingle() * 0.12f;
        var early = (dice.NextSingle() - 0.5f) * 0.022f;
        switch (piece.Color)
        {
            case PieceColor.Chant:
                recording.Add(Instruments.Voices(Pitch(note, 0), seconds, dice), at, 0.3f * volume, -0.15f);
                if (isFull)
                {
                    // The 3 counts scale degrees, not semitones, so the second voice stays in the
                    // mode.
                    recording.Add(Instruments.Voices(Pitch(note - 3, 0), seconds, dice), at, 0.2f * volume, 0.3f);
                    recording.Add(Instruments.Flute(Pitch(note, 1), seconds, dice), at + early, 0.045f * volume, 0.45f);
                }

                break;
            case PieceColor.Flute:
                recording.Add(Instruments.Flute(Pitch(note, 0), seconds * 0.97f, dice), at + early, 0.15f * volume, 0.2f);
                if (isFull)
                {
                    recording.Add(Instruments.Flute(Pitch(note - 2, 0), seconds * 0.95f, dice), at + 0.02f, 0.07f * volume, -0.4f);
                }

                break;
            default:
                var bright = piece.Color == PieceColor.Harp ? 0.42f : 0.62f;
                recording.Add(Instruments.Pluck(Pitch(note, 0), Math.Max(seconds * 1.8f, 1.1f), bright, dice), at + early, 0.52f * volume, -0.25f);
                if (isFull && part > 1)
                {
                    recording.Add(Instruments.Flute(Pitch(note, piece.Keynote > 60 ? 0 : 1), seconds * 0.94f, dice), at, 0.075f * volume, 0.35f);
                }

                // Now and then a quick note from above leads into a long one.
                if (seconds > piece.Beat * 1.9f && dice.Next(4) == 0)
                {
                    recording.Add(Instruments.Pluck(Pitch(note + 1, 0), 0.3f, bright, dice), at - 0.07f, 0.24f, -0.25f);
                }

                break;
        }
    }

    private void Accompany(int bass, float at, bool isFull)
    {
        var octave = piece.Keynote > 56 ? -1 : 0;
        var isSlow = piece.Color is PieceColor.Chant;
        var steps = piece.BeatsPerBar switch { 6 => 3, 8 => 4, 3 => 3, _ => isSlow ? 2 : 4 };
        int[] pattern = [0, 4, 7, 4, 9, 7];
        for (var step = 0; step < steps; step++)
        {
            // Sparse parts keep only the bass note on step 0, except for the harp.
            if (!isFull && step > 0 && piece.Color != PieceColor.Harp)
            {
                continue;
            }

            // Spreads the steps evenly, then loosens them: a 2.4 s bar in four steps is plucked
            // every 0.6 s, each up to 7.5 ms off.
            var when = at + step * BarSeconds / steps + (dice.NextSingle() - 0.5f) * 0.015f;
            recording.Add(Instruments.Pluck(Pitch(bass + pattern[step], octave), 2.2f, 0.34f, dice), when, step == 0 ? 0.4f : 0.22f, 0.3f);
        }

        if (piece.Color == PieceColor.Dance)
        {
            Beat(at, isFull);
        }
        else if (piece.Name == "old-banners" && isFull)
        {
            recording.Add(Instruments.Drum(62f, dice), at, 0.42f);
            recording.Add(Instruments.Drum(84f, dice), at + BarSeconds * 0.75f, 0.2f);
        }
    }

    private void Beat(float at, bool isFull)
    {
        var beat = BarSeconds / piece.BeatsPerBar;
        recording.Add(Instruments.Drum(74f, dice), at, 0.42f, 0.1f);
        recording.Add(Instruments.Drum(118f, dice), at + beat * (piece.BeatsPerBar == 6 ? 4 : 4), 0.24f, 0.1f);
        if (isFull)
        {
            recording.Add(Instruments.Drum(132f, dice), at + beat * 2f, 0.12f, 0.1f);
            recording.Add(Instruments.Jingle(0.25f, dice), at + beat * (piece.BeatsPerBar - 1), 0.1f, -0.5f);
            recording.Add(Instruments.Jingle(0.25f, dice), at + beat * 4f, 0.14f, -0.5f);
        }
    }

    private float Pitch(int degree, int octave)
    {
        // Rounding down keeps notes below the keynote in range: degree -1 gives turn -1 and index
        // 6, the seventh note of the mode an octave lower. Dividing whole numbers would give turn
        // 0 and index -1.
        var turns = (int)Math.Floor(degree / 7f);
        var key = piece.Keynote + piece.Mode[degree - turns * 7] + (turns + octave) * 12;
        // Key 69 is 440 Hz, and 12 keys more double the frequency.
        return 440f * MathF.Pow(2f, (key - 69) / 12f);
    }
}
