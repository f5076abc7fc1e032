/*
 * Tests the map alone, without the game's world or panels: pointer input, colours, borders, and
 * where the camera may go. Play puts an empty scene on the stage, loads a WorldMap, lays a MapView
 * under the pointer and hands all three to the test. PlaceOf turns a province into a point in the
 * window, which tests use both to aim and to measure. Drawing is checked by comparing saved
 * pictures, so a test must first wait until the view is complete.
 */
using Microsoft.Xna.Framework;
using SkiaSharp;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Game.Map;
using Veyrand.Game.Tests.Support;
using Xunit;

namespace Veyrand.Game.Tests.Map;

public sealed class MapViewTests
{
    [Fact]
    public void A_click_hits_the_province_that_one_sees_and_a_drag_hits_none() => Play((game, map, view) =>
    {
        var clicks = new List<string>();
        view.ProvinceClicked += (province, _, _) => clicks.Add(map.Provinces[province].Name);
        // The flight takes half a second and the wait is a little longer, so the places below are
        // measured with the camera at rest.
        map.FlyToProvince(map.GetProvince("Swabia").Index, 0.5f, 0.025f);
        game.WaitSeconds(0.7f);

        game.Click(PlaceOf(view, map, "Swabia"));
        game.Click(PlaceOf(view, map, "Moselle"));
        Assert.Equal(["Swabia", "Moselle"], clicks);
        // The pointer still rests where the last click was, so that province counts as hovered.
        Assert.Equal(map.GetProvince("Moselle").Index, view.HoveredProvince);

        var before = PlaceOf(view, map, "Swabia");
        view.IsDragConstant = true;
        game.Drag(before, before + new Point(-120, 60));
        // The land must follow the pointer to the pixel, here 120 to the left and 60 down.
        Assert.Equal(before + new Point(-120, 60), PlaceOf(view, map, "Swabia"));
        // Still the two clicks from before, so letting go after a drag does not count as one.
        Assert.Equal(2, clicks.Count);

        game.MoveTo(PlaceOf(view, map, "Bohemia"));
        var ground = PlaceOf(view, map, "Bohemia");
        var scale = view.Camera.Scale;
        game.Wheel(2);
        game.WaitSeconds(1);
        // Each step of the wheel multiplies the scale by 1.25, so two give 1.5625 times the first
        // scale, compared to three decimals.
        Assert.Equal(scale * 1.25f * 1.25f, view.Camera.Scale, 3);
        // The land under the pointer stays where it was, so the zoom is centred on the pointer and
        // not on the window.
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
        // The marker stands on the province's centre, so one click could hit either, and the
        // marker must win.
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
        // The second press came after three steps of zoom, so the marker has stayed on its
        // province.
        Assert.Equal(["war-1", "war-1"], pressed);
        Assert.Equal(0, clicks);

        view.RemoveMarker(marker);
        // The same click now reaches the province, so the marker alone had held it back.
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
        // All three samples use this one place, so the camera must not move between them.
        var place = PlaceOf(view, map, "Galatia") + new Point(-14, -12);
        var earth = ColorAt(game, place);

        map.SetProvinceColor(province.Index, new Rgba(0.1f, 0.2f, 0.9f));
        game.WaitSeconds(1);
        var blue = ColorAt(game, place);
        // The gap between blue and red is compared, not blue alone, so a merely brighter pixel
        // does not pass. If the earth had blue 90 and red 120, its gap of -30 would have to rise
        // above 0.
        Assert.True(blue.Blue - blue.Red > earth.Blue - earth.Red + 30, $"{earth} became {blue}");

        map.SetProvinceColor(province.Index, Rgba.Transparent);
        game.WaitSeconds(1);
        // Transparent means no colour, and the earth must return exactly, with no trace of the
        // blue.
        Assert.Equal(earth, ColorAt(game, place));
    });

    [Fact]
    public void A_map_that_was_dragged_pointed_at_and_coloured_looks_like_one_drawn_afresh() => Play((game, map, view) =>
    {
        // The fleet is hidden so that ships cannot add differences between the two pictures.
        view.Fleet.Visible = false;
        view.IsDragConstant = true;
        map.FlyToProvince(map.GetProvince("Swabia").Index, 0f, 0.025f);
        game.WaitUntil(() => view.IsComplete, 30f);
        game.WaitSeconds(1);
        // Each round drags, points and colours in turn, so that errors of partial redrawing would
        // add up in the kept picture.
        foreach (var (way, province) in new[] { (new Point(-333, -201), "Bohemia"), (new Point(-420, 37), "Moravia"), (new Point(391, 150), "Bavaria") })
        {
            game.Drag(new Point(700, 400), new Point(700, 400) + way);
            game.MoveTo(PlaceOf(view, map, province));
            map.SetProvinceColor(map.GetProvince(province).Index, new Rgba(0.1f, 0.2f, 0.9f));
            game.WaitSeconds(0.7f);
        }

        using var kept = SKBitmap.Decode(game.SavePicture("map-kept"));
        // Draws everything again with the camera and the pointer unmoved, so the pictures may
        // differ only by what had gone stale.
        map.Redraw();
        game.WaitFrames();
        using var fresh = SKBitmap.Decode(game.SavePicture("map-fresh"));
        // Counts bytes, not pixels. A byte may be off by up to 16, and no more than 60 of them may
        // be off by more.
        Assert.InRange(kept.Bytes.Zip(fresh.Bytes).Count(pair => Math.Abs(pair.First - pair.Second) > 16), 0, 60);
    });

    [Fact]
    public void Names_and_borders_keep_up_with_lands_that_change_hands_in_every_frame() => Play((game, map, view) =>
    {
        view.Fleet.Visible = false;
        game.WaitUntil(() => view.IsComplete, 30f);
        for (var i = 0; i < 200; i++)
        {
            // The two factors spread the changes over the map: round 0 gives province 0 to country
            // 0, round 1 province 11 to country 7. The remainders keep both indices in range.
            map.TransferProvince(i * 7 % map.Countries.Count, i * 11 % map.Provinces.Count);
            game.WaitFrames();
        }

        game.WaitUntil(() => view.IsComplete, 10f);
        game.WaitSeconds(1);
        using var followed = SKBitmap.Decode(game.SavePicture("lands-followed"));

        // Built after the last transfer from the same map, this view has never had to follow a
        // change and serves as the measure.
        using var later = new MapView(game.Window.GraphicsDevice, map, GamePlatform.Assets.ContentPath);
        later.Fleet.Visible = false;
        game.Window.Pointer.Layer = later;
        game.WaitFrames(2);
        game.WaitUntil(() => later.IsComplete, 30f);
        game.WaitSeconds(1);
        using var fresh = SKBitmap.Decode(game.SavePicture("lands-fresh"));
        Assert.InRange(followed.Bytes.Zip(fresh.Bytes).Count(pair => Math.Abs(pair.First - pair.Second) > 16), 0, 60);
        // The first view goes back before the second is disposed at the end of the test, so the
        // window does not keep a disposed one.
        game.Window.Pointer.Layer = view;
    });

    [Fact]
    public void A_flight_shows_its_province_clear_of_the_panel_and_no_bare_table() => Play((_, map, view) =>
    {
        // The last panel is 1.25 times the size of the others, rounded.
        foreach (var (window, panel) in new[]
        {
            (new Point(1280, 720), new Point(598, 505)), (new Point(1920, 1080), new Point(598, 505)), (new Point(2560, 1440), new Point(748, 631)),
        })
        {
            foreach (var plane in new[] { MapPlane.Europe, MapPlane.Asia })
            {
                view.Camera.SetWindow(plane);
                view.Camera.SetArea(new Rectangle(Point.Zero, window));
                view.Camera.Cover(panel.X, 48);
                view.Camera.GetPanelBottom = () => panel.Y;
                foreach (var province in new[] { "Flanders", "Logres", "Armorica", "Munster", "Gallaecia", "Galatia" })
                {
                    // A flight of 0 seconds arrives at once, so the place can be measured without
                    // waiting for a frame.
                    map.FlyToProvince(map.GetProvince(province).Index, 0f, 0.025f);
                    var place = PlaceOf(view, map, province);
                    // The view may pass the left limit by one unit at most, or bare table would
                    // show there.
                    Assert.True(view.Camera.View.X >= view.Camera.Limits.X - 1f, $"Table beside {province} in {window}");
                    // It is enough to be 50 beyond the panel in one direction. In the window of
                    // 1280x720 that means x above 648 or y above 555, and in both cases x below
                    // 1230 and y below 670.
                    Assert.True(
                        (place.X > panel.X + 50 || place.Y > panel.Y + 50) && place.X < window.X - 50 && place.Y < window.Y - 50,
                        $"{province} at {place} in {window}");
                }
            }
        }
    });

    [Fact]
    public void A_window_that_was_larger_for_a_while_shows_the_same_land_again() => Play((_, map, view) =>
    {
        var (usual, camera) = (new Rectangle(0, 0, 1280, 800), view.Camera);
        foreach (var larger in new[] { new Point(1920, 1080), new Point(2560, 1440), new Point(3840, 2160) })
        {
            foreach (var province in new[] { "Munster", "Gallaecia", "Swabia", "Galatia" })
            {
                // Area and cover are set anew for each province, so that no case starts from the
                // camera of the last.
                camera.SetArea(usual);
                camera.Cover(598, 48);
                map.FlyToProvince(map.GetProvince(province).Index, 0f, 0.025f);
                var before = PlaceOf(view, map, province);

                // The panels grow with the window, one frame later.
                camera.SetArea(new Rectangle(Point.Zero, larger));
                // The magnification is read after SetArea, so that it belongs to the new window.
                camera.Cover((int)(598 * camera.Magnification), (int)(48 * camera.Magnification));
                camera.SetArea(usual);
                camera.Cover(598, 48);
                // The straight distance between the two places must stay below 2 pixels, which
                // leaves room for rounding.
                Assert.True((PlaceOf(view, map, province) - before).ToVector2().Length() < 2f, $"{province} after {larger}");
            }
        }
    });

    [Fact]
    public void The_map_reaches_the_edge_of_every_window_that_it_fitted_before() => Play((_, _, view) =>
    {
        var (camera, sizes) = (view.Camera, new Point[] { new(1280, 720), new(1920, 1080), new(1920, 2160), new(3440, 1440), new(3840, 2160) });
        // Five sizes before, five after and two panel widths make 50 cases, among them those where
        // the size stays the same.
        foreach (var (before, after, panel) in sizes.SelectMany(before => sizes.SelectMany(after => new[] { (before, after, 58), (before, after, 598) })))
        {
            Resize(before, panel);
            // Zooms out as far as the limits allow, and the ten seconds passed to Update let the
            // movement end. The drag by a whole window's width then presses the view against the
            // right edge, where a change of size would uncover the table.
            camera.Zoom(Vector2.Zero, 0.01f);
            camera.Update(10f);
            camera.Drag(new Vector2(-before.X, 0f));
            Resize(after, panel);
            Assert.True(camera.View.Right <= camera.Limits.Right + 2f, $"{before} became {after} beside {panel}: {camera.View.Right} of {camera.Limits.Right}");
        }

        void Resize(Point size, int panel)
        {
            camera.SetArea(new Rectangle(Point.Zero, size));
            camera.Cover((int)(panel * camera.Magnification), (int)(48 * camera.Magnification));
        }
    });

    private static void Play(Action<GameDriver, WorldMap, MapView> test) => GameDriver.Play(game =>
    {
        // An empty scene takes the place of the menu, so that no interface catches the pointer or
        // covers the map.
        game.Window.Stage.Register("Scenes/MapAlone", _ => { });
        game.Window.Stage.Load("Scenes/MapAlone");
        game.WaitFrames(2);
        var map = WorldMap.Load(GamePlatform.Assets);
        var view = new MapView(game.Window.GraphicsDevice, map, GamePlatform.Assets.ContentPath);
        game.Window.Pointer.Layer = view;
        game.WaitFrames(2);
        test(game, map, view);
    });

    /// <summary>
    /// Goes from the map's coordinates to the sheet and from there through the camera to whole
    /// pixels. The result holds only for the camera's present position, so it must be asked for
    /// again after each movement.
    /// </summary>
    private static Point PlaceOf(MapView view, WorldMap map, string province)
    {
        var (x, y) = view.Shapes.ToSheet(map.GetProvince(province).CenterX, map.GetProvince(province).CenterY);
        var place = view.Camera.ToScreen(new Vector2(x, y));
        return new Point((int)MathF.Round(place.X), (int)MathF.Round(place.Y));
    }

    /// <summary>
    /// Takes a new picture at each call, so a caller must first wait until its change has been
    /// drawn.
    /// </summary>
    private static SKColor ColorAt(GameDriver game, Point place)
    {
        using var picture = SKBitmap.Decode(game.SavePicture("map-colour"));
        return picture.GetPixel(place.X, place.Y);
    }
}
