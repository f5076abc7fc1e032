/*
 * Decides the single contests that make up a play: blocking, sacks, fumbles, throws, catches,
 * interceptions, runs and kicks. Each method builds a chance from the career figures of the
 * players involved, shifts it for strategy, coaching or injury, and compares it with a random
 * draw. Nothing here changes a player or keeps state, so the caller has to report the outcome to
 * the players. A countered play shifts the odds towards the defence wherever it is taken into
 * account.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using static Veyrand.Sports.Football.FootballGameStrategy;

namespace Veyrand.Sports.Football;

/// <summary>The chances that decide every duel of a football play.</summary>
public static class FootballGameHelper
{
    /// <summary>
    /// Compared with the length of the kick, which is the distance plus 10, so a try from more than
    /// 54 always fails.
    /// </summary>
    private const int LongestKick = 64;

    /// <summary>
    /// Gives the first match in list order, or null when nobody plays there.
    /// </summary>
    public static FootballPlayer getPlayerAtPosition(List<FootballPlayer> listPlayers, int position) =>
        listPlayers.Find(player => player.playerPosition == position);

    public static FootballPlayer getRandomPlayerAtPosition(List<FootballPlayer> listPlayers, List<int> listPlayerPositions) =>
        listPlayerPositions == null ? null : listPlayers.FindAll(player => listPlayerPositions.Contains(player.playerPosition)).Sample();

    /// <summary>
    /// Tries the positions the strategy names, then any wide receiver or tight end, then the second
    /// player of the list. That last step throws if the list has fewer than two players.
    /// </summary>
    public static FootballPlayer getBestReceiver(List<FootballPlayer> listPlayersOnOffense, FootballGameStrategy strategy) =>
        getRandomPlayerAtPosition(listPlayersOnOffense, strategy.listPlayerPositions)
        ?? listPlayersOnOffense.FindAll(player => player.isPotentialReceiver()).Sample()
        ?? listPlayersOnOffense[1];

    /// <summary>Whether the defender beats his blocker.</summary>
    public static bool tryToPassGuard(FootballPlayer offender, FootballPlayer defender, bool hasCountered, bool isRunningPlay)
    {
        // Only a better defender has an edge: 80 against 70 wins on a roll of up to 10, or up to
        // 20 when countered. A weaker one is held at 0 and depends on the counter.
        var edge = Math.Max(0, defender.GetDefensiveRatingForPlay(isRunningPlay) - offender.GetOffensiveRatingForPlay(isRunningPlay));
        return RandomExtension.RollD100() <= edge + (hasCountered ? 10 : 0);
    }

    public static bool tryToSackQb(FootballPlayer quaterback, FootballPlayer defender, bool hasCountered)
    {
        // Both sides are percentages per play, and their mean is the chance. With 2 and 6 it is 4;
        // a counter doubles only the defender's part, giving (2 + 12) / 2 = 7. The floor of 1
        // leaves a chance even between players without sacks.
        var exposure = PerPlay(quaterback.careerPassingSacks, quaterback) * 100;
        var pressure = PerPlay(defender.careerDefenseSacks, defender) * 100 * (hasCountered ? 2 : 1);
        return RandomExtension.RollD100() <= Math.Max(1, (exposure + pressure) * 0.5);
    }

    /// <summary>
    /// Points that add up over all the defenders who got through: two elite players on a countered
    /// play make 10 + 14 = 24. tryToMakePass divides its malus by 100.
    /// </summary>
    public static int getSackMalusForQuaterback(List<FootballPlayer> listSackingPlayers, bool hasCountered) =>
        (hasCountered ? 10 : 0) + listSackingPlayers.Sum(player => player.playerLevel switch
        {
            SportsPlayer.PLAYER_LEVEL_ROOKIE => 2,
            SportsPlayer.PLAYER_LEVEL_ELITE => 7,
            SportsPlayer.PLAYER_LEVEL_ALL_STAR => 10,
            _ => 5,
        });

    public static bool tryToFumble(FootballPlayer quaterback)
    {
        // Only an all-star gets this extra roll to keep the ball; if it fails, he faces the same
        // fumble roll as the others.
        var holdsOn = quaterback.playerLevel == SportsPlayer.PLAYER_LEVEL_ALL_STAR && RandomExtension.RollD100() < 25;
        return !holdsOn && RandomExtension.RollD100() < 18;
    }

    /// <summary>The yards of the throw; 0 when it fails.</summary>
    public static int tryToMakePass(FootballPlayer quarterback, double malus, FootballPlayCall call)
    {
        // A share of 0.6 with a malus of 10 starts at 0.6 - 0.1 + 0.25 = 0.75, and a long pass
        // cuts that to 0.5. The play's bonuses are added after the divisions, so injury and length
        // do not shrink them.
        var chance = quarterback.GetPassingPercentage() - malus / 100 + 0.25;
        chance /= quarterback.IsInjured() ? 2 : 1;
        chance /= call.Offense.isLongPass ? 1.5 : 1;
        chance += call.Offense.passBonus / 100.0 - call.Defense.getPassingMalus(call.Offense.type) / 100.0;
        chance += IsCoachedFor(call.OffenseCoaching, call.Offense.distanceType) ? 0.02 : 0;
        chance -= IsCoachedFor(call.DefenseCoaching, call.Offense.distanceType) ? 0.01 : 0;

        // Reach multiplies the passer's average yards, and ease is added to the chance in points.
        // A type not listed has a reach of 0 and so gains nothing.
        var (reach, ease) = call.Offense.type switch
        {
            TYPE_PASSING_LONG_PLAY => (RandomExtension.NextDouble(1, 1.6), call.IsCountered ? -24 : -12),
            TYPE_PASSING_MEDIUM_PLAY => (RandomExtension.NextDouble(0.9, 1.4), call.IsCountered ? -21 : -7),
            TYPE_PASSING_SHORT_PLAY => (RandomExtension.NextDouble(0.5, 1), 5),
            _ => (0, 0),
        };
        // The cap of 0.82 leaves even the best passer some failures.
        var isCompleted = RandomExtension.NextDouble() < Math.Min(0.82, chance + ease / 100.0);
        // With an average of 12, a reach of 0.8 gives 9 yards, or 7 when countered. The cast drops
        // fractions, so a completed throw worth less than a yard also returns 0.
        return isCompleted ? (int)((call.IsCountered ? reach - 0.2 : reach) * quarterback.getPassingYardsAverage()) : 0;
    }

    public static bool tryToReceivePass(FootballPlayer receiver, FootballPlayer defender, int yards, bool hasCountered)
    {
        // A receiver never thrown to has no catch rate to build on, so he drops the ball without a
        // roll.
        if (receiver.careerReceivingTargets == 0)
        {
            return false;
        }

        // With a catch rate of 0.65 and a level 3 defender this is 0.63. An uncountered throw of
        // 10 yards to a man averaging 12 adds (5 - 10 + 12) / 100 and makes 0.70.
        var chance = Ratio.Of(receiver.careerReceivingReceptions, receiver.careerReceivingTargets) - (defender.playerLevel - 1) / 100.0;
        chance += ((hasCountered ? -15 : 5) - yards + (int)receiver.getReceivingAverageYards()) / 100.0;
        chance /= receiver.IsInjured() ? 2 : 1;
        return RandomExtension.NextDouble() < Math.Clamp(chance, 0, 0.85);
    }

    /// <summary>
    /// The rate per play counts four times, with a floor of one point: a rate of 0.01 wins on rolls
    /// up to 5, or 6 when countered, and a defender without interceptions on rolls up to 2.
    /// </summary>
    public static bool tryToIntercept(FootballPlayer defender, bool hasCountered) =>
        RandomExtension.RollD100() <= Math.Max(0.01, PerPlay(defender.getPassingInterceptions(), defender) * 4) * 100 + (hasCountered ? 2 : 1);

    /// <summary>The yards of a running play or of the run after a catch; negative for a loss.</summary>
    public static int tryToRush(FootballPlayer rusher, FootballPlayer defender, bool isRunningPlay, FootballPlayCall call)
    {
        // Applies only to the run after a catch, where the receiver may be brought down on the
        // spot.
        if (!isRunningPlay && RandomExtension.RollD100() < FootballGameConsts.PROBABILITY_TO_NOT_RUSH)
        {
            return 0;
        }

        // Asks the call rather than the isRunningPlay argument which rating counts.
        var stopChance = defender.GetDefensiveRatingForPlay(call.IsRun) switch
        {
            < 70 => 10,
            < 80 => 20,
            < 90 => 30,
            _ => 40,
        };
        // A defender rated 85 on a countered run reaches 30 + 10 + 20 = 60 before coaching. An
        // injured rusher doubles that, an injured defender halves it, and two injuries cancel out
        // because the doubling comes first.
        stopChance += (isRunningPlay ? 10 : 0) + (call.IsCountered ? 20 : 0);
        stopChance += call.DefenseCoaching == FootballTeam.COACHING_DEFENSE_RUNNING ? 1 : 0;
        stopChance -= call.OffenseCoaching == FootballTeam.COACHING_OFFENSE_RUNNING ? 2 : 0;
        stopChance *= rusher.IsInjured() ? 2 : 1;
        stopChance /= defender.IsInjured() ? 2 : 1;
        if (RandomExtension.RollD100() < stopChance)
        {
            // A stopped rusher may still gain a little; his loss goes as deep as the defence's
            // malusRun.
            return RandomExtension.NextInt(-call.Defense.malusRun, 3);
        }

        var burst = RandomCurvesInstance.Instance.ExponentialCurveTo2.Evaluate(RandomExtension.NextDouble());
        // The play's bonus and malus are whole yards added after the cast: an average of 4 with a
        // burst of 1.5, a bonus of 2 and a malus of 1 gives 7. No loss here exceeds 3.
        return Math.Max(-3, (int)(rusher.getRushingYardsAverage() * burst) + call.Offense.runBonus - call.Defense.malusRun);
    }

    public static bool tryToKickForFieldGoal(FootballPlayer kicker, int distanceToGoal)
    {
        var length = distanceToGoal + 10;
        if (length > LongestKick)
        {
            return false;
        }

        // Average length and success rate in points, less the length of this kick: 38 + 85 - 40 =
        // 83, so a roll below 83 scores, or below 41.5 when injured.
        var chance = kicker.getFieldGoalYardsAverage() + (kicker.getFieldGoalSuccessPercentage() * 100 - length);
        return RandomExtension.RollD100() < (kicker.IsInjured() ? chance / 2 : chance);
    }

    /// <summary>The share of its games that a team's points would have won.</summary>
    public static double GetPythagoreanProjection(FootballTeam team) =>
        team.PointsScored == 0 ? 0 : 1 / (Math.Pow((double)team.PointsAllowed / team.PointsScored, 1.83) + 1);

    private static double PerPlay(int careerTotal, FootballPlayer player) => Ratio.Of(careerTotal, player.playedGames) / FootballGameConsts.PLAYS_PER_GAME;

    /// <summary>
    /// Matches short coaching with distance 0 and medium with 1; every other pair gets no bonus.
    /// </summary>
    private static bool IsCoachedFor(int coaching, int passingDistance) =>
        (coaching, passingDistance) is (FootballTeam.COACHING_OFFENSE_PASSING_SHORT, 0) or (FootballTeam.COACHING_OFFENSE_PASSING_MEDIUM, 1);
}
