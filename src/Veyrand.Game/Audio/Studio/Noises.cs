/*
 * Builds a short recording for a numbered name. Make splits off the number, finds the maker in
 * Kinds and hands it a freshly seeded dice, so a name gives the same sound each time; the number
 * changes the seed and, for many kinds, also pitch, length or count. The makers here lay their own
 * waves or those of Instruments into a new Recording. Where the hall is used, it comes after the
 * last Add, and FadeOut follows it so that the echo doesn't break off.
 */
namespace Veyrand.Game.Audio;

/// <summary>The small sounds of the interface: wood, paper, coins and bells.</summary>
public static class Noises
{
    private const int Rate = Recording.Rate;

    private static readonly Dictionary<string, Func<Random, int, Recording>> Kinds = new(StringComparer.Ordinal)
    {
        ["click"] = (dice, number) => Knock(dice, 320f + number * 55f, 0.09f),
        ["soft-click"] = (dice, number) => Paper(dice, 0.14f + number * 0.02f, 0.5f),
        ["primary"] = Seal,
        ["coins"] = Coins,
        ["page"] = (dice, number) => Paper(dice, 0.5f + number * 0.06f, 1f),
        ["bell"] = (_, number) => Ring(196f + number * 33f),
        ["horn"] = (_, number) => Horn(number),
        ["swords"] = (dice, _) => Swords(dice),
        ["hammer"] = Hammer,
        ["arrow"] = (dice, _) => Arrow(dice),
        ["dice"] = (dice, number) => Dice(dice, 5 + number),
        ["dice-cup"] = (dice, _) => DiceCup(dice),
        ["splash"] = (dice, number) => Paper(dice, 0.8f + (number * 0.1f), 1f),
        ["cheer"] = (dice, number) => Cheer(dice, 1.6f + (number * 0.3f)),
        ["bird"] = (dice, _) => Ambience.Bird(dice),
        ["cuckoo"] = (dice, _) => Ambience.Cuckoo(dice),
        ["owl"] = (dice, _) => Ambience.Owl(dice),
        ["drip"] = (dice, _) => Ambience.Drip(dice),
        ["wind"] = (dice, _) => Ambience.Wind(dice),
        ["fire"] = (dice, _) => Ambience.Fire(dice),
        ["battlefield"] = (dice, _) => Ambience.Battlefield(dice),
        ["mugs"] = (dice, _) => Ambience.Mugs(dice),
    };

    /// <summary>The sound of a name such as "coins-2", or null for another name.</summary>
    public static Recording Make(string name)
    {
        // The last hyphen is the cut because kinds such as "soft-click" hold one themselves.
        // "coins-2" becomes "coins" and 2, with the seed 2 * 97 + 7 = 201.
        var cut = name.LastIndexOf('-');
        // A name without a hyphen or with nothing before it, a number that doesn't parse or
        // overflows, and an unknown kind all give null.
        return cut > 0 && int.TryParse(name[(cut + 1)..], out var number) && Kinds.TryGetValue(name[..cut], out var make)
            ? make(new Random(number * 97 + name.Length), number)
            : null;
    }

    private static Recording Knock(Random dice, float pitch, float seconds)
    {
        var recording = new Recording(0.22f);
        var knock = new float[(int)(0.2f * Rate)];
        for (var i = 0; i < knock.Length; i++)
        {
            var time = i / (float)Rate;
            // The overtone at 2.76 times the pitch is no whole multiple, so the ear hears a knock
            // more than a note. The tone falls to about 0.0025 of its start after the given
            // seconds; the noise is gone within some 10 ms and marks the contact.
            knock[i] = (MathF.Sin(time * pitch * 2f * MathF.PI) + 0.5f * MathF.Sin(time * pitch * 2.76f * 2f * MathF.PI)) * MathF.Exp(-time / seconds * 6f)
                + (dice.NextSingle() - 0.5f) * MathF.Exp(-time * 420f);
        }

        recording.Add(knock, 0f, 0.8f);
        return recording;
    }

    private static Recording DiceCup(Random dice)
    {
        var recording = new Recording(0.4f);
        // Gaps of 20 to 50 ms make an uneven rattle. Each drum sound lasts 0.55 s but is cut at
        // the recording's 0.4 s, so the FadeOut below hides the break.
        for (var time = 0f; time < 0.25f; time += 0.02f + (dice.NextSingle() * 0.03f))
        {
            recording.Add(Instruments.Drum(520f + (dice.NextSingle() * 300f), dice), time, 0.14f, 0f);
        }

        recording.FadeOut(0.12f);
        return recording;
    }

    private static Recording Dice(Random dice, int knocks)
    {
        var recording = new Recording(1.1f);
        var time = 0f;
        for (var i = 0; i < knocks; i++)
        {
            // Each knock is softer by 0.03: "dice-2" gives seven, from 0.4 down to 0.22, as a die
            // loses force.
            recording.Add(Instruments.Drum(330f + (dice.NextSingle() * 260f), dice), time, 0.4f - (i * 0.03f), (dice.NextSingle() * 0.6f) - 0.3f);
            time += 0.06f + (dice.NextSingle() * 0.08f);
        }

        recording.FadeOut(0.2f);
        return recording;
    }

    private static Recording Paper(Random dice, float seconds, float grain)
    {
        var recording = new Recording(seconds + 0.05f);
        var sound = new float[(int)(seconds * Rate)];
        var low = 0f;
        var crackle = 0f;
        for (var i = 0; i < sound.Length; i++)
        {
            var place = i / (float)sound.Length;
            var noise = dice.NextSingle() * 2f - 1f;
            low += (noise - low) * 0.18f;
            // On average every 28 ms a crackle leaps to grain, then halves within some 46 samples.
            crackle = dice.Next(900) == 0 ? grain : crackle * 0.985f;
            sound[i] = (noise - low) * MathF.Pow(MathF.Sin(place * MathF.PI), 1.6f) * (0.25f + crackle);
        }

        recording.Add(sound, 0f, 0.7f, 0.1f);
        return recording;
    }

    private static Recording Seal(Random dice, int number)
    {
        var recording = new Recording(1.1f);
        recording.Add(Instruments.Drum(96f, dice), 0f, 0.6f);
        // The two strings, a fifth apart, enter 15 and 70 ms after the thump, so they are heard
        // one by one.
        recording.Add(Instruments.Pluck(392f + number * 49f, 1f, 0.6f, dice), 0.015f, 0.5f);
        recording.Add(Instruments.Pluck((392f + number * 49f) * 1.5f, 1f, 0.6f, dice), 0.07f, 0.35f, 0.2f);
        Hall.Ring(recording, 0.18f, 0.6f);
        recording.FadeOut(0.3f);
        return recording;
    }

    private static Recording Coins(Random dice, int number)
    {
        var recording = new Recording(0.8f);
        // With number 2, six jingles start about 55 ms apart, each up to 30 ms late, so that the
        // coins don't fall in step.
        for (var i = 0; i < 4 + number; i++)
        {
            recording.Add(
                Instruments.Jingle(0.35f, dice), i * 0.055f + dice.NextSingle() * 0.03f, 0.4f + dice.NextSingle() * 0.3f, dice.NextSingle() * 0.8f - 0.4f);
        }

        return recording;
    }

    private static Recording Ring(float pitch)
    {
        var recording = new Recording(4f);
        recording.Add(Instruments.Bell(pitch, 3.6f), 0f, 0.5f);
        Hall.Ring(recording, 0.3f, 0.8f);
        recording.FadeOut(0.8f);
        return recording;
    }

    private static Recording Horn(int number)
    {
        var recording = new Recording(3f);
        var low = 147f + number * 12f;
        foreach (var (pitch, start, seconds) in new[] { (low, 0f, 0.5f), (low * 1.5f, 0.5f, 1.3f) })
        {
            var sound = new float[(int)(seconds * Rate)];
            for (var i = 0; i < sound.Length; i++)
            {
                var time = i / (float)Rate;
                // Opens over 90 ms and closes over the last 120 ms, so neither end of the note
                // clicks.
                var open = Math.Min(1f, time / 0.09f) * Math.Min(1f, (seconds - time) / 0.12f);
                for (var harmonic = 1; harmonic <= 8; harmonic++)
                {
                    // Louder is also brighter: fully open, each overtone has 0.72 of the one
                    // before it, and nearly shut only 0.42.
                    sound[i] += open * MathF.Pow(0.42f + 0.3f * open, harmonic - 1) * MathF.Sin(time * pitch * harmonic * 2f * MathF.PI);
                }
            }

            recording.Add(sound, start, 0.3f);
        }

        Hall.Ring(recording, 0.45f, 0.85f);
        recording.FadeOut(0.8f);
        return recording;
    }

    private static Recording Swords(Random dice)
    {
        var recording = new Recording(1.4f);
        for (var i = 0; i < 2; i++)
        {
            // The two strikes are 0.23 s apart and cross the room: i = 0 stands at -0.3 and i = 1
            // at 0.3.
            recording.Add(Instruments.Bell(2100f + dice.NextSingle() * 900f, 0.9f), i * 0.23f, 0.35f, i * 0.6f - 0.3f);
            recording.Add(Instruments.Jingle(0.3f, dice), i * 0.23f, 0.7f, i * 0.6f - 0.3f);
        }

        Hall.Ring(recording, 0.2f, 0.7f);
        recording.FadeOut(0.3f);
        return recording;
    }

    /// <summary>A blow on hot iron, and the hammer's small hop on the anvil after it.</summary>
    private static Recording Hammer(Random dice, int number)
    {
        var recording = new Recording(1.2f);
        var pitch = 1180f + (number * 90f);
        recording.Add(Instruments.Drum(150f, dice), 0f, 0.5f);
        recording.Add(Instruments.Bell(pitch, 0.5f), 0f, 0.45f);
        recording.Add(Instruments.Bell(pitch * 1.5f, 0.25f), 0.17f, 0.12f, 0.1f);
        Hall.Ring(recording, 0.15f, 0.6f);
        recording.FadeOut(0.3f);
        return recording;
    }

    private static Recording Arrow(Random dice)
    {
        var recording = new Recording(0.7f);
        var flight = new float[(int)(0.3f * Rate)];
        var low = 0f;
        for (var i = 0; i < flight.Length; i++)
        {
            var noise = (dice.NextSingle() * 2f) - 1f;
            low += (noise - low) * 0.35f;
            flight[i] = (noise - low) * MathF.Pow(MathF.Sin(i / (float)flight.Length * MathF.PI), 2f);
        }

        recording.Add(flight, 0f, 0.35f, -0.2f);
        // The hit comes at 0.28 s, just before the 0.3 s flight ends, so there is no gap between
        // them.
        recording.Add(Instruments.Drum(150f, dice), 0.28f, 0.5f, 0.2f);
        recording.FadeOut(0.1f);
        return recording;
    }

    // Many throats at once: noise through the openings of an "ah", swelling and breaking off raggedly.
    private static Recording Cheer(Random dice, float seconds)
    {
        var recording = new Recording(seconds + 0.4f);
        for (var crowd = 0; crowd < 5; crowd++)
        {
            var sound = new float[(int)(seconds * Rate)];
            var (pitch, flutter) = (620f + (dice.NextSingle() * 420f), 3f + (dice.NextSingle() * 5f));
            var (one, two) = (0f, 0f);
            // Feedback for a filter that rings at pitch. The 0.992 sets how long: nearer to 1 the
            // ring is longer and purer, and at 1 it wouldn't die away.
            var ring = 2f * 0.992f * MathF.Cos(2f * MathF.PI * pitch / Rate);
            for (var i = 0; i < sound.Length; i++)
            {
                var time = i / (float)Rate;
                var next = (((dice.NextSingle() * 2f) - 1f) * 0.02f) + (ring * one) - (0.992f * 0.992f * two);
                (two, one) = (one, next);
                // Time stays below seconds, so the sine isn't negative; a negative base with the
                // power 0.7 would give NaN.
                sound[i] = next * MathF.Pow(MathF.Sin(time / seconds * MathF.PI), 0.7f) * (0.7f + (0.3f * MathF.Sin(time * flutter * 2f * MathF.PI)));
            }

            // The five crowds stand at -1, -0.5, 0, 0.5 and 1 and start up to 0.2 s late, which
            // makes the edges ragged.
            recording.Add(sound, dice.NextSingle() * 0.2f, 0.5f, (crowd / 2f) - 1f);
        }

        Hall.Ring(recording, 0.2f, 0.6f);
        recording.FadeOut(0.4f);
        return recording;
    }
}
