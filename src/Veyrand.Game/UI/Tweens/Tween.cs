/*
 * Turns elapsed time into eased progress and passes it to a callback. Tweens creates it and calls
 * Advance each frame while IsRunning holds, then drops it. After, Loop and OnDone return the same
 * object, so they can be chained right after creation. Cancel leaves the value where it stands and
 * skips the completion.
 */
namespace Veyrand.Game.UI;

/// <summary>A value that moves over time. It ends with the object it belongs to, without calling its completion.</summary>
public sealed class Tween
{
    private readonly Action<float> apply;
    private readonly float duration;
    private readonly Ease ease;
    private Action completed;
    private float elapsed;
    private float delay;
    /// <summary>
    /// Counts single legs: there and back once takes Loop(2, true). Zero or less never runs out.
    /// </summary>
    private int roundsLeft = 1;
    private bool goesBack;
    private bool isReturning;

    internal Tween(object owner, string property, float duration, Ease ease, Action<float> apply)
    {
        Owner = owner;
        Property = property;
        this.duration = duration;
        this.ease = ease;
        this.apply = apply;
    }

    public bool IsRunning { get; private set; } = true;

    internal object Owner { get; }

    internal string Property { get; }

    /// <summary>Holds the start back by so many seconds.</summary>
    public Tween After(float seconds)
    {
        delay = seconds;
        return this;
    }

    /// <summary>Plays so many times, -1 without end; there and back again when <paramref name="yoyo"/>.</summary>
    public Tween Loop(int rounds = -1, bool yoyo = false)
    {
        roundsLeft = rounds;
        goesBack = yoyo;
        return this;
    }

    public Tween OnDone(Action action)
    {
        completed += action;
        return this;
    }

    public void Cancel() => IsRunning = false;

    internal void Advance(float seconds)
    {
        if (delay > 0f)
        {
            delay -= seconds;
            if (delay > 0f)
            {
                return;
            }

            // The time beyond the delay counts as movement: 0.1 left and a frame of 0.25 gives
            // 0.15.
            seconds = -delay;
        }

        elapsed += seconds;
        while (elapsed >= duration && IsRunning)
        {
            if (roundsLeft > 0 && --roundsLeft == 0)
            {
                IsRunning = false;
                // Lands exactly on the end value, however far the frame overshot.
                apply(isReturning ? 0f : 1f);
                completed?.Invoke();
                return;
            }

            // Keeps the surplus so loops hold their pace: 1.1 of 1 second goes on at 0.1.
            elapsed = duration > 0f ? elapsed - duration : 0f;
            isReturning = goesBack && !isReturning;
            // Without this break an endless tween of no duration would loop here forever.
            if (duration <= 0f)
            {
                break;
            }
        }

        if (IsRunning)
        {
            var t = duration > 0f ? elapsed / duration : 1f;
            apply(ease.Apply(isReturning ? 1f - t : t));
        }
    }
}
