using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Common;

/// <summary>What the drafts of all sports share: who picks when, and what a pick brings its university.</summary>
public abstract class CommonDraftEngine
{
    /// <summary>The prospect whom the team takes, or null.</summary>
    public abstract TPlayer ChoosePlayerToDraft<TPlayer, TTeam>(DraftClass draftClass, IPersonaEngine personaEngine, TTeam team, int round)
        where TPlayer : SportsPlayer
        where TTeam : SportsTeam;

    /// <summary>By the order that last year's standings set; in the first year the weakest team first.</summary>
    public List<T> GetSortedTeamsForDraft<T>(Season season, IReadOnlyList<T> listTeams)
        where T : SportsTeam => listTeams is [{ draftOrder: < 0 }, ..]
            ? [.. listTeams.OrderBy(team => season.getTeamStatsById(team.id).Percentage)]
            : [.. listTeams.OrderBy(team => team.draftOrder)];

    public void AddUniversityDraftedPlayer(SportsPlayer player)
    {
        if (UniversityEngine.GetInstance().GetUniversityById(player.universityId) is { } university)
        {
            university.AddRankingPoints((int)(player.GetPlayerRating() * RandomExtension.NextDouble(0.75, 1.25)));
            university.DraftedPlayers++;
        }
    }
}
