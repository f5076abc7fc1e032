/*
 * Decides by chance how the moments of a game turn out, from player ratings, strategies and
 * settings. The steal, shot and block methods each build a probability, clamp it to a range and
 * compare it with one random number. Assists and rebounds go through Draw, which picks a player by
 * weight; AttackerTryingToRebound then weighs one rebounder from each side against the other.
 * Nothing is stored here, but ShootBall changes the shooter's line.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;
using static Veyrand.Sports.Basketball.BasketballGameStrategy;
using static Veyrand.Sports.Basketball.BasketballPlayer;

namespace Veyrand.Sports.Basketball;

/// <summary>The odds of a basketball game: steal, shot, block, assist and rebound.</summary>
public static class BasketballGameHelper
{
    public static bool TryToSteal(BasketballPlayer shooter, BasketballPlayer defender, BasketballTeam defenseTeam, BasketGameConfig config)
    {
        // With 1.1 steals per game the chance starts at 0.2; five levels above the shooter make it
        // 0.21 and a badge bonus of 3 makes it 0.24.
        var chance = defender.BaseStealsPerGame / 5.5;
        if (Math.Abs(defender.BaseStealsPerGame - shooter.BaseTurnoversPerGame) > 10)
        {
            chance *= shooter.BaseTurnoversPerGame > defender.BaseStealsPerGame ? 1.1 : 0.9;
        }

        chance *= 1 + 0.01 * (defender.playerLevel - shooter.playerLevel);
        chance += GetBadgeBonus(defender, BasketballSkill.BadgeType.Steals, config) / 100.0;
        // The super setting doubles before the clamp, so 0.5 stays the ceiling, and even the
        // weakest defender keeps 0.09.
        return RandomExtension.NextDouble() < Math.Clamp(config is { IsSuperStealEnabled: true } ? 2 * chance : chance, 0.09, 0.5);
    }

    /// <summary>Whether the shot goes in; it uses up the shooter's pending shot bonus.</summary>
    public static bool ShootBall(
        BasketballPlayer shooter,
        BasketballPlayer defender,
        bool isThreePointer,
        bool isPaintShot,
        int offenseStrategy,
        BasketballGameStrategy defenseStrategy,
        BasketGameStats shooterGameStats,
        int shooterPositionOnCourt,
        int defenderPositionOnCourt,
        bool isOffenseCoachTeam,
        bool isDefenseCoachTeam,
        bool isMpMode)
    {
        var chance = isThreePointer ? shooter.Base3FieldGoalPercentage : shooter.BaseFieldGoalPercentage;
        // A center loses about a fifth of his accuracy outside the paint: 0.5 becomes 0.39.
        if (!isPaintShot && shooter.IsCenter())
        {
            chance /= 1.28;
        }

        chance += shooter.PotentialBonus / 100.0 + Math.Abs(shooter.potential) / 100.0;
        if (shooterGameStats != null)
        {
            chance += shooterGameStats.ShotBonus / 100f;
            // Set to zero whether or not the shot goes in, so the bonus serves one shot.
            shooterGameStats.ShotBonus = 0;
        }

        // A defense of 50 is neutral, and one of 95 takes off 0.1. The position gap then scales
        // the sum by 2 percent a step, so it must come after the additions above, while the terms
        // below are flat.
        chance = (chance + (RollDefense(defender) - 50) / -450.0) * (1 + 0.02 * GetPositionGap(shooter, defender, isThreePointer, isPaintShot));
        chance += (defender.IsInjured() ? 0.25 : 0) - (shooter.IsInjured() ? 0.25 : 0);
        chance -= GetMisplacement(shooter, shooterPositionOnCourt, shooterPositionOnCourt, 0.05, isOffenseCoachTeam, isMpMode);
        chance += GetMisplacement(defender, defenderPositionOnCourt, shooterPositionOnCourt, 0.07, isDefenseCoachTeam, isMpMode);
        // False for a null strategy, which is why MainBonus can be read without a check.
        if (IsTargeted(shooter, defenseStrategy))
        {
            chance -= defenseStrategy.MainBonus / 100;
        }

        // Tiredness costs 0.01 for every 10 points of missing energy: at 40 the shooter loses
        // 0.06.
        chance += (100 - shooter.GameEnergy) / -1000f;
        return RandomExtension.NextDouble() < Math.Clamp(chance, 0.15, isThreePointer && shooter.IsCenter() ? 0.4 : 0.7);
    }

    public static bool TryToBlockShot(BasketballPlayer shooter, BasketballPlayer defender, bool isThreePointer, BasketGameConfig config)
    {
        // Five levels above the shooter multiply the chance by 1.1, and a three-pointer cuts it to
        // a third. The lower bound below is 0, so unlike a steal a block has no guaranteed chance.
        var chance = defender.BaseBlocksPerGame / 6 * (1 + 0.02 * (defender.playerLevel - shooter.playerLevel)) / (isThreePointer ? 3 : 1);
        chance += GetBadgeBonus(defender, BasketballSkill.BadgeType.Blocks, config) / 100.0;
        return RandomExtension.NextDouble() < Math.Clamp(config is { IsSuperBlockEnabled: true } ? 2 * chance : chance, 0, 0.5);
    }

    /// <summary>
    /// Null when the shooter is the only player on the list.
    /// </summary>
    public static BasketballPlayer GetAssistingPlayer(BasketballPlayer shooter, List<BasketballPlayer> offensePlayers) =>
        Draw(offensePlayers, shooter, player => player.BaseAssistsPerGame, IndividualStategy.PassMore, truncatesTotal: false);

    public static BasketballPlayer GetRebounder(BasketballPlayer shooter, List<BasketballPlayer> listPlayers, bool isThreePointer, bool isOffense)
    {
        // After a three-pointer the shooter can't take the rebound; after a closer shot he stays
        // among the candidates.
        var excluded = isThreePointer ? shooter : null;
        return isOffense
            ? Draw(listPlayers, excluded, player => player.BaseOffenseReboundsPerGame, eagerStrategy: null, truncatesTotal: true)
            : Draw(listPlayers, excluded, player => player.BaseDefenseReboundsPerGame, IndividualStategy.ReboundMore, truncatesTotal: true);
    }

    /// <summary>
    /// True when the attacker gets the ball. A side without a rebounder loses it, and with both
    /// missing, or both averages at 0, the defense wins; the latter check also avoids a division by
    /// zero.
    /// </summary>
    public static bool AttackerTryingToRebound(BasketballPlayer offRebounder, BasketballPlayer defRebounder, double offenseBonus, double defenseBonus)
    {
        if (offRebounder == null || defRebounder == null)
        {
            return offRebounder != null;
        }

        var total = offRebounder.BaseOffenseReboundsPerGame + defRebounder.BaseDefenseReboundsPerGame;
        if (total == 0)
        {
            return false;
        }

        // Counts in percentage points: averages of 2 and 6 give 0.25, and an edge of 5 makes it
        // 0.30.
        var edge = offenseBonus - defenseBonus + offRebounder.TrainingReboundsLevel - defRebounder.TrainingReboundsLevel;
        return RandomExtension.NextDouble() < Math.Clamp((float)(offRebounder.BaseOffenseReboundsPerGame / total + edge / 100), 0.01f, 0.99f);
    }

    /// <summary>The winning share that a team's points for and against lead one to expect.</summary>
    public static double GetPythagoreanProjection(BasketballTeam team)
    {
        // The high exponent magnifies small margins: 110 points for and 100 against give about
        // 0.79, equal totals 0.5.
        var scored = Math.Pow(team.PointsScored, 13.91);
        return Ratio.Of(scored, scored + Math.Pow(team.PointsAllowed, 13.91));
    }

    /// <summary>
    /// Gives 0 for a missing configuration, disabled skills or a null player, so callers can add
    /// the result unchecked.
    /// </summary>
    internal static int GetBadgeBonus(BasketballPlayer player, BasketballSkill.BadgeType type, BasketGameConfig config) =>
        config is { AreSkillsEnabled: true } && player != null ? EpicEngine.GetInstance().GetBonusFromSkillsAndType(player, type) : 0;

    private static int RollDefense(BasketballPlayer defender)
    {
        var defense = defender.DefenseRating + defender.PotentialBonus - Math.Abs(defender.potential);
        return defender.Strategy == IndividualStategy.DefendMore && RandomExtension.RollD100() <= 2 ? defense + 25 : defense;
    }

    /// <summary>
    /// A positive gap helps the shooter. On a three-pointer the lower position number gains,
    /// otherwise the higher one, and a center defending outside the paint never makes the gap
    /// negative.
    /// </summary>
    private static int GetPositionGap(BasketballPlayer shooter, BasketballPlayer defender, bool isThreePointer, bool isPaintShot)
    {
        var gap = isThreePointer ? defender.Position - shooter.Position : shooter.Position - defender.Position;
        return defender.IsCenter() && !isPaintShot ? Math.Max(gap, 0) : gap;
    }

    /// <summary>
    /// Cost of playing out of position, charged to power forwards and centers only. The distance
    /// runs from the player's own position to the shooter's slot, even for a defender: a center
    /// cost of 0.07 and three steps give 0.21.
    /// </summary>
    private static double GetMisplacement(BasketballPlayer player, int slot, int shooterSlot, double centerCost, bool isCoachTeam, bool isMpMode)
    {
        var cost = player.Position switch
        {
            POSITION_CENTER when isCoachTeam => centerCost,
            POSITION_PF when isCoachTeam || isMpMode => 0.05,
            _ => 0,
        };
        return slot == player.Position ? 0 : cost * Math.Abs(player.Position - shooterSlot);
    }

    private static bool IsTargeted(BasketballPlayer shooter, BasketballGameStrategy defenseStrategy) => defenseStrategy?.Type switch
    {
        StrategyType.GUARDS => shooter.IsGuard(),
        StrategyType.FORWARDS => shooter.IsForward(),
        StrategyType.CENTER => shooter.IsCenter(),
        _ => false,
    };

    // Runs for nearly every shot, so the candidates are ranked on the stack. Heaviest first, because a truncated total cuts off the lightest.
    private static BasketballPlayer Draw(
        List<BasketballPlayer> players,
        BasketballPlayer excluded,
        Func<BasketballPlayer, double> getWeight,
        IndividualStategy? eagerStrategy,
        bool truncatesTotal)
    {
        Span<(int Index, double Weight)> ranking = stackalloc (int, double)[players.Count];
        var count = 0;
        double total = 0;
        for (var index = 0; index < players.Count; index++)
        {
            if (excluded != null && players[index].id == excluded.id)
            {
                continue;
            }

            var weight = getWeight(players[index]);
            total += weight;
            var place = count++;
            // Insertion sort: lighter entries move one place down until the new one fits, and
            // equal weights keep their list order.
            for (; place > 0 && ranking[place - 1].Weight < weight; place--)
            {
                ranking[place] = ranking[place - 1];
            }

            ranking[place] = (index, weight);
        }

        if (count == 0)
        {
            return null;
        }

        // Picked regardless of weight, for two uses: he may win at once if he follows the eager
        // strategy, and he is the fallback when the weighted draw finds nobody, as when all
        // weights are 0.
        var anyone = players[ranking[RandomExtension.NextInt(0, count - 1)].Index];
        if (anyone.Strategy == eagerStrategy && RandomExtension.RollD100() < 3)
        {
            return anyone;
        }

        // Weights 4, 2.5 and 0.9 total 7.4, cut to 7, which leaves the last player 0.5 of his 0.9.
        // A total below 1 becomes 0, and the heaviest then wins.
        var mark = RandomExtension.NextDouble() * (truncatesTotal ? (int)total : total);
        foreach (var (index, weight) in ranking[..count])
        {
            mark -= weight;
            if (mark < 0)
            {
                return players[index];
            }
        }

        return anyone;
    }
}
