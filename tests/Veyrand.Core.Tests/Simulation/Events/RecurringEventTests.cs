/*
 * Checks how the event director spaces out repeated stories and how its queue treats recurring
 * reports. One test plays the days by hand, drawing and recording one story a day, and the other
 * queues copies of records and counts what remains. xUnit builds a new instance for each case, so
 * each starts with its own game.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;
using EventType = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Core.Tests.Simulation;

/// <summary>What comes again every year: other stories first, and never a heap of old reports.</summary>
public sealed class RecurringEventTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Every_story_of_its_kind_is_told_before_one_returns_and_none_returns_soon()
    {
        var stories = game.Driver.EventMetadatas.GetListEventsOfType(EventType.NpcAsksForMoney);
        var director = VeyrandEventDirectorEngine.Instance.EventDirectorData;
        var told = new List<string>();
        for (var day = 0; day < stories.Count * 3; day++)
        {
            var story = director.LeaveOutRecentEvents(stories).Sample();
            told.Add(story.Id);
            // The draw must be recorded before the next turn, because the filter above works from
            // what was recorded.
            director.OnEventDrawn(story.Id, day);
        }

        Assert.Equal(stories.Count, told.Take(stories.Count).Distinct().Count());
        // With 9 stories the window is 9 * 2 / 3 = 6, so a story must differ from the 6 told
        // before it. Early turns have a shorter window, and the first has none.
        Assert.All(told.Select((id, turn) => (id, turn)), one =>
            Assert.DoesNotContain(one.id, told.Take(one.turn).TakeLast(stories.Count * 2 / 3)));
    }

    [Theory]
    [InlineData(EventType.EconomyReport, 1)]
    [InlineData(EventType.YearlyMagazine, 1)]
    [InlineData(EventType.TruceExpired, 2)]
    public void The_report_of_this_year_takes_the_place_of_the_last_ones(EventType type, int expected)
    {
        foreach (var record in game.Driver.EventMetadatas.GetListEventsOfType(type).Take(2))
        {
            VeyrandEventDirectorEngine.Instance.AddEventToQueue(game.Driver.EventMetadatas.CopyOf(record));
        }

        Assert.Equal(expected, VeyrandEventDirectorEngine.Instance.GetListEventsInQueue().Count);
    }
}
