using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

/// <summary>The player's palace: construction, yearly incomes, prison and garden.</summary>
public class VeyrandPalaceEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const string PREFS_PALACE = "PREFS_PALACE";

    private static VeyrandPalaceEngine instance;

    public static VeyrandPalaceEngine Instance => instance ??= new VeyrandPalaceEngine();

    private VeyrandPalaceData palaceData;

    public VeyrandPalaceMetadatas Metadatas { get; set; }

    public void Init(VeyrandPalaceMetadatas metadatas)
    {
        Metadatas = metadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public void RestartGame() => palaceData = null;

    public void LoadGameSave() => palaceData = LoadData<VeyrandPalaceData>(PREFS_PALACE);

    public void SaveGame()
    {
        if (palaceData != null)
        {
            SaveData(PREFS_PALACE, palaceData);
        }
    }

    public void ImportGameSave(RemoteGameSave gameSave)
    {
        if (gameSave != null)
        {
            palaceData = gameSave.PalaceData;
        }
    }

    public void ExportToGameSave(RemoteGameSave gameSave) => gameSave.PalaceData = palaceData;

    public VeyrandPalaceData GetPalaceData() => palaceData ??= new VeyrandPalaceData();

    /// <summary>The plans are paid once; half of the gold is there to build with.</summary>
    public bool BuyPalace(VeyrandNpc playerNpc, string name)
    {
        var palace = GetPalaceData();
        if (palace.HasPaidForPalace || playerNpc.Gold < Metadatas.PalaceEntryPrice)
        {
            return false;
        }

        playerNpc.ChangeGold(-Metadatas.PalaceEntryPrice, "palace_pay");
        palace.HasPaidForPalace = true;
        palace.ChangeGold(Metadatas.PalaceEntryPrice / 2);
        palace.PalaceName = name;
        return true;
    }

    /// <summary>Gold for the palace. What no longer fits into its chest is gone.</summary>
    public bool Invest(VeyrandNpc playerNpc, int gold)
    {
        var palace = GetPalaceData();
        if (palace.PalaceGold >= VeyrandPalaceData.MAX_GOLD || playerNpc.Gold < gold)
        {
            return false;
        }

        playerNpc.ChangeGold(-gold, "palace_invest");
        palace.ChangeGold(gold);
        return true;
    }

    public int GetTaxOnWithdrawal(int gold) => (int)(Metadatas.TaxToPullOutGold * gold);

    /// <summary>Gold from the palace, less the tax on it.</summary>
    public bool Withdraw(VeyrandNpc playerNpc, int gold)
    {
        var palace = GetPalaceData();
        if (gold <= 0 || palace.PalaceGold < gold)
        {
            return false;
        }

        palace.ChangeGold(-gold);
        playerNpc.ChangeGold(gold - GetTaxOnWithdrawal(gold), "palace_pull_gold");
        return true;
    }

    public void OnDayPassed(int currentDayIndex, int dayOfYear)
    {
        var palace = GetPalaceData();
        if (!palace.HasPaidForPalace)
        {
            return;
        }

        if (palace.IsBuildingInConstruction)
        {
            palace.AdvanceConstruction(1);
            if (palace.IsConstructionOver)
            {
                FinishConstruction(palace);
            }
        }

        if (dayOfYear == 1)
        {
            PayYearlyIncomes(palace);
        }
    }

    public void FinishConstruction(VeyrandPalaceData pdata)
    {
        var metadata = Metadatas.GetBuildingMetadataById(pdata.CurrentConstructionBuilding?.MetadataId);
        var parameters = new Dictionary<string, object>
        {
            ["{PALACE}"] = pdata.PalaceName,
            ["{BUILDING}"] = metadata?.GetName() ?? "",
        };
        TriggerEvent(VeyrandTriggerEvent.TriggerEvent.PalaceBuildingCompleted, parameters, 0);
        pdata.FinishConstruction(metadata);
    }

    public int GetAnnualPalaceIncome() =>
        Metadatas.BaseAnnualIncome + (int)GetMetadataOfBuiltBuildings().Sum(building => building.GetAnnualPalaceIncome());

    public int GetAnnualPalacePlayerIncome() => (int)GetMetadataOfBuiltBuildings().Sum(building => building.GetAnnualPlayerIncome());

    public List<VeyrandPalaceBuildingMetadata> GetListAvailableBuildings()
    {
        var palace = GetPalaceData();
        var built = palace.ListBuiltBuildings.ConvertAll(building => building.MetadataId);
        return Metadatas.ListBuildings.FindAll(building => building.CanBuild(palace, built));
    }

    public List<VeyrandPalaceBuildingMetadata> GetMetadataOfBuiltBuildings() =>
        Metadatas.ListBuildings.FindAll(building => GetPalaceData().HasBuilt(building.Id));

    public bool StartBuilding(VeyrandNpc playerNpc, VeyrandPalaceBuildingMetadata metadata)
    {
        var palace = GetPalaceData();
        if (palace.PalaceGold < metadata.PriceOfBuilding || palace.IsBuildingInConstruction || palace.HasBuilt(metadata.Id))
        {
            return false;
        }

        palace.ChangeGold(-metadata.PriceOfBuilding);
        palace.StartConstruction(metadata);
        return true;
    }

    public int GetPrisonCapacity() => GetPalaceData().HasPaidForPalace
        ? GetMetadataOfBuiltBuildings().Select(building => building.GetPrisonCapacity()).DefaultIfEmpty(0).Max()
        : 0;

    public bool CanUnlockPets() => GetMetadataOfBuiltBuildings().Exists(building => building.CanUnlockPets());

    private void PayYearlyIncomes(VeyrandPalaceData palace)
    {
        var palaceIncome = GetAnnualPalaceIncome();
        var playerIncome = GetAnnualPalacePlayerIncome();
        palace.ChangeGold(palaceIncome);
        GetPlayerNpc()?.ChangeGold(playerIncome, "palace_income");
        if (playerIncome >= 1)
        {
            var parameters = new Dictionary<string, object>
            {
                ["{PALACE}"] = palace.PalaceName,
                ["{PINCOME}"] = palaceIncome,
                ["{GOLD}"] = playerIncome,
            };
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.PalaceEndOfYearReport, parameters, 0);
        }
    }
}
