using Veyrand.Core.Realm;

namespace Veyrand.Game.Map;

/// <summary>The colour of the sea: a wash that is strongest at the shore, with water lines that follow the coast.</summary>
public static class SeaPainter
{
    /// <summary>No water line lies farther from the coast.</summary>
    public const float LastLine = 38f;

    private static readonly Tint Open = new(178, 199, 194);
    private static readonly Tint Shore = new(142, 174, 176);
    private static readonly Tint Ink = new(70, 92, 98);

    public static Tint ColorAt(float x, float y, float distance, float lineWidth = 0.95f)
    {
        var cloud = MapNoise.Fractal(x / 420f, y / 420f, 4, 31);
        var color = Tint.Mix(Shore, Open, 1f - MathF.Exp(-distance / (46f + (14f * cloud)))).Lit(1f + (0.05f * cloud));

        if (distance > LastLine || lineWidth <= 0f)
        {
            return color;
        }

        // Each line stands farther out and is fainter than the one before, and breaks off here and there.
        var shaky = distance + (0.9f * MapNoise.Value(x / 17f, y / 17f, 32));
        var at = 4.5f;
        var step = 5f;
        for (var line = 0; line < 5; line++)
        {
            var ink = Math.Max(0f, 1f - (Math.Abs(shaky - at) / lineWidth));
            if (ink > 0f)
            {
                var broken = Tint.Ramp(-0.55f + (0.13f * line), -0.2f + (0.13f * line), MapNoise.Value(x / 60f, y / 60f, 33 + line));
                color = Tint.Mix(color, Ink, ink * broken * (0.42f - (0.07f * line)));
            }

            at += step;
            step *= 1.28f;
        }

        return color;
    }
}
