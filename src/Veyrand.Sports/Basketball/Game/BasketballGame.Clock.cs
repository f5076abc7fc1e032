using Veyrand.Core.Foundation;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Basketball;

public partial class BasketballGame
{
    /// <summary>Runs the clock; answers whether the game goes on.</summary>
    private bool AddSecondsPlayed(double seconds)
    {
        secondsPlayed += seconds;
        secondsSinceLastManualTimeout += seconds;
        TireAndRest(HomeTeam, HomePlayersOnFloor);
        TireAndRest(VisitorTeam, VisitorPlayersOnFloor);
        if (secondsPlayed == HalfPeriodSeconds && CurrentQuarter == LastQuarter)
        {
            ReplaceTiredPlayers(checkCoachTeamTimeout: false);
        }

        var isOver = IsBlacktopGame ? winnerScore >= BLACKTOP_PTS : secondsPlayed >= PeriodSeconds && EndPeriod();
        if (isOver || (GameConfig.IsScoringLimitedTo100 && winnerScore >= 100))
        {
            ClosingGame();
        }

        return !IsFinished;
    }

    /// <summary>Books the period and starts the next; answers whether the game is decided.</summary>
    private bool EndPeriod()
    {
        currentBallOwnerIndex = 0;
        CurrentQuarter++;
        ListQuarterHomeScores.Add(HomeTeamScore - ListQuarterHomeScores.Sum());
        ListQuarterVisitorScores.Add(VisitorTeamScore - ListQuarterVisitorScores.Sum());
        if (CurrentQuarter == 3)
        {
            HomePlayersOnFloor.ForEach(player => player.ResetHalfGameEnergy());
            VisitorPlayersOnFloor.ForEach(player => player.ResetHalfGameEnergy());
        }

        // The rotation still sees the old clock, so a team that keeps its starters opens the last quarter with them.
        if (CurrentQuarter <= LastQuarter)
        {
            ReplaceTiredPlayers(checkCoachTeamTimeout: false);
        }

        secondsPlayed = 0;
        if (CurrentQuarter > LastQuarter && HomeTeamScore != VisitorTeamScore)
        {
            return true;
        }

        CurrentQuarter = Math.Min(CurrentQuarter, LastQuarter + 1);
        return false;
    }

    private void ClosingGame()
    {
        IsFinished = true;
        if (!IsBlacktopGame && !IsMpgame)
        {
            BookPlayers();
        }
    }

    /// <summary>Counts the finished game for every player. A street game counts only in a league, which asks for it.</summary>
    internal void BookPlayers()
    {
        BookPlayers(HomeTeam, VisitorTeam);
        BookPlayers(VisitorTeam, HomeTeam);
    }

    private void BookPlayers(BasketballTeam team, BasketballTeam opponent)
    {
        var fantasy = FantasyEngine.GetInstance();
        foreach (var (place, player) in team.ListPlayers.Index())
        {
            var line = GetGameStats(player);
            if (GetCareerHighByPlayer(player) is { } highs && !highs.IsBeatenBy(line))
            {
                ListPlayerCareerHighs.Remove(highs);
            }

            var gameScore = line.GetGamescore();
            player.FinishGame(team == winnerTeam, line.HasPlayed(), gameScore, isStarter: place < BasketballTeam.StartersCount, line);
            if (IsCoached(team) && !IsBlacktopGame)
            {
                ApplyJungResults(team, opponent, player, line);
            }

            fantasy.OnGameFinished(player, gameScore);
        }
    }

    private static void ApplyJungResults(BasketballTeam coachTeam, BasketballTeam secondTeam, BasketballPlayer player, BasketGameStats gameStats)
    {
        if (gameStats.PointsMade > 25)
        {
            JungEngine.GetInstance().OnPlayerScoring(coachTeam, player);
        }

        if (gameStats.GetFieldGoalPercentage() < 0.2)
        {
            JungEngine.GetInstance().OnPlayerHumiliatedByTeam(coachTeam, player, secondTeam);
        }

        var games = (int)player.playedGames;
        if (gameStats.HasPlayed() && player.playerLevel == SportsPlayer.PLAYER_LEVEL_ALL_STAR && games > 0 && games % 250 == 0)
        {
            DataContainer.Instance.GetPersonaEngine().OnPlayerCareerGamesMilestoneReached(coachTeam, player, games);
        }
    }
}
