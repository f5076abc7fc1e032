/*
 * Synthesizes notes as mono samples at the recording's rate, a new array for each call. Each
 * instrument sizes its array, fills it sample by sample from sines, noise or a delay line, and
 * ends in Release, which fades the tail so that the sound doesn't stop with a click. Nothing is
 * kept between calls but the state of the caller's dice, so the order of calls sharing one dice
 * decides how each of them sounds.
 */
namespace Veyrand.Game.Audio;

/// <summary>The players: each answers the sound of one note.</summary>
public static class Instruments
{
    private const int Rate = Recording.Rate;
    private const float Softness = 0.4f;

    /// <summary>A gut string, plucked: a lute for short notes, a harp for long ones.</summary>
    public static float[] Pluck(float pitch, float seconds, float brightness, Random dice)
    {
        var sound = new float[(int)(seconds * Rate)];
        var period = Rate / pitch;
        // The spare samples keep the oldest value still needed from being overwritten before it is
        // read: at 440 Hz the delay is 72.3 samples and the line holds 76.
        var line = new float[(int)period + 4];
        var smooth = 0f;
        for (var i = 0; i < line.Length; i++)
        {
            smooth += ((dice.NextSingle() * 2f - 1f) - smooth) * brightness;
            line[i] = smooth;
        }

        // Plucking away from the end takes out the harmonics that would have a knot there.
        var point = Math.Max(1, line.Length / 7);
        // Running backwards subtracts values not yet changed; forwards, each step would feed on
        // the one before.
        for (var i = line.Length - 1; i >= point; i--)
        {
            line[i] -= line[i - point] * 0.9f;
        }

        // The loop's smoothing doesn't weaken a constant offset, so it would linger under the
        // note.
        var middle = line.Average();
        for (var i = 0; i < line.Length; i++)
        {
            line[i] -= middle;
        }

        // The string's length is that of the tone, less the delay of its own damping.
        var delay = period - Softness;
        // Each round trip multiplies by this, so the level falls to a thousandth after the clamped
        // number of seconds: at 260 Hz that is 4.2 s, or 1092 trips at about 0.9937.
        var damping = MathF.Pow(0.001f, 1f / (pitch * Math.Clamp(5.2f - pitch / 260f, 1.4f, 4.6f)));
        var last = 0f;
        for (var i = 0; i < sound.Length; i++)
        {
            var from = i - delay + line.Length;
            var whole = (int)from;
            // Reads between two samples, as the delay is seldom whole; rounding it would put high
            // notes out of tune.
            var value = line[whole % line.Length] * (1f - (from - whole)) + line[(whole + 1) % line.Length] * (from - whole);
            line[i % line.Length] = (value * (1f - Softness) + last * Softness) * damping;
            last = value;
            sound[i] = value * Math.Min(1f, i / 60f);
        }

        return Release(sound, 0.05f);
    }

    /// <summary>A wooden flute with breath in it.</summary>
    public static float[] Flute(float pitch, float seconds, Random dice)
    {
        // The added 0.12 s is what Release fades, so the note itself keeps its full length.
        var sound = new float[(int)((seconds + 0.12f) * Rate)];
        var phase = 0f;
        var breath = 0f;
        for (var i = 0; i < sound.Length; i++)
        {
            var time = i / (float)Rate;
            var vibrato = 1f + 0.0045f * MathF.Sin(time * 2f * MathF.PI * 4.7f) * Math.Clamp((time - 0.25f) * 3f, 0f, 1f);
            // Adding up the phase lets the vibrato bend the pitch without a jump in the wave.
            phase += pitch * vibrato / Rate;
            breath += ((dice.NextSingle() * 2f - 1f) - breath) * 0.35f;
            var angle = phase * 2f * MathF.PI;
            var tone = MathF.Sin(angle) + 0.22f * MathF.Sin(angle * 2f) + 0.09f * MathF.Sin(angle * 3f) + breath * 0.055f;
            sound[i] = tone * Math.Min(1f, time / 0.07f) * (0.86f + 0.14f * MathF.Exp(-time * 3f));
        }

        return Release(sound, 0.12f);
    }

    /// <summary>Low voices on one vowel.</summary>
    public static float[] Voices(float pitch, float seconds, Random dice)
    {
        var sound = new float[(int)((seconds + 0.5f) * Rate)];
        for (var voice = 0; voice < 4; voice++)
        {
            // Each voice is up to 0.4 percent off the pitch, so the four drift against each other
            // like a choir.
            var own = pitch * (1f + (dice.NextSingle() - 0.5f) * 0.008f);
            var start = dice.NextSingle();
            for (var harmonic = 1; harmonic <= 9; harmonic++)
            {
                var frequency = own * harmonic;
                // Loudness follows the frequency, not just the harmonic's number: overtones near
                // 420 and 900 Hz stand out at any pitch, which makes the vowel.
                var vowel = MathF.Exp(-MathF.Pow((frequency - 420f) / 260f, 2f)) + 0.3f * MathF.Exp(-MathF.Pow((frequency - 900f) / 240f, 2f)) +
                    0.06f / harmonic;
                for (var i = 0; i < sound.Length; i++)
                {
                    var time = i / (float)Rate;
                    sound[i] += vowel * 0.25f * MathF.Sin(
                        (time * frequency + start * harmonic) * 2f * MathF.PI +
                            0.5f * MathF.Sin(time * 2f * MathF.PI * (4.2f + voice * 0.3f)) * harmonic * 0.12f);
                }
            }
        }

        for (var i = 0; i < sound.Length; i++)
        {
            sound[i] *= Math.Min(1f, i / (0.35f * Rate));
        }

        return Release(sound, 0.5f);
    }

    /// <summary>A wheel on a string: the drone under a dance.</summary>
    public static float[] Drone(float pitch, float seconds)
    {
        var sound = new float[(int)(seconds * Rate)];
        for (var harmonic = 1; harmonic <= 10; harmonic++)
        {
            var weight = MathF.Exp(-harmonic * 0.42f);
            for (var i = 0; i < sound.Length; i++)
            {
                var time = i / (float)Rate;
                var wheel = 1f + 0.16f * MathF.Sin(time * 2f * MathF.PI * 0.31f + harmonic) + 0.05f * MathF.Sin(time * 2f * MathF.PI * 3.1f);
                sound[i] += weight * wheel * MathF.Sin(time * pitch * harmonic * 2f * MathF.PI * (1f + 0.0006f * harmonic));
            }
        }

        var fade = Math.Min(sound.Length / 2, 2 * Rate);
        for (var i = 0; i < fade; i++)
        {
            sound[i] *= i / (float)fade;
        }

        return Release(sound, 2f);
    }

    /// <summary>A hand on a frame drum; lower is nearer to its middle.</summary>
    public static float[] Drum(float pitch, Random dice)
    {
        var sound = new float[(int)(0.55f * Rate)];
        var phase = 0f;
        var slap = 0f;
        for (var i = 0; i < sound.Length; i++)
        {
            var time = i / (float)Rate;
            // Starts 1.7 times higher and drops within about a tenth of a second, as a struck skin
            // does.
            phase += pitch * (1f + 0.7f * MathF.Exp(-time * 38f)) / Rate;
            slap += ((dice.NextSingle() * 2f - 1f) - slap) * 0.3f;
            sound[i] = MathF.Sin(phase * 2f * MathF.PI) * MathF.Exp(-time * 9f) + slap * 0.7f * MathF.Exp(-time * 70f);
        }

        return Release(sound, 0.05f);
    }

    /// <summary>Little discs that ring together.</summary>
    public static float[] Jingle(float seconds, Random dice)
    {
        var sound = new float[(int)(seconds * Rate)];
        for (var disc = 0; disc < 7; disc++)
        {
            var pitch = 3200f + dice.NextSingle() * 5200f;
            var delay = dice.NextSingle() * 0.03f;
            for (var i = (int)(delay * Rate); i < sound.Length; i++)
            {
                // Counting from the disc's own delay starts its sine near zero and its decay at
                // full strength.
                var time = i / (float)Rate - delay;
                sound[i] += 0.2f * MathF.Sin(time * pitch * 2f * MathF.PI) * MathF.Exp(-time * (14f + disc * 3f));
            }
        }

        return Release(sound, 0.02f);
    }

    /// <summary>A bell, small or large.</summary>
    public static float[] Bell(float pitch, float seconds)
    {
        (float Ratio, float Weight, float Decay)[] partials =
        [
            (0.5f, 0.5f, 0.6f), (1f, 1f, 1f), (1.19f, 0.5f, 1.5f), (1.5f, 0.35f, 1.8f), (2f, 0.55f, 2f), (2.74f, 0.25f, 3.4f), (3.76f, 0.15f, 4.6f),
        ];
        var sound = new float[(int)(seconds * Rate)];
        foreach (var (ratio, weight, decay) in partials)
        {
            for (var i = 0; i < sound.Length; i++)
            {
                var time = i / (float)Rate;
                // Dividing by seconds stretches the decay to the length: before Release, the main
                // partial ends near 0.046 of its start, however long the bell.
                sound[i] += weight * MathF.Sin(time * pitch * ratio * 2f * MathF.PI) * MathF.Exp(-time * decay * 2.2f / seconds * 1.4f);
            }
        }

        return Release(sound, 0.1f);
    }

    /// <summary>
    /// Fades the end in place and returns the same array; the last sample becomes 0. A sound
    /// shorter than the fade is ramped over its whole length.
    /// </summary>
    private static float[] Release(float[] sound, float seconds)
    {
        var length = Math.Min(sound.Length, (int)(seconds * Rate));
        for (var i = 0; i < length; i++)
        {
            sound[^(i + 1)] *= i / (float)length;
        }

        return sound;
    }
}
