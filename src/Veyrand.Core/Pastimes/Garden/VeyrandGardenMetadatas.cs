namespace Veyrand.Core;

/// <summary>The creatures of the garden and the chances to find them.</summary>
public class VeyrandGardenMetadatas : IVeyrandTranslatableContainer
{
    public int PetExpeditionEasyProbability = 20;
    public int PetExpeditionMediumProbability = 10;
    public int PetExpeditionHardProbability = 5;
    public int PetProbabilityOfEpic;
    public int PetProbabilityOfRare;
    public int PetProbabilityOfUncommon;
    public List<VeyrandPetMetadata> ListPetMetadatas = [];

    public VeyrandPetMetadata GetPetMetadata(string id) => ListPetMetadatas.Find(pet => pet.Id == id);

    public List<VeyrandPetMetadata> GetPetMetadatasByRarity(VeyrandTournamentItemMetadata.ItemRarity rarity) =>
        ListPetMetadatas.FindAll(pet => pet.Rarity == rarity);

    public virtual string GetTranslatableContainerKey() => "VeyrandGardenMetadatas";

    public virtual List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
        [new("ListPetMetadatas", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListPetMetadatas))];
}
