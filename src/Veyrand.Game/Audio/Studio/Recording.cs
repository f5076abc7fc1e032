/*
 * Holds two equally long channels that start silent. Sounds are added into them, and softening and
 * fading then change them in place. Save scales by the peak only while writing, so samples may
 * pass 1 before that.
 */
using System.Text;
using Veyrand.Core.Platform;

namespace Veyrand.Game.Audio;

/// <summary>A stereo recording while it is being made.</summary>
public sealed class Recording(float seconds)
{
    public const int Rate = 32000;

    public float[] Left { get; } = new float[(int)(seconds * Rate)];

    public float[] Right { get; } = new float[(int)(seconds * Rate)];

    /// <summary>Lays a sound over what is there; -1 is left, 1 is right.</summary>
    public void Add(float[] sound, float start, float volume, float side = 0f)
    {
        // A start before zero is moved to zero; whatever passes the end is cut off.
        var first = Math.Max(0, (int)(start * Rate));
        // The squares of both gains add up to volume squared, so a sound is equally strong
        // wherever it stands: side 0 gives each channel 0.707 of it. Beyond -1 or 1 a root would
        // be NaN.
        var left = volume * MathF.Sqrt(0.5f * (1f - side));
        var right = volume * MathF.Sqrt(0.5f * (1f + side));
        for (var i = 0; i < sound.Length && first + i < Left.Length; i++)
        {
            Left[first + i] += sound[i] * left;
            Right[first + i] += sound[i] * right;
        }
    }

    /// <summary>Takes out what is too low to be heard, and the sharpest edge.</summary>
    public void Soften()
    {
        foreach (var channel in new[] { Left, Right })
        {
            var low = 0f;
            var soft = 0f;
            for (var i = 0; i < channel.Length; i++)
            {
                // Follows only what moves slower than about 30 Hz, which the next step takes away.
                low += (channel[i] - low) * 0.006f;
                soft += (channel[i] - low - soft) * 0.72f;
                channel[i] = soft;
            }
        }
    }

    public void FadeOut(float seconds)
    {
        var length = Math.Min(Left.Length, (int)(seconds * Rate));
        for (var i = 0; i < length; i++)
        {
            var level = i / (float)length;
            Left[^(i + 1)] *= level;
            Right[^(i + 1)] *= level;
        }
    }

    public float GetPeak()
    {
        // The floor keeps Save from dividing by zero on silence.
        var loudest = 1e-6f;
        for (var i = 0; i < Left.Length; i++)
        {
            loudest = Math.Max(loudest, Math.Max(Math.Abs(Left[i]), Math.Abs(Right[i])));
        }

        return loudest;
    }

    /// <summary>Writes a 16-bit WAV file whose loudest moment reaches the given level.</summary>
    public void Save(string file, float level)
    {
        // Level 1 puts the peak at 32767; more would overflow the casts to short.
        var scale = level * short.MaxValue / GetPeak();
        using var writer = new BinaryWriter(File.Create(file), Encoding.ASCII);
        WaveFile.WriteHeader(writer, channels: 2, Rate, Left.Length);
        for (var i = 0; i < Left.Length; i++)
        {
            writer.Write((short)(Left[i] * scale));
            writer.Write((short)(Right[i] * scale));
        }
    }
}
