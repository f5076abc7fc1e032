using Veyrand.Core.Foundation;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;
using static Veyrand.Sports.Basketball.BasketballPlayer;

namespace Veyrand.Sports.Basketball;

public partial class BasketballSeason
{
    public void GenerateScoreForGameScore(
        BasketballGameScore gameScore,
        PlayerProfile player,
        string playerTeamId,
        Dictionary<string, BasketballTeam> mapTeams,
        IPostmanEngine postmanEngine,
        OnCourtPersonaEngine onCourtPersonaEngine,
        IAnalyticsSender analyticsSender)
    {
        if (!mapTeams.TryGetValue(gameScore.homeTeamId, out var home) || !mapTeams.TryGetValue(gameScore.visitorTeamId, out var visitor))
        {
            return;
        }

        var game = new BasketballGame(home, visitor, Config.IsBlacktopLeague, isMpMode: false);
        game.InitGameConfig(CreateGameConfig(), isOnlineGame: false);
        game.PlayToTheEnd();
        gameScore.InitFromGame(game);
        UpdateTeamsFromGame(game, player, playerTeamId, postmanEngine, analyticsSender);
    }

    /// <summary>Books a finished game. One that was loaded from the store holds copies of the teams, so all goes to the season's own.</summary>
    public void UpdateTeamsFromGame(
        BasketballGame game, PlayerProfile player, string playerTeamId, IPostmanEngine postmanEngine, IAnalyticsSender analyticsSender)
    {
        if (game == null)
        {
            return;
        }

        if (game.IsBlacktopGame)
        {
            game.BookPlayers();
        }

        UpdateEloFromGame(getTeamById(game.HomeTeam.id), getTeamById(game.VisitorTeam.id), game.winnerTeam.id);
        UpdateTeamFromGame(game, player, playerTeamId, game.HomeTeam, postmanEngine, analyticsSender);
        UpdateTeamFromGame(game, player, playerTeamId, game.VisitorTeam, postmanEngine, analyticsSender);
        if (IsInPlayoffs && listPlayoffsFinaleTeamIds.Count > 0 && getTeamStatsById(game.winnerTeam.id).playoffsWins == 4)
        {
            NameFinalsMvp(game, postmanEngine);
        }
    }

    public void UpdateTeamFromGame(
        BasketballGame game, PlayerProfile player, string playerTeamId, BasketballTeam gameTeam, IPostmanEngine postmanEngine, IAnalyticsSender analyticsSender)
    {
        var team = getTeamById(gameTeam.id);
        var hasWon = game.winnerTeam.id == team.id;
        var opponent = hasWon ? game.loserTeam : game.winnerTeam;
        SeasonRules.BookCopies(this, freeAgentsTeam, gameTeam);
        team.AddPointsScored(game.GetTeamScore(team.id));
        team.AddPointsAllowed(game.GetTeamScore(opponent.id));
        team.AddPossessions(game.GetTeamPossessions(team.id));
        if (Config.IsEnergyDisabled)
        {
            team.ApplyEnergyBonus(100);
        }

        if (IsComputerManaged(team, playerTeamId))
        {
            team.OrganizePositions();
        }
        else
        {
            BookCoachCareer(game, player, team, opponent, hasWon, postmanEngine);
        }

        if (team.id != playerTeamId)
        {
            DoAiTraining(team, hasWon);
        }
        else if (!isPreseason)
        {
            if (!IsInPlayoffs && !IsCollegeMode())
            {
                SeasonRules.PlayMinorGame(this, team, hasWon, postmanEngine);
            }

            team.hasPlayedAgainstRival(opponent.id == team.rivalTeamId, hasWon);
            PlayerGoalsEngine.GetInstance().OnGameEnd(game, team);
            EarnSkillPoints(game, team);
        }

        if (getTeamStatsById(team.id) is { } record)
        {
            UpdateTeamStatsAfterGame(game, team, record, hasWon);
        }
    }

    public void UpdateTeamStatsAfterGame(BasketballGame game, BasketballTeam team, SportsTeamStats teamStats, bool hasWon)
    {
        var opponent = hasWon ? game.loserTeam : game.winnerTeam;
        var fans = (hasWon ? opponent.Popularity / 20.0 : team.Popularity / 22.0) * (opponent.id == team.rivalTeamId ? 1.2 : 1);
        team.AddPopularity(Math.Max(1, (int)fans) * (hasWon ? 1 : -1));
        SeasonRules.CountResult(team, teamStats, hasWon, IsInPlayoffs);
    }

    public void DoAiTraining(BasketballTeam team, bool hasWon)
    {
        if (!hasWon)
        {
            return;
        }

        team.AddTrainingPoints(RandomExtension.NextInt(15, 22));
        var type = (TrainingType)RandomExtension.NextInt(0, 3);
        if (GetBestTrainee(team, type) is { } trainee && team.TrainingPoints >= trainee.GetNextTrainingLevelPrice())
        {
            TrainPlayer(trainee, team);
        }
    }

    /// <summary>Trains one of the coach's players; every other team answers by training one of its own.</summary>
    public void TrainPlayer(BasketballPlayer selectedPlayer, BasketballTeam selectedTeam, TrainingType type)
    {
        TrainPlayerFromTeam(selectedPlayer, selectedTeam, type);
        foreach (var team in ListTeams.Where(team => team.id != selectedTeam.id))
        {
            if (GetBestTrainee(team, type) is { } trainee)
            {
                TrainPlayerFromTeam(trainee, team, type);
            }
        }
    }

    public void TrainPlayerFromTeam(BasketballPlayer player, BasketballTeam team, TrainingType type)
    {
        team.AddTrainingPoints(-player.GetNextTrainingLevelPrice(type));
        player.TrainPlayer(type);
    }

    public bool AreSkillsEnabled() =>
        IsCollegeMode() || IsFranchisePlayerMode || Config.SpecialSelectedGameMode == SpecialGameMode.EpicTiers || Config.AreSkillsForcedEnabled;

    /// <summary>The league's rules for each of its games. Difficulty is for games that the user coaches himself.</summary>
    public BasketGameConfig CreateGameConfig() => new()
    {
        IsStreetGame = Config.IsBlacktopLeague,
        AreThreePointersAllowed = Config.AreThreePointersAllowed,
        IsSuperBlockEnabled = Config.IsSuperBlockEnabled,
        IsSuperStealEnabled = Config.IsSuperStealEnabled,
        IsSuperLegendsMode = Config.IsSuperLegendsMode,
        AreSkillsEnabled = AreSkillsEnabled(),
    };

    private static BasketballPlayer GetBestTrainee(BasketballTeam team, TrainingType type) =>
        team.ListPlayers.Where(player => player.CanTrain(type)).MaxBy(player => player.GetPlayerRating());

    private void NameFinalsMvp(BasketballGame game, IPostmanEngine postmanEngine)
    {
        var champion = getTeamById(game.winnerTeam.id);
        var bestId = game.GetTeamStatsById(champion.id).MaxBy(entry => entry.Value.GetGamescore()).Key;
        if (champion.getBasketballPlayerById(bestId) is { } mvp)
        {
            mvp.addTitle(TITLE_CUP_MVP);
            CupMvpPlayerId = mvp.id;
            postmanEngine.AddCupMvpMessage(champion, mvp);
        }
    }

    private void BookCoachCareer(
        BasketballGame game, PlayerProfile player, BasketballTeam team, BasketballTeam opponent, bool hasWon, IPostmanEngine postmanEngine)
    {
        player.OnGameEnded(team, hasWon);
        if (player.IsNextGamePersephoneChallenge)
        {
            DataContainer.Instance.GetNeverendingEngine().OnPersephoneGameEnded(player, team, hasWon, postmanEngine);
        }

        JungEngine.GetInstance().OnBasketballGamePlayed(Config, game, team, opponent);
        if (hasWon && team.overallWins % 100 == 99 && !Config.IsCoachCareerMode)
        {
            DataContainer.Instance.GetPersonaEngine().OnCareerWinsMilestoneReached(team, team.overallWins + 1);
        }
    }

    private void EarnSkillPoints(BasketballGame game, BasketballTeam team)
    {
        if (!AreSkillsEnabled())
        {
            return;
        }

        var before = team.SkillPoints;
        EpicEngine.GetInstance().OnGameEnd(game, team, IsInPlayoffs, IsFranchisePlayerMode ? 0.9f : IsCollegeMode() ? 0.75f : 1);
        if (IsFranchisePlayerMode)
        {
            MyPlayerEngine.GetInstance().GetPlayer()?.LastGameSkillPointsEarrned = team.SkillPoints - before;
        }
    }
}
