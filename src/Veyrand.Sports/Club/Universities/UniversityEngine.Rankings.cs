/*
 * Ranks the universities by points, then moves them between the two leagues when the season
 * closes. CalculateUniversitiesRankings adds league and academic bonuses to the points and turns
 * their order into places. GenerateUniversitiesRanking runs it with a reset, splits the result by
 * league and applies relegation, promotion and the title. Both change the shared listUniversities,
 * and only the second writes it to the slot.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Club;

/// <summary>The yearly ranking, with promotion and relegation.</summary>
public partial class UniversityEngine
{
    private const int ACADEMIC_RATINGS = 4;

    /// <summary>The place, from 1, in baseball (0), football (1), track and field (2) or study (3).</summary>
    public int GetAcademicRanking(int index, UniversityData university) => 1 + GetListUniversities()
        .OrderByDescending(other => index switch
        {
            1 => other.AcademicFootballRating,
            2 => other.AcademicTrackFieldRating,
            3 => other.AcademicStudyRating,
            _ => other.AcademicBaseballRating,
        })
        .ToList()
        .IndexOf(university);

    public int GetAcademicBaseballRanking(UniversityData university) => GetAcademicRanking(0, university);

    public int GetAcademicFootballRanking(UniversityData university) => GetAcademicRanking(1, university);

    public int GetAcademicTrackFieldRanking(UniversityData university) => GetAcademicRanking(2, university);

    public int GetAcademicStudyRanking(UniversityData university) => GetAcademicRanking(3, university);

    /// <summary>
    /// The sort is stable, so on a tie the university listed first takes the award and each rating
    /// gives just one. A university that is not in the list gets IndexOf -1, hence place 0, and
    /// wins nothing.
    /// </summary>
    public int GetNumberOfAcademicAwards(UniversityData university) =>
        Enumerable.Range(0, ACADEMIC_RATINGS).Count(index => GetAcademicRanking(index, university) == 1);

    public void OnDraftEnded() => CalculateUniversitiesRankings(resetRankingPoints: false);

    public void CalculateUniversitiesRankings(bool resetRankingPoints)
    {
        foreach (var university in GetListUniversities())
        {
            // A first-league university that leads two of the four ratings gains 1000 + 10 * 2 =
            // 1020. The bonus is added on every call, so points kept by a call without reset count
            // again in the next one.
            university.AddRankingPoints((university.IsInFirstLeague ? 1000 : 0) + 10 * GetNumberOfAcademicAwards(university));
        }

        // The loop above has already loaded the list, so the field can be read directly. Places
        // start at 0 here, while GetAcademicRanking counts from 1.
        foreach (var (place, university) in listUniversities.OrderByDescending(university => university.RankingPoints).ToList().Index())
        {
            university.SetRanking(place);
            if (resetRankingPoints)
            {
                university.ReinitRankingPoints();
            }
        }
    }

    public void GenerateUniversitiesRanking(SportsTeam coachTeam, List<string> list, IPostmanEngine postmanEngine, bool isMyPlayerMode = false)
    {
        CalculateUniversitiesRankings(resetRankingPoints: true);
        var ranked = GetRankedListUniversities();
        var firstLeague = ranked.FindAll(university => university.IsInFirstLeague);
        var secondLeague = ranked.FindAll(university => !university.IsInFirstLeague);
        // Of ten entries this takes indexes 9 and 8, the last one first.
        var relegated = firstLeague.TakeLast(2).Reverse().ToList();
        // Find stops at the best placed university with a friendship above 4, so only that one is
        // checked against the relegated pair.
        if (firstLeague.Find(university => university.friendship > 4) is { } bestFriend && relegated.Contains(bestFriend))
        {
            OnBestFriendFired(coachTeam, bestFriend, postmanEngine);
        }

        // Comes after OnBestFriendFired, which still reads the coach name, because the demotion is
        // handed a newly sampled name.
        relegated.ForEach(university => university.DemoteToSecondLeague(list.Sample()));
        // Both leagues were split into lists of their own beforehand, so the moves do not shift
        // these indexes. Fewer than two second-league entries would throw.
        secondLeague[0].PromoteToNewLeague();
        secondLeague[1].PromoteToNewLeague();
        firstLeague[0].BecomeChampion();
        postmanEngine.SendUniversityRankingMessages(UniversityMetadatas.ListMetadatas, firstLeague, secondLeague);
        if (GetMyUniversityData() != null)
        {
            FinishSeasonForMyUniversity(isCollegeMode: false);
        }
        else if (!isMyPlayerMode && CanTakeOwnership(secondLeague[^1], coachTeam))
        {
            postmanEngine.SendMyUniversityHiringMessage(coachTeam, secondLeague[^1], UniversityMetadatas.GetMetadataById(secondLeague[^1].Id));
        }

        SaveListUniversitiesSync();
    }

    private void OnBestFriendFired(SportsTeam coachTeam, UniversityData university, IPostmanEngine postmanEngine)
    {
        var metadata = UniversityMetadatas.GetMetadataById(university.Id);
        postmanEngine.SendUniversityBestFriendFiredMessage(coachTeam, university, metadata);
        // The farm team is saved only when it reports that the coach's retirement changed
        // something for it.
        if (DataContainer.Instance.GetMinorTeam<MinorTeam>()
            .OnUniversityCoachRetires(university.CoachName, university, GetUniversityName(metadata, university)))
        {
            DataContainer.Instance.SaveMinorTeam();
        }
    }
}
