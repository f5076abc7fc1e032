using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>All movements under way. A new movement of the same property of the same object takes the place of the old one.</summary>
public sealed class Tweens
{
    private readonly List<Tween> tweens = [];
    private readonly List<Tween> running = [];

    /// <summary>Calls <paramref name="apply"/> with the eased way from 0 to 1, each frame until the time has passed.</summary>
    public Tween Run(object owner, string property, float seconds, Ease ease, Action<float> apply)
    {
        Cancel(owner, property);
        var tween = new Tween(owner, property, seconds, ease, apply);
        tweens.Add(tween);
        return tween;
    }

    public void Cancel(object owner, string property = null)
    {
        foreach (var tween in tweens)
        {
            if (ReferenceEquals(tween.Owner, owner) && (property == null || tween.Property == property))
            {
                tween.Cancel();
            }
        }
    }

    /// <summary>True while this widget grows or shrinks, or any that it stands in.</summary>
    public bool IsScaling(Widget widget)
    {
        for (; widget != null; widget = widget.Parent)
        {
            if (tweens.Exists(tween => tween.IsRunning && tween.Property == TweenExtensions.Scale && ReferenceEquals(tween.Owner, widget)))
            {
                return true;
            }
        }

        return false;
    }

    internal void Update(float seconds)
    {
        running.Clear();
        running.AddRange(tweens);
        foreach (var tween in running)
        {
            if (tween.IsRunning)
            {
                tween.Advance(seconds);
            }
        }

        tweens.RemoveAll(tween => !tween.IsRunning);
    }
}
