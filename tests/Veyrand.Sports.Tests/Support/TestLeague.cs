using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.League.Hosting;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Driver;
using Veyrand.Sports.Football;
using Xunit;

namespace Veyrand.Sports.Tests.Support;

/// <summary>A real league in memory, run by the program's own host. Any logged error fails the test: at the step that logs it, or at the end.</summary>
public sealed class TestLeague : IDisposable
{
    private TestLeague(LeagueHost host) => Host = host;

    public LeagueHost Host { get; }

    public Season Season => Host.Season;

    public SportsTeam CoachTeam => Host.CoachTeam;

    /// <summary>Holds the designer data.</summary>
    public DravikEngine Driver => Host.Driver;

    public BasketballSeason Basketball => (BasketballSeason)Season;

    public BaseballSeason Baseball => (BaseballSeason)Season;

    public FootballSeason Football => (FootballSeason)Season;

    public static TheoryData<DataContainer.GameType> Sports =>
        [DataContainer.GameType.Basketball, DataContainer.GameType.Baseball, DataContainer.GameType.Football];

    /// <summary>A new league on the first day of its regular season, as in a new run of the program.</summary>
    public static TestLeague Start(DataContainer.GameType sport, int seed = 1, SeasonConfig config = null)
    {
        FreshProcess.Begin();
        return new TestLeague(LeagueHost.Open(new LeagueOptions(sport) { Seed = seed, Config = config ?? new SeasonConfig() }));
    }

    /// <summary>A record as it comes back from the disk.</summary>
    public static T SaveAndLoad<T>(T record) => (T)SaveSerializer.Deserialize("TEST", SaveSerializer.Serialize("TEST", record));

    /// <summary>One day; after a final, the roll-over with the whole offseason.</summary>
    public void Step() => Host.Step();

    public void PlayDays(int days)
    {
        for (var day = 0; day < days; day++)
        {
            Step();
        }
    }

    public void PlayUntil(Func<bool> isReached, int mostSteps = 1000)
    {
        for (var step = 0; !isReached(); step++)
        {
            Assert.True(step < mostSteps, "The league never got there");
            Step();
        }
    }

    /// <summary>Plays to the end of the next final.</summary>
    public void PlaySeason() => Host.PlaySeason();

    public void Dispose()
    {
        Host.Dispose();
        Assert.True(Host.Errors.Count == 0, string.Join("\n", Host.Errors));
    }
}
