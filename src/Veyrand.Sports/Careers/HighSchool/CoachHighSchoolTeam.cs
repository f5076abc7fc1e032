/*
 * Holds what the coach manages in his school: pupils with their ratings, training points, the
 * yearly budget and a goal. A year opens with SetBudget, which shares out the budget and sets the
 * goal and the number of hirings. Points then come and go through AddTrainingPoints and
 * SpendTrainingPoints. RestartSeason closes the year: it moves the level, empties the budgets and
 * works out YearBudget from the level and the goal.
 */
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Careers;

/// <summary>The coach's side of a school team: its level, budget, training points and goal.</summary>
public class CoachHighSchoolTeam
{
    public string TeamId;
    public List<HighSchoolPlayer> ListPlayers = [];
    public int Level = 1;
    public int TrainingPoints;
    public int BudgetCoaching;
    public int BudgetTraining;
    public int BudgetHiring;
    public int BudgetScouting;
    public bool HasDecidedTheBudget;
    public int YearBudget = 1;
    public int RemainingHirableFreeAgents;
    public string SeasonGoalId;
    public bool HasAchievedSeasonGoal;

    /// <summary>
    /// The new pupils have ratings but no PlayerId yet;
    /// HighSchoolPlayer.UpdateSportsPlayerFromRatings sets it, and until then GetPlayerByPlayerId
    /// can't find them by their player.
    /// </summary>
    public List<HighSchoolPlayer> GeneratePlayers(int count, bool shouldBeScrub)
    {
        var players = Enumerable.Range(0, count).Select(_ => new HighSchoolPlayer()).ToList();
        players.ForEach(player => player.GenerateRandomRatingsForPlayer(shouldBeScrub));
        ListPlayers.AddRange(players);
        return players;
    }

    public void AddTrainingPoints(int bonus) => TrainingPoints += Math.Abs(bonus);

    /// <summary>
    /// The sign of the amount is ignored and the balance stops at 0: spending 30 out of 20 leaves
    /// 0.
    /// </summary>
    public void SpendTrainingPoints(int bonus) => TrainingPoints = Math.Max(0, TrainingPoints - Math.Abs(bonus));

    /// <summary>The budgets come in the order coaching, training, hiring, scouting.</summary>
    public void SetBudget(List<int> listBudgets, string newSeasonGoal)
    {
        (BudgetCoaching, BudgetTraining, BudgetHiring, BudgetScouting) = (listBudgets[0], listBudgets[1], listBudgets[2], listBudgets[3]);
        SeasonGoalId = newSeasonGoal;
        HasDecidedTheBudget = true;
        RemainingHirableFreeAgents = BudgetHiring;
        HasAchievedSeasonGoal = false;
    }

    public HighSchoolPlayer GetPlayerByPlayerId(string id) => ListPlayers.Find(player => player.PlayerId == id);

    /// <summary>
    /// The counter has no floor here, so the caller checks RemainingHirableFreeAgents first, as
    /// HighSchoolEngine.HireFreeAgent does.
    /// </summary>
    public void AddNewPlayer(HighSchoolPlayer hsPlayer, bool isFreeAgent)
    {
        ListPlayers.Add(hsPlayer);
        if (isFreeAgent)
        {
            RemainingHirableFreeAgents--;
        }
    }

    public void RestartSeason(HighSchoolMetadatas metadatas, SportsTeamStats teamStats, bool hasMadePlayoffs, bool hasWonCup, int cupsWon)
    {
        // The level stays or rises. From 1, the playoffs give 2 and the cup 3; from 2, the cup
        // gives 3; levels 4 and 5 also ask for three and five cups in total.
        Level = Level switch
        {
            1 when hasMadePlayoffs => hasWonCup ? 3 : 2,
            2 when hasWonCup => 3,
            3 when hasWonCup && cupsWon >= 3 => 4,
            4 when hasWonCup && cupsWon >= 5 => 5,
            _ => Level,
        };
        BudgetCoaching = BudgetTraining = BudgetHiring = BudgetScouting = 0;
        HasDecidedTheBudget = false;
        // This has to come before the goal check, which adds to it: level 3 with the goal met
        // gives a YearBudget of 4.
        YearBudget = Level;
        CheckForSeasonGoal(metadatas, teamStats, hasWonCup);
    }

    /// <summary>
    /// An unknown goal id gives a null type and so counts as not achieved. Each call that finds the
    /// goal met raises YearBudget again, so call it once a year.
    /// </summary>
    public void CheckForSeasonGoal(HighSchoolMetadatas metadatas, SportsTeamStats teamStats, bool hasWonCup)
    {
        HasAchievedSeasonGoal = metadatas.GetSeasonGoalById(SeasonGoalId)?.Type switch
        {
            HighSchoolGoal.GoalType.TenWins => teamStats.wins >= 10,
            HighSchoolGoal.GoalType.TwelveWins => teamStats.wins >= 12,
            HighSchoolGoal.GoalType.Champion => hasWonCup,
            HighSchoolGoal.GoalType.PlayerSeventy => ListPlayers.Exists(player => player.GetAverageRating() >= 70),
            HighSchoolGoal.GoalType.PlayerEighty => ListPlayers.Exists(player => player.GetAverageRating() >= 80),
            _ => false,
        };
        if (HasAchievedSeasonGoal)
        {
            YearBudget++;
        }
    }
}
