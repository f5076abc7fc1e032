/*
 * Holds the pet catalogue and the percentages that VeyrandGardenEngine compares with its rolls.
 * The three expedition values decide whether a voyage brings a pet at all, the other three how
 * rare it is. ListPetMetadatas supplies the candidates and is also what gets exposed for
 * translation.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>The creatures of the garden and the chances to find them.</summary>
[Catalogue("garden")]
public class VeyrandGardenMetadatas : IVeyrandTranslatableContainer
{
    [Percent]
    public int PetExpeditionEasyProbability = 20;
    [Percent]
    public int PetExpeditionMediumProbability = 10;
    [Percent]
    public int PetExpeditionHardProbability = 5;
    /// <summary>
    /// Counts only once a voyage has brought a pet: with 5 for a Hard voyage and 20 here, Epic is
    /// rolled about once in 100.
    /// </summary>
    [MustBeSet, Percent]
    public int PetProbabilityOfEpic;
    [MustBeSet, Percent]
    public int PetProbabilityOfRare;
    [MustBeSet, Percent]
    public int PetProbabilityOfUncommon;
    public List<VeyrandPetMetadata> ListPetMetadatas = [];

    public VeyrandPetMetadata GetPetMetadata(string id) => ListPetMetadatas.Find(pet => pet.Id == id);

    public List<VeyrandPetMetadata> GetPetMetadatasByRarity(VeyrandTournamentItemMetadata.ItemRarity rarity) =>
        ListPetMetadatas.FindAll(pet => pet.Rarity == rarity);

    public virtual string GetTranslatableContainerKey() => "VeyrandGardenMetadatas";

    public virtual List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
        [new("ListPetMetadatas", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListPetMetadatas))];
}
