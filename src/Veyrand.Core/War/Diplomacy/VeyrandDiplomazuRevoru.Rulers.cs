using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.War;

/// <content>What a ruler does to characters and to foreign kingdoms.</content>
public partial class VeyrandDiplomazuRevoru
{
    private const string ExecutionerAchievementId = "92AA60F";

    public bool RevokeTitle(VeyrandNpc ruler, VeyrandNpc targetNpc)
    {
        var title = targetNpc.GetHighestRulingJob();
        if (title == null || title.Type < VeyrandNpcJob.JobType.Count)
        {
            return false;
        }

        VeyrandCharacterEngine.Instance.SwapJobBetweenNpcs(targetNpc, ruler, null, title, false);
        if (title.Type == VeyrandNpcJob.JobType.Duke)
        {
            PassSubjectsOn(
                targetNpc,
                ruler,
                subject => subject.GetHighestRulingJob() is { Type: VeyrandNpcJob.JobType.Count } county && county.ProvinceId == title.ProvinceId);
        }

        ChangeOpinionOfVictim(ruler, targetNpc, REVOKE_REL_PENALTY);
        AddRulerChronicle(Chronicle.ChronicleType.LordRevokedTitle, ruler, targetNpc, null);
        return true;
    }

    public void ExileNpc(VeyrandWorld world, VeyrandNpc ruler, VeyrandNpc targetNpc, VeyrandKingdom currentKingdom)
    {
        foreach (var title in targetNpc.GetListRulingJobs().ToList())
        {
            VeyrandCharacterEngine.Instance.SwapJobBetweenNpcs(targetNpc, ruler, world.GetProvinceById(title.ProvinceId), title, false);
        }

        PassSubjectsOn(targetNpc, ruler, _ => true);
        ChangeOpinionOfVictim(ruler, targetNpc, EXILE_REL_PENALTY);
        if (targetNpc.GetListJobs().Count == 0)
        {
            targetNpc.AddCourtisanJob();
        }

        VeyrandPrisonEngine.Instance.ReleaseNpcFromPrison(ruler, targetNpc);
        VeyrandCharacterEngine.Instance.MigrateToNewKingdom(targetNpc, currentKingdom, world);
        AddRulerChronicle(Chronicle.ChronicleType.LordExiled, ruler, targetNpc, world.GetKingdomById(targetNpc.CurrentKingdomId));
    }

    /// <summary>The key of who would think worse of the ruler, and by how much.</summary>
    public static (string Mourners, int Loss) GetOpinionLostByExecution(VeyrandNpc targetNpc) => IsMournedByFamilyOnly(targetNpc)
        ? ("events_execution_family", EXECUTION_FAMILY_PENALTY)
        : ("events_execution_realm", EXECUTION_REL_PENALTY);

    /// <summary>False when the target is dead or dying already.</summary>
    public bool ExecuteNpc(VeyrandNpc ruler, VeyrandNpc targetNpc)
    {
        if (targetNpc.IsDead || targetNpc.IsDying)
        {
            return false;
        }

        var isCourtier = IsMournedByFamilyOnly(targetNpc);
        targetNpc.CauseDeath(VeyrandNpc.HealthDecreaseCause.Execution);
        if (isCourtier)
        {
            VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcAndFamily(
                ruler, targetNpc, EXECUTION_FAMILY_PENALTY, "generic", VeyrandNpcRelationship.RelationshipChangeReason.None);
        }
        else
        {
            DamageRelationshipWithEveryoneInKingdom(ruler, EXECUTION_REL_PENALTY, "generic", VeyrandNpcRelationship.RelationshipChangeReason.None);
        }

        ruler.OnExecutedAnotherNpc(targetNpc);
        if (ruler.IsPlayer)
        {
            UnlockAchievement(ExecutionerAchievementId);
        }

        AddRulerChronicle(Chronicle.ChronicleType.LordExecuted, ruler, targetNpc, null);
        return true;
    }

    private static bool IsMournedByFamilyOnly(VeyrandNpc npc) =>
        npc.GetHighestJob()?.Type is null or VeyrandNpcJob.JobType.None or VeyrandNpcJob.JobType.Courtisan;

    public void DamageRelationshipWithEveryoneInKingdom(
        VeyrandNpc targetNpc, int bonus, string debugSource, VeyrandNpcRelationship.RelationshipChangeReason changeReason)
    {
        foreach (var npc in VeyrandCharacterEngine.Instance.GetNpcsOfAgeInKingdom(targetNpc.CurrentKingdomId).Where(npc => npc.Id != targetNpc.Id))
        {
            VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(npc, targetNpc, true, bonus, true, debugSource, changeReason);
        }
    }

    /// <summary>Whoever asks for it pays <see cref="PRICE_OF_CHAOS"/> first.</summary>
    public void SpreadChaosInKingdom(VeyrandWorld world, VeyrandNpc originNpc, VeyrandKingdom kingdom)
    {
        var province = world.GetProvincesInKingdom(kingdom).Sample();
        if (province == null)
        {
            return;
        }

        province.ListCounties.ForEach(county => county.ChangeOpinion(-RandomExtension.NextInt(5, 30), false));
        if (originNpc.IsPlayer)
        {
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.SpreadingChaos, new Dictionary<string, object> { ["province"] = province });
            return;
        }

        ChroniclerEngine.GetInstance().AddChronicle(Chronicle.ChronicleType.SpreadingChaos, null, kingdom.Id, text => text
            .ReplaceName("PROVINCE", province.Name)
            .ReplaceName("ORIGIN", originNpc.GetDisplayName(false, false, false))
            .ReplaceName("OKINGDOM", world.GetKingdomById(originNpc.CurrentKingdomId)?.Name ?? ""));
    }

    public void StartVisitInProvince(VeyrandWorld world, VeyrandNpc npc, VeyrandKingdom kingdom, VeyrandProvince province) =>
        ScheduleVisits(npc, kingdom, province, 12);

    public void StartVisitInForeignKingdom(VeyrandWorld world, VeyrandNpc npc, VeyrandKingdom kingdom) =>
        ScheduleVisits(npc, kingdom, world.GetProvincesInKingdom(kingdom).Sample(), 8);

    private void ScheduleVisits(VeyrandNpc visitor, VeyrandKingdom kingdom, VeyrandProvince province, int minAge)
    {
        var delay = RandomExtension.NextInt(3, 5);
        foreach (var county in province?.ListCounties ?? [])
        {
            var lord = VeyrandCharacterEngine.Instance.GetCountyRuler(kingdom.Id, county, true, true);
            if (lord == null || lord.Age < minAge || lord.Id == visitor.Id)
            {
                continue;
            }

            TriggerEvent(
                VeyrandTriggerEvent.TriggerEvent.ActivityDiplomaticVisit,
                new Dictionary<string, object> { ["target"] = lord, ["province"] = province, ["county"] = county },
                delay);
            delay += RandomExtension.NextInt(15, 30);
        }

        TriggerEvent(VeyrandTriggerEvent.TriggerEvent.ActivityDiplomaticVisitEnd, new Dictionary<string, object>(), delay + RandomExtension.NextInt(5, 15));
    }

    /// <summary>Nobody goes on serving a lord who has lost his land.</summary>
    private static void PassSubjectsOn(VeyrandNpc formerLord, VeyrandNpc newLord, Predicate<VeyrandNpc> isFollowing)
    {
        foreach (var subject in VeyrandCharacterEngine.Instance.GetListDirectSubjects(formerLord).FindAll(isFollowing).Where(npc => npc.Id != newLord.Id))
        {
            VeyrandCharacterEngine.Instance.ChangeRulerForFamily(subject, newLord, false);
        }
    }

    private static void ChangeOpinionOfVictim(VeyrandNpc ruler, VeyrandNpc target, int change) =>
        VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
            ruler, target, true, change, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.None);

    private static void AddRulerChronicle(Chronicle.ChronicleType type, VeyrandNpc ruler, VeyrandNpc target, VeyrandKingdom newKingdom) =>
        ChroniclerEngine.GetInstance().AddChronicle(type, target, ruler.CurrentKingdomId, text => text
            .ReplaceName("RULER", ruler.GetDisplayName(true, false, false))
            .ReplaceName("TARGET", target.GetDisplayName(true, false, false))
            .ReplaceName("TKINGDOM", newKingdom?.Name ?? ""));
}
