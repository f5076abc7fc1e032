namespace Veyrand.Game.Audio;

/// <summary>How loud a recording is to the ear, in decibels below full scale, as broadcasters measure it (ITU-R BS.1770).</summary>
public static class Loudness
{
    private const int Block = Recording.Rate * 2 / 5;
    private const float Calibration = -0.691f;
    private const float Silence = -70f;
    private const float Quiet = 10f;

    public static float Measure(Recording recording)
    {
        var power = new double[recording.Left.Length / Block];
        foreach (var channel in new[] { recording.Left, recording.Right })
        {
            var heard = HighPass(HighShelf(channel));
            for (var i = 0; i < power.Length * Block; i++)
            {
                power[i / Block] += heard[i] * (double)heard[i] / Block;
            }
        }

        // Rests and a long echo don't make a piece quieter.
        var sounding = Array.FindAll(power, block => ToDecibels(block) > Silence);
        var threshold = sounding.Length == 0 ? Silence : ToDecibels(sounding.Average()) - Quiet;
        return ToDecibels(sounding.Where(block => ToDecibels(block) > threshold).DefaultIfEmpty().Average());
    }

    /// <summary>How high the loudest moment stands when the whole is as loud as wanted; never so high that it would be cut off.</summary>
    public static float GetPeakAt(float loudness, Recording recording) =>
        Math.Min(1f, recording.GetPeak() * MathF.Pow(10f, (loudness - Measure(recording)) / 20f));

    private static float ToDecibels(double power) => Calibration + (10f * MathF.Log10((float)power + 1e-12f));

    /// <summary>The head lifts what is above 1500 Hz by four decibels.</summary>
    private static float[] HighShelf(float[] sound)
    {
        var (a, root) = (MathF.Pow(10f, 4f / 40f), MathF.Pow(10f, 4f / 80f));
        var (sin, cos) = MathF.SinCos(MathF.Tau * 1500f / Recording.Rate);
        var slope = 2f * root * sin / MathF.Sqrt(2f);
        return Filter(
            sound, a * (a + 1f + ((a - 1f) * cos) + slope), -2f * a * (a - 1f + ((a + 1f) * cos)), a * (a + 1f + ((a - 1f) * cos) - slope),
            a + 1f - ((a - 1f) * cos) + slope, 2f * (a - 1f - ((a + 1f) * cos)), a + 1f - ((a - 1f) * cos) - slope);
    }

    /// <summary>The ear hardly hears what is below 38 Hz.</summary>
    private static float[] HighPass(float[] sound)
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * 38f / Recording.Rate);
        return Filter(sound, (1f + cos) / 2f, -1f - cos, (1f + cos) / 2f, 1f + sin, -2f * cos, 1f - sin);
    }

    private static float[] Filter(float[] sound, double b0, double b1, double b2, double a0, double a1, double a2)
    {
        var result = new float[sound.Length];
        var (x1, x2, y1, y2) = (0.0, 0.0, 0.0, 0.0);
        for (var i = 0; i < sound.Length; i++)
        {
            var y = ((b0 * sound[i]) + (b1 * x1) + (b2 * x2) - (a1 * y1) - (a2 * y2)) / a0;
            (x2, x1, y2, y1) = (x1, sound[i], y1, y);
            result[i] = (float)y;
        }

        return result;
    }
}
