using System.Runtime.InteropServices;
using Spectre.Console;
using Veyrand.Core.Foundation;
using Veyrand.League.Hosting;
using Veyrand.Sports.Common;

namespace Veyrand.League.Reporting;

/// <summary>Shows a league: with colours, tables and a progress bar on a terminal, as plain lines anywhere else.</summary>
internal sealed class LeaguePrinter(LeagueHost league, TextWriter output, bool isTerminal)
{
    private const int LettersShown = 3;

    private readonly IAnsiConsole? terminal = isTerminal ? AnsiConsole.Console : null;

    private bool IsScenarioOver => league.Scenario is { SeasonConfig.MaxSeasons: > 0 and var end } && league.FinishedSeasons >= end;

    public void PrintOpening(int lastSeason)
    {
        output.WriteLine($"{league.Progress.Sport} league, seed {league.Progress.Seed}.");
        if (league.Scenario is { } scenario)
        {
            PrintStressed($"{scenario.Name}: {scenario.Description}");
        }

        if (IsScenarioOver)
        {
            output.WriteLine("The scenario is over.");
        }
        else if (league.FinishedSeasons >= lastSeason)
        {
            output.WriteLine($"Season {league.FinishedSeasons} has been played already; a higher --seasons goes on.");
        }
        else if (league.Progress.Steps > 1)
        {
            output.WriteLine($"Going on {(league.Season.arePlayoffsFinished ? "after" : $"from {league.NextDay} of")} season {league.Year}.");
        }
    }

    /// <summary>Runs the play, which reports each of its steps.</summary>
    public void ShowProgress(Action<Action?> play)
    {
        if (terminal == null)
        {
            play(null);
            return;
        }

        // The bar hides the cursor, and Ctrl+C ends the process before the bar could bring it back.
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, _ => terminal.Cursor.Show());
        terminal.Progress().AutoClear(enabled: true).Start(context =>
        {
            var bar = context.AddTask($"Season {league.FinishedSeasons + 1}");
            play(() =>
            {
                var season = league.Season;
                bar.Description = $"Season {league.Year}: {(season.isPreseason ? "preseason" : season.isInPlayoffs ? "playoffs" : "regular season")}";

                // The length of the playoffs is not known before; about a quarter of the season.
                bar.Value = season.isPreseason ? 0 : Math.Min(99, 80.0 * season.currentDay / season.daysInSeason);
            });
        });
    }

    public void PrintSeason(SeasonReport report)
    {
        PrintHeading($"Season {report.Number}");
        PrintStandings();
        PrintTable("Playoffs", ["Winner", "Loser", "Result"], GetSeries(report));
        output.WriteLine();
        var champion = $"Champion: {league.Season.getTeamById(report.Champion)}";
        PrintStressed(champion, Color.Gold1);
        PrintTable("Awards", ["Award", "Winner", "Club"], GetAwards());
        PrintTable("Leaders", ["Category", "Player", "Club", "Mark"], league.Progress.Leaders ?? []);
        PrintTable($"The coach's year at {league.CoachTeam}", ["What", "Whom or what"], GetCoachDeeds());
    }

    /// <summary>The running season as it was to the one whose life the league is about.</summary>
    public void PrintStory()
    {
        PrintHeading($"Season {league.Year}");
        foreach (var paragraph in league.Progress.Story)
        {
            output.WriteLine();
            output.WriteLine(paragraph);
        }
    }

    public void PrintPress()
    {
        var data = DataContainer.Instance;
        var newestFirst = data.GetPostmanEngine().GetListAllMessages().AsEnumerable().Reverse().ToList();
        var articles = newestFirst.Where(message => !string.IsNullOrEmpty(message.tagId))
            .Select(message => data.GetArticleEngine().GetArticleById(message.tagId));
        if (articles.FirstOrDefault(article => article != null) is { } newest)
        {
            PrintHeading("From the papers");
            PrintText(newest.Title, $"By {newest.Author}", newest.Content);
        }

        PrintHeading($"Letters to the coach of {league.CoachTeam.getTeamCompleteName(startsWithLowerCase: true)}");
        foreach (var letter in newestFirst.Where(message => !message.IsNews).Take(LettersShown))
        {
            PrintText(letter.subject, $"From {letter.sender}", letter.body);
        }
    }

    /// <summary>How a scenario that is over has ended.</summary>
    public void PrintVerdict()
    {
        if (IsScenarioOver)
        {
            var isWon = league.Scenario!.IsWon(league.Season, league.CoachTeam.id);
            PrintHeading(isWon ? "Won" : "Lost");
            output.WriteLine(isWon ? league.Scenario.VictoryText : league.Scenario.DefeatText);
        }
    }

    /// <summary>Colleges rise and fall between two divisions.</summary>
    internal static string GetConferenceName(Season season, int conference) => conference switch
    {
        SportsTeam.CONFERENCE_WEST => season.IsCollegeMode() ? "Upper division" : "West",
        SportsTeam.CONFERENCE_EAST => season.IsCollegeMode() ? "Lower division" : "East",
        _ => "Central",
    };

    private void PrintStandings()
    {
        var season = league.Season;
        foreach (var conference in season.GetStandings().GroupBy(team => team.conference).OrderBy(conference => conference.Key))
        {
            PrintTable($"Standings: {GetConferenceName(season, conference.Key)}", ["#", "Club", "Won", "Lost", "Share"], conference.Select((team, index) =>
            {
                var stats = season.getTeamStatsById(team.id);
                return (string[])[$"{index + 1}", team.ToString(), $"{stats.wins}", $"{stats.loses}", $"{stats.Percentage:.000}"];
            }));
        }
    }

    private IEnumerable<string[]> GetSeries(SeasonReport report) =>
        from game in report.Games
        where game.Playoffs
        group game by string.CompareOrdinal(game.Home, game.Away) < 0 ? (game.Home, game.Away) : (game.Away, game.Home) into series
        let last = series.Last()
        let winner = last.GetWinner()
        let wins = series.Count(game => game.GetWinner() == winner)
        select (string[])
        [
            league.Season.getTeamById(winner).ToString(),
            league.Season.getTeamById(winner == last.Home ? last.Away : last.Home).ToString(),
            wins > 1 ? $"{wins}-{series.Count() - wins} in games" : $"{Math.Max(last.HomeScore, last.AwayScore)}-{Math.Min(last.HomeScore, last.AwayScore)}",
        ];

    private IEnumerable<string[]> GetAwards()
    {
        var players =
            from award in league.Sport.GetAwards()
            from team in league.Season.GetAllTeams()
            from player in team.GetListAllPlayers().FindAll(award.HasWon)
            select (string[])[award.Name, player.name, team.ToString()];
        return league.Season.getTeamById(league.Season.CoachYearTeamId) is { } club
            ? players.Append(["Coach of the year", club.coachName, club.ToString()])
            : players;
    }

    private IEnumerable<string[]> GetCoachDeeds() =>
        from deed in league.Progress.CoachDeeds
        group deed[1] by deed[0] into deeds
        let details = deeds.CountBy(detail => detail).Select(detail => detail.Value == 1 ? detail.Key : $"{detail.Key} ({detail.Value} times)")
        select (string[])[deeds.Key, string.Join(", ", details)];

    internal void PrintHeading(string text)
    {
        output.WriteLine();
        if (terminal == null)
        {
            output.WriteLine($"== {text} ==");
        }
        else
        {
            terminal.Write(new Rule(Markup.Escape(text)).LeftJustified());
        }
    }

    private void PrintStressed(string text, Color? color = null)
    {
        if (terminal == null)
        {
            output.WriteLine(text);
        }
        else
        {
            terminal.Write(new Text(text + "\n", new Style(color, decoration: Decoration.Bold)));
        }
    }

    internal void PrintText(string title, string byline, string body)
    {
        output.WriteLine();
        PrintStressed(PlainText.Of(title));
        output.WriteLine(PlainText.Of(byline));
        output.WriteLine();
        output.WriteLine(PlainText.Of(body));
    }

    private void PrintTable(string title, string[] columns, IEnumerable<string[]> rows)
    {
        output.WriteLine();
        PrintStressed(title);
        List<string[]> lines = [columns, .. rows];
        if (terminal == null)
        {
            var widths = columns.Select((_, column) => lines.Max(line => line[column].Length)).ToList();
            lines.ForEach(line => output.WriteLine(string.Join("  ", line.Select((cell, column) => cell.PadRight(widths[column]))).TrimEnd()));
            return;
        }

        var table = new Table().RoundedBorder().AddColumns(columns);
        lines[1..].ForEach(line => table.AddRow(line.Select(cell => new Text(cell))));
        terminal.Write(table);
    }
}
