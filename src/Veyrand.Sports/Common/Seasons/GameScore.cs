namespace Veyrand.Sports.Common;

/// <summary>One scheduled game of any sport and, once played, its result.</summary>
public abstract class GameScore
{
    public string id;
    public string homeTeamId;
    public string visitorTeamId;

    public abstract int getGameScoreForPitcher(SportsTeam pitcherTeam);

    public abstract string getWinnerTeamId();

    public abstract string getLoserTeamId();

    public abstract int getHomeTeamScore();

    public abstract int getVisitorTeamScore();
}
