using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Common;

/// <summary>The mid-season cup of the four best basketball teams of each conference. It is played by copies of them.</summary>
public class InSeasonTournament : BasketWorldCup
{
    public const int REWARD_TP = 250;

    public string CoachTeamId { get; set; }

    public override void GenerateTeams(Season season, ScoutingMetadata scoutingMetadata)
    {
        var league = (BasketballSeason)season;
        var standings = new StandingsCalculator<BasketballTeam>(league.ListTeams, league.ListTeamsStats).listTeams;
        foreach (var conference in (int[])[SportsTeam.CONFERENCE_WEST, SportsTeam.CONFERENCE_EAST])
        {
            ListTeams.AddRange(standings.Where(team => team.conference == conference).Take(4).Select(JsonConverter.Clone));
        }
    }

    /// <summary>Lets the cup play with the rosters as they are now.</summary>
    public void UpdateTeamsFromSeason(Season season)
    {
        for (var index = 0; index < ListTeams.Count; index++)
        {
            ListTeams[index] = JsonConverter.Clone(season.getTeamById<BasketballTeam>(ListTeams[index].id));
        }
    }

    public void AcceptToCoachTeam(string coachTeamId, IPersonaEngine personaEngine)
    {
        CoachTeamId = coachTeamId;
        CoachedContinentIdByPlayer = 0;
        personaEngine.AddInSeasonTournamentOpeningMessage(GetCoachTeam<SportsTeam>() ?? ListTeams.Sample());
    }

    public override T GetCoachTeam<T>() => GetTeamById<T>(CoachTeamId);

    public override void FinishWorldCup(Season season, IPersonaEngine personaEngine, IPostmanEngine postmanEngine)
    {
        base.FinishWorldCup(season, personaEngine, postmanEngine);
        var champion = season.getTeamById(ChampionTeamId);
        champion?.AddTrainingPoints(REWARD_TP);
        if (ChampionTeamId == CoachTeamId)
        {
            champion?.addAwardTitle(SportsTeam.AWARD_IN_SEASON_TOURNAMENT);
        }
    }

    public override void SendEndOfCupMessages(IPersonaEngine personaEngine, IPostmanEngine postmanEngine, SportsTeam championTeam)
    {
        personaEngine.AddInSeasonTournamentEndMessage(championTeam);
        postmanEngine.AddInSeasonTournamentChampionMessage(championTeam);
    }
}
