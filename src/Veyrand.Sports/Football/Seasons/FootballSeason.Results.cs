/*
 * Plays games without a human and books finished games in the league. generateScoreForGameScore
 * lets PlayToTheEnd run the game, copies the result into the score and passes the game to
 * updateTeamsFromGame. That method rates both teams once, then calls updateTeamFromGame for each
 * side, which books strategies and points before updateTeamStatsAfterGame moves fans and counts
 * the result.
 */
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Football;

/// <summary>Playing a game, and booking it.</summary>
public partial class FootballSeason
{
    /// <summary>
    /// Bounds the loop in PlayToTheEnd, so a game that never reaches its end cannot hang the
    /// season.
    /// </summary>
    private const int MostActionsInAGame = 500;

    public void generateScoreForGameScore(
        FootballGameScore gameScore,
        Dictionary<string, FootballTeam> mapTeams,
        IFootballOnFieldPersonaEngine personaEngine,
        FootballGameStrategies strategies,
        IAnalyticsSender analyticsSender)
    {
        // Both teams must be in the map; otherwise nothing is played and the score stays as it
        // was.
        if (mapTeams.GetValueOrDefault(gameScore.homeTeamId) is { } home && mapTeams.GetValueOrDefault(gameScore.visitorTeamId) is { } visitor)
        {
            var game = new FootballGame(home, visitor);
            PlayToTheEnd(game, personaEngine, strategies);
            gameScore.initFromGame(game);
            updateTeamsFromGame(game, playerTeamId: "", postmanEngine: null, analyticsSender);
        }
    }

    /// <summary>The computer calls every play. The team in possession knows what stops it; the other club's taste decides the rest.</summary>
    public static void PlayToTheEnd(FootballGame game, IFootballOnFieldPersonaEngine personaEngine, FootballGameStrategies strategies)
    {
        for (var actions = 0; !game.isFinished && actions < MostActionsInAGame; actions++)
        {
            // Read anew on each pass, because possession can change with a play.
            var team = game.currentOffenseTeam;
            game.playNextAction(
                personaEngine,
                team.GetOffensiveStrategy(game.driveNumber, game.driveDistance, game.distanceToGoal, strategies.listOffenseStrategies, game.isOvertime),
                team.GetDefensiveStrategy(
                    game.driveNumber, game.driveDistance, game.distanceToGoal, strategies.listDefenseStrategies, game.currentDefenseTeam));
        }

        if (!game.isFinished)
        {
            // Reached only when the cap ran out first; the game is told so before any caller books
            // it.
            game.onImpossibleGameSimulated();
        }
    }

    /// <summary>Books a finished game. One that was stored and loaded holds copies of the teams, so all is booked on the league's own.</summary>
    public void updateTeamsFromGame(FootballGame game, string playerTeamId, IPostmanEngine postmanEngine, IAnalyticsSender analyticsSender)
    {
        if (game != null)
        {
            updateEloFromGame(getTeamById(game.homeTeam.id), getTeamById(game.visitorTeam.id), game.WinnerTeam.id);
            updateTeamFromGame(game, playerTeamId, game.homeTeam, postmanEngine, analyticsSender);
            updateTeamFromGame(game, playerTeamId, game.visitorTeam, postmanEngine, analyticsSender);
        }
    }

    public void updateEloFromGame(SportsTeam homeTeam, SportsTeam visitorTeam, string winnerTeamId) =>
        SeasonRules.UpdateElo(homeTeam, visitorTeam, winnerTeamId);

    public void updateTeamFromGame(
        FootballGame game, string playerTeamId, FootballTeam gameTeam, IPostmanEngine postmanEngine, IAnalyticsSender analyticsSender)
    {
        // From here on the league's own team is changed; gameTeam, perhaps a copy, only goes to
        // BookCopies.
        var team = getTeamById(gameTeam.id);
        var hasWon = game.WinnerTeam.id == team.id;
        SeasonRules.BookCopies(this, freeAgentsTeam, gameTeam);
        team.UpdateTeamStrategy(team.id == game.homeTeam.id ? game.HomeStrategiesResults : game.VisitorStrategiesResults);
        // After a 24-17 game the winner adds 24 scored and 17 allowed, the loser 17 and 24.
        team.AddPointsScored(hasWon ? game.winnerScore : game.loserScore);
        team.AddPointsAllowed(hasWon ? game.loserScore : game.winnerScore);
        // Only this branch uses postmanEngine, so a caller may pass null when neither side is the
        // player's team.
        if (team.id == playerTeamId)
        {
            team.ApplyCoachingTeamBuildingBonus();
            SeasonRules.PlayMinorGame(this, team, hasWon, postmanEngine);
        }
        else
        {
            // Computer teams get their line-up put in order again after each game; the player's
            // own order is left alone.
            team.organizePositions();
        }

        // A team without a stats record still has its points booked, but neither fans nor result.
        if (getTeamStatsById(team.id) is { } stats)
        {
            updateTeamStatsAfterGame(game, team, stats, hasWon);
        }
    }

    public void updateTeamStatsAfterGame(FootballGame game, FootballTeam team, SportsTeamStats stats, bool hasWon)
    {
        // The opponent is looked up by id, so that the league's own team is passed and not the
        // game's copy.
        SeasonRules.MoveFans(team, getTeamById(game.getNonPlayerTeam(team).id), hasWon, lossDivisor: 21);
        SeasonRules.CountResult(team, stats, hasWon, isInPlayoffs);
    }
}
