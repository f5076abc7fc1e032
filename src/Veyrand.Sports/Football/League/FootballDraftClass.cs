using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Football;

/// <summary>One year's football prospects.</summary>
[Stored]
public class FootballDraftClass : DraftClass
{
    public List<FootballPlayer> ListPlayers = [];

    public static int GetDraftRating(SportsPlayer player) => 2 * player.GetPlayerRating() - 120;

    public override int GetPlayersCount() => 130;

    public override List<SportsPlayer> GeneratePlayers()
    {
        ListPlayers = FootballGenerator.generateListPlayers(GetPlayersCount(), SportsPlayer.PLAYER_LEVEL_ROOKIE);
        return [.. ListPlayers];
    }

    public override T getPlayerById<T>(string id) => ListPlayers.Find(player => player.id == id) as T;

    public override int getDraftPickQuality(SportsPlayer player, int draftRound) => 20 * draftRound + GetDraftRating(player);
}
