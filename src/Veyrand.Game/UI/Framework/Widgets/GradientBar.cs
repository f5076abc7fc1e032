using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;

namespace Veyrand.Game;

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
            context.FillArea(new Rectangle(left, bounds.Y, right - left, bounds.Height), ColorUtils.Lerp(From, To, i / (Steps - 1f)).ToColor());
        }
    }
}
