using Veyrand.Core.Platform;
using Veyrand.Core.War;
using Veyrand.Game.Map;

namespace Veyrand.Game.Screens.Play;

/// <content>The markers on the map: one for each running war.</content>
public sealed partial class MapController
{
    private const float MarkerScale = 0.005f;

    /// <summary>How far a war's marker stands above the middle of its province.</summary>
    private const int MarkerYAdjuster = 34;

    private readonly Dictionary<string, MapMarker> mapWarIdAndMarker = [];

    public string WarSpriteObject = "marker-war";
    public string InternalWarSpriteObject = "marker-internal-war";
    public string FortressSpriteObject = "marker-fortress";

    /// <summary>Puts a tower on the plane; clicks go through it.</summary>
    public MapMarker AddFortressMarker(float x, float y, float scale)
    {
        var marker = mapView.AddMarker(FortressSpriteObject, x, y, scale);
        marker.HasPointerEvents = false;
        return marker;
    }

    private MapMarker AddWarMarker(float x, float y, VeyrandWar war, float scale)
    {
        var marker = mapView.AddMarker(war.IsInternalWar ? InternalWarSpriteObject : WarSpriteObject, x, y, scale);
        marker.Name = war.Id;
        marker.Lift = MarkerYAdjuster;
        return marker;
    }

    private void DrawWarMarkers()
    {
        var wars = VeyrandZizedEngine.Instance.ExportListWars().FindAll(war => !war.HasEnded);
        foreach (var war in wars)
        {
            if (!mapWarIdAndMarker.ContainsKey(war.Id) && GamePlatform.Map.GetProvinceById(war.CurrentProvinceId) is { } place)
            {
                mapWarIdAndMarker.Add(war.Id, AddWarMarker(place.CenterX, place.CenterY, war, MarkerScale));
            }
        }

        foreach (var id in mapWarIdAndMarker.Keys.Where(id => !wars.Exists(war => war.Id == id)).ToList())
        {
            mapView.RemoveMarker(mapWarIdAndMarker[id]);
            mapWarIdAndMarker.Remove(id);
        }
    }
}
