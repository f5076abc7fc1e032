/*
 * Holds the gift catalogue and the saved state of the guild shop, and works out what a gift adds
 * to an opinion. The shop's state is best read through GetGiftData, which puts an empty record in
 * place of a missing one. Init has to supply the catalogue before GetOpinionBonus can use its base
 * values.
 */
namespace Veyrand.Core;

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

    /// <summary>
    /// Stores the result as it comes; should it be null, the next GetGiftData call replaces it.
    /// </summary>
    public void LoadGameSave() => giftData = LoadData<VeyrandGiftData>(PREFS_GUILD_GIFTS);

    public void SaveGame() => SaveData(PREFS_GUILD_GIFTS, giftData);

    /// <summary>
    /// A save without gift data keeps the current record instead of clearing it.
    /// </summary>
    public void ImportGameSave(RemoteGameSave gameSave) => giftData = gameSave.GiftData ?? giftData;

    public void ExportToGameSave(RemoteGameSave gameSave) => gameSave.GiftData = GetGiftData();

    public VeyrandGiftData GetGiftData() => giftData ??= new VeyrandGiftData();

    [OpenBody]
    public List<VeyrandGiftMetadata> GetListAvailableGifts(VeyrandWorld world, VeyrandKingdom kingdom, VeyrandNpc playerNpc, bool shouldIgnoreGuildLevel) => throw new NotImplementedException();

    [OpenBody]
    public int GetGiftPrice(VeyrandGiftMetadata gift, VeyrandNpc playerNpc) => throw new NotImplementedException();

    /// <summary>
    /// Adds the gift's own modifier to the base for its quality, so 5 on a base of 10 gives 15. The
    /// numeric value of the quality is the index, so BaseModifiers must follow the order of that
    /// enum and cover its values.
    /// </summary>
    public int GetOpinionBonus(VeyrandGiftMetadata gift) => gift.OpinionModifier + Metadatas.BaseModifiers[(int)gift.Quality];

    [OpenBody]
    public Rgba GetGiftColor(VeyrandGiftMetadata gift) => throw new NotImplementedException();

    public int GetLastRefreshShopDay() => GetGiftData().LastShopRefreshWorldDay;

    [OpenBody]
    public bool OfferGiftToNpc(VeyrandKingdom kingdom, VeyrandNpc playerNpc, VeyrandNpc targetNpc, VeyrandGiftMetadata gift, VeyrandActivityMetadata activityMetadata) => throw new NotImplementedException();

    public void OnPlayerDied() => GetGiftData().OnPlayerDied();
}
