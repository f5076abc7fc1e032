using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>The box score of a sport that is played for points and has no pitcher; both scores are 0 until it is played.</summary>
public abstract class PointsGameScore : GameScore
{
    public const int GAME_TURN_HOME = 0;
    public const int GAME_TURN_AWAY = 1;

    public int finalHomeTeamScore;
    public int finalVisitorTeamScore;
    public string summary;

    protected PointsGameScore() => id = RandomExtension.GenerateId();

    public override int getGameScoreForPitcher(SportsTeam pitcherTeam) => 0;

    public override int getHomeTeamScore() => finalHomeTeamScore;

    public override int getVisitorTeamScore() => finalVisitorTeamScore;

    /// <summary>The greater final score, in football and basketball.</summary>
    public int getWinnerScore() => Math.Max(finalHomeTeamScore, finalVisitorTeamScore);

    /// <summary>The smaller final score, in football and basketball.</summary>
    public int getLoserScore() => Math.Min(finalHomeTeamScore, finalVisitorTeamScore);

    public bool hasBeenPlayed() => getWinnerScore() > 0;

    protected void Complete(SportsTeam home, int homePoints, SportsTeam visitor, int visitorPoints)
    {
        (homeTeamId, finalHomeTeamScore) = (home.id, homePoints);
        (visitorTeamId, finalVisitorTeamScore) = (visitor.id, visitorPoints);
        summary = "Completed";
    }

    /// <summary>Takes over another box score's id and result; the team ids stay.</summary>
    protected void CopyResult(PointsGameScore other)
    {
        id = other.id;
        finalHomeTeamScore = other.finalHomeTeamScore;
        finalVisitorTeamScore = other.finalVisitorTeamScore;
        summary = other.summary;
    }
}
