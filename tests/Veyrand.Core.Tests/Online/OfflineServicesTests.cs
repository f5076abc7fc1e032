/*
 * Tests the first days' rewards, the daily reminder, remote configuration and the check on picture
 * addresses without a real service behind them. The test class plays the outside world itself: it
 * collects rewards, answers configuration requests and supplies the time. Tests advance the field
 * now, which the static clock reads, and Dispose restores the real clock.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Online;

public sealed class OfflineServicesTests : IDisposable, ILiveOpsRewardConsumer, IRemoteConfiguration
{
    private readonly TestGame game = TestGame.WithoutWorld();
    private readonly List<LiveOpsItemReward> received = [];
    private DateTimeOffset now = DateTimeOffset.UtcNow;

    /// <summary>
    /// The lambda reads the field at each call, so changing now moves the clock.
    /// </summary>
    public OfflineServicesTests() => TimeUtils.Clock = () => now;

    [Fact]
    public void First_days_rewards_come_one_a_day_across_runs_and_then_end()
    {
        var catalogue = CatalogueShelf.Get<LiveOpsCoeurMetadatas>("first-days");
        // Twenty steps of twelve hours cover ten days. A reward is due on even steps below 14,
        // which makes seven. The new manager in each pass must find its progress in storage.
        for (var halfDay = 0; halfDay < 20; halfDay++, now = now.AddHours(12))
        {
            var manager = new LiveOpsManager { LiveOpsCoeurMetadatas = catalogue };
            Assert.Equal(halfDay % 2 == 0 && halfDay < 14, manager.CanClaimFirstDaysPromoReward(this));
            // Called even when nothing is due; any reward paid then would show up in the final
            // comparison.
            manager.ClaimNextFirstDaysReward(this);
        }

        Assert.Equal(catalogue.ListFirstDaysPromoRewards, received);
    }

    [Fact]
    public void A_reminder_shows_once_when_its_day_has_passed()
    {
        NotificationHelper.ScheduleDailyBonusNotification();
        // The checks come 13, 26 and 39 hours after scheduling: too early, due, and already shown.
        foreach (var toasts in new[] { 0, 1, 1 })
        {
            now = now.AddHours(13);
            NotificationHelper.ShowDueReminder();
            Assert.Equal(toasts, game.Platform.Ui.Toasts.Count);
        }
    }

    /// <summary>
    /// Plain keys read the events source, where "3" is accepted but "2.5" gives the fallback. Keys
    /// with the firebase_ prefix read the other source, which has no "firebase_whole".
    /// </summary>
    [Theory]
    [InlineData("unity_half", -1f)]
    [InlineData("firebase_half", 2.5f)]
    [InlineData("half", -1f)]
    [InlineData("whole", 3f)]
    [InlineData("firebase_whole", -1f)]
    [InlineData(null, -1f)]
    public void A_keys_prefix_chooses_its_configuration(string key, float expected)
    {
        GamePlatform.Connect(ServerConnection.To("http://127.0.0.1:1"));
        GamePlatform.Configuration = this;
        Assert.Equal(expected, new VeyrandAnalyticsSender().GetRemoteConfigFloat(key, -1f));
    }

    /// <summary>
    /// Port 50801 begins with 5080, so comparing addresses by their opening characters would let it
    /// through. Under public/data, only the images folder is open to a name without an extension.
    /// </summary>
    [Theory]
    [InlineData("npc/anne", true)]
    [InlineData("npc/../x", false)]
    [InlineData("https://pictures.example/a.png", true)]
    [InlineData("http://pictures.example/a.png", false)]
    [InlineData("http://127.0.0.1:5080/a.png", true)]
    [InlineData("http://127.0.0.1:50801/a.png", false)]
    [InlineData("http://127.0.0.1:5080/public/data/images/anne", true)]
    [InlineData("http://127.0.0.1:5080/public/data/anne", false)]
    public void Pictures_come_by_https_or_from_the_games_server(string url, bool isValid)
    {
        GamePlatform.Connect(ServerConnection.To("http://127.0.0.1:5080"));
        Assert.Equal(isValid, RegexUtilities.ValidateImageUrl(url));
    }

    public Task<Dictionary<string, string>> Fetch(ConfigurationSource source) => Task.FromResult<Dictionary<string, string>>(
        source == ConfigurationSource.Events ? new() { ["half"] = "2.5", ["whole"] = "3", ["firebase_whole"] = "3" } : new() { ["firebase_half"] = "2.5" });

    void ILiveOpsRewardConsumer.ConsumeReward(LiveOpsItemReward reward) => received.Add(reward);

    /// <summary>
    /// Moves with the clock, so by this date the account never grows older and the rewards must end
    /// for another reason.
    /// </summary>
    public DateTime GetAccountCreationTime() => now.DateTime;

    public void Dispose()
    {
        TimeUtils.Clock = () => DateTimeOffset.UtcNow;
        game.Dispose();
    }
}
