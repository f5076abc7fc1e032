/*
 * Blends and brightens colours in floats without clamping, so that rounding and limiting happen
 * once, in ToPixel.
 */
namespace Veyrand.Game.Map;

/// <summary>A colour that is still being mixed, each part from 0 to 255.</summary>
public readonly record struct Tint(float R, float G, float B)
{
    public static Tint Mix(Tint from, Tint to, float share) =>
        new(from.R + ((to.R - from.R) * share), from.G + ((to.G - from.G) * share), from.B + ((to.B - from.B) * share));

    /// <summary>
    /// Eases from 0 to 1 between two differing bounds: a quarter of the way gives 0.0625 * 2.5,
    /// about 0.16.
    /// </summary>
    public static float Ramp(float from, float to, float value)
    {
        var t = Math.Clamp((value - from) / (to - from), 0f, 1f);
        return t * t * (3f - (2f * t));
    }

    public Tint Lit(float light) => new(R * light, G * light, B * light);

    public uint ToPixel() => Part(R) | (Part(G) << 8) | (Part(B) << 16) | 0xFF000000u;

    private static uint Part(float value) => (uint)Math.Clamp((int)(value + 0.5f), 0, 255);
}
