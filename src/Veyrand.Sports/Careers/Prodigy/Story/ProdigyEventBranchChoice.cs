using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Careers;

/// <summary>An answer that leads to another passage.</summary>
public class ProdigyEventBranchChoice
{
    public string Id = RandomExtension.GenerateId();
    public string Text;
    public string NextBranchId;
    public string Mood;
}
