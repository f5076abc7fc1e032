using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;
using Reason = Veyrand.Core.Characters.VeyrandNpcRelationship.RelationshipChangeReason;

namespace Veyrand.Core.Simulation;

/// <summary>The rewards that take more than a line: wounds, duels, lost titles, new courtiers.</summary>
public partial class VeyrandEventDirectorEngine
{
    private const int COURTIER_MIN_AGE = 20;
    private const int COURTIER_MAX_AGE = 35;
    private const int COURTIER_RELATIONSHIP = 60;

    private static void Wound(VeyrandNpc npc, VeyrandTriggerEvent.ChoiceReward reward, int amount)
    {
        if (reward.IsDeathWound)
        {
            npc.CauseDeath(reward.HealthDecreaseCause);
        }
        else
        {
            npc.ChangeHealth(-Math.Abs(amount), reward.HealthDecreaseCause);
        }
    }

    private static void RecordWarDuel(VeyrandTriggerEvent.ChoiceReward reward, VeyrandNpc winner, VeyrandNpc loser)
    {
        if (reward.HealthDecreaseCause == VeyrandNpc.HealthDecreaseCause.WarDuel && winner != null && loser != null)
        {
            winner.OnWarDuelPlayed(true, reward.IsDeathWound, loser);
            loser.OnWarDuelPlayed(false, reward.IsDeathWound, winner);
        }
    }

    /// <summary>The lowest title that the target rules by goes to the target's overlord; the spouse's when the target may not rule.</summary>
    private void TakeMinorTitle(VeyrandNpc targetNpc)
    {
        if (targetNpc.GetHighestJob()?.Type is null or <= JobType.Courtisan || string.IsNullOrEmpty(targetNpc.RulerId))
        {
            return;
        }

        var holder = targetNpc;
        if (!targetNpc.CanRule() && targetNpc.GetWeddedSpouse() is { } spouse && spouse.GetHighestJob()?.Type > JobType.Courtisan && spouse.IsRuling())
        {
            holder = spouse;
        }

        var ruler = GetNpcById(holder.RulerId);
        var title = holder.GetListRulingJobs().OrderBy(job => job.Type).FirstOrDefault(job => job.Type > JobType.Courtisan);
        if (ruler != null && title != null)
        {
            Characters.SwapJobBetweenNpcs(holder, ruler, GetWorld().GetProvinceById(title.ProvinceId), title, false);
        }
    }

    private static void AddCourtier(VeyrandTriggerEvent triggerEvent, VeyrandTriggerEvent.ChoiceReward reward, VeyrandNpc playerNpc, VeyrandKingdom kingdom)
    {
        var courtier = VeyrandKingdomGenerator.GenerateCourtisanNpc(kingdom, playerNpc, reward.IsNewCourtierMale ? Npc.GENDER_MALE : Npc.GENDER_FEMALE);
        courtier.Init(reward.CourtierCulture, true, true);
        courtier.Age = RandomExtension.NextInt(COURTIER_MIN_AGE, COURTIER_MAX_AGE);
        courtier.CalculateHealthAtCreation();
        Characters.ChangeRelationshipBetweenNpcs(playerNpc, courtier, true, COURTIER_RELATIONSHIP, true, "generic", Reason.None);
        var text = TranslationService.Instance.GetString(
            "events_reward_courtier_chronicle", courtier.GetDisplayName(false, false, false), playerNpc.GetDisplayName(false, false, false));
        ChroniclerEngine.GetInstance().AddChronicle(Chronicle.ChronicleType.Generic, courtier, kingdom.Id, text);
        if (triggerEvent?.GetParameters() is { } parameters && triggerEvent.GetTargetNpc() == null)
        {
            parameters[VeyrandTriggerEvent.CONST_KEY_TARGET_KEYWORD] = courtier;
        }
    }
}
