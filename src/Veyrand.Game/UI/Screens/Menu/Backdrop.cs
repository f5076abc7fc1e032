/*
 * Paints the living picture behind the menu. InternalRender first calls Advance, which moves the
 * clock and the smoothed mouse shift, then draws the layers from the farthest to the nearest and
 * the sparks on top. Positions are given in pixels of a 2200 by 1238 picture and scaled to the
 * widget's area. Time moves on only in rendering, so there is no separate update to call.
 */
using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;

namespace Veyrand.Game;

/// <summary>The evening behind the menu: hills that shift with the mouse, drifting clouds, a banner in the wind, sparks.</summary>
public sealed class Backdrop : Widget
{
    private const float ArtWidth = 2200f;
    private const float ArtHeight = 1238f;
    private const int BannerStrips = 18;

    // Where each layer begins from above, and how far it follows the mouse, the nearest furthest.
    private static readonly (string Name, float Top, float Depth)[] Layers =
    [
        ("menu/sky", 0f, 0.1f), ("menu/clouds", 120f, 0.2f), ("menu/far", 380f, 0.35f),
        ("menu/mid", 560f, 0.55f), ("menu/castle", 360f, 0.8f), ("menu/forest", 840f, 1.5f),
    ];

    /// <summary>
    /// Points in the whole picture, counted from its upper left corner and not from the castle
    /// layer's.
    /// </summary>
    private static readonly Vector2[] BannerPoles = [new(614, 368), new(687, 488)];

    private readonly Sparks sparks = new();
    private Vector2 shift;
    private float time;
    private double lastSeconds;

    public Backdrop()
    {
        HorizontalAlignment = HorizontalAlignment.Stretch;
        VerticalAlignment = VerticalAlignment.Stretch;
    }

    public override bool InputFallsThrough(Point localPosition) => true;

    public override void InternalRender(RenderContext context)
    {
        Advance();
        var area = context.ToPixels(ActualBounds);
        // The larger ratio covers the area both ways, and the 120 and 60 leave a margin for the
        // shift. At 1920 by 1080 the scale is 0.923 and the width 2030, so 55 pixels stand over on
        // either side, while the forest moves by 47 at most.
        var scale = Math.Max(area.Width / (ArtWidth - 120f), area.Height / (ArtHeight - 60f));
        var width = (int)(ArtWidth * scale);
        // Keeps textures from being requested wider than the art: at a width of 4400 detail is
        // 0.5, and the texture is asked for at 2200.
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
                // Drift runs from 0 up to the width and starts over. The copy one width to the
                // left fills the gap: at drift 500 of 2030, the two reach from -1530 to 2530.
                var drift = (int)(time * 9f * scale % width);
                context.DrawPixels(texture, place with { X = place.X + drift - width }, null, Color.White);
                context.DrawPixels(texture, place with { X = place.X + drift }, null, Color.White);
                continue;
            }

            if (name == "menu/castle")
            {
                // Drawn before the castle, which then covers the feet of the poles. Taking off the
                // layer's top leads back to the picture's own corner, where BannerPoles are
                // measured from.
                DrawBanners(context, new Vector2(place.X, place.Y - (top * scale)), scale);
            }

            context.DrawPixels(texture, place, null, Color.White);
        }

        sparks.Draw(context, area, scale);
    }

    private void Advance()
    {
        var window = VeyrandWindow.Current;
        // In the first frame lastSeconds holds nothing useful, and the difference would be the
        // window's whole running time.
        var seconds = time == 0f ? 0f : (float)(window.Seconds - lastSeconds);
        lastSeconds = window.Seconds;
        // The least step moves time off 0, so the first-frame case above does not come again.
        time += Math.Max(0.0001f, seconds);
        var (pointer, size) = (window.PointerPosition.ToVector2(), window.PixelSize.ToVector2());
        // Maps the pointer to -1 to 1 with 0 in the middle. A frame of 1/60 second closes about 3
        // percent of the distance, and the cap at 1 keeps a long frame from overshooting.
        shift = Vector2.Lerp(shift, (pointer / size * 2f) - Vector2.One, Math.Min(1f, seconds * 2f));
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
                // Multiplied by part, the wave is 0 at the pole and grows towards the loose end;
                // pole.X sets the two banners out of step.
                var wave = MathF.Sin((time * 5f) - (part * 5f) + pole.X) * 5f * part;
                // Tapers from 20 at the pole to about 9.6 at the last strip, where part is 17/18.
                var high = 20f * (1f - (part * 0.55f));
                // Strips begin about 2.9 apart (52 / 18) and are 4 wide, so they overlap and leave
                // no gaps.
                var strip = new Rectangle(
                    (int)(foot.X + (part * 52 * scale)), (int)(foot.Y + ((-44f + wave) * scale)), Math.Max(2, (int)(4 * scale)), Math.Max(2, (int)(high * scale)));
                context.DrawPixels(UiDraw.White, strip, null, color);
            }
        }
    }
}
