namespace Veyrand.Core.Sports;

/// <summary>Holds the running Baseball season (dormant).</summary>
public class BaseballDataContainer
{
    public static BaseballDataContainer Instance { get; } = new();

    public void RestartGame()
    {
    }
}
