/*
 * Orders the batters and pitchers and settles who plays where. The order of the lists carries
 * meaning: the batting order and the pitching staff are read from them, so most methods here
 * replace a list with a sorted one. Pitcher sorts start from RotationFirst and only add
 * tie-breakers. A new batting order is followed by organizePositions, because other batters may
 * now be in the lineup.
 */
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

public partial class BaseballTeam
{
    /// <summary>Gives the first nine batters nine different positions; true when one of them had to move.</summary>
    public bool organizePositions()
    {
        // A copy, since positions are struck off as they are taken and the shared list must stay
        // whole.
        var free = BaseballBatter.POSITIONS_LIST.ToList();
        var hasChanged = false;
        foreach (var batter in BattingLineup)
        {
            if (!free.Contains(batter.currentPosition))
            {
                // Earlier batters have first claim. One whose place is taken gets his preferred
                // position if free, else the first one left, which may in turn push out a later
                // batter.
                batter.currentPosition = free.Contains(batter.preferedPosition) ? batter.preferedPosition : free[0];
                hasChanged = true;
            }

            free.Remove(batter.currentPosition);
        }

        return hasChanged;
    }

    public void rotateLineup(bool optimized, bool forPlayoffs)
    {
        rotatePitchersLineup(forPlayoffs);
        rotateBattersLineup();
    }

    public void rotateBattersLineup()
    {
        // The whole-number divisions are the rule: form counts only for a batter at his very best, and only by OPS.
        Func<BaseballBatter, double> worth = teamStrategyLearner.getLineupSortStrategy() switch
        {
            TeamStrategyLearner.LINEUP_STRAT_OPS => batter => batter.CareerOps + (batter.morale + batter.energy) / 200,
            TeamStrategyLearner.LINEUP_STRAT_OBP => batter => batter.Obp + (batter.morale + batter.energy) / 400,
            TeamStrategyLearner.LINEUP_STRAT_SLG => batter => batter.SluggingAverage + (batter.morale + batter.energy) / 500,
            _ => batter => batter.CareerWoba + (batter.morale + batter.energy) / 400,
        };
        // False sorts before true, so injured batters go to the end whatever their worth.
        listBatters = [.. listBatters.OrderBy(batter => batter.IsInjured()).ThenByDescending(worth)];
        organizePositions();
    }

    /// <summary>
    /// In the playoffs the lower season ERA goes first and injuries play no part; otherwise healthy
    /// pitchers come first, then the most rested.
    /// </summary>
    public void rotatePitchersLineup(bool forPlayoffs) => listPitchers = forPlayoffs
        ? [.. RotationFirst().ThenBy(pitcher => pitcher.SeasonEra)]
        : [.. RotationFirst().ThenBy(pitcher => pitcher.IsInjured()).ThenByDescending(pitcher => pitcher.energy)];

    /// <summary>
    /// Pitchers in the rotation all get the key 0, and as the sort is stable they keep their order;
    /// only the others are ranked by energy.
    /// </summary>
    public void rotateBullpen() => listPitchers = [.. RotationFirst().ThenByDescending(pitcher => pitcher.IsInRotation ? 0 : pitcher.energy)];

    /// <summary>
    /// The first starter goes behind the other starters: A, B, C becomes B, C, A. Relievers keep
    /// their places.
    /// </summary>
    public void rotateStarters() => listPitchers = [.. ListStarters.Skip(1), .. ListStarters.Take(1), .. ListRelievers];

    public void reorganizePitchers() => listPitchers = [.. RotationFirst()];

    /// <summary>
    /// Moves at most one pitcher per call. Too many starters send the one with the highest ERA to
    /// the bullpen; too few bring up the reliever with the lowest, but only if the bullpen has more
    /// than its ideal number.
    /// </summary>
    public void organizeBullpen()
    {
        var (starters, relievers) = (ListStarters, ListRelievers);
        if (starters.Count > BaseballGameConsts.IDEAL_STARTERS_COUNT)
        {
            starters.MaxBy(pitcher => pitcher.Era).isSetAsReliever = true;
            reorganizePitchers();
        }
        else if (starters.Count < BaseballGameConsts.IDEAL_STARTERS_COUNT && relievers.Count > BaseballGameConsts.IDEAL_RELIEVERS_COUNT)
        {
            relievers.MinBy(pitcher => pitcher.Era).isSetAsReliever = false;
            reorganizePitchers();
        }
    }

    public void updateStealsStrategy()
    {
        var attempts = listBatters.Sum(batter => batter.seasonStealsAttempts);
        // The success rate in percent sets the strategy: 15 steals in 20 attempts make 75 and give
        // 4. With no attempts there is nothing to divide by, and the middle value 3 is used.
        stealStrategy = attempts == 0 ? 3 : (100.0 * listBatters.Sum(batter => batter.seasonSteals) / attempts) switch
        {
            >= 80 => 5,
            >= 75 => 4,
            >= 65 => 3,
            >= 60 => 2,
            _ => 1,
        };
    }

    public void ChangeBatterPosition(BaseballBatter batter, string newPosition)
    {
        var price = batter.GetChangePositionPrice();
        // The points must exceed the price, not just equal it. If any condition fails, nothing
        // happens and the caller is not told.
        if (price < TrainingPoints && newPosition != batter.preferedPosition && !batter.HasChangedPosition)
        {
            AddTrainingPoints(-price);
            batter.ChangePosition(newPosition, isFromCreation: false);
        }
    }

    /// <summary>Moves a player to another's place in the batting order or the pitching staff.</summary>
    public void InsertAtPlayerPosition(BaseballPlayer movedPlayer, BaseballPlayer targetPlayer)
    {
        Move(listBatters);
        Move(listPitchers);

        void Move<T>(List<T> players)
            where T : BaseballPlayer
        {
            // The index is taken before the removal, so the player lands on the target's old index
            // in both directions: in A, B, C, D, moving A to C gives B, C, A, D, and moving D to B
            // gives A, D, B, C. Nothing moves unless both are in the same list.
            var index = players.FindIndex(player => player.Equals(targetPlayer));
            if (index >= 0 && movedPlayer is T moved && players.Remove(moved))
            {
                players.Insert(index, moved);
            }
        }
    }

    /// <summary>
    /// Callers can add ThenBy, which reorders only pitchers that the comparator ranks equal.
    /// </summary>
    private IOrderedEnumerable<BaseballPitcher> RotationFirst() => listPitchers.Order(Comparer<BaseballPitcher>.Create(BaseballPitcher.BULLPEN_COMPARATOR));
}
