using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>A finished football season, of which only the champion and the coach's record are kept.</summary>
[Stored]
public class FootballHistory : SportsSeasonHistory
{
    public FootballHistory()
    {
    }

    public FootballHistory(int year, string championId, bool didCoachMadePlayoffs, int coachWins, int coachLoses)
        : base(year, championId, didCoachMadePlayoffs, coachWins, coachLoses)
    {
    }
}
