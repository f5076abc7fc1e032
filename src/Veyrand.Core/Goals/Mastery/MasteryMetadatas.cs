namespace Veyrand.Core.Goals;

/// <summary>The ladders of mastery goals.</summary>
public class MasteryMetadatas
{
    public List<MasteryGoal> ListGoals = [];

    public MasteryGoal GetGoalById(string id) => ListGoals.Find(goal => goal.Id == id);

    public List<MasteryGoal> GetGoalsByFactionId(string factionId) => ListGoals.FindAll(goal => goal.FactionId == factionId);
}
