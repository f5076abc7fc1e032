using Microsoft.Xna.Framework;
using Newtonsoft.Json;

namespace Veyrand.Game.Map;

/// <summary>A ship as the content has it. Its size, speed and waypoints are measured in pixels of the sheet.</summary>
public sealed record ShipRoute(string Picture, float Size, float Speed, float[][] Waypoints)
{
    /// <summary>The pictures show the ships sailing east.</summary>
    private static readonly Vector3 BowToTheEast = new(0f, -90f, 0f);

    public static List<ShipRoute> Load(string contentPath) =>
        JsonConvert.DeserializeObject<List<ShipRoute>>(File.ReadAllText(Path.Combine(contentPath, "map", "ships.json")));

    /// <summary>A ship that lies at one of the waypoints.</summary>
    public ShipActor Launch(int waypoint)
    {
        var waypoints = new SceneObject();
        waypoints.Children.AddRange(Waypoints.Select(place => new SceneObject { Position = new Vector3(place[0], 0f, place[1]) }));
        return new ShipActor(waypoints.Children[waypoint].Position, waypoints) { MoveSpeed = Speed, LookAdjusterVector = BowToTheEast };
    }
}
