/*
 * Keeps the map's markers in one list, draws them in the order they were added, and finds the one
 * under a point. Drawing and hit testing share the same place and size calculation, so a marker is
 * pressed where it is seen. Sizes and shifts are held in pixels of a usual window and multiplied
 * by the camera's magnification.
 */
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Veyrand.Game.UI;

namespace Veyrand.Game.Map;

public sealed partial class MapView
{
    /// <summary>A marker of scale 0.005 is this many pixels wide in a usual window.</summary>
    private const float PixelsPerScale = 44f / 0.005f;

    private readonly List<MapMarker> markers = [];

    /// <summary>Puts a picture of the art on the plane.</summary>
    public MapMarker AddMarker(string picture, float planeX, float planeY, float scale = 0.005f)
    {
        var (x, y) = Shapes.ToSheet(planeX, planeY);
        var marker = new MapMarker(picture, new Vector2(x, y), scale * PixelsPerScale);
        markers.Add(marker);
        return marker;
    }

    public void RemoveMarker(MapMarker marker) => markers.Remove(marker);

    /// <summary>
    /// Searches from the end, because a later marker is painted over an earlier one; the hit area
    /// is a circle as wide as the picture.
    /// </summary>
    private MapMarker FindMarker(Vector2 screen) =>
        markers.FindLast(marker => marker.HasPointerEvents && (GetScreenPlace(marker) - screen).Length() < GetSize(marker) / 2f);

    /// <summary>Markers of the same place stand side by side, so that each can be pressed.</summary>
    private Vector2 GetScreenPlace(MapMarker marker)
    {
        // Centres the row on the shared place: three markers of size 44 shift by -44, 0 and 44
        // before magnification.
        var row = markers.FindAll(other => other.Place == marker.Place);
        var shift = new Vector2((row.IndexOf(marker) - ((row.Count - 1) / 2f)) * marker.Size, -marker.Lift * lettering.Nearness);
        return Camera.ToScreen(marker.Place) + (shift * Camera.Magnification);
    }

    private int GetSize(MapMarker marker) => (int)(marker.Size * Camera.Magnification);

    private void DrawMarkers()
    {
        if (markers.Count == 0)
        {
            return;
        }

        batch.Begin(SpriteSortMode.Deferred, BlendState.AlphaBlend, SamplerState.LinearClamp);
        foreach (var marker in markers)
        {
            var size = GetSize(marker);
            if (UiResources.Art.Get(marker.Picture, size, size) is { } picture)
            {
                var place = GetScreenPlace(marker);
                var corner = new Vector2(MathF.Round(place.X - (size / 2f)), MathF.Round(place.Y - (size / 2f)));
                batch.Draw(picture.Texture, corner, picture.Place, Color.White);
            }
        }

        batch.End();
    }
}
