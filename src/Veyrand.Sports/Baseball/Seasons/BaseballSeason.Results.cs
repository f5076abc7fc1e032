using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Baseball;

public partial class BaseballSeason
{
    private const double RivalryPopularityFactor = 1.2;

    public void generateScoreForGameScore(
        BaseballGameScore gameScore, Dictionary<string, BaseballTeam> mapTeams, IPersonaEngine personaEngine, IAnalyticsSender analyticsSender)
    {
        if (!mapTeams.TryGetValue(gameScore.homeTeamId, out var homeTeam) || !mapTeams.TryGetValue(gameScore.visitorTeamId, out var visitorTeam))
        {
            return;
        }

        var game = new BaseballGame(homeTeam, visitorTeam) { shouldBalancePitching = shouldBalancePitching };
        while (!game.IsFinished)
        {
            game.playNextPitch(gameScore, personaEngine);
        }

        gameScore.initFromGame(game);
        updateTeamsFromGame(game, playerTeamId: "", postmanEngine: null, analyticsSender);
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

    public void updateEloFromGame(SportsTeam homeTeam, SportsTeam visitorTeam, string winnerTeamId)
    {
        var weight = homeTeam.elo switch
        {
            <= 2100 => 32,
            < 2400 => 24,
            _ => 16,
        };
        var expected = 1 / (Math.Pow(10, (visitorTeam.elo - homeTeam.elo) / 400f) + 1);
        var change = Math.Floor(weight * ((winnerTeamId == homeTeam.id ? 1 : 0) - expected));
        homeTeam.addElo(change);
        visitorTeam.addElo(-change);
    }

    public void updateTeamFromGame(
        BaseballGame game, string playerTeamId, BaseballTeam gameTeam, IPostmanEngine postmanEngine, IAnalyticsSender analyticsSender)
    {
        var team = GetBaseballTeamById(gameTeam.id);
        var stats = getTeamStatsById(team.id);
        var hasWon = game.WinnerTeam.id == team.id;
        team.UpdatePlayers([.. gameTeam.listBatters], [.. gameTeam.listPitchers]);
        if (team.id == playerTeamId)
        {
            team.rotateBullpen();
            team.rotateStarters();
            if (!isPreseason)
            {
                team.applyCoachingTeamBuildingBonus();
                PlayMinorGame(team, hasWon, postmanEngine);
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
        var fans = hasWon ? opponent.popularity / 20.0 : -team.popularity / 22.0;
        team.AddPopularity((int)(opponent.id == team.rivalTeamId ? fans * RivalryPopularityFactor : fans));
        team.UpdateStreak(hasWon, isInPlayoffs);
        if (isInPlayoffs)
        {
            (hasWon ? ref stats.playoffsWins : ref stats.playoffsLoses)++;
        }
        else
        {
            (hasWon ? ref stats.wins : ref stats.loses)++;
        }

        stats.streak = team.streak;
    }

    private void PlayMinorGame(BaseballTeam team, bool hasWon, IPostmanEngine postmanEngine)
    {
        if (Data.GetMinorTeam<BaseballMinorTeam>() is not { } minorTeam)
        {
            return;
        }

        if (minorTeam.HandleMinorTeam(team, hasWon, postmanEngine, GetSeasonConfig()) &&
            minorTeam.GeneratePoints(Data.GetIdleGeneratorsData()) is > 0 and var points)
        {
            team.AddTrainingPoints(points);
            Data.DeprecatedAnalyticsSender.OnTrainingPointsEarned(points, "minor");
        }

        Data.SaveMinorTeam();
    }
}
