using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

/// <summary>Trade: once a year the provinces buy what they lack, and the player's caravan travels.</summary>
public partial class VeyrandTradeEngine : VeyrandBaseEngine, IVeyrandEngine, IXpHost
{
    public const string PREFS_TRADE_CARAVAN = "PREFS_TRADE_CARAVAN";

    private static VeyrandTradeEngine instance;

    public static VeyrandTradeEngine Instance => instance ??= new VeyrandTradeEngine();

    private Dictionary<int, ProvinceTradeInputOutput> mapProvinceIdAndIo;
    private TradeCaravanData tradeCaravanData;

    public VeyrandTradeMetadatas TradeMetadatas { get; set; }

    public void Init(VeyrandTradeMetadatas tradeMetadatas)
    {
        TradeMetadatas = tradeMetadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public void RestartGame()
    {
        tradeCaravanData = null;
        mapProvinceIdAndIo = null;
    }

    public void LoadGameSave()
    {
        tradeCaravanData = LoadData<TradeCaravanData>(PREFS_TRADE_CARAVAN);
        mapProvinceIdAndIo = null;
    }

    public void SaveGame() => SaveData(PREFS_TRADE_CARAVAN, tradeCaravanData);

    public void ImportGameSave(RemoteGameSave gameSave)
    {
        tradeCaravanData = gameSave.TradeCaravanData;
        mapProvinceIdAndIo = null;
    }

    public void ExportToGameSave(RemoteGameSave gameSave) => gameSave.TradeCaravanData = tradeCaravanData;

    public int GetBaseProductionPriceForTradeGood(VeyrandProvince.TradedGood good) => good switch
    {
        VeyrandProvince.TradedGood.Wine => TradeMetadatas.BaseWinePrice,
        VeyrandProvince.TradedGood.Art => TradeMetadatas.BaseArtPrice,
        VeyrandProvince.TradedGood.Jewellery => TradeMetadatas.BaseJewelPrice,
        _ => TradeMetadatas.BaseFoodPrice,
    };

    public int GetBaseSellingPriceForTradeGood(VeyrandProvince.TradedGood good) => (int)(GetBaseProductionPriceForTradeGood(good) * 1.25f);

    public void ForceProvinceTradedGood(VeyrandNpc playerNpc, VeyrandProvince province, VeyrandProvince.TradedGood selectedGood)
    {
        playerNpc.ChangeGold(-TradeMetadatas.ChangeTradeTypePrice, "trade_force_change");
        province.ForceTradedGood(selectedGood);
    }

    public int GetKingdomTradeScore(VeyrandWorld world, VeyrandKingdom kingdom) => kingdom.TradeScore;

    public VeyrandProvince.TradeTypes GetRandomTrade() =>
        (VeyrandProvince.TradeTypes)RandomExtension.NextInt((int)VeyrandProvince.TradeTypes.Agriculture, (int)VeyrandProvince.TradeTypes.StoneMasons);

    public VeyrandProvince.TradeTypes GetRandomTradeLevel2() =>
        (VeyrandProvince.TradeTypes)RandomExtension.NextInt((int)VeyrandProvince.TradeTypes.Bakery, (int)VeyrandProvince.TradeTypes.StoneMasons);
}
