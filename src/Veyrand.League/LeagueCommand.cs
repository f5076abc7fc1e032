using System.CommandLine;
using System.CommandLine.Parsing;
using System.Globalization;
using Veyrand.Core.Foundation;
using Veyrand.League.Hosting;
using Veyrand.League.Lives;
using Veyrand.League.Reporting;

namespace Veyrand.League;

/// <summary>The program's arguments, and the run that they ask for.</summary>
internal sealed class LeagueCommand(TextWriter output, TextWriter error, bool isTerminal)
{
    private const int Failed = 1;
    private const int WrongArguments = 2;

    private static readonly (string Name, string Description, Func<Life> Create)[] Lives =
    [
        ("career", "Tells the life of a basketball player, from the college cup to his last game and beyond", () => new AthleteLife()),
        ("prodigy", "Tells the youth of a great talent, from school over university into the league", () => new ProdigyLife()),
        ("high-school", "Tells of a coach who leads a high-school team beside his club", () => new SchoolLife()),
        ("fantasy", "Tells of a coach who plays the fantasy league", () => new FantasyLife()),
        ("epic-tiers", "Tells of a coach who climbs the epic tiers with his team", () => new EpicLife()),
    ];

    private readonly Argument<string> sport = new Argument<string>("sport") { Description = "The sport of the league" }
        .AcceptOnlyFromAmong("basketball", "baseball", "football");

    private readonly Option<int> seasons = new("--seasons")
    {
        Description = "How many seasons the league has played in all when the program ends",
        HelpName = "N",
        DefaultValueFactory = _ => 1,
        CustomParser = result => ParseNumber(result, "--seasons", least: 1),
    };

    private readonly Option<int?> seed = new("--seed")
    {
        Description = "The same seed gives the same results; without it one is drawn and shown",
        HelpName = "N",
        CustomParser = result => ParseNumber(result, "--seed", least: 0),
    };

    private readonly Option<string> data = new("--data")
    {
        Description = "Saves the league here after every day, and goes on with the one that is here; without it nothing is kept",
        HelpName = "FOLDER",
    };

    private readonly Option<string> report = new("--report")
    {
        Description = "Writes the teams, players and games of the seasons that end in this run as JSON",
        HelpName = "FILE",
    };

    private readonly Option<string> scenario = new("--scenario")
    {
        Description = "Plays a prepared start to its end, as one-year-to-live; a wrong name lists them (basketball)",
        HelpName = "NAME",
    };

    private readonly Option<string> clubs = new("--clubs")
    {
        Description = "Takes the clubs and players of this JSON file, and makes up the others (basketball)",
        HelpName = "FILE",
    };

    private readonly Option<string> articles = new("--articles")
    {
        Description = "Prints each day's articles, posts and tips, or only what is written about one club",
        HelpName = "CLUB",
        Arity = ArgumentArity.ZeroOrOne,
    };

    private readonly List<(LeagueSwitch Switch, Option<bool> Option)> switches =
        [.. LeagueSwitch.All.Select(kind => (kind, new Option<bool>(kind.Name) { Description = kind.GetHelp() }))];

    /// <summary>Answers the exit code.</summary>
    public int Run(string[] args)
    {
        var command = new RootCommand("Plays a league in which the computer manages every club.")
        {
            sport, seasons, seed, data, report, articles, scenario, clubs,
        };
        switches.ForEach(entry => command.Add(entry.Option));
        foreach (var (name, description, _) in Lives)
        {
            var life = new Command(name, description) { seasons, seed, data };
            life.SetAction(arguments => Play(() => PlayLife(arguments, name)));
            life.Validators.Add(RefuseOtherLeague);
            command.Add(life);
        }

        command.SetAction(arguments => Play(() => PlayLeague(arguments)));
        var parsed = command.Parse(args);
        if (parsed.Errors is [var first, ..])
        {
            return Fail($"{first.Message.ReplaceLineEndings("").Replace('\t', ' ').TrimEnd('.')}. See --help.", WrongArguments);
        }

        try
        {
            return parsed.Invoke(
                new InvocationConfiguration { Output = output, Error = error, ProcessTerminationTimeout = null, EnableDefaultExceptionHandler = false });
        }
        catch (IOException e)
        {
            // Whoever asked for the help has read enough.
            return Fail(e.Message, Failed);
        }
    }

    internal static LeagueHost OpenLife(string name, int? seed, string? dataFolder)
    {
        var life = Lives.First(entry => entry.Name == name).Create();
        return LeagueHost.Open(new LeagueOptions(DataContainer.GameType.Basketball)
        {
            Seed = seed,
            DataFolder = dataFolder,
            Config = life.Config,
            Kind = name,
            Life = life,
        });
    }

    /// <summary>A life has a basketball league of its own; another sport or kind of league before it would be passed over without a word.</summary>
    private void RefuseOtherLeague(CommandResult life)
    {
        var isOtherSport = life.GetResult(sport)?.Tokens is [var name, ..] && name.Value != "basketball";
        Option[] kinds = [scenario, clubs, .. switches.Select(entry => entry.Option)];
        if (isOtherSport || kinds.Any(option => life.GetResult(option) is { Implicit: false }))
        {
            life.AddError($"{life.Command.Name} is told in a basketball league of its own and takes no other.");
        }
    }

    private static int ParseNumber(ArgumentResult result, string option, int least)
    {
        if (!int.TryParse(result.Tokens[0].Value, CultureInfo.InvariantCulture, out var number) || number < least)
        {
            result.AddError($"{option} needs a whole number from {least} to {int.MaxValue}, not '{result.Tokens[0].Value}'.");
        }

        return number;
    }

    private int Play(Action play)
    {
        // The letters are English, and a machine's way of writing numbers must not change a seeded run.
        CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
        try
        {
            play();
            return 0;
        }
        catch (Exception e) when (e is LeagueException or IOException or InvalidDataException or UnauthorizedAccessException)
        {
            return Fail(e.Message, Failed);
        }
    }

    private void PlayLeague(ParseResult arguments)
    {
        var (sportName, reportFile) = (arguments.GetRequiredValue(sport), arguments.GetValue(report));
        var gameType = Enum.Parse<DataContainer.GameType>(sportName, ignoreCase: true);
        LeagueReport.CheckWritable(reportFile);
        using var league = LeagueHost.Open(ChooseLeague(gameType, arguments) with
        {
            Seed = arguments.GetValue(seed),
            DataFolder = arguments.GetValue(data),
        });
        var played = new List<SeasonReport>();
        try
        {
            var readAbout = arguments.GetResult(articles) == null ? null : arguments.GetValue(articles) ?? "";
            PlaySeasons(league, GetLastSeason(league, arguments), reportFile == null ? null : played, readAbout);
        }
        finally
        {
            new LeagueReport(sportName, league.Errors.Count, played).Write(reportFile);
        }
    }

    /// <summary>What the arguments make of a new league.</summary>
    private LeagueOptions ChooseLeague(DataContainer.GameType gameType, ParseResult arguments)
    {
        var kind = switches.FindAll(entry => arguments.GetValue(entry.Option)).ConvertAll(entry => entry.Switch);
        var (scenarioName, clubsFile) = (arguments.GetValue(scenario), arguments.GetValue(clubs));
        if ((scenarioName ?? clubsFile) != null && gameType != DataContainer.GameType.Basketball)
        {
            throw new LeagueException($"There is no {gameType.ToString().ToLowerInvariant()} league with {(scenarioName == null ? clubs : scenario).Name}.");
        }

        if (scenarioName != null)
        {
            return kind.Count > 0 || clubsFile != null
                ? throw new LeagueException("A scenario is a league of its own and takes no options of another.")
                : new LeagueOptions(gameType) { Config = PreparedLeague.FindScenario(scenarioName), Kind = $"{scenario.Name} {scenarioName}" };
        }

        var config = LeagueSwitch.Combine(gameType, kind);
        var names = kind.ConvertAll(option => option.Name);
        if (clubsFile == null)
        {
            return new LeagueOptions(gameType) { Config = config, Kind = string.Join(' ', names) };
        }

        PreparedLeague.UseOwnClubs(config);
        return new LeagueOptions(gameType)
        {
            Config = config,
            Clubs = PreparedLeague.ReadClubs(clubsFile, BasketballLeague.GetClubsPerConference(config)),
            Kind = string.Join(' ', names.Prepend(clubs.Name)),
        };
    }

    /// <summary>A scenario ends by itself, and is played to its end unless less is asked for.</summary>
    private int GetLastSeason(LeagueHost league, ParseResult arguments)
    {
        var asked = arguments.GetValue(seasons);
        return league.Scenario is { SeasonConfig.MaxSeasons: > 0 and var end }
            ? arguments.GetResult(seasons) is { Implicit: false } ? Math.Min(asked, end) : end
            : asked;
    }

    private void PlayLife(ParseResult arguments, string name)
    {
        using var league = OpenLife(name, arguments.GetValue(seed), arguments.GetValue(data));
        var printer = new LeaguePrinter(league, output, isTerminal);
        var lastSeason = arguments.GetValue(seasons);
        printer.PrintOpening(lastSeason);

        // A run that ended with a final may have been cut off before its story was told.
        if (league.Season.arePlayoffsFinished)
        {
            printer.PrintStory();
        }

        while (league.FinishedSeasons < lastSeason)
        {
            printer.ShowProgress(league.PlaySeason);
            printer.PrintStory();
        }

        league.ThrowIfErrorsWereLogged();
    }

    private void PlaySeasons(LeagueHost league, int lastSeason, List<SeasonReport>? played, string? readAbout)
    {
        var printer = new LeaguePrinter(league, output, isTerminal);
        var press = readAbout == null ? null : new DailyPress(league, printer, readAbout);
        printer.PrintOpening(lastSeason);
        while (league.FinishedSeasons < lastSeason)
        {
            if (press == null)
            {
                printer.ShowProgress(league.PlaySeason);
            }
            else
            {
                league.PlaySeason(press.PrintDay);
            }

            var season = SeasonReport.Of(league);
            played?.Add(season);
            printer.PrintSeason(season);
        }

        printer.PrintPress();
        printer.PrintVerdict();
        league.ThrowIfErrorsWereLogged();
    }

    private int Fail(string message, int exitCode)
    {
        try
        {
            error.WriteLine(message);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // The program was started without a place for its errors; the exit code still tells.
        }

        return exitCode;
    }
}
