using Microsoft.Xna.Framework;

namespace Veyrand.Game.Map;

/// <summary>A place above the map, and a way to face: X runs east and Z south in pixels of the sheet, Y is the height.</summary>
public class SceneObject
{
    public Vector3 Position;

    /// <summary>Degrees: X raises the nose, Y is the course, clockwise from the north, and Z leans to the side.</summary>
    public Vector3 EulerAngles;

    public List<SceneObject> Children { get; } = [];

    /// <summary>Turns towards a place, upright; false when it stands there already and so keeps its course.</summary>
    public bool LookAt(Vector3 place)
    {
        var way = place - Position;
        if (way == Vector3.Zero)
        {
            return false;
        }

        EulerAngles = new Vector3(
            float.RadiansToDegrees(MathF.Atan2(way.Y, float.Hypot(way.X, way.Z))), float.RadiansToDegrees(MathF.Atan2(way.X, -way.Z)), 0f);
        return true;
    }
}
