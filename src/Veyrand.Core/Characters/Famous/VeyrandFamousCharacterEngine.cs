using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Characters;

/// <summary>Brings the famous figures of each year into the world and lets them do their deeds.</summary>
public partial class VeyrandFamousCharacterEngine : VeyrandBaseEngine, IVeyrandEngine
{
    private static VeyrandFamousCharacterEngine instance;

    private VeyrandFamousCharacterMetadatas famousCharacterMetadatas;

    public static VeyrandFamousCharacterEngine Instance => instance ??= new VeyrandFamousCharacterEngine();

    public void Init(VeyrandFamousCharacterMetadatas metadatas)
    {
        famousCharacterMetadatas = metadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public void OnDayPassed(VeyrandWorld world, int currentDay, int dayOfYear)
    {
        if (dayOfYear == famousCharacterMetadatas.DayYearSpawn)
        {
            AddFamousCharacterToWorldIfPossible(world);
        }
        else if (dayOfYear == famousCharacterMetadatas.DayYearBuildTemple &&
            RandomExtension.RollD100() <= famousCharacterMetadatas.ProbabilityForCharacterToBuildTemple)
        {
            LetFamousCharacterAct(world);
        }
    }

    public void AddFamousCharacterToWorldIfPossible(VeyrandWorld world)
    {
        if (RandomExtension.RollD100() > famousCharacterMetadatas.ProbabilityForFamousCharacterToAppear)
        {
            return;
        }

        var figure = famousCharacterMetadatas.GetFamousCharacterForYear(world.GetCurrentYear());
        var province = figure switch
        {
            null => null,
            { IsSpawningInSpecificProvince: true } => world.GetProvinceByName(figure.SpawnProvinceName),
            _ => world.GetAllProvinces().Sample(),
        };
        var kingdom = world.GetKingdomById(province?.AttachedKingdomId);
        if (kingdom == null || VeyrandCharacterEngine.Instance.GetNpcs().Any(npc => npc.FamousCharacterId == figure.Id))
        {
            return;
        }

        var needsFaith = figure.IsReligiousCharacter && figure.Religion != VeyrandReligionMetadata.ReligionType.None;
        if (!needsFaith || VeyrandReligionEngine.Instance.ReligionMetadatas.GetReligionById(kingdom.MainReligionId)?.Type == figure.Religion)
        {
            GenerateFamousCharacterInProvince(kingdom, province, figure);
        }
    }

    public void GenerateFamousCharacterInProvince(VeyrandKingdom kingdom, VeyrandProvince spawnProvince, VeyrandFamousCharacterMetadata famousCharacter)
    {
        var king = VeyrandCharacterEngine.Instance.GetKingdomKing(kingdom.Id);
        var gender = famousCharacter.IsFemale ? Npc.GENDER_FEMALE : Npc.GENDER_MALE;
        var npc = VeyrandKingdomGenerator.GenerateNpc(kingdom, king, gender, VeyrandNpcJob.JobType.Courtisan, spawnProvince.MapProvinceId, null, false, false);
        npc.SetFirstName(famousCharacter.FirstName);
        npc.Name = Glossary.TranslateName(famousCharacter.LastName);
        npc.Nickname = famousCharacter.NicknameAndTranslations.GetText();
        npc.Age = famousCharacter.Age;
        npc.FamousCharacterId = famousCharacter.Id;
        npc.AttributeEconomy = famousCharacter.AttributeEconomy;
        npc.AttributeDiplomacy = famousCharacter.AttributeDiplomacy;
        npc.AttributeIntrigue = famousCharacter.AttributeIntrigue;
        npc.AttributeWar = famousCharacter.AttributeWar;
        npc.AttributeLearning = famousCharacter.AttributeLearning;
        npc.CalculateHealthAtCreation();
        npc.InitRace(famousCharacter.Race);
        npc.InitCharacterCulture(famousCharacter.Culture);
        npc.GenerateAvatar();
        JoinFaith(npc, famousCharacter);
        if (!string.IsNullOrEmpty(famousCharacter.Avatar))
        {
            npc.Avatar = famousCharacter.Avatar;
        }

        ChroniclerEngine.GetInstance().AddChronicle(
            Chronicle.ChronicleType.FamousCharacterAppears,
            npc,
            null,
            famousCharacter.SpawnChronicleTextAndTranslations.GetText()
                .ReplaceName("{PROVINCE}", spawnProvince.Name)
                .Replace("{TARGET}", npc.GetDisplayName(true, true, false)));
        if (king is { IsPlayer: true })
        {
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.FamousCharacterAppears, npc, 10);
        }
    }

    public bool FamousCharacterTriesToBuildTemple(
        VeyrandWorld world, VeyrandNpc famousCharacterNpc, VeyrandFamousCharacterMetadata famousCharacterMetadata, VeyrandNpc playerNpc)
    {
        if (famousCharacterNpc.StatsBuildingsBuilt != 0 || !famousCharacterMetadata.CanBuildTemples ||
            famousCharacterNpc.Gold < famousCharacterMetadatas.BuildTempleMinNpcGold)
        {
            return false;
        }

        Logger.Log($"Famous character {famousCharacterNpc.GetCompleteName()} is trying to build a temple in the world!");
        var kingdom = world.GetKingdomById(famousCharacterNpc.CurrentKingdomId);
        var maxLevel = VeyrandBuilderEngine.Instance.VeyrandBuilderMetadatas.MaxBuildingUpgradeLevel;
        var province = world.GetProvincesInKingdom(kingdom).Sample();
        var county = province?.ListCounties.FindAll(place => place.LevelCulture < maxLevel && !place.IsBuilding).Sample();
        if (county == null)
        {
            return false;
        }

        if (IsPlayersKingdom(kingdom, playerNpc))
        {
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.FamousCharacterBuildsTemple, new Dictionary<string, object>
            {
                ["{TARGET}"] = famousCharacterNpc,
                ["TKINGDOM"] = kingdom,
                ["province"] = province,
                ["county"] = county,
            });
            return true;
        }

        VeyrandBuilderEngine.Instance.BuildCountyBuilding(famousCharacterNpc, kingdom, province, county, VeyrandBuilderMetadatas.ConstructionType.Learning);
        return true;
    }

    public bool TryToProgressTechnology(
        VeyrandWorld world, VeyrandNpc famousCharacterNpc, VeyrandFamousCharacterMetadata famousCharacterMetadata, VeyrandNpc playerNpc)
    {
        if (!famousCharacterMetadata.CanProgressTechnology || famousCharacterNpc.StatsBuildingsBuilt != 0)
        {
            return false;
        }

        famousCharacterNpc.StatsBuildingsBuilt = 1;
        var kingdom = world.GetKingdomById(famousCharacterNpc.CurrentKingdomId);
        if (IsPlayersKingdom(kingdom, playerNpc))
        {
            TriggerEvent(
                VeyrandTriggerEvent.TriggerEvent.FamousCharacterTechnology,
                new Dictionary<string, object> { ["{TARGET}"] = famousCharacterNpc, ["TKINGDOM"] = kingdom });
        }
        else
        {
            kingdom.GetTechnologies().AddResearchProgress(10);
        }

        return true;
    }

    public bool TryToSaveProvince(
        VeyrandWorld world, VeyrandNpc famousCharacterNpc, VeyrandFamousCharacterMetadata famousCharacterMetadata, VeyrandNpc playerNpc)
    {
        var kingdom = world.GetKingdomById(famousCharacterNpc.CurrentKingdomId);
        var province = famousCharacterMetadata.CanSaveProvince ? world.GetProvincesInKingdom(kingdom).Sample() : null;
        if (province == null)
        {
            return false;
        }

        if (IsPlayersKingdom(kingdom, playerNpc))
        {
            TriggerEvent(
                VeyrandTriggerEvent.TriggerEvent.FamousCharacterSaveProvince,
                new Dictionary<string, object> { ["{TARGET}"] = famousCharacterNpc, ["TKINGDOM"] = kingdom, ["province"] = province });
        }
        else
        {
            province.ChangeOpinionInAllCounties(50);
        }

        return true;
    }

    /// <summary>One famous figure of the world tries its deeds, the greatest first.</summary>
    private void LetFamousCharacterAct(VeyrandWorld world)
    {
        var player = GetPlayerNpc();
        var npc = VeyrandCharacterEngine.Instance.GetNpcs().Where(npc => npc.IsFamousCharacter && npc.IsFree).Sample();
        var figure = npc == null ? null : famousCharacterMetadatas.GetMetadataById(npc.FamousCharacterId);
        if (figure == null || player?.GetHighestJob()?.Type != VeyrandNpcJob.JobType.King)
        {
            return;
        }

        _ = FamousCharacterTriesToBuildTemple(world, npc, figure, player)
            || TryToProgressTechnology(world, npc, figure, player)
            || TryToSaveProvince(world, npc, figure, player);
    }

    private static void JoinFaith(VeyrandNpc npc, VeyrandFamousCharacterMetadata figure)
    {
        var religion = VeyrandReligionEngine.Instance.ReligionMetadatas.GetReligionByType(figure.Religion);
        if (religion == null)
        {
            return;
        }

        npc.ConvertToReligion(religion.Id);
        npc.IsReligiousNpc = figure.IsReligiousCharacter;
        var avatar = figure.IsReligiousCharacter ? religion.GetRandomAvatar(figure.IsFemale) : null;
        if (!string.IsNullOrEmpty(avatar))
        {
            npc.Avatar = avatar;
        }
    }

    private static bool IsPlayersKingdom(VeyrandKingdom kingdom, VeyrandNpc player) => kingdom.Id == player.CurrentKingdomId;
}
