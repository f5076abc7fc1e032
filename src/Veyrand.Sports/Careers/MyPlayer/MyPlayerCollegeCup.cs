/*
 * Builds a cup of six university teams around a boosted copy of the career athlete. GenerateTeams
 * puts his own university first, adds five drawn from the others and gives each team a ready-made
 * record. It also stores the id that GetCoachTeam later looks up, so it has to run before that
 * method. GenerateGameDays then lays out a single day of three games.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Careers;

/// <summary>The six universities that a young athlete plays against before he turns professional. It holds copies only.</summary>
[Stored]
public class MyPlayerCollegeCup : BasketWorldCup
{
    private const int Opponents = 5;
    private const int GamesBeforeTheCup = 11;

    public string playerTeamId;

    public static BasketballTeam GenerateTeam(TeamData teamData, UniversityMetadata university)
    {
        // Only the first six hex digits of the colour are kept; a string shorter than six would
        // make the range throw.
        var team = new BasketballTeam("", university.Name, "#" + university.Color.ToHex()[..6])
        {
            logo = teamData.listTeamNames.FindAll(name => !name.isLocked).Sample().logo,
        };
        AddPlayersToTeam(team);
        return team;
    }

    public static void AddPlayersToTeam(BasketballTeam team)
    {
        team.FillEmptyPlayerSpots(DataContainer.Instance.GetListLastNames(), isCollegeMode: false);
        team.ApplyEnergyBonus(100);
        team.OrganizePositions();
    }

    public override void GenerateTeams(Season season, ScoutingMetadata scoutingMetadata)
    {
        // The all-star promotion and the shooting bonus below go to a clone, so the athlete in the
        // season keeps his own level and percentage.
        var player = JsonConverter.Clone(MyPlayerEngine.GetInstance().GetPlayerFromSeason((BasketballSeason)season));
        player.becomesAllStar();
        player.BaseFieldGoalPercentage += 0.1;

        var teamData = DataContainer.Instance.GetTeamData();
        var universities = UniversityEngine.GetInstance().UniversityMetadatas.ListMetadatas;
        var playerTeam = GenerateTeam(teamData, universities.Find(university => university.Id == player.universityId));
        // GenerateTeam has already filled the roster, which Insert needs: an index beyond the end
        // of the list throws. The players from that index on move down by one.
        playerTeam.ListPlayers.Insert(player.Position, player);
        playerTeamId = playerTeam.id;
        ListTeams.Add(playerTeam);

        var others = universities.FindAll(university => university.Id != player.universityId);
        ListTeams.AddRange(Enumerable.Range(0, Opponents).Select(_ => GenerateTeam(teamData, others.Sample())));
        foreach (var team in ListTeams)
        {
            // Wins and losses add up to 11 games, so 9 wins come with 2 losses. The athlete's team
            // draws from a higher range than the others.
            var wins = team == playerTeam ? RandomExtension.NextInt(8, 11) : RandomExtension.NextInt(0, 9);
            ListTeamStats.Add(new SportsTeamStats(team.id) { wins = wins, loses = GamesBeforeTheCup - wins });
        }
    }

    public override List<int> GetListInterestedTeamsForCoach(Season season, SportsTeam coachTeam) => [];

    public override T GetCoachTeam<T>() => GetTeamById<T>(playerTeamId);

    public override bool IsWorldCup() => false;

    /// <summary>Only the last day of the group stage is left to play.</summary>
    public override List<TDay> GenerateGameDays<TDay, TScore>()
    {
        // The three pairs use each index from 0 to 5 once, so six teams must exist. The cast below
        // throws unless TDay is a BasketballGameDay.
        var days = CreateGameDays<TDay, TScore>([[(0, 1), (2, 3), (4, 5)]]);
        listGameDays.AddRange(days.Cast<BasketballGameDay>());
        return days;
    }

    public override void SendEndOfCupMessages(IPersonaEngine personaEngine, IPostmanEngine postmanEngine, SportsTeam championTeam)
    {
    }
}
