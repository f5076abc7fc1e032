using Microsoft.Xna.Framework;
using Veyrand.Core.Goals;
using Veyrand.Core.Platform;
using Veyrand.Game.Host;
using Veyrand.Game.Map;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Goals;

/// <summary>Holds the lessons' hand over the province that is to be clicked, wherever the map has moved it.</summary>
public sealed class LessonMapCursor : OrvantaComponent
{
    public TutorialCursor Cursor;

    protected override void Update(float seconds)
    {
        var place = Lessons.Current == null ? null : FindPlace();
        Cursor.SetActive(place != null);
        if (place is { } point)
        {
            (Cursor.Widget.Left, Cursor.Widget.Top) = (point / UiResources.PixelsPerUnit).ToPoint();
        }
    }

    /// <summary>In pixels; null where a click would not reach the map.</summary>
    private Vector2? FindPlace()
    {
        if (VeyrandWindow.Current.Pointer.Layer is not MapView map
            || Lessons.FindProvince() is not { } province
            || GamePlatform.Map.GetProvinceById(province.MapProvinceId) is not { } land)
        {
            return null;
        }

        var (x, y) = map.Shapes.ToSheet(land.CenterX, land.CenterY);
        var place = map.Camera.ToScreen(new Vector2(x, y));
        var isInWindow = new Rectangle(Point.Zero, VeyrandWindow.Current.PixelSize).Contains(place);
        return isInWindow && Widget.Desktop.Widgets.All(root => !root.Visible || root.HitTest(place.ToPoint()) == null) ? place : null;
    }
}
