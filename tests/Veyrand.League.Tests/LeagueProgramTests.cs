/*
 * Runs the league program and checks its text, its JSON report and its stored data. Most tests
 * call Run, which executes the command in this process on fresh engines and captures both streams;
 * those about kills and closed pipes start a real process. Several compare an undisturbed run with
 * an interrupted one under the same seed, so they rely on equal seeds giving equal results. Each
 * test works in a temporary folder of its own, which Dispose deletes.
 */
using System.Diagnostics;
using System.Text.Json;
using System.Text.RegularExpressions;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.League.Hosting;
using Veyrand.League.Reporting;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;
using Xunit;

namespace Veyrand.League.Tests;

public sealed class LeagueProgramTests : IDisposable
{
    /// <summary>
    /// xUnit creates a new instance for each test case, so no case sees another's league or report.
    /// The data folder below it does not exist until a league is stored there.
    /// </summary>
    private readonly string folder = Directory.CreateTempSubdirectory("league-test-").FullName;

    private string Data => Path.Combine(folder, "data");

    private string ReportFile => Path.Combine(folder, "report.json");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>
    /// The numbers are the regular-season games of each club and the players drafted in a season.
    /// </summary>
    [Theory]
    [InlineData("basketball", 82, 60)]
    [InlineData("baseball", 82, 90)]
    [InlineData("football", 16, 120)]
    public void Two_seasons_add_up(string sport, int gamesEach, int drafted)
    {
        var run = Run(sport, "--seasons", "2", "--seed", "7", "--report", ReportFile);

        Assert.Equal((0, ""), (run.ExitCode, run.Error));
        // Angle brackets, braces or escape characters would be markup, placeholders or terminal
        // colours left in the plain text.
        Assert.DoesNotMatch(@"[<>{}\e]", run.Output);
        Assert.All(["Standings", "Playoffs", "Champion: ", "Most valuable player", "Leaders", "From the papers"], part => Assert.Contains(part, run.Output));
        var report = ReadReport();
        // Both seasons draft the same number, but free agents are expected only in the second.
        Assert.Equal([(1, drafted, false), (2, drafted, true)], report.Seasons.Select(season => (season.Number, season.Drafted, season.FreeAgentsSigned > 0)));
        foreach (var season in report.Seasons)
        {
            // Counts wins from the games themselves, to hold them against the standings. A club
            // without a win has no entry here, so it is looked up with a default of 0.
            var wins = season.Games.Where(game => !game.Playoffs).CountBy(game => game.GetWinner()).ToDictionary();
            Assert.Equal(30, season.Teams.Count);
            Assert.All(season.Teams, team => Assert.Equal((wins.GetValueOrDefault(team.Id), gamesEach), (team.Wins, team.Wins + team.Losses)));
            Assert.DoesNotContain(season.Games, game => game.HomeScore == game.AwayScore);
            // The season's last game must be a playoff game, won by the champion.
            Assert.Equal((season.Champion, true), (season.Games[^1].GetWinner(), season.Games[^1].Playoffs));
            // A player listed by two clubs, or twice by one, would repeat his id.
            Assert.Distinct(season.Teams.SelectMany(team => team.Players).Select(player => player.Id));
        }
    }

    /// <summary>
    /// The numbers are the clubs, the games of each club and an upper bound for the highest score
    /// of the season.
    /// </summary>
    [Theory]
    [InlineData("basketball --short --16-teams --street", 16, 41, 22)]
    [InlineData("basketball --college --women", 30, 32, 200)]
    [InlineData("baseball --women --new-players --hard-injuries", 30, 82, 50)]
    [InlineData("football --hard", 30, 16, 100)]
    public void A_league_is_of_the_kind_that_was_asked_for_and_stays_so(string league, int clubs, int gamesEach, int highestScore)
    {
        string[] arguments = [.. league.Split(' '), "--data", Data, "--report", ReportFile];
        Assert.Equal("", Run(arguments).Error);

        // Names just the sport and the folder, so the kind of league has to come from what the
        // first run stored.
        var run = Run(arguments[0], "--data", Data, "--report", ReportFile, "--seasons", "2");

        Assert.Equal((0, ""), (run.ExitCode, run.Error));
        // The season count includes those already played: with one stored, asking for two plays
        // one more, and the report holds season 2 alone.
        var season = Assert.Single(ReadReport().Seasons);
        Assert.Equal((2, clubs), (season.Number, season.Teams.Count));
        Assert.All(season.Teams, team => Assert.Equal(gamesEach, team.Wins + team.Losses));
        Assert.InRange(season.Games.Max(game => Math.Max(game.HomeScore, game.AwayScore)), 10, highestScore);
    }

    [Fact]
    public void A_scenario_is_judged_after_its_last_season_and_goes_no_further()
    {
        // Matches the heading and the first line of text below it, so the comparison covers the
        // reason as well as the result.
        const string Verdict = @"== (Won|Lost) ==\s+\w.*";
        string[] scenario = ["basketball", "--scenario", "one-year-to-live", "--seed", "3", "--data", Data];
        var run = Run(scenario);
        Assert.Equal((0, ""), (run.ExitCode, run.Error));

        // Asks for three seasons, but a judged scenario is over: the stored verdict is printed
        // again and no season is played.
        var later = Run("basketball", "--data", Data, "--seasons", "3");

        Assert.Matches(Verdict, run.Output);
        Assert.Equal(Regex.Match(run.Output, Verdict).Value, Regex.Match(later.Output, Verdict).Value);
        Assert.Single(Regex.Matches(run.Output, "== Season"));
        Assert.DoesNotContain("== Season", later.Output);
    }

    [Theory]
    [InlineData("works-teams")]
    [InlineData("giants-and-sprites")]
    public void Own_clubs_are_all_in_the_league(string sample)
    {
        var file = Path.Combine(new SportsContent(DataContainer.GameType.Basketball).SportPath, "Data", "CustomRosters", sample + ".json");
        Assert.Equal("", Run("basketball", "--16-teams", "--short", "--clubs", file, "--report", ReportFile).Error);

        var names = JsonDocument.Parse(File.ReadAllText(file)).RootElement.EnumerateObject()
            .Select(club => club.Value.GetProperty("TeamMetadata").GetProperty("Name").GetString());
        // Compares the ends of the names, because a club's name in the report may have more in
        // front of the name from the file.
        Assert.All(names, name => Assert.Contains(ReadReport().Seasons[0].Teams, club => club.Name.EndsWith(name, StringComparison.Ordinal)));
    }

    /// <summary>
    /// The number is the fewest articles expected, with room for 30 more. Football may therefore
    /// print none at all.
    /// </summary>
    [Theory]
    [InlineData("basketball", 82)]
    [InlineData("baseball", 82)]
    [InlineData("football", 0)]
    public void Reading_about_a_club_prints_its_games_and_changes_no_result(string sport, int articles)
    {
        // Without a data folder both runs start from the seed, so a difference between them can
        // come only from the reading.
        string[] league = [sport, "--seed", "5", "--report", ReportFile];
        Assert.Equal("", Run(league).Error);
        // Has to be kept now, since the next run writes to the same report file.
        var unread = JsonSerializer.Serialize(ReadReport().Seasons);

        // The club's name is read from the first report before Run starts and replaces that file.
        var run = Run([.. league, "--articles", ReadReport().Seasons[0].Teams[0].Name]);

        Assert.Equal("", run.Error);
        Assert.Equal(unread, JsonSerializer.Serialize(ReadReport().Seasons));
        Assert.InRange(Regex.Count(run.Output, "^By ", RegexOptions.Multiline), articles, articles + 30);
        Assert.InRange(Regex.Count(run.Output, "^On the feed", RegexOptions.Multiline), 16 * 3, 120 * 6);
    }

    [Fact]
    public void A_league_that_is_killed_again_and_again_ends_like_one_that_was_not()
    {
        string[] league = ["football", "--seasons", "2", "--seed", "3", "--report", ReportFile];
        Run(league);
        var undisturbed = JsonSerializer.Serialize(ReadReport().Seasons[^1]);

        // Each life ends a little after a day has reached the disk, each time at another point of the next one.
        for (var lives = 0; lives < 6; lives++)
        {
            // A process of its own is needed here, as killing it must not take the tests along.
            using var process = Process.Start(new ProcessStartInfo("dotnet", [typeof(LeagueHost).Assembly.Location, .. league, "--data", Data])
            {
                RedirectStandardOutput = true,
            });
            // Keeps the redirected output flowing. A full pipe would block the child, and the
            // saves waited for would not come.
            process.BeginOutputReadLine();
            WaitForSaves(process, 4);
            // Six lives wait 0, 7, 14, 21, 28 and 35 milliseconds longer, which moves the kill to
            // different points of the work after a save.
            Thread.Sleep(lives * 7);
            process.Kill();
            process.WaitForExit();
        }

        // Runs to the end without a kill. The message must show that it took up the stored days,
        // because a league founded anew from the same seed would reach the same result.
        var last = Run([.. league, "--data", Data]);
        Assert.Equal((0, ""), (last.ExitCode, last.Error));
        Assert.Contains("Going on from day", last.Output);
        Assert.Equal(undisturbed, JsonSerializer.Serialize(ReadReport().Seasons[^1]));
        using var reopened = LeagueHost.Open(new LeagueOptions(DataContainer.GameType.Football) { DataFolder = Data });
        // Year 1 must be in the history exactly once. A season's end carried out twice after a
        // kill would add it again.
        Assert.Equal([1], DataContainer.Instance.GetSeasonHistory<FootballHistory>().Select(year => year.Year));
    }

    /// <summary>
    /// The pattern is a text that each season prints once, so two seasons must show it twice.
    /// </summary>
    [Theory]
    [InlineData("career", "Your season: ")]
    [InlineData("prodigy", "Your season: ")]
    [InlineData("high-school", @"win \d+ of 14 games")]
    [InlineData("fantasy", "The Coaches' Pool writes")]
    [InlineData("epic-tiers", "Your goals: ")]
    public void A_life_that_stops_again_and_again_is_told_like_one_that_did_not(string name, string part)
    {
        string[] life = [name, "--seasons", "2", "--seed", "3"];
        var undisturbed = Run(life);
        Assert.Equal((0, ""), (undisturbed.ExitCode, undisturbed.Error));
        Assert.Equal(2, Regex.Count(undisturbed.Output, part));
        // Refuses leftover markup, braces and escape characters, double spaces, a space before a
        // comma or full stop, and four capitals in a row.
        Assert.DoesNotMatch(@"[<{}\e]|  | [,.]|[A-Z]{4}", undisturbed.Output);
        // The nine rounds take 0, 3, 6 and so on up to 24 steps, 108 in all. The league is
        // disposed at the end of each round and opened from the same folder in the next.
        for (var stops = 0; stops < 9; stops++)
        {
            // The first time it has only been founded.
            FreshProcess.Begin();
            using var league = LeagueCommand.OpenLife(name, seed: 3, Data);
            Enumerable.Range(0, stops * 3).ToList().ForEach(_ => league.Step());
        }

        var last = Run([.. life, "--data", Data]);

        Assert.Equal((0, ""), (last.ExitCode, last.Error));
        Assert.Equal(GetLastSeason(undisturbed.Output), GetLastSeason(last.Output));
        // A folder that holds a life is refused when it is opened as a plain basketball league.
        AssertRefused("basketball", "--data", Data);

        // Cuts the output at the second season's heading, since a resumed run need not print the
        // first season again.
        static string GetLastSeason(string output) => output[output.IndexOf("== Season 2", StringComparison.Ordinal)..];
    }

    /// <summary>
    /// Follows a career across the turn of the year, when the player changes clubs, and checks that
    /// the finished year is still recorded under the club he left.
    /// </summary>
    [Fact]
    public void The_year_before_a_move_is_written_with_the_club_that_he_played_for()
    {
        FreshProcess.Begin();
        using var league = LeagueCommand.OpenLife("career", seed: 3, dataFolder: null);
        // Keeps the club of before the move, because league.CoachTeam names the new one
        // afterwards.
        var (season, left) = ((BasketballSeason)league.Season, (BasketballTeam)league.CoachTeam);
        var athlete = MyPlayerEngine.GetInstance().GetPlayerFromSeason(season);
        // Steps to the last day of the regular season. The preseason is tested as well because its
        // day counter alone does not tell it from the season.
        while (season.currentDay < season.daysInSeason - 1 || season.isPreseason)
        {
            league.Step();
        }

        // Too few wins for the playoffs, and a contract that ends: he leaves.
        (season.getTeamStatsById(left.id).wins, athlete.currentContract.remainingDuration) = (0, 1);
        league.PlaySeason();
        // Read again after the remaining games, since the wins set to 0 above may have grown by
        // then.
        var wins = season.getTeamStatsById(left.id).wins;
        // This single step passes into the next year, and everything asserted below is its effect.
        league.Step();

        Assert.NotSame(left, league.CoachTeam);
        Assert.Same(league.CoachTeam, season.GetPlayerTeamById(athlete.id));
        // The next contract has taken the place of the old one: two years remain and none is left
        // waiting.
        Assert.Equal((2, null), (athlete.currentContract.remainingDuration, athlete.nextContract));
        var year = Assert.Single(DataContainer.Instance.GetSeasonHistory<BasketHistory>());
        // The history must hold the old club's wins and no playoffs, although the new club is
        // already the player's when this is read.
        Assert.Equal((wins, false), (year.CoachWins, year.DidCoachMadePlayoffs));
        Assert.Equal(left.id, BasketballDataContainer.Instance.GetSeasonStatsHistory(1).MapPlayerIdAndHistory[athlete.id].TeamId);
    }

    [Theory]
    [InlineData(DataContainer.GameType.Basketball)]
    [InlineData(DataContainer.GameType.Baseball)]
    public void A_stored_league_goes_on_as_if_it_had_not_stopped(DataContainer.GameType sport)
    {
        // Opens or resumes a league, steps it and returns its report as text. Disposal comes after
        // the report is made and before the next call opens the folder.
        string Play(string dataFolder, int days)
        {
            FreshProcess.Begin();
            using var league = LeagueHost.Open(new LeagueOptions(sport) { Seed = 5, DataFolder = dataFolder });
            Enumerable.Range(0, days).ToList().ForEach(_ => league.Step());
            return JsonSerializer.Serialize(SeasonReport.Of(league));
        }

        // Leaves three days in the folder. Five more from there must then equal eight played in
        // one go without a folder.
        Play(Data, 3);
        Assert.Equal(Play(null, 8), Play(Data, 5));
    }

    /// <summary>
    /// HERE stands for the test's folder. It holds an empty file named "file" and, in "data", a
    /// football league founded with seed 1, so another sport, another seed or a new option
    /// contradicts what is stored there. "HERE/file/below" cannot become a folder because its
    /// parent is a file.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("hockey")]
    [InlineData("football --seasons 0")]
    [InlineData("football --seasons many")]
    [InlineData("football --seed")]
    [InlineData("football --fast")]
    [InlineData("football --data HERE/file/below")]
    [InlineData("football --data HERE/new --report HERE/missing/report.json")]
    [InlineData("baseball --data HERE/data")]
    [InlineData("football --data HERE/data --seed 2")]
    [InlineData("football --data HERE/data --no-rivalry")]
    [InlineData("baseball --college")]
    [InlineData("basketball --poor --rich")]
    [InlineData("basketball --rich --poor")]
    [InlineData("basketball --college --rich")]
    [InlineData("basketball --hard --dynamic-difficulty")]
    [InlineData("basketball --scenario nothing")]
    [InlineData("basketball --scenario dynasty --women")]
    [InlineData("baseball --scenario dynasty")]
    [InlineData("basketball --scenario dynasty career")]
    [InlineData("basketball --clubs HERE/file")]
    [InlineData("basketball --clubs HERE/missing")]
    [InlineData("football --articles Nowhere")]
    [InlineData("football career")]
    [InlineData("basketball --women career")]
    public void What_cannot_be_done_is_refused_in_one_line(string arguments)
    {
        File.WriteAllText(Path.Combine(folder, "file"), "");
        FoundStoredLeague();

        // Dropping empty entries turns the empty case into a call with no arguments at all.
        AssertRefused([.. arguments.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(argument => argument.Replace("HERE", folder))]);
    }

    /// <summary>
    /// The number is the expected exit code. A million seasons cannot be played within the time
    /// limit, so that case passes only if the program notices the closed output.
    /// </summary>
    [Theory]
    [InlineData("football --seasons 1000000 --seed 1", 1)]
    [InlineData("--help", 1)]
    [InlineData("hockey", 2)]
    public void The_program_ends_when_nobody_reads_it_any_more(string arguments, int exitCode)
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "The console there tells of a closed pipe");
        // With exec the shell becomes the program, so the exit code and the kill below concern the
        // program itself. The assembly's path is passed as $0, and "2>&-" starts it with its error
        // stream closed.
        var start = new ProcessStartInfo("sh", ["-c", $"exec dotnet \"$0\" {arguments} 2>&-", typeof(LeagueHost).Assembly.Location])
        {
            RedirectStandardOutput = true,
        };
        using var process = Process.Start(start);
        // Closes the reading end, so what the program writes from now on finds no reader.
        process.StandardOutput.Close();
        try
        {
            Assert.True(process.WaitForExit(TimeSpan.FromMinutes(5)));
            Assert.Equal(exitCode, process.ExitCode);
        }
        finally
        {
            // Stops the program if the wait ran out or an assertion failed. Once it has ended,
            // this does nothing.
            process.Kill();
        }
    }

    [Fact]
    public void A_damaged_league_is_left_as_it_is()
    {
        FoundStoredLeague();
        // Cuts larger files to their first 500 bytes, so they begin correctly but break off.
        // Smaller ones stay whole.
        foreach (var file in Directory.GetFiles(Data, "*", SearchOption.AllDirectories).Where(file => new FileInfo(file).Length > 1000))
        {
            File.WriteAllBytes(file, File.ReadAllBytes(file)[..500]);
        }

        Assert.Contains("damaged", AssertRefused("football", "--data", Data));
    }

    /// <summary>
    /// The fresh start has to come before the command, because the engines live once per process
    /// and would otherwise carry over the previous run's league.
    /// </summary>
    private static (int ExitCode, string Output, string Error) Run(params string[] arguments)
    {
        FreshProcess.Begin();
        var (output, error) = (new StringWriter(), new StringWriter());
        var exitCode = new LeagueCommand(output, error, isTerminal: false).Run(arguments);
        return (exitCode, output.ToString(), error.ToString());
    }

    /// <summary>
    /// Opening founds the league and disposing closes it, which leaves the folder for a later call
    /// to open.
    /// </summary>
    private void FoundStoredLeague() => LeagueHost.Open(new LeagueOptions(DataContainer.GameType.Football) { Seed = 1, DataFolder = Data }).Dispose();

    /// <summary>
    /// Expects a failing exit code, one line over both streams together and an unchanged folder.
    /// Returns the error text so that a caller can look at its wording.
    /// </summary>
    private string AssertRefused(params string[] arguments)
    {
        // Lists each entry with its write time, so a rewritten file shows even if its name stays.
        // A directory is not a FileInfo and is listed by its path alone. Sorting makes the two
        // lists comparable.
        List<string> ListFiles() =>
            [
                .. new DirectoryInfo(folder).GetFileSystemInfos("*", SearchOption.AllDirectories)
                    .Select(entry => $"{entry} {(entry as FileInfo)?.LastWriteTime:O}")
                    .Order(),
            ];
        var before = ListFiles();

        var run = Run(arguments);

        Assert.NotEqual(0, run.ExitCode);
        Assert.Single((run.Output + run.Error).Trim().Split('\n'));
        Assert.Equal(before, ListFiles());
        return run.Error;
    }

    /// <summary>
    /// Counts changes of the store folder's write time, looking every 15 milliseconds; two saves
    /// between two looks count as one. It also returns when the process ends by itself. The folder
    /// may be missing at first: its time is then a fixed early date, and its creation counts as a
    /// change.
    /// </summary>
    private void WaitForSaves(Process process, int count)
    {
        var store = Path.Combine(Data, "league", "Veyrand");
        for (var seen = Directory.GetLastWriteTimeUtc(store); count > 0 && !process.WaitForExit(milliseconds: 15);)
        {
            var now = Directory.GetLastWriteTimeUtc(store);
            count -= now == seen ? 0 : 1;
            seen = now;
        }
    }

    /// <summary>
    /// The Web options match the report's camel-case names to the properties.
    /// </summary>
    private LeagueReport ReadReport() => JsonSerializer.Deserialize<LeagueReport>(File.ReadAllText(ReportFile), JsonSerializerOptions.Web);
}
