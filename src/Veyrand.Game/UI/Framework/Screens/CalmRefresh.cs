namespace Veyrand.Game;

/// <summary>Redraws a screen when days pass, but at most four times a second, however fast they do.</summary>
public sealed class CalmRefresh(Action redraw)
{
    private const float Interval = 0.25f;

    private float sinceLast = Interval;
    private bool isWanted;

    /// <summary>Something may have changed.</summary>
    public void Request() => isWanted = true;

    /// <summary>To be called each frame.</summary>
    public void Update(float seconds)
    {
        sinceLast += seconds;
        if (isWanted && sinceLast >= Interval)
        {
            (isWanted, sinceLast) = (false, 0f);
            redraw();
        }
    }
}
