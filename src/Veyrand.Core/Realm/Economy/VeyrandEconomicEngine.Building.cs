using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

public partial class VeyrandEconomicEngine
{
    private const int GoldToThinkOfMonuments = 999;
    private const int MinGoldForMonuments = 201;
    private const int PriceWorthGivingUp = 251;

    /// <summary>Builds the next level if the lord can pay it; otherwise he may settle for something else, or for battlements while he waits.</summary>
    public void BuildUpgradeInCountyIfPossible(
        VeyrandNpc npc,
        VeyrandKingdom kingdom,
        VeyrandProvince province,
        VeyrandCounty county,
        VeyrandBuilderMetadatas.ConstructionType constructionType,
        bool shouldGenerateNewAmbition,
        bool canConsiderAlternativeBuildings)
    {
        var builder = VeyrandBuilderEngine.Instance;
        if (county.IsBuilding)
        {
            BuildBattlementsIfWorried(npc, county);
            return;
        }

        var price = builder.GetCostOfCountyBuilding(kingdom, npc, county.GetAttributeLevel(constructionType));
        if (npc.Gold < price && canConsiderAlternativeBuildings)
        {
            var alternative = (VeyrandBuilderMetadatas.ConstructionType)RandomExtension.NextInt(
                (int)VeyrandBuilderMetadatas.ConstructionType.Economy, (int)VeyrandBuilderMetadatas.ConstructionType.GuildHall);
            if (alternative != constructionType && alternative != VeyrandBuilderMetadatas.ConstructionType.Defense)
            {
                constructionType = alternative;
                price = builder.GetCostOfCountyBuilding(kingdom, npc, county.GetAttributeLevel(constructionType));
                if (npc.Gold < price && builder.AiNpcTriesToUpgradeCounty(npc, county) && shouldGenerateNewAmbition)
                {
                    npc.GenerateAmbition();
                }
            }
        }

        var hasDecided = npc.Gold >= price
            ? builder.CanBuildCountyBuilding(npc, county, constructionType) && builder.BuildCountyBuilding(npc, kingdom, province, county, constructionType)
            : price >= PriceWorthGivingUp && price / 4 > npc.Gold;
        if (hasDecided && shouldGenerateNewAmbition)
        {
            npc.GenerateAmbition();
        }
    }

    public void BuildMonumentInCountyIfPossible(
        VeyrandNpc npc, VeyrandKingdom kingdom, VeyrandProvince province, VeyrandCounty county, bool generateNewAmbition)
    {
        var monuments = VeyrandMonumentsEngine.Instance;
        if (county.IsBuildingMonument()
            || npc.Gold < MinGoldForMonuments
            || !monuments.AreMonumentsKnownIn(kingdom))
        {
            return;
        }

        if (!kingdom.AllowsMonumentsOf(npc) || !monuments.CanBuildMonumentInKingdom(kingdom))
        {
            if (generateNewAmbition)
            {
                npc.GenerateAmbition();
            }

            return;
        }

        var started = county.GetListMonuments().Count > 0 ? ContinueMonument(npc, county) : StartMonument(npc, kingdom, county);
        if (started != null)
        {
            Logger.Log("Monument - " + npc.FirstName + started + " in " + county.Name);
            if (generateNewAmbition)
            {
                npc.GenerateAmbition();
            }
        }
    }

    private static string ContinueMonument(VeyrandNpc npc, VeyrandCounty county)
    {
        var monuments = VeyrandMonumentsEngine.Instance;
        var monument = monuments.GetMonumentBeingBuiltInCounty(county);
        var metadata = monuments.MonumentMetadatas.GetMonumentMetadataById(monument?.MetadataId);
        return metadata != null
            && npc.Gold > metadata.PricesPerStep.ElementAtOrDefault(monument.CurrentStep)
            && monuments.StartMonumentNextStep(npc, metadata, monument)
            ? " building new step of " + metadata.GetName()
            : null;
    }

    private static string StartMonument(VeyrandNpc npc, VeyrandKingdom kingdom, VeyrandCounty county)
    {
        var monuments = VeyrandMonumentsEngine.Instance;
        var metadata = monuments.GetListAvailableMonuments(kingdom, county, true).Sample();
        return metadata != null && monuments.StartNewMonumentConstruction(npc, metadata, kingdom, county, null) ? " building " + metadata.GetName() : null;
    }

    private static void BuildBattlementsIfWorried(VeyrandNpc npc, VeyrandCounty county)
    {
        var price = VeyrandBuilderEngine.Instance.VeyrandBuilderMetadatas.TemporaryDefenseBattlementsCost;
        if (npc.GetHighestJob()?.Type == VeyrandNpcJob.JobType.Count
            && npc.AggressivenessFactor > 75
            && RandomExtension.RollD100() <= 9
            && county.CanBuildTemporaryDefenseBattlement()
            && npc.Gold >= price)
        {
            county.BuildTemporaryDefenseBattlements();
            npc.ChangeGold(-price, "battlements");
        }
    }

    private static VeyrandBuilderMetadatas.ConstructionType PickBuilding(VeyrandNpc npc)
    {
        if (RandomExtension.RollD100() < npc.AggressivenessFactor / 2)
        {
            return VeyrandBuilderMetadatas.ConstructionType.Army;
        }

        if (RandomExtension.RollD100() < (2 * npc.AttributeLearning) + 2)
        {
            return VeyrandBuilderMetadatas.ConstructionType.Learning;
        }

        return RandomExtension.RollD100() < npc.AttributeIntrigue + 1
            ? VeyrandBuilderMetadatas.ConstructionType.GuildHall
            : VeyrandBuilderMetadatas.ConstructionType.Economy;
    }

    private void NpcBuildsEconomy(VeyrandWorld world, VeyrandNpc npc, VeyrandNpcJob job)
    {
        var kingdom = world.GetKingdomById(job.KingdomId);
        if (job.ProvinceId < 1 && (kingdom == null || kingdom.IsKingdomDead))
        {
            npc.RemoveJob(job);
            return;
        }

        var province = job.ProvinceId >= 1 ? world.GetProvinceById(job.ProvinceId) : world.GetProvincesInKingdom(kingdom).Sample();
        if (province == null || kingdom == null)
        {
            Logger.LogWarning("Province is null for {0} and job {1}".Format(npc.FirstName, job.ProvinceId));
            return;
        }

        var constructionType = PickBuilding(npc);
        VeyrandCounty county;
        if (job.Type == VeyrandNpcJob.JobType.Count)
        {
            county = province.GetCountyById(job.CountyId);
            if (county == null)
            {
                Logger.LogWarning("{0} has a job in province {1}/{2} but it's not found!".Format(npc.FirstName, province.Name, job.CountyId));
                return;
            }
        }
        else
        {
            county = province.ListCounties.Sample();
            if (county == null)
            {
                return;
            }

            if (npc.Gold > GoldToThinkOfMonuments && RandomExtension.RollD100() > 79)
            {
                BuildMonumentInCountyIfPossible(npc, kingdom, province, county, true);
                return;
            }
        }

        BuildUpgradeInCountyIfPossible(npc, kingdom, province, county, constructionType, true, true);
    }
}
