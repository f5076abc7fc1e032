using Veyrand.Core.Foundation;

namespace Veyrand.Core.Characters;

/// <summary>The catalogue of historical figures and of when they appear and act.</summary>
[Catalogue("famous-characters")]
public class VeyrandFamousCharacterMetadatas : IVeyrandTranslatableContainer
{
    [MustBeSet]
    public int DayYearSpawn;

    [MustBeSet]
    public int DayYearBuildTemple;

    [MustBeSet, Percent]
    public int ProbabilityForFamousCharacterToAppear;

    [MustBeSet, Percent]
    public int ProbabilityForCharacterToBuildTemple;

    public int BuildTempleMinNpcGold;

    [MustBeSet]
    public List<VeyrandFamousCharacterMetadata> ListCharacterMetadatas = [];

    public VeyrandFamousCharacterMetadata GetMetadataById(string id) => ListCharacterMetadatas.Find(character => character.Id == id);

    public VeyrandFamousCharacterMetadata GetFamousCharacterForYear(int year) =>
        ListCharacterMetadatas.FindAll(character => character.SpawnYear == year).Sample();

    public string GetTranslatableContainerKey() => "VeyrandFamousCharacterMetadatas";

    public List<Pair<string, List<VeyrandTranslationEntity>>> GetListTranslatables() =>
    [
        new Pair<string, List<VeyrandTranslationEntity>>(
            "ListCharacterMetadatas", IVeyrandTranslatableContainer.TransformToVeyrandTranslationEntity(ListCharacterMetadatas)),
    ];
}
