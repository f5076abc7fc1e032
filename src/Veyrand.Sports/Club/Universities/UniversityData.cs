/*
 * Keeps one university's standing from season to season: its coach, rank, academic ratings, titles
 * and ordered prospects. A new list of players starts fresh yearly counts, awards and drafts then
 * add to them, and SetRanking closes the year by moving the old rank aside. A change of coach
 * wipes the friendship and, outside baseball, redraws the strategies that shape prospects.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Football;

namespace Veyrand.Sports.Club;

/// <summary>A university as it stands in this league: coach, ranking, titles and prospects.</summary>
[Stored]
public partial class UniversityData
{
    public int Id;
    public string CoachName;
    public string OverrideName;
    public string OverrideDescription;
    public string OverrideMotto;
    public string OverrideColor;
    public string OverrideLogoUrl;
    public bool IsInFirstLeague;
    public int CoachYearAtUniversity = RandomExtension.NextInt(1, 5);
    public int ChampionTitles;
    public int StatsPlayersWithTitles;
    public int StatsProspects;
    public int AcademicBaseballRating = RandomExtension.NextInt(0, 100);
    public int AcademicFootballRating = RandomExtension.NextInt(0, 100);
    public int AcademicTrackFieldRating = RandomExtension.NextInt(0, 100);
    public int AcademicStudyRating = RandomExtension.NextInt(0, 100);
    /// <summary>The stored figure. Set it through <see cref="Friendship"/>.</summary>
    public int friendship;
    public int RankingPoints;

    /// <summary>0 is the best.</summary>
    public int Ranking;
    /// <summary>
    /// A new university has no earlier rank; -1 cannot count as an improvement in
    /// MyUniversityData.OnSeasonEnd, where the new rank would have to be lower.
    /// </summary>
    public int LastYearRanking = -1;
    public int DraftedPlayers;
    public int TotalDraftedPlayers;
    public int FirstStrategy;
    public int SecondStrategy;
    public List<string> listUniversityRankedPlayers = [];

    public UniversityData(int id, string coachName, int ranking, bool isInFirstLeague)
    {
        DrawSpecialties();
        Id = id;
        CoachName = coachName;
        Ranking = ranking;
        IsInFirstLeague = isInFirstLeague;
    }

    /// <summary>With the coach; what is set stays within 0 to 5.</summary>
    public int Friendship
    {
        get => friendship;
        set => friendship = Math.Clamp(value, 0, 5);
    }

    public void OnListPlayersGenerated(IReadOnlyCollection<SportsPlayer> listPlayers)
    {
        // Each score is shifted by up to 5 percent before sorting, so that the order does not give
        // away the exact ratings. The shift is drawn once per player, and only the resulting order
        // of ids is kept.
        listUniversityRankedPlayers =
        [
            .. listPlayers.Where(player => player.universityId == Id)
                .OrderByDescending(player => GetProspectScore(player) * RandomExtension.NextDouble(0.95, 1.05))
                .Select(player => player.id),
        ];
        DraftedPlayers = 0;
        StatsPlayersWithTitles = 0;
        StatsProspects = listPlayers.Count;
    }

    /// <summary>
    /// Zero is the best prospect; -1 means that the player is not listed or that there is no list.
    /// </summary>
    public int GetPlayerUniversityRanking(SportsPlayer player) => listUniversityRankedPlayers?.IndexOf(player.id) ?? -1;

    public void AddFrienship(int bonus) => Friendship += bonus;

    public void AddRankingPoints(int bonus) => RankingPoints += bonus;

    public void ReinitRankingPoints() => RankingPoints = 0;

    public void OnPlayerAwarded()
    {
        RankingPoints++;
        StatsPlayersWithTitles++;
    }

    public void ResetSeasonStatsForCollege() => StatsPlayersWithTitles = 0;

    public void FireCoach(string newCoachName)
    {
        CoachName = newCoachName;
        friendship = 0;
        CoachYearAtUniversity = 0;
        // In baseball the strategies outlast the coach.
        if (DataContainer.Instance.Type != DataContainer.GameType.Baseball)
        {
            DrawSpecialties();
        }
    }

    public void PromoteToNewLeague()
    {
        IsInFirstLeague = true;
        // The rank is set directly, so LastYearRanking and the academic ratings stay as they were.
        Ranking = 10;
    }

    public void DemoteToSecondLeague(string newCoachName)
    {
        IsInFirstLeague = false;
        // Demotion also costs the coach his place, with all that FireCoach resets.
        FireCoach(newCoachName);
    }

    public void BecomeChampion() => ChampionTitles++;

    public void SetRanking(int ranking)
    {
        // The old rank must be saved before it is overwritten. A second call in the same year
        // would lose last year's rank and shift the academic ratings again.
        LastYearRanking = Ranking;
        Ranking = ranking;
        ModifyAcademicRating(ref AcademicBaseballRating);
        ModifyAcademicRating(ref AcademicFootballRating);
        ModifyAcademicRating(ref AcademicTrackFieldRating);
        ModifyAcademicRating(ref AcademicStudyRating);
    }

    private static void ModifyAcademicRating(ref int rating) => rating = Math.Clamp(rating + RandomExtension.NextInt(-20, 20), 0, 100);

    /// <summary>
    /// Football ratings are stretched around 60: 80 gives 40, 60 gives 0 and anything lower is
    /// negative. Other sports use the scouting engine's draft rating.
    /// </summary>
    private static double GetProspectScore(SportsPlayer player) =>
        player is FootballPlayer ? 2 * player.GetPlayerRating() - 120 : ScoutingEngine.GetDraftRating(player);
}
