/*
 * Keeps a ship going round its waypoints: the inherited Update steers and moves it and clears the
 * target on arrival, then the override here sets the next one.
 */
using Microsoft.Xna.Framework;

namespace Veyrand.Game.Map;

/// <summary>A ship that sails from waypoint to waypoint, round and round.</summary>
public sealed class ShipActor : GenericActor
{
    /// <summary>Its children are the waypoints.</summary>
    public readonly SceneObject WaypointsContainer;

    public Vector3 LookAdjusterVector;
    public int CurrentWaypointIndex;

    private readonly List<SceneObject> listWaypoints;

    public ShipActor(Vector3 position, SceneObject waypointsContainer)
    {
        Position = position;
        WaypointsContainer = waypointsContainer;
        listWaypoints = [.. WaypointsContainer.Children];
        TargetTransform = listWaypoints.MinBy(waypoint => Vector3.DistanceSquared(waypoint.Position, position));
        // Without waypoints MinBy gives null and IndexOf -1, which becomes 0; Update then leaves
        // the ship at rest.
        CurrentWaypointIndex = Math.Max(0, listWaypoints.IndexOf(TargetTransform));
    }

    public override void Update(float seconds)
    {
        base.Update(seconds);
        if (TargetTransform == null && listWaypoints.Count > 0)
        {
            // The remainder closes the round: with 4 waypoints, 3 is followed by 0.
            CurrentWaypointIndex = (CurrentWaypointIndex + 1) % listWaypoints.Count;
            TargetTransform = listWaypoints[CurrentWaypointIndex];
        }
    }

    protected override Vector3 GetLookAtAdjuster() => LookAdjusterVector;

    protected override bool ShouldStayGrounded() => false;
}
