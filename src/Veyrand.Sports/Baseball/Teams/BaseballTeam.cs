/*
 * Holds a club's roster and derives from it what the game asks for: lineup, rotation, payroll,
 * defense rating and needs on the trade market. List order is data here, since the first
 * LineupSize batters are the lineup and the first pitcher in rotation is the starter of the day.
 * The derived properties are computed anew at each read, so they follow roster changes at once.
 * Needs flow from listTeamNeeds through GetNeed to calculateTeamNeedsForPlayersAtPosition.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

/// <summary>A baseball club: its batters in batting order, its pitchers in rotation order, and its strategies.</summary>
public partial class BaseballTeam : SportsTeam
{
    public const int COACHING_FOCUS_BATTERS = 1;
    public const int COACHING_FOCUS_PITCHERS = 2;
    public const int COACHING_FOCUS_DEFENSE = 3;
    public const int COACHING_FOCUS_HR = 4;
    public const int PITCHING_STRATEGY_REGULAR = 0;
    public const int PITCHING_STRATEGY_QUICK_REPLACE = 1;
    public const int PITCHING_STRATEGY_KEEP_LONGER = 2;
    public const int PITCHING_STRATEGY_GO_COMPLETE_GAMES = 3;

    private const int LineupSize = BaseballGameConsts.BATTING_LINEUP_COUNT;

    public List<BaseballBatter> listBatters = [];
    public List<BaseballPitcher> listPitchers = [];
    public int stealStrategy = 2;
    /// <summary>
    /// Starts at zero, which is PITCHING_STRATEGY_REGULAR.
    /// </summary>
    public int pitchingStrategy;
    public int draftBattersStrategy = DrawDraftStrategy();
    public int draftPitchersStrategy = DrawDraftStrategy();
    public TeamStrategyLearner teamStrategyLearner = new();
    public int MvpBattersCount;
    public int MvpPitchersCount;
    public int CloserYearCount;
    public int RookieYearCount;

    public BaseballTeam()
    {
    }

    public BaseballTeam(string city, string teamName, string color)
    {
        this.city = city;
        name = teamName;
        this.color = color;
    }

    public override string teamCompleteName => getTeamCompleteName(startsWithLowerCase: false);

    public override double currentPayroll => AllPlayers.Sum(player => player.ContractFormatted) + (FarmTeam?.GetCurrentPayroll() ?? 0);

    public override double nextYearPayroll => AllPlayers.Sum(player => player.getNextYearMoneyContract()) + (FarmTeam?.GetNextYearPayroll() ?? 0);

    /// <summary>
    /// The trade code turns these pairs into a dictionary keyed by position, so a position listed
    /// twice could make it throw.
    /// </summary>
    public override List<Pair<string, double>> listTeamNeeds =>
    [
        .. BaseballBatter.POSITIONS_LIST.Select(position => GetNeed(position, listBatters.Where(batter => batter.isPlayingAtPosition(position)))),
        GetNeed(BaseballPitcher.STARTER_POSITION_LETTERS, ListStarters),
        GetNeed(BaseballPitcher.RELIEVER_POSITION_LETTERS, ListRelievers),
    ];

    /// <summary>The batters, then the pitchers.</summary>
    public IEnumerable<BaseballPlayer> AllPlayers => listBatters.Concat<BaseballPlayer>(listPitchers);

    public List<BaseballPitcher> ListStarters => listPitchers.FindAll(pitcher => pitcher.IsInRotation);

    public List<BaseballPitcher> ListRelievers => listPitchers.FindAll(pitcher => !pitcher.IsInRotation);

    /// <summary>
    /// Null when nobody is in rotation.
    /// </summary>
    public BaseballPitcher StarterOfTheDay => listPitchers.Find(pitcher => pitcher.IsInRotation);

    public List<BaseballBatter> BattingLineup => listBatters[..Math.Min(LineupSize, listBatters.Count)];

    public int TeamDefenseRating
    {
        get
        {
            // An incomplete lineup rates 0 as a whole, which also keeps the loop below within the
            // list.
            if (listBatters.Count < LineupSize)
            {
                return 0;
            }

            // Asked at every plate appearance, hence no list.
            var (sum, count) = (0, 0);
            for (var index = 0; index < LineupSize; index++)
            {
                if (listBatters[index].currentPosition != BaseballBatter.DH_POSITION)
                {
                    sum += listBatters[index].getRealDefenseRating();
                    count++;
                }
            }

            // Integer division drops the fraction: eight fielders who total 645 rate 80.
            return count == 0 ? 0 : sum / count;
        }
    }

    /// <summary>
    /// Only the coach's club gets a farm team; for the others this is null, which both payroll sums
    /// count as 0.
    /// </summary>
    private BaseballMinorTeam FarmTeam => id == DataContainer.Instance.getPlayerTeamId() ? DataContainer.Instance.GetMinorTeam<BaseballMinorTeam>() : null;

    /// <summary>The lineup without its designated hitter.</summary>
    public List<BaseballBatter> GetFielders()
    {
        var fielders = BattingLineup;
        // BattingLineup is a new list, so removing from it leaves the team's own batters alone.
        fielders.RemoveAll(batter => batter.currentPosition == BaseballBatter.DH_POSITION);
        return fielders;
    }

    public override string getTeamCompleteName(bool startsWithLowerCase) =>
        (startsWithLowerCase ? TEAM_NAME_LOWER_FORMATTER : TEAM_NAME_FORMATTER).Format(city, name);

    /// <summary>
    /// A projected WAR of exactly 0 is replaced by the player's level plus one. One player with a
    /// WAR of 3 and one with 0 at level 1 give 2 * (3 + 2) = 10 wins.
    /// </summary>
    public int GetProjectedWins() => (int)(2 * AllPlayers.Sum(player => player.GetProjectedWar() is var war and not 0 ? war : player.playerLevel + 1));

    public BaseballBatter getBatterById(string batterId) => listBatters.Find(batter => batter.id == batterId);

    public BaseballPitcher getPitcherById(string pitcherId) => listPitchers.Find(pitcher => pitcher.id == pitcherId);

    public BaseballBatter getBatterByName(string batterName) => listBatters.Find(batter => batter.name == batterName);

    public BaseballPitcher getPitcherByName(string pitcherName) => listPitchers.Find(pitcher => pitcher.name == pitcherName);

    public BaseballBatter getBatterByPosition(string position) =>
        listBatters.Find(batter => string.Equals(batter.currentPosition, position, StringComparison.OrdinalIgnoreCase));

    /// <summary>
    /// Batters are searched first; the result is null when neither list has the id.
    /// </summary>
    public override SportsPlayer getPlayerById(string id) => (SportsPlayer)getBatterById(id) ?? getPitcherById(id);

    /// <summary>
    /// If a batter and a pitcher share the name, the batter is returned.
    /// </summary>
    public override SportsPlayer getPlayerByName(string playerName) => (SportsPlayer)getBatterByName(playerName) ?? getPitcherByName(playerName);

    /// <summary>
    /// Compares batters only, and gives null when there are none.
    /// </summary>
    public override SportsPlayer getBestPlayer() => listBatters.MaxBy(batter => batter.CareerWoba);

    /// <summary>
    /// A snapshot, unlike the live AllPlayers, so players can join or leave the team while a caller
    /// goes through it.
    /// </summary>
    public override List<SportsPlayer> GetListAllPlayers() => [.. AllPlayers];

    private static int DrawDraftStrategy() => RandomExtension.NextInt(0, 5);

    /// <summary>
    /// Players on an international contract are left out, so a position that only they cover counts
    /// as empty.
    /// </summary>
    private Pair<string, double> GetNeed(string position, IEnumerable<BaseballPlayer> players) =>
        new(position, calculateTeamNeedsForPlayersAtPosition(position, [.. players.Where(player => !player.IsOnInternationalContract)]));

    private double calculateTeamNeedsForPlayersAtPosition(string position, List<BaseballPlayer> players)
    {
        var (enough, wantedRating, isShort) = position switch
        {
            BaseballPitcher.STARTER_POSITION_LETTERS => (5, 350, ListStarters.Count < BaseballGameConsts.IDEAL_STARTERS_COUNT),
            BaseballPitcher.RELIEVER_POSITION_LETTERS => (5, 350, ListRelievers.Count < BaseballGameConsts.IDEAL_RELIEVERS_COUNT),
            _ => (2, 200, false),
        };
        // The order of the cases matters: more players than enough means no need, even if the
        // staff is short; nobody at all or a short staff means 2; otherwise the rating missing
        // from the wanted total counts. One batter rated 60 gives (200 - 60) / 100 = 1.4, and two
        // rated 60 and 70 give 0.7.
        return players.Count > enough ? 0
            : players.Count == 0 || isShort ? 2
            : Math.Min(2.5, (wantedRating - players.Sum(player => player.GetPlayerRating())) / 100.0);
    }
}
