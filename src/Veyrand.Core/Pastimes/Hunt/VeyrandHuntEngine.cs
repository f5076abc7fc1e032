using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>Sends the player hunting and hangs up what he brings home.</summary>
public partial class VeyrandHuntEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const string PREFS_HUNT = "PREFS_HUNT";

    private const int ScoreWithoutHunt = 10;

    private static VeyrandHuntEngine instance;

    public static VeyrandHuntEngine Instance => instance ??= new VeyrandHuntEngine();

    public VeyrandHuntMetadatas HuntMetadatas { get; set; }

    private VeyrandHuntSavedData huntSavedData;

    public void Init(VeyrandHuntMetadatas metadatas)
    {
        HuntMetadatas = metadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public VeyrandHuntSavedData GetHuntSavedData() => huntSavedData ??= new VeyrandHuntSavedData();

    public VeyrandHunterProfile GetHunterProfile() => GetHuntSavedData().HunterProfile;

    public List<VeyrandHuntTrophy> GetListTrophies() => GetHuntSavedData().ListTrophies;

    public int GetTrophiesCount() => GetListTrophies().Count;

    public VeyrandHuntTrophy GetTrophyForAnimal(VeyrandHuntAnimal animal) => GetListTrophies().Find(trophy => trophy.AnimalId == animal.Id);

    public bool HasCapturedAnimal(VeyrandHuntAnimal animal) => GetTrophyForAnimal(animal) != null;

    /// <summary>The player's running hunt; one that a former character left behind is dropped.</summary>
    public VeyrandHunt GetCurrentHunt(VeyrandNpc playerNpc)
    {
        var data = GetHuntSavedData();
        if (data.CurrentHunt != null && data.CurrentHunt.NpcId != playerNpc?.Id)
        {
            data.CurrentHunt = null;
        }

        return data.CurrentHunt;
    }

    public bool IsCurrentlyInHunt(VeyrandNpc playerNpc) => GetCurrentHunt(playerNpc) != null;

    public bool CanStartNewHunt() => GetHuntSavedData().CanStartNewHunt(GetWorld().CurrenDayIndex);

    public int GetDayForNextHunt() => GetHuntSavedData().LastHuntDay + VeyrandHuntSavedData.DaysBetweenHunts;

    public int GetEventScoreToReach(VeyrandNpc playerNpc)
    {
        var hunt = GetCurrentHunt(playerNpc);
        return hunt == null ? ScoreWithoutHunt : HuntMetadatas.EventScoreTargets[(int)hunt.Difficulty];
    }

    public int GetBonusFromMasterOfHunt(VeyrandNpc master) =>
        master == null || master.IsDead ? 0 : Math.Max(1, master.GetTotalWarAttribute() / 2);

    public int GetBonusFromHuntItem(string itemId, VeyrandHuntAnimal.HuntRegion region) => HuntMetadatas.GetItemById(itemId)?.GetBonusForRegion(region) ?? 0;

    public int GetBonusFromSkills(VeyrandHuntAnimal.HuntRegion region) =>
        GetHunterProfile().ListUnlockedSkills.Count(id => (int?)HuntMetadatas.GetSkillById(id)?.SkillType == (int)region);

    /// <summary>What one success would bring on a hunt prepared like this.</summary>
    public int GetMaxReachableScoreWithSetup(int regionIndex, string selectedItemId, VeyrandNpc masterOfHuntNpc) =>
        GetHunterProfile().HuntingLodgeLevel - 1
        + GetBonusFromMasterOfHunt(masterOfHuntNpc)
        + GetBonusFromHuntItem(selectedItemId, (VeyrandHuntAnimal.HuntRegion)regionIndex)
        + GetBonusFromSkills((VeyrandHuntAnimal.HuntRegion)regionIndex);

    public int GetGoldRewardForDuplicateAnimal(VeyrandHuntAnimal animal) => HuntMetadatas.AnimalDuplicateGoldRewards[(int)animal.GetDifficulty()];

    public int GetHuntingLodgeUpgradeAnimalsRequired() => HuntMetadatas.HuntingLodgeAnimalsCountToLevelUp[GetHunterProfile().HuntingLodgeLevel];

    public int GetHuntingLodgeUpgradePrice(VeyrandHunterProfile hunterProfile) => HuntMetadatas.HuntingLodgePricesToLevelUp[hunterProfile.HuntingLodgeLevel];

    public bool CanUpgradeHuntingLodge(VeyrandNpc playerNpc) =>
        GetHunterProfile().HuntingLodgeLevel < HuntMetadatas.MaxHuntingLodgeLevel && GetTrophiesCount() >= GetHuntingLodgeUpgradeAnimalsRequired();

    public bool UpgradeHuntingLodge(VeyrandNpc playerNpc)
    {
        var profile = GetHunterProfile();
        if (!CanUpgradeHuntingLodge(playerNpc) || playerNpc.Gold < GetHuntingLodgeUpgradePrice(profile))
        {
            return false;
        }

        playerNpc.ChangeGold(-GetHuntingLodgeUpgradePrice(profile), "hunting_lodge_upgrade");
        profile.UpgradeHuntingLodge();
        return true;
    }

    public int GetItemPrice(VeyrandHuntItem item) => HuntMetadatas.ItemPricesByRarity[(int)item.Rarity];

    public bool HasPurchasedItem(VeyrandHuntItem item) => GetHunterProfile().HasPurchasedItem(item.Id);

    public bool Buyitem(VeyrandNpc playerNpc, VeyrandHuntItem item)
    {
        var price = GetItemPrice(item);
        if (playerNpc.Gold < price || HasPurchasedItem(item))
        {
            return false;
        }

        GetHunterProfile().PurchaseItem(item.Id);
        playerNpc.ChangeGold(-price, "hunt_item");
        return true;
    }

    public void SetSelectedItem(string selectedItemId) => GetHunterProfile().SetCurrentHuntItem(selectedItemId);

    public bool HasUnlockedSkill(VeyrandHuntSkill skill) => HasUnlockedSkill(skill.Id);

    public bool HasUnlockedSkill(string skillId) => GetHunterProfile().ListUnlockedSkills.Contains(skillId);

    public int GetAvailableSkillPoints() => GetHunterProfile().AvailableSkillPoints;

    public void UnlockSkill(VeyrandHuntSkill skill)
    {
        if (GetAvailableSkillPoints() > 0)
        {
            GetHunterProfile().UnlockSkill(skill.Id);
        }
    }

    public void RestartGame() => huntSavedData = null;

    public void LoadGameSave() => huntSavedData = LoadData<VeyrandHuntSavedData>(PREFS_HUNT);

    public void SaveGame() => SaveData(PREFS_HUNT, GetHuntSavedData());

    public void ExportToGameSave(RemoteGameSave gameSave) => gameSave.HuntData = GetHuntSavedData();

    public void ImportGameSave(RemoteGameSave gameSave) => huntSavedData = gameSave.HuntData;
}
