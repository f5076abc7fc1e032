using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>A word and others that may stand in its place.</summary>
public class ProceduralTextSynonym
{
    public string Token;
    public List<string> ListSynonyms = [];
    public bool IsTokenAValidChoice = true;

    public string GetTokenOrSynonym() => RandomExtension.SampleWording(IsTokenAValidChoice ? [.. ListSynonyms, Token] : ListSynonyms);
}
