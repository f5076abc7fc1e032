namespace Veyrand.Sports.Basketball;

/// <summary>One scoring event of a basketball game.</summary>
public class GameAction(bool isHomeTeam, int points)
{
    public bool IsHomeTeam = isHomeTeam;
    public int Points = points;
}
