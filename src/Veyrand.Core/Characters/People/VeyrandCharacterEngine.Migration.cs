using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

public partial class VeyrandCharacterEngine
{
    /// <summary>Moves a character to another kingdom, of its own culture when there is one. Who is married and can't rule goes with the spouse.</summary>
    public void MigrateToNewKingdom(VeyrandNpc npc, VeyrandKingdom oldNpcKingdom, VeyrandWorld world)
    {
        if (!npc.CanRule() && npc.GetWeddedSpouse() is { } spouse)
        {
            if (HasLostRealm(npc) && !HasLostRealm(spouse))
            {
                MoveAsCourtiers(GetHouseholdToMove(npc).FindAll(HasLostRealm), world.GetKingdomById(spouse.CurrentKingdomId));
                JoinCourtOfKin(npc, spouse);
            }

            return;
        }

        if (DrawNewHome(npc, oldNpcKingdom, world) is { } newKingdom)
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
        MoveAsCourtiers(household, newKingdom);
        Logger.Log(npc.GetDisplayName(true) + " has migrated to " + newKingdom.Name);
    }

    /// <summary>
    /// The player's house leaves a fallen realm together, his parents' too if they live with him, and from wherever a realm has fallen his children
    /// come to him. That is before anybody else flees: each of the others looks for a home of his own.
    /// </summary>
    public void LeaveFallenRealm(VeyrandNpc player)
    {
        var world = GetWorld();
        var homeless = world.ListKingdoms.Where(kingdom => kingdom.IsKingdomDead).SelectMany(kingdom => GetNpcsInKingdom(kingdom.Id)).ToList();
        if (homeless.Count == 0 || player is null or { IsDead: true })
        {
            return;
        }

        var parents = FindLiving([player.FatherId, player.MotherId])
            .FindAll(parent => !player.IsOfAge || parent.CurrentKingdomId == player.CurrentKingdomId);
        var house = parents.Prepend(player).SelectMany(npc => GetHouse(npc)).ToHashSet();
        var refugees = homeless.FindAll(house.Contains);
        var host = new[] { player, player.GetWeddedSpouse() }.Concat(parents).FirstOrDefault(npc => npc is { IsDead: false } && !homeless.Contains(npc));
        var home = host == null ? DrawNewHome(player, null, world) : world.GetKingdomById(host.CurrentKingdomId);
        if (refugees.Count == 0 || home == null)
        {
            return;
        }

        MoveAsCourtiers(refugees, home);
        if (host?.HasAnyRulingTitle() == true)
        {
            refugees.ForEach(npc => JoinCourtOfKin(npc, host));
        }
    }

    private static VeyrandKingdom DrawNewHome(VeyrandNpc npc, VeyrandKingdom oldKingdom, VeyrandWorld world)
    {
        var kingdoms = world.GetListCurrentKingdoms();
        if (kingdoms.Count > 1)
        {
            kingdoms.Remove(oldKingdom);
        }

        return kingdoms.FindAll(kingdom => kingdom.Culture == npc.CharacterCulture).Sample() ?? kingdoms.Sample();
    }

    private void MoveAsCourtiers(List<VeyrandNpc> household, VeyrandKingdom newKingdom)
    {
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
    }

    /// <summary>Spouse and children share the rank of a lord to whom they come, and all who come with them live at his court.</summary>
    private static void JoinCourtOfKin(VeyrandNpc npc, VeyrandNpc lord)
    {
        if (npc == lord.GetWeddedSpouse())
        {
            BearTitlesOfSpouse(npc, lord);
        }
        else if (npc.IsChildrenOf(lord))
        {
            BearTitlesOfParent(npc, lord);
        }

        npc.SetNewRuler(lord.Id);
    }

    /// <summary>
    /// Prisoners and rulers stay, unless their kingdom is gone: nobody is left behind there, and a dead crown holds nobody.
    /// A small child of the player that lives with him follows nobody else.
    /// </summary>
    private List<VeyrandNpc> GetHouseholdToMove(VeyrandNpc npc) =>
    [
        .. GetAliveListDependants(npc, true).Where(dependant =>
            (HasLostRealm(dependant) || (!dependant.IsRuling() && dependant.IsFree)) && !IsAtHomeWithPlayer(dependant, npc)),
        npc,
    ];

    private bool HasLostRealm(VeyrandNpc npc) => GetWorld().GetKingdomById(npc.CurrentKingdomId) is not { IsKingdomDead: false };

    private bool IsAtHomeWithPlayer(VeyrandNpc child, VeyrandNpc parent) => GetPlayerNpc(true) is { IsDead: false } player
        && child.IsChildrenOf(player)
        && child.IsChildrenOf(parent)
        && child.CurrentKingdomId == player.CurrentKingdomId
        && parent != player
        && parent != player.GetWeddedSpouse();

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
