/*
 * Adds echo to a recording in place: eight looping delays run side by side, four scattering delays
 * then blur their sum, and the result is mixed back into the dry sound.
 */
namespace Veyrand.Game.Audio;

/// <summary>The stone walls around the players.</summary>
public static class Hall
{
    private static readonly int[] Echoes = [1116, 1188, 1277, 1356, 1422, 1491, 1557, 1617];
    private static readonly int[] Scatterers = [556, 441, 341, 225];

    public static void Ring(Recording recording, float share, float length)
    {
        Ring(recording.Left, share, length, 0);
        // The right side's longer delays keep the two echoes apart: the first is 1322 samples
        // there, against 1295 on the left.
        Ring(recording.Right, share, length, 23);
    }

    private static void Ring(float[] sound, float share, float length, int spread)
    {
        var wet = new float[sound.Length];
        foreach (var echo in Echoes)
        {
            var line = new float[(int)((echo + spread) * Recording.Rate / 44100f * 1.6f)];
            var soft = 0f;
            for (int i = 0, at = 0; i < sound.Length; i++, at = at + 1 == line.Length ? 0 : at + 1)
            {
                var back = line[at];
                wet[i] += back;
                // Each pass round the delay loses treble and is scaled by length, which must stay
                // below 1 or the echo grows instead of dying.
                soft = back * 0.62f + soft * 0.38f;
                line[at] = sound[i] * 0.05f + soft * length;
            }
        }

        foreach (var scatterer in Scatterers)
        {
            var line = new float[(int)((scatterer + spread) * Recording.Rate / 44100f)];
            for (int i = 0, at = 0; i < wet.Length; i++, at = at + 1 == line.Length ? 0 : at + 1)
            {
                var back = line[at];
                line[at] = wet[i] + back * 0.5f;
                wet[i] = back - wet[i] * 0.5f;
            }
        }

        for (var i = 0; i < sound.Length; i++)
        {
            sound[i] = sound[i] * (1f - share * 0.4f) + wet[i] * share;
        }
    }
}
