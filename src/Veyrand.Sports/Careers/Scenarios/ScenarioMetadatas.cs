/*
 * Finds a scenario by its id in the loaded list, or returns null when none matches.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Careers;

/// <summary>The catalogue of sports scenarios.</summary>
[Catalogue("sports-scenarios")]
public class ScenarioMetadatas
{
    public List<Scenario> ListScenarios = [];

    public Scenario GetScenarioById(string id) => ListScenarios.Find(scenario => scenario.Id == id);
}
