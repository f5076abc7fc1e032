using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>Says who has done enough for the hall of legends.</summary>
public class PantheonEngine
{
    private const int WinsOfALegendaryCoach = 600;
    private const int TitlesOfALegendaryTeam = 10;

    private static readonly PantheonEngine instance = new();

    public static PantheonEngine GetInstance() => instance;

    public List<GameSaveMetadata> GetListPantheonSaves() => [.. DataContainer.Instance.GetListGameSaves() ?? []];

    public bool CanEnterPantheon(Season season, SportsTeam coachTeam, PlayerProfile playerProfile) => season.GetSeasonConfig() switch
    {
        { IsCoachCareerMode: true } => playerProfile.Wins >= WinsOfALegendaryCoach,
        { IsMyFranchisePlayerMode: true } => false,
        _ => coachTeam.GetAwardsCount(SportsTeam.AWARD_BASEBALL_CUP_CHAMPION) >= TitlesOfALegendaryTeam,
    };
}
