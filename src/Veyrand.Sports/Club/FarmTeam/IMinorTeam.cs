using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Club;

/// <summary>What a season asks of the coach's farm team.</summary>
public interface IMinorTeam
{
    double GetCurrentPayroll();

    double GetNextYearPayroll();

    /// <summary>Plays the farm team's game of the day; true when it won.</summary>
    bool HandleMinorTeam(SportsTeam foundTeam, bool hasBigLeagueWon, IPostmanEngine postmanEngine, SeasonConfig seasonConfig);

    List<T> GetListPlayers<T>()
        where T : SportsPlayer;

    T GetPlayerById<T>(string playerId)
        where T : SportsPlayer;

    void GenerateListTitlesIfNeeded();
}
