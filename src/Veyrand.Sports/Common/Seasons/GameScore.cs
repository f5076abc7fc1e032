namespace Veyrand.Sports.Common;

/// <summary>One scheduled game of any sport and, once played, its result.</summary>
public abstract class GameScore
{
    public string id;
    public string homeTeamId;
    public string visitorTeamId;

    private bool HasHomeTeamWon => getHomeTeamScore() > getVisitorTeamScore();

    public abstract int getGameScoreForPitcher(SportsTeam pitcherTeam);

    public string getWinnerTeamId() => HasHomeTeamWon ? homeTeamId : visitorTeamId;

    public string getLoserTeamId() => HasHomeTeamWon ? visitorTeamId : homeTeamId;

    public abstract int getHomeTeamScore();

    public abstract int getVisitorTeamScore();
}
