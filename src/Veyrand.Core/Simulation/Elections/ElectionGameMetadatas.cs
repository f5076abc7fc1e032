namespace Veyrand.Core.Simulation;

/// <summary>The catalogue of political decisions.</summary>
public class ElectionGameMetadatas
{
    public List<ElectionDecision> ListDecisions = [];
}
