using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Careers;

/// <summary>The fantasy league that eight coaches play beside a basketball season.</summary>
[Stored]
public class FantasyLeagueData
{
    public const int MAX_PLAYERS_PICKED_HISTORY = 15;

    public List<string> ListTeamIds;
    public Dictionary<string, FantasyTeamProfile> MapTeamIdAndFantasyTeam = [];
    public bool HasPaidEntryFee;
    public List<string> ListPickedPlayersId = [];
    public string WinnerTeamId;

    public void AddCoachPickedPlayer(string pickedPlayerId) =>
        ListPickedPlayersId = [.. (ListPickedPlayersId ?? []).Where(id => id != pickedPlayerId).Append(pickedPlayerId).TakeLast(MAX_PLAYERS_PICKED_HISTORY)];

    public void ClearListPickedPlayers() => ListPickedPlayersId = [];
}
