/*
 * Manages the coach's tie to one university, split over two stores: his own record of reputation
 * and budget, and the shared list that holds the university's rank, name and awards. Methods that
 * change one store save that one, and those that touch both save both. Each year the budget is set
 * on the record first, then OnMyUniversityBudgetSet pays it out, and the season's end judges the
 * new rank.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Club;

/// <summary>The university that the coach takes over, beside his club or in college mode.</summary>
public partial class UniversityEngine
{
    private const string PREFS_MY_UNIVERSITY = "PREFS_MY_UNIVERSITY";

    private MyUniversityData myUniversityData;

    /// <summary>
    /// Needs an existing record. Changes made through it belong to the shared list, so
    /// SaveListUniversitiesSync must follow, not SaveMyUniversityData.
    /// </summary>
    private UniversityData MyUniversity => GetUniversityById(GetMyUniversityData().UniversityId);

    /// <summary>
    /// While there is no record this stays null and the slot is read again at each call.
    /// </summary>
    public MyUniversityData GetMyUniversityData() => myUniversityData ??= DataContainer.Instance.LoadFromSlot<MyUniversityData>(PREFS_MY_UNIVERSITY);

    public void SaveMyUniversityData() => DataContainer.Instance.SaveToSlot(PREFS_MY_UNIVERSITY, GetMyUniversityData());

    public bool IsManagingUniversity() => GetMyUniversityData() is { HasLeft: false };

    public bool CanTakeOwnership(UniversityData university, SportsTeam coachTeam)
    {
        // IsManagingUniversity loads the record, so the field can be read directly after it. A
        // coach who has left a university cannot return to it while it is the last one recorded.
        if (IsManagingUniversity() || myUniversityData?.UniversityId == university.Id || coachTeam.overallWins < 100)
        {
            return false;
        }

        // Ranks beyond 10 ask for nothing more than the wins. Better ones want a coach of the year
        // title or cups: two for ranks 0 to 5, one for ranks 6 to 10.
        return university.Ranking > 10
            || coachTeam.listTeamTitles.Contains(SportsTeam.AWARD_COACH_YEAR)
            || coachTeam.listTeamTitles.Count(title => title == SportsTeam.AWARD_BASEBALL_CUP_CHAMPION) >= (university.Ranking <= 5 ? 2 : 1);
    }

    public void CoachTakesOwnership(SportsTeam coachTeam, int universityId, IPersonaEngine personaEngine)
    {
        // The new record replaces any earlier one, so reputation and buildings start over.
        myUniversityData = new MyUniversityData(universityId);
        SaveMyUniversityData();
    }

    public void LeaveMyUniversity()
    {
        GetMyUniversityData().LeaveUniversity();
        SaveMyUniversityData();
    }

    public void FinishSeasonForMyUniversity(bool isCollegeMode)
    {
        if (GetMyUniversityData() != null)
        {
            // The last argument is the worst rank that still counts as staying up. The
            // university's new rank must be set before this call, because the year is judged on
            // it.
            myUniversityData.OnSeasonEnd(MyUniversity, isCollegeMode, isCollegeMode ? 15 : LEAGUE_SIZE);
            SaveMyUniversityData();
        }
    }

    /// <summary>Draws the consequences of the year's budget; answers the points that a college team received.</summary>
    public int OnMyUniversityBudgetSet(SportsTeam coachTeam, IPostmanEngine postmanEngine, bool isCollegeMode)
    {
        var mine = GetMyUniversityData();
        // SetBudget saves nothing itself, and a policy may have changed the university's coach, so
        // both stores are written.
        SaveMyUniversityData();
        SaveListUniversitiesSync();
        if (!isCollegeMode)
        {
            // Outside college mode, a reputation of 1 or 2 puts the coach's post at risk each time
            // a budget is set.
            if (mine.Reputation <= 2 && SportsDice.RollsBelow(UniversityMetadatas.ProbabilityToBeFired))
            {
                LeaveMyUniversity();
            }

            return 0;
        }

        // Training 2 and reputation 5 give 2500 points. A basketball team receives the same number
        // again as skill points.
        var points = 1000 * mine.BudgetTraining + 100 * mine.Reputation;
        coachTeam.addMoneyBonus(mine.BudgetHiring);
        coachTeam.AddTrainingPoints(points);
        (coachTeam as BasketballTeam)?.AddSkillPoints(points, true);
        return points;
    }

    public void JoinMyUniversityInCollegeMode(SportsTeam coachTeam, IPersonaEngine personaEngine)
    {
        // The catalogue may list more universities than the league holds.
        var university = GetListUniversities().Find(candidate => UniversityMetadatas.GetMetadataById(candidate.Id).City == coachTeam.city);
        if (university == null)
        {
            // With no university in the team's city, the first one in the catalogue takes on the
            // team's name and colour.
            university = GetUniversityById(UniversityMetadatas.ListMetadatas[0].Id);
            university.OverrideName = coachTeam.city + " " + coachTeam.name;
            university.OverrideColor = coachTeam.color;
            SaveListUniversitiesSync();
        }

        CoachTakesOwnership(coachTeam, university.Id, personaEngine);
    }

    public void OnCollegeSeasonFinished(BasketballTeam coachTeam, int ranking, bool madePlayoffs, bool isChampion)
    {
        // The rank comes first because the season's end compares it with last year's.
        MyUniversity.SetRanking(ranking);
        FinishSeasonForMyUniversity(isCollegeMode: true);
        // This comes on top of the change made by the season's end: from 5, a good year with the
        // title leads to 8, and a bad one without playoffs to 3. It needs its own save.
        myUniversityData.IncreaseReputation(isChampion ? 2 : madePlayoffs ? 1 : -1);
        SaveMyUniversityData();
        SaveListUniversitiesSync();
    }

    public void OnCollegeModeDraftPlayed(int coachDraftedPlayers)
    {
        // The yearly count is replaced while the total grows. Four or more in the year make it a
        // good one in OnSeasonEnd.
        MyUniversity.DraftedPlayers = coachDraftedPlayers;
        MyUniversity.TotalDraftedPlayers += coachDraftedPlayers;
        SaveListUniversitiesSync();
    }

    public void RetirePlayerInCollegeMode()
    {
        GetMyUniversityData().IncreaseReputation(-1);
        SaveMyUniversityData();
    }

    public void OnMyUniversityAward(string source)
    {
        // Awards are ignored as long as the coach has no university record.
        if (GetMyUniversityData() != null)
        {
            MyUniversity.OnPlayerAwarded();
            SaveListUniversitiesSync();
            Logger.Log("Awarding an award for " + source);
        }
    }

    public void OnMyUniversityResetSeasonStats()
    {
        if (GetMyUniversityData() != null)
        {
            MyUniversity.ResetSeasonStatsForCollege();
            SaveListUniversitiesSync();
        }
    }
}
