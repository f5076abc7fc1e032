using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

/// <summary>One day of the schedule, stored under a key of its own.</summary>
[Stored]
public class BaseballGameDay : GameDay
{
    public List<BaseballGameScore> listGameScores = [];

    public void addGameScore(BaseballGameScore gameScore) => listGameScores.Add(gameScore);

    public void ScheduleGame(string homeTeamId, string visitorTeamId) =>
        addGameScore(new BaseballGameScore { homeTeamId = homeTeamId, visitorTeamId = visitorTeamId });

    public BaseballGameScore getGameScoreByTeamId(string teamId) => listGameScores.Find(score => score.homeTeamId == teamId || score.visitorTeamId == teamId);

    public BaseballGameScore getGameScoreById(string gameScoreId) => listGameScores.Find(score => score.id == gameScoreId);

    /// <summary>A baseball box score is stored whole, so there is nothing to drop.</summary>
    public override void PrepareForSave()
    {
    }
}
