/*
 * Brings pets into the garden and keeps the saved list of them. After an expedition,
 * UnlockPetFromExpedition rolls whether a pet comes and how rare it may be; UnlockPetWithRarity
 * then picks one not yet owned, names it, stores it and raises the event. The second method can
 * also be called alone, without the chance roll. Init has to supply the metadata first, and
 * GetGardenData replaces a null state with an empty garden.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Pastimes;

/// <summary>Keeps the garden of the palace and brings new creatures into it.</summary>
public class VeyrandGardenEngine : VeyrandBaseEngine, IVeyrandEngine
{
    public const string PREFS_GARDEN = "PREFS_GARDEN";

    private static VeyrandGardenEngine instance;

    public static VeyrandGardenEngine Instance => instance ??= new VeyrandGardenEngine();

    public VeyrandGardenMetadatas GardenMetadatas;
    private VeyrandGardenData gardenData = new();

    public void Init(VeyrandGardenMetadatas metadatas)
    {
        GardenMetadatas = metadatas;
        RegisterToGameEngine();
    }

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    public VeyrandGardenData GetGardenData() => gardenData ??= new VeyrandGardenData();

    public bool IsPetUnlocked(VeyrandPetMetadata petMetadata) => GetGardenData().IsPetUnlocked(petMetadata);

    public string GetFavoritePetId() => GetGardenData().GetFavoritePetId();

    public void SetFavoritePet(VeyrandPetInstance pet) => GetGardenData().SetFavoritePet(pet);

    /// <summary>
    /// Takes the id of the metadata, not of the instance, and gives null when that kind isn't in
    /// the garden.
    /// </summary>
    public VeyrandPetInstance GetPetInstanceFromId(string metadataId) => GetGardenData().ListPets.Find(pet => pet.PetId == metadataId);

    /// <summary>
    /// Compares instance ids, and gives null when no pet has the favourite's id.
    /// </summary>
    public VeyrandPetInstance GetFavoritePetData() => GetGardenData().ListPets.Find(pet => pet.Id == GetFavoritePetId());

    /// <summary>A successful voyage may bring a creature home, if the palace has a garden for it.</summary>
    public void UnlockPetFromExpedition(VeyrandNpc playerNpc, Expedition.ExpeditionDifficulty difficulty)
    {
        if (!VeyrandPalaceEngine.Instance.CanUnlockPets())
        {
            return;
        }

        // With a chance of 20, a roll of 20 goes on and 21 ends the search; a difficulty not
        // listed gets 0.
        var chance = difficulty switch
        {
            Expedition.ExpeditionDifficulty.Easy => GardenMetadatas.PetExpeditionEasyProbability,
            Expedition.ExpeditionDifficulty.Regular => GardenMetadatas.PetExpeditionMediumProbability,
            Expedition.ExpeditionDifficulty.Hard => GardenMetadatas.PetExpeditionHardProbability,
            _ => 0,
        };
        if (RandomExtension.RollD100() > chance)
        {
            return;
        }

        // Each rarity has its own roll and a later hit overwrites an earlier one, so the order
        // must run from low to high. A Hard voyage that hits Uncommon and Rare but misses Epic
        // ends with Rare.
        var rarity = RandomExtension.RollD100() <= GardenMetadatas.PetProbabilityOfUncommon
            ? VeyrandTournamentItemMetadata.ItemRarity.Uncommon
            : VeyrandTournamentItemMetadata.ItemRarity.Common;
        if (difficulty != Expedition.ExpeditionDifficulty.Easy && RandomExtension.RollD100() <= GardenMetadatas.PetProbabilityOfRare)
        {
            rarity = VeyrandTournamentItemMetadata.ItemRarity.Rare;
        }

        if (difficulty == Expedition.ExpeditionDifficulty.Hard && RandomExtension.RollD100() <= GardenMetadatas.PetProbabilityOfEpic)
        {
            rarity = VeyrandTournamentItemMetadata.ItemRarity.Epic;
        }

        UnlockPetWithRarity(playerNpc, rarity);
    }

    public bool UnlockPetWithRarity(VeyrandNpc playerNpc, VeyrandTournamentItemMetadata.ItemRarity rarity)
    {
        var candidates = GardenMetadatas.ListPetMetadatas.FindAll(pet => pet.Rarity == rarity && !IsPetUnlocked(pet));
        // When that rarity is used up the search widens downwards, never upwards. This relies on
        // the enum's values rising with rarity.
        if (candidates.Count == 0)
        {
            candidates = GardenMetadatas.ListPetMetadatas.FindAll(pet => pet.Rarity <= rarity && !IsPetUnlocked(pet));
        }

        // Nothing up to this rarity is left to unlock, so garden, event and achievements stay
        // untouched.
        if (candidates.Count == 0)
        {
            return false;
        }

        var texts = VeyrandGameEngine.Instance.ProceduralTextMetadata;
        var names = RandomExtension.GetRandomBool() ? texts.ListRomanFirstNamesFemale : texts.ListGermanicFirstNamesMale;
        var name = names.GenerateText();
        var pet = candidates.Sample();
        GetGardenData().UnlockPet(pet, name);
        TriggerEvent(
            VeyrandTriggerEvent.TriggerEvent.GardenPetUnlocked,
            new Dictionary<string, object> { ["{PET_NAME}"] = name, ["{PET_TYPE}"] = pet.GetName() },
            0);
        // Counted after the new pet is stored. Each call adds a single pet, so the exact values 5
        // and 12 aren't jumped over.
        switch (GetGardenData().GetUnlockedPetsCount())
        {
            case 5:
                UnlockAchievement("66F3D59");
                break;
            case 12:
                UnlockAchievement("1A324FB");
                break;
        }

        return true;
    }

    public void RestartGame() => gardenData = new VeyrandGardenData();

    public void LoadGameSave() => gardenData = LoadData<VeyrandGardenData>(PREFS_GARDEN);

    public void SaveGame() => SaveData(PREFS_GARDEN, GetGardenData());

    public void ExportToGameSave(RemoteGameSave gameSave) => gameSave.GardenData = GetGardenData();

    /// <summary>
    /// A save without garden data gives an empty garden, so pets of the current game don't carry
    /// over.
    /// </summary>
    public void ImportGameSave(RemoteGameSave gameSave) => gardenData = gameSave.GardenData ?? new VeyrandGardenData();
}
