using System.Runtime.CompilerServices;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Game.Host;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Menu;

/// <summary>The evening behind the menu: hills that shift with the mouse, drifting clouds, a banner in the wind, sparks.</summary>
public sealed class Backdrop : Widget
{
    private const float ArtWidth = 2200f;
    private const float ArtHeight = 1238f;
    private const int BannerStrips = 18;
    private const int StripWidth = 32;

    // Where each layer begins from above, and how far it follows the mouse, the nearest furthest.
    private static readonly (string Name, float Top, float Depth)[] Layers =
    [
        ("menu/sky", 0f, 0.1f), ("menu/clouds", 120f, 0.2f), ("menu/far", 380f, 0.35f),
        ("menu/mid", 560f, 0.55f), ("menu/castle", 360f, 0.8f), ("menu/forest", 840f, 1.5f),
    ];

    private static readonly Vector2[] BannerPoles = [new(614, 368), new(687, 488)];

    private static readonly ConditionalWeakTable<Texture2D, Skyline> Skylines = [];

    private readonly Sparks sparks = new();
    private readonly OpenView openView = new();

    /// <summary>The strips of the screen that the layers looked at so far leave open.</summary>
    private readonly List<Rectangle> strips = [];
    private readonly List<(Texture2D Picture, Rectangle Place, Rectangle? Part)> pieces = [];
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
        var scale = Math.Max(area.Width / (ArtWidth - 120f), area.Height / (ArtHeight - 60f));
        var width = (int)(ArtWidth * scale);
        var detail = Math.Min(1f, ArtWidth / width);
        CutStrips(area);

        // From the nearest layer to the sky, so that nothing is drawn that another one hides.
        pieces.Clear();
        var (castle, beforeBanners) = (Vector2.Zero, 0);
        for (var layer = Layers.Length - 1; layer >= 0; layer--)
        {
            var (name, top, depth) = Layers[layer];
            var height = (int)(UiResources.Art.GetSize(name).Height * scale);
            var place = new Rectangle(
                area.Center.X - (width / 2) - (int)(shift.X * depth * 34f * scale),
                area.Center.Y + (int)((top - (ArtHeight / 2f) - (shift.Y * depth * 16f)) * scale),
                width,
                height);
            var picture = UiResources.Art.Get(name, (int)(width * detail), (int)(height * detail)).Texture;
            if (name == "menu/clouds")
            {
                place.X += (int)(time * 9f * scale % width);
                AddPieces(picture, place with { X = place.X - width });
            }

            AddPieces(picture, place);
            if (name == "menu/castle")
            {
                (castle, beforeBanners) = (new Vector2(place.X, place.Y - (top * scale)), pieces.Count);
            }
        }

        DrawPieces(context, beforeBanners, pieces.Count);
        DrawBanners(context, castle, scale);
        DrawPieces(context, 0, beforeBanners);
        sparks.Draw(context, area, scale);
    }

    private void CutStrips(Rectangle area)
    {
        strips.Clear();
        foreach (var part in openView.Find(area, Parent.GetChildren().SkipWhile(widget => widget != this)))
        {
            for (var x = part.X / StripWidth * StripWidth; x < part.Right; x += StripWidth)
            {
                strips.Add(Rectangle.Intersect(part, part with { X = x, Width = StripWidth }));
            }
        }
    }

    private void AddPieces(Texture2D picture, Rectangle place)
    {
        // On a display larger than the art the layers are stretched, and drawn whole.
        if (picture.Bounds.Size != place.Size)
        {
            pieces.Add((picture, place, null));
            return;
        }

        var skyline = Skylines.GetValue(picture, key => new Skyline(key));
        for (var i = 0; i < strips.Count; i++)
        {
            var part = Rectangle.Intersect(strips[i], place);
            if (part.Width <= 0 || part.Height <= 0)
            {
                continue;
            }

            var (top, solid, bottom) = skyline.Measure(part.X - place.X, part.Width);
            var shown = Rectangle.Intersect(part, part with { Y = place.Y + top, Height = Math.Max(0, bottom - top) });
            if (shown.Height > 0)
            {
                pieces.Add((picture, shown, shown with { Location = shown.Location - place.Location }));
            }

            if (part.Width == strips[i].Width && place.Bottom > strips[i].Bottom)
            {
                strips[i] = strips[i] with { Height = Math.Clamp(place.Y + solid - strips[i].Y, 0, strips[i].Height) };
            }
        }
    }

    private void DrawPieces(RenderContext context, int first, int end)
    {
        for (var i = end - 1; i >= first; i--)
        {
            var (picture, place, part) = pieces[i];
            if (part == null)
            {
                context.DrawPixels(picture, place, null, Color.White);
            }
            else
            {
                context.CopyPixels(picture, place, part.Value.Location);
            }
        }
    }

    private void Advance()
    {
        var window = VeyrandWindow.Current;
        var seconds = time == 0f ? 0f : (float)(window.Seconds - lastSeconds);
        lastSeconds = window.Seconds;
        time += Math.Max(0.0001f, seconds);
        var (pointer, size) = (window.PointerPosition.ToVector2(), window.PixelSize.ToVector2());
        shift = Vector2.Lerp(shift, (pointer / size * 2f) - Vector2.One, Math.Min(1f, seconds * 2f));
    }

    private void DrawBanners(RenderContext context, Vector2 origin, float scale)
    {
        var color = UiResources.Theme.GetColor("accent").ToColor();
        foreach (var pole in BannerPoles)
        {
            var foot = origin + (pole * scale);
            context.DrawPixels(
                UiDraw.White, new Rectangle((int)foot.X, (int)(foot.Y - (46 * scale)), Math.Max(1, (int)(2 * scale)), (int)(54 * scale)), null, Color.Black);
            for (var i = 0; i < BannerStrips; i++)
            {
                var part = i / (float)BannerStrips;
                var wave = MathF.Sin((time * 5f) - (part * 5f) + pole.X) * 5f * part;
                var high = 20f * (1f - (part * 0.55f));
                var strip = new Rectangle(
                    (int)(foot.X + (part * 52 * scale)),
                    (int)(foot.Y + ((-44f + wave) * scale)),
                    Math.Max(2, (int)(4 * scale)),
                    Math.Max(2, (int)(high * scale)));
                context.DrawPixels(UiDraw.White, strip, null, color);
            }
        }
    }
}
