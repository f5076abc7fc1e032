using Microsoft.Xna.Framework;
using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>A bar that fills from one bound to the other, with "a / b" on it if wanted.</summary>
public sealed class CorgiProgressBar : OrvantaComponent
{
    public ProgressFill ForegroundBar;
    public RichLabel Label;
    public float AnimationSpeed = 0.5f;
    public bool WithLabel;

    /// <summary>The part shown last, from 0 to 1.</summary>
    public float CurrentPercent { get; private set; }

    /// <summary>
    /// Moves the bar to the value; with interpolation it starts from the part shown last and not from where a movement
    /// under way has got to.
    /// </summary>
    public void UpdateBar(float currentValue, float minValue, float maxValue, bool animate = true, bool animateWithInterpolation = false)
    {
        var part = currentValue == 0f || maxValue == minValue ? 0f : (currentValue - minValue) / (maxValue - minValue);
        part = Math.Clamp(part, 0f, 1f);
        if (animate)
        {
            var from = animateWithInterpolation ? CurrentPercent : ForegroundBar.Part;
            Stage.Current.Tweens.Run(ForegroundBar, "part", AnimationSpeed, Ease.OutSine, t => ForegroundBar.Part = MathHelper.Lerp(from, part, t));
        }
        else
        {
            Stage.Current.Tweens.Cancel(ForegroundBar, "part");
            ForegroundBar.Part = part;
        }

        CurrentPercent = part;
        if (WithLabel)
        {
            Label.Text = $"{(long)MathF.Round(currentValue):N0} / {(long)MathF.Round(maxValue):N0}";
        }
    }
}
