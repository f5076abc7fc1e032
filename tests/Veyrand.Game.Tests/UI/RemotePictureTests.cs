using System.Xml.Linq;
using Myra.Graphics2D.UI;
using SkiaSharp;
using Veyrand.Core.Characters;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.UI;

public sealed class RemotePictureTests
{
    [Fact]
    public void A_picture_is_fetched_once_kept_small_and_found_again_without_the_web() => Play((game, web) =>
    {
        var url = web.Serve("castle.jpg", FakeWeb.Paint(900, 300, SKColors.Red, SKEncodedImageFormat.Jpeg));
        var layout = LayoutBuilder.Build("Banner", XElement.Parse(
            $"""<RemoteImageView ImageUrl="{url}" MaxSize="600"><Picture Id="Banner" Sprite="star" Width="300" Height="100" /></RemoteImageView>"""));
        game.Window.Stage.Root.Widgets.Add(layout.Widget);
        layout.CreateComponents();
        var banner = game.Find<Picture>("Banner");
        Assert.False(Vezavodadodiz.IsCached(url));
        game.WaitUntil(() => banner.Texture != null);
        Assert.Equal((600, 200), (banner.Texture.Width, banner.Texture.Height));
        using (var seen = SKBitmap.Decode(game.SavePicture("remote-banner")))
        {
            Assert.True(seen.GetPixel(30, 10) is { Red: > 240, Green: < 20 }, "The picture is not drawn");
        }

        var file = Assert.Single(Directory.GetFiles(Vezavodadodiz.GetCacheFolder()));
        Assert.Equal(Vezavodadodiz.Sha1(url) + ".jpg", Path.GetFileName(file));
        Assert.Equal("A9-99-3E-36-47-06-81-6A-BA-3E-25-71-78-50-C2-6C-9C-D0-D8-9D", Vezavodadodiz.Sha1("abc"));

        web.Files.Clear();
        var other = Add(game);
        Assert.True(Load(game, other, url, 1920));
        Assert.Equal(900, other.Texture.Width);
        Assert.Single(web.Requests);

        File.WriteAllText(file, "damaged");
        Assert.False(Load(game, Add(game), url, 100));
        Assert.False(Vezavodadodiz.IsCached(url));
    });

    [Fact]
    public void What_is_no_picture_leaves_the_own_one_and_no_file() => Play((game, web) =>
    {
        var whole = FakeWeb.Paint(400, 400, SKColors.Red);
        using var giant = new SKBitmap(new SKImageInfo(6000, 6000, SKColorType.Gray8));
        using var packed = giant.PeekPixels().Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.NoFilters, 1));
        string[] urls =
        [
            "https://pictures.example/missing.png",
            web.Serve("page.png", "<html>Please log in</html>"u8.ToArray()),
            web.Serve("empty.png", []),
            web.Serve("half.png", whole[..(whole.Length / 2)]),
            web.Serve("endless.png", [.. whole, .. new byte[17 * 1024 * 1024]]),
            web.Serve("giant.png", packed.ToArray()),
            web.Serve("cut-off.png", _ => throw new HttpRequestException("No connection")),
            web.Serve("slow.png", _ => throw new TaskCanceledException("No answer in time")),
            "http://pictures.example/plain.png",
            "file:///etc/passwd",
            "https://",
        ];
        var image = Add(game);
        foreach (var url in urls)
        {
            Assert.False(Load(game, image, url, 512) || image.Texture != null || Vezavodadodiz.IsCached(url), url);
        }

        Assert.All(web.Requests, request => Assert.StartsWith("https://pictures.example/", request));
    });

    [Fact]
    public void A_portrait_that_comes_late_does_not_land_on_somebody_else() => Play((game, web) =>
    {
        var late = new TaskCompletionSource<byte[]>();
        var cancelled = 0;
        var slow = web.Serve("slow.png", token =>
        {
            token.Register(() => cancelled++);
            return late.Task;
        });
        var quick = web.Serve("quick.png", FakeWeb.Paint(64, 80, SKColors.Blue));
        var view = Layouts.Create<AvatarView>(game.Window.Stage.Root);
        var gone = Layouts.Create<AvatarView>(game.Window.Stage.Root);
        var twin = new VeyrandNpc { Avatar = "portrait_male_europe_4", Age = 30 };
        var painted = new VeyrandNpc { Avatar = twin.Avatar, Age = 30, CustomAvatarUrl = slow };

        view.SetNpc(painted);
        view.SetNpc(painted);
        gone.SetAvatar(slow);
        Assert.Equal(2, web.Requests.Count);
        view.SetNpc(twin);
        gone.Destroy();
        game.WaitUntil(() => cancelled == 2);
        late.SetResult(FakeWeb.Paint(64, 64, SKColors.Red));
        game.WaitSeconds(0.3f);
        Assert.Null(view.AvatarImage.Texture);

        view.SetNpc(new VeyrandNpc { Avatar = quick, Age = 30 });
        game.WaitUntil(() => view.AvatarImage.Texture?.Height == 80);
        view.SetGenericAvatar();
        Assert.Null(view.AvatarImage.Texture);
    });

    [Theory]
    [InlineData(100, 300, 500, 100, true)]
    [InlineData(300, 100, 50, 50, false)]
    public void A_square_file_keeps_the_top_and_the_middle(int width, int height, int maxSize, int side, bool isColoredAtTheFoot)
    {
        var folder = Directory.CreateTempSubdirectory("veyrand-square-");
        var file = Path.Combine(folder.FullName, "new", "square.jpg");
        using var picture = SKBitmap.Decode(FakeWeb.Paint(width, height, SKColors.Red));
        Vezavodadodiz.SaveTextureToFile(file, maxSize, true, picture);
        using var square = SKBitmap.Decode(file);
        folder.Delete(true);

        Assert.Equal((side, side), (square.Width, square.Height));
        Assert.Equal((SKColors.Red, SKColors.White), (square.GetPixel((side / 2) - 3, 1), square.GetPixel((side / 2) + 3, 1)));
        Assert.Equal(isColoredAtTheFoot, square.GetPixel(1, side - 1) == SKColors.Red);
    }

    private static void Play(Action<GameDriver, FakeWeb> test) => GameDriver.Play(game =>
    {
        using var web = new FakeWeb();
        test(game, web);
    });

    private static Picture Add(GameDriver game)
    {
        var image = new Picture { Sprite = "star", HorizontalAlignment = HorizontalAlignment.Right };
        game.Window.Stage.Root.Widgets.Add(image);
        return image;
    }

    private static bool Load(GameDriver game, Picture image, string url, int maxSize)
    {
        bool? isShown = null;
        Vezavodadodiz.LoadSpriteIntoImage(game.Get<ScreenManager>(), image, url, answer => isShown = answer, maxSize);
        game.WaitUntil(() => isShown != null);
        return isShown.Value;
    }
}
