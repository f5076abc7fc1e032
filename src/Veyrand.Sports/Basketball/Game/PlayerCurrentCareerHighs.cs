namespace Veyrand.Sports.Basketball;

/// <summary>A player's single-game records as they stood before a game.</summary>
public class PlayerCurrentCareerHighs
{
    public string PlayerId;
    public bool IsHome;
    public int Points;
    public int Rebounds;
    public int Assists;

    public PlayerCurrentCareerHighs()
    {
    }

    public PlayerCurrentCareerHighs(BasketballPlayer player, bool isHomePlayer)
    {
        PlayerId = player.id;
        IsHome = isHomePlayer;
        Points = player.MaxPoints;
        Rebounds = player.MaxRebounds;
        Assists = player.MaxAssists;
    }

    /// <summary>Whether the line beats an earlier high by a number worth telling.</summary>
    public bool IsBeatenBy(BasketGameStats line)
    {
        static bool Beats(int value, int high, int notable) => high > 0 && value > high && value > notable;

        return Beats(line.PointsMade, Points, 20) || Beats(line.ReboundsMade, Rebounds, 15) || Beats(line.assists, Assists, 7);
    }
}
