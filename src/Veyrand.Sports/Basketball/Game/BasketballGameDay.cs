/*
 * Keeps a day's box scores in the order they were added and has them drop their team references
 * before a save.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Basketball;

/// <summary>The box scores of one day of a basketball schedule.</summary>
[Stored]
public class BasketballGameDay : GameDay
{
    private List<BasketballGameScore> listGameScores = [];

    public List<BasketballGameScore> GetListGameScores() => listGameScores;

    public void AddGameScore(BasketballGameScore gameScore) => listGameScores.Add(gameScore);

    /// <summary>
    /// Matches the team on either side and returns the first score added, or null when the team has
    /// none that day.
    /// </summary>
    public BasketballGameScore GetGameScoreByTeamId(string teamId) => listGameScores.Find(score => score.homeTeamId == teamId || score.visitorTeamId == teamId);

    public BasketballGameScore GetGameScoreById(string gamescoreId) => listGameScores.Find(score => score.id == gamescoreId);

    public override void PrepareForSave() => listGameScores.ForEach(score => score.prepareForSave());
}
