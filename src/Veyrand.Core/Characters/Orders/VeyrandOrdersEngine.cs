using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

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

    public void RestartGame() => ordersSaveData = null;

    public void LoadGameSave() => ordersSaveData = LoadData<VeyrandOrdersSaveData>(PREFS_ORDERS_DATA);

    public void SaveGame() => SaveData(PREFS_ORDERS_DATA, GetOrdersSaveData());

    public void ImportGameSave(RemoteGameSave gameSave) => ordersSaveData = gameSave.OrdersSaveData;

    public void ExportToGameSave(RemoteGameSave gameSave) => gameSave.OrdersSaveData = GetOrdersSaveData();

    /// <summary>In the middle of the year the orders reward the player, and a secret one may knock at his door.</summary>
    public void OnDayPassed(VeyrandWorld world, VeyrandNpc playerNpc, int currentDay, int dayOfYear)
    {
        if (dayOfYear != 180 || playerNpc is not { IsDead: false })
        {
            return;
        }

        foreach (var order in GetListNpcOrders(playerNpc))
        {
            var metadata = GetOrderMetadata(order.OrderId);
            if (metadata == null)
            {
                continue;
            }

            var rank = order.PlayerCurrentLevel + 1;
            if (metadata.AnnualSacredPointsBonus > 0)
            {
                playerNpc.AddSacredPoints(metadata.AnnualSacredPointsBonus * (metadata.AnnualSacredScaleWithRank ? rank : 1));
            }

            if (metadata.IsMagicOrder)
            {
                VeyrandCareerEngine.Instance.GetCareerData(playerNpc).GetCareerMagic().AddMagicPoints(rank);
            }
        }

        PotentiallyInvitePlayerToSecretOrder(world, playerNpc);
    }

    /// <summary>Nobody takes over a rank: the new player's character begins at the foot of the orders to which he belongs himself.</summary>
    internal void OnPlayerChanged(VeyrandNpc player) => GetOrdersSaveData().GetListOrders().ForEach(order => order.OnPlayerChanged(player));

    public VeyrandOrdersSaveData GetOrdersSaveData() => ordersSaveData ??= new VeyrandOrdersSaveData();

    public VeyrandOrderData GetOrderData(string orderMetadataId, bool canCreate)
    {
        var order = GetOrdersSaveData().GetOrderDataByMetadataId(orderMetadataId);
        if (order == null && canCreate)
        {
            order = new VeyrandOrderData(orderMetadataId);
            GetOrdersSaveData().AddNewOrder(order);
        }

        return order;
    }

    public VeyrandOrderMetadata GetOrderMetadata(string orderId) => OrderMetadatas.GetOrderMetadataById(orderId);

    public bool CanNpcJoinOrder(VeyrandNpc npc, VeyrandOrderMetadata orderMetadata) =>
        npc.IsOfAge
        && (!orderMetadata.IsReligiousOrder
            ||
            (npc.HasReligion &&
                VeyrandReligionEngine.Instance.ReligionMetadatas.GetReligionById(npc.CurrentReligionId)?.Type == orderMetadata.RequiredReligionType));

    public bool IsNpcMemberOfOrder(VeyrandNpc npc, VeyrandOrderMetadata orderMetadata) =>
        GetOrderData(orderMetadata.Id, true).listMembersNpcIds.Contains(npc.Id);

    public void NpcJoinsOrder(VeyrandNpc npc, VeyrandOrderMetadata orderMetadata)
    {
        if (IsNpcMemberOfOrder(npc, orderMetadata))
        {
            return;
        }

        npc.ChangeGold(-orderMetadata.GetEntryPrice(), "order_join");
        GetOrderData(orderMetadata.Id, true).AddNewMember(npc);
        if (!orderMetadata.IsMagicOrder || !npc.IsPlayer)
        {
            return;
        }

        VeyrandCareerEngine.Instance.GetCareerData(npc).GetCareerMagic().BecomesMagician(orderMetadata.MagicOrderCategory);
        UnlockAchievement("B925680");
    }

    public void NpcLeavesOrder(VeyrandOrderMetadata orderMetadata, VeyrandNpc npc) => GetOrderData(orderMetadata.Id, true).RemoveMember(npc);

    public List<VeyrandOrderData> GetListNpcOrders(VeyrandNpc npc) =>
        GetOrdersSaveData().GetListOrders().FindAll(order => order.listMembersNpcIds.Contains(npc.Id));

    public bool IsMemberOfReligiousOrder(VeyrandNpc npc) => GetListNpcReligiousOrders(npc).Count > 0;

    public List<VeyrandOrderData> GetListNpcReligiousOrders(VeyrandNpc npc) =>
        GetListNpcOrders(npc).FindAll(order => GetOrderMetadata(order.OrderId) is { IsReligiousOrder: true });

    /// <summary>Open orders of living faiths and the character's own secret ones; his own come first.</summary>
    public List<VeyrandOrderMetadata> GetListVisibleOrdersForNpc(VeyrandNpc npc, bool shouldSortForMembership)
    {
        var activeFaiths = VeyrandReligionEngine.Instance.GetListReligionsActiveInWorld(GetWorld()).Select(religion => religion.Type).ToHashSet();
        return OrderMetadatas.ListOrders
            .Where(order => (!order.IsSecret || IsMember(npc, order)) && (!order.IsReligiousOrder || activeFaiths.Contains(order.RequiredReligionType)))
            .OrderByDescending(order => IsMember(npc, order))
            .ThenBy(order => order.GetName(), StringComparer.CurrentCulture)
            .ToList();
    }

    /// <summary>What the order lets a member of this rank do.</summary>
    public List<VeyrandActivityMetadata> GetListAvailableActivities(
        VeyrandActivityMetadatas activities, VeyrandOrderMetadata orderMetadata, VeyrandNpc playerNpc, int playerLevel)
    {
        var isKing = playerNpc.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King;
        return activities.ListActivities
            .Where(activity => !(isKing ? activity.IsOnlyForNonKings : activity.IsOnlyForKings)
                && orderMetadata.ListAvailableActivities.Contains(activity.OrderSubtype)
                && activity.MinOrderRank <= playerLevel
                && activity.IsOrderReligiousActivity == orderMetadata.IsReligiousOrder)
            .OrderBy(activity => activity.GetName(), StringComparer.CurrentCulture)
            .ToList();
    }

    private bool IsMember(VeyrandNpc npc, VeyrandOrderMetadata order) => GetOrderData(order.Id, false)?.listMembersNpcIds.Contains(npc.Id) == true;

    private void PotentiallyInvitePlayerToSecretOrder(VeyrandWorld world, VeyrandNpc player)
    {
        var secretOrders = OrderMetadatas.ListOrders.FindAll(order => order.IsSecret && !order.IsReligiousOrder && !order.IsMagicOrder);
        var order = secretOrders.Exists(secret => IsMember(player, secret)) ? null : secretOrders.Sample();
        if (order != null
            && RandomExtension.RollD100() <= order.ProbabilityToSecretInvitePlayer
            && CanNpcJoinOrder(player, order)
            && player.AttributeWar >= order.SecretOrderMinWarRating
            && !(order.IsSecretOrderNonKingOnly && player.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King))
        {
            TriggerEvent(
                VeyrandTriggerEvent.TriggerEvent.SecretOrderInvite,
                new Dictionary<string, object> { ["{ORDER}"] = order.Id, ["{ORDERTEXT}"] = order.SecretInviteTextAndTranslations.GetText() });
        }
    }
}
