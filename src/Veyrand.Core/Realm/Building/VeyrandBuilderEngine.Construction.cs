/*
 * Raises the levels of a county's buildings, starts searches for rare resources and lets lords
 * improve their towns. CanBuildCountyBuilding answers whether the next level is open,
 * GetCostOfCountyBuilding and GetBuildingDuration what it takes, and BuildCountyBuilding starts
 * it, pays and passes the news on to opinion, relationships and chronicle. Technologies act
 * through CountUnlockedInOrder, which turns a kingdom's progress into a number of steps. Prices
 * and factors come from VeyrandBuilderMetadatas, which must be set first, as Init does.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

public partial class VeyrandBuilderEngine
{
    /// <summary>
    /// The order is the rule: the entry at index i opens level i + 2, and a gap closes the levels
    /// after it.
    /// </summary>
    private static readonly VeyrandTechnology.TechnologySubtype[] LevelTechnologies =
    [
        VeyrandTechnology.TechnologySubtype.EconomyBuildingLevel2,
        VeyrandTechnology.TechnologySubtype.EconomyBuildingLevel3,
        VeyrandTechnology.TechnologySubtype.EconomyBuildingLevel4,
        VeyrandTechnology.TechnologySubtype.EconomyBuildingLevel5,
        VeyrandTechnology.TechnologySubtype.EconomyBuildingLevel6,
        VeyrandTechnology.TechnologySubtype.EconomyBuildingLevel7,
    ];

    /// <summary>
    /// Each entry known in this order takes a tenth off the building time, so all four leave six
    /// tenths.
    /// </summary>
    private static readonly VeyrandTechnology.TechnologySubtype[] SpeedTechnologies =
    [
        VeyrandTechnology.TechnologySubtype.EconomyBuildingSpeedCommon,
        VeyrandTechnology.TechnologySubtype.EconomyBuildingSpeedUncommon,
        VeyrandTechnology.TechnologySubtype.EconomyBuildingSpeedRare,
        VeyrandTechnology.TechnologySubtype.EconomyBuildingSpeedEpic,
    ];

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    /// <summary>
    /// Level 1 needs no technology. With none known the maximum is 1, with all six it is 7.
    /// </summary>
    public int GetMaxBuildingLevelForKingdom(VeyrandKingdom kingdom) => 1 + CountUnlockedInOrder(kingdom, LevelTechnologies);

    /// <summary>
    /// The level compared is the next one, so a county at level 3 needs a kingdom maximum of at
    /// least 4. Gold is not looked at here, and an npc whose kingdom isn't found gets false.
    /// </summary>
    public bool CanBuildCountyBuilding(VeyrandNpc npc, VeyrandCounty county, VeyrandBuilderMetadatas.ConstructionType type)
    {
        var kingdom = GetWorld().GetKingdomById(npc.CurrentKingdomId);
        return kingdom != null
            && county.CanUpgradeBuilding(type, VeyrandBuilderMetadatas)
            && county.GetAttributeLevel(type) + 1 <= GetMaxBuildingLevelForKingdom(kingdom);
    }

    /// <summary>Beyond the last price of the table that one stays.</summary>
    public int GetCostOfCountyBuilding(VeyrandKingdom kingdom, VeyrandNpc npc, int currentLevel)
    {
        // The table is indexed by the level the county has now, so entry 0 is the price of the
        // first step.
        var prices = VeyrandBuilderMetadatas.CostCountyUpgrades;
        var discount = VeyrandDynastySkillsEngine.Instance.GetBonusFromSkill(npc, VeyrandDynastySkill.DynastySkillSubtype.EconomyBuildingCost);
        // The skill's discount and then 5 percent per era come off one after the other, and each
        // division drops the fraction. A price of 200 with a discount of 10 in era 2 becomes 200 *
        // 90 / 100 = 180, then 180 * 90 / 100 = 162.
        var price = prices[Math.Clamp(currentLevel, 0, prices.Length - 1)] * (100 - discount) / 100;
        return price * (100 - (5 * kingdom.CurrentEra)) / 100;
    }

    public int GetBuildingDuration(VeyrandKingdom kingdom, int currentLevel)
    {
        // Multiplying before the division keeps the fraction until the end. With 4 weeks per
        // level, current level 2 and two speed technologies it is 4 * 3 * 8 / 10 = 96 / 10, which
        // gives 9 weeks.
        var tenths = 10 - CountUnlockedInOrder(kingdom, SpeedTechnologies);
        return VeyrandBuilderMetadatas.CountyUpgradeDurationPerLevelInWeeks * (currentLevel + 1) * tenths / 10;
    }

    /// <summary>Starts the next level and answers whether it did; nothing is paid when it did not.</summary>
    public bool BuildCountyBuilding(
        VeyrandNpc npc, VeyrandKingdom kingdom, VeyrandProvince province, VeyrandCounty county, VeyrandBuilderMetadatas.ConstructionType type)
    {
        // Read once before the work starts, so that duration, price, legacy and opinion all count
        // from the same level.
        var level = county.GetAttributeLevel(type);
        // StartConstruction changes the county, so it comes last and runs only when the upgrade is
        // possible. The kingdom's maximum level and the builder's gold are not tested here;
        // CanBuildCountyBuilding tests the first.
        if (!county.CanUpgradeBuilding(type, VeyrandBuilderMetadatas)
            || !county.StartConstruction(npc, province, type, GetBuildingDuration(kingdom, level)))
        {
            return false;
        }

        npc.ChangeGold(-GetCostOfCountyBuilding(kingdom, npc, level), "county_building");
        npc.StatsBuildingsBuilt++;
        Characters.ChangeLegacyScore(npc, VeyrandBuilderMetadatas.BuildingLegacyBonus * (level + 1), "building");
        // The counter has already been raised for this building, so the nickname can come with the
        // third one at the earliest.
        if (npc.CanUnlockDukeNickname() && npc.StatsBuildingsBuilt > 2)
        {
            Characters.AddNicknameToNpc(npc, DataContainer.Instance.ProceduralTextEngine.ProceduralTextMetadata.ListNicknameBuilders);
        }

        if (npc.IsPlayer && type == VeyrandBuilderMetadatas.ConstructionType.Learning)
        {
            VeyrandOrdersEngine.Instance.OnPlayerBuiltTemple(npc);
        }

        county.ChangeOpinion(GetOpinionOfBuilding(level), false);
        LetNeighbourReact(npc, province, county);
        AddBuildingChronicle(npc, county, type);
        return true;
    }

    /// <summary>The people's opinion once the next level has begun: they frown at foreign masons first, and then look at the work.</summary>
    public int ForeseeOpinionOfBuilding(
        VeyrandNpc builder, VeyrandProvince province, VeyrandCounty county, VeyrandBuilderMetadatas.ConstructionType type)
    {
        // Uses the same GetOpinionOfBuilding as BuildCountyBuilding, so a new formula there
        // reaches both the forecast and the real change. The level is the one before the work, as
        // it is there.
        var later = county.ForeseeBuilding(type);
        later.ChangeOpinion(VeyrandCounty.GetOpinionOfBuilder(builder, province), false);
        later.ChangeOpinion(GetOpinionOfBuilding(county.GetAttributeLevel(type)), false);
        return later.PopulationOpinion;
    }

    public bool CanLookForRareResourcesInKingdom(VeyrandKingdom kingdom) =>
        GetWorld().GetAllCountiesInKingdom(kingdom.Id).Exists(county => county.IsSearchingForRareResources);

    public void StartSearchingForRareResources(VeyrandNpc npc, VeyrandKingdom kingdom, VeyrandCounty county)
    {
        // A county is searched once: a running or finished search ends the call before any gold is
        // taken.
        if (county.IsSearchingForRareResources || county.HasSearchedForRareResources)
        {
            return;
        }

        // The switch belongs to the count and is worked out before the subtraction: no technology
        // saves 0 weeks, the first 2, both together 5.
        var weeks = VeyrandBuilderMetadatas.WeeksToFindRareResources - CountUnlockedInOrder(
            kingdom,
            VeyrandTechnology.TechnologySubtype.LearningRareResourcesUncommon,
            VeyrandTechnology.TechnologySubtype.LearningRareResourcesRare) switch
        {
            2 => 5,
            1 => 2,
            _ => 0,
        };
        npc.ChangeGold(-VeyrandBuilderMetadatas.PriceToFindRareResources, "rare_resources");
        // At least one week remains. From 4 weeks with both technologies, 4 - 5 = -1 becomes 1.
        county.StartSearchingForRareResources(VeyrandBuilderMetadatas.ChanceOfRareResourcesInCounty, Math.Max(1, weeks));
    }

    /// <summary>A lord picks any improvement that the town can take and that he can pay.</summary>
    public bool AiNpcTriesToUpgradeCounty(VeyrandNpc npc, VeyrandCounty county)
    {
        if (county.IsBuildingUpgrade || county.GetTotalBuiltUpgrades() >= county.GetMaxUpgradesCount() || county.LevelEconomy == 0)
        {
            return false;
        }

        // Price and conditions are filtered before the draw, so each candidate can be paid and
        // built. StartCountyUpgrade then tests the gold and a running improvement again, and takes
        // the price.
        var upgrade = VeyrandBuilderMetadatas.ListCityUpgrades.FindAll(upgrade => upgrade.Price <= npc.Gold && CanBuildCountyUpgrade(county, upgrade)).Sample();
        if (upgrade == null || !StartCountyUpgrade(npc, county, upgrade))
        {
            return false;
        }

        Logger.Log(npc.FirstName + " is building a county upgrade in " + county.Name + ": " + upgrade.GetName());
        return true;
    }

    /// <summary>
    /// Higher levels please more: with a boost of 3, going from level 2 to 3 brings 3 * 3 = 9.
    /// </summary>
    private int GetOpinionOfBuilding(int level) => (level + 1) * VeyrandBuilderMetadatas.CountyUpgradeOpinionBoostPerLevel;

    /// <summary>Each technology counts only when the ones before it are known.</summary>
    private static int CountUnlockedInOrder(VeyrandKingdom kingdom, params VeyrandTechnology.TechnologySubtype[] subtypes)
    {
        var technologies = kingdom.GetTechnologies();
        var count = 0;
        // Stops at the first technology that isn't known. With the first and third known but not
        // the second, the count is 1.
        while (count < subtypes.Length && VeyrandTechEngine.Instance.HasUnlockedTechnologyWithSubtype(technologies, subtypes[count]))
        {
            count++;
        }

        return count;
    }

    /// <summary>
    /// A count is judged by the ruler of his province, a duke by the count of the county if that
    /// one is his direct subject. For any other job, or none, nobody reacts.
    /// </summary>
    private void LetNeighbourReact(VeyrandNpc builder, VeyrandProvince province, VeyrandCounty county)
    {
        VeyrandNpc other = null;
        switch (builder.GetHighestJob()?.Type)
        {
            case VeyrandNpcJob.JobType.Count:
                other = Characters.GetProvinceRuler(builder.GetHighestJob().ProvinceId);
                if (other == null)
                {
                    Logger.LogWarning("Count " + builder.FirstName + " has no duke with id " + builder.RulerId);
                }

                break;
            case VeyrandNpcJob.JobType.Duke:
                other = Characters.GetListDirectSubjects(builder).Find(subject => subject.IsCountOfCounty(county));
                break;
        }

        // The ruler of the province can be the builder himself, who has no opinion of his own
        // work.
        if (other == null || other.Id == builder.Id)
        {
            return;
        }

        // Greed is asked first, so someone both greedy and charitable takes it badly. The same
        // amount serves with either sign, and for the rest it is 0 and nothing changes.
        var change = other.IsOverallGreedy ? -VeyrandBuilderMetadatas.CountyUpgradeLordyDisagreement
            : other.IsOverallCharitable ? VeyrandBuilderMetadatas.CountyUpgradeLordyDisagreement
            : 0;
        if (change != 0)
        {
            Characters.ChangeRelationshipBetweenNpcs(
                other, builder, true, change, false, "county_upgrade", VeyrandNpcRelationship.RelationshipChangeReason.BuildCountyUpgrade);
        }
    }

    private void AddBuildingChronicle(VeyrandNpc builder, VeyrandCounty county, VeyrandBuilderMetadatas.ConstructionType type)
    {
        // The enum's number is the index into the translated names, so both must keep the same
        // order. A name that isn't there becomes an empty text instead of an error.
        var building = TranslationService.Instance.GetStringArray("construction_types").ElementAtOrDefault((int)type) ?? "";
        ChroniclerEngine.GetInstance().AddChronicle(
            Chronicle.ChronicleType.CountyBuilding,
            builder,
            builder.CurrentKingdomId,
            GetString("chronicles_building_start", builder.GetDisplayName(true, false, false), building, county.Name));
    }
}
