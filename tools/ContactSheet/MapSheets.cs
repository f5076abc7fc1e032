using Microsoft.Xna.Framework.Graphics;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Game.Host;
using Veyrand.Game.Map;

namespace Veyrand.Tools.ContactSheet;

/// <summary>The map from afar, from the middle and from near, as its window shows it; this one needs a screen.</summary>
internal static class MapSheets
{
    private static readonly (string Name, float Zoom)[] heights = [("far", 0.12f), ("middle", 0.045f), ("near", 0.015f)];

    // In the game the kingdoms of a running world give their colours.
    private static readonly Rgba[] colors =
    [
        new(0.27f, 0.45f, 0.7f), new(0.78f, 0.3f, 0.27f), new(0.86f, 0.7f, 0.3f), new(0.4f, 0.62f, 0.33f),
        new(0.55f, 0.4f, 0.65f), new(0.85f, 0.52f, 0.25f), new(0.35f, 0.62f, 0.62f),
    ];

    public static void Draw(Sheets sheets)
    {
        var wanted = heights.Where(height => sheets.IsWanted("map-" + height.Name)).ToList();
        if (wanted.Count == 0)
        {
            return;
        }

        var data = Directory.CreateTempSubdirectory("veyrand-sheets-").FullName;
        try
        {
            using var window = new VeyrandWindow(
                new WindowOptions { Width = 1600, Height = 1000, DataPath = data, FirstScene = SceneNames.Gallery, FixedFrameSeconds = 1f / 60f });
            window.RunOneFrame();
            window.Stage.Register("Scenes/MapAlone", _ => { });
            window.Stage.Load("Scenes/MapAlone");
            var map = WorldMap.Load(GamePlatform.Assets);
            var view = new MapView(window.GraphicsDevice, map, GamePlatform.Assets.ContentPath);
            window.Pointer.Layer = view;
            foreach (var province in map.Provinces)
            {
                map.SetProvinceColor(province.Index, colors[province.Country.UniqueId * 3 % colors.Length]);
            }

            foreach (var (name, zoom) in wanted)
            {
                map.FlyToProvince(map.GetProvince("Swabia").Index, 0f, zoom);
                for (var frame = 0; frame < 40 || (!view.IsComplete && frame < 2000); frame++)
                {
                    window.RunOneFrame();
                }

                window.SavePicture(sheets.GetFile("map-" + name));
            }
        }
        catch (NoSuitableGraphicsDeviceException)
        {
            Console.WriteLine("There is no screen to draw the map on.");
        }
        finally
        {
            Directory.Delete(data, true);
        }
    }
}
