/*
 * Keeps a fixed number of sparks and draws them as small squares. There is no separate update:
 * Draw first advances them by the clock time since the last call, times Haste, and then places
 * them. A spark whose life is over is replaced in its slot by a new one at the lower edge.
 */
using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>Sparks that rise from the lower edge, drift, and go out.</summary>
public sealed class Sparks : Widget
{
    private const int SparkCount = 46;

    /// <summary>
    /// The fixed seed gives each instance the same sequence of sparks.
    /// </summary>
    private readonly Random random = new(4);
    private readonly Spark[] sparks = new Spark[SparkCount];
    private double lastSeconds = VeyrandWindow.Current.Seconds;
    private float time;

    public Sparks()
    {
        HorizontalAlignment = HorizontalAlignment.Stretch;
        VerticalAlignment = VerticalAlignment.Stretch;
        for (var i = 0; i < sparks.Length; i++)
        {
            // Random ages spread the first sparks along their paths; at 0 they would all leave the
            // lower edge together.
            sparks[i] = NewSpark(random.NextSingle());
        }
    }

    /// <summary>How hot the fire is: 1 for a calm evening.</summary>
    public float Haste { get; set; } = 1f;

    public override bool InputFallsThrough(Point localPosition) => true;

    public override void InternalRender(RenderContext context) => Draw(context, context.ToPixels(ActualBounds), context.Transform.Scale.X * 2f);

    /// <summary>Draws them into an area of the screen, as far along as the clock says.</summary>
    public void Draw(RenderContext context, Rectangle area, float scale)
    {
        Advance((float)(VeyrandWindow.Current.Seconds - lastSeconds) * Haste);
        lastSeconds = VeyrandWindow.Current.Seconds;
        foreach (var spark in sparks)
        {
            // Dark at both ends of its life and brightest around the middle, so that none pops in
            // or out. The second factor flickers between 0.4 and 1, with X shifting its phase.
            var glow = MathF.Sin(spark.Age * MathF.PI) * (0.7f + (0.3f * MathF.Sin((time * 7f) + (spark.X * 40f))));
            var x = area.X + (int)((spark.X + (MathF.Sin((time * 0.6f) + (spark.X * 20f)) * 0.015f)) * area.Width);
            var y = area.Bottom - (int)(spark.Age * spark.Rise * area.Height);
            var size = Math.Max(2, (int)(spark.Size * scale));
            context.DrawPixels(UiDraw.White, new Rectangle(x, y, size, size), null, new Color(255, 196, 110) * (glow * 0.8f));
        }
    }

    private void Advance(float seconds)
    {
        time += seconds;
        for (var i = 0; i < sparks.Length; i++)
        {
            // With a Life of 10, five seconds add 0.5. Written through the index, since a copy of
            // the struct would lose the change.
            sparks[i].Age += seconds / sparks[i].Life;
            if (sparks[i].Age > 1f)
            {
                sparks[i] = NewSpark(0f);
            }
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

    /// <summary>
    /// Age runs from 0 to 1, X and Rise are shares of the area's width and height, and Life is in
    /// seconds at a Haste of 1.
    /// </summary>
    private struct Spark
    {
        public float Age;
        public float X;
        public float Rise;
        public float Life;
        public float Size;
    }
}
