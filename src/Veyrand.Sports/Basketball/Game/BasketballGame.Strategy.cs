/*
 * Turns the strategies chosen by both coaches into numbers that steer the game. The strategy ids
 * on a team become a cached plan for each side and role, GetBonus reads from a plan what it gives
 * to one kind of play, and the bonus methods and the ball-owner override build on that. Sides
 * follow currentTurn, so the same call answers for the other team once the turn changes. The
 * override writes currentBallOwnerIndex, from which the game finds the shooter and his defender.
 */
using Veyrand.Core.Foundation;
using static Veyrand.Sports.Basketball.BasketballGameStrategy;

namespace Veyrand.Sports.Basketball;

public partial class BasketballGame
{
    [NonSerialized]
    private Plan[] plans;

    public BasketballGameStrategy GetStrategy(bool isOffenseTeam, bool isMainStrategy) =>
        isMainStrategy ? GetPlan(isOffenseTeam).Main : GetPlan(isOffenseTeam).Secondary;

    /// <summary>The percentage points that the attacking or defending side's two strategies give to that kind of play.</summary>
    public double GetBonusForStrategyType(StrategyType type, bool isOffense) => GetBonus(GetPlan(isOffense), type);

    /// <summary>
    /// Lets the attacking side's strategies move the ball in a fixed order where a later success
    /// overwrites an earlier one, so STAR has the last word. If no draw succeeds, the index stays
    /// as it was.
    /// </summary>
    public void OverridBallOwnerIndexWithStrategies()
    {
        var plan = GetPlan(isOffense: true);
        var floor = OffensePlayers;
        // Shots a player should have tried by now: 0 in the first quarter, so nobody counts as
        // neglected there, and 10 in the third.
        var expectedShots = 5 * (CurrentQuarter - 1);
        var last = floor.Count - 1;

        bool IsNeglected(int slot) => slot <= last && GetGameStats(floor[slot]).GetFieldGoalsAttempts() < expectedShots;

        // Gives the ball to one of two slots; the chance doubles while a watched slot is short of shots.
        void Favour(StrategyType type, int first, int second, params ReadOnlySpan<int> watched)
        {
            var chance = GetBonus(plan, type);
            if (chance <= 0)
            {
                return;
            }

            var isDoubled = false;
            foreach (var slot in watched)
            {
                isDoubled |= IsNeglected(slot);
            }

            if ((isDoubled ? 2 * chance : chance) > RandomExtension.RollD100())
            {
                currentBallOwnerIndex = first == second || RandomExtension.GetRandomBool() ? first : second;
            }
        }

        Favour(StrategyType.BIG_MEN, 3, 4, last);
        Favour(StrategyType.GUARDS, 0, 1, 0, 1);
        Favour(StrategyType.PG, 0, 0, 0);
        Favour(StrategyType.SG, 1, 1, 1);
        Favour(StrategyType.SF, 2, 2, 2);
        Favour(StrategyType.FORWARDS, 2, 3, 2, 3);
        Favour(StrategyType.SG_SF, 1, 2, last);
        Favour(StrategyType.PG_C, 0, 4);
        // Slot 1 gets this chance only when slot 0 has tried more than three two-pointers and hits
        // under 30 percent of his shots.
        if (GetBonus(plan, StrategyType.DUO_GUARDS) > 0 && GetGameStats(floor[0]) is { twoPointsFGAttempts: > 3 } guard && guard.GetFieldGoalPercentage() < 0.3)
        {
            Favour(StrategyType.DUO_GUARDS, 1, 1);
        }

        if (GetBonus(plan, StrategyType.STAR) is > 0 and var starChance && starChance > RandomExtension.RollD100())
        {
            currentBallOwnerIndex = floor.IndexOf(floor.MaxBy(player => player.GetPlayerRating()));
        }
    }

    private double GetOffenseBonus(StrategyType type) => GetBonusForStrategyType(type, isOffense: true);

    private double GetDefenseBonus(StrategyType type) => GetBonusForStrategyType(type, isOffense: false);

    private double GetBonus(Plan plan, StrategyType type)
    {
        // Both strategies can be of the same type and then add up: 10 and 5 give 15, which a
        // MetaFactor of 1.2 raises to 18 when IsMpgame is set.
        var bonus = (plan.Main.Type == type ? plan.Main.MainBonus : 0) + (plan.Secondary.Type == type ? plan.Secondary.SecondaryBonus : 0);
        return IsMpgame && bonus > 0 && GameConfig is { HasModifiedMetaFactor: true, MetaFactor: > 0 } ? bonus * GameConfig.MetaFactor : bonus;
    }

    // The catalogue is searched again only when a coach has changed his strategies.
    private Plan GetPlan(bool isOffense)
    {
        var team = isOffense ? OffenseTeam : DefenseTeam;
        var mainId = isOffense ? team.MainOffenseStrategy : team.MainDefenseStrategy;
        var secondaryId = isOffense ? team.SecondaryOffenseStrategy : team.SecondaryDefenseStrategy;
        // One entry for each side and role: while the home team attacks, 1 is its offense and 0
        // the visitors' defense; while the visitors attack, 3 and 2.
        var index = 2 * (int)currentTurn + (isOffense ? 1 : 0);
        var plan = (plans ??= new Plan[4])[index];
        return plan != null && plan.MainId == mainId && plan.SecondaryId == secondaryId ? plan : plans[index] = new Plan(mainId, secondaryId, isOffense);
    }

    private sealed class Plan(int mainId, int secondaryId, bool isOffense)
    {
        public readonly int MainId = mainId;
        public readonly int SecondaryId = secondaryId;
        public readonly BasketballGameStrategy Main = BasketballDataContainer.Instance.GameStrategies.GetStrategyById(mainId, isOffense);
        public readonly BasketballGameStrategy Secondary = BasketballDataContainer.Instance.GameStrategies.GetStrategyById(secondaryId, isOffense);
    }
}
