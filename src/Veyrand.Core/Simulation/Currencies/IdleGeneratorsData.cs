using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>The catalogue of income sources that can be bought.</summary>
[Catalogue("monument-generators")]
public class IdleGeneratorsData
{
    public List<IdleGenerator> listGenerators = [];

    public IdleGenerator GetGeneratorByRevenueType(int revenueType) => listGenerators.Find(generator => generator.revenueType == revenueType);

    public IdleGenerator GetGeneratorById(int id) => listGenerators.Find(generator => generator.Id == id);
}
