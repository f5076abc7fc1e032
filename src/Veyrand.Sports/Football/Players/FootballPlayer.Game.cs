/*
 * Records what happens to a player during a game, in season counters and a running score. Each
 * event method raises its counters, and most also move lastGameScore up or down.
 * ResetLastGamescore then folds that score into seasonGameScore and starts again from zero, while
 * FinishGame handles games played, morale and injury.
 */
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Football;

/// <summary>What the plays of a game write into a player's season.</summary>
public partial class FootballPlayer
{
    /// <summary>
    /// Added on top of the yards: a 30-yard pass reported as successful and as a touchdown brings
    /// the passer 10 + 25 = 35.
    /// </summary>
    private const int TouchdownGameScore = 25;

    public override void FinishGame(bool hasTeamWon, bool wasPlaying, int gameScore)
    {
        if (wasPlaying)
        {
            seasonGames++;
            AddOrRemoveMorale(hasTeamWon ? GameConsts.MORAL_WIN_BONUS : GameConsts.MORAL_LOSS_MALUS);
        }

        // Runs for players who sat out as well, because the flag tells the injury logic whether
        // they rested.
        RestForInjury(hasNotRested: wasPlaying);
    }

    /// <summary>
    /// Zeroing after the transfer keeps a second call from counting the same game twice.
    /// </summary>
    public void ResetLastGamescore()
    {
        seasonGameScore += lastGameScore;
        lastGameScore = 0;
    }

    public void ApplyCoachingBonus(int bonus) => lastGameScore += bonus;

    public void OnDefenseTackle() => seasonDefenseTkl++;

    public void onSackMade() => seasonDefenseSacks++;

    /// <summary>
    /// The position decides the sign, so the same event costs a quarterback 25 and rewards anyone
    /// else with 10.
    /// </summary>
    public void onSack()
    {
        seasonPassingSacks++;
        lastGameScore += playerPosition == POSITION_QUATERBACK ? -25 : 10;
    }

    /// <summary>
    /// Leaves seasonPassingAttempts alone; the attempt has to be counted by the caller. Division is
    /// whole, so 10 yards score 3.
    /// </summary>
    public void onPassSuccessful(int yards)
    {
        seasonPassingMade++;
        seasonPassingTotalYards += yards;
        lastGameScore += yards / 3;
    }

    public void onReception(bool success, int yards)
    {
        seasonReceivingTargets++;
        // A miss costs what the catch would have earned, both rounded towards zero: 7 yards give 3
        // or -3.
        lastGameScore += success ? yards / 2 : -yards / 2;
        if (success)
        {
            seasonReceivingReceptions++;
            seasonReceivingYards += yards;
        }
    }

    public void OnRush(int yards)
    {
        seasonRushingAttempts++;
        seasonRushingYards += yards;
    }

    public void onPassForTouchdown()
    {
        seasonPassingTouchdown++;
        lastGameScore += TouchdownGameScore;
    }

    public void onPassReceivedForTouchdown()
    {
        seasonReceivedTouchdown++;
        lastGameScore += TouchdownGameScore;
    }

    public void onRushTouchdown()
    {
        seasonRushedTouchdown++;
        lastGameScore += TouchdownGameScore;
    }

    /// <summary>Called for the passer and for the interceptor alike.</summary>
    public void onPassInterception()
    {
        seasonDefenseInterceptions++;
        seasonPassingInterceptions++;
        lastGameScore += playerPosition == POSITION_QUATERBACK ? -50 : 25;
    }
}
