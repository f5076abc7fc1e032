/*
 * Holds the data of a football player and the tests on his position. The position code drives
 * nearly everything else: which career figures are generated, which ratings count and how he is
 * priced. Three groups of public fields carry the state: season counters that plays raise and the
 * season's end clears, career totals that act as abilities, and line ratings used in blocking
 * duels. Other code writes these fields directly, so the rules about them are kept by the callers.
 */
using System.Globalization;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Football;

/// <summary>A football player: his position, the career figures that are his abilities, and what he did this season.</summary>
public partial class FootballPlayer : SportsPlayer
{
    /// <summary>
    /// The codes are compared by range as well as by value, so their order matters: below 10 is
    /// offence, 10 to 14 defence, and 15 and 16 special teams.
    /// </summary>
    public const int POSITION_QUATERBACK = 0;
    public const int POSITION_HALFBACK = 1;
    public const int POSITION_FULLBACK = 2;
    public const int POSITION_CENTER = 3;
    public const int POSITION_GUARD = 4;
    public const int POSITION_TACKLE = 5;
    public const int POSITION_WIDE_RECEIVER = 6;
    public const int POSITION_TIGHT_END = 7;
    /// <summary>
    /// The gap before this code is why GetPlayerPositionIndex subtracts 2 from here on: 10 becomes
    /// 8 and 16 becomes 14, which closes the fifteen labels.
    /// </summary>
    public const int POSITION_DEFENSIVE_END = 10;
    public const int POSITION_DEFENSIVE_TACLE = 11;
    public const int POSITION_LINEBACKER = 12;
    public const int POSITION_CORNER_BACK = 13;
    public const int POSITION_SAFETY = 14;
    public const int POSITION_KICKER = 15;
    /// <summary>
    /// The highest code, on which the Positions list ends; a new position above it would be left
    /// out. Players here are generated and rated by their punts.
    /// </summary>
    public const int POSITION_KICKOFF_RETURNER = 16;

    public const int TITLE_PLAYER_WEEK = 1;
    public const int TITLE_PLAYER_MONTH = 2;
    public const int TITLE_PLAYER_ROTY = 4;
    /// <summary>
    /// While this title is in the list, each season update sets the player back to the all-star
    /// level.
    /// </summary>
    public const int TITLE_PLAYER_ALL_STAR = 6;
    public const int TITLE_PLAYER_POSITION_YEAR = 7;
    /// <summary>
    /// Receiving this title or the next one makes the player an all-star at once, through addTitle.
    /// </summary>
    public const int TITLE_PLAYER_MVP_CANDIDATE = 9;
    public const int TITLE_PLAYER_MVP = 11;

    public int playerPosition;

    /// <summary>
    /// Counters of the current season. A counter added here must also be reset in
    /// ClearSeasonFigures, or it runs on into the next season.
    /// </summary>
    public int seasonPassingAttempts;
    public int seasonPassingMade;
    public int seasonPassingTotalYards;
    public int seasonPassingTouchdown;
    public int seasonReceivedTouchdown;
    public int seasonRushedTouchdown;
    public int seasonPassingInterceptions;
    public int seasonPassingSacks;
    public int seasonReceivingTargets;
    public int seasonReceivingReceptions;
    public int seasonReceivingYards;
    public int seasonDefenseInterceptions;
    public int seasonDefenseSacks;
    public int seasonDefenseTkl;
    public int seasonRushingAttempts;
    public int seasonRushingYards;
    public int seasonFgAttempts;
    public int seasonFgMade;
    public int seasonFgYards;
    public int seasonPuntsMade;
    public int seasonPuntsYards;

    /// <summary>
    /// Career totals double as skill: duels and ratings work on their quotients, so adding to the
    /// tries without the successes makes a player worse.
    /// </summary>
    public int careerPassingAttempts;
    public int careerPassingMade;
    public int careerPassingTotalYards;
    public int careerPassingTouchdown;
    public int careerReceivedTouchdown;
    public int careerRushedTouchdown;
    public int careerPassingInterceptions;
    public int careerPassingSacks;
    public int careerRushingAttempts;
    public int careerRushingYards;
    public int careerReceivingTargets;
    public int careerReceivingReceptions;
    public int careerReceivingYards;
    public int careerDefenseInterceptions;
    public int careerDefenseInterceptionsYards;
    public int careerDefenseFumbles;
    public int careerDefenseSacks;
    public int careerDefenseTkl;
    public int careerDefenseTklAst;
    public int careerFgAttempts;
    public int careerFgMade;
    public int careerFgYards;
    public int careerPuntsMade;
    public int careerPuntsYards;

    /// <summary>
    /// Each rating is on a scale of about 100. Decline takes 5 at a time and stops at 0; running
    /// plays read the running pair, passing plays the other.
    /// </summary>
    public int offensiveLinePassingRating;
    public int offensiveLineRunningRating;
    public int defensiveLinePassingRating;
    public int defensiveLineRunningRating;

    /// <summary>
    /// Score of the game in progress, not yet part of seasonGameScore until ResetLastGamescore
    /// moves it.
    /// </summary>
    public int lastGameScore;
    public int seasonGameScore;
    public string teamId = "";
    /// <summary>
    /// Net growth over the seasons: up by 1 for each point of potential spent, down by 1 or 3 a
    /// season in decline, so it can be negative.
    /// </summary>
    public int PotentialBonus;
    public bool IsQwCoverAthlete;

    /// <summary>Every position that has a name, in the order of the codes.</summary>
    public static IReadOnlyList<int> Positions { get; } =
        [.. Enumerable.Range(POSITION_QUATERBACK, POSITION_KICKOFF_RETURNER + 1).Where(position => !IsUnnamedPosition(position))];

    /// <summary>The key under which a team lists its need for a position.</summary>
    public static string GetPositionKey(int position) => position.ToString(CultureInfo.InvariantCulture);

    /// <summary>The codes between the offence's and the defence's name no position.</summary>
    public static bool IsUnnamedPosition(int position) => position is > POSITION_TIGHT_END and < POSITION_DEFENSIVE_END;

    public override string ToString() => $"{base.ToString()}- position {playerPosition}";

    /// <summary>His entry in the fifteen labels of the positions.</summary>
    public int GetPlayerPositionIndex() => isOffensive() ? playerPosition : playerPosition - 2;

    /// <summary>
    /// Also true for the unnamed codes 8 and 9, because only the upper end is tested.
    /// </summary>
    public bool isOffensive() => playerPosition < POSITION_DEFENSIVE_END;

    public bool isDefensive() => playerPosition is >= POSITION_DEFENSIVE_END and <= POSITION_SAFETY;

    public bool isInSpecialTeam() => playerPosition is POSITION_KICKER or POSITION_KICKOFF_RETURNER;

    public bool isPotentialReceiver() => playerPosition is POSITION_WIDE_RECEIVER or POSITION_TIGHT_END;

    /// <summary>
    /// One carry is enough, in this season or the career.
    /// </summary>
    public bool isRusher() => seasonRushingAttempts > 0 || careerRushingAttempts > 0;

    /// <summary>
    /// Compares with the same key that teams use for their needs, so the text must be the plain
    /// number, such as "6".
    /// </summary>
    public override bool isPlayingAtPosition(string position) => position == GetPositionKey(playerPosition);

    public override bool isHot() => false;

    public override bool isCold() => false;

    /// <summary>
    /// A player without a contract counts as earning 0.
    /// </summary>
    public double contractFormatted => currentContract?.money ?? 0;
}
