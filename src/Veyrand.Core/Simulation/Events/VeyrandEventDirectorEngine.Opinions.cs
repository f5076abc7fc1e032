using Veyrand.Core.Characters;
using Reason = Veyrand.Core.Characters.VeyrandNpcRelationship.RelationshipChangeReason;
using RewardType = Veyrand.Core.Simulation.VeyrandTriggerEvent.ChoiceReward.RewardType;

namespace Veyrand.Core.Simulation;

/// <summary>Rewards that change what people think of each other.</summary>
public partial class VeyrandEventDirectorEngine
{
    /// <summary>Where all these rewards together leave somebody's opinion of the player.</summary>
    internal static int ForetellOpinion(
        int level, List<VeyrandTriggerEvent.ChoiceReward> rewards, VeyrandNpc npc, VeyrandNpc playerNpc, VeyrandNpc targetNpc, VeyrandNpc secondTargetNpc)
    {
        foreach (var reward in rewards)
        {
            if (ListWhoThinksAgain(reward, playerNpc, targetNpc, secondTargetNpc).Contains(npc))
            {
                var change = reward.Type == RewardType.MAKE_DUKES_REL_0 ? Math.Max(0, -level) : (int)reward.RewardNumberValue;
                level = Math.Clamp(level + change, -VeyrandNpcRelationship.MaxLevel, VeyrandNpcRelationship.MaxLevel);
            }
        }

        return level;
    }

    /// <summary>All whose opinion of the player a reward changes; whoever doesn't know him has none.</summary>
    internal static List<VeyrandNpc> ListWhoThinksAgain(
        VeyrandTriggerEvent.ChoiceReward reward, VeyrandNpc playerNpc, VeyrandNpc targetNpc, VeyrandNpc secondTargetNpc) => reward.Type switch
        {
            RewardType.CHANGE_RELATIONSHIP_WITH_TARGET => [targetNpc],
            RewardType.CHANGE_RELATIONSHIP_WITH_TARGET2 => [secondTargetNpc],
            RewardType.CHANGE_RELATIONSHIP_RULER => [FindLord(playerNpc)],
            RewardType.IMPROVE_RELATIONSHIP_ALL_SUBJECTS => Characters.GetNpcsInKingdom(playerNpc.CurrentKingdomId),
            RewardType.IMPROVE_RELATIONSHIP_BELIEVERS when playerNpc.HasReligion =>
                Characters.GetNpcsInKingdom(playerNpc.CurrentKingdomId).FindAll(npc => npc.CurrentReligionId == playerNpc.CurrentReligionId),
            RewardType.IMPROVE_RELATIONSHIP_ALL_DUKES or RewardType.MAKE_DUKES_REL_0 =>
                Characters.GetListDukesInKingdom(playerNpc.CurrentKingdomId, false),
            RewardType.IMPROVE_RELATIONSHIP_ALL_COURTISANS => Characters.GetListCourtisansForNpc(playerNpc),
            _ => [],
        };

    private static bool ApplyToOpinions(
        VeyrandTriggerEvent.ChoiceReward reward, VeyrandNpc playerNpc, VeyrandNpc targetNpc, VeyrandNpc secondTargetNpc, int amount)
    {
        var judges = ListWhoThinksAgain(reward, playerNpc, targetNpc, secondTargetNpc);
        switch (reward.Type)
        {
            case RewardType.CHANGE_RELATIONSHIP_WITH_TARGET or RewardType.CHANGE_RELATIONSHIP_WITH_TARGET2:
                judges.ForEach(npc => ChangeOpinion(playerNpc, npc, amount, "event"));
                return true;
            case RewardType.CHANGE_RELATIONSHIP_BETWEEN_TARGETS:
                ChangeOpinion(targetNpc, secondTargetNpc, amount, "event");
                return true;
            case RewardType.CHANGE_RELATIONSHIP_RULER:
                judges.ForEach(npc => ChangeOpinion(playerNpc, npc, amount, "event", true, Reason.None));
                return true;
            case RewardType.IMPROVE_RELATIONSHIP_ALL_SUBJECTS:
                ChangeKnownOpinions(playerNpc, judges, amount, "event_all_subjects");
                return true;
            case RewardType.IMPROVE_RELATIONSHIP_BELIEVERS:
                ChangeKnownOpinions(playerNpc, judges, amount, "event_believers");
                return true;
            case RewardType.IMPROVE_RELATIONSHIP_ALL_DUKES:
                judges.ForEach(duke => ChangeOpinion(playerNpc, duke, amount, "event_all_dukes", true));
                return true;
            case RewardType.IMPROVE_RELATIONSHIP_ALL_COURTISANS:
                judges.ForEach(courtier => ChangeOpinion(playerNpc, courtier, amount, "event_all_courtisans", true));
                return true;
            case RewardType.MAKE_DUKES_REL_0:
                foreach (var duke in judges)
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
