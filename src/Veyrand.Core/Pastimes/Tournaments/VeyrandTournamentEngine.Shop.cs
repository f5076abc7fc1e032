using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Pastimes;

/// <content>Equipment, horses and the eve of the tournament.</content>
public partial class VeyrandTournamentEngine
{
    /// <summary>Two horses for sale share a name only when there are no others.</summary>
    private const int NAME_ATTEMPTS = 50;

    /// <summary>This year's wares, in the order of the catalogue.</summary>
    public List<VeyrandTournamentItemMetadata> GetListItemsAvailableInShop()
    {
        var ids = tournamentsSave.ListAvailableItemsInShop ??= [];
        // A catalogue with too few wares must not keep the shopkeeper looking for ever.
        var wanted = Math.Min(TournamentsMetadatas.ItemsCountInShop, TournamentsMetadatas.ListItemsMetadatas.Count);
        while (ids.Count < wanted)
        {
            if (TournamentsMetadatas.GetWeightedRandomItemForShop() is { } item && !ids.Contains(item.Id))
            {
                ids.Add(item.Id);
            }
        }

        return TournamentsMetadatas.ListItemsMetadatas.FindAll(item => ids.Contains(item.Id));
    }

    public Rgba GetItemRarityColor(VeyrandTournamentItemMetadata item) => TournamentsMetadatas.ListItemsRarityColors[(int)item.Rarity];

    /// <summary>Hands over an item that is already paid.</summary>
    public void BuyItemForPlayer(VeyrandTournamentItemMetadata item)
    {
        GetPlayerKnight().BuyItem(item, 0);
        tournamentsSave.GetListOwnedItemsId().Add(item.Id);
        if (item.Rarity == VeyrandTournamentItemMetadata.ItemRarity.Lumenor)
        {
            UnlockAchievement("2027C2E");
        }

        if (item.Id == "55A4C82")
        {
            UnlockAchievement("7E2262C");
        }
    }

    /// <summary>What the player owns for a slot: the equipped item first, then the rarest.</summary>
    public List<VeyrandTournamentItemMetadata> GetListPlayerOwnedItems(VeyrandCompetitionMetadata.CompetitionTypes itemType)
    {
        var equippedId = GetPlayerKnight()?.GetItemIdForCompetitionType(itemType);
        return LookUpItems(tournamentsSave.GetListOwnedItemsId())
            .Where(item => item.WeaponType == itemType)
            .OrderByDescending(item => item.Id == equippedId)
            .ThenByDescending(item => item.Rarity)
            .ToList();
    }

    public bool DoesPlayerOwnItem(VeyrandTournamentItemMetadata item) => tournamentsSave.GetListOwnedItemsId().Contains(item.Id);

    public void EquipItem(VeyrandTournamentItemMetadata item) => GetPlayerKnight().EquipItem(item);

    public List<VeyrandHorse> GetListAvailableHorses()
    {
        var horses = tournamentsSave.GetListAvailableHorses();
        if (horses.Count == 0)
        {
            for (var i = 0; i < TournamentsMetadatas.AvailableHorsesCount; i++)
            {
                horses.Add(GenerateNewHorse(horses));
            }
        }

        return horses.OrderBy(horse => horse.Level).ToList();
    }

    public void PlayerHiresHorse(VeyrandNpc playerNpc, VeyrandHorse horse)
    {
        playerNpc.ChangeGold(-horse.GetPrice(TournamentsMetadatas), "tournament_horse");
        GetPlayerKnight().AttachHorse(horse);
        tournamentsSave.GetListAvailableHorses().Remove(horse);
    }

    /// <summary>A favour to wear is begged by grown people only.</summary>
    public List<VeyrandTournamentPreActivityMetadata> GetListAvailableActivities() =>
        TournamentsMetadatas.ListPreActivitiesMetadatas.FindAll(activity => (!activity.DoesRequireNpcPlayer || GetPlayerKnight()?.IsTiedToNpc == true)
            && (activity.Type != VeyrandTournamentPreActivityMetadata.TournamentActivityType.NpcFavor || GetPlayerNpc() is { IsGrownUp: true }));

    /// <summary>The player's knight spends the eve as chosen, every other one as he likes.</summary>
    public void ApplyTemporaryBonus(VeyrandTournamentPreActivityMetadata playerActivityMetadata)
    {
        foreach (var knight in listKnights)
        {
            var activity = knight.IsPlayer ? playerActivityMetadata : TournamentsMetadatas.ListPreActivitiesMetadatas.Sample();
            knight.ApplyTemporaryBonus(activity.Type, activity.Bonus);
        }
    }

    private VeyrandHorse GenerateNewHorse(List<VeyrandHorse> others)
    {
        var names = DataContainer.Instance.ProceduralTextEngine.ProceduralTextMetadata.ListHorseNames;
        var name = names.GenerateText();
        for (var i = 0; i < NAME_ATTEMPTS && others.Exists(other => other.Name == name); i++)
        {
            name = names.GenerateText();
        }

        return new VeyrandHorse { Name = name, AvatarIndex = RandomExtension.NextInt(0, TournamentsMetadatas.HorseSprites.Length - 1) };
    }

    private IEnumerable<VeyrandTournamentItemMetadata> LookUpItems(IEnumerable<string> ids) =>
        ids.Select(TournamentsMetadatas.GetItemById).Where(item => item != null);
}
