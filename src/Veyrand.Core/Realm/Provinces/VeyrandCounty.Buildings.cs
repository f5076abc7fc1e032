using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

public partial class VeyrandCounty
{
    private const string AchievementGreatTownHall = "76B1639";
    private const int EconomyLevelOfGreatTownHall = 7;

    public bool IsBuilding => CurrentConstruction != null && RemainingBuildingWeeks > 0;

    public int BuildingProgressPercentage => GetProgress(RemainingBuildingWeeks, TotalBuildingWeeks);

    public int MaxBuildingLevelInCounty => Math.Max(Math.Max(Math.Max(LevelEconomy, LevelDefense), Math.Max(LevelArmy, LevelCulture)), LevelGuildHall);

    /// <summary>Starts a building; false while another one is under way.</summary>
    public bool StartConstruction(VeyrandNpc builder, VeyrandProvince province, VeyrandBuilderMetadatas.ConstructionType type, int durationWeeks)
    {
        if (IsBuilding)
        {
            return false;
        }

        CurrentConstruction = type;
        RemainingBuildingWeeks = Math.Max(1, durationWeeks);
        TotalBuildingWeeks = RemainingBuildingWeeks;
        BuildingStarterNpcId = builder.Id;
        ChangeOpinion(GetOpinionOfBuilder(builder, province), false);
        return true;
    }

    /// <summary>What the start of a building changes in the people's opinion: they dislike a lord of foreign customs who builds.</summary>
    public static int GetOpinionOfBuilder(VeyrandNpc builder, VeyrandProvince province) =>
        builder.CharacterCulture == province.Culture ? 0 : RULER_DIFF_CULTURE_PENALTY;

    public void UpgradeBuilding(VeyrandBuilderMetadatas.ConstructionType type)
    {
        switch (type)
        {
            case VeyrandBuilderMetadatas.ConstructionType.Economy:
                LevelEconomy++;
                if (Population < LevelEconomy)
                {
                    IncreasePopulation(1);
                }

                break;
            case VeyrandBuilderMetadatas.ConstructionType.Defense:
                LevelDefense++;
                break;
            case VeyrandBuilderMetadatas.ConstructionType.Army:
                LevelArmy++;
                break;
            case VeyrandBuilderMetadatas.ConstructionType.Learning:
                LevelCulture++;
                break;
            case VeyrandBuilderMetadatas.ConstructionType.GuildHall:
                LevelGuildHall++;
                break;
        }
    }

    /// <summary>The county as it would be with the next level of this building; only to be looked at.</summary>
    public VeyrandCounty ForeseeBuilding(VeyrandBuilderMetadatas.ConstructionType type)
    {
        var later = (VeyrandCounty)MemberwiseClone();
        later.UpgradeBuilding(type);
        return later;
    }

    /// <summary>The county as it would be with this work in its town; only to be looked at.</summary>
    public VeyrandCounty ForeseeCityUpgrade(VeyrandCityUpgradeMetadata upgrade)
    {
        var later = (VeyrandCounty)MemberwiseClone();
        later.listCityUpgrades = [.. listCityUpgrades ?? [], upgrade.Id];
        return later;
    }

    public int GetAttributeLevel(VeyrandBuilderMetadatas.ConstructionType type) => type switch
    {
        VeyrandBuilderMetadatas.ConstructionType.Economy => LevelEconomy,
        VeyrandBuilderMetadatas.ConstructionType.Defense => LevelDefense,
        VeyrandBuilderMetadatas.ConstructionType.Army => LevelArmy,
        VeyrandBuilderMetadatas.ConstructionType.Learning => LevelCulture,
        VeyrandBuilderMetadatas.ConstructionType.GuildHall => LevelGuildHall,
        _ => 0,
    };

    public bool CanUpgradeBuilding(VeyrandBuilderMetadatas.ConstructionType type, VeyrandBuilderMetadatas builderMetadatas) =>
        GetAttributeLevel(type) < builderMetadatas.MaxBuildingUpgradeLevel;

    /// <summary>The average of the four town buildings; the guild hall does not count.</summary>
    public int GetOverallLevel() => (LevelEconomy + LevelDefense + LevelArmy + LevelCulture) / 4;

    /// <summary>A new age begins: old works make room for those of the era.</summary>
    public void UpgradeToNewEra(int newEra)
    {
        CurrentConstruction = null;
        RemainingBuildingWeeks = 0;
        TotalBuildingWeeks = 0;
        BuildingStarterNpcId = null;
        CurrentCityUpgradeBuildingId = null;
        RemainingCityUpgradeWeeks = 0;
        TotalCityUpgradeWeeks = 0;
        LevelEconomy = newEra;
        LevelDefense = newEra;
        LevelArmy = newEra;
        LevelCulture = newEra;
        LevelGuildHall = newEra;
        listCityUpgrades = [];
        listMilitiaUnitIds = [];
        PopulationOpinion = 90;
    }

    private static int GetProgress(int remaining, int total) => total <= 0 ? 0 : (int)((double)(total - remaining) / total * 100);

    private void AdvanceConstruction(string kingdomId)
    {
        if (!IsBuilding)
        {
            DriftOpinion();
            return;
        }

        RemainingBuildingWeeks--;
        if (RemainingBuildingWeeks > 0)
        {
            return;
        }

        var type = CurrentConstruction.Value;
        UpgradeBuilding(type);
        var starter = VeyrandCharacterEngine.Instance.GetNpcById(BuildingStarterNpcId);
        if (starter is { IsPlayer: true })
        {
            OnPlayerFinishedBuilding(starter, kingdomId, type);
        }

        CurrentConstruction = null;
        BuildingStarterNpcId = null;
    }

    private void OnPlayerFinishedBuilding(VeyrandNpc player, string kingdomId, VeyrandBuilderMetadatas.ConstructionType type)
    {
        var labels = TranslationService.Instance.GetStringArray("construction_types");
        var label = (int)type < labels.Length ? labels[(int)type] : "";
        var text = TranslationService.Instance.GetString("building_chronicle_start", label, Name);
        ChroniclerEngine.GetInstance().AddChronicle(Chronicle.ChronicleType.CountyBuildingFinished, player, player.CurrentKingdomId ?? kingdomId, text);
        if (type == VeyrandBuilderMetadatas.ConstructionType.Economy && LevelEconomy == EconomyLevelOfGreatTownHall)
        {
            VeyrandGameEngine.Instance.UnlockAchievement(AchievementGreatTownHall);
        }

        LiveOpsManager.Instance.OnEventTaskDone(LiveOpsManager.EventTaskTypes.BuildingsBuilt, Id);
    }

    /// <summary>People without works to admire grow restless, the unhappy ones most; barracks calm them.</summary>
    private void DriftOpinion()
    {
        if (RandomExtension.RollD100() < 20 - LevelArmy && RandomExtension.RollD100() > PopulationOpinion)
        {
            ChangeOpinion(-1, false);
        }
    }
}
