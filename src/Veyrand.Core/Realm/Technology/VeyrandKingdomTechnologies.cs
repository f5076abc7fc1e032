namespace Veyrand.Core.Realm;

/// <summary>What a kingdom knows, studies and could study next.</summary>
public class VeyrandKingdomTechnologies
{
    public List<string> ListPoolAvailableTechnologies { get; set; }

    public List<VeyrandResearch> ListResearches { get; set; }

    public List<string> listUnlockedTechnologies;

    public VeyrandKingdomTechnologies()
    {
        ListPoolAvailableTechnologies = [];
        ListResearches = [];
        listUnlockedTechnologies = [];
    }

    public bool IsTechnologyUnlocked(string id) => listUnlockedTechnologies.Contains(id);

    public bool IsResearchingTech(VeyrandTechnology technology)
    {
        foreach (var research in ListResearches)
        {
            if (research.TechnologyId == technology.Id)
            {
                return true;
            }
        }

        return false;
    }

    public void AddPoolAvailableTechnology(VeyrandTechnology technology)
    {
        if (!ListPoolAvailableTechnologies.Contains(technology.Id))
        {
            ListPoolAvailableTechnologies.Add(technology.Id);
        }
    }

    public void AddPoolAvailableTechnologies(List<VeyrandTechnology> technologies)
    {
        foreach (var technology in technologies)
        {
            ListPoolAvailableTechnologies.Add(technology.Id);
        }
    }

    public void StartResearch(VeyrandResearch research)
    {
        ListPoolAvailableTechnologies.Remove(research.TechnologyId);
        ListResearches.Add(research);
    }

    public void FinishResearch(VeyrandResearch research) => listUnlockedTechnologies.Add(research.TechnologyId);

    public void AddResearchProgress(int progress)
    {
        foreach (var research in ListResearches)
        {
            research.AddProgress(progress);
        }
    }

    public void ImportTechFromOtherKingdom(VeyrandKingdom kingdom) =>
        listUnlockedTechnologies = [.. kingdom.GetTechnologies().listUnlockedTechnologies];

    public void ResetKingdomTechForNextEra(VeyrandKingdom kingdom, List<VeyrandTechnology> listTechnologies)
    {
        ListPoolAvailableTechnologies = [];
        ListResearches = [];
        listUnlockedTechnologies = [];
        foreach (var technology in listTechnologies)
        {
            if (technology.Rarity == VeyrandTechnology.TechnologyRarity.Common && technology.MinEra <= kingdom.CurrentEra)
            {
                listUnlockedTechnologies.Add(technology.Id);
            }
        }
    }
}
