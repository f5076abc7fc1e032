using Microsoft.Xna.Framework;

namespace Veyrand.Game.Map;

/// <summary>A decoration of the map that moves towards a target.</summary>
public class GenericActor : SceneObject
{
    private const float Arrived = 0.001f;

    /// <summary>Pixels of the sheet a second.</summary>
    public float MoveSpeed = 1f;

    /// <summary>Where it is bound; null while it rests.</summary>
    public SceneObject TargetTransform;

    public virtual void Update(float seconds)
    {
        if (ShouldStayGrounded())
        {
            Position.Y = 0f;
        }

        if (TargetTransform == null)
        {
            return;
        }

        var target = TargetTransform.Position;
        if (LookAt(target))
        {
            EulerAngles += GetLookAtAdjuster();
        }

        var (distance, step) = (Vector3.Distance(Position, target), MoveSpeed * seconds);
        Position = distance <= step ? target : Vector3.Lerp(Position, target, step / distance);
        if (Vector3.Distance(Position, target) < Arrived)
        {
            TargetTransform = null;
        }
    }

    /// <summary>Added to the angles after turning, for a picture that does not face north.</summary>
    protected virtual Vector3 GetLookAtAdjuster() => Vector3.Zero;

    protected virtual bool ShouldStayGrounded() => true;
}
