/*
 * Remembers how each play fared and picks the play with the best rating for a situation.
 * OnGameFinished sorts the plays of a game into two dictionaries, one per side, and passes each to
 * its FootballStrategyNode, which does the counting. GetBestStrategy then asks the nodes of one
 * side for their ratings.
 */
namespace Veyrand.Sports.Football;

/// <summary>A team's memory of which plays work, for its offence and for the defences it has met.</summary>
public class FootballStrategyLearner
{
    /// <summary>
    /// Returned by GetBestStrategy while the chosen side has no nodes, so callers must check for it
    /// before looking up a play.
    /// </summary>
    public const int NothingLearned = -1;

    public Dictionary<int, FootballStrategyNode> mapOffenseStrategyIdAndNode = [];
    public Dictionary<int, FootballStrategyNode> mapDefenseStrategyIdAndNode = [];

    public void OnGameFinished(List<FootballStrategyContext> results)
    {
        foreach (var play in results)
        {
            // Ids from 100 up are defences: 107 becomes defence 7, while 7 stays offence 7.
            // Offence ids must therefore stay below 100.
            var isOffense = play.StrategyId < FootballStrategyContext.DefenseIdOffset;
            var id = isOffense ? play.StrategyId : play.StrategyId - FootballStrategyContext.DefenseIdOffset;
            var nodes = GetNodes(isOffense);
            if (!nodes.TryGetValue(id, out var node))
            {
                nodes[id] = node = new FootballStrategyNode { StrategyId = id };
            }

            node.OnPlay(play);
        }
    }

    /// <summary>The id of the best play for the situation; among equals the one learned first.</summary>
    public int GetBestStrategy(FootballStrategyContext context, bool isOffense) =>
        GetNodes(isOffense).Values.MaxBy(node => node.GetNodeRating(context))?.StrategyId ?? NothingLearned;

    /// <summary>
    /// The list is new, but its nodes are the live ones.
    /// </summary>
    public List<FootballStrategyNode> GetListOffenseNodes() => [.. mapOffenseStrategyIdAndNode.Values];

    public List<FootballStrategyNode> GetListDefenseNodes() => [.. mapDefenseStrategyIdAndNode.Values];

    public void Reset()
    {
        mapOffenseStrategyIdAndNode.Clear();
        mapDefenseStrategyIdAndNode.Clear();
    }

    public string GetDebugKnowledge() =>
        "Offense\n" + string.Concat(mapOffenseStrategyIdAndNode.Values.Select(node => $"Node for {node.StrategyId}: {node.GetDebugKnowledge()}\n"));

    private Dictionary<int, FootballStrategyNode> GetNodes(bool isOffense) => isOffense ? mapOffenseStrategyIdAndNode : mapDefenseStrategyIdAndNode;
}
