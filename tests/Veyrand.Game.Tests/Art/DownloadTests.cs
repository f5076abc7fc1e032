using SkiaSharp;
using Veyrand.Core.Platform;
using Veyrand.Game.Art;
using Veyrand.Tools.CdnPacker;
using Xunit;

namespace Veyrand.Game.Tests.Art;

public sealed class DownloadTests
{
    [Fact]
    public void The_optional_pictures_show_what_the_game_draws_today()
    {
        var content = new AssetStore().ContentPath;
        using var art = ArtBook.Open(content);

        var old = Download.List(art, content).AsParallel().Where(download =>
        {
            var stored = Path.Combine(content, "server/cdn", download.Name);
            return !File.Exists(stored) || !LooksLike(File.ReadAllBytes(stored), download.Paint(art));
        }).Select(download => download.Name).ToList();

        Assert.True(old.Count == 0, $"Older than their pictures: {string.Join(", ", old)}. Make them anew: dotnet run --project tools/CdnPacker -- content");
    }

    /// <summary>On another machine a colour may be rounded here and there; a changed coat makes a difference of half a shade on average.</summary>
    private static bool LooksLike(byte[] one, byte[] other)
    {
        using var first = SKBitmap.Decode(one);
        using var second = SKBitmap.Decode(other);
        var (ours, theirs) = (first.Bytes, second.Bytes);
        var difference = 0L;
        for (var i = 0; i < ours.Length && i < theirs.Length; i++)
        {
            difference += Math.Abs(ours[i] - theirs[i]);
        }

        return ours.Length == theirs.Length && difference < 0.3 * ours.Length;
    }
}
