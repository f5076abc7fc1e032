/*
 * Gathers the fixed numbers of baseball in one place, so that the rules using them agree. The
 * constants are compiled into the code that uses them, so every dependent assembly must be rebuilt
 * after a change. The two lists of days at the end are different: they are settable properties,
 * shared by the whole process.
 */
namespace Veyrand.Sports.Common;

/// <summary>The calendar, league averages, roster sizes and prices of baseball.</summary>
public static class BaseballGameConsts
{

    public const int SEASON_LENGTH = 82;
    public const int PRESEASON_LENGTH = 8;
    public const int DRAFT_ROUNDS_COUNT = 3;
    /// <summary>
    /// UniversityEngine declares its own LEAGUE_SIZE of 10; changing one does not change the other.
    /// </summary>
    public const int UNIVERSITIES_PER_LEAGUE = 10;

    public const int DRAFT_DAY = 60;
    public const int DRAFT_OPENING_DAY = 20;
    public const int DRAFT_DAY_HELP = 20;
    public const int STADIUM_AWARDS_DAY = 72;
    public const int STADIUM_RENEW_MENU_DAY = 2;
    public const int BALLPARK_DAY_HELP = 4;
    public const int UNIVERSITY_FRIENDSHIP_DAY = 72;
    public const int UNIVERSITY_CHAMPIONSHIP_END = 68;
    public const int PLAYER_SOON_RETIRING_DAY = 27;
    public const int LEGENDS_CONTEST_CITY_DAY = 22;
    public const int NICKNAME_DAY = 62;
    public const int COVER_DAY = 4;
    /// <summary>
    /// The window runs from 45 to 78 and so closes before SEASON_LENGTH, which is 82.
    /// </summary>
    public const int INTERNATIONAL_SCOUTING_START_DAY = 45;
    public const int INTERNATIONAL_SCOUTING_END_DAY = 78;
    public const int INTERNATIONAL_SCOUTING_PICK_DAY = 0;

    public const double AVG_AT_BAT = 225.0;
    public const double AVG_AVG = 0.248;
    public const double MAX_AVG = 0.3;
    public const float AVG_PLAYED_INNINGS_PITCHERS = 220.0f;
    /// <summary>
    /// The literal is a float widened to double, so it is not exactly equal to the double 0.509.
    /// Together with the double, triple and home run values it makes 0.837, not 1, so the four are
    /// no complete distribution.
    /// </summary>
    public const double LEAGUE_SINGLE = 0.509f;
    public const double LEAGUE_DOUBLE = 0.18;
    public const double LEAGUE_TRIPLE = 0.018;
    public const double LEAGUE_HR = 0.13;
    public const float LEAGUE_BB = 0.0737f;
    public const double AVERAGE_BB_PER_GAME = 0.25;
    public const float LEAGUE_STEALS_ATTEMPTS = 0.3f;
    public const float LEAGUE_STEALS_SUCCESS = 0.7f;
    public const double LEAGUE_STRIKEOUTS = 0.2;
    public const double DOUBLE_PLAY_PROBABILITY = 0.18;

    public const int MAX_BONUS_HITS = 5;
    public const int BATTING_LINEUP_COUNT = 9;
    public const int INNINGS_PER_MATCH = 9;
    /// <summary>
    /// The three limits must keep rising: 9 innings for a match, 12 for a late game, 16 for the
    /// last step.
    /// </summary>
    public const int INNINGS_BEFORE_LATE_GAME = 12;
    public const int INNINGS_BEFORE_STUPID_GAME = 16;
    public const int INNINGS_MIN_BEFORE_RELIEF = 7;
    public const int INNING_PITCHER_ROTATION = 8;
    public const int MIN_STEALS_ATTEMPTS = 5;
    public const double PITCHER_NO_AUTO_BALANCE_THRESHOLD = 2.5;
    public const double BATTER_NO_AUTO_BALANCE_THRESHOLD = 1.0;
    public const int ALL_STAR_GAME_WM_FORMAT_AGE = 24;

    /// <summary>
    /// The minus sign is part of the value, so it has to be added to lower the energy; subtracting
    /// it would raise it.
    /// </summary>
    public const int PITCHER_INNING_ENERGY_MALUS = -4;
    public const int BATTER_GAME_ENERGY_MALUS = -3;
    public const int COACHING_MORALE_BONUS = 5;
    public const int TRAINING_ENERGY_BOOST = 50;
    public const int TRAINING_HITS = 1;
    /// <summary>
    /// Stored as a positive number, unlike CONTRACT_MORALE_MALUS, which is -16. Check the sign
    /// before using one in place of the other.
    /// </summary>
    public const int TRADE_MORALE_MALUS = 30;
    public const int CHALLENGE_ENERGY_BONUS = 20;
    public const int CONTRACT_MORALE_BONUS = 25;
    public const int CONTRACT_MORALE_MALUS = -16;
    public const int GAMES_BEFORE_CELEBRITY = 5;
    public const int PLAYER_FANS_BONUS = 1;

    public const double MIN_AT_BAT_FOR_EVOLUTION = 160.0;
    public const double LEVEL_BATTER_REGULAR = 250.0;
    public const double LEVEL_BATTER_ELITE = 0.29;
    public const double LEVEL_BATTER_REGULAR_OPS = 0.766;
    public const double LEVEL_BATTER_ELITE_OPS = 0.833;
    /// <summary>
    /// The pitcher levels fall from 4.0 to 2.3 as the player gets better, while the OPS levels of
    /// batters rise, so the comparisons run in opposite directions.
    /// </summary>
    public const double LEVEL_PITCHER_ROOKIE = 4.0;
    public const double LEVEL_PITCHER_REGULAR = 2.8;
    public const double LEVEL_PITCHER_ELITE = 2.3;
    public const double COACHING_BATTER_BONUS = 5.0;
    public const double COACHING_PITCHER_BONUS = 5.0;
    public const int AGE_OLD_PLAYER = 30;

    /// <summary>
    /// The minimum leaves three batters beyond the nine of BATTING_LINEUP_COUNT. With four starters
    /// and two relievers the smallest roster is 12 + 4 + 2 = 18.
    /// </summary>
    public const int MIN_BATTERS_COUNT = 12;
    public const int MAX_BATTERS_COUNT = 16;
    public const int MIN_STARTERS_COUNT = 4;
    public const int IDEAL_STARTERS_COUNT = 5;
    public const int MIN_RELIEVERS_COUNT = 2;
    public const int IDEAL_RELIEVERS_COUNT = 3;
    /// <summary>
    /// The ideal staff of five starters and three relievers makes 8, which leaves room for two more
    /// pitchers.
    /// </summary>
    public const int MAX_PITCHERS_COUNT = 10;

    public const int MAX_CONTRACT_DURATION = 5;
    public const double MAX_CONTRACT_MONEY = 40.0;
    public const double MIN_PAYROLL = 150.0;
    public const double MONEY_BONUS_FOR_PLAYOFFS = 0.5;
    public const double MONEY_BONUS_FOR_CUP = 1.0;
    public const int LEGENDS_CONTEST_BALLPARK_BONUS = 100;
    public const int TRADE_MAX_RATING_FOR_AUTO_TRADE = 88;
    public const int INTERNATIONAL_PLAYER_PRICE = 8;
    public const double INTERNATIONAL_RELIEVER_PRICE = 2.0;

    public const int SCOUT_REPORT_PRICE = 5;
    /// <summary>
    /// Together with SCOUT_ERROR_RATE this makes 90, so one roll out of 100 across both would leave
    /// 10 that belong to neither.
    /// </summary>
    public const int SCOUT_SUCCESS_RATE = 70;
    public const int SCOUT_ERROR_RATE = 20;

    public const int PROBABILITY_OF_INJURY = 30;
    public const int RANDOM_EVENT_PROBABILITY = 4;
    public const int MINOR_TEAM_TRAINING_PROBABILITY = 1;
    public const int INTERVIEW_PROBABILITY = 4;

    /// <summary>
    /// Both the array and its elements can be replaced at run time, and a change is seen by every
    /// reader. The days are in ascending order.
    /// </summary>
    public static int[] LIST_MVP_RACE_DAYS { get; set; } = [46, 58, 66, 73];

    public static int[] LIST_EXPIRING_CONTRACTS_DAY { get; set; } = [52, 64, 71];
}
