using Veyrand.Core.Foundation;
using Veyrand.League.Hosting;
using Veyrand.League.Reporting;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.League.Lives;

/// <summary>One person's way through the years of a basketball league.</summary>
/// <remarks>He chooses within the league's steps, so that his choices repeat with the seed and are stored with the day.</remarks>
public abstract class Life
{
    private const string MemoryKey = "LIFE_MEMORY";

    private static readonly (int Title, string Name)[] Honours =
    [
        (BasketballPlayer.TITLE_MVP, "most valuable player"),
        (BasketballPlayer.TITLE_CUP_MVP, "most valuable player of the final"),
        (BasketballPlayer.TITLE_ROOKIE_YEAR, "rookie of the year"),
        (BasketballPlayer.TITLE_MIP, "most improved player"),
        (BasketballPlayer.TITLE_DEFENDER_YEAR, "defender of the year"),
        (BasketballPlayer.TITLE_SIXTH_MAN, "sixth man of the year"),
        (BasketballPlayer.TITLE_SCORING_TITLE, "best scorer"),
        (BasketballPlayer.TITLE_ALL_STAR, "all-star"),
    ];

    private LeagueHost league = null!;

    /// <summary>The switches of the league around him.</summary>
    public virtual SeasonConfig Config => new();

    /// <summary>His id when he plays himself.</summary>
    protected virtual string? PlayerId => null;

    /// <summary>The training points of his club that are meant for something else than players.</summary>
    internal virtual int SavedTrainingPoints => 0;

    protected static DataContainer Data => DataContainer.Instance;

    protected static IPostmanEngine Inbox => Data.GetPostmanEngine();

    protected BasketballSeason Season => (BasketballSeason)league.Season;

    protected BasketballTeam Team => (BasketballTeam)league.CoachTeam;

    protected int Year => league.Year;

    internal bool IsHimself(SportsPlayer player) => player.id == PlayerId;

    internal virtual void Join(LeagueHost host) => league = host;

    internal virtual void Leave()
    {
    }

    /// <summary>In the step that founds the league.</summary>
    internal abstract void Begin();

    /// <summary>What he decides before the day's games.</summary>
    internal virtual void StartDay()
    {
    }

    /// <summary>What the day brought him.</summary>
    internal virtual void EndDay()
    {
    }

    /// <summary>After the final, while the season still stands.</summary>
    internal virtual void EndSeason()
    {
    }

    /// <summary>Decides by the final standings what he does as soon as the finished year is written; null for nothing.</summary>
    internal virtual Action? PlanSummer() => null;

    /// <summary>After the offseason.</summary>
    internal virtual void StartSeason()
    {
    }

    protected static string EndSentence(string text) => text[^1] is '.' or '!' or '?' or '"' ? text : text + ".";

    /// <summary>False when he knew it already.</summary>
    protected static bool Remember(string id)
    {
        var memory = Data.LoadFromSlot<List<string>>(MemoryKey) ?? [];
        if (memory.Contains(id))
        {
            return false;
        }

        memory.Add(id);
        Data.SaveToSlot(MemoryKey, memory);
        return true;
    }

    /// <summary>Adds a paragraph to the year's story.</summary>
    protected void Tell(string text) => league.Progress.Story.Add(PlainText.Of(text));

    protected void TellToday(string text) =>
        Tell($"{(league.Today.IsPreseason ? "Preseason" : league.Today.IsPlayoffs ? "Playoffs" : $"Day {league.Today.Number}")}. {text}");

    protected static string Name(SportsTeam team) => team.getTeamCompleteName(startsWithLowerCase: true);

    /// <summary>The first letter of a sentence.</summary>
    protected static string Start(string sentence) => char.ToUpperInvariant(sentence[0]) + sentence[1..];

    protected static string List(IEnumerable<string> items)
    {
        var all = items.ToList();
        return all.Count < 2 ? string.Concat(all) : $"{string.Join(", ", all[..^1])} and {all[^1]}";
    }

    protected void TellSeason() => TellSeason(Team);

    /// <summary>A club's season, from the first day to its last series.</summary>
    protected void TellSeason(BasketballTeam club)
    {
        var stats = Season.getTeamStatsById(club.id);
        var place = Season.GetStandings().FindAll(other => other.conference == club.conference).IndexOf(club) + 1;
        var star = club.ListPlayers.MaxBy(player => player.GetSeasonPtsPerGame())!;
        var conference = LeaguePrinter.GetConferenceName(Season, club.conference);
        Tell($"{Start(Name(club))} win {stats.wins} of {stats.wins + stats.loses} games, are number {place} in the {conference} and {SumPlayoffs(club)}."
            + (star.id == PlayerId ? "" : $" {star.name} scores most for them, {star.GetSeasonPtsPerGame():0.0} points a game."));
    }

    protected void TellHonours(BasketballPlayer player)
    {
        if (Honours.Where(honour => player.ListSeasonTitles?.Contains(honour.Title) == true).Select(honour => honour.Name).ToList() is { Count: > 0 } honours)
        {
            Tell($"You are named {List(honours)}.");
        }
    }

    /// <summary>Reads out the new letters on a subject.</summary>
    protected void TellLetters(string tag)
    {
        foreach (var letter in Inbox.GetListAllMessages().Where(letter => letter.tag == tag && Remember(letter.id)))
        {
            Tell($"{letter.sender} writes: {letter.body}");
        }
    }

    private string SumPlayoffs(BasketballTeam team)
    {
        if (Season.playoffsChampionTeamId == team.id)
        {
            return "win the title";
        }

        var games = SeasonReport.Of(league).Games.FindAll(game => game.Playoffs && (game.Home == team.id || game.Away == team.id));
        var title = $"the title goes to {Name(Season.getTeamById(Season.playoffsChampionTeamId))}";
        if (games.Count == 0)
        {
            return $"miss the playoffs; {title}";
        }

        var opponent = games[^1].GetWinner();
        var series = games.FindAll(game => game.Home == opponent || game.Away == opponent);
        var wins = series.Count(game => game.GetWinner() == team.id);
        var result = $"{wins}-{series.Count - wins}";
        return opponent == Season.playoffsChampionTeamId
            ? $"lose to the champions, {Name(Season.getTeamById(opponent))}, {result}"
            : $"lose to {Name(Season.getTeamById(opponent))} in the playoffs, {result}; {title}";
    }
}
