namespace Veyrand.Core.Sports;

/// <summary>Holds the running Basketball season (dormant).</summary>
public class BasketballDataContainer
{
    public static BasketballDataContainer Instance { get; } = new();

    public void RestartGame()
    {
    }
}
