using SkiaSharp;
using Veyrand.Core.Platform;
using Veyrand.Game.Art;
using Xunit;

namespace Veyrand.Game.Tests.Art;

public sealed class SceneTests
{
    [Fact]
    public void Every_picture_of_a_story_can_be_put_together_and_no_two_are_alike()
    {
        using var art = ArtBook.Open(new AssetStore().ContentPath);

        var pictures = EventScenes.Names.ToDictionary(name => name, name => Draw(art, name));

        Assert.Equal(pictures.Count, pictures.Values.Distinct().Count());
        Assert.Equal(pictures["events/court"], Draw(art, "events/court"));
        Assert.Equal(pictures["events/plot-2"], Draw(art, "events/plot-2" + ScenePainter.WomanMark));
        Assert.NotEqual(pictures["events/crown"], Draw(art, "events/crown" + ScenePainter.WomanMark));
    }

    private static string Draw(ArtBook art, string name)
    {
        using var bitmap = new SKBitmap(90, 60);
        using var canvas = new SKCanvas(bitmap);
        art.Draw(name, canvas, 90, 60);
        return Convert.ToHexString(System.Security.Cryptography.SHA256.HashData(bitmap.Bytes));
    }
}
