using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

public partial class VeyrandCharacterEngine
{
    /// <summary>Moves a character out of its kingdom, to one of its own culture when there is one.</summary>
    public void MigrateToNewKingdom(VeyrandNpc npc, VeyrandKingdom oldNpcKingdom, VeyrandWorld world)
    {
        if (!npc.CanRule() && npc.GetWeddedSpouse() != null)
        {
            return;
        }

        var kingdoms = world.GetListCurrentKingdoms();
        if (kingdoms.Count > 1)
        {
            kingdoms.Remove(oldNpcKingdom);
        }

        var newKingdom = kingdoms.FindAll(kingdom => kingdom.Culture == npc.CharacterCulture).Sample() ?? kingdoms.Sample();
        if (newKingdom != null)
        {
            MigrateToNewKingdom(npc, oldNpcKingdom, newKingdom);
        }
    }

    /// <summary>The household moves as courtiers of the new kingdom's king; land in a living kingdom stays with a lord there.</summary>
    public void MigrateToNewKingdom(VeyrandNpc npc, VeyrandKingdom oldNpcKingdom, VeyrandKingdom newKingdom)
    {
        var household = GetHouseholdToMove(npc);
        Logger.Log(StringExtensions.Format(
            "Moving {0} and his {1} dependants from dead {2} to new kingdom", npc.GetDisplayName(), household.Count - 1, oldNpcKingdom?.Name));
        var king = GetKingdomKing(newKingdom.Id);
        foreach (var member in household)
        {
            var oldKingdomId = member.CurrentKingdomId;
            member.ChangeCurrentKingdom(newKingdom, false);
            HandOverLands(member, oldKingdomId);
            member.ClearJobs(true);
            SetOverlordIfAny(member, king);
            member.GenerateAmbition();
        }

        Logger.Log(npc.GetDisplayName(true) + " has migrated to " + newKingdom.Name);
    }

    /// <summary>Prisoners stay in their cells, unless their kingdom is gone: nobody is left behind there.</summary>
    private List<VeyrandNpc> GetHouseholdToMove(VeyrandNpc npc) =>
    [
        .. GetAliveListDependants(npc, true).Where(dependant =>
            !dependant.IsRuling() && (dependant.IsFree || GetWorld().GetKingdomById(dependant.CurrentKingdomId) is not { IsKingdomDead: false })),
        npc,
    ];

    public void ChangeLegacyScore(VeyrandNpc npc, int bonus, string source)
    {
        var formerPoints = npc.DynastyPoints;
        npc.ChangeLegacyScore(bonus, source);
        if (!npc.IsPlayer)
        {
            return;
        }

        if (npc.DynastyPoints > formerPoints)
        {
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.DynastyPointAvailable, TargetParameter(npc), 0);
        }

        if (npc.LegacyScore > 999)
        {
            UnlockAchievement("DCC0EB5");
        }
    }

    public void AddNicknameToNpc(VeyrandNpc npc, ProceduralTextSample proceduralTextSample) => npc.Nickname = proceduralTextSample.GenerateText();
}
