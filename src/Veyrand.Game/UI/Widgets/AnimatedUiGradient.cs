using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>A gradient whose direction swings from one angle to another and back without end, like light on metal.</summary>
public sealed class AnimatedUiGradient : UiGradient
{
    public float MinAngle { get; set; }

    public float MaxAngle { get; set; } = 180f;

    /// <summary>Seconds for the way in one direction.</summary>
    public float TotalDurationS { get; set; } = 4f;

    protected override void OnPlacedChanged()
    {
        base.OnPlacedChanged();
        Stage.Current.Tweens.Cancel(this, nameof(Angle));
        if (IsPlaced)
        {
            Angle = MinAngle;
            Stage.Current.Tweens.Run(this, nameof(Angle), TotalDurationS, Ease.InOutSine, t => Angle = float.Lerp(MinAngle, MaxAngle, t)).Loop(-1, true);
        }
    }
}
