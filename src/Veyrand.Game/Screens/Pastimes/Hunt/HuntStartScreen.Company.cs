using Veyrand.Core.Characters;
using Veyrand.Game.Screens.Characters;

namespace Veyrand.Game.Screens.Pastimes;

/// <content>Who rides along.</content>
public sealed partial class HuntStartScreen
{
    private bool isPickingMasterOfHunt;
    private bool isPickingCupBearer;
    private bool isPickingCharmingCompany;

    public void OnPickMasterOfHuntClick()
    {
        isPickingMasterOfHunt = true;
        OpenNpcPicker();
    }

    public void OnPickCupBearerClick()
    {
        isPickingCupBearer = true;
        OpenNpcPicker();
    }

    public void OnCharmingCompanyClick()
    {
        isPickingCharmingCompany = true;
        OpenNpcPicker();
    }

    private void OpenNpcPicker() => NavigateToScreen(
        NpcPickerScreen.GetScreenLink(),
        new NpcPickerArgs(
            GetString("hunt_entourage"),
            isPickingCharmingCompany ? GetCharmingCompany() : GetHunters(),
            NpcPickerScreen.NpcPickerConfig.AttributeWar,
            true,
            -1));

    /// <summary>Gives the place that was asked for; whoever comes back without anybody has asked for none.</summary>
    private void OnNpcPicked(VeyrandNpc npc)
    {
        if (npc != null && isPickingMasterOfHunt)
        {
            masterOfHuntNpc = npc;
        }
        else if (npc != null && isPickingCupBearer)
        {
            cupBearerNpc = npc;
        }
        else if (npc != null && isPickingCharmingCompany)
        {
            charmingCompanyNpc = npc;
        }

        isPickingMasterOfHunt = isPickingCupBearer = isPickingCharmingCompany = false;
    }

    private List<VeyrandNpc> GetCharmingCompany()
    {
        var player = GetPlayerNpc(false);
        var characters = VeyrandCharacterEngine.Instance;
        return characters.GetNpcsOfAgeInKingdom(player.CurrentKingdomId)
            .Where(npc => npc.IsFemale() != player.IsFemale() && player.CanLove(npc) && npc.IsFree)
            .OrderByDescending(npc => npc.Id == player.SpouseId)
            .ThenByDescending(npc => characters.GetRelationshipBetweenNpcs(npc.Id, player.Id, false)?.RelationshipLevel ?? 0)
            .ToList();
    }

    private List<VeyrandNpc> GetHunters() =>
        Engine.GetHunters(GetPlayerNpc(false)).FindAll(npc => npc != masterOfHuntNpc && npc != cupBearerNpc);
}
