/*
 * Checks that progress on an ordered list of mastery goals is kept per faction and is found again
 * by an engine opened later. Each call of Open gives a new engine on the same three goals, so what
 * it knows of earlier achievements cannot come from its own fields.
 */
using Veyrand.Core.Goals;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Goals;

public sealed class MasteryTests
{
    [Fact]
    public void Each_factions_ladder_is_climbed_in_its_order_and_outlives_the_program()
    {
        using var game = TestGame.WithoutWorld();
        var ladders = new MasteryMetadatas { ListGoals = [Goal("north", 1), Goal("south", 2), Goal("north", 2)] };
        var engine = Open("north");
        // Type 2 comes before its turn, as north still stands at type 1, and counts for nothing.
        engine.OnGoalAchieved((MasteryGoal.GoalType)2);
        engine.OnGoalAchieved((MasteryGoal.GoalType)1);

        Assert.Same(ladders.ListGoals[2], Open("north").GetCurrentGoal());
        Assert.Same(ladders.ListGoals[1], Open("south").GetCurrentGoal());
        engine.OnGoalAchieved((MasteryGoal.GoalType)2);
        Assert.Null(Open("north").GetCurrentGoal());

        static MasteryGoal Goal(string faction, int type) => new() { FactionId = faction, Type = (MasteryGoal.GoalType)type };

        VeyrandMasteryEngine Open(string faction)
        {
            var opened = new VeyrandMasteryEngine();
            opened.Init(ladders);
            opened.SetCurrentFaction(faction);
            return opened;
        }
    }
}
