namespace Veyrand.Core.Simulation;

/// <summary>A political decision and whom it pleases or angers.</summary>
public class ElectionDecision
{
    public string Title;
    public DecisionType Type;
    public string Details;
    public List<ElectionEffect> ListEffects = [];

    public enum DecisionType
    {
        Economics = 0,
        Social = 1,
        Environment = 2,
        ForeignPolicy = 3,
        Military = 4,
        Business = 5,
    }
}
