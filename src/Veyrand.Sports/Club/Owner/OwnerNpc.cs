/*
 * Models a club owner whose reputation, money trouble and goal decide the coach's budget. Init
 * draws his traits once; after that OnSeasonEnd drives a yearly cycle: it judges the current goal,
 * moves the reputation, picks the next goal, rolls for money trouble and lastly calls
 * CalculateNewPayroll. That method reads the state the earlier steps left behind, so their order
 * matters. A special extension granted during the season is paid back there through a lower
 * budget.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Club;

/// <summary>The owner of the coach's club: what he expects, what he likes, and how much he pays.</summary>
[Stored]
public class OwnerNpc : GenericNpc
{
    public bool HasHeir;
    public int OwnershipYears = RandomExtension.NextInt(2, 18);
    /// <summary>
    /// Kept from 1 to 10 by ChangeReputation; at 5 it neither adds to nor takes from the payroll.
    /// </summary>
    public int ReputationLevel = 5;
    public int BestFriendUniversityId;
    /// <summary>
    /// True from a grant until the next payroll calculation, which charges for the extension and
    /// clears the flag.
    /// </summary>
    public bool HasGivenAwayBudgetExtensions;
    public int CoolDownBeforeNextBudgetExtension;
    public bool IsLowOnMoney;
    public bool IsSellingTeam;
    public ConsequenceAction LikedAction;
    public ConsequenceAction DislikedAction;
    public SeasonGoal CurrentGoal;
    public int AvatarIndex;

    /// <summary>
    /// Init casts random numbers to this enum, so renumbering the values changes what can be drawn.
    /// </summary>
    public enum ConsequenceAction
    {
        None = 0,
        SigningBigFa = 1,
        DraftingTopPicks = 2,
        TradingForAllStarPlayer = 3,
        TradingAwayAllStarPlayer = 4,
        DraftingUniversityFriend = 5,
        LeavingBigFa = 6,
    }

    public enum SeasonGoal
    {
        FiveHundred = 0,
        Playoffs = 1,
        Champion = 2,
    }

    /// <summary>
    /// Both conditions count: the flag blocks a second request before the next payroll even when
    /// the cooldown is 0. With a cooldown of 3, the owner can be asked again after three payroll
    /// calculations.
    /// </summary>
    public bool CanAskForBudgetExtension => !HasGivenAwayBudgetExtensions && CoolDownBeforeNextBudgetExtension == 0;

    public void Init(ProceduralTextMetadata proceduralTextMetadata)
    {
        GenerateNames(proceduralTextMetadata);
        GenerateAge(30, 80);
        HasHeir = SportsDice.RollsBelow(31);
        BestFriendUniversityId = RandomExtension.NextInt(1, 7);
        LikedAction = (ConsequenceAction)RandomExtension.NextInt(0, 6);
        var disliked = (ConsequenceAction)RandomExtension.NextInt(0, 6);
        // A dislike that equals the liked action, or that concerns the university friend, becomes
        // None, so he can't like and dislike the same real action.
        DislikedAction = disliked == ConsequenceAction.DraftingUniversityFriend || disliked == LikedAction ? ConsequenceAction.None : disliked;
        AvatarIndex = RandomExtension.NextInt(0, IsMale() ? 6 : 5);
    }

    public override string GetAvatar() => "owner/npc_owner_{0}_{1}".Format(GetPortraitWord(), AvatarIndex);

    public void ChangeReputation(int amount) => ReputationLevel = Math.Clamp(ReputationLevel + amount, 1, 10);

    public void GrantSpecialBudgetExtension(int cooldown)
    {
        CoolDownBeforeNextBudgetExtension = cooldown;
        HasGivenAwayBudgetExtensions = true;
    }

    /// <summary>Judges the season, sets the next goal and the next budget; true when the goal was reached.</summary>
    public bool OnSeasonEnd(Season season, SportsTeam coachTeam, OwnerEngineMetadatas metadatas)
    {
        // The goal must be judged before the switch below replaces CurrentGoal.
        Age++;
        OwnershipYears++;
        var isReached = IsGoalReached(season, coachTeam);
        ChangeReputation(isReached ? 1 : -1);
        // Success moves the goal up one step, though Playoffs rises to Champion only on a dice
        // roll; a reached Champion goal stays. Missing Champion falls back to Playoffs, and any
        // other miss leads to FiveHundred.
        CurrentGoal = (isReached, CurrentGoal) switch
        {
            (true, SeasonGoal.FiveHundred) or (false, SeasonGoal.Champion) => SeasonGoal.Playoffs,
            (true, SeasonGoal.Playoffs) when SportsDice.RollsAbove(metadatas.ProbabilityToAskForRing) => SeasonGoal.Champion,
            (true, _) => CurrentGoal,
            _ => SeasonGoal.FiveHundred,
        };
        if (SportsDice.RollsAtMost(metadatas.ProbabilityToBeLowOnMoney))
        {
            // Reads the old value before it is set to true, so the first low roll only marks him
            // as short of money and a second one, while he still is, puts the team up for sale.
            // Recovery below doesn't cancel the sale.
            IsSellingTeam |= IsLowOnMoney;
            IsLowOnMoney = true;
        }
        else if (IsLowOnMoney && SportsDice.RollsBelow(metadatas.ProbabilityToRecoverLowMoney))
        {
            IsLowOnMoney = false;
        }

        CalculateNewPayroll(season, coachTeam, metadatas);
        return isReached;
    }

    public void CalculateNewPayroll(Season season, SportsTeam coachTeam, OwnerEngineMetadatas metadatas)
    {
        // With reputation 7 and 3 per point the bonus is 6; being low on money makes it -4. The
        // extension flag must be read here, before it is cleared.
        var bonus = metadatas.PayrollBonusPerReputationPoint * (ReputationLevel - 5)
            - (IsLowOnMoney ? 10 : 0)
            - (HasGivenAwayBudgetExtensions ? 2 * metadatas.PayrollSpecialIncrease : 0);
        HasGivenAwayBudgetExtensions = false;
        CoolDownBeforeNextBudgetExtension = Math.Max(0, CoolDownBeforeNextBudgetExtension - 1);
        // The first matching arm wins, so Intermediate difficulty is settled before the hard and
        // extreme modes are asked about.
        var basePayroll = season.GetSeasonConfig() switch
        {
            { Difficulty: SeasonDifficulty.Intermediate } => metadatas.BasePayrollIntermediateDifficulty,
            _ when season.IsHardMode() => metadatas.BasePayrollHardDifficulty,
            _ when season.IsExtremeMode() => metadatas.BasePayrollExtremeDifficulty,
            _ => metadatas.BasePayroll,
        };
        // Replaces the team's money rather than adding to it, and never goes below 0.
        coachTeam.teamMoney = Math.Max(0, basePayroll + bonus);
    }

    private bool IsGoalReached(Season season, SportsTeam coachTeam)
    {
        if (CurrentGoal != SeasonGoal.FiveHundred)
        {
            return CurrentGoal == SeasonGoal.Champion ? season.playoffsChampionTeamId == coachTeam.id : season.listPlayoffsTeamIds.Contains(coachTeam.id);
        }

        // With a season length of 82, 41 wins are enough.
        var wins = season.getTeamStatsById(coachTeam.id).wins;
        Logger.Log("Owner wins" + wins);
        return wins >= season.GetSeasonLength() / 2;
    }
}
