namespace Veyrand.Game.UI;

/// <summary>Lets the frame of a rare thing catch the light, over and over.</summary>
public sealed class Shimmer : Component
{
    private const float PulsesPerSecond = 0.5f;
    private const float Depth = 0.3f;

    private float time;

    /// <summary>Switched off, the widget stands at full strength again.</summary>
    public bool IsPlaying
    {
        get;
        set => (field, time, Widget.Opacity) = (value, 0f, 1f);
    }

    protected override void Update(float seconds)
    {
        if (IsPlaying)
        {
            time += seconds;
            Widget.Opacity = 1f - Depth + (Depth * MathF.Cos(time * MathF.Tau * PulsesPerSecond));
        }
    }
}
