/*
 * Prices claims, starts them and moves them forward. StartCreatingCasusBelli charges the claimant,
 * harms the relationship and adds a claim whose length comes from GetScoreToReach; GetDaysToClaim
 * uses the same score for its estimate. AdvanceCasusBelli adds one step, then finishes the claim
 * or ends it when it has lost its ground. CreateCasusBelliToStartWar skips the price and the
 * waiting. The small accessors at the end give the class its view of the save settings and the
 * player.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.War;

/// <summary>The rules of claims: what one costs, how hard it is to fabricate and how it grows.</summary>
public static partial class VeyrandZizedCasusBelliHelper
{
    private const int OpinionImpact = -30;

    /// <summary>
    /// With a diplomacy of 8 against a target's 6, a claim costs 50 + 60 - 40 = 70 within one
    /// kingdom and 140 + 60 - 48 = 152 across the border. A very able diplomat pays nothing, but is
    /// never paid.
    /// </summary>
    public static int GetCostOfCasiusBelli(VeyrandNpc npc, VeyrandNpc target) => Math.Max(0, npc.CurrentKingdomId == target.CurrentKingdomId
        ? 50 + (10 * target.GetTotalDiplomacy()) - (5 * npc.GetTotalDiplomacy())
        : 140 + (10 * target.GetTotalDiplomacy()) - (6 * npc.GetTotalDiplomacy()));

    public static int GetOpinionImpactOfCasusBelli(VeyrandNpc npc, VeyrandNpc target) => OpinionImpact;

    /// <summary>How many days a new claim will most likely take.</summary>
    public static int GetDaysToClaim(VeyrandWorld world, VeyrandNpc npc, VeyrandNpc target)
    {
        var score = GetScoreToReach(npc, target, world.GetKingdomById(npc.CurrentKingdomId), world.GetKingdomById(target.CurrentKingdomId));
        // The score is lifted to 1 because strong diplomacy can bring it to 0 or less, and the
        // clamp keeps the divisor above 0. A score of 60 with a daily chance of 31 gives 6000 / 30
        // = 200 days.
        return Math.Max(1, score) * 100 / Math.Clamp(npc.GetDailyChanceForClaims() - 1, 1, 100);
    }

    public static void StartCreatingCasusBelli(VeyrandWorld world, VeyrandNpc initiatorNpc, VeyrandNpc targetNpc, VeyrandNpcJob jobToClaim)
    {
        // Chosen before anything is paid, so a target without a title costs the initiator neither
        // gold nor goodwill.
        jobToClaim ??= targetNpc.GetHighestRulingJobOutsideOfKing();
        if (jobToClaim == null)
        {
            Logger.Log($"{targetNpc.GetCompleteName()} has no title to claim");
            return;
        }

        initiatorNpc.ChangeGold(-GetCostOfCasiusBelli(initiatorNpc, targetNpc), "cassus_belli");
        VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
            initiatorNpc.Id, targetNpc.Id, true, OpinionImpact, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.CasusBelli);
        var initiatorKingdom = world.GetKingdomById(initiatorNpc.CurrentKingdomId);
        var targetKingdom = world.GetKingdomById(targetNpc.CurrentKingdomId);
        initiatorNpc.AddCasusBelli(
            targetNpc, jobToClaim, GetScoreToReach(initiatorNpc, targetNpc, initiatorKingdom, targetKingdom), VeyrandWar.WarType.Conquest);
        // The player's diplomacy decides whether he notices: with 5 the roll must be below 40, and
        // from 13 upwards he notices every time.
        if (targetNpc.IsPlayer && RandomExtension.RollD100() < 8 * targetNpc.AttributeDiplomacy)
        {
            VeyrandGameEngine.Instance.TriggerEvent(
                VeyrandTriggerEvent.TriggerEvent.CasusBelliCreated,
                new Dictionary<string, object> { ["target"] = initiatorNpc, ["TKINGDOM"] = initiatorKingdom },
                0);
            ChroniclerEngine.GetInstance().AddChronicle(
                Chronicle.ChronicleType.CasusBelliDetected,
                initiatorNpc,
                targetKingdom.Id,
                text => text.Replace("TARGET", initiatorNpc.GetDisplayName(true, false, false)).ReplaceName("TKINGDOM", initiatorKingdom.Name));
        }

        Logger.Log($"{initiatorNpc.GetCompleteName()} has started to create a casus belli against {targetNpc.GetCompleteName()}!");
    }

    /// <summary>A claim that is ready at once; answers the title that it is for.</summary>
    public static VeyrandNpcJob CreateCasusBelliToStartWar(VeyrandNpc initiator, VeyrandNpc targetNpc, VeyrandWar.WarType casusBelliType)
    {
        var job = targetNpc.GetHighestRulingJobOutsideOfKing();
        // A score of 0 makes the new claim finished at once. The title is returned even when the
        // claim existed before, and null means that there is nothing to fight for.
        if (job != null && !initiator.HasClaim(job))
        {
            initiator.AddCasusBelli(targetNpc, job, 0, casusBelliType);
        }

        return job;
    }

    public static void AdvanceCasusBelli(CasusBelli casusBelli, VeyrandNpc claimingNpc)
    {
        // The step is counted first, so the check for a finished claim below already includes it.
        casusBelli.Progress();
        var target = VeyrandCharacterEngine.Instance.GetNpcById(casusBelli.NpcTargetId);
        // Comes before the check for a finished claim, so one that reaches its score after the
        // target's death is ended and not announced.
        if (target == null || target.IsDead)
        {
            EndClaim(casusBelli, claimingNpc, target);
            return;
        }

        if (!claimingNpc.IsPlayer)
        {
            return;
        }

        var parameters = new Dictionary<string, object> { ["target"] = target };
        // Stays true once reached, so advancing a finished claim again would announce it again.
        if (casusBelli.IsFinished)
        {
            VeyrandGameEngine.Instance.TriggerEvent(VeyrandTriggerEvent.TriggerEvent.NewCasusBelli, parameters, 0);
            ChallengesEngine.GetInstance().AccomplishStarterChallenge(ChallengeModel.StarterChallengeType.CASUS_BELLI);
        }
        else if (RandomExtension.GetRandomBool() && target.GetJobFromCasusBelli(casusBelli) == null)
        {
            EndClaim(casusBelli, claimingNpc, target);
        }
    }

    public static SaveSettings.SaveDifficulty GetDifficulty() => GetSaveSettings().Difficulty;

    public static bool IsTutorialInProgress() => GetSaveSettings().IsTutorialInProgress;

    public static VeyrandNpc GetPlayerNpc() => VeyrandCharacterEngine.Instance.GetPlayerNpc(true);

    public static SaveSettings GetSaveSettings() => VeyrandGameEngine.Instance.GetSaveSettings();

    /// <summary>
    /// Builds a base from the target's rank, then diplomacy and size, and multiplies it step by
    /// step, cutting off fractions each time, so the order of the steps can change the result. From
    /// 100, another kingdom gives 140, a king as initiator 112 and another culture 134, if size
    /// changes nothing.
    /// </summary>
    private static int GetScoreToReach(VeyrandNpc initiator, VeyrandNpc target, VeyrandKingdom initiatorKingdom, VeyrandKingdom targetKingdom)
    {
        var provinces = initiatorKingdom.ComputedProvincesCount;
        var score = target.GetHighestJob()?.Type switch
        {
            VeyrandNpcJob.JobType.King => initiator.IsPlayer ? 100 : 150,
            VeyrandNpcJob.JobType.Duke => 100,
            _ => 50,
        };
        score += (10 * target.GetTotalDiplomacy()) - (5 * initiator.GetTotalDiplomacy()) + provinces;
        // Added before the factors, so they scale the difficulty as well; computer lords are not
        // affected by it.
        score += initiator.IsPlayer ? GetScoreFromDifficulty() : 0;
        score = (int)(GetTechnologyFactor(initiatorKingdom) * score);
        if (initiatorKingdom.Id != targetKingdom.Id)
        {
            score = (int)(score * 1.4);
        }

        if (initiator.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King)
        {
            score = (int)(score * 0.8);
        }

        // Small kingdoms get an easier claim: 3 provinces change nothing, 2 take off a tenth and 1
        // takes off a fifth.
        if (provinces <= 3)
        {
            score = (int)(score * (1 - (0.1 * (3 - provinces))));
        }
        else if (initiatorKingdom.IsPowerfulKingdom)
        {
            // A powerful kingdom of 15 provinces pays 1.5 times the score; the factor stops
            // growing at 2.5, reached with 25 provinces.
            score = (int)(score * Math.Min(2.5, 1 + (0.1 * (provinces - 10))));
        }

        if (initiatorKingdom.Culture != targetKingdom.Culture)
        {
            score = (int)(score * 1.2);
        }

        // In the tutorial the player needs a seventh, but at least 5: a score of 100 becomes 14,
        // and one of 20 becomes 5.
        return initiator.IsPlayer && IsTutorialInProgress() ? Math.Max(score / 7, 5) : score;
    }

    private static int GetScoreFromDifficulty() => GetDifficulty() switch
    {
        SaveSettings.SaveDifficulty.RelaxMode or SaveSettings.SaveDifficulty.Easy => -10,
        SaveSettings.SaveDifficulty.Hard => 5,
        SaveSettings.SaveDifficulty.VeryHard => 20,
        SaveSettings.SaveDifficulty.Insane => 50,
        _ => 0,
    };

    /// <summary>
    /// Each counted step takes 5 percent off the score, up to 20 percent for four.
    /// </summary>
    private static float GetTechnologyFactor(VeyrandKingdom kingdom) => TechnologyLadder.CountSteps(
        kingdom.GetTechnologies(),
        VeyrandTechnology.TechnologySubtype.DiplomacyCasusBelliUncommon,
        VeyrandTechnology.TechnologySubtype.DiplomacyCasusBelliRare,
        VeyrandTechnology.TechnologySubtype.DiplomacyCasusBelliEpic,
        VeyrandTechnology.TechnologySubtype.DiplomacyCasusBelliLumenor) switch
    {
        0 => 1f,
        1 => 0.95f,
        2 => 0.9f,
        3 => 0.85f,
        _ => 0.8f,
    };
}
