/*
 * Runs the yearly cycle of the coach's university. Policies and buildings are offered from a draw
 * that holds for the year, then SetBudget applies the choices, rolls for their rewards and turns
 * the budget into points. OnSeasonEnd judges the year, moves the reputation and clears the offers
 * and the budget for the next round, while finished buildings and facility points carry over.
 * Nothing is saved here; UniversityEngine does that after its calls.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using BonusType = Veyrand.Sports.Club.MyUniversityBuilding.BonusType;
using PolicyType = Veyrand.Sports.Club.MyUniversityPolicy.PolicyType;

namespace Veyrand.Sports.Club;

/// <summary>The university that the coach runs: his reputation there, the year's budget, policies and buildings.</summary>
[Stored]
public class MyUniversityData(int universityId)
{
    public int UniversityId = universityId;
    public int Reputation = 5;
    public int CollegePoints = 2;
    public int FacilityPoints;
    public int ScholarYearsSpent;
    public bool HasDecidedTheBudget;
    public int BudgetMarketing = 1;
    public int BudgetHiring;
    public int BudgetTraining;
    public int BudgetFacilities;
    public List<string> ListAvailableFacilities = [];
    public List<string> ListBuiltFacilities = [];
    public List<string> ListAvailablePolicies = [];
    public List<string> ListEnactedPolicies = [];
    public List<string> ListSuccessPolicies = [];
    /// <summary>
    /// The record is kept after leaving, so that UniversityEngine can refuse the same university to
    /// the coach.
    /// </summary>
    public bool HasLeft;

    public List<MyUniversityPolicy> GetAvailablePolicies(UniversityData university, UniversityMetadatas metadatas)
    {
        var fitting = metadatas.ListPolicies.Where(policy => IsPolicyConditionFilled(university, policy)).Select(policy => policy.Id);
        return Offer(ListAvailablePolicies, fitting, metadatas.AvailablePolicies, metadatas.GetPolicyById);
    }

    public List<MyUniversityBuilding> GetAvailableFacilities(UniversityData university, UniversityMetadatas metadatas)
    {
        // Built facilities are removed only when the offer is drawn; an offer that already exists
        // is returned without checking the conditions again.
        var fitting = metadatas.ListBuildings.Where(building => IsBuildingConditionFilled(university, building)).Select(building => building.Id);
        return Offer(ListAvailableFacilities, fitting.Except(ListBuiltFacilities), metadatas.AvailableBuildings, metadatas.GetBuildingById);
    }

    /// <summary>
    /// The limits count only when HasConditions is set, and extreme values switch one off: 10 or
    /// more for MinReputation, 20 or more for MinRanking, 0 or less for either maximum. As rank 0
    /// is the best, a MaxRanking of 5 admits ranks 0 to 5, and a MinRanking of 5 admits rank 5 and
    /// worse.
    /// </summary>
    public bool IsPolicyConditionFilled(UniversityData university, MyUniversityPolicy policy) => !policy.HasConditions
        || ((policy.MinReputation >= 10 || Reputation >= policy.MinReputation)
            && (policy.MaxReputation <= 0 || Reputation <= policy.MaxReputation)
            && (policy.MinRanking >= 20 || university.Ranking >= policy.MinRanking)
            && (policy.MaxRanking <= 0 || university.Ranking <= policy.MaxRanking));

    public bool IsBuildingConditionFilled(UniversityData university, MyUniversityBuilding building) => !building.HasConditions
        || ((building.MaxRanking <= 0 || university.Ranking <= building.MaxRanking)
            && (string.IsNullOrEmpty(building.RequiredBuildingId) || ListBuiltFacilities.Contains(building.RequiredBuildingId)));

    public void SetBudget(
        SportsTeam coachTeam,
        UniversityMetadatas metadatas,
        UniversityData university,
        int marketing,
        int hiring,
        int training,
        int facilities,
        List<MyUniversityPolicy> listPolicies,
        List<MyUniversityBuilding> listBuildings)
    {
        (BudgetMarketing, BudgetHiring, BudgetTraining, BudgetFacilities) = (marketing, hiring, training, facilities);
        // The four budget lines are set before this point because policies and buildings add their
        // rewards on top of them.
        ListEnactedPolicies = listPolicies.ConvertAll(policy => policy.Id);
        listPolicies.ForEach(policy => Enact(policy, university));
        listBuildings.ForEach(Build);
        // New buildings have joined the list by now, so they can pay in their first year.
        // Reputation buildings are skipped because Build has already rolled for them.
        foreach (var building in ListBuiltFacilities.Select(metadatas.GetBuildingById))
        {
            if (building is { Type: not (BonusType.None or BonusType.Reputation) })
            {
                AddToBudget(building.Type, GetBuildingReward(building));
            }
        }

        // Both kinds of points come after the rewards so that they include them. Facility points
        // pile up over the years to at most 1000: 990 left after building plus 15 gives 1000.
        CollegePoints = BudgetMarketing + 1;
        FacilityPoints = Math.Min(FacilityPoints + BudgetFacilities, 1000);
        HasDecidedTheBudget = true;
        // Policies and buildings may have pushed the reputation out of range, so it is brought
        // back to 1 to 10 once they are all applied.
        Reputation = Math.Clamp(Reputation, 1, 10);
    }

    /// <summary>
    /// Asking has an effect: each call rolls anew, and a success is recorded in
    /// ListSuccessPolicies. Call it once per policy and year.
    /// </summary>
    public int GetPolicyReward(MyUniversityPolicy policy)
    {
        if (!SportsDice.RollsBelow(policy.ProbabilityToWork))
        {
            return 0;
        }

        ListSuccessPolicies.Add(policy.Id);
        return policy.RewardValue;
    }

    public int GetBuildingReward(MyUniversityBuilding building) => SportsDice.RollsBelow(building.ProbabilityToGenerateBonus) ? building.Bonus : 0;

    public void OnSeasonEnd(UniversityData university, bool isCollegeMode, int uniCountPerConference)
    {
        var (now, before) = (university.Ranking, university.LastYearRanking);
        // A lower rank is better. A year is good if the rank improved, is the top one, or if 4
        // players were drafted; 4 titles also suffice, but not in college mode.
        var isPositive = now < before || now == 0 || university.DraftedPlayers >= 4 || (university.StatsPlayersWithTitles >= 4 && !isCollegeMode);
        // Dropping out of the top group overrides a good draft or many titles. With 15 places,
        // going from rank 12 to 17 costs a point of reputation even with 4 players drafted.
        if (isPositive && before >= 1 && before <= uniCountPerConference && now > uniCountPerConference)
        {
            isPositive = false;
            Logger.Log("We got demoted, it was a bad year!");
        }

        Logger.Log("Was positive year: " + isPositive);
        IncreaseReputation(isPositive ? 1 : -1);
        // The budget returns to the values a new record starts with, and the emptied offer lists
        // make Offer draw again next year.
        HasDecidedTheBudget = false;
        (BudgetMarketing, BudgetHiring, BudgetTraining, BudgetFacilities) = (1, 0, 0, 0);
        ScholarYearsSpent++;
        ListAvailablePolicies.Clear();
        ListEnactedPolicies.Clear();
        ListSuccessPolicies.Clear();
        ListAvailableFacilities.Clear();
    }

    /// <summary>
    /// The limits hold at every step, so a loss at 1 or a gain at 10 changes nothing.
    /// </summary>
    public void IncreaseReputation(int bonus) => Reputation = Math.Clamp(Reputation + bonus, 1, 10);

    public void LeaveUniversity() => HasLeft = true;

    public void DebugResetBudgetDecision() => HasDecidedTheBudget = false;

    /// <summary>Draws the year's offer the first time it is asked for.</summary>
    private static List<T> Offer<T>(List<string> offeredIds, IEnumerable<string> fittingIds, int count, Func<string, T> find)
    {
        // The ids are kept in the record's own list, so asking again in the same year shows the
        // same choices. If nothing fits, the list stays empty and the next call tries again.
        if (offeredIds.Count == 0)
        {
            var ids = fittingIds.ToList();
            ids.Shuffle();
            offeredIds.AddRange(ids.Take(count));
        }

        // Ids for which the lookup gives null are dropped from the answer but stay in the list.
        return [.. offeredIds.Select(find).OfType<T>()];
    }

    private void Enact(MyUniversityPolicy policy, UniversityData university)
    {
        // Firing the coach takes effect without a roll, adds nothing to the budget and is not
        // entered among the successes.
        if (policy.Type == PolicyType.FireCoach)
        {
            university.FireCoach(DataContainer.Instance.GetListLastNames().Sample());
            return;
        }

        var target = policy.Type switch
        {
            PolicyType.BetMarketing => BonusType.Marketing,
            PolicyType.BetHiring => BonusType.Hiring,
            PolicyType.BetTraining => BonusType.Training,
            PolicyType.BetFacilities => BonusType.Facilities,
            _ => BonusType.Reputation,
        };
        AddToBudget(target, GetPolicyReward(policy));
    }

    private void Build(MyUniversityBuilding building)
    {
        FacilityPoints -= building.Price;
        ListBuiltFacilities.Add(building.Id);
        // This is the one roll a reputation building gets. SetBudget clamps the result afterwards.
        if (building.Type == BonusType.Reputation && SportsDice.RollsAtMost(building.ProbabilityToGenerateBonus))
        {
            Reputation += building.Bonus;
        }
    }

    private void AddToBudget(BonusType target, int amount)
    {
        switch (target)
        {
            case BonusType.Marketing:
                BudgetMarketing += amount;
                break;
            case BonusType.Hiring:
                BudgetHiring += amount;
                break;
            case BonusType.Training:
                BudgetTraining += amount;
                break;
            case BonusType.Facilities:
                BudgetFacilities += amount;
                break;
            case BonusType.Reputation:
                Reputation += amount;
                break;
        }
    }
}
