using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

public partial class VeyrandReligionEngine
{
    private const int DayOfReligiousYear = 180;
    private const int DaysBetweenAdvisorChecks = 30;
    private const int PointsOfConvertedProvince = 50;

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    public void OnDayPassed(VeyrandWorld world, int currentDay, int dayOfYear)
    {
        if (!IsReligionEnabled())
        {
            return;
        }

        var playerNpc = Characters.GetPlayerNpc(true);
        if (dayOfYear == DayOfReligiousYear)
        {
            OnNewReligiousYear(world, playerNpc);
            OnSendPotentialReligiousRiot(world, playerNpc);
        }

        AgeReligiousLeaders(currentDay);
        if (dayOfYear % DaysBetweenAdvisorChecks == 0)
        {
            GivePlayerReligiousAdvisorIfNeeded(world, playerNpc);
        }

        if (dayOfYear == ReligionMetadatas.ReligiousLeaderFavorDay)
        {
            LetReligiousLeaderAskFavor(world, playerNpc);
        }
    }

    private static bool IsRulingKing(VeyrandNpc npc) => npc is { IsDead: false } && npc.GetHighestJob() is { Type: VeyrandNpcJob.JobType.King, IsRuling: true };

    private void OnNewReligiousYear(VeyrandWorld world, VeyrandNpc playerNpc)
    {
        var convertedProvinces = new Dictionary<string, int>();
        var religiousDukes = GetReligiousDukes();
        foreach (var province in world.GetAllProvinces())
        {
            PassYearInProvince(world, province, religiousDukes.GetValueOrDefault(province.MapProvinceId), convertedProvinces);
        }

        foreach (var kingdom in world.GetListCurrentKingdoms())
        {
            PassYearInKingdom(world, kingdom, convertedProvinces.GetValueOrDefault(kingdom.Id), playerNpc);
        }
    }

    private static Dictionary<int, VeyrandNpc> GetReligiousDukes()
    {
        var dukes = new Dictionary<int, VeyrandNpc>();
        foreach (var npc in Characters.GetNpcs())
        {
            if (!npc.IsDead && npc.IsOfAge && npc.IsOverallReligious && npc.CanRule() &&
                npc.GetHighestJob() is { Type: VeyrandNpcJob.JobType.Duke, IsRuling: true })
            {
                foreach (var job in npc.GetListRulingJobs())
                {
                    dukes.TryAdd(job.ProvinceId, npc);
                }
            }
        }

        return dukes;
    }

    private void PassYearInProvince(VeyrandWorld world, VeyrandProvince province, VeyrandNpc religiousDuke, Dictionary<string, int> convertedProvinces)
    {
        var data = GetReligionDataForProvince(province.Id);
        var main = data?.GetMainReligionProvinceShare();
        var religion = ReligionMetadatas.GetReligionById(main?.ReligionMetadataId);
        if (religion == null)
        {
            return;
        }

        if (religiousDuke != null)
        {
            data.AddAdoptionPoints(religiousDuke.CurrentReligionId, religiousDuke.AttributeLearning);
        }

        if (main.AdoptionPoints < religion.ThresholdToAutoSpread)
        {
            data.RemoveAdoptionPoints(religion.Id, religion.YearlyAutoDecreasePercent);
        }
        else
        {
            data.AddAdoptionPoints(religion.Id, religion.AutoSpreadGrowthRatePercent);
        }

        var kingdom = world.GetKingdomById(province.AttachedKingdomId);
        if (religion.AdoptionPointsPerTempleLevel > 0 && kingdom?.MainReligionId == religion.Id)
        {
            data.AddAdoptionPoints(religion.Id, (int)(religion.AdoptionPointsPerTempleLevel * province.GetTotalTempleLevels()));
        }

        if (main.AdoptionPoints <= PointsOfConvertedProvince || kingdom == null)
        {
            return;
        }

        if (kingdom.MainReligionId == religion.Id)
        {
            convertedProvinces[kingdom.Id] = convertedProvinces.GetValueOrDefault(kingdom.Id) + 1;
        }
        else
        {
            foreach (var county in province.ListCounties)
            {
                county.ChangeOpinion(-RandomExtension.NextInt(5, 15), false);
            }

            if (kingdom.HasReligion())
            {
                data.AddAdoptionPoints(kingdom.MainReligionId, province.ListCounties.Count);
            }
        }
    }

    private void PassYearInKingdom(VeyrandWorld world, VeyrandKingdom kingdom, int convertedProvinces, VeyrandNpc playerNpc)
    {
        var king = Characters.GetKingdomKing(kingdom.Id);
        if (!kingdom.HasReligion())
        {
            if (king is { IsPlayer: false } && RandomExtension.RollD100() <= ReligionMetadatas.ProbabilityForPaganRulerToConvert)
            {
                var adopted = GetListReligionsActiveInWorld(world).Sample();
                if (adopted != null)
                {
                    KingdomChangesReligion(adopted, kingdom, king);
                }
            }

            return;
        }

        if (king is { IsDead: false })
        {
            king.AddSacredPoints((convertedProvinces * ReligionMetadatas.SacredPointsPerOccupiedLevel) + GetYearlySacredPoints(kingdom, king));
        }

        var religion = ReligionMetadatas.GetReligionById(kingdom.MainReligionId);
        if (IsRulingKing(playerNpc) && playerNpc.CurrentKingdomId == kingdom.Id)
        {
            AskPlayerForYearlyInfluence(world, kingdom, religion, playerNpc);
        }
        else if (RandomExtension.GetRandomBool())
        {
            KingdomSpreadsMainReligion(world, kingdom, RandomExtension.GetRandomBool(), false);
        }
        else
        {
            KingdomSpreadsMainReligionElsewhere(world, kingdom, RandomExtension.GetRandomBool(), playerNpc, null);
        }

        NobleMightConvertToReligion(kingdom, religion);
    }

    private static int GetYearlySacredPoints(VeyrandKingdom kingdom, VeyrandNpc king)
    {
        var technologies = kingdom.GetTechnologies();
        var points = 1;
        if (VeyrandTechEngine.Instance.HasUnlockedTechnologyWithSubtype(technologies, VeyrandTechnology.TechnologySubtype.LearningSacredPointsUncommon))
        {
            points++;
            if (VeyrandTechEngine.Instance.HasUnlockedTechnologyWithSubtype(technologies, VeyrandTechnology.TechnologySubtype.LearningSacredPointsEpic))
            {
                points++;
            }
        }

        var hasSkill = king.IsPlayer
            && VeyrandDynastySkillsEngine.Instance.GetBonusFromSkill(king, VeyrandDynastySkill.DynastySkillSubtype.LearningSacredCur) > 0;
        return hasSkill ? points + 1 : points;
    }

    private void AskPlayerForYearlyInfluence(VeyrandWorld world, VeyrandKingdom kingdom, VeyrandReligionMetadata religion, VeyrandNpc playerNpc)
    {
        var advisor = playerNpc.GetAdvisorsCouncil()?.GetAdvisorForType(VeyrandAdvisorsCouncil.AdvisorType.Religious);
        var target = GetRandomKingdomForForeignSpread(world, kingdom);
        if (religion == null || advisor == null || target == null)
        {
            return;
        }

        var parameters = new Dictionary<string, object>
        {
            ["{KINGDOM2}"] = target,
            ["TKINGDOM"] = kingdom,
            ["{TARGET2}"] = playerNpc,
            ["{TARGET}"] = advisor,
            ["{RELIGION}"] = religion,
            ["province"] = world.GetProvincesInKingdom(kingdom).Sample(),
        };
        TriggerEvent(VeyrandTriggerEvent.TriggerEvent.ReligionAnnualInfluence, parameters, 0);
    }

    /// <summary>A province of another faith than the player's realm may rise against its duke.</summary>
    private void OnSendPotentialReligiousRiot(VeyrandWorld world, VeyrandNpc playerNpc)
    {
        try
        {
            var kingdom = world.GetKingdomById(playerNpc?.CurrentKingdomId);
            if (RandomExtension.GetRandomBool()
                || kingdom == null
                || !kingdom.HasReligion()
                || !playerNpc.HasReligion
                || playerNpc.GetHighestJob()?.Type != VeyrandNpcJob.JobType.King)
            {
                return;
            }

            var province = world.GetProvincesInKingdom(kingdom).FindAll(province => IsOfOtherFaith(province, kingdom)).Sample();
            if (province == null)
            {
                return;
            }

            var religion = ReligionMetadatas.GetReligionById(GetReligionDataForProvince(province.Id).GetMainReligionProvinceShare().ReligionMetadataId);
            var duke = Characters.GetProvinceRuler(province.MapProvinceId);
            if (religion == null || duke is not { IsFree: true, IsPlayer: false } || duke.CurrentReligionId != kingdom.MainReligionId)
            {
                return;
            }

            var parameters = new Dictionary<string, object>
            {
                ["county"] = province.ListCounties.Sample(),
                ["province"] = province,
                ["{TARGET}"] = duke,
                ["{RELIGION2}"] = religion.GetName(),
                ["{RELIGION}"] = religion,
            };
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.DukeWithDifferentReligionUnrest, parameters, RandomExtension.NextInt(15, 60));
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
        }

        bool IsOfOtherFaith(VeyrandProvince province, VeyrandKingdom kingdom)
        {
            var main = GetReligionDataForProvince(province.Id)?.GetMainReligionProvinceShare();
            return main != null && main.ReligionMetadataId != kingdom.MainReligionId;
        }
    }
}
