/*
 * Runs a courtship from its first step to a wedding or a break-up, and arranges matches for the
 * player's family. StartCourtshipV2 marks the relationship as courting, and OnDayPassed then hands
 * it to ManageCourtingRelationship once a month. The relationship level decides what follows:
 * below 0 it breaks, from 0 to 89 it goes on, and from LevelForMarriage it leads to a wedding.
 * Matchmaking lists partners first and carries the choice out in ValidateMatchmakingMarriage,
 * which either starts a courtship or organizes the marriage directly.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

/// <content>Courtship, offers of marriage and matchmaking.</content>
public partial class VeyrandLoveEngine
{
    /// <summary>The opinion at which a courtship ends in a wedding.</summary>
    public const int LevelForMarriage = 90;

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    /// <summary>Null when the character courts nobody who could still be married.</summary>
    public static VeyrandNpc GetCourtedNpc(VeyrandNpc npc) =>
        Characters.GetNpcById(Characters.GetCourtingRelationship(npc)?.GetOtherNpcId(npc)) is { IsDead: false } beloved
        && string.IsNullOrEmpty(beloved.SpouseId)
            ? beloved
            : null;

    /// <returns>False for two who may not love each other.</returns>
    public bool StartCourtshipV2(VeyrandNpc playerNpc, VeyrandNpc targetNpc)
    {
        if (!playerNpc.CanLove(targetNpc))
        {
            return false;
        }

        // One courtship at a time: the former one is ended and costs 50 points of that
        // relationship. This comes before the new level is read, so the old courtship stays ended
        // even if OrganizeMarriage then answers false.
        var formerCourtship = Characters.GetCourtingRelationship(playerNpc);
        if (formerCourtship != null)
        {
            formerCourtship.EndCourtship();
            formerCourtship.ImproveRelationship(-50, true, "courtship_stop", VeyrandNpcRelationship.RelationshipChangeReason.Courtship);
        }

        var relationship = Characters.GetRelationshipBetweenNpcs(playerNpc, targetNpc, true);
        // Two who already stand at 90 or more skip the courtship, and the answer is that of the
        // wedding itself. The nulls take the places where matchmaking passes the player and the
        // other side's parent.
        if (relationship.RelationshipLevel >= LevelForMarriage)
        {
            return Characters.OrganizeMarriage(playerNpc, targetNpc, null, null);
        }

        relationship.ImproveRelationship(10, true, "courtship_start", VeyrandNpcRelationship.RelationshipChangeReason.Courtship);
        relationship.StartCourtship();
        TriggerEvent(VeyrandTriggerEvent.TriggerEvent.LoveCourtingStart, targetNpc, 0);
        // The call is a toggle, so without this check a character who is already a favourite would
        // be removed from the list.
        if (!GetSaveSettings().IsNpcFavorite(targetNpc.Id))
        {
            GetSaveSettings().ToggleFavoriteNpc(targetNpc.Id);
        }

        return true;
    }

    /// <summary>A month of courtship: a meeting, a marriage or the end of it.</summary>
    public void ManageCourtingRelationship(VeyrandNpc playerNpc, VeyrandNpcRelationship courtingRelationship)
    {
        var beloved = GetNpcById(courtingRelationship.GetOtherNpcId(playerNpc));
        // A beloved who can't be found, has died, may no longer be loved or has married ends the
        // courtship before any level is looked at.
        if (beloved is not { IsDead: false } || !playerNpc.CanLove(beloved) || !string.IsNullOrEmpty(beloved.SpouseId))
        {
            courtingRelationship.EndCourtship();
            // Only a living beloved with a known spouse is worth a message; in the other cases the
            // courtship ends silently.
            if (beloved is { IsDead: false } && GetNpcById(beloved.SpouseId) is { } rival)
            {
                ToastService.Instance.Toast(TranslationService.Instance.GetString("match_courted_wed", beloved.GetDisplayName(), rival.GetDisplayName()));
            }

            return;
        }

        // Captivity only pauses a courtship that is going well. A level below 0 passes this check,
        // so the break-up further down still happens.
        if (courtingRelationship.RelationshipLevel >= 0 && !beloved.IsFree)
        {
            // Neither walks by the mill nor weddings are held in a cell.
            return;
        }

        if (courtingRelationship.RelationshipLevel >= LevelForMarriage)
        {
            // The courtship ends before the question is put. If the player then decides to stay,
            // next month's pass finds no courtship and doesn't ask again.
            courtingRelationship.EndCourtship();
            AskBeloved(playerNpc, beloved);
        }
        else if (courtingRelationship.RelationshipLevel >= 0)
        {
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.LoveCourtingEvent, beloved, RandomExtension.NextInt(0, 15));
        }
        else
        {
            courtingRelationship.EndCourtship();
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.LoveCourtingBreakUp, beloved, 0);
            UnlockAchievement("ACA6F99");
        }
    }

    /// <summary>The wedding that a courtship has led to.</summary>
    public void WedBeloved(VeyrandNpc playerNpc, VeyrandNpc beloved)
    {
        // The proposal is told before the wedding.
        TriggerEvent(VeyrandTriggerEvent.TriggerEvent.LoveCourtingMariage, beloved, 0);
        Characters.OrganizeMarriage(playerNpc, beloved, null, null);
        UnlockAchievement("983AD42");
    }

    /// <summary>The player isn't wed into another kingdom unasked. If he stays, he can still arrange the match himself one day.</summary>
    private void AskBeloved(VeyrandNpc playerNpc, VeyrandNpc beloved)
    {
        // The player stands in two places here, as the player and as the one to be wed. An empty
        // list means that the wedding moves nobody, so it's held at once.
        var changes = Characters.DescribeMoveByWedding(playerNpc, playerNpc, beloved);
        if (changes.Count == 0)
        {
            WedBeloved(playerNpc, beloved);
            return;
        }

        // No wedding is held on this path. The event tells the player what would change, and the
        // courtship has already been ended by the caller.
        TriggerEvent(
            VeyrandTriggerEvent.TriggerEvent.LoveCourtingAbroad,
            new Dictionary<string, object> { ["{TARGET}"] = beloved, ["{TARGET2}"] = playerNpc, ["{REASON}"] = string.Join(" ", changes) },
            0);
    }

    /// <summary>A duke or king may offer his child to one of the player's young children.</summary>
    public void AiTriesToOfferMarriageToPlayer(VeyrandNpc aiFatherNpc, VeyrandNpc childNpc)
    {
        var player = GetPlayerNpc();
        // The comparison is negated on purpose of null: a father without a job compares as false
        // and is turned away here, while a plain "less than Duke" would let him through. Of the
        // offers that get this far, a roll of 20 goes on and 21 ends it.
        if (player == null || childNpc.IsGrownUp || !(aiFatherNpc.GetHighestJob()?.Type >= VeyrandNpcJob.JobType.Duke) || RandomExtension.RollD100() > 20)
        {
            return;
        }

        // One child is drawn at random from those who are unmarried, of the other gender and fit
        // to be paired with the offered child. With none left the draw gives null, and no offer is
        // made.
        var playerChild = Characters.GetListNpcChildren(player)
            .FindAll(child => child.CanBePairedWith(childNpc) && string.IsNullOrEmpty(child.SpouseId) && child.Gender != childNpc.Gender)
            .Sample();
        if (playerChild != null)
        {
            // The player's own child goes under {TARGET} and the offered child under {TARGET2}.
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.MarriageOfferFromAi, new Dictionary<string, object>
            {
                ["{TARGET2}"] = childNpc,
                ["{TARGET}"] = playerChild,
                ["{{EVENT_PARENT}}"] = aiFatherNpc.GetDisplayName(false, false, false),
            });
        }
    }

    /// <summary>
    /// The player and his children may look for a partner in any kingdom. For anybody else the
    /// search is limited to the kingdom the player is in now.
    /// </summary>
    public List<VeyrandNpc> GetListPotentialPartners(VeyrandNpc playerNpc, VeyrandNpc playerProposedNpc)
    {
        var isOwnFamily = playerProposedNpc.Id == playerNpc.Id || playerProposedNpc.IsChildrenOf(playerNpc);
        return isOwnFamily
            ? Characters.GetSingleNpcsInAnyKingdom(playerProposedNpc)
            : Characters.GetSingleNpcsInKingdom(playerProposedNpc, playerNpc.CurrentKingdomId);
    }

    /// <summary>The partners who would say yes: the highest titles first, and the young before the old.</summary>
    public List<VeyrandNpc> GetListAutoMatchmakingPartners(VeyrandWorld world, VeyrandNpc playerNpc, VeyrandNpc playerProposedNpc, int maxResults) =>
        GetListPotentialPartners(playerNpc, playerProposedNpc)
            .Where(
                npc => Characters.TryMatchmakingBetweenNpcs(
                    world,
                    playerProposedNpc,
                    npc,
                    playerNpc,
                    Characters.GetParentAiNpcForMatchmaking(npc)) == VeyrandCharacterEngine.MatchmakingType.Acceptable)
            .OrderByDescending(npc => npc.GetHighestJob()?.Type)
            .ThenBy(npc => npc.Age)
            .Take(maxResults)
            .ToList();

    /// <summary>Carries a match out; answers false when the player would rather go on courting somebody else.</summary>
    /// <param name="confirm">Asks the player a question with a title and a text.</param>
    public async Task<bool> ValidateMatchmakingMarriage(
        Func<string, string, Task<bool>> confirm, VeyrandNpc playerNpc, VeyrandNpc playerProposedNpc, VeyrandNpc aiProposedNpc, VeyrandNpc aiProposedParentNpc)
    {
        // Only a grown player who is matched with a grown partner, with the courtship setting on,
        // goes courting. Children, other relatives and games without the setting go straight to
        // OrganizeMarriage.
        if (playerProposedNpc.Id == playerNpc.Id && playerNpc.IsGrownUp && aiProposedNpc.IsGrownUp && GetSaveSettings().IsUsingCourtshipV2)
        {
            // The question has to come before StartCourtshipV2, which ends the present courtship
            // and lowers that relationship by 50. A courted character who has died needs no
            // question.
            var courted = GetNpcById(Characters.GetCourtingRelationship(playerNpc)?.GetOtherNpcId(playerNpc));
            if (courted is { IsDead: false }
                &&
                !await confirm(
                    playerNpc.GetDisplayName(false, false, false), GetString("npc_matchmaking_already_courting", courted.GetDisplayName(false, false, false))))
            {
                return false;
            }

            // This is the same threshold as in StartCourtshipV2 and must stay so. It tells
            // beforehand whether that call will wed the two at once, and only then is the player
            // asked about moving: at 89 a courtship begins without the question, at 90 the
            // question comes first.
            var isWeddingAtOnce = Characters.GetRelationshipBetweenNpcs(playerNpc, aiProposedNpc, true).RelationshipLevel >= LevelForMarriage;
            if ((isWeddingAtOnce && !await AgreesToMove()) || !StartCourtshipV2(playerNpc, aiProposedNpc))
            {
                return false;
            }
        }
        else if (!await AgreesToMove() || !Characters.OrganizeMarriage(playerProposedNpc, aiProposedNpc, playerNpc, aiProposedParentNpc))
        {
            // Either the player declined the move or the marriage couldn't be organized. Declining
            // stops the check early, so OrganizeMarriage isn't called.
            return false;
        }

        // The challenge counts a courtship that has just begun as well as a finished wedding.
        ChallengesEngine.GetInstance().AddProgressToChallengesOfType(ChallengeModel.ChallengeType.MATCHMAKING, 1, true, null);
        return true;

        // Asks only when the wedding would move somebody; with no changes it answers true without
        // showing anything.
        async Task<bool> AgreesToMove()
        {
            var changes = Characters.DescribeMoveByWedding(playerNpc, playerProposedNpc, aiProposedNpc);
            return changes.Count == 0 || await confirm(GetString("move_wedding"), string.Join("<br/>", changes));
        }
    }
}
