/*
 * Stores the unlocked pets and the favourite, using two kinds of id: PetId points to the metadata,
 * while FavoritePetId holds the Id of one instance.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>The creatures that live in the palace garden.</summary>
[Stored]
public class VeyrandGardenData
{
    public List<VeyrandPetInstance> ListPets = [];

    public string FavoritePetId { get; set; }

    public bool IsPetUnlocked(VeyrandPetMetadata petMetadata) => ListPets.Exists(pet => pet.PetId == petMetadata.Id);

    /// <summary>
    /// Doesn't look for a pet of the same kind; UnlockPetWithRarity filters those out beforehand.
    /// </summary>
    public void UnlockPet(VeyrandPetMetadata petToUnlock, string petName) =>
        ListPets.Add(new VeyrandPetInstance { PetId = petToUnlock.Id, Name = petName });

    public void SetFavoritePet(VeyrandPetInstance pet) => FavoritePetId = pet.Id;

    public string GetFavoritePetId() => FavoritePetId;

    public int GetUnlockedPetsCount() => ListPets.Count;
}
