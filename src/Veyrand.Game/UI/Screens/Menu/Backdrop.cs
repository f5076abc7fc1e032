using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;

namespace Veyrand.Game;

/// <summary>The evening behind the menu: hills that shift with the mouse, drifting clouds, a banner in the wind, sparks.</summary>
public sealed class Backdrop : Widget
{
    private const float ArtWidth = 2200f;
    private const float ArtHeight = 1238f;
    private const int SparkCount = 46;
    private const int BannerStrips = 18;

    // Where each layer begins from above, and how far it follows the mouse, the nearest furthest.
    private static readonly (string Name, float Top, float Depth)[] Layers =
    [
        ("menu/sky", 0f, 0.1f), ("menu/clouds", 120f, 0.2f), ("menu/far", 380f, 0.35f),
        ("menu/mid", 560f, 0.55f), ("menu/castle", 360f, 0.8f), ("menu/forest", 840f, 1.5f),
    ];

    private static readonly Vector2[] BannerPoles = [new(614, 368), new(687, 488)];

    private readonly Random random = new(4);
    private readonly Spark[] sparks = new Spark[SparkCount];
    private Vector2 shift;
    private float time;
    private double lastSeconds;

    public Backdrop()
    {
        HorizontalAlignment = HorizontalAlignment.Stretch;
        VerticalAlignment = VerticalAlignment.Stretch;
        for (var i = 0; i < sparks.Length; i++)
        {
            sparks[i] = NewSpark(random.NextSingle());
        }
    }

    public override bool InputFallsThrough(Point localPosition) => true;

    public override void InternalRender(RenderContext context)
    {
        Advance();
        var area = context.ToPixels(ActualBounds);
        var scale = Math.Max(area.Width / (ArtWidth - 120f), area.Height / (ArtHeight - 60f));
        var width = (int)(ArtWidth * scale);
        var detail = Math.Min(1f, ArtWidth / width);
        foreach (var (name, top, depth) in Layers)
        {
            var height = (int)(UiResources.Art.GetSize(name).Height * scale);
            var place = new Rectangle(
                area.Center.X - (width / 2) - (int)(shift.X * depth * 34f * scale),
                area.Center.Y + (int)((top - (ArtHeight / 2f) - (shift.Y * depth * 16f)) * scale),
                width,
                height);
            var texture = UiResources.Art.Get(name, (int)(width * detail), (int)(height * detail));
            if (name == "menu/clouds")
            {
                var drift = (int)(time * 9f * scale % width);
                context.DrawPixels(texture, place with { X = place.X + drift - width }, null, Color.White);
                context.DrawPixels(texture, place with { X = place.X + drift }, null, Color.White);
                continue;
            }

            if (name == "menu/castle")
            {
                DrawBanners(context, new Vector2(place.X, place.Y - (top * scale)), scale);
            }

            context.DrawPixels(texture, place, null, Color.White);
        }

        DrawSparks(context, area, scale);
    }

    private void Advance()
    {
        var window = VeyrandWindow.Current;
        var seconds = time == 0f ? 0f : (float)(window.Seconds - lastSeconds);
        lastSeconds = window.Seconds;
        time += Math.Max(0.0001f, seconds);
        var (pointer, size) = (window.PointerPosition.ToVector2(), window.PixelSize.ToVector2());
        shift = Vector2.Lerp(shift, (pointer / size * 2f) - Vector2.One, Math.Min(1f, seconds * 2f));
        for (var i = 0; i < sparks.Length; i++)
        {
            sparks[i].Age += seconds / sparks[i].Life;
            if (sparks[i].Age > 1f)
            {
                sparks[i] = NewSpark(0f);
            }
        }
    }

    private void DrawBanners(RenderContext context, Vector2 origin, float scale)
    {
        var color = UiResources.Theme.GetColor("accent").ToColor();
        foreach (var pole in BannerPoles)
        {
            var foot = origin + (pole * scale);
            context.DrawPixels(UiDraw.White, new Rectangle((int)foot.X, (int)(foot.Y - (46 * scale)), Math.Max(1, (int)(2 * scale)), (int)(54 * scale)), null, Color.Black);
            for (var i = 0; i < BannerStrips; i++)
            {
                var part = i / (float)BannerStrips;
                var wave = MathF.Sin((time * 5f) - (part * 5f) + pole.X) * 5f * part;
                var high = 20f * (1f - (part * 0.55f));
                var strip = new Rectangle(
                    (int)(foot.X + (part * 52 * scale)), (int)(foot.Y + ((-44f + wave) * scale)), Math.Max(2, (int)(4 * scale)), Math.Max(2, (int)(high * scale)));
                context.DrawPixels(UiDraw.White, strip, null, color);
            }
        }
    }

    private void DrawSparks(RenderContext context, Rectangle area, float scale)
    {
        foreach (var spark in sparks)
        {
            var glow = MathF.Sin(spark.Age * MathF.PI) * (0.7f + (0.3f * MathF.Sin((time * 7f) + (spark.X * 40f))));
            var x = area.X + (int)((spark.X + (MathF.Sin((time * 0.6f) + (spark.X * 20f)) * 0.015f)) * area.Width);
            var y = area.Bottom - (int)(spark.Age * spark.Rise * area.Height);
            var size = Math.Max(2, (int)(spark.Size * scale));
            context.DrawPixels(UiDraw.White, new Rectangle(x, y, size, size), null, new Color(255, 196, 110) * (glow * 0.8f));
        }
    }

    private Spark NewSpark(float age) => new()
    {
        Age = age,
        X = random.NextSingle(),
        Rise = 0.25f + (random.NextSingle() * 0.5f),
        Life = 5f + (random.NextSingle() * 7f),
        Size = 2f + (random.NextSingle() * 3f),
    };

    private struct Spark
    {
        public float Age;
        public float X;
        public float Rise;
        public float Life;
        public float Size;
    }
}
