/*
 * Derives noise from coordinates and a seed alone, with no stored state, so equal arguments give
 * equal results. Hash scrambles a lattice point, Slope turns that into a gradient, Value blends
 * the four gradients around a place, and Fractal and Ridged add up several octaves of Value.
 * Changing a constant here changes the outlines and catalogues of generated maps.
 */
namespace Veyrand.Core.Realm;

/// <summary>Smooth repeatable noise for everything that should look grown and not drawn with a ruler.</summary>
public static class MapNoise
{
    /// <summary>Several octaves together, roughly from -1 to 1.</summary>
    public static float Fractal(float x, float y, int octaves, int seed)
    {
        var sum = 0f;
        var height = 1f;
        var total = 0f;
        for (var i = 0; i < octaves; i++)
        {
            // Each octave has its own seed, so the layers don't repeat one another.
            sum += height * Value(x, y, seed + (i * 101));
            total += height;
            height *= 0.5f;
            (x, y) = ((x * 1.62f) + (y * 1.18f) + 17.3f, (y * 1.62f) - (x * 1.18f) + 5.1f);
        }

        // Dividing by the summed heights keeps the range alike for any number of octaves; there
        // must be at least one, or this is 0 / 0.
        return sum / total * 1.6f;
    }

    /// <summary>Sharp crests with soft valleys, from 0 to 1.</summary>
    public static float Ridged(float x, float y, int octaves, int seed)
    {
        var sum = 0f;
        var height = 0.55f;
        var weight = 1f;
        for (var i = 0; i < octaves; i++)
        {
            // Highest where the noise crosses zero, which makes the sharp line of the crest.
            var crest = 1f - Math.Abs(Value(x, y, seed + (i * 57)) * 1.4f);
            crest = Math.Max(0f, crest);
            crest *= crest * weight;
            sum += crest * height;
            // Weakens the next octave where this one is low, so fine detail gathers on the crests:
            // 0.25 gives a weight of 0.4, and 0 silences the next octave.
            weight = Math.Clamp(crest * 1.6f, 0f, 1f);
            height *= 0.5f;
            (x, y) = ((x * 1.66f) + (y * 1.2f) + 3.7f, (y * 1.66f) - (x * 1.2f) + 9.2f);
        }

        return sum;
    }

    /// <summary>One octave of gradient noise, about -0.7 to 0.7.</summary>
    public static float Value(float x, float y, int seed)
    {
        // Floor and not a plain cast, which would round towards zero: -0.3 belongs to cell -1 with
        // u = 0.7.
        var left = (int)MathF.Floor(x);
        var top = (int)MathF.Floor(y);
        var u = x - left;
        var v = y - top;
        // Runs from 0 to 1 and is flat at both ends, so no creases show where lattice cells meet.
        var fadeU = u * u * u * ((u * ((u * 6f) - 15f)) + 10f);
        var fadeV = v * v * v * ((v * ((v * 6f) - 15f)) + 10f);
        var upper = Lerp(Slope(left, top, seed, u, v), Slope(left + 1, top, seed, u - 1f, v), fadeU);
        var lower = Lerp(Slope(left, top + 1, seed, u, v - 1f), Slope(left + 1, top + 1, seed, u - 1f, v - 1f), fadeU);
        return Lerp(upper, lower, fadeV);
    }

    /// <summary>
    /// Overflow is intended and simply wraps, also for negative coordinates.
    /// </summary>
    public static uint Hash(int x, int y, int seed)
    {
        unchecked
        {
            var hash = ((uint)x * 0x9E3779B1u) ^ ((uint)y * 0x85EBCA77u) ^ ((uint)seed * 0xC2B2AE3Du);
            hash = (hash ^ (hash >> 15)) * 0x2C1B3C6Du;
            hash = (hash ^ (hash >> 12)) * 0x297A2D39u;
            return hash ^ (hash >> 15);
        }
    }

    /// <summary>A repeatable number from 0 to 1 for a place.</summary>
    public static float Chance(int x, int y, int seed) => Hash(x, y, seed) / (float)uint.MaxValue;

    private static float Lerp(float a, float b, float t) => a + ((b - a) * t);

    /// <summary>
    /// The two halves of the hash become gradient parts from -1 to 1, multiplied with the offset
    /// from the corner; at the corner itself the result is 0.
    /// </summary>
    private static float Slope(int x, int y, int seed, float u, float v)
    {
        var hash = Hash(x, y, seed);
        var a = ((hash & 0xFFFF) / 32767.5f) - 1f;
        var b = ((hash >> 16) / 32767.5f) - 1f;
        return (a * u) + (b * v);
    }
}
