namespace Veyrand.Core.Pastimes;

/// <content>Weapons and armour. The armour serves the lance.</content>
public partial class VeyrandTournamentKnight
{
    public List<string> GetListOwnedItemsId() => listOwnedItems ??= [];

    public bool AlreadyOwnsItem(VeyrandTournamentItemMetadata item) => GetListOwnedItemsId().Contains(item.Id);

    public bool IsItemEquiped(VeyrandTournamentItemMetadata item) => GetItemIdForCompetitionType(item.WeaponType) == item.Id;

    public string GetItemIdForCompetitionType(VeyrandCompetitionMetadata.CompetitionTypes type) => type switch
    {
        VeyrandCompetitionMetadata.CompetitionTypes.Sword => currentItemSword,
        VeyrandCompetitionMetadata.CompetitionTypes.Axe => currentItemAxe,
        VeyrandCompetitionMetadata.CompetitionTypes.Archery => currentItemBow,
        _ => currentItemArmor,
    };

    public VeyrandTournamentItemMetadata GetItemForCompetition(VeyrandCompetitionMetadata.CompetitionTypes type) =>
        VeyrandTournamentEngine.Instance.TournamentsMetadatas.GetItemById(GetItemIdForCompetitionType(type));

    public VeyrandTournamentItemMetadata GetArmor() => GetItemForCompetition(VeyrandCompetitionMetadata.CompetitionTypes.Lance);

    public void BuyItem(VeyrandTournamentItemMetadata item, int price)
    {
        if (!IsPlayer)
        {
            ChangeAiGold(-price);
        }

        GetListOwnedItemsId().Add(item.Id);
        if (string.IsNullOrEmpty(GetItemIdForCompetitionType(item.WeaponType)))
        {
            EquipItem(item);
        }
    }

    public void EquipItem(VeyrandTournamentItemMetadata item)
    {
        if (item.IsArmor)
        {
            currentItemArmor = item.Id;
            return;
        }

        switch (item.WeaponType)
        {
            case VeyrandCompetitionMetadata.CompetitionTypes.Sword:
                currentItemSword = item.Id;
                break;
            case VeyrandCompetitionMetadata.CompetitionTypes.Axe:
                currentItemAxe = item.Id;
                break;
            case VeyrandCompetitionMetadata.CompetitionTypes.Archery:
                currentItemBow = item.Id;
                break;
        }
    }
}
