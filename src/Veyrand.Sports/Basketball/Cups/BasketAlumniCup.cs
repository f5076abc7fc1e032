using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Basketball;

/// <summary>The cup in which the league's players turn out for the six best universities.</summary>
[Stored]
public class BasketAlumniCup : BasketWorldCup
{
    public int CoachUniversityId = -1;

    public override bool IsWorldCup() => false;

    public List<UniversityData> GetListPlayingUniversities() => [.. UniversityEngine.GetInstance().GetRankedListUniversities().Take(TeamsCount)];

    public override void GenerateTeams(Season season, ScoutingMetadata scoutingMetadata)
    {
        var engine = UniversityEngine.GetInstance();
        var players = ((BasketballSeason)season).GetAllListPlayers().OrderByDescending(player => player.GetPlayerRating()).ToList();
        foreach (var university in GetListPlayingUniversities())
        {
            var metadata = engine.UniversityMetadatas.GetMetadataById(university.Id);
            var color = engine.GetUniversityColor(metadata, Rgba.FromHex, university);
            var team = new BasketballTeam(engine.GetUniversityName(metadata, university), "", "#" + color.ToHex()[..6])
            {
                id = university.Id.ToString(CultureInfo.InvariantCulture),
                logo = DataContainer.Instance.GetTeamData().listCities.Sample().logo,
                coachName = university.CoachName,
            };
            AddPlayersToTeam(team, [.. players.Where(player => player.universityId == university.Id).Select(JsonConverter.Clone)]);
            ListTeams.Add(team);
        }
    }

    public override List<int> GetListInterestedTeamsForCoach(Season season, SportsTeam coachTeam) =>
        [.. GetListPlayingUniversities().Index().OrderByDescending(entry => entry.Item.friendship).Take(3).Select(entry => entry.Index)];

    public override void AcceptToCoachTeam(int index)
    {
        if (GetListPlayingUniversities().ElementAtOrDefault(index) is { } university)
        {
            CoachedContinentIdByPlayer = index;
            CoachUniversityId = university.Id;
        }
    }

    public override void PrepareTeamForCup()
    {
        base.PrepareTeamForCup();
        DataContainer.Instance.GetPersonaEngine().AddAlumniCupOpeningMessage();
    }

    public override void FinishWorldCup(Season season, IPersonaEngine personaEngine, IPostmanEngine postmanEngine)
    {
        base.FinishWorldCup(season, personaEngine, postmanEngine);
        if (GetCoachTeam<BasketballTeam>()?.id == ChampionTeamId)
        {
            season.getTeamById(DataContainer.Instance.getPlayerTeamId()).addAwardTitle(SportsTeam.AWARD_ALUMNI_CUP);
        }
    }

    /// <summary>The alumni cup ends without messages.</summary>
    public override void SendEndOfCupMessages(IPersonaEngine personaEngine, IPostmanEngine postmanEngine, SportsTeam championTeam)
    {
    }
}
