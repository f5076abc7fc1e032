using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Myra;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Core.Platform;

namespace Veyrand.Game.UI;

/// <summary>Fills its place with a run from one colour to another, in any direction.</summary>
public class UiGradient : Widget
{
    // The run is linear, so the smoothing between so few points is exact.
    private const int Points = 32;

    private readonly Color[] colors = new Color[Points * Points];
    private Texture2D texture;
    private (Rgba From, Rgba To, float Angle, Point Size) painted;

    public UiGradient() => (HorizontalAlignment, VerticalAlignment) = (HorizontalAlignment.Stretch, VerticalAlignment.Stretch);

    [System.Xml.Serialization.XmlIgnore]
    public Rgba From { get; set; } = Rgba.White;

    [System.Xml.Serialization.XmlIgnore]
    public Rgba To { get; set; } = Rgba.Transparent;

    /// <summary>Degrees, clockwise: 0 runs from left to right, 90 from top to bottom.</summary>
    public float Angle { get; set; }

    public override bool InputFallsThrough(Point localPosition) => true;

    public override void InternalRender(RenderContext context)
    {
        if (context.Opacity <= 0f)
        {
            return;
        }

        var wanted = (From, To, Angle, ActualBounds.Size);
        if (texture == null || !painted.Equals(wanted))
        {
            painted = wanted;
            Paint();
        }

        context.DrawTexture(texture, ActualBounds, null, Color.White);
    }

    protected override void OnPlacedChanged()
    {
        base.OnPlacedChanged();
        texture?.Dispose();
        texture = null;
    }

    private void Paint()
    {
        // Whatever the angle, the two farthest corners have the pure colours.
        var (sine, cosine) = MathF.SinCos(MathHelper.ToRadians(Angle));
        var way = new Vector2(cosine, sine) * ActualBounds.Size.ToVector2();
        way /= Math.Max(1f, Math.Abs(way.X) + Math.Abs(way.Y));
        var (from, to) = (From.ToColor(), To.ToColor());
        for (var i = 0; i < colors.Length; i++)
        {
            var place = (new Vector2(i % Points, i / Points) / (Points - 1)) - new Vector2(0.5f);
            colors[i] = Color.Lerp(from, to, 0.5f + Vector2.Dot(place, way));
        }

        texture ??= new Texture2D(MyraEnvironment.GraphicsDevice, Points, Points);
        texture.SetData(colors);
    }
}
