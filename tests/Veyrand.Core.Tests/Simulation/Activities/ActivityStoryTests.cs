using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;
using Budget = Veyrand.Core.Simulation.VeyrandSuperActivityMetadata.VeyrandSuperActivityBudgetOption;
using EventType = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;
using Goal = Veyrand.Core.Simulation.VeyrandSuperActivityMetadata.VeyrandSuperActivityGoal;

namespace Veyrand.Core.Tests.Simulation;

public sealed class ActivityStoryTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    private static VeyrandEventDirectorEngine Director => VeyrandEventDirectorEngine.Instance;

    private List<VeyrandActivityMetadata> Chains =>
        game.Driver.ActivityMetadatas.ListActivities.FindAll(
            activity => activity is { Type: VeyrandActivityMetadata.ActivityType.ChainOfEvents, MinNumberOfEvents: > 0 });

    [Fact]
    public void Twenty_activities_have_a_beginning_a_middle_and_an_end_of_their_own()
    {
        var parts = Chains.SelectMany(
            chain => GetStarts(chain).Concat(chain.ListTriggerEvents.Distinct()).Append(chain.EndTriggerEvent).Select(type => (chain.Id, Type: type)))
            .ToList();

        Assert.True(Chains.Count >= 20, $"only {Chains.Count} activities tell a story");
        Assert.DoesNotContain(parts, part => part.Type == EventType.Generic);
        Assert.Empty(
            parts.GroupBy(part => part.Type, part => part.Id).Where(users => users.Count() > 1).Select(users => $"{users.Key}: {string.Join(", ", users)}"));
    }

    [Fact]
    public void An_activity_tells_all_that_was_paid_for_and_nothing_twice()
    {
        var guest = VeyrandCharacterEngine.Instance.GetListDirectSubjectsOfAge(game.Player)[0];
        for (var round = 0; round < 5; round++)
        {
            foreach (var chain in Chains)
            {
                if (GetSuperActivity(chain) is { } great)
                {
                    great.ListGoals.ForEach(
                        goal => Play(chain, goal.DoEventsNeedTargetNpc ? guest : null, great.ListBudgetOptions.MaxBy(budget => budget.EventsCount), goal));
                }
                else
                {
                    Play(chain, guest, null, null);
                }
            }
        }

        Assert.Equal("", game.Failures);
    }

    public void Dispose() => game.Dispose();

    private static VeyrandSuperActivityMetadata GetSuperActivity(VeyrandActivityMetadata chain) =>
        chain.IsSuperActivity ? Director.VeyrandSuperActivityMetadatas.GetActivityMetadataById(chain.SuperActivityId) : null;

    private static IEnumerable<EventType> GetStarts(VeyrandActivityMetadata chain) =>
        GetSuperActivity(chain)?.ListGoals.Select(goal => goal.HasOverrideStartTriggerEvent ? goal.OverrideStartTriggerEvent : chain.StartTriggerEvent)
            .Distinct()
        ?? [chain.StartTriggerEvent];

    private void Play(VeyrandActivityMetadata chain, VeyrandNpc guest, Budget budget, Goal goal)
    {
        var earlier = game.Driver.ListTriggerEvents.ToList();
        Director.StartActivityEventsChain(game.Player, chain, game.World, guest, null, false, budget, goal);
        var stories = game.Driver.ListTriggerEvents.Except(earlier).ToList();
        var told = $"{chain.Id} {goal?.GetLabel()}: {string.Join(", ", stories.Select(story => story.Id))}";

        Assert.True(stories.Count >= (budget?.EventsCount ?? chain.MinNumberOfEvents) + 2, "too short: " + told);
        Assert.True(stories.DistinctBy(story => story.Id).Count() == stories.Count, "repeats itself: " + told);
        foreach (var story in stories)
        {
            game.Player.Health = 100;
            game.Driver.DisplayTriggerEvent(story, true);
        }
    }
}
