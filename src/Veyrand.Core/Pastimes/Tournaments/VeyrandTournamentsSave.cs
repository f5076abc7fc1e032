using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>The knights, items and horses of the tournaments.</summary>
[Stored]
public class VeyrandTournamentsSave
{
    public const int MAX_KNIGHTS_HISTORY = 100;

    public VeyrandCompetition CurrentCompetition { get; set; }

    public List<VeyrandTournamentKnight> listKnights = [];
    public List<VeyrandTournamentKnight> ListRetiredKnights = [];

    public VeyrandHorse PlayerHorse { get; set; }

    public List<string> ListAvailableItemsInShop = [];
    public List<string> listOwnedItemsId = [];
    public List<VeyrandHorse> listAvailableHorses = [];

    /// <summary>Remembers a retired knight; over a hundred, the weakest who won no fame and was not the player's is forgotten.</summary>
    public void AddRetiredKnight(VeyrandTournamentKnight knight)
    {
        ListRetiredKnights ??= [];
        ListRetiredKnights.Add(knight);
        if (ListRetiredKnights.Count <= MAX_KNIGHTS_HISTORY)
        {
            return;
        }

        var weakest = ListRetiredKnights.Where(retired => !retired.IsPlayer && !retired.IsHof).MinBy(retired => retired.GetElo());
        if (weakest != null)
        {
            ListRetiredKnights.Remove(weakest);
        }
    }

    public void RenewListShopItems() => ListAvailableItemsInShop = [];

    public List<string> GetListOwnedItemsId() => listOwnedItemsId ??= [];

    public List<VeyrandHorse> GetListAvailableHorses() => listAvailableHorses ??= [];

    public void RenewListHorses() => listAvailableHorses = [];

    public void SetHorseForNextKnight(VeyrandHorse horse) => PlayerHorse = horse;
}
