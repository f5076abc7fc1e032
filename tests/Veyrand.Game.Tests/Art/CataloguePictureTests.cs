using SkiaSharp;
using Svg.Skia;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Tests.Content;
using Veyrand.Game.Art;
using Xunit;

namespace Veyrand.Game.Tests.Art;

public sealed class CataloguePictureTests
{
    [Fact]
    public void Every_picture_that_a_catalogue_or_a_law_names_can_be_drawn()
    {
        var assets = new AssetStore();
        using var art = ArtBook.Open(assets.ContentPath);

        // Of a story without its own picture another one is shown in the game; here it counts as missing.
        var missing = new CatalogueLint(assets).GetSprites().Concat(KingdomLaw.All.Select(law => law.Icon))
            .Where(name => !art.Has(name) || !Draws(art, name) || (name.StartsWith("events/", StringComparison.Ordinal) && !EventScenes.Names.Contains(name)))
            .ToList();

        Assert.True(missing.Count == 0, $"""
            No picture for {string.Join(", ", missing)}.
            A story's picture (events/...) is a scene drawn in C#, in src/Veyrand.Game/Art/Scenes; for any other a line in content/art/emblems.json
            is often enough. content/art/README.md tells how.
            """);
    }

    [Fact]
    public void A_picture_outlives_the_reader_of_its_file_unchanged()
    {
        var content = new AssetStore().ContentPath;
        using var art = new ArtBook(content);
        var files = Directory.GetFiles(content, "*.svg", SearchOption.AllDirectories);

        var changed = files.AsParallel().Where(file =>
        {
            using var reader = new SKSvg();
            var drawing = reader.Load(file);
            return !Paint(drawing, canvas => canvas.DrawPicture(drawing))
                .SequenceEqual(Paint(drawing, canvas => art.DrawOwnSize(Path.ChangeExtension(Path.GetRelativePath(content, file), null), canvas)));
        }).ToList();

        Assert.NotEmpty(files);
        Assert.Empty(changed);
    }

    private static byte[] Paint(SKPicture drawing, Action<SKCanvas> draw)
    {
        using var bitmap = new SKBitmap((int)drawing.CullRect.Width, (int)drawing.CullRect.Height);
        using var canvas = new SKCanvas(bitmap);
        draw(canvas);
        return bitmap.Bytes;
    }

    private static bool Draws(ArtBook art, string name)
    {
        using var bitmap = new SKBitmap(24, 24);
        using var canvas = new SKCanvas(bitmap);
        art.Draw(name, canvas, 24, 24);
        return bitmap.Bytes.Any(value => value != 0);
    }
}
