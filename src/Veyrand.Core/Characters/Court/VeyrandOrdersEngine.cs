/*
 * Keeps the member lists of the orders and answers who belongs to which. The fixed descriptions
 * come from the catalogue that Init sets, while the changing part sits in one save record that
 * GetOrdersSaveData creates when needed. GetOrderData finds or adds the entry of an order in that
 * record, and the membership methods work on these entries. Whether an order is religious is read
 * from its description, not from its entry.
 */
namespace Veyrand.Core;

/// <summary>The religious, secret and magic orders, their members and the player's rank in them.</summary>
public partial class VeyrandOrdersEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const string PREFS_ORDERS_DATA = "PREFS_ORDERS_DATA";

    private static VeyrandOrdersEngine instance;

    private VeyrandOrdersSaveData ordersSaveData;

    public static VeyrandOrdersEngine Instance => instance ??= new VeyrandOrdersEngine();

    public VeyrandOrderMetadatas OrderMetadatas { get; private set; }

    public void Init(VeyrandOrderMetadatas metadatas)
    {
        OrderMetadatas = metadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    /// <summary>
    /// The next GetOrdersSaveData call starts an empty record.
    /// </summary>
    public void RestartGame() => ordersSaveData = null;

    public void LoadGameSave() => ordersSaveData = LoadData<VeyrandOrdersSaveData>(PREFS_ORDERS_DATA);

    /// <summary>
    /// Goes through the getter, so a game in which no order was touched saves an empty record
    /// instead of null.
    /// </summary>
    public void SaveGame() => SaveData(PREFS_ORDERS_DATA, GetOrdersSaveData());

    /// <summary>
    /// A save without order data clears the current record, so memberships of the running game do
    /// not carry over.
    /// </summary>
    public void ImportGameSave(RemoteGameSave gameSave) => ordersSaveData = gameSave.OrdersSaveData;

    public void ExportToGameSave(RemoteGameSave gameSave) => gameSave.OrdersSaveData = GetOrdersSaveData();

    [OpenBody]
    public void OnDayPassed(VeyrandWorld world, VeyrandNpc playerNpc, int currentDay, int dayOfYear)
    {
    }

    public VeyrandOrdersSaveData GetOrdersSaveData() => ordersSaveData ??= new VeyrandOrdersSaveData();

    /// <summary>
    /// With canCreate false, an unknown order gives null and the save record stays as it is.
    /// </summary>
    public VeyrandOrderData GetOrderData(string orderMetadataId, bool canCreate)
    {
        var order = GetOrdersSaveData().GetOrderDataByMetadataId(orderMetadataId);
        if (order == null && canCreate)
        {
            order = new VeyrandOrderData(orderMetadataId);
            // Added at once, so later lookups find this same entry and its members are saved with
            // the rest.
            GetOrdersSaveData().AddNewOrder(order);
        }

        return order;
    }

    /// <summary>
    /// Needs Init to have set the catalogue.
    /// </summary>
    public VeyrandOrderMetadata GetOrderMetadata(string orderId) => OrderMetadatas.GetOrderMetadataById(orderId);

    [OpenBody]
    public bool CanNpcJoinOrder(VeyrandNpc npc, VeyrandOrderMetadata orderMetadata) => throw new NotImplementedException();

    /// <summary>
    /// Passing true rules out a null entry, but it also means that merely asking about an order can
    /// add an entry for it.
    /// </summary>
    public bool IsNpcMemberOfOrder(VeyrandNpc npc, VeyrandOrderMetadata orderMetadata) => GetOrderData(orderMetadata.Id, true).listMembersNpcIds.Contains(npc.Id);

    [OpenBody]
    public void NpcJoinsOrder(VeyrandNpc npc, VeyrandOrderMetadata orderMetadata) => throw new NotImplementedException();

    /// <summary>
    /// Creates a missing entry too, so RemoveMember can also run on one that was just made.
    /// </summary>
    public void NpcLeavesOrder(VeyrandOrderMetadata orderMetadata, VeyrandNpc npc) => GetOrderData(orderMetadata.Id, true).RemoveMember(npc);

    /// <summary>
    /// Searches existing entries and adds none. The list is new, so changing it does not change a
    /// membership.
    /// </summary>
    public List<VeyrandOrderData> GetListNpcOrders(VeyrandNpc npc) => GetOrdersSaveData().GetListOrders().FindAll(order => order.listMembersNpcIds.Contains(npc.Id));

    public bool IsMemberOfReligiousOrder(VeyrandNpc npc) => GetListNpcReligiousOrders(npc).Count > 0;

    /// <summary>
    /// An order whose description is not found fails the pattern and is left out.
    /// </summary>
    public List<VeyrandOrderData> GetListNpcReligiousOrders(VeyrandNpc npc) => GetListNpcOrders(npc).FindAll(order => GetOrderMetadata(order.OrderId) is { IsReligiousOrder: true });

    [OpenBody]
    public List<VeyrandOrderMetadata> GetListVisibleOrdersForNpc(VeyrandNpc npc, bool shouldSortForMembership) => throw new NotImplementedException();

    [OpenBody]
    public void AddPlayerXp(VeyrandOrderMetadata orderMetadata, VeyrandNpc playerNpc, int xpBonus) => throw new NotImplementedException();

    [OpenBody]
    public bool HasReachedMaxLevel(VeyrandOrderMetadata orderMetadata) => throw new NotImplementedException();

    [OpenBody]
    public int GetXpRequiredForNextLevel(VeyrandOrderMetadata orderMetadata) => throw new NotImplementedException();

    [OpenBody]
    public int GetXpForLevel(VeyrandOrderMetadata orderMetadata, int level) => throw new NotImplementedException();

    [OpenBody]
    public void OnPlayerConvertNpc(VeyrandNpc playerNpc, VeyrandNpc secondNpc) => throw new NotImplementedException();

    [OpenBody]
    public void OnPlayerBuiltTemple(VeyrandNpc playerNpc) => throw new NotImplementedException();

    [OpenBody]
    public void OnPlayerWonWarDuel(VeyrandNpc playerNpc) => throw new NotImplementedException();

    [OpenBody]
    public List<VeyrandActivityMetadata> GetListAvailableActivities(VeyrandActivityMetadatas activities, VeyrandOrderMetadata orderMetadata, VeyrandNpc playerNpc, int playerLevel) => throw new NotImplementedException();
}
