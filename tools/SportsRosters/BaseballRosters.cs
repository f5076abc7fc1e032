/*
 * Generates the baseball players and hands them to RosterFiles as two files, batters and pitchers.
 * Make passes MakeGroups a factory for each kind; MakeGroups calls it with an index, which settles
 * the position or role, and a level, drawn for city players and fixed at all-star for legends and
 * specials. Both kinds draw names and random numbers from the same sources, so changing the order
 * or number of draws changes the players that follow.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Common;

namespace Veyrand.Tools.SportsRosters;

/// <summary>Twelve batters and eight pitchers for every city, the legends that can be signed, and the rewards of the rival story.</summary>
internal sealed class BaseballRosters : IRosterMaker
{
    /// <summary>
    /// Counted per kind: 30 batters and another 30 pitchers.
    /// </summary>
    private const int Legends = 30;
    private const int Specials = 8;

    // The league adds a second catcher and a second shortstop by itself.
    private static readonly string[] positions = [.. BaseballBatter.POSITIONS_LIST, BaseballBatter.OF_POSITION, BaseballBatter.UT_POSITION];

    public DataContainer.GameType Sport => DataContainer.GameType.Baseball;

    public void Make(RosterFiles files)
    {
        files.Write("Data/batters", MakeGroups(files, 12, "BATTER", (index, level) => MakeBatter(files.DrawName(), PositionAt(index), level)));
        // Of every eight indexes the first five are starters, so a city gets five starters and
        // three others, and the 30 legends split into 20 and 10.
        files.Write("Data/pitchers", MakeGroups(files, 8, "PITCHER", (index, level) => MakePitcher(files.DrawName(), isStarter: index % 8 < 5, level)));
    }

    // A club's first payroll is its budget for ever. Too few stars here, and later clubs can pay only fill-ins.
    private static int DrawLevel() => RandomExtension.RollD100() switch
    {
        <= 5 => SportsPlayer.PLAYER_LEVEL_ROOKIE,
        <= 62 => SportsPlayer.PLAYER_LEVEL_NORMAL,
        <= 92 => SportsPlayer.PLAYER_LEVEL_ELITE,
        _ => SportsPlayer.PLAYER_LEVEL_ALL_STAR,
    };

    /// <summary>
    /// The index wraps at twelve, so legend 12 plays the same position as legend 0. Indexes past
    /// the fixed list get a random position.
    /// </summary>
    private static string PositionAt(int index) => index % 12 < positions.Length ? positions[index % 12] : BaseballBatter.POSITIONS.Sample();

    private static Dictionary<string, List<T>> MakeGroups<T>(RosterFiles files, int playersPerCity, string kind, Func<int, int, T> make)
        where T : BaseballPlayer
    {
        var groups = files.Cities.ToDictionary(
            city => city.name,
            _ => Enumerable.Range(0, playersPerCity).Select(index => make(index, DrawLevel())).ToList());
        groups[SportsTeam.FREE_AGENTS_NAME] = MakeLegends(Legends, "LEGEND");
        groups[SportsTeam.SPECIAL_TEAM_NAME] = MakeLegends(Specials, "SPECIAL");
        return groups;

        List<T> MakeLegends(int count, string group) => [.. Enumerable.Range(0, count).Select(index =>
        {
            var legend = make(index, SportsPlayer.PLAYER_LEVEL_ALL_STAR);
            // The kind keeps the ids of the two files apart, as in LEGEND_BATTER_01 and
            // LEGEND_PITCHER_01. The id is set after make has finished the player, so nothing in
            // there can overwrite it.
            legend.uniqueId = $"{group}_{kind}_{index + 1:00}";
            legend.popularity = RandomExtension.NextInt(8, 16);
            return legend;
        })];
    }

    private static BaseballBatter MakeBatter(string name, string position, int level)
    {
        var batter = BaseballBatter.generateBatter(name, position, level, 0);
        batter.preferedPosition = position;

        // Sluggers trade speed and contact for power; the slap hitters do the opposite.
        var power = RandomExtension.NextDouble(0.6, 1.4) + (position is "1B" or BaseballBatter.DH_POSITION ? 0.2 : 0);
        // At power 1.4 home runs grow by 1.55, strikeouts by 1.2, and steal attempts shrink to
        // 0.6; at power 0.6 the factors are 0.75, 0.8 and 1.4.
        batter.initialHomeruns = (int)Math.Round(batter.initialHomeruns * (power + 0.15));
        batter.initialStrikeouts = (int)(batter.initialStrikeouts * (0.5 + power / 2));
        batter.initialStealsAttempts = (int)(batter.initialStealsAttempts * (2 - power));
        // Needs the attempts already scaled: successes stay within nine tenths of them, rounded
        // down, so 10 attempts allow 9 steals and 1 allows none.
        batter.initialSteals = Math.Min((int)(batter.initialSteals * (2 - power)), batter.initialStealsAttempts * 9 / 10);
        // Games follow from at-bats at 3.4 to 4 a game: 500 at-bats at 4 make 125 games.
        batter.initialGames = Math.Round(batter.initialAtBat / RandomExtension.NextDouble(3.4, 4.0));
        batter.initialRuns = (int)(batter.initialHits * RandomExtension.NextDouble(0.42, 0.58));
        batter.initialBaseOnBall = (int)(batter.initialAtBat * RandomExtension.NextDouble(0.07, 0.14));
        return Finish(batter);
    }

    private static BaseballPitcher MakePitcher(string name, bool isStarter, int level) => Finish(BaseballPitcher.generatePitcher(name, level, isStarter, 0));

    private static T Finish<T>(T player)
        where T : BaseballPlayer
    {
        // The last case takes elite players and all-stars, legends included; there batters are
        // drawn from an older range than pitchers.
        player.age = player.playerLevel switch
        {
            SportsPlayer.PLAYER_LEVEL_ROOKIE => RandomExtension.NextInt(20, 23),
            SportsPlayer.PLAYER_LEVEL_NORMAL => RandomExtension.NextInt(22, 34),
            _ => player is BaseballPitcher ? RandomExtension.NextInt(23, 31) : RandomExtension.NextInt(29, 36),
        };
        // Comes last, when the age and the adjusted career numbers are in place.
        player.OnPlayerGenerated(isRealPlayer: true);
        return player;
    }
}
