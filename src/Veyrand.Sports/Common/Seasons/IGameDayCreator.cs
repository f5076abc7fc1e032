namespace Veyrand.Sports.Common;

/// <summary>A season to which the playoffs can add days.</summary>
public interface IGameDayCreator
{
    void AddNewGameDay(GameDay gameDay);
}
