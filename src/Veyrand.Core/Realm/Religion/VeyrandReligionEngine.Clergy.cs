using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

public partial class VeyrandReligionEngine
{
    /// <summary>The great leader of the religion; where there is none, a new one can be found.</summary>
    public VeyrandReligiousLeaderNpc GetReligiousLeader(VeyrandReligionMetadata religionMetadata, bool canCreate, VeyrandNpc playerNpc)
    {
        if (religionMetadata is not { HasGreatLeader: true })
        {
            return null;
        }

        var leader = religionData.GetReligiousLeader(religionMetadata.Id);
        if (leader != null || !canCreate)
        {
            return leader;
        }

        var council = playerNpc?.CurrentReligionId == religionMetadata.Id ? playerNpc.GetAdvisorsCouncil() : null;
        var advisor = council?.GetAdvisorForType(VeyrandAdvisorsCouncil.AdvisorType.Religious);
        var isAdvisor = advisor?.CurrentReligionId == religionMetadata.Id
            && RandomExtension.RollD100() <= ReligionMetadatas.ProbabilityForAdvisorToBecomeReligiousLeader;
        leader = isAdvisor ? CreateLeaderFromAdvisor(advisor) : CreateLeader(religionMetadata);
        leader.AddCourtisanJob();
        leader.IsReligiousNpc = true;
        leader.ConvertToReligion(religionMetadata.Id);
        religionData.AddReligiousLeader(religionMetadata.Id, leader);
        if (isAdvisor)
        {
            council.RemoveAdvisor(VeyrandAdvisorsCouncil.AdvisorType.Religious);
            var parameters = new Dictionary<string, object> { ["{TARGET}"] = leader, ["{RELIGION}"] = religionMetadata };
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.ReligiousAdvisorBecomesReligiousLeader, parameters, 0);
            Characters.LeaveRealm(advisor);
        }

        return leader;
    }

    /// <summary>The church may hear of a plot against the player's religious advisor.</summary>
    public void OnPlotAgainstPriest(VeyrandWorld world, VeyrandNpc playerNpc, VeyrandNpc target)
    {
        var advisorId = playerNpc.GetAdvisorsCouncil()?.ReligiousAdvisorId;
        var religion = ReligionMetadatas.GetReligionById(world.GetKingdomById(playerNpc.CurrentKingdomId)?.MainReligionId);
        if (string.IsNullOrEmpty(advisorId)
            || target.Id != advisorId
            || religion == null
            || RandomExtension.RollD100() >= ReligionMetadatas.ProbabilityToDetectPlots)
        {
            return;
        }

        var parameters = new Dictionary<string, object> { ["target2"] = target, ["{RELIGION}"] = religion };
        if (religion.HasGreatLeader)
        {
            // The victim can't become the head of the faith just now, and hear of the plot against himself.
            parameters["{TARGET}"] = GetReligiousLeader(religion, canCreate: true, playerNpc: null);
        }
        else
        {
            parameters[VeyrandTriggerEvent.CONST_KEY_CASE] = VeyrandTriggerEvent.EventCase.FaithWithoutHead;
        }

        TriggerEvent(VeyrandTriggerEvent.TriggerEvent.ReligiousPlotDetected, parameters, RandomExtension.NextInt(7, 10));
    }

    private static VeyrandReligiousLeaderNpc CreateLeaderFromAdvisor(VeyrandNpc advisor)
    {
        var leader = new VeyrandReligiousLeaderNpc();
        leader.Init(advisor.CharacterCulture, false, false);
        leader.Gender = advisor.Gender;
        leader.FirstName = advisor.FirstName;
        leader.Name = advisor.Name;
        leader.Age = advisor.Age;
        leader.Avatar = advisor.Avatar;
        leader.Race = advisor.Race ?? leader.Race;
        leader.CalculateHealthAtCreation();
        return leader;
    }

    private static VeyrandReligiousLeaderNpc CreateLeader(VeyrandReligionMetadata religion)
    {
        var leader = new VeyrandReligiousLeaderNpc();
        InitClergy(leader, religion, 50, 70, true);
        return leader;
    }

    private static void InitClergy(VeyrandNpc npc, VeyrandReligionMetadata religion, int minAge, int maxAge, bool mustTakeClergyName)
    {
        npc.Gender = religion.AllowsFemalePriests && RandomExtension.GetRandomBool() ? Npc.GENDER_FEMALE : Npc.GENDER_MALE;
        npc.Init(religion.ReligionLeaderNameCulture, true, false);
        if (npc.IsMale() && religion.ListReligionLeaderPossibleFirstNames.Count > 0 && (mustTakeClergyName || RandomExtension.GetRandomBool()))
        {
            npc.SetFirstName(religion.ListReligionLeaderPossibleFirstNames.Sample());
        }

        npc.Age = RandomExtension.NextInt(minAge, maxAge);
        npc.CalculateHealthAtCreation();
        var avatar = string.IsNullOrEmpty(religion.AvatarMalePrefix) ? "" : religion.GetRandomAvatar(npc.IsFemale());
        if (avatar != "")
        {
            npc.Avatar = avatar;
        }
    }

    private void AgeReligiousLeaders(int currentDay)
    {
        foreach (var leader in religionData.GetReligiousLeaders())
        {
            leader.AdvanceToNextDay(currentDay, null);
            if (!leader.IsDying)
            {
                continue;
            }

            leader.DieForReal(currentDay);
            religionData.RemoveReligiousLeader(leader);
            Characters.CleanNpcRelationships(leader);
            var name = leader.GetDisplayName(ReligionMetadatas.GetReligionById(leader.ReligionId));
            ChroniclerEngine.GetInstance().AddChronicle(Chronicle.ChronicleType.ReligiousLeaderDeath, null, null, text => text.ReplaceName("{TARGET}", name));
        }
    }

    private void GivePlayerReligiousAdvisorIfNeeded(VeyrandWorld world, VeyrandNpc playerNpc)
    {
        if (!IsRulingKing(playerNpc))
        {
            return;
        }

        var kingdom = world.GetKingdomById(playerNpc.CurrentKingdomId);
        var religion = ReligionMetadatas.GetReligionById(kingdom?.MainReligionId);
        var council = playerNpc.GetAdvisorsCouncil();
        if (council != null && string.IsNullOrEmpty(council.ReligiousAdvisorId) && religion is { CanRulerNamePriests: false, HasGreatLeader: true })
        {
            var advisor = GenerateReligiousAdvisor(religion, kingdom, playerNpc);
            council.SetNewAdvisor(kingdom, playerNpc, advisor, VeyrandAdvisorsCouncil.AdvisorType.Religious);
        }
    }

    private VeyrandNpc GenerateReligiousAdvisor(VeyrandReligionMetadata religion, VeyrandKingdom kingdom, VeyrandNpc ruler)
    {
        var advisor = new VeyrandNpc();
        InitClergy(advisor, religion, 40, 70, false);
        advisor.IsReligiousNpc = true;
        advisor.ConvertToReligion(religion.Id);
        Characters.AddNewNpc(advisor);
        advisor.ChangeCurrentKingdom(kingdom, false);
        advisor.SetNewRuler(ruler.Id);
        advisor.AddCourtisanJob();
        if (ruler.IsPlayer)
        {
            var leader = GetReligiousLeader(religion, true, ruler);
            RenameNamesake(advisor, religion, leader, ruler);
            TellPlayerOfAdvisor(religion, kingdom, advisor, leader);
        }

        return advisor;
    }

    /// <summary>"Pope Felix has sent Felix" reads like a slip.</summary>
    private static void RenameNamesake(VeyrandNpc advisor, VeyrandReligionMetadata religion, params VeyrandNpc[] others)
    {
        if (advisor.IsMale() && others.Any(other => other?.FirstName == advisor.FirstName))
        {
            var name = religion.ListReligionLeaderPossibleFirstNames.FindAll(free => !others.Any(other => Glossary.IsName(free, other?.FirstName))).Sample();
            advisor.SetFirstName(name ?? advisor.FirstName);
        }
    }

    private void TellPlayerOfAdvisor(VeyrandReligionMetadata religion, VeyrandKingdom kingdom, VeyrandNpc advisor, VeyrandReligiousLeaderNpc leader)
    {
        var parameters = new Dictionary<string, object> { ["target2"] = advisor, ["{TARGET}"] = leader, ["{RELIGION}"] = religion };
        TriggerEvent(VeyrandTriggerEvent.TriggerEvent.ReligiousAdvisorChosen, parameters, 0);
        ChroniclerEngine.GetInstance().AddChronicle(Chronicle.ChronicleType.ReligiousAdvisorChosen, advisor, kingdom.Id, text => text
            .ReplaceName("{TARGET2}", advisor.FirstName)
            .ReplaceName("{TARGET}", leader.GetDisplayName(religion))
            .ReplaceOffice("{RELIGIOUSKING}", religion.KingJobNameText?.GetText())
            .ReplaceName("TKINGDOM", kingdom.Name));
    }

    private void LetReligiousLeaderAskFavor(VeyrandWorld world, VeyrandNpc playerNpc)
    {
        if (!IsRulingKing(playerNpc))
        {
            return;
        }

        var kingdom = world.GetKingdomById(playerNpc.CurrentKingdomId);
        var religion = ReligionMetadatas.GetReligionById(kingdom?.MainReligionId);
        var leader = religion == null ? null : GetReligiousLeader(religion, true, playerNpc);
        if (leader is { IsDead: false } && RandomExtension.RollD100() <= ReligionMetadatas.ProbabilityForLeaderToAskPlayerFavor)
        {
            var parameters = new Dictionary<string, object> { ["{TARGET}"] = leader, ["TKINGDOM"] = kingdom, ["{RELIGION}"] = religion };
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.ReligiousLeaderAskFavor, parameters, 0);
        }
    }
}
