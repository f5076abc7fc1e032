using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.War;

/// <summary>The yearly gathering where the dukes judge their king.</summary>
public static partial class VeyrandDiplomacyDukeGatheringEngine
{
    public const int PROBABILITY_COUNCIL_DUKES_WANTS_NEW_LAW = 50;
    public const int DUKE_GATHERING_GOLD_PENALTY = -25;

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    public static void OrganizeDukeAnnualGathering(VeyrandWorld world, VeyrandKingdom kingdom, VeyrandNpc rulerNpc)
    {
        if (Characters.GetKingdomKing(kingdom.Id) is { IsFree: false })
        {
            Logger.Log("Dukes are not gathering because their king sits in a cell!");
            return;
        }

        var title = rulerNpc.GetHighestJob();
        if (title is { Type: VeyrandNpcJob.JobType.Duke, IsRuling: true } && rulerNpc.IsPlayer)
        {
            PlayerParticipatesInTheDukeGatheringAsDuke(world, kingdom, rulerNpc);
        }

        if (title is not { Type: VeyrandNpcJob.JobType.King, IsRuling: true })
        {
            return;
        }

        var dukes = Characters.GetListDukesInKingdom(kingdom.Id, false);
        if (dukes.Count == 0)
        {
            if (rulerNpc.IsPlayer && rulerNpc.HasWayTooManyTitles())
            {
                TellOfTooManyTitles(rulerNpc.GetWeeklyIncome(kingdom));
            }

            return;
        }

        if (rulerNpc.IsPlayer && IsFightingDuke(kingdom, rulerNpc, dukes))
        {
            Logger.Log("Dukes are not gathering because the player is already at war with a duke!");
            return;
        }

        var mood = GetAverageOpinion(dukes, duke => duke.IsOfAge ? GetWeight(duke) : Math.Max(1, GetWeight(duke) / 2), duke => GetOpinion(rulerNpc, duke));
        Logger.Log($"OrganizeDukeAnnualGathering in {kingdom.Name} with average {mood}");
        var parameters = new Dictionary<string, object> { ["target"] = dukes.FindAll(duke => duke.IsOfAge && duke.IsFree).Sample() ?? dukes.Sample() };
        if (mood < GetMoodThreshold(kingdom) || IsTooRichOrTitled(world, kingdom, rulerNpc, dukes))
        {
            HoldBadGathering(world, kingdom, rulerNpc, dukes, mood, parameters);
        }
        else if (mood > 25)
        {
            HoldGoodGathering(world, kingdom, rulerNpc, dukes, parameters);
        }
    }

    /// <summary>The player sits among the dukes; in a great and unhappy realm somebody may whisper of another king.</summary>
    public static void PlayerParticipatesInTheDukeGatheringAsDuke(VeyrandWorld world, VeyrandKingdom kingdom, VeyrandNpc playerNpc)
    {
        var dukes = Characters.GetListDukesInKingdom(kingdom.Id, false);
        var king = Characters.GetKingdomKing(kingdom.Id);
        if (dukes.Count < 2 || king == null)
        {
            return;
        }

        // Whoever is at war with the king does not come to tell him the truth.
        var others = dukes.FindAll(duke => !duke.IsPlayer);
        var candidate = FindCandidateForThrone(kingdom, king, dukes);
        Trigger(
            candidate == null
                ? VeyrandTriggerEvent.TriggerEvent.DukesGatheringDukeParticipating
                : VeyrandTriggerEvent.TriggerEvent.DukeGatheringPlayerParticipatingRevolt,
            new Dictionary<string, object>
            {
                ["target2"] = candidate
                    ?? others.FindAll(duke => duke.IsFree && !VeyrandZizedEngine.Instance.AreNpcsAtWarAgainstEachOther(duke, king)).Sample()
                    ?? others.Sample(),
                ["{TARGET}"] = king,
                ["TKINGDOM"] = kingdom,
            });
    }

    public static void DukesStartTaxesWar(VeyrandWorld world, List<VeyrandNpc> listDukes, VeyrandNpc rulerNpc, Dictionary<string, object> eventParameters)
    {
        ChangeOpinions(listDukes, rulerNpc, -20, true, "dukes_tax_war", VeyrandNpcRelationship.RelationshipChangeReason.None);
        var rebels = listDukes.FindAll(duke => duke.IsFree && GetOpinion(rulerNpc, duke) < 20);
        if (rebels.Count == 0)
        {
            return;
        }

        Rise(world, rulerNpc, rebels.MaxBy(duke => duke.GetListJobs().Count), rebels, VeyrandWar.WarType.ReduceTaxes, eventParameters);
    }

    /// <summary>The revolt for another king that the player has joined.</summary>
    public static void DukeGatheringWithDukePlayerRevolt(VeyrandWorld world, VeyrandNpc playerNpc, VeyrandKingdom kingdom, VeyrandNpc potentialKingNpc)
    {
        var king = Characters.GetKingdomKing(kingdom.Id);
        if (potentialKingNpc is not { IsFree: true } || king == null || king.IsPlayer)
        {
            return;
        }

        var plotters = Characters.GetListDukesInKingdom(kingdom.Id, false)
            .FindAll(duke => duke.IsFree && (Characters.GetRelationshipBetweenNpcs(king, duke, false)?.RelationshipLevel ?? 0) < 10);
        if (plotters.Count > 0)
        {
            VeyrandZizedEngine.Instance.EasyCreateWarWithPlotters(world, king, potentialKingNpc, plotters, VeyrandWar.WarType.Conquest);
        }
    }

    /// <summary>A year's income goes into other pockets. Where there is none, as in a war, there is nothing to take.</summary>
    private static void TellOfTooManyTitles(int weeklyIncome) => Trigger(
        VeyrandTriggerEvent.TriggerEvent.WayTooManyTitles,
        weeklyIncome > 0
            ? new() { [VeyrandTriggerEvent.CONST_KEY_GOLD] = weeklyIncome * -52 }
            : new() { [VeyrandTriggerEvent.CONST_KEY_CASE] = VeyrandTriggerEvent.EventCase.NoIncome });

    private static bool IsFightingDuke(VeyrandKingdom kingdom, VeyrandNpc ruler, List<VeyrandNpc> dukes) =>
        VeyrandZizedEngine.Instance.GetListWarsInKingdom(kingdom.Id).Exists(war =>
            war.IsInternalWar && war.IsNpcInWar(ruler) && dukes.Exists(duke => war.IsNpcInWar(duke) && war.IsNpcOnOffense(duke) != war.IsNpcOnOffense(ruler)));

    private static int GetMoodThreshold(VeyrandKingdom kingdom)
    {
        if (!kingdom.IsPowerfulKingdom)
        {
            return 10;
        }

        return kingdom.IsEmpire ? -10 : kingdom.KingdomTaxLevel switch
        {
            < VeyrandCounty.TaxLevels.Medium => 0,
            VeyrandCounty.TaxLevels.Medium => -10,
            _ => -20,
        };
    }

    private static int GetWarThreshold(VeyrandKingdom kingdom, VeyrandNpc ruler)
    {
        if (!ruler.IsPlayer || !kingdom.IsPowerfulKingdom)
        {
            return 25;
        }

        var threshold = kingdom.KingdomTaxLevel switch
        {
            < VeyrandCounty.TaxLevels.Medium => 15,
            VeyrandCounty.TaxLevels.Medium => 10,
            _ => 5,
        };
        return kingdom.IsEmpire ? threshold - 10 : threshold;
    }

    private static bool IsTooRichOrTitled(VeyrandWorld world, VeyrandKingdom kingdom, VeyrandNpc ruler, List<VeyrandNpc> dukes) =>
        ruler.HasWayyyyTooManyTitles() || IsTooRich(world, kingdom, ruler, dukes);

    private static bool IsTooRich(VeyrandWorld world, VeyrandKingdom kingdom, VeyrandNpc ruler, List<VeyrandNpc> dukes)
    {
        var multiple = !kingdom.IsPowerfulKingdom ? 5 : kingdom.KingdomTaxLevel < VeyrandCounty.TaxLevels.High ? 4 : 3;
        return ruler.Gold > world.GetGoldLimit() || dukes.Average(duke => duke.Gold) * multiple < ruler.Gold;
    }

    private static void HoldBadGathering(
        VeyrandWorld world, VeyrandKingdom kingdom, VeyrandNpc ruler, List<VeyrandNpc> dukes, int mood, Dictionary<string, object> parameters)
    {
        if (!ruler.IsPlayer && ruler.Gold > 75 * dukes.Count)
        {
            ruler.ChangeGold(-50 * dukes.Count, "duke_gathering_influence");
            ChangeOpinions(dukes, ruler, 30, false, "generic", VeyrandNpcRelationship.RelationshipChangeReason.None);
        }

        if (mood < GetWarThreshold(kingdom, ruler))
        {
            StartRevolt(world, ruler, dukes, parameters);
        }
        else if (!IsTooRichOrTitled(world, kingdom, ruler, dukes))
        {
            if (ruler.IsPlayer)
            {
                Trigger(VeyrandTriggerEvent.TriggerEvent.DukesGatheringWarning, parameters);
                if (ruler.HasWayTooManyTitles())
                {
                    PunishGreed(dukes, ruler);
                }
            }
        }
        else if (mood < 0)
        {
            DukesStartTaxesWar(world, dukes, ruler, parameters);
        }
        else
        {
            if (ruler.IsPlayer)
            {
                if (!IsTooRich(world, kingdom, ruler, dukes))
                {
                    parameters[VeyrandTriggerEvent.CONST_KEY_CASE] = VeyrandTriggerEvent.EventCase.TooManyTitles;
                }

                Trigger(VeyrandTriggerEvent.TriggerEvent.DukesGatheringTooMuchGold, parameters);
            }

            PunishGreed(dukes, ruler);
        }
    }

    private static void StartRevolt(VeyrandWorld world, VeyrandNpc ruler, List<VeyrandNpc> dukes, Dictionary<string, object> parameters)
    {
        var rebels = dukes
            .Where(duke => duke.IsFree && GetOpinion(ruler, duke) < 10)
            .OrderByDescending(duke => duke.GetListJobs().Count)
            .ToList();
        if (rebels.Count == 0)
        {
            return;
        }

        var leader = rebels.Find(duke => duke.IsOfAge) ?? rebels[0];
        Rise(world, ruler, leader, rebels, VeyrandWar.WarType.Conquest, parameters);
    }

    /// <summary>Nobody makes war on a player who is still at his lessons, so none is announced.</summary>
    private static void Rise(
        VeyrandWorld world, VeyrandNpc ruler, VeyrandNpc leader, List<VeyrandNpc> rebels, VeyrandWar.WarType type, Dictionary<string, object> parameters)
    {
        if (ruler.IsPlayer && VeyrandGameEngine.Instance.GetSaveSettings().IsTutorialInProgress)
        {
            return;
        }

        if (ruler.IsPlayer)
        {
            var isAboutTaxes = type == VeyrandWar.WarType.ReduceTaxes;
            parameters[VeyrandTriggerEvent.CONST_KEY_TARGET] = leader;
            if (rebels.Count == 1)
            {
                parameters[VeyrandTriggerEvent.CONST_KEY_CASE] = VeyrandTriggerEvent.EventCase.LoneRebel;
            }

            Trigger(isAboutTaxes ? VeyrandTriggerEvent.TriggerEvent.DukesGatheringWarTaxes : VeyrandTriggerEvent.TriggerEvent.DukesGatheringWar, parameters);
        }

        VeyrandZizedEngine.Instance.EasyCreateWarWithPlotters(world, ruler, leader, rebels, type);
    }

    private static VeyrandNpc FindCandidateForThrone(VeyrandKingdom kingdom, VeyrandNpc king, List<VeyrandNpc> dukes)
    {
        var formerKings = dukes.FindAll(duke => duke.BestJobTitleHeld == VeyrandNpcJob.JobType.King && !duke.IsPlayer && duke.IsFree);
        if (kingdom.ComputedProvincesCount < 21 || RandomExtension.RollD100() > 80 || formerKings.Count == 0)
        {
            return null;
        }

        var opinionOfKing = GetAverageOpinion(dukes, GetWeight, duke => GetKnownOpinion(king, duke));
        var candidate = opinionOfKing < -30 ? formerKings.FindAll(duke => duke.LegacyScore > 250).Sample() : null;
        if (candidate == null)
        {
            return null;
        }

        var otherDukes = dukes.FindAll(duke => duke.Id != candidate.Id);
        return GetAverageOpinion(otherDukes, GetWeight, duke => GetKnownOpinion(candidate, duke)) > 34 ? candidate : null;
    }

    private static void PunishGreed(List<VeyrandNpc> dukes, VeyrandNpc ruler) => ChangeOpinions(
        dukes.FindAll(duke => !duke.IsPlayer),
        ruler,
        DUKE_GATHERING_GOLD_PENALTY,
        true,
        "duke_gathering",
        VeyrandNpcRelationship.RelationshipChangeReason.DukeGathering);

    private static void ChangeOpinions(
        List<VeyrandNpc> dukes, VeyrandNpc ruler, int change, bool shouldResetCooldown, string source, VeyrandNpcRelationship.RelationshipChangeReason reason)
    {
        foreach (var duke in dukes)
        {
            Characters.ChangeRelationshipBetweenNpcs(duke, ruler, true, change, shouldResetCooldown, source, reason);
        }
    }

    private static int GetAverageOpinion(List<VeyrandNpc> dukes, Func<VeyrandNpc, int> getWeight, Func<VeyrandNpc, int> getOpinion)
    {
        var weights = dukes.Sum(getWeight);
        return weights == 0 ? 0 : dukes.Sum(duke => getWeight(duke) * getOpinion(duke)) / weights;
    }

    private static int GetWeight(VeyrandNpc duke) => duke.GetListRulingJobs().Count;

    private static int GetOpinion(VeyrandNpc ruler, VeyrandNpc duke) => Characters.GetRelationshipBetweenNpcs(ruler, duke, true)?.RelationshipLevel ?? 0;

    private static int GetKnownOpinion(VeyrandNpc ruler, VeyrandNpc duke) => Characters.GetRelationshipBetweenNpcs(ruler, duke, false)?.RelationshipLevel ?? 0;

    private static void Trigger(VeyrandTriggerEvent.TriggerEvent type, Dictionary<string, object> parameters) =>
        VeyrandGameEngine.Instance.TriggerEvent(type, parameters, 0);
}
