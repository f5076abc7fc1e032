namespace Veyrand.Core;

/// <content>Equipment, horses and the eve of the tournament.</content>
public partial class VeyrandTournamentEngine
{
    [OpenBody]
    public List<VeyrandTournamentItemMetadata> GetListItemsAvailableInShop() => throw new NotImplementedException();

    public Rgba GetItemRarityColor(VeyrandTournamentItemMetadata item) => TournamentsMetadatas.ListItemsRarityColors[(int)item.Rarity];

    [OpenBody]
    public void BuyItemForPlayer(VeyrandTournamentItemMetadata item) => throw new NotImplementedException();

    [OpenBody]
    public List<VeyrandTournamentItemMetadata> GetListPlayerOwnedItems(VeyrandCompetitionMetadata.CompetitionTypes itemType) => throw new NotImplementedException();

    public bool DoesPlayerOwnItem(VeyrandTournamentItemMetadata item) => tournamentsSave.GetListOwnedItemsId().Contains(item.Id);

    public void EquipItem(VeyrandTournamentItemMetadata item) => GetPlayerKnight().EquipItem(item);

    [OpenBody]
    public List<VeyrandHorse> GetListAvailableHorses() => throw new NotImplementedException();

    [OpenBody]
    public void PlayerHiresHorse(VeyrandNpc playerNpc, VeyrandHorse horse) => throw new NotImplementedException();

    public List<VeyrandTournamentPreActivityMetadata> GetListAvailableActivities() =>
        TournamentsMetadatas.ListPreActivitiesMetadatas.FindAll(activity => !activity.DoesRequireNpcPlayer || GetPlayerKnight()?.IsTiedToNpc == true);

    [OpenBody]
    public void ApplyTemporaryBonus(VeyrandTournamentPreActivityMetadata playerActivityMetadata) => throw new NotImplementedException();
}
