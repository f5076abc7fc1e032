using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Football;

/// <summary>The games of one day of the football schedule.</summary>
[Stored]
public class FootballGameDay : GameDay
{
    private List<FootballGameScore> listGameScores = [];

    public List<FootballGameScore> GetListGameScores() => listGameScores;

    public void addGameScore(FootballGameScore gameScore) => listGameScores.Add(gameScore);

    public FootballGameScore getGameScoreByTeamId(string teamId) => listGameScores.Find(score => score.homeTeamId == teamId || score.visitorTeamId == teamId);

    public FootballGameScore getGameScoreById(string gamescoreId) => listGameScores.Find(score => score.id == gamescoreId);

    public override void PrepareForSave() => listGameScores.ForEach(score => score.prepareForSave());
}
