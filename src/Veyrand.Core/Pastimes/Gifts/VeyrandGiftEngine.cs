/*
 * Runs the shop and the giving of gifts. GetListAvailableGifts fills or reuses the stock kept in
 * VeyrandGiftData; OfferGiftToNpc charges the price, works out the change of opinion, applies it
 * and reports the outcome through an event, challenges and a souvenir. Quality selects a base
 * price and a base opinion from the metadata, and each gift adjusts both by its own modifiers.
 * Init must run first, and GetGiftData creates an empty state where none is present.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>The guild's gift shop, and what a gift does to a friendship.</summary>
public partial class VeyrandGiftEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const string PREFS_GUILD_GIFTS = "PREFS_GUILD_GIFTS";

    private static VeyrandGiftEngine instance;

    private VeyrandGiftData giftData = new();

    public static VeyrandGiftEngine Instance => instance ??= new VeyrandGiftEngine();

    public VeyrandGiftMetadatas Metadatas { get; private set; }

    public void Init(VeyrandGiftMetadatas metadatas)
    {
        Metadatas = metadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public void RestartGame() => giftData = new VeyrandGiftData();

    public void LoadGameSave() => giftData = LoadData<VeyrandGiftData>(PREFS_GUILD_GIFTS);

    public void SaveGame() => SaveData(PREFS_GUILD_GIFTS, giftData);

    public void ImportGameSave(RemoteGameSave gameSave) => giftData = gameSave.GiftData;

    public void ExportToGameSave(RemoteGameSave gameSave) => gameSave.GiftData = GetGiftData();

    public VeyrandGiftData GetGiftData() => giftData ??= new VeyrandGiftData();

    /// <summary>What the shop offers now; it is stocked anew when the goods have lain there long enough.</summary>
    public List<VeyrandGiftMetadata> GetListAvailableGifts(VeyrandWorld world, VeyrandKingdom kingdom, VeyrandNpc playerNpc, bool shouldIgnoreGuildLevel)
    {
        var data = GetGiftData();
        // An empty stock is refilled at once; otherwise its age must exceed the frequency. With 30
        // and a refresh on day 100, it still holds on day 130 and changes on day 131.
        if (data.ListCurrentSelectGiftIds.Count == 0 || world.CurrenDayIndex - data.LastShopRefreshWorldDay > Metadatas.ShopRefreshFrequency)
        {
            var guildLevel = world.GetAverageBuildingLevelInKingdom(kingdom);
            var available = Metadatas.GetListAvailableGifts(kingdom, playerNpc, guildLevel);
            // Shuffled before Take, so that the selection is random and not the head of the
            // catalogue.
            available.Shuffle();
            data.OnShopSelectionRefreshed(world, available.Take(guildLevel + Metadatas.BaseAvailableItemsCount).Select(gift => gift.Id).ToList());
        }

        // Ids are turned back into gifts on each call, and those the metadata doesn't know drop
        // out.
        return data.ListCurrentSelectGiftIds
            .Distinct()
            .Select(Metadatas.GetGiftById)
            .Where(gift => gift != null)
            .OrderBy(gift => gift.Quality)
            .ToList();
    }

    public int GetGiftPrice(VeyrandGiftMetadata gift, VeyrandNpc playerNpc)
    {
        var price = Metadatas.BasePrices[(int)gift.Quality] + gift.PriceModifier;
        var discount = VeyrandDynastySkillsEngine.Instance.GetBonusFromSkill(playerNpc, VeyrandDynastySkill.DynastySkillSubtype.EconomyGifts);
        // The discount is a percentage and the fraction is cut off: 250 with a discount of 25
        // costs 187.
        return discount < 1 ? price : (int)(price * (1f - (discount / 100f)));
    }

    public int GetOpinionBonus(VeyrandGiftMetadata gift) => gift.OpinionModifier + Metadatas.BaseModifiers[(int)gift.Quality];

    public Rgba GetGiftColor(VeyrandGiftMetadata gift) =>
        VeyrandTournamentEngine.Instance.TournamentsMetadatas.ListItemsRarityColors.ElementAtOrDefault((int)gift.Quality);

    public int GetLastRefreshShopDay() => GetGiftData().LastShopRefreshWorldDay;

    /// <summary>False when it is too early for another gift or the purse is too light.</summary>
    public bool OfferGiftToNpc(
        VeyrandKingdom kingdom, VeyrandNpc playerNpc, VeyrandNpc targetNpc, VeyrandGiftMetadata gift, VeyrandActivityMetadata activityMetadata)
    {
        var world = GetWorld();
        var price = GetGiftPrice(gift, playerNpc);
        // Both refusals come before the first change, so false leaves gold and opinions as they
        // were.
        if (playerNpc.Gold < price || !VeyrandEventDirectorEngine.Instance.CanPlayActivity(activityMetadata?.Id, world))
        {
            return false;
        }

        playerNpc.ChangeGold(-price, "gift");
        if (activityMetadata != null)
        {
            VeyrandEventDirectorEngine.Instance.OnActivityPlayed(activityMetadata, world.CurrenDayIndex);
        }

        var baseChange = GetOpinionBonus(gift);
        // Each synergy shrinks with the distance between the factors: on a base of 10, 80 against
        // 70 gives 8, a distance of 50 gives 0 and one of 80 gives -6. Their average is added to
        // the base, so 8 and -6 make 11.
        var change = baseChange +
            ((GetSynergy(gift.AggressivenessSynergyFactor, targetNpc.AggressivenessFactor, baseChange) +
                GetSynergy(gift.GreedynessSynergyFactor, targetNpc.GreedynessFactor, baseChange)) / 2);
        // Must be read before OnGiftGiven overwrites the last gift. A repeat keeps a third, so 11
        // becomes 3, and 2 becomes 0 and leaves the relationship alone. A change of zero or less
        // isn't cut.
        var isRepeated = change > 0 && GetGiftData().GetLastGiftGivenToNpc(targetNpc.Id) == gift.Id;
        change = isRepeated ? change / 3 : change;
        // Looked up after payment: when the relationship can't improve, the gold is still spent
        // and the gift still remembered.
        var canImprove = VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(playerNpc, targetNpc, true).AreTagsAllowingImproveRelationship();
        if (canImprove && change != 0)
        {
            VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
                playerNpc, targetNpc, true, change, true, "gift", VeyrandNpcRelationship.RelationshipChangeReason.Gift);
        }

        GetGiftData().OnGiftGiven(targetNpc.Id, gift.Id);
        // The first matching case wins. A loss of one point still passes as success: with a base
        // of 10, a change of 9 succeeds and 8 fails.
        TriggerEvent(
            !canImprove ? VeyrandTriggerEvent.TriggerEvent.GuildGiftNotImprovable
                : isRepeated ? VeyrandTriggerEvent.TriggerEvent.GuildGiftRepeatedGift
                : change + 1 < baseChange ? VeyrandTriggerEvent.TriggerEvent.GuildGiftFailure
                : VeyrandTriggerEvent.TriggerEvent.GuildGiftSuccess,
            new Dictionary<string, object> { ["{TARGET}"] = targetNpc, ["{GIFT}"] = gift.NameAndTranslations.GetText() });
        ChallengesEngine.GetInstance().OnPledgeTaskFinished(playerNpc, targetNpc.Id, ChallengeModel.PledgeSubType.GiftGiven);
        ChallengesEngine.GetInstance().AddProgressToChallengesOfType(ChallengeModel.ChallengeType.BUY_GIFT, 1, true, null);
        ChroniclerEngine.GetInstance().AddPlayerSouvenir(playerNpc, VeyrandSouvenir.VeyrandSouvenirType.GiftGiven, targetNpc);
        return true;
    }

    public void OnPlayerDied() => GetGiftData().OnPlayerDied();

    /// <summary>The closer a gift is to the other's character the better; 50 suits everybody alike.</summary>
    private static int GetSynergy(int giftFactor, int npcFactor, int baseChange) =>
        giftFactor == 50 ? 0 : (int)((100 - (2 * Math.Abs(giftFactor - npcFactor))) * baseChange / 100.0);
}
