/*
 * Maps linear progress to eased progress in closed form, with InOutBack built from the two Back
 * curves at half size.
 */
namespace Veyrand.Game.UI;

/// <summary>The curves behind the eases: 0 gives 0, 1 gives 1.</summary>
public static class EaseCurves
{
    /// <summary>
    /// Makes InBack dip to about -0.1 and OutBack rise to about 1.1 before settling.
    /// </summary>
    private const float Overshoot = 1.70158f;

    public static float Apply(this Ease ease, float t) => ease switch
    {
        Ease.InSine => 1f - MathF.Cos(t * MathF.PI / 2f),
        Ease.OutSine => MathF.Sin(t * MathF.PI / 2f),
        Ease.InOutSine => (1f - MathF.Cos(t * MathF.PI)) / 2f,
        Ease.InBack => t * t * (((Overshoot + 1f) * t) - Overshoot),
        Ease.OutBack => 1f - ((1f - t) * (1f - t) * (((Overshoot + 1f) * (1f - t)) - Overshoot)),
        Ease.InOutBack => t < 0.5f ? Ease.InBack.Apply(2f * t) / 2f : (1f + Ease.OutBack.Apply((2f * t) - 1f)) / 2f,
        _ => t,
    };
}
