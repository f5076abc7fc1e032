/*
 * Runs the farm team's season beside the big club's. HandleMinorTeam decides one game by a
 * weighted draw, books the win or loss, trains the players after a win and moves the rival records
 * along. Batters and pitchers live in separate lists, which GetRoster joins for work on all the
 * players.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Baseball;

/// <summary>The coach's baseball farm team, which plays one game for each game of the big club.</summary>
[Stored]
public class BaseballMinorTeam : MinorTeam
{
    private const int OtherDivisionTeams = 4;

    public List<BaseballBatter> ListBatters = [];
    public List<BaseballPitcher> ListPitchers = [];
    public List<Pair<int, int>> listOtherDivisionTeamsRecord = [];

    public override void RemoveGivenPlayers<T>(List<T> players)
    {
        // The set is filled before anything is removed, so a caller may pass one of the two roster
        // lists itself.
        var leaving = players.ToHashSet<SportsPlayer>();
        ListBatters.RemoveAll(leaving.Contains);
        ListPitchers.RemoveAll(leaving.Contains);
    }

    public override bool HandleMinorTeam(SportsTeam team, bool hasWon, IPostmanEngine postmanEngine, SeasonConfig seasonConfig)
    {
        // Each player on the farm adds 0.05: after a win by the big club, three batters and two
        // pitchers give 0.6 + 0.15 + 0.1 = 0.85.
        var winChance = (hasWon ? 0.6f : 0.45f) + ListBatters.Count / 20f + ListPitchers.Count / 20f;
        var isWin = RandomExtension.NextDouble() < winChance;
        if (isWin)
        {
            Wins++;
            GivePotentialTrainingToPlayers();
        }
        else
        {
            Losses++;
        }

        EndDivisionDay(ShuffleRivals(), isWin);
        // Must come before the loop, which would otherwise have no records to update on the first
        // game.
        CreateOtherDivisionTeamsIfNeeded();
        // Each record gets its own draw against the same chance, and either its first or its
        // second number goes up by one.
        foreach (var record in listOtherDivisionTeamsRecord)
        {
            (RandomExtension.NextDouble() < winChance ? ref record.Item1 : ref record.Item2)++;
        }

        return isWin;
    }

    public override void UpgradeTeamAfterSeason(bool isPreseason)
    {
        base.UpgradeTeamAfterSeason(isPreseason);
        foreach (var player in GetRoster())
        {
            player.UpdatePlayerAfterSeason(isPreseason);
        }
    }

    public void CreateOtherDivisionTeamsIfNeeded()
    {
        if (listOtherDivisionTeamsRecord is null or [])
        {
            // Select builds a separate pair for each team; a shared one would count all four
            // teams' results together.
            listOtherDivisionTeamsRecord = [.. Enumerable.Range(0, OtherDivisionTeams).Select(_ => new Pair<int, int>(0, 0))];
        }
    }

    public void GivePotentialTrainingToPlayers()
    {
        foreach (var player in GetRoster().Cast<BaseballPlayer>())
        {
            // The die is rolled only for a player who can be trained; RestForInjury below runs for
            // each player either way.
            if (player.CanBeTrained() && RandomExtension.RollD100() <= BaseballGameConsts.MINOR_TEAM_TRAINING_PROBABILITY)
            {
                player.TrainPlayer();
            }

            player.RestForInjury(hasNotRested: false);
        }
    }

    protected override IEnumerable<SportsPlayer> GetRoster() => ListBatters.Concat<SportsPlayer>(ListPitchers);

    /// <summary>
    /// Anyone who is not a batter must be a pitcher, or the cast throws.
    /// </summary>
    protected override void AddToRoster(SportsPlayer player)
    {
        if (player is BaseballBatter batter)
        {
            ListBatters.Add(batter);
        }
        else
        {
            ListPitchers.Add((BaseballPitcher)player);
        }
    }
}
