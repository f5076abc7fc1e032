using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Football;
using static Veyrand.Sports.Football.FootballPlayer;

namespace Veyrand.Tools.SportsRosters;

/// <summary>Twenty-five players for every city, with careers as far apart as their levels, so that a good team is good; and as many legends.</summary>
internal sealed class FootballRosters : IRosterMaker
{
    // Both starting elevens, a third receiver and the two specialists; the league adds the reserves by itself.
    private static readonly int[] positions = [0, 1, 2, 3, 4, 4, 5, 5, 6, 6, 6, 7, 10, 10, 11, 11, 12, 12, 12, 13, 13, 14, 14, 15, 16];

    public DataContainer.GameType Sport => DataContainer.GameType.Football;

    public void Make(RosterFiles files)
    {
        var rosters = files.Cities.ToDictionary(city => city.name, _ => MakeRoster(files));
        rosters[SportsTeam.FREE_AGENTS_NAME] = [.. positions.Select((position, index) =>
        {
            var legend = MakePlayer(files.DrawName(), position, talent: 1);
            legend.uniqueId = $"LEGEND_FOOTBALL_{index + 1:00}";
            return legend;
        })];
        files.Write("Data/players", rosters);
    }

    private static List<FootballPlayer> MakeRoster(RosterFiles files)
    {
        var clubStrength = RandomExtension.NextDouble(0, 0.3);
        return [.. positions.Select(position => MakePlayer(files.DrawName(), position, clubStrength + RandomExtension.NextDouble(0, 0.7)))];
    }

    /// <summary>
    /// A defender's chances are his career totals per game played, and the totals never grow. His interceptions are those of his first games, as with
    /// those who will be drafted after him, so that the league's first year looks like its twentieth. Sacks, which his rating counts, keep their pace.
    /// </summary>
    private static void LengthenCareer(FootballPlayer defender)
    {
        var factor = Math.Max(1, (int)Math.Round(FootballGameConsts.SEASON_LENGTH * (defender.age - 19) / defender.initialGames));
        defender.initialGames *= factor;
        defender.careerDefenseSacks *= factor;
        defender.careerDefenseFumbles *= factor;
    }

    /// <summary>Talent runs from 0, a marginal starter, to 1, the best of the league.</summary>
    private static FootballPlayer MakePlayer(string name, int position, double talent)
    {
        var level = talent switch
        {
            > 0.9 => SportsPlayer.PLAYER_LEVEL_ALL_STAR,
            > 0.75 => SportsPlayer.PLAYER_LEVEL_ELITE,
            _ => RandomExtension.RollD100() <= 12 ? SportsPlayer.PLAYER_LEVEL_ROOKIE : SportsPlayer.PLAYER_LEVEL_NORMAL,
        };
        var player = generatePlayer(name, position, level, 0);
        player.age = level == SportsPlayer.PLAYER_LEVEL_ROOKIE ? RandomExtension.NextInt(20, 22) : RandomExtension.NextInt(23, 33);
        player.potential = Math.Clamp(26 - player.age + RandomExtension.NextInt(-1, 1), 0, 5);
        if (player.isDefensive())
        {
            LengthenCareer(player);
        }

        player.careerPassingMade = Scale(player.careerPassingAttempts, 0.52, 0.70);
        player.careerPassingTotalYards = Scale(player.careerPassingMade, 10, 14);
        player.careerRushingYards = Scale(player.careerRushingAttempts, 3.5, 6);
        player.careerReceivingReceptions = Scale(player.careerReceivingTargets, 0.58, 0.8);
        player.careerReceivingYards = player.isPotentialReceiver()
            ? Scale(player.careerReceivingReceptions, 10, 14)
            : Scale(player.careerReceivingReceptions, 6, 10);
        player.careerFgMade = Scale(player.careerFgAttempts, 0.72, 0.94);
        player.careerFgYards = Scale(player.careerFgMade, 27, 35);
        player.careerPuntsYards = Scale(player.careerPuntsMade, 17, 26);
        if (player.isOffensive())
        {
            (player.offensiveLinePassingRating, player.offensiveLineRunningRating) = (Scale(1, 55, 95), Scale(1, 55, 95));
        }
        else if (player.isDefensive())
        {
            (player.defensiveLinePassingRating, player.defensiveLineRunningRating) = (Scale(1, 55, 95), Scale(1, 55, 95));
        }

        return player;

        // Each skill strays a little from the player's talent. Those who handle the ball lean to the good end, as the generated players do.
        int Scale(int count, double worst, double best)
        {
            var skill = Math.Clamp(talent + RandomExtension.NextDouble(-0.15, 0.15), 0, 1);
            var handlesBall = position <= POSITION_FULLBACK || player.isPotentialReceiver();
            return (int)Math.Round(count * double.Lerp(worst, best, handlesBall ? 1 - Math.Pow(1 - skill, 2.5) : skill));
        }
    }
}
