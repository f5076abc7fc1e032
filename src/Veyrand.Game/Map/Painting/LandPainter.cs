using Veyrand.Core.Realm;

namespace Veyrand.Game.Map;

/// <summary>The colour of the land: relief lit from the north-west, sand where it is dry, a cooler tone where woods grow.</summary>
public static class LandPainter
{
    private static readonly Tint Meadow = new(236, 226, 196);
    private static readonly Tint Sand = new(240, 219, 174);
    private static readonly Tint Wood = new(219, 217, 182);
    private static readonly Tint Height = new(221, 203, 170);
    private static readonly Tint Snow = new(240, 236, 226);
    private static readonly Tint Shade = new(118, 92, 70);

    /// <summary>The height is in metres; the slope rises to the south-east; woods and dryness run from 0 to 1.</summary>
    public static Tint ColorAt(float x, float y, float height, float slope, float woods, float dryness, float fromShore)
    {
        var stain = MapNoise.Fractal(x / 300f, y / 300f, 5, 42);
        var color = Tint.Mix(Meadow, Wood, woods * (0.75f + (0.5f * stain)));
        color = Tint.Mix(color, Sand, Math.Clamp(dryness + (0.25f * stain), 0f, 1f));
        color = Tint.Mix(color, Height, 0.85f * Tint.Ramp(300f, 2000f, height));
        color = Tint.Mix(color, Snow, 0.8f * Tint.Ramp(2600f, 4200f, height));
        var fibre = MapNoise.Value(x / 2.3f, y / 5.1f, 43) + MapNoise.Value(x / 6.5f, y / 2.9f, 44);
        color = color.Lit(1f + (0.035f * stain) + (0.016f * fibre));

        slope = Math.Clamp(slope, -1.6f, 1.6f);
        color = slope < 0f ? Tint.Mix(color, Shade, Math.Min(0.42f, -slope * 0.3f)) : Tint.Mix(color, Snow, Math.Min(0.35f, slope * 0.22f));

        // A breath of ink along the coast lifts the land off the sea.
        return Tint.Mix(color, Shade, 0.2f * MathF.Exp(-fromShore / 7f));
    }
}
