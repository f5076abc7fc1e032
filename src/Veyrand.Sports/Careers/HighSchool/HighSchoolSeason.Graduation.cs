/*
 * Closes one school year and opens the next. RestartCompetition first settles the coach's level
 * and goal from the finished season, then clears the results and starts a new cup. After that it
 * ages earlier students, lets FinishSchoolYear take the leavers out of each school, has
 * PickStudents choose who goes to university, and reports the outcome by message. The order
 * matters, because later steps wipe what earlier ones read.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Careers;

/// <summary>The turn of the school year.</summary>
public partial class HighSchoolSeason
{
    private const int LastUniversityAge = 23;

    public void RestartCompetition(SportsTeam coachTeam, HighSchoolMetadatas metadatas, IPostmanEngine postmanEngine)
    {
        var school = GetCoachTeam<BasketballTeam>();
        var standing = GetTeamStatsById(CoachTeamId);
        // Copied now because the statistics are reset below, while the closing message still needs
        // this record.
        var (wins, losses) = (standing.wins, standing.loses);
        var cupsWon = school.GetAwardsCount(SportsTeam.AWARD_BASEBALL_CUP_CHAMPION);
        // Must run before the playoff list and the champion are cleared, since both decide the new
        // level and the goal.
        CoachHighSchoolTeam.RestartSeason(metadatas, standing, ListFirstRoundPlayoffs.Contains(CoachTeamId), ChampionTeamId == CoachTeamId, cupsWon);

        ListFirstRoundPlayoffs.Clear();
        ListFinalePlayoffs.Clear();
        listGameDays.Clear();
        ChampionTeamId = null;
        ListTeamStats.ForEach(stats => stats.ReinitStats());
        StartCup<BasketballGameDay, BasketballGameScore>();

        // Earlier students age before the new ones join, so newcomers don't gain a second year
        // here. One who was 23 turns 24 and is dropped.
        ListPlayersGoingToUniversity.ForEach(student => student.age++);
        ListPlayersGoingToUniversity.RemoveAll(student => student.age > LastUniversityAge);
        // A snapshot taken before FinishSchoolYear removes the leavers, who could no longer be
        // recognized as the coach's afterwards.
        var ownPlayers = school.ListPlayers.ToHashSet();
        // ToList makes each school finish its year here, before the choice, so the best leavers of
        // the whole league compete.
        var leaving = ListTeams.SelectMany(team => FinishSchoolYear(team, metadatas)).ToList();
        var students = PickStudents(leaving, ownPlayers, metadatas);
        ListPlayersGoingToUniversity.AddRange(students);
        postmanEngine.SendHighSchoolSeasonEndMessage(coachTeam, wins, losses, students.Count(ownPlayers.Contains));
    }

    private static List<BasketballPlayer> PickStudents(List<BasketballPlayer> leaving, HashSet<BasketballPlayer> ownPlayers, HighSchoolMetadatas metadatas)
    {
        Logger.Log("We have " + leaving.Count + " players ready to leave for college!");
        var students = leaving
            .OrderByDescending(player => player.GetPlayerRating() + RandomExtension.NextInt(-5, 5))
            .Take(metadatas.CountPlayersGoingToUniversity)
            .ToList();
        Logger.Log("Only " + students.Count + " of them are actually getting there!");
        foreach (var student in students)
        {
            student.currentContract = null;
            student.playerLevel = SportsPlayer.PLAYER_LEVEL_ROOKIE;
        }

        var ownCount = students.Count(ownPlayers.Contains);
        Logger.Log("We have " + ownCount + " players from the coach team who are leaving for college");
        // One of the coach's pupils is added only if none was chosen and the roll succeeds; he
        // comes on top of the normal number.
        if (ownCount > 0 || !SportsDice.RollsBelow(metadatas.ProbabilityForceAddCoachPlayerToUniversity))
        {
            return students;
        }

        // None of the coach's leavers is among the students at this point, so the extra one can't
        // appear twice. It is null when his school has no leavers.
        var lucky = leaving.FindAll(ownPlayers.Contains).Sample();
        Logger.Log(lucky == null ? "No coach player are leaving HS this year" : "HS - Forcing the addition of a coach college player");
        return lucky == null ? students : [.. students, lucky];
    }

    /// <summary>Ages a school's players and answers those who leave it; the other schools take in new ones.</summary>
    private List<BasketballPlayer> FinishSchoolYear(BasketballTeam team, HighSchoolMetadatas metadatas)
    {
        team.ListPlayers.ForEach(player => player.UpdatePlayerAfterSeason(false));
        var leaving = team.ListPlayers.FindAll(player => player.age >= metadatas.EndHighSchoolAge);
        team.RemoveGivenPlayers(leaving);
        // The coach's school gets no replacements here; GenerateCurrentDayGames tops it up if it
        // is still short when a day is played.
        if (team.id != CoachTeamId)
        {
            for (var i = 0; i < metadatas.FreeAgentsCountPerYearForAi; i++)
            {
                team.AddRandomPlayer(LastNames, RandomExtension.NextInt(0, Positions - 1)).age = YoungestAge;
            }

            // Comes after the young newcomers, so that seniors take just the places still empty.
            FillWithSeniors(team);
        }

        return leaving;
    }
}
