namespace Veyrand.Game.UI;

/// <summary>Waits for a pause in something that keeps happening, such as typing.</summary>
public sealed class Countdown(float seconds)
{
    private float left;

    public void Restart() => left = seconds;

    public void Stop() => left = 0f;

    /// <summary>Lets time pass; true once, when it has just run out.</summary>
    public bool Tick(float elapsed) => left > 0f && (left -= elapsed) <= 0f;
}
