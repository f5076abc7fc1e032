using Veyrand.Core.Foundation;

namespace Veyrand.Core.Goals;

/// <summary>How far the account has climbed on each faction's ladder.</summary>
[Stored]
public class MasteryPlayerData
{
    public Dictionary<string, int> MapFactionIdAndCurrentGoalIndex { get; set; } = [];

    public int GetCurrentGoalIndex(string factionId) => MapFactionIdAndCurrentGoalIndex.GetValueOrDefault(factionId ?? "");

    public void UnlockGoalForFaction(string factionId) => MapFactionIdAndCurrentGoalIndex[factionId ?? ""] = GetCurrentGoalIndex(factionId) + 1;
}
