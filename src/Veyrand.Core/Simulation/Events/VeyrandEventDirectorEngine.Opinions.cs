using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Reason = Veyrand.Core.Characters.VeyrandNpcRelationship.RelationshipChangeReason;
using RewardType = Veyrand.Core.Simulation.VeyrandTriggerEvent.ChoiceReward.RewardType;

namespace Veyrand.Core.Simulation;

/// <summary>Rewards that change what people think of each other.</summary>
public partial class VeyrandEventDirectorEngine
{
    private static bool ApplyToOpinions(
        VeyrandTriggerEvent.ChoiceReward reward, VeyrandNpc playerNpc, VeyrandNpc targetNpc, VeyrandNpc secondTargetNpc, VeyrandKingdom kingdom, int amount)
    {
        switch (reward.Type)
        {
            case RewardType.CHANGE_RELATIONSHIP_WITH_TARGET:
                ChangeOpinion(playerNpc, targetNpc, amount, "event");
                return true;
            case RewardType.CHANGE_RELATIONSHIP_WITH_TARGET2:
                ChangeOpinion(playerNpc, secondTargetNpc, amount, "event");
                return true;
            case RewardType.CHANGE_RELATIONSHIP_BETWEEN_TARGETS:
                ChangeOpinion(targetNpc, secondTargetNpc, amount, "event");
                return true;
            case RewardType.CHANGE_RELATIONSHIP_RULER:
                ChangeOpinion(playerNpc, FindLiege(playerNpc) ?? Characters.GetNpcOverlord(playerNpc), amount, "event", true, Reason.None);
                return true;
            case RewardType.IMPROVE_RELATIONSHIP_ALL_SUBJECTS:
                ChangeKnownOpinions(playerNpc, Characters.GetNpcsInKingdom(kingdom.Id), amount, "event_all_subjects");
                return true;
            case RewardType.IMPROVE_RELATIONSHIP_BELIEVERS:
                if (playerNpc.HasReligion)
                {
                    var believers = Characters.GetNpcsInKingdom(kingdom.Id).FindAll(npc => npc.CurrentReligionId == playerNpc.CurrentReligionId);
                    ChangeKnownOpinions(playerNpc, believers, amount, "event_believers");
                }

                return true;
            case RewardType.IMPROVE_RELATIONSHIP_ALL_DUKES:
                foreach (var duke in Characters.GetListDukesInKingdom(kingdom.Id, false))
                {
                    ChangeOpinion(playerNpc, duke, amount, "event_all_dukes", true);
                }

                return true;
            case RewardType.IMPROVE_RELATIONSHIP_ALL_COURTISANS:
                foreach (var courtier in Characters.GetListCourtisansForNpc(playerNpc))
                {
                    ChangeOpinion(playerNpc, courtier, amount, "event_all_courtisans", true);
                }

                return true;
            case RewardType.MAKE_DUKES_REL_0:
                foreach (var duke in Characters.GetListDukesInKingdom(kingdom.Id, false))
                {
                    var level = Characters.GetRelationshipBetweenNpcs(playerNpc, duke, true)?.RelationshipLevel ?? 0;
                    if (level < 0)
                    {
                        ChangeOpinion(playerNpc, duke, -level, "event_make_dukes_0", true);
                    }
                }

                return true;
            default:
                return false;
        }
    }

    private static void ChangeOpinion(
        VeyrandNpc npc, VeyrandNpc other, int amount, string source, bool shouldResetCooldown = false, Reason reason = Reason.RandomEvent)
    {
        if (IsAlive(npc) && IsAlive(other) && npc != other)
        {
            Characters.ChangeRelationshipBetweenNpcs(npc, other, true, amount, shouldResetCooldown, source, reason);
        }
    }

    /// <summary>Only those who know the player already change their mind.</summary>
    private static void ChangeKnownOpinions(VeyrandNpc playerNpc, List<VeyrandNpc> others, int amount, string source)
    {
        foreach (var npc in others)
        {
            if (npc != playerNpc)
            {
                Characters.ChangeRelationshipBetweenNpcs(playerNpc, npc, false, amount, true, source, Reason.RandomEvent);
            }
        }
    }
}
