using Veyrand.Core.Characters;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;
using Querier = Veyrand.Core.Simulation.VeyrandRandomEvent.RandomEventTargetQuerier;

namespace Veyrand.Core.Simulation;

/// <summary>What comes later of a random story. Much can happen in the meantime: to the player, and to whom it is about.</summary>
public partial class VeyrandEventDirectorEngine
{
    /// <summary>The sequel with the names and ranks of today; null when what it tells can't be true any more.</summary>
    public VeyrandTriggerEvent Retell(VeyrandTriggerEvent sequel)
    {
        var player = Characters.GetPlayerNpc(false);
        var record = VeyrandEventMetadatas.GetEventById(sequel.Id);
        if (record == null || player == null || !CanGoOn(sequel, player))
        {
            return null;
        }

        var retold = VeyrandEventMetadatas.CopyOf(record);
        retold.SetParameters(sequel.GetParameters(), player);
        retold.MinimumDayForEvent = sequel.MinimumDayForEvent;
        return retold;
    }

    private bool CanGoOn(VeyrandTriggerEvent sequel, VeyrandNpc player)
    {
        // Nobody leaves his cell to go on with a story.
        if (sequel.ShouldBeCanceledIfTargetIsDead && (sequel.GetTargetNpc() is { IsFree: false } || sequel.GetSecondTargetNpc(null) is { IsFree: false }))
        {
            return false;
        }

        // A crown that he has won back needs no war.
        if (sequel.Trigger == VeyrandTriggerEvent.TriggerEvent.FaithfulReturn
            && sequel.GetKingdomFromParameters() is { } realm
            && Characters.GetKingdomKing(realm.Id) == player)
        {
            return false;
        }

        var beginning = VeyrandEventMetadatas.GetBeginningOf(sequel.Trigger);
        if (beginning == null)
        {
            // It comes of the realm's news. What the player did for a province is over when it is conquered.
            return sequel.GetProvinceFromParameters() is not { } province || province.AttachedKingdomId == player.CurrentKingdomId;
        }

        var world = GetWorld();
        if (!beginning.StillFitsRankOf(player, world, GetSaveSettings())
            || (sequel.GetCountyFromParameters() is { } county && world.GetProvinceWithCounty(county.Id)?.AttachedKingdomId != player.CurrentKingdomId))
        {
            return false;
        }

        if (!beginning.RequiresATarget)
        {
            // Who came to the player's house by the story may have married out of it.
            return sequel.GetTargetNpc() is not { } newcomer || (newcomer.RulerId == player.Id && string.IsNullOrEmpty(newcomer.SpouseId));
        }

        // A sequel that outlives its person can be told wherever he is now.
        return !sequel.ShouldBeCanceledIfTargetIsDead
            || (IsWhoHeWas(sequel.GetTargetNpc(), player, beginning.GetQuerier(isSecondTarget: false))
                && IsWhoHeWas(sequel.GetSecondTargetNpc(null), player, beginning.GetQuerier(isSecondTarget: true)));
    }

    /// <summary>Whether somebody still stands to the player as he did when the story began.</summary>
    private static bool IsWhoHeWas(VeyrandNpc npc, VeyrandNpc player, Querier querier)
    {
        var isSpouse = npc != null && npc == player.GetWeddedSpouse();
        return npc == null || querier switch
        {
            { RequiresTargetWithoutLand: true } when !IsLandlessHere(player, npc) => false,
            { RequiresLover: true } => isSpouse,
            { RequiresTargetToBeSibling: true } => true,
            { RequiresTargetToBeForeignLord: true } => npc.CurrentKingdomId != player.CurrentKingdomId && npc.HasAnyRulingTitle(),
            { RequiresTargetToBeRuler: true } => npc == FindLiege(player, querier.RequiresTargetToBeOurKing),
            _ => !isSpouse
                && npc.CurrentKingdomId == player.CurrentKingdomId
                && !(querier.RequiresCountTitle && npc.GetHighestRulingJob()?.Type == JobType.King),
        };
    }
}
