using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Baseball;

public partial class BaseballSeason
{
    public void generateScoreForGameScore(
        BaseballGameScore gameScore, Dictionary<string, BaseballTeam> mapTeams, IPersonaEngine personaEngine, IAnalyticsSender analyticsSender)
    {
        if (!mapTeams.TryGetValue(gameScore.homeTeamId, out var homeTeam) || !mapTeams.TryGetValue(gameScore.visitorTeamId, out var visitorTeam))
        {
            return;
        }

        var game = new BaseballGame(homeTeam, visitorTeam) { shouldBalancePitching = shouldBalancePitching };
        PlayToTheEnd(game, gameScore, personaEngine);
        updateTeamsFromGame(game, playerTeamId: "", postmanEngine: null, analyticsSender);
    }

    public static void PlayToTheEnd(BaseballGame game, BaseballGameScore gameScore, IPersonaEngine personaEngine)
    {
        while (!game.IsFinished)
        {
            game.playNextPitch(gameScore, personaEngine);
        }

        gameScore.initFromGame(game);
    }

    /// <summary>Books a finished game. One that was stored and loaded holds copies of the teams, so everything is booked on the league's own.</summary>
    public void updateTeamsFromGame(BaseballGame game, string playerTeamId, IPostmanEngine postmanEngine, IAnalyticsSender analyticsSender)
    {
        if (game == null)
        {
            return;
        }

        updateEloFromGame(GetBaseballTeamById(game.HomeTeam.id), GetBaseballTeamById(game.VisitorTeam.id), game.WinnerTeam.id);
        updateTeamFromGame(game, playerTeamId, game.HomeTeam, postmanEngine, analyticsSender);
        updateTeamFromGame(game, playerTeamId, game.VisitorTeam, postmanEngine, analyticsSender);
    }

    public void updateEloFromGame(SportsTeam homeTeam, SportsTeam visitorTeam, string winnerTeamId) =>
        SeasonRules.UpdateElo(homeTeam, visitorTeam, winnerTeamId);

    public void updateTeamFromGame(
        BaseballGame game, string playerTeamId, BaseballTeam gameTeam, IPostmanEngine postmanEngine, IAnalyticsSender analyticsSender)
    {
        var team = GetBaseballTeamById(gameTeam.id);
        var stats = getTeamStatsById(team.id);
        var hasWon = game.WinnerTeam.id == team.id;
        SeasonRules.BookCopies(this, freeAgentsTeam, gameTeam);
        if (!isPreseason)
        {
            PlayerGoalsEngine.GetInstance().OnGameEnd(game, team);
        }

        if (team.id == playerTeamId)
        {
            team.rotateBullpen();
            team.rotateStarters();
            if (!isPreseason)
            {
                team.applyCoachingTeamBuildingBonus();
                SeasonRules.PlayMinorGame(this, team, hasWon, postmanEngine);
                team.hasPlayedAgainstRival((hasWon ? game.LoserTeam : game.WinnerTeam).id == team.rivalTeamId, hasWon);
            }
        }
        else
        {
            var isOptimized = currentDay >= 13 && stats.Percentage is < 0.48 or > 0.6;
            team.rotateLineup(isOptimized, forPlayoffs: isInPlayoffs && listPlayoffsFinaleTeamIds.Contains(team.id) && stats.wins + stats.loses == 4);
            team.updateStealsStrategy();
            team.teamStrategyLearner.onGameEnd(hasWon);
        }

        if (currentDay == GameConsts.ALL_STAR_DAY)
        {
            relaxCompleteTeam(team);
        }

        updateTeamStatsAfterGame(game, team, stats, hasWon);
    }

    public void updateTeamStatsAfterGame(BaseballGame game, BaseballTeam team, SportsTeamStats stats, bool hasWon)
    {
        var opponent = GetBaseballTeamById((hasWon ? game.LoserTeam : game.WinnerTeam).id);
        SeasonRules.MoveFans(team, opponent, hasWon, lossDivisor: 22);
        SeasonRules.CountResult(team, stats, hasWon, isInPlayoffs);
    }
}
