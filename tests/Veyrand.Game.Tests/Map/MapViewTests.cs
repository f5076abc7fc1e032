using Microsoft.Xna.Framework;
using SkiaSharp;
using Veyrand.Core;
using Xunit;

namespace Veyrand.Game.Tests;

public sealed class MapViewTests
{
    [Fact]
    public void A_click_hits_the_province_that_one_sees_and_a_drag_hits_none() => Play((game, map, view) =>
    {
        var clicks = new List<string>();
        view.ProvinceClicked += (province, _, _) => clicks.Add(map.Provinces[province].Name);
        map.FlyToProvince(map.GetProvince("Swabia").Index, 0.5f, 0.025f);
        game.WaitSeconds(0.7f);

        game.Click(PlaceOf(view, map, "Swabia"));
        game.Click(PlaceOf(view, map, "Moselle"));
        Assert.Equal(["Swabia", "Moselle"], clicks);
        Assert.Equal(map.GetProvince("Moselle").Index, view.HoveredProvince);

        var before = PlaceOf(view, map, "Swabia");
        view.IsDragConstant = true;
        game.Drag(before, before + new Point(-120, 60));
        Assert.Equal(before + new Point(-120, 60), PlaceOf(view, map, "Swabia"));
        Assert.Equal(2, clicks.Count);

        game.MoveTo(PlaceOf(view, map, "Bohemia"));
        var ground = PlaceOf(view, map, "Bohemia");
        var scale = view.Camera.Scale;
        game.Wheel(2);
        game.WaitSeconds(1);
        Assert.Equal(scale * 1.25f * 1.25f, view.Camera.Scale, 3);
        Assert.Equal(ground, PlaceOf(view, map, "Bohemia"));

        // However far one pulls or backs away, nothing outside the window comes into view.
        game.Wheel(-40);
        game.Drag(new Point(200, 200), new Point(1200, 700));
        game.WaitSeconds(1);
        Assert.True(view.Camera.Limits.Grow(1f, 1f).Contains(view.Camera.View));
    });

    [Fact]
    public void A_marker_takes_the_press_and_keeps_its_place() => Play((game, map, view) =>
    {
        var province = map.GetProvince("Swabia");
        map.FlyToProvince(province.Index, 0f, 0.025f);
        var marker = view.AddMarker("theme/gold", province.CenterX, province.CenterY);
        marker.Name = "war-1";
        var pressed = new List<string>();
        var clicks = 0;
        view.MarkerPressed += (sign, _) => pressed.Add(sign.Name);
        view.ProvinceClicked += (_, _, _) => clicks++;

        game.Click(PlaceOf(view, map, "Swabia"));
        game.Wheel(3);
        game.WaitSeconds(1);
        game.Click(PlaceOf(view, map, "Swabia"));
        Assert.Equal(["war-1", "war-1"], pressed);
        Assert.Equal(0, clicks);

        view.RemoveMarker(marker);
        game.Click(PlaceOf(view, map, "Swabia"));
        Assert.Equal(1, clicks);
    });

    [Fact]
    public void A_province_shows_its_colour_and_without_one_the_bare_earth() => Play((game, map, view) =>
    {
        var province = map.GetProvince("Galatia");
        map.FlyToProvince(province.Index, 0f, 0.05f);
        game.WaitUntil(() => view.IsComplete, 30f);
        game.WaitSeconds(1);
        var place = PlaceOf(view, map, "Galatia") + new Point(-14, -12);
        var earth = ColorAt(game, place);

        map.SetProvinceColor(province.Index, new Rgba(0.1f, 0.2f, 0.9f));
        game.WaitSeconds(1);
        var blue = ColorAt(game, place);
        Assert.True(blue.Blue - blue.Red > earth.Blue - earth.Red + 30, $"{earth} became {blue}");

        map.SetProvinceColor(province.Index, Rgba.Transparent);
        game.WaitSeconds(1);
        Assert.Equal(earth, ColorAt(game, place));
    });

    private static void Play(Action<GameDriver, WorldMap, MapView> test) => GameDriver.Play(game =>
    {
        game.Window.Stage.Register("Scenes/MapAlone", _ => { });
        game.Window.Stage.Load("Scenes/MapAlone");
        game.WaitFrames(2);
        var map = WorldMap.Load(GamePlatform.Assets);
        var view = new MapView(game.Window.GraphicsDevice, map, GamePlatform.Assets.ContentPath);
        game.Window.Pointer.Layer = view;
        game.WaitFrames(2);
        test(game, map, view);
    });

    private static Point PlaceOf(MapView view, WorldMap map, string province)
    {
        var (x, y) = view.Shapes.ToSheet(map.GetProvince(province).CenterX, map.GetProvince(province).CenterY);
        var place = view.Camera.ToScreen(new Vector2(x, y));
        return new Point((int)MathF.Round(place.X), (int)MathF.Round(place.Y));
    }

    private static SKColor ColorAt(GameDriver game, Point place)
    {
        using var picture = SKBitmap.Decode(game.SavePicture("map-colour"));
        return picture.GetPixel(place.X, place.Y);
    }
}
