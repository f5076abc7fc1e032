using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;

namespace Veyrand.Sports.Club;

/// <summary>The catalogue of the museum's expeditions: their stories, and the artefacts that they bring home.</summary>
[Catalogue("museum-expeditions")]
public class MuseumExpeditionsData : ExpeditionsData
{
    [MustBeSet]
    public List<ExpeditionArtefact> ListArtefacts = [];

    public ExpeditionArtefact GetArtefactById(string id) => ListArtefacts.Find(artefact => artefact.Id == id);

    /// <summary>In training points, as a crew member's hire.</summary>
    public int GetBudgetPrice(Expedition.BudgetLevel level) => level switch
    {
        Expedition.BudgetLevel.High => ExpeditionHighBudgetPrice,
        Expedition.BudgetLevel.Medium => ExpeditionMediumBudgetPrice,
        _ => ExpeditionLowBudgetPrice,
    };

    /// <summary>Any artefact of a rarity drawn by the drop chances.</summary>
    public ExpeditionArtefact DrawArtefact()
    {
        int[] chances = [ProbabilityDropCommon, ProbabilityDropUncommon, ProbabilityDropRare, ProbabilityDropEpic, ProbabilityDropLumenor];
        var roll = RandomExtension.RollDie(Math.Max(1, chances.Sum()));
        var rarity = (ExpeditionArtefact.ArtefactRarity)Array.FindIndex(chances, chance => (roll -= chance) <= 0);
        return ListArtefacts.FindAll(artefact => artefact.Rarity == rarity).Sample() ?? ListArtefacts.Sample();
    }
}
