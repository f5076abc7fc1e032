/*
 * Finds a council seat that the king may offer the player, records the appointment, and ends it
 * when its conditions no longer hold. KingConsidersAdvisorRequest merely proposes a seat;
 * BecomesAdvisorToKing stores it in the career data and unlocks an achievement.
 * CheckIntegrityOfAdvisorToKingCareer later compares the stored king with the state of the world,
 * and OnNpcDeath runs it when a crown passes on in the player's kingdom.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

/// <content>The player as an advisor at the king's side.</content>
public partial class VeyrandCareerEngine
{
    /// <summary>The seat that the king offers for one of the player's talents; null when he sees none.</summary>
    public VeyrandAdvisorsCouncil.AdvisorType? KingConsidersAdvisorRequest(VeyrandNpc playerNpc, VeyrandNpc rulerNpc)
    {
        if (IsAdvisorToKing(playerNpc, false))
        {
            return null;
        }

        List<VeyrandAdvisorsCouncil.AdvisorType> seats = [];
        AddSeat(playerNpc.AttributeEconomy, VeyrandAdvisorsCouncil.AdvisorType.Economy);
        AddSeat(playerNpc.AttributeDiplomacy, VeyrandAdvisorsCouncil.AdvisorType.Diplomacy);
        AddSeat(playerNpc.AttributeLearning, VeyrandAdvisorsCouncil.AdvisorType.Learning);
        // War adds one seat to the draw, either RoyalCaptain or Military, not both.
        if (HasTalent(playerNpc.AttributeWar))
        {
            // The higher the numeric value of the player's job type, the rarer the captaincy: a
            // value of 1 needs a roll above 38, a value of 2 a roll above 71. A player without a
            // job counts as None.
            var isCaptain = RandomExtension.RollD100() > (33 * (int)(playerNpc.GetHighestJob()?.Type ?? VeyrandNpcJob.JobType.None)) + 5;
            seats.Add(isCaptain ? VeyrandAdvisorsCouncil.AdvisorType.RoyalCaptain : VeyrandAdvisorsCouncil.AdvisorType.Military);
        }

        AddSeat(playerNpc.AttributeIntrigue, VeyrandAdvisorsCouncil.AdvisorType.Intrigue);
        return seats.Count == 0 ? null : seats.Sample();

        void AddSeat(int attribute, VeyrandAdvisorsCouncil.AdvisorType seat)
        {
            if (HasTalent(attribute))
            {
                seats.Add(seat);
            }
        }
    }

    public void BecomesAdvisorToKing(VeyrandNpc playerNpc, VeyrandNpc rulerNpc, VeyrandAdvisorsCouncil.AdvisorType advisorType)
    {
        GetCareerData(playerNpc).BecomesAdvisorToKing(rulerNpc.Id, advisorType);
        var achievementId = advisorType switch
        {
            VeyrandAdvisorsCouncil.AdvisorType.Economy => "21E4016",
            VeyrandAdvisorsCouncil.AdvisorType.Learning => "9FFBF86",
            VeyrandAdvisorsCouncil.AdvisorType.Diplomacy => "ABADCC3",
            VeyrandAdvisorsCouncil.AdvisorType.Military => "7A444DB",
            VeyrandAdvisorsCouncil.AdvisorType.Intrigue => "8949B5D",
            VeyrandAdvisorsCouncil.AdvisorType.RoyalCaptain => "60FAC6E",
            _ => null,
        };
        // A type without an entry in the switch gives null and unlocks nothing.
        if (achievementId != null)
        {
            UnlockAchievement(achievementId);
        }
    }

    /// <summary>The post ends with the king, with a crown of one's own, and with the king's favour.</summary>
    public void CheckIntegrityOfAdvisorToKingCareer(VeyrandNpc playerNpc)
    {
        var career = GetCareerData(playerNpc);
        if (!career.IsAdvisorToKing)
        {
            return;
        }

        var king = GetNpcById(career.AdvisorToKingNpcId);
        // The pattern also matches a king who cannot be found, so the tests after it can read his
        // kingdom and job without meeting null.
        if (IsRulingKing(playerNpc) || king is not { IsDead: false } || king.CurrentKingdomId != playerNpc.CurrentKingdomId || !IsRulingKing(king))
        {
            career.StopsBeingAdvisorToKing();
            // The notice needs the king's name, so a king who cannot be found brings none; nor
            // does a player who now rules as king himself.
            if (king != null && !IsRulingKing(playerNpc))
            {
                ToastService.Instance.Toast(TranslationService.Instance.GetString("advisors_own_seat_lost", king.GetDisplayName()));
            }
        }
        else if (VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(playerNpc, king, true).RelationshipLevel <= -10)
        {
            // A relationship level of -10 or lower costs the post, while -9 keeps it. This way out
            // raises an event instead of a notice.
            career.StopsBeingAdvisorToKing();
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.PlayerAdvisorFired, king, 0);
        }
    }

    public void OnNpcDeath(VeyrandNpc npc, VeyrandNpc newTitleHolder)
    {
        var player = GetPlayerNpc();
        // With no heir, the job comparison sees null instead of King and the check is skipped.
        if (player != null
            && newTitleHolder?.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King
            && npc.Id != player.Id
            && newTitleHolder.Id != player.Id
            && npc.CurrentKingdomId == player.CurrentKingdomId
            && player.GetHighestJob()?.Type != VeyrandNpcJob.JobType.King)
        {
            CheckIntegrityOfAdvisorToKingCareer(player);
        }
    }

    /// <summary>
    /// Values above 2 count as a talent, exactly 2 counts on a roll of 30 or less, and lower values
    /// do not count. The roll is made anew on each call, so the same character can get different
    /// answers.
    /// </summary>
    private static bool HasTalent(int attribute) => attribute > 2 || (attribute == 2 && RandomExtension.RollD100() <= 30);

    private static bool IsRulingKing(VeyrandNpc npc) => npc.GetHighestJob() is { Type: VeyrandNpcJob.JobType.King, IsRuling: true };
}
