/*
 * Checks what outlives a single run: the settings, the player's profile, the list of games and the
 * last errors. Most tests write through the shared DataContainer or ExceptionHandler and read the
 * result back, in two cases through a fresh instance that plays the part of the next run. The
 * clock is static too, so the test that replaces it must put it back.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Platform;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Online;

public sealed class AccountTests
{
    [Fact]
    public void Settings_profile_and_list_of_games_survive_a_restart()
    {
        using var game = TestGame.WithoutWorld();
        var container = DataContainer.Instance;
        // ToList creates the three games once, here; left lazy, the query would add new games each
        // time it was enumerated.
        var ids = Enumerable.Range(0, 3).Select(number => container.AddNewSave("scenario" + number, SaveSettings.SaveDifficulty.Hard, null)).ToList();
        container.SaveGameSettingsSync(new GameSettings { HasSoundEnabled = true });
        container.GetGlobalPlayerProfile().UnlockArtefact("sword");
        // The first claim returns 6, and the same 6 must be the whole balance after the restart.
        Assert.Equal(6, container.GetGlobalPlayerProfile().OnDailyBonusClaimed());
        container.SaveGlobalPlayerProfile();
        container.DeleteGameSave(container.GetListGameSaves()[1]);

        container = Restart();

        Assert.Equal([ids[0], ids[2]], container.GetListGameSaves().Select(save => save.GameId));
        Assert.Equal(ids[2], container.GetCurrentGameSave().GameId);
        Assert.True(container.GetGameSettingsSync().HasSoundEnabled);
        Assert.True(container.GetGlobalPlayerProfile().HasUnlockedArtefact("sword"));
        Assert.Equal(6, container.GetGlobalPlayerProfile().PremiumCurrency);
        Assert.False(container.GetGlobalPlayerProfile().CanClaimDailyBonus());
    }

    [Fact]
    public void The_daily_bonus_grows_for_ten_days_and_begins_anew()
    {
        var profile = new VeyrandGlobalPlayerProfile();

        // Claim n pays 6 times n, so the tenth pays 60 and the eleventh 6 again. The claims follow
        // at once, as claiming does not itself check that a day has passed.
        Assert.Equal([6, 12, 18, 24, 30, 36, 42, 48, 54, 60, 6], Enumerable.Range(0, 11).Select(_ => profile.OnDailyBonusClaimed()));
    }

    /// <summary>
    /// The first three values are modification dates, and the middle game, always the latest at 9,
    /// is deleted. Dates 3 and 5 leave game 2 as the next, 5 and 3 leave game 0, and two zeros
    /// leave none.
    /// </summary>
    [Theory]
    [InlineData(3, 9, 5, 2)]
    [InlineData(5, 9, 3, 0)]
    [InlineData(0, 9, 0, null)]
    public void When_the_last_game_is_deleted_the_one_played_before_it_goes_on(int first, int second, int third, int? next)
    {
        using var game = TestGame.WithoutWorld();
        var container = DataContainer.Instance;
        var ids = Enumerable.Range(0, 3).Select(_ => container.AddNewSave("scenario", SaveSettings.SaveDifficulty.Hard, null)).ToList();
        var saves = container.GetListGameSaves();
        (saves[0].LastModificationDate, saves[1].LastModificationDate, saves[2].LastModificationDate) = (first, second, third);
        container.SaveGameSaves(saves);
        // Makes the doomed game the current one, so that deleting it forces the choice of a
        // successor.
        container.SetGameSaveId(ids[1]);

        container.DeleteGameSave(saves[1]);

        Assert.Equal(next is { } number ? ids[number] : null, container.GetLastGameSaveId());
    }

    /// <summary>
    /// In the last row the claim is dated a year ahead and the check comes one hour from now, long
    /// before that date; the future claim must not block it.
    /// </summary>
    [Theory]
    [InlineData(0, 23, false)]
    [InlineData(0, 24, true)]
    [InlineData(365 * 24, 1, true)]
    public void A_daily_bonus_taken_while_the_clock_was_ahead_does_not_stop_the_next_ones(int hoursAhead, int hoursLater, bool canClaim)
    {
        using var game = TestGame.WithoutWorld();
        var (profile, now) = (DataContainer.Instance.GetGlobalPlayerProfile(), DateTimeOffset.UtcNow);
        try
        {
            TimeUtils.Clock = () => now.AddHours(hoursAhead);
            profile.OnDailyBonusClaimed();
            TimeUtils.Clock = () => now.AddHours(hoursLater);
            Assert.Equal(canClaim, profile.CanClaimDailyBonus());
        }
        finally
        {
            // Without this, a failed assertion would leave the shifted clock to the tests that
            // follow.
            TimeUtils.Clock = () => DateTimeOffset.UtcNow;
        }
    }

    [Fact]
    public void The_last_twelve_errors_are_kept_across_runs()
    {
        using var game = TestGame.WithoutWorld();
        ExceptionHandler.Instance.Init();
        // Thirteen errors, 0 to 12, are one more than is kept, so "error 0" has to go.
        for (var i = 0; i < 13; i++)
        {
            game.Platform.Host.WriteLog(LogKind.Exception, "error " + i, "at home");
        }

        // This one must be ignored; if it were kept, it would push out "error 1" as well.
        game.Platform.Host.WriteLog(LogKind.Exception, "System.Net.Http.HttpRequestException", "");
        // A new handler starts with an empty memory, so what it lists can only come from storage.
        var nextRun = new ExceptionHandler();
        nextRun.LoadCrossSessionExceptions();

        Assert.Equal(12, ExceptionHandler.Instance.ListLastExceptions.Count);
        Assert.Equal(Enumerable.Range(1, 12).Select(number => $"error {number} - at home"), nextRun.ListLastCrossSessionExceptions);
    }

    private static DataContainer Restart()
    {
        // Waiting has to come first: it acts on the old container's saver, which is out of reach
        // once the instance is reset, and unfinished writes would be missing from what the new one
        // reads.
        DataContainer.Instance.DataSaver.WaitForWrites();
        DataContainer.ResetInstance();
        DataContainer.Instance.DataSaver = new DataSaver();
        return DataContainer.Instance;
    }
}
