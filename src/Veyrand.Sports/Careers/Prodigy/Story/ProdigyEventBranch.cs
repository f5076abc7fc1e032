using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Careers;

/// <summary>A passage of a scene, with the ways that lead on from it.</summary>
public class ProdigyEventBranch
{
    public string Id = RandomExtension.GenerateId();
    public string Text;
    public List<ProdigyEventBranchChoice> ListChoices = [];
}
