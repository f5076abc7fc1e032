using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Baseball;

public partial class BaseballGame
{
    private const int FirstBase = 1;
    private const int SecondBase = 2;
    private const int ThirdBase = 3;
    private const int HomePlate = 4;

    // The ids are the stored truth; the objects spare a search on every play, and are found again after loading.
    [NonSerialized]
    private BaseballBatter[] runners;

    private ref string RunnerId(int onBase) =>
        ref onBase == FirstBase ? ref playerIdOnFirstBase : ref onBase == SecondBase ? ref playerIdOnSecondBase : ref playerIdOnThirdBase;

    private ref BaseballBatter KnownRunner(int onBase) => ref (runners ??= new BaseballBatter[HomePlate])[onBase];

    private BaseballBatter GetRunner(int onBase)
    {
        if (RunnerId(onBase) is not { } runnerId)
        {
            return null;
        }

        ref var runner = ref KnownRunner(onBase);
        return runner?.id == runnerId ? runner : runner = CurrentTeamAtBat.getBatterById(runnerId);
    }

    private BaseballBatter TakeRunner(int onBase)
    {
        var runner = GetRunner(onBase);
        RunnerId(onBase) = null;
        return runner;
    }

    /// <summary>Sends a runner to a base; whoever reaches the plate is batted in.</summary>
    private void SendRunner(BaseballBatter runner, int toBase)
    {
        if (toBase >= HomePlate)
        {
            increaseAtBatTeamScore(runner);
            currentBatter.increaseRbi();
            return;
        }

        RunnerId(toBase) = runner.id;
        KnownRunner(toBase) = runner;
    }

    private void ThrowOut(int onBase)
    {
        addHitResult(GameHit.OUT, TakeRunner(onBase));
        CountOut();
    }

    /// <summary>False when a runner was caught for the third out.</summary>
    private bool manageSteals()
    {
        var strategy = CurrentTeamAtBat.stealStrategy;
        if (playerIdOnSecondBase != null || Margin >= strategy || GetRunner(FirstBase) is not { } runner)
        {
            return true;
        }

        var threshold = 95 - 5 * strategy;
        var attemptsCap = strategy < 4 ? BaseballGameConsts.MIN_STEALS_ATTEMPTS : 20;
        var isRunning = runner.StealPercentage * 100 > threshold
            || runner.SeasonStealPercentage * 100 > threshold
            || (RandomExtension.NextDouble() < 0.3 && runner.seasonStealsAttempts < attemptsCap);
        return !isRunning || tryToStealBase(runner, runner.StealPercentage * 100, FirstBase);
    }

    private bool tryToStealBase(BaseballBatter stealer, double stealPercentage, int startingBase)
    {
        var catcher = CurrentTeamPitch.getBatterByPosition(BaseballBatter.CATCHER_POSITION);
        var isSafe = BaseballGameHelper.tryToStealBase(catcher, stealPercentage, gameConfig);
        stealer.increaseStealAttempts(isSafe);
        addHitResult(GameHit.STEAL, stealer);
        if (isSafe)
        {
            SendRunner(TakeRunner(startingBase), startingBase + 1);
        }
        else
        {
            ThrowOut(startingBase);
        }

        return !IsSideRetired;
    }

    /// <summary>The bases, 0 to 3, that a runner takes beyond the batter's own advance.</summary>
    private static int getRunScoreForPlayer(BaseballBatter runner)
    {
        var oneBase = 1.5 * Ratio.Of(runner.Runs, runner.playedGames);
        var twoBases = oneBase * Math.Min(oneBase, 0.8);
        var threeBases = oneBase * twoBases;
        var roll = RandomExtension.NextDouble() * 0.55;
        return roll < threeBases ? 3 : roll < twoBases + threeBases ? 2 : roll < oneBase + twoBases + threeBases ? 1 : 0;
    }

    private void TryDoublePlay()
    {
        if (GetRunner(FirstBase) is { } runner && getRunScoreForPlayer(runner) == 1 &&
            RandomExtension.NextDouble() < BaseballGameConsts.DOUBLE_PLAY_PROBABILITY)
        {
            ThrowOut(FirstBase);
        }
    }

    private void manageSacrifice()
    {
        currentBatter.decreaseAtBat();
        SendRunner(TakeRunner(ThirdBase), HomePlate);
    }

    private void manageRuns(BaseballGameScore gameScore, int result, BaseballBatter errorFielder, IPersonaEngine personaEngine)
    {
        var runsBefore = HomeTeamScore + VisitorTeamScore;
        addHitResult(result, currentBatter, errorFielder);
        if (result == GameHit.WALK)
        {
            WalkBatter();
        }
        else
        {
            CountHit(result);
            RunTheBases(batterBase: result == GameHit.ERROR ? FirstBase : result - GameHit.SINGLE + FirstBase);
        }

        if (result == GameHit.HOMERUN && gameScore != null)
        {
            personaEngine?.createInGameMessage(
                gameScore,
                HomeTeam.getTeamCompleteName(startsWithLowerCase: true),
                VisitorTeam.getTeamCompleteName(startsWithLowerCase: true),
                currentBatter,
                currentPitcher);
        }

        if (IsSideRetired || (IsHomeAtBat && IsHomeLeading && currentInning >= BaseballGameConsts.INNINGS_PER_MATCH))
        {
            startNextTurn();
            return;
        }

        prepareNextBatter();
        if (HomeTeamScore + VisitorTeamScore > runsBefore || CurrentBullpen.isChangedRequested)
        {
            ChangePitcherIfNeeded();
        }
    }

    private void WalkBatter()
    {
        currentBatter.decreaseAtBat();
        currentBatter.increaseBaseOnBall();
        currentPitcher.increaseBaseOnBall();
        ForceRunnerOff(FirstBase);
        SendRunner(currentBatter, FirstBase);
    }

    private void ForceRunnerOff(int onBase)
    {
        if (onBase < HomePlate && TakeRunner(onBase) is { } runner)
        {
            ForceRunnerOff(onBase + 1);
            SendRunner(runner, onBase + 1);
        }
    }

    private void CountHit(int result)
    {
        if (result == GameHit.ERROR)
        {
            return;
        }

        currentPitcher.increaseHits();
        currentBatter.increaseHits();
        switch (result)
        {
            case GameHit.DOUBLE:
                currentBatter.increaseDoubleHits();
                break;
            case GameHit.TRIPLE:
                currentBatter.increaseTripleHits();
                break;
            case GameHit.HOMERUN:
                currentBatter.increaseHomeruns();
                currentPitcher.increaseHomeruns();
                break;
        }
    }

    private void RunTheBases(int batterBase)
    {
        // The third out ends the play: nobody behind it is put out or scores.
        for (var onBase = ThirdBase; onBase >= FirstBase && !IsSideRetired; onBase--)
        {
            if (GetRunner(onBase) is { } runner)
            {
                AdvanceRunner(onBase, batterBase, getRunScoreForPlayer(runner));
            }
        }

        SendRunner(currentBatter, batterBase);
    }

    private void AdvanceRunner(int onBase, int batterBase, int extraBases)
    {
        var target = onBase + batterBase - FirstBase + extraBases;
        if (extraBases == 0 && target < HomePlate)
        {
            ThrowOut(onBase);
            return;
        }

        if (onBase == FirstBase && batterBase == FirstBase)
        {
            // Nobody scores from first on a single, and he can't join a team-mate on third.
            target = Math.Min(target, playerIdOnThirdBase == null ? ThirdBase : SecondBase);
        }

        SendRunner(TakeRunner(onBase), target);
    }

    private void increaseAtBatTeamScore(BaseballBatter runner)
    {
        runner.increaseRuns();
        if (runnersFromErrors > 0)
        {
            runnersFromErrors--;
            currentPitcher.increaseNotEarnedRuns();
        }
        else
        {
            currentPitcher.increaseRuns();
        }

        (IsHomeAtBat ? ref HomeTeamScore : ref VisitorTeamScore)++;
        CurrentBullpen.increaseAllowedRuns();
        addHitResult(GameHit.RUN, runner);
    }
}
