/*
 * Owns the one high-school season, loads it from its save slot when first asked for, and saves it
 * after the changes made here. InitMetadatas must run before the other steps, which read the
 * league's numbers from it. CreateSeason builds the league; SetBudget, TrainPlayer and
 * HireFreeAgent are the coach's actions and reach his team through GetSeason.
 * AutoAdvanceSeasonIfNeeded moves the school league along with the real season, and RestartSeason
 * opens the next school year.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Careers;

/// <summary>Keeps the coach's high-school league and moves it on with the days of the real one.</summary>
public class HighSchoolEngine : SportsEngine<HighSchoolEngine>
{
    private const string PREFS_HIGHSCHOOL = "PREFS_HIGHSCHOOL";

    /// <summary>
    /// A cache of the saved season, filled by GetSeason or CreateSeason. Null means not loaded yet
    /// or nothing saved, so read it through GetSeason unless that has just been called.
    /// </summary>
    private HighSchoolSeason highSchoolSeason;

    public HighSchoolMetadatas HighSchoolMetadatas { get; private set; }

    public void InitMetadatas(HighSchoolMetadatas data) => HighSchoolMetadatas = data;

    /// <summary>Null while the coach has taken no school.</summary>
    public HighSchoolSeason GetSeason() => highSchoolSeason ??= DataContainer.Instance.LoadFromSlot<HighSchoolSeason>(PREFS_HIGHSCHOOL);

    public void SaveSeason()
    {
        if (highSchoolSeason != null)
        {
            DataContainer.Instance.SaveToSlot(PREFS_HIGHSCHOOL, highSchoolSeason);
        }
    }

    public void CreateSeason(Season season)
    {
        highSchoolSeason = new HighSchoolSeason();
        // The teams have to exist before the cup starts, since the season's GenerateGameDays draws
        // its pairs from ListTeams.
        highSchoolSeason.GenerateTeams(season, ScoutingEngine.GetInstance().ScoutingMetadata);
        highSchoolSeason.StartCup<BasketballGameDay, BasketballGameScore>();
        SaveSeason();
    }

    /// <summary>The budgets come in the order coaching, training, hiring, scouting.</summary>
    public void SetBudget(List<int> listBudgets)
    {
        var team = GetSeason().CoachHighSchoolTeam;
        team.SetBudget(listBudgets, HighSchoolMetadatas.ListSeasonGoals.Sample().Id);
        // The training budget is turned into points at once and added to those left over: a budget
        // of 3 at 10 points each adds 30.
        team.AddTrainingPoints(team.BudgetTraining * HighSchoolMetadatas.TrainingPointsPerBudgetPoint);
        highSchoolSeason.GenerateFreeAgents(HighSchoolMetadatas, team.BudgetScouting);
        SaveSeason();
    }

    public void TrainPlayer(int index, int quantity, HighSchoolPlayer hsPlayer, BasketballPlayer player, bool isFree)
    {
        var team = GetSeason().CoachHighSchoolTeam;
        // HighSchoolPlayer.TrainPlayer raises the rating and answers the cost, which is then taken
        // from the team. A refused training costs 0, so the balance stays as it was.
        team.SpendTrainingPoints(hsPlayer.TrainPlayer(index, quantity, HighSchoolMetadatas, isFree, team.TrainingPoints));
        hsPlayer.UpdateSportsPlayerFromRatings(player);
        SaveSeason();
    }

    /// <summary>False when he is not on offer or this year's hirings are used up.</summary>
    public bool HireFreeAgent(BasketballPlayer player)
    {
        var season = GetSeason();
        var pupil = season.ListFreeAgentsHighSchoolData.Find(candidate => candidate.PlayerId == player.id);
        // Both checks come before the first change, so a refusal leaves the lists and the roster
        // untouched.
        if (pupil == null || season.CoachHighSchoolTeam.RemainingHirableFreeAgents < 1)
        {
            return false;
        }

        // A hired player leaves both offer lists and joins both rosters, because the player on the
        // court and the pupil's ratings are kept apart and linked by PlayerId.
        season.ListFreeAgents.Remove(player);
        season.ListFreeAgentsHighSchoolData.Remove(pupil);
        season.GetCoachTeam<BasketballTeam>().AddNewPlayer(player, reorganizePitchingStaff: false);
        season.CoachHighSchoolTeam.AddNewPlayer(pupil, isFreeAgent: true);
        SaveSeason();
        return true;
    }

    public void RestartSeason(SportsTeam coachTeam, IPostmanEngine postmanEngine)
    {
        GetSeason()?.RestartCompetition(coachTeam, HighSchoolMetadatas, postmanEngine);
        SaveSeason();
    }

    /// <summary>Plays one school day at most.</summary>
    public void AutoAdvanceSeasonIfNeeded(Season season, PlayerProfile playerProfile, IPostmanEngine postmanEngine)
    {
        if (GetSeason() is not { } schools)
        {
            if (season.currentDay == HighSchoolMetadatas.SeasonDayNudgeMessage && playerProfile.SeasonsCount == 2 && !season.isPreseason)
            {
                postmanEngine.SendHighSchoolNudgeMessage(season.getTeamById(playerProfile.TeamId));
            }

            return;
        }

        // During the championship the school day follows the real one, shifted by the starting
        // date. With a start at 20 and a real day of 25, a step is due while the school day is
        // below 5. Later steps are due at each call until the cup is finished.
        var isDue = schools.CurrentStep == WorldCup.WorldCupStep.CHAMPIONSHIP
            ? schools.CurrentChampionshipDay < season.currentDay - HighSchoolMetadatas.RealSeasonStartingDate
            : schools.CurrentStep != WorldCup.WorldCupStep.FINISHED;
        if (isDue)
        {
            // The day's games must be played before StartNextStep moves the league on.
            schools.GenerateCurrentDayGames();
            schools.StartNextStep(season, DataContainer.Instance.GetPersonaEngine(), postmanEngine);
            SaveSeason();
        }
    }

    /// <summary>
    /// Drops the copy in memory and leaves the slot alone; the next GetSeason reads the slot again.
    /// </summary>
    public override void RestartGame() => highSchoolSeason = null;
}
