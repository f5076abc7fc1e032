/*
 * Covers the staffing and spending side of expeditions: hiring from an offer for training points,
 * firing, paying for a budget level, and valuing the artefacts on show. The crew is read from its
 * slot on first use and then held in expeditionCrew, so a change reaches the store only through
 * SaveExpeditionCrew. The offer of archeologists is loaded, drawn and saved by the same GetOffer
 * and SaveIfLoaded that serve the expeditions on offer.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Sports.Common;
using Veyrand.Sports.Driver;

namespace Veyrand.Sports.Club;

/// <summary>Hiring the crew, and the museum that it fills.</summary>
public partial class ExpeditionEngine
{
    public const string PREFS_AVAILABLE_ARCHEOLOGISTS = "PREFS_AVAILABLE_ARCHEOLOGISTS";
    public const string PREFS_EXPEDITION_CREW = "PREFS_EXPEDITION_CREW";

    private List<ExpeditionArcheologist> listAvailableArcheologists;
    private ExpeditionCrew expeditionCrew;

    private List<ExpeditionArcheologist> Crew => GetExpeditionCrew().ListArcheologists;

    /// <summary>
    /// An empty slot gives a new crew, which is held from then on but not stored until
    /// SaveExpeditionCrew runs.
    /// </summary>
    public ExpeditionCrew GetExpeditionCrew() =>
        expeditionCrew ??= DataContainer.Instance.LoadFromSlot<ExpeditionCrew>(PREFS_EXPEDITION_CREW) ?? new ExpeditionCrew();

    public void SaveExpeditionCrew() => DataContainer.Instance.SaveToSlot(PREFS_EXPEDITION_CREW, GetExpeditionCrew());

    /// <summary>
    /// Hands out a copy, so adding to or removing from the result leaves the crew itself as it was.
    /// </summary>
    public List<ExpeditionArcheologist> GetListCrewArcheologists() => [.. Crew];

    /// <summary>
    /// An exposed id that the catalogue doesn't know counts as 0 instead of failing.
    /// </summary>
    public int GetMuseumAttractiveness() => GetExpeditionCrew().ListExposedArtefactIds.Sum(id => ExpeditionsData.GetArtefactById(id)?.GetMuseumValue() ?? 0);

    public List<ExpeditionArcheologist> GetListAvailableArcheologists(bool forceRefresh = false) =>
        GetOffer(ref listAvailableArcheologists, PREFS_AVAILABLE_ARCHEOLOGISTS, forceRefresh, GenerateArcheologists);

    /// <summary>No hero is ever for hire.</summary>
    public List<ExpeditionArcheologist> GetListAvailableHeroArcheologists() => null;

    public void SaveAvailableArcheologists() => SaveIfLoaded(PREFS_AVAILABLE_ARCHEOLOGISTS, listAvailableArcheologists);

    public List<ExpeditionArcheologist> GenerateArcheologists() =>
        [.. Enumerable.Range(0, ExpeditionsData.AvailableArcheologists).Select(_ => GenerateArcheologist())];

    public bool HireArcheologist(SportsTeam coachTeam, ExpeditionArcheologist archeologist)
    {
        var price = archeologist.GetHirePrice();
        // A hero needs neither a place in the crew nor to be on offer. Anyone else must be in the
        // current offer, which this test loads or draws if need be.
        var hasPlace = archeologist.IsHeroArcheologist ||
            (GetListAvailableArcheologists().Contains(archeologist) && !GetExpeditionCrew().IsListArcheologistsFull());
        if (coachTeam.TrainingPoints < price || !hasPlace)
        {
            return false;
        }

        DravikEngine.SpendTrainingPoints(coachTeam, price, "expedition_hire");
        GetExpeditionCrew().HireNewArcheologist(archeologist);
        // The list may still be null after a hero's hire, since the test above then skips loading
        // it; SaveAvailableArcheologists likewise does nothing in that case.
        listAvailableArcheologists?.Remove(archeologist);
        SaveExpeditionCrew();
        SaveAvailableArcheologists();
        return true;
    }

    /// <summary>Pays for an expedition that is about to start; false when the team can't afford the plan.</summary>
    public bool PayForExpedition(SportsTeam coachTeam, Expedition.BudgetLevel budgetLevel)
    {
        var price = ExpeditionsData.GetBudgetPrice(budgetLevel);
        if (coachTeam.TrainingPoints < price)
        {
            return false;
        }

        DravikEngine.SpendTrainingPoints(coachTeam, price, "expedition_budget");
        return true;
    }

    public void FireArcheologist(string archeologistId)
    {
        GetExpeditionCrew().FireArcheologist(archeologistId);
        SaveExpeditionCrew();
    }

    public ExpeditionArcheologist GetBestArcheologistForChoice(ExpeditionChoice choice) => DrawCrewMember();

    private static ExpeditionArcheologist GenerateArcheologist()
    {
        var archeologist = new ExpeditionArcheologist { Age = RandomExtension.NextInt(24, 60) };
        archeologist.GenerateAvatar();
        archeologist.GenerateNames(DataContainer.Instance.ProceduralTextEngine.ProceduralTextMetadata);
        return archeologist;
    }

    /// <summary>
    /// Draws one member at random. An empty crew is only logged here, so PlayStoryChoice and
    /// TransformText test the result for null.
    /// </summary>
    private ExpeditionArcheologist DrawCrewMember()
    {
        if (Crew.Count == 0)
        {
            Logger.LogError("The expedition has no archeologist in its crew.");
        }

        return Crew.Sample();
    }
}
