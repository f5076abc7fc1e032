using Veyrand.Core;
using Xunit;

namespace Veyrand.Tests;

public sealed class ResearchTests
{
    private readonly VeyrandTechnologyMetadatas catalogue;

    public ResearchTests()
    {
        HeadlessPlatform.Install();
        catalogue = GamePlatform.Assets.LoadCatalogue<VeyrandTechnologyMetadatas>("technologies");
    }

    /// <summary>A rarity whose key stands behind its own gate would end all research there.</summary>
    [Fact]
    public void A_kingdom_that_never_stops_learning_learns_everything()
    {
        var engine = VeyrandTechEngine.Instance;
        engine.Init(catalogue);
        var kingdom = new VeyrandKingdom { ComputedProvincesCount = 12 };
        var known = kingdom.GetTechnologies();
        for (var next = Learn(); next != null; next = Learn())
        {
            Assert.DoesNotContain(next.Id, known.listUnlockedTechnologies);
            known.StartResearch(new VeyrandResearch(next.Id, 1));
            known.FinishResearch(known.ListResearches[0]);
            known.ListResearches.Clear();
        }

        Assert.Equal(catalogue.ListTechnologies.Select(technology => technology.Id).Order(), known.listUnlockedTechnologies.Order());

        VeyrandTechnology Learn() => engine.GetListAvailableTechnologiesPoolForKingdom(kingdom, known).FirstOrDefault();
    }

    /// <summary>A rule that asks for a technology nobody can research would be open to all from the first day.</summary>
    [Fact]
    public void Every_kind_of_technology_can_be_researched() => Assert.Equal(
        Enum.GetValues<VeyrandTechnology.TechnologySubtype>(),
        catalogue.ListTechnologies.Where(technology => technology.IsTechEnabled()).Select(technology => technology.Subtype).Order());
}
