/*
 * Decides the farm team's games and keeps its roster. HandleMinorTeam draws the result, counts it
 * and closes the division day, while the base class reaches the football players through GetRoster
 * and AddToRoster.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Football;

/// <summary>The football coach's farm team, whose games are a single draw.</summary>
[Stored]
public class FootballMinorTeam : MinorTeam
{
    public List<FootballPlayer> ListPlayers = [];

    public FootballMinorTeam()
    {
    }

    public FootballMinorTeam(string name, string color)
        : base(name, color)
    {
    }

    public override bool HandleMinorTeam(SportsTeam foundTeam, bool hasBigLeagueWon, IPostmanEngine postmanEngine, SeasonConfig seasonConfig)
    {
        // Each player adds 5 points of chance: with four, it is 0.8 after a big-league win and
        // 0.65 after a loss. Dividing by 20f keeps the fraction that whole numbers would drop.
        var hasWon = RandomExtension.NextDouble() < (hasBigLeagueWon ? 0.6f : 0.45f) + ListPlayers.Count / 20f;
        Wins += hasWon ? 1 : 0;
        Losses += hasWon ? 0 : 1;
        EndDivisionDay(ShuffleRivals(), hasWon);
        return hasWon;
    }

    public override void RemoveGivenPlayers<T>(List<T> listFreeAgentPlayers) => ListPlayers.RemoveAll(new HashSet<SportsPlayer>(listFreeAgentPlayers).Contains);

    public override void UpgradeTeamAfterSeason(bool isPreseason)
    {
        base.UpgradeTeamAfterSeason(isPreseason);
        ListPlayers.ForEach(player => player.UpdatePlayerAfterSeason(isPreseason: false));
    }

    protected override IEnumerable<SportsPlayer> GetRoster() => ListPlayers;

    /// <summary>
    /// Throws for a player of another sport.
    /// </summary>
    protected override void AddToRoster(SportsPlayer player) => ListPlayers.Add((FootballPlayer)player);
}
