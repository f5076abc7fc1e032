using System.Globalization;
using SkiaSharp;

namespace Veyrand.Game.Art;

/// <summary>Paints the pictures of the game's stories. The busiest stories have several: a name that ends in "-2" asks for the second.</summary>
public sealed class ScenePainter(ArtBook book)
{
    private const float SkyShare = 0.6f;
    private const float SpareSky = 41f;
    private const float SpareSkyShare = 0.9f;

    public void Paint(string name, SKCanvas canvas, int width, int height)
    {
        var (marked, telling) = SceneTelling.Read(name);
        var (picture, choice) = Choose(marked);
        var variants = EventScenes.Find(picture);
        choice %= variants.Count;

        // The picture fills the place. Of a lower one the sky is cut off sooner than the ground, and at first hardly anything else, so that people
        // keep their feet.
        var scale = Math.Max(width / SceneCanvas.Width, height / SceneCanvas.Height);
        canvas.ClipRect(SKRect.Create(width, height));
        var cut = SceneCanvas.Height - (height / scale);
        var top = Math.Max(cut * SkyShare, Math.Min(cut * SpareSkyShare, SpareSky));
        canvas.Translate((width - (SceneCanvas.Width * scale)) / 2f, -top * scale);
        canvas.Scale(scale);
        var scene = new SceneCanvas(canvas, book, (int)(Hash(picture) % 9973) + choice) { Telling = telling };
        variants[choice](scene);
        scene.Finish();
    }

    private static (string Picture, int Choice) Choose(string picture)
    {
        var dash = picture.LastIndexOf('-');
        if (dash > 0 && int.TryParse(picture.AsSpan(dash + 1), NumberStyles.None, CultureInfo.InvariantCulture, out var number) && number > 0)
        {
            return (picture[..dash], number - 1);
        }

        return (picture, 0);
    }

    private static uint Hash(string text) => text.Aggregate(2166136261u, (hash, letter) => (hash ^ letter) * 16777619u);
}
