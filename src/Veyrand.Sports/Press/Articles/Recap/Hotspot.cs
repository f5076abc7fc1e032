using Veyrand.Sports.Baseball;

namespace Veyrand.Sports.Press;

/// <summary>A half-inning worth telling: its events, the score of the batting side and of the other before it, and the runs that it brought.</summary>
public record Hotspot(int inning, bool isHomeTeam, List<GameHit> listHits, int ScoreBefore, int OpponentScore, int Runs)
{
    public bool isTakingLeadInning() => ScoreBefore <= OpponentScore && ScoreBefore + Runs > OpponentScore;
}
