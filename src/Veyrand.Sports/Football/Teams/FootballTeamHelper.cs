/*
 * Sorts a team's roster by rating once, then splits it into offense, defense and special team and
 * sends each part through LineUp. There a squad's slot table picks the starters, and whoever is
 * left follows them, still best first. The three lists are joined in that order and handed to
 * onTeamOrganized.
 */
using static Veyrand.Sports.Football.FootballPlayer;

namespace Veyrand.Sports.Football;

/// <summary>Puts a roster into the order that a game reads: each squad's starters by position, then its reserves by rating.</summary>
public static class FootballTeamHelper
{
    private static readonly int[] OffenseSlots =
    [
        POSITION_QUATERBACK, POSITION_HALFBACK, POSITION_FULLBACK, POSITION_CENTER, POSITION_GUARD, POSITION_GUARD,
        POSITION_TACKLE, POSITION_TACKLE, POSITION_WIDE_RECEIVER, POSITION_WIDE_RECEIVER, POSITION_TIGHT_END,
    ];

    private static readonly int[] DefenseSlots =
    [
        POSITION_DEFENSIVE_END, POSITION_DEFENSIVE_END, POSITION_DEFENSIVE_TACLE, POSITION_DEFENSIVE_TACLE,
        POSITION_LINEBACKER, POSITION_LINEBACKER, POSITION_LINEBACKER, POSITION_CORNER_BACK, POSITION_CORNER_BACK, POSITION_SAFETY, POSITION_SAFETY,
    ];

    public static void organizeTeam(FootballTeam team)
    {
        var bestFirst = team.listPlayers.OrderByDescending(player => player.GetPlayerRating()).ToList();
        team.onTeamOrganized([.. reorganizeOffense(bestFirst), .. organizeDefenseTeam(bestFirst), .. organizeSpecialTeam(bestFirst)]);
    }

    private static List<FootballPlayer> reorganizeOffense(List<FootballPlayer> bestFirst) =>
        LineUp(bestFirst.FindAll(player => player.isOffensive()), OffenseSlots);

    private static List<FootballPlayer> organizeDefenseTeam(List<FootballPlayer> bestFirst) =>
        LineUp(bestFirst.FindAll(player => player.isDefensive()), DefenseSlots);

    private static List<FootballPlayer> organizeSpecialTeam(List<FootballPlayer> bestFirst) =>
        LineUp(bestFirst.FindAll(player => player.isInSpecialTeam()), [POSITION_KICKER, POSITION_KICKOFF_RETURNER]);

    private static List<FootballPlayer> LineUp(List<FootballPlayer> bench, int[] slots)
    {
        var starters = new List<FootballPlayer>();
        foreach (var position in slots)
        {
            // A slot that no player on the bench can fill is skipped, and later starters move up:
            // without a fullback, the center comes third instead of fourth.
            if (bench.FindIndex(player => player.playerPosition == position) is >= 0 and var index)
            {
                starters.Add(bench[index]);
                // Taking the starter off the bench lets the second guard slot find the next-best
                // guard. The bench is a new list from FindAll, so bestFirst stays whole for the
                // other squads.
                bench.RemoveAt(index);
            }
        }

        return [.. starters, .. bench];
    }
}
