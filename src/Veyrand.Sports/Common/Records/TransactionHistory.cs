using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Common;

/// <summary>An entry in the log of the user's trades and signings.</summary>
[Stored]
public class TransactionHistory
{
    public string Id { get; set; } = RandomExtension.GenerateShortId();

    public TransactionType Type;

    public string FirstTeamId { get; set; }

    public string SecondTeamId { get; set; }

    public int TradeYear;
    public int TradeDay;

    public List<int> ListCoachTeamGivenPicks { get; set; } = [];

    public List<int> ListSecondTeamGivenPicks { get; set; } = [];

    public int MessageIndex { get; set; }

    public List<string> ListCoachTeamGivenPlayerIds = [];
    public List<string> ListSecondTeamGivenPlayerIds = [];

    public TransactionHistory()
    {
    }

    /// <summary>A signing; the other team is the one that the player comes from.</summary>
    public TransactionHistory(SportsTeam team, SportsPlayer player, IPersonaEngine personaEngine, TransactionType type)
        : this(type, team)
    {
        ListSecondTeamGivenPlayerIds = [player.id];
        SecondTeamId = player.lastTeamId == team.id ? null : player.lastTeamId;
    }

    public TransactionHistory(
        SportsTeam coachTeam,
        SportsTeam secondTeam,
        IEnumerable<SportsPlayer> listCoachTeamSelectedPlayers,
        IEnumerable<SportsPlayer> listSecondTeamSelectedPlayers,
        List<int> listCoachTeamPicksGiven,
        List<int> listSecondTeamPicksGiven)
        : this(TransactionType.Trade, coachTeam)
    {
        ListCoachTeamGivenPlayerIds = [.. listCoachTeamSelectedPlayers.Select(player => player.id)];
        ListSecondTeamGivenPlayerIds = [.. listSecondTeamSelectedPlayers.Select(player => player.id)];
        SecondTeamId = secondTeam.id;
        ListCoachTeamGivenPicks = [.. listCoachTeamPicksGiven ?? []];
        ListSecondTeamGivenPicks = [.. listSecondTeamPicksGiven ?? []];
    }

    private TransactionHistory(TransactionType type, SportsTeam firstTeam)
    {
        Type = type;
        FirstTeamId = firstTeam.id;
        TradeYear = DataContainer.Instance.GetPlayer()?.SeasonsCount ?? 0;

        // Only the basketball league keeps this log.
        TradeDay = BasketballDataContainer.Instance.GetSeason()?.currentDay ?? 0;
    }

    public enum TransactionType
    {
        Trade = 0,
        Draft = 1,
        FreeAgency = 2,
        Shop = 3,
        Prodigy = 4,
        Mp = 5,
    }

    public bool IsTwoWayTransaction() => true;
}
