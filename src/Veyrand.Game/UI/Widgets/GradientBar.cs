using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Core.Platform;

namespace Veyrand.Game.UI;

/// <summary>A strip that runs from one colour to another, as the key to a scale of colours.</summary>
public sealed class GradientBar : Widget
{
    private const int Steps = 24;

    [System.Xml.Serialization.XmlIgnore]
    public Rgba From { get; set; } = Rgba.White;

    [System.Xml.Serialization.XmlIgnore]
    public Rgba To { get; set; } = Rgba.White;

    public override void InternalRender(RenderContext context)
    {
        var bounds = ActualBounds;
        for (var i = 0; i < Steps; i++)
        {
            var left = bounds.X + (bounds.Width * i / Steps);
            var right = bounds.X + (bounds.Width * (i + 1) / Steps);
            context.FillArea(new Rectangle(left, bounds.Y, right - left, bounds.Height), Brighten(ColorUtils.Lerp(From, To, i / (Steps - 1f))).ToColor());
        }
    }

    // The map lays every colour on with the same strength; the mean of two strong ones would look muddy here.
    private static Rgba Brighten(Rgba color)
    {
        var strongest = Math.Max(0.05f, Math.Max(color.R, Math.Max(color.G, color.B))) / 0.9f;
        return new Rgba(color.R / strongest, color.G / strongest, color.B / strongest, color.A);
    }
}
