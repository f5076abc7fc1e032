/*
 * Keeps the result of one game, from its scheduling with two team ids to the scores and logs that
 * initFromGame takes over once it is played. The logs stay keyed by inning, so BaseballGameHelper
 * can rate a starter from them later.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

/// <summary>The box score of one scheduled game, with each side's log by inning.</summary>
public class BaseballGameScore : GameScore
{
    public const int GAME_TURN_HOME = 0;
    public const int GAME_TURN_AWAY = 1;

    public int inningsCount;
    public Dictionary<int, List<GameHit>> HomeHitResults = [];
    public Dictionary<int, List<GameHit>> VisitorHitResults = [];
    public int homeTeamScore;
    public int visitorTeamScore;
    public string summary;
    public BaseballTeam homeTeam;
    public BaseballTeam visitorTeam;

    public BaseballGameScore() => id = RandomExtension.GenerateId();

    public int WinnerScore => Math.Max(homeTeamScore, visitorTeamScore);

    public int LoserScore => Math.Min(homeTeamScore, visitorTeamScore);

    /// <summary>
    /// Rests on a finished game having a winner with at least one run; 0-0 reads as not played.
    /// </summary>
    public bool HasBeenPlayed => WinnerScore > 0;

    public void initFromGame(BaseballGame game)
    {
        if (game == null)
        {
            return;
        }

        homeTeamId = game.HomeTeam.id;
        visitorTeamId = game.VisitorTeam.id;
        homeTeamScore = game.HomeTeamScore;
        visitorTeamScore = game.VisitorTeamScore;
        // The logs are shared with the game, not copied, so later events would show up here too.
        HomeHitResults = game.homeHitResults;
        VisitorHitResults = game.visitorHitResults;
        summary = "Completed";
        // The visitors bat first, so their log has an entry even for an inning in which the home
        // side does not bat.
        inningsCount = VisitorHitResults.Count;
    }

    public void copy(BaseballGameScore other)
    {
        // Takes over the identity as well, but not the team ids, so both scores should be of the
        // same matchup.
        id = other.id;
        inningsCount = other.inningsCount;
        summary = other.summary;
        homeTeamScore = other.homeTeamScore;
        visitorTeamScore = other.visitorTeamScore;
        HomeHitResults = other.HomeHitResults;
        VisitorHitResults = other.VisitorHitResults;
    }

    public override int getGameScoreForPitcher(SportsTeam pitcherTeam) =>
        BaseballGameHelper.getGameScoreForStarter(pitcherTeam.id == homeTeamId ? VisitorHitResults : HomeHitResults);

    public override int getHomeTeamScore() => homeTeamScore;

    public override int getVisitorTeamScore() => visitorTeamScore;
}
