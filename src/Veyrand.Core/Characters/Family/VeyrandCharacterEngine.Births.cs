using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Online;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

public partial class VeyrandCharacterEngine
{
    private const int MaxChildrenOfPlayer = 6;
    private const int MaxChildrenOfOthers = 5;

    /// <summary>A married couple tries for a child: once a week, or whenever the try is an active one.</summary>
    public void NpcTriesToHaveChild(VeyrandNpc npc, int currentDay, bool isActiveTry)
    {
        var spouse = GetNpcById(npc.SpouseId);
        if (spouse == null)
        {
            if (npc.Ambition == VeyrandNpc.NpcAmbition.HaveAChild)
            {
                npc.ForceAmbition(VeyrandNpc.NpcAmbition.FindLove);
            }

            return;
        }

        if (spouse.IsExpectingChild || currentDay % 7 != 0 && !isActiveTry || !npc.IsFree || !spouse.IsFree)
        {
            return;
        }

        if (npc.CanLove(spouse) && (spouse.IsMale() || spouse.CanConceiveChild()))
        {
            var maxChildren = npc.IsPlayer ? MaxChildrenOfPlayer : MaxChildrenOfOthers;
            if (npc.ChildrenCount < maxChildren && spouse.ChildrenCount < maxChildren)
            {
                var chance = GetChanceOfConception(npc, isActiveTry);
                if (chance >= 1 && RandomExtension.RollD100() <= chance)
                {
                    Conceive(spouse.IsFemale() ? spouse : npc, spouse.IsFemale() ? npc : spouse);
                }

                return;
            }

            if (npc.ChildrenCount < MaxChildrenOfPlayer)
            {
                return;
            }
        }

        if (npc.Ambition == VeyrandNpc.NpcAmbition.HaveAChild)
        {
            npc.GenerateAmbition();
        }
    }

    public void DeliverChild(VeyrandNpc mother, VeyrandWorld world)
    {
        var player = GetPlayerNpc(true);
        var father = GetNpcById(mother.FutureChildFatherId);
        var kingdom = world.GetKingdomById((father is { IsDead: false } ? father : mother).CurrentKingdomId);
        var mothersJob = mother.GetHighestJob();
        var child = VeyrandKingdomGenerator.GenerateChild(
            father,
            mother,
            kingdom,
            mothersJob?.ProvinceId ?? -1,
            mothersJob?.CountyId,
            DataContainer.Instance.ProceduralTextEngine.ProceduralTextMetadata,
            DrawGenderOfChild(father));
        child.BeBorn(world.CurrenDayIndex);
        child.CalculateHealthAtCreation();
        GiveBirthRights(child, mother, father);
        mother.EndPregancy();
        foreach (var parent in new[] { mother, father })
        {
            if (parent is { Ambition: VeyrandNpc.NpcAmbition.HaveAChild })
            {
                parent.GenerateAmbition();
            }
        }

        if (mother.IsPlayer || father is { IsPlayer: true })
        {
            WelcomePlayersChild(child, mother, father);
        }
        else if (IsBirthWorthChronicle(mother, father, player))
        {
            WriteBirthChronicle(child, mother, father);
        }
    }

    public void OnNpcChildBirthday(VeyrandNpc childNpc, VeyrandNpc playerNpc)
    {
        if (childNpc.Age == 8)
        {
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.ChildReachesAgeEight, TargetParameter(childNpc), 0);
        }
        else if (childNpc.Age == 12)
        {
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.ChildReachesAgeTwelve, TargetParameter(childNpc), 0);
        }
    }

    private int GetChanceOfConception(VeyrandNpc npc, bool isActiveTry)
    {
        var isOverPopulated = IsOverPopulated();
        var chance = npc.ChildrenCount switch
        {
            0 => 10,
            1 when !isOverPopulated => 7,
            _ => 3,
        };
        if (isActiveTry)
        {
            chance += 3;
        }

        if (npc.IsPlayer)
        {
            chance += VeyrandDynastySkillsEngine.Instance.GetBonusFromSkill(npc, VeyrandDynastySkill.DynastySkillSubtype.DiplomacyHaveChild);
            return chance / 2 + 1;
        }

        if (npc.GetHighestJob()?.Type == VeyrandNpcJob.JobType.Courtisan)
        {
            chance = ShouldReducePopulation() ? 0 : chance / 2;
        }

        return isOverPopulated ? chance / 2 : chance;
    }

    private void Conceive(VeyrandNpc mother, VeyrandNpc father)
    {
        if (mother.IsExpectingChild || !mother.CanConceiveChild())
        {
            return;
        }

        mother.OnChildConceived(father);
        if (mother.IsPlayer || father.IsPlayer)
        {
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.ChildConceived, TargetParameter(mother), 0);
            ChallengesEngine.GetInstance().AccomplishVictoriaChallenge(ChallengeModel.VictoriaSubType.CHILD, true);
        }
    }

    /// <summary>A great lord with three daughters mostly gets a son at last.</summary>
    private int DrawGenderOfChild(VeyrandNpc father)
    {
        var isBoy = Npc.GetRandomGender();
        if (!isBoy
            && father is { ChildrenCount: 3 }
            && RandomExtension.RollD100() <= 74
            && father.GetHighestJob()?.Type is VeyrandNpcJob.JobType.Duke or VeyrandNpcJob.JobType.King)
        {
            isBoy = GetListNpcChildren(father).TrueForAll(sibling => sibling.IsFemale());
        }

        return isBoy ? Npc.GENDER_MALE : Npc.GENDER_FEMALE;
    }

    private static void GiveBirthRights(VeyrandNpc child, VeyrandNpc mother, VeyrandNpc father)
    {
        if (father == null)
        {
            child.SetNewRuler(mother.RulerId);
            return;
        }

        child.ClearJobs(father.IsDead);
        foreach (var job in father.ListJobs)
        {
            if (job.KingdomId == child.CurrentKingdomId)
            {
                child.StartJob(job.CopyForChild(false));
            }
        }

        if (child.ListJobs.Count == 0)
        {
            child.AddCourtisanJob();
        }

        child.GenerateAttributesFromParents(mother, father);
        if (father.IsDead)
        {
            child.SetNewRuler(mother.RulerId);
        }
    }

    private void WelcomePlayersChild(VeyrandNpc child, VeyrandNpc mother, VeyrandNpc father)
    {
        var parent = mother.IsPlayer ? mother : father;
        TriggerEvent(VeyrandTriggerEvent.TriggerEvent.ChildBorn, new Dictionary<string, object> { ["child"] = child }, 0);
        if (parent.ChildrenCount > 4)
        {
            UnlockAchievement("1168DBE");
        }

        LiveOpsManager.Instance.OnEventTaskDone(LiveOpsManager.EventTaskTypes.ChildrenBorn, child.Id);
        var chronicle = WriteBirthChronicle(child, mother, father);
        if (chronicle != null && RandomExtension.RollD100() <= 9)
        {
            ChroniclerEngine.GetInstance().SendChronicleForAiEventReaction(chronicle, parent, null);
        }

        ChroniclerEngine.GetInstance().AddPlayerSouvenir(parent, VeyrandSouvenir.VeyrandSouvenirType.ChildBorn, child);
        if (child.GetTotalAttributes() >= 20)
        {
            UnlockAchievement("2C43CC3");
        }
    }

    private static bool IsBirthWorthChronicle(VeyrandNpc mother, VeyrandNpc father, VeyrandNpc player)
    {
        if (!(mother.GetHighestJob()?.Type > VeyrandNpcJob.JobType.Count) && !(father?.GetHighestJob()?.Type > VeyrandNpcJob.JobType.Count))
        {
            return false;
        }

        return mother.IsRuling()
            || father != null && father.IsRuling()
            || player != null
                && mother.CurrentKingdomId == player.CurrentKingdomId
                && (player.IsRelatedWithNpc(mother, false, false) || father != null && player.IsRelatedWithNpc(father, false, false));
    }

    private static Chronicle WriteBirthChronicle(VeyrandNpc child, VeyrandNpc mother, VeyrandNpc father)
    {
        var type = father is { IsDead: true } ? Chronicle.ChronicleType.ChildBornAfterFathersDeath : Chronicle.ChronicleType.ChildBorn;
        return AddChronicle(type, child, mother.CurrentKingdomId, text => text
            .Replace("{FATHER}", father?.GetDisplayName(true) ?? "")
            .Replace("{MOTHER}", mother.GetDisplayName(true))
            .Replace("{CHILD}", child.GetDisplayName(true)));
    }
}
