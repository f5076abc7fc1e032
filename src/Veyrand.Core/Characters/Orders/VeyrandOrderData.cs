namespace Veyrand.Core.Characters;

/// <summary>The members of an order, and the player's standing in it.</summary>
public class VeyrandOrderData
{
    public string OrderId { get; set; }

    public List<string> listMembersNpcIds;

    public string PlayerNpcId { get; set; }

    public int PlayerCurrentLevel { get; set; }

    public int PlayerCurrentXp { get; set; }

    public VeyrandOrderData()
    {
        listMembersNpcIds = [];
        PlayerCurrentLevel = -1;
    }

    public VeyrandOrderData(string orderId)
        : this()
    {
        OrderId = orderId;
    }

    public bool IsPlayerAMember(VeyrandNpc playerNpc) => listMembersNpcIds.Contains(playerNpc.Id);

    public void AddNewMember(VeyrandNpc npc)
    {
        if (listMembersNpcIds.Contains(npc.Id))
        {
            return;
        }

        listMembersNpcIds.Add(npc.Id);
        if (npc.IsPlayer)
        {
            OnPlayerChanged(npc);
        }
    }

    public void RemoveMember(VeyrandNpc npc)
    {
        listMembersNpcIds.Remove(npc.Id);
        if (npc.IsPlayer)
        {
            OnPlayerChanged(npc);
        }
    }

    /// <summary>Where the player's character stands who has just joined, left or taken over from another.</summary>
    public void OnPlayerChanged(VeyrandNpc player)
    {
        var isMember = IsPlayerAMember(player);
        PlayerNpcId = isMember ? player.Id : null;
        PlayerCurrentLevel = isMember ? 0 : -1;
        PlayerCurrentXp = 0;
    }

    public void AddPlayerXp(int xpBonus) => PlayerCurrentXp += xpBonus;

    public void LevelUp() => PlayerCurrentLevel++;
}
