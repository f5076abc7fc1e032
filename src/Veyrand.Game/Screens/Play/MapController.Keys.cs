using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Goals;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Play;

/// <content>The keys that move the map and open the menu.</content>
public sealed partial class MapController
{
    /// <summary>Pixels a second.</summary>
    private const float PanSpeed = 900f;

    private const float ZoomPerSecond = 4f;

    private static readonly (Keys Key, Vector2 Way)[] PanKeys =
    [
        (Keys.Left, new Vector2(1f, 0f)),
        (Keys.Right, new Vector2(-1f, 0f)),
        (Keys.Up, new Vector2(0f, 1f)),
        (Keys.Down, new Vector2(0f, -1f)),
    ];

    private void ReadKeys(float seconds)
    {
        var keys = VeyrandWindow.Current.Keys;
        if (keys.IsDialogOpen)
        {
            return;
        }

        // Escape closes what is open; when nothing is, it opens the menu.
        if (keys.WasPressed(Keys.Escape) && ScreenManager.CurrentScreen == null)
        {
            PauseMenu.Show();
        }

        foreach (var (key, way) in PanKeys)
        {
            if (keys.IsHeld(key) && ScreenManager.CurrentScreen is not ArtefactsScreen)
            {
                mapView.Camera.Drag(way * PanSpeed * seconds);
            }
        }

        var zoom = (keys.IsHeld(Keys.OemPlus) || keys.IsHeld(Keys.Add) ? 1f : 0f) - (keys.IsHeld(Keys.OemMinus) || keys.IsHeld(Keys.Subtract) ? 1f : 0f);
        if (zoom != 0f)
        {
            mapView.Camera.Zoom(mapView.Camera.Middle, MathF.Pow(ZoomPerSecond, zoom * seconds));
        }

        if (keys.WasPressed(Keys.Home))
        {
            FlyHome();
        }
    }
}
