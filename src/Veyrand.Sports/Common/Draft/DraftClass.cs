using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Common;

/// <summary>One year's prospects in any sport, and what the coach has learnt about them.</summary>
[Stored]
public abstract partial class DraftClass
{
    public const int TITLE_ALL_STAR = 0;
    public const int TITLE_AMERICAN_PLAYER = 1;
    public const int TITLE_TEXAS_PLAYER = 2;
    public const int TITLE_MAGAZINE_PLAYER = 3;
    public const int TITLE_CALIFORNIA_PLAYER = 4;
    public const int TITLE_NY_PLAYER = 5;
    public const int TITLE_EUROPE_PLAYER = 6;
    public const int TITLE_OXFORD_PLAYER = 7;
    public const int DRAFT_REVEAL_PRICE = 500;
    public const int DRAFT_INVITATION_PRICE = 400;
    public const int DRAFT_SCOUT_SELECTION_PRICE = 250;

    public List<string> listFavoritePlayers = [];
    public List<string> listRevealedPlayers = [];
    public List<ScoutingReport> listScoutingReports = [];
    public Dictionary<string, int> MapPlayerIdAndTitles = [];
    public bool HasUsedAutoScouting;
    public List<string> listScoutSelectionPlayerIds = [];

    public virtual int ChanceToRevealProspect() => 75;

    public abstract T getPlayerById<T>(string id)
        where T : SportsPlayer;

    /// <summary>How good a pick he is in that round: the one to call for a prospect of any sport.</summary>
    public abstract int getDraftPickQuality(SportsPlayer player, int draftRound);

    public abstract int GetPlayersCount();

    /// <summary>Makes the prospects, keeps them and answers them.</summary>
    public abstract List<SportsPlayer> GeneratePlayers();

    public void addFavoritePlayer(SportsPlayer player)
    {
        AddOnce(listFavoritePlayers, player.id);
        listFavoritePlayers.Shuffle();
    }

    public void removeFavoritePlayer(SportsPlayer player) => listFavoritePlayers.Remove(player.id);

    public bool IsFavorite(SportsPlayer player) => listFavoritePlayers.Contains(player.id);

    public bool IsRevealed(SportsPlayer player) => listRevealedPlayers.Contains(player.id);

    public int GetFavoritesCount() => listFavoritePlayers.Count;

    public int GetRevealedPlayersCount() => listRevealedPlayers.Count;

    public bool HasMorePlayersToScout() => GetNextPlayerIdToScout() != null;

    /// <summary>Tries to reveal the first favourite who is still unknown; true when it did.</summary>
    public bool PotentiallySendScoutReport(SportsTeam coachTeam, IPostmanEngine postmanEngine)
    {
        if (GetNextPlayerIdToScout() is not { } id || !SportsDice.RollsBelow(ChanceToRevealProspect()) || getPlayerById<SportsPlayer>(id) is not { } player)
        {
            return false;
        }

        Reveal(coachTeam, player, postmanEngine);
        return true;
    }

    public void ForceRevealPlayer(SportsTeam coachTeam, SportsPlayer player, IPostmanEngine postmanEngine)
    {
        Reveal(coachTeam, player, postmanEngine);
        AddOnce(listFavoritePlayers, player.id);
    }

    public void AddScoutingReport(ScoutingReport report) => (listScoutingReports ??= []).Add(report);

    public ScoutingReport GetProspectScoutingReport(SportsPlayer player) => (listScoutingReports ??= []).Find(report => report.PlayerId == player.id);

    /// <summary>The prospect's title, or -1.</summary>
    public int GetPlayerTitleId(string playerId) => MapPlayerIdAndTitles?.GetValueOrDefault(playerId, -1) ?? -1;

    public List<string> GetScoutSelection() => listScoutSelectionPlayerIds ??= [];

    public void SetScoutSelection(List<string> playerIds) => listScoutSelectionPlayerIds = playerIds;

    private static bool AddOnce(List<string> ids, string id)
    {
        var isNew = !ids.Contains(id);
        if (isNew)
        {
            ids.Add(id);
        }

        return isNew;
    }

    private string GetNextPlayerIdToScout() => listFavoritePlayers.Find(id => !listRevealedPlayers.Contains(id));

    private void Reveal(SportsTeam coachTeam, SportsPlayer player, IPostmanEngine postmanEngine)
    {
        if (AddOnce(listRevealedPlayers, player.id) && ScoutingEngine.GetInstance().OnDraftProspectScouted(player, coachTeam, postmanEngine) is { } report)
        {
            AddScoutingReport(report);
        }
    }
}
