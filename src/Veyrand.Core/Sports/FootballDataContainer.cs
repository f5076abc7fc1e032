namespace Veyrand.Core.Sports;

/// <summary>Holds the running Football season (dormant).</summary>
public class FootballDataContainer
{
    public object season;
    public object currentGame;

    public static FootballDataContainer Instance { get; } = new();
}
