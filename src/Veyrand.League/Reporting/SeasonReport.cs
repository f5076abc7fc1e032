using Veyrand.League.Hosting;

namespace Veyrand.League.Reporting;

/// <summary>One season as it stands after its final. Teams are named by their ids.</summary>
public sealed record SeasonReport(
    int Number, string Champion, int Drafted, int FreeAgentsSigned, List<SeasonReport.Team> Teams, List<SeasonReport.Game> Games)
{
    public static SeasonReport Of(LeagueHost league)
    {
        var season = league.Season;
        var teams =
            from team in season.GetAllTeams()
            let stats = season.getTeamStatsById(team.id)
            let players = team.GetListAllPlayers().ConvertAll(player => new Player(player.id, player.age, player.GetPlayerRating()))
            select new Team(team.id, team.ToString(), team.conference, stats.wins, stats.loses, players);
        var games =
            from day in Enumerable.Range(0, season.currentDay)
            from game in league.Sport.GetGames(day)
            select new Game(day, day >= season.daysInSeason, game.homeTeamId, game.visitorTeamId, game.getHomeTeamScore(), game.getVisitorTeamScore());
        return new SeasonReport(league.Year, season.playoffsChampionTeamId, league.Progress.Drafted, league.Progress.FreeAgentsSigned, [.. teams], [.. games]);
    }

    /// <summary>Wins and losses are those of the regular season.</summary>
    public sealed record Team(string Id, string Name, int Conference, int Wins, int Losses, List<Player> Players);

    public sealed record Player(string Id, int Age, int Rating);

    public sealed record Game(int Day, bool Playoffs, string Home, string Away, int HomeScore, int AwayScore)
    {
        public string GetWinner() => HomeScore > AwayScore ? Home : Away;
    }
}
