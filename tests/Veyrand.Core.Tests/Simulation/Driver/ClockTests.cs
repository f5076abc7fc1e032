using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Simulation;

public sealed class ClockTests
{
    [Fact]
    public void However_long_a_frame_takes_one_day_passes_at_most()
    {
        using var game = TestGame.Start();
        game.Driver.OnPauseClick();
        var dayLength = game.Driver.GetGameSpeedDayLoopDuration();

        game.Platform.RunFrame(dayLength * 2.5f);
        Assert.Equal(1, game.World.CurrenDayIndex);

        // What exceeded the first day is dropped; the second day needs its full length.
        game.Platform.RunFrame(dayLength * 0.75f);
        Assert.Equal(1, game.World.CurrenDayIndex);
        game.Platform.RunFrame(dayLength * 0.25f);
        Assert.Equal(2, game.World.CurrenDayIndex);
    }

    [Fact]
    public void Reasons_to_pause_cannot_undo_each_other_and_end_with_whoever_has_them()
    {
        using var game = TestGame.Start();
        using var page = new CancellationTokenSource();
        var driver = game.Driver;
        driver.OnPauseClick();

        var dialog = driver.HoldPause(TestContext.Current.CancellationToken);
        driver.HoldPause(page.Token);
        driver.OnPauseClick();
        dialog.Dispose();
        Assert.True(driver.IsGamePaused);
        page.Cancel();
        Assert.False(driver.IsGamePaused);

        // Whoever has gone already holds nothing.
        driver.HoldPause(page.Token);
        Assert.False(driver.IsGamePaused);

        // The button lets the game run where it may, and then pauses it for longer than the hold lasts.
        dialog = driver.HoldPause(TestContext.Current.CancellationToken, yieldsToPlayer: true);
        driver.OnPauseClick();
        Assert.False(driver.IsGamePaused);
        driver.OnPauseClick();
        dialog.Dispose();
        Assert.True(driver.IsGamePaused);
    }

    [Fact]
    public void A_failing_engine_pauses_the_game_with_a_message_and_the_next_day_runs()
    {
        using var game = TestGame.Start();
        game.RunDays(3);
        var kingdoms = game.World.ListKingdoms;

        game.World.ListKingdoms = null;
        game.RunDay();

        Assert.True(game.Driver.IsGamePaused);
        Assert.NotEmpty(game.Platform.Ui.Messages);

        game.World.ListKingdoms = kingdoms;
        var day = game.World.CurrenDayIndex;
        game.RunDays(2);
        Assert.Equal(day + 2, game.World.CurrenDayIndex);
        Assert.Single(game.Platform.Ui.Messages);
    }

    [Fact]
    public void Events_of_one_day_are_shown_one_after_another_and_time_stands_still_under_them()
    {
        var duel = new VeyrandTriggerEvent
        {
            Trigger = VeyrandTriggerEvent.TriggerEvent.DuelWon,
            IsImmediate = true,
            Title = "Won",
            ListPossibleTexts = ["You won."],
        };
        using var game = TestGame.Start(changeCatalogues: driver => driver.EventMetadatas = new VeyrandEventMetadatas { ListTriggerEvents = [duel] });
        var popups = new List<TaskCompletionSource<bool>>();
        game.Platform.Ui.Answer = (_, _) =>
        {
            popups.Add(new TaskCompletionSource<bool>());
            return popups[^1].Task;
        };
        game.Driver.GetSaveSettings().AreRandomEventsDisabled = true;
        game.Driver.OnPauseClick();

        for (var i = 0; i < 3; i++)
        {
            game.Driver.TriggerEvent(VeyrandTriggerEvent.TriggerEvent.DuelWon, [], 0);
        }

        for (var shown = 1; shown <= 3; shown++)
        {
            game.Platform.RunFrame(5);
            Assert.Equal(shown, popups.Count);
            Assert.Equal(0, game.World.CurrenDayIndex);
            popups[^1].SetResult(true);
        }

        game.Platform.RunFrame(5);
        game.Platform.RunFrame(5);
        Assert.Equal(3, popups.Count);
        Assert.True(game.World.CurrenDayIndex > 0);
    }
}
