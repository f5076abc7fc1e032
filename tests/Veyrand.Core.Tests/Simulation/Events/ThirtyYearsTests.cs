using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Simulation;

/// <summary>Somebody plays for thirty years and does what players do.</summary>
public sealed class ThirtyYearsTests
{
    private static readonly string[] Missing = ["No trigger event found", "No chronicle metadata found", "echnology not found"];

    [Theory]
    [Trait("Speed", "Slow")]
    [InlineData("long-live-the-king")]
    [InlineData("a-county-of-ones-own")]
    [InlineData("the-back-stairs")]
    public void The_life_of_a_king_a_count_or_a_courtier_is_full_of_different_stories(string scenario)
    {
        using var game = TestGame.StartRealWorld(scenario, 3);
        game.Driver.GetSaveSettings().OnTutorialStepCompleted(true, -1);
        var player = new Random(5);
        for (var month = 0; month < 365 && !game.Driver.IsScenarioFinished(); month++)
        {
            // This player answers blindly and looks for no spouse, so the house would die with the first bad choices.
            game.Player.Health = 100;
            game.RunDays(30);
            VeyrandEventDirectorEngine.Instance.GetListEventsInQueue().ForEach(news => game.Driver.DisplayTriggerEvent(news, true));
            Undertake(game, player);
        }

        Assert.Equal("", game.Failures);
        Assert.Empty(
            game.Platform.Host.Log.Where(line => Array.Exists(Missing, text => line.Message.Contains(text, StringComparison.Ordinal)))
                .Select(line => line.Message)
                .Distinct());
        var stories = game.Platform.Ui.ShownEvents.Select(story => story.Id).ToHashSet();
        var years = game.World.CurrenDayIndex / 365;

        // A house may die out early, though not within five years; until then its years were full ones.
        Assert.True(stories.Count >= Math.Clamp(10 * years, 50, 100), $"only {stories.Count} different events in {years} years");
        if (scenario == "long-live-the-king")
        {
            // An event's wordings take turns, so none is read more than four times until all have been.
            Assert.Empty(
                game.Platform.Ui.ShownEvents.GroupBy(story => story.Id)
                    .Where(told => told.Count() > 4 * told.First().ListPossibleTexts.Count)
                    .Select(told => $"{told.Key}: told {told.Count()} times in {told.First().ListPossibleTexts.Count} wordings"));
        }
    }

    /// <summary>Starts one of the things that the player can afford.</summary>
    private static void Undertake(TestGame game, Random player)
    {
        var director = VeyrandEventDirectorEngine.Instance;
        var npc = game.Player;
        var open = director.GetListAvailableActivities(npc, VeyrandActivityMetadata.ActivityUiScreen.Activities)
            .Where(
                activity => activity.Type == VeyrandActivityMetadata.ActivityType.ChainOfEvents && activity.GoldCost <= npc.Gold &&
                    director.CanPlayActivity(activity.Id, game.World))
            .ToList();
        if (open.Count > 0)
        {
            var activity = open[player.Next(open.Count)];
            npc.ChangeGold(-activity.GoldCost, "activity");
            director.StartActivityEventsChain(npc, activity, game.World);
        }
    }
}
