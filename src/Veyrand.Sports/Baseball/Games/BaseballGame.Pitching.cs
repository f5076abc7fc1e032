using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

public partial class BaseballGame
{
    /// <summary>Asks for a reliever of the team with this id; he comes in at the next check.</summary>
    public void coachCallsForBullpen(string playerId, string relieverId) => GetBullpenManager(getPlayerTeam(playerId)).callToBullpen(relieverId);

    public bool shouldReplaceStarter(BaseballPitcher pitcher, BullpenManager bullpenManager, bool isHomePitching) => isHomePitching
        ? shouldReplaceStarter(HomeTeam, pitcher, bullpenManager, VisitorTeamScore, HomeTeamScore)
        : shouldReplaceStarter(VisitorTeam, pitcher, bullpenManager, HomeTeamScore, VisitorTeamScore);

    public bool shouldReplaceStarter(BaseballTeam team, BaseballPitcher starter, BullpenManager bullpenManager, int runsAllowed, int ownScore)
    {
        var isShelled = team.pitchingStrategy switch
        {
            BaseballTeam.PITCHING_STRATEGY_KEEP_LONGER => runsAllowed >= 7,
            BaseballTeam.PITCHING_STRATEGY_QUICK_REPLACE => runsAllowed >= 4,
            _ => runsAllowed >= 6 || (runsAllowed >= 4 && runsAllowed > 2 * starter.Era),
        };
        if (isShelled || bullpenManager.hasCalledForPitchingChange() || bullpenManager.HasBullpenBeenCalled())
        {
            return true;
        }

        var lateRunsLimit = team.pitchingStrategy == BaseballTeam.PITCHING_STRATEGY_GO_COMPLETE_GAMES ? 2
            : starter.playerLevel >= SportsPlayer.PLAYER_LEVEL_ELITE ? 1
            : 0;
        return currentInning > BaseballGameConsts.INNINGS_MIN_BEFORE_RELIEF && (runsAllowed >= lateRunsLimit || ownScore < 2);
    }

    private void prepareNextPitcher()
    {
        var team = CurrentTeamPitch;
        currentPitcher = team.StarterOfTheDay;
        if (!shouldReplaceStarter(currentPitcher, CurrentBullpen, !IsHomeAtBat) || team.ListRelievers is not [_, ..] bullpen)
        {
            return;
        }

        currentPitcher = CurrentBullpen.getNextReliever(bullpen, currentInning, Margin);
        if (currentInning == BaseballGameConsts.INNINGS_PER_MATCH && Margin is >= 1 and <= 3 && team == WinnerTeam)
        {
            (IsHomeLeading ? ref isHomeClosing : ref isVisitorClosing) = true;
        }
    }

    private void ChangePitcherIfNeeded()
    {
        var team = CurrentTeamPitch;
        var isNeeded = CurrentBullpen.isChangedRequested
            || (currentPitcher.Equals(team.StarterOfTheDay) && shouldReplaceStarter(currentPitcher, CurrentBullpen, !IsHomeAtBat))
            || CurrentBullpen.shouldChangeRelieverBecauseOfRunsOrEnergy(team.ListRelievers);
        if (!isNeeded)
        {
            return;
        }

        var previous = currentPitcher;
        prepareNextPitcher();

        // A second record of the same man would count as one more inning pitched.
        if (!currentPitcher.Equals(previous))
        {
            addPitchResult(currentPitcher);
        }
    }

    private void closeGameForPitcher(BaseballTeam team, BaseballPitcher pitcher, Dictionary<int, List<GameHit>> opponentLog, int runsAllowed, bool isClosing)
    {
        var bullpen = GetBullpenManager(team);
        var hasStarted = pitcher == team.StarterOfTheDay;
        var hasRelieved = bullpen.hasRelieverPlayed(pitcher);
        var isCloser = isClosing && hasRelieved && bullpen.hasRelieverFinished(team.ListRelievers, pitcher);
        pitcher.FinishGame(team == WinnerTeam, hasStarted || hasRelieved, hasStarted, isCloser, shouldTakeWinOrLoss: true);
        if (!hasStarted)
        {
            return;
        }

        pitcher.LastGameScore = BaseballGameHelper.getGameScoreForStarter(opponentLog);
        if (runsAllowed > 0)
        {
            return;
        }

        var feat = BaseballGameHelper.isNoHitterOrPerfectGame(opponentLog, pitcher, addStats: true);
        if (feat.Item1)
        {
            pitcher.addTitle(BaseballPitcher.PITCHER_TITLE_NO_HITTER);
        }

        if (feat.Item2)
        {
            pitcher.addTitle(BaseballPitcher.PITCHER_TITLE_PERFECT_GAME);
        }
    }
}
