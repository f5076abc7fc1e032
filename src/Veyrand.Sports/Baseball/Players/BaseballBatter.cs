/*
 * Keeps a batter's season counters and derives his fielding, form, rating, price and level from
 * them. During a game the increase methods move one counter each and most also shift morale;
 * FinishGame then settles energy and morale. Between seasons evolvePlayerIfNeeded has to run
 * before UpdatePlayerAfterSeason, which moves the season counters into the career and leaves
 * zeros. Titles feed back into both level and price.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

/// <summary>A position player: his batting line, his positions, his price and his progress.</summary>
public partial class BaseballBatter : BaseballPlayer
{
    public const string OF_POSITION = "OF";
    public const string UT_POSITION = "UT";
    public const string MI_POSITION = "MI";
    public const string CI_POSITION = "CI";
    public const string DH_POSITION = "DH";
    public const string CATCHER_POSITION = "C";

    /// <summary>
    /// These numbers are stored in listTitles and overlap with the pitcher's: 6 is the position
    /// award here but the saves title there. Read a title only together with the kind of player.
    /// </summary>
    public const int BATTER_TITLE_PLAYER_WEEK = 1;
    public const int BATTER_TITLE_PLAYER_MONTH = 2;
    public const int BATTER_TITLE_DEFENDER_YEAR = 3;
    public const int BATTER_TITLE_CUP_MVP = 4;
    public const int BATTER_TITLE_ALL_STAR = 5;
    public const int BATTER_TITLE_POSITION_YEAR = 6;
    public const int BATTER_TITLE_BATTING_TITLE = 7;
    public const int BATTER_TITLE_RBI_TITLE = 8;
    public const int BATTER_TITLE_HR_TITLE = 9;
    public const int BATTER_TITLE_ROOKIE_YEAR = 10;
    public const int BATTER_TITLE_MVP_CANDIDATE = 11;
    public const int BATTER_TITLE_MVP = 12;

    public const int STRATEGY_CONTACT = 0;
    public const int STRATEGY_POWER = 1;
    public const int STRATEGY_SPEED = 2;
    public const int STRATEGY_DEFENSE = 3;

    /// <summary>
    /// Below this many at-bats a batter is neither hot nor cold, so a few good games don't move his
    /// price.
    /// </summary>
    private const int MinAtBatsForForm = 51;

    /// <summary>
    /// Two entries for each spot except catcher and shortstop, which have one; DH is absent.
    /// POSITIONS_LIST names each spot once and includes DH.
    /// </summary>
    public static readonly string[] POSITIONS = ["1B", "1B", "2B", "2B", "3B", "3B", "RF", "RF", "CF", "CF", "LF", "LF", "C", "SS"];
    public static readonly string[] POSITIONS_LIST = ["1B", "2B", "3B", "RF", "CF", "LF", "SS", "C", "DH"];

    public int initialAtBat;
    public int seasonAtBat;
    public int initialDoubleHits;
    public int seasonDoubleHits;
    public int initialTripleHits;
    public int seasonTripleHits;
    public int initialRbi;
    public int seasonRbi;
    public int initialStealsAttempts;
    public int seasonStealsAttempts;
    public int initialSteals;
    public int seasonSteals;
    /// <summary>The stored figure. Report a game through <see cref="LastGameScore"/>, which keeps the best.</summary>
    public int lastGameScore;
    public string preferedPosition;
    public string currentPosition = "";
    public bool IsSwitchHitter;
    /// <summary>
    /// -1 matches none of the STRATEGY constants, so no focus is set.
    /// </summary>
    public int FocusStrategy = -1;
    public double BaseCareerOps;
    public bool HasChangedPosition;

    /// <summary>The best game score since the last vote; only 0 lowers it.</summary>
    public int LastGameScore
    {
        get => lastGameScore;
        set => lastGameScore = value == 0 ? 0 : Math.Max(value, lastGameScore);
    }

    public void increaseAtBat() => seasonAtBat++;

    public void decreaseAtBat() => seasonAtBat--;

    /// <summary>
    /// Moves only the doubles counter and morale. The hit and the at-bat have their own methods and
    /// must be reported separately; the same goes for triples and home runs.
    /// </summary>
    public void increaseDoubleHits()
    {
        seasonDoubleHits++;
        AddOrRemoveMorale(3);
    }

    public void increaseTripleHits()
    {
        seasonTripleHits++;
        AddOrRemoveMorale(5);
    }

    public void increaseRbi()
    {
        seasonRbi++;
        AddOrRemoveMorale(1);
    }

    public override void increaseHits()
    {
        base.increaseHits();
        AddOrRemoveMorale(1);
    }

    public override void increaseRuns()
    {
        base.increaseRuns();
        AddOrRemoveMorale(2);
    }

    public override void increaseHomeruns()
    {
        base.increaseHomeruns();
        AddOrRemoveMorale(10);
    }

    public void increaseStrikeouts()
    {
        seasonStrikeouts++;
        AddOrRemoveMorale(-2);
    }

    /// <summary>
    /// An attempt counts whether or not it succeeds, which keeps season steals at or below season
    /// attempts.
    /// </summary>
    public void increaseStealAttempts(bool success)
    {
        seasonStealsAttempts++;
        seasonSteals += success ? 1 : 0;
    }

    public void IncreaseInitialStealsForRookie(int bonus) => initialSteals += bonus;

    public override string GetPositionLetter() => preferedPosition;

    public bool isPlayIngAtPreferredPosition() => preferedPosition == currentPosition;

    public bool IsPlayingAtUtilitySpot() => isPlayingAtPosition(currentPosition);

    /// <summary>
    /// OF covers the three outfield spots and UT the four infield ones. MI and CI match nothing
    /// here.
    /// </summary>
    public bool IsPlayingAtUtilitySpot(string position) =>
        (preferedPosition, position) is (OF_POSITION, "RF" or "CF" or "LF") or (UT_POSITION, "1B" or "2B" or "3B" or "SS");

    public override int getRealDefenseRating()
    {
        if (!isPlayIngAtPreferredPosition())
        {
            // Out of position he keeps 70% of his rating, truncated, so 55 becomes 38; as a
            // makeshift catcher he is worth 0. The test is for the exact preferred spot, so an OF
            // man in right field is reduced too.
            return currentPosition == CATCHER_POSITION ? 0 : (int)(0.7 * DefenseRating);
        }

        // A designated hitter in his own role counts for at most 5, however well he fields.
        return currentPosition == DH_POSITION ? Math.Min(5, DefenseRating) : DefenseRating;
    }

    /// <summary>
    /// Allows one paid change per player. A change at creation is free and leaves the later one
    /// available, but once HasChangedPosition is set both kinds are ignored without notice.
    /// </summary>
    public void ChangePosition(string position, bool isFromCreation)
    {
        if (HasChangedPosition)
        {
            return;
        }

        preferedPosition = position;
        if (!isFromCreation)
        {
            HasChangedPosition = true;
            // The move costs 10 points of defense, with a floor of 10: 65 becomes 55, 14 becomes
            // 10.
            DefenseRating = Math.Max(10, DefenseRating - 10);
        }
    }

    /// <summary>
    /// Follows the price of defense training, which can be as low as 300, but never goes below 512.
    /// </summary>
    public int GetChangePositionPrice() => Math.Max(512, GetDefenseTrainingPrice());

    /// <summary>
    /// A wOBA of .330 gives 81.5, truncated to 81, and the cap of 99 is reached at .400. Without
    /// at-bats or walks the rating is 0.
    /// </summary>
    public override int GetPlayerRating() => AtBat + Walks == 0 ? 0 : (int)Math.Min(99, 250 * CareerWoba - 1);

    /// <summary>
    /// The career OPS includes the current season, so a long good season raises the bar it is
    /// measured against.
    /// </summary>
    public override bool isHot() => seasonAtBat >= MinAtBatsForForm && SeasonOps > 1.1 * CareerOps;

    public override bool isCold() => seasonAtBat >= MinAtBatsForForm && SeasonOps < 0.9 * CareerOps;

    public override bool isReadyForRetirement() => AtBat > 1600 && age >= GameConsts.PLAYER_RETIREMENT_MIN_AGE;

    public override bool IsMvp() => HasAnyTitle(BATTER_TITLE_MVP);

    public override int GetPlayerPrice()
    {
        if (IsOnInternationalContract)
        {
            return getInternationalPrice();
        }

        var rating = GetPlayerRating();
        // The curve steepens with the rating: 80 adds about 6.8 to the base price, 90 about 15.2.
        var price = GetBasePrice() + (float)(0.0148 * rating * rating - 1.6738 * rating + 46);
        if (playerLevel != PLAYER_LEVEL_ROOKIE)
        {
            // The floor comes before the title bonus, so a weak veteran's titles are added to at
            // least 1 and not swallowed by a negative price.
            price = Math.Max(price, 1);
        }

        price += GetTitlesPrice() + (IsLegendary() ? 2 : 0);
        // The 5% for form is applied before the beginner cap, so a hot rookie still can't cost
        // more than 20.
        return RoundPrice(CapBeginnerPrice(isHot() ? price * 1.05f : price));
    }

    public override string GetNotableFactsAboutPlayer()
    {
        // seasonGames grows by 2 per game, so this asks for more than one home run per three
        // games: after 30 games the counter is 60 and he needs 11. Runs are likewise shown instead
        // of hits above two per three games.
        var homeruns = seasonGames / 6 < seasonHomeruns ? $"{seasonHomeruns}HR " : "";
        var runsOrHits = seasonGames / 3 < seasonRuns ? $"{seasonRuns}R " : $"{seasonHits}H ";
        var ops = SeasonOps > 0.9 ? SeasonOps.ToPercentageString() + " OPS" : "";
        return SeasonAverage.ToPercentageString() + " AVG " + homeruns + runsOrHits + ops + (IsMvp() ? " - MVP" : "");
    }

    public override void FinishGame(bool hasTeamWon, bool wasPlaying, int gameScore)
    {
        base.FinishGame(hasTeamWon, wasPlaying, gameScore);
        addOrRemoveEnergy(wasPlaying ? BaseballGameConsts.BATTER_GAME_ENERGY_MALUS : GameConsts.ENERGY_REST_BONUS);
        if (!wasPlaying)
        {
            AddOrRemoveMorale(GameConsts.MORALE_NOT_PLAYING_MALUS);
        }
    }

    /// <summary>
    /// Raises the level by one step at most per call. A rookie needs only the at-bats, a normal
    /// player also the OPS. The increment relies on the level constants being in ascending order.
    /// </summary>
    public override void evolvePlayerIfNeeded()
    {
        if (seasonAtBat <= BaseballGameConsts.MIN_AT_BAT_FOR_EVOLUTION)
        {
            return;
        }

        if (playerLevel == PLAYER_LEVEL_ROOKIE || (playerLevel == PLAYER_LEVEL_NORMAL && SeasonOps > BaseballGameConsts.LEVEL_BATTER_REGULAR_OPS))
        {
            playerLevel++;
        }
    }

    public override void UpdatePlayerAfterSeason(bool fromPreSeason)
    {
        // The base class rolls over the shared counters; the lines below handle those only batters
        // have. A new season counter needs its own RollOver here or it runs on into the next year.
        base.UpdatePlayerAfterSeason(fromPreSeason);
        RollOver(ref initialAtBat, ref seasonAtBat);
        RollOver(ref initialDoubleHits, ref seasonDoubleHits);
        RollOver(ref initialTripleHits, ref seasonTripleHits);
        RollOver(ref initialRbi, ref seasonRbi);
        RollOver(ref initialStealsAttempts, ref seasonStealsAttempts);
        RollOver(ref initialSteals, ref seasonSteals);
        lastGameScore = 0;
        // addTitle doesn't raise the level for an All-Star title itself, so it is applied here at
        // the season's change.
        if (HasAnyTitle(BATTER_TITLE_ALL_STAR))
        {
            playerLevel = PLAYER_LEVEL_ALL_STAR;
        }
    }

    public override void addTitle(int title)
    {
        base.addTitle(title);
        // Unlike the All-Star title, these two raise the level and popularity at once.
        if (title is BATTER_TITLE_MVP_CANDIDATE or BATTER_TITLE_MVP)
        {
            BecomeMvpCandidate();
        }
    }

    public override void becomesAllStar()
    {
        base.becomesAllStar();
        addTitle(BATTER_TITLE_ALL_STAR);
    }

    /// <summary>
    /// Only the best tier counts: an MVP who also won the home run title gets 5, not 7.
    /// </summary>
    private int GetTitlesPrice() =>
        IsMvp() ? 5
        : HasAnyTitle(BATTER_TITLE_MVP_CANDIDATE, BATTER_TITLE_ALL_STAR, BATTER_TITLE_ROOKIE_YEAR) ? 3
        : HasAnyTitle(BATTER_TITLE_HR_TITLE, BATTER_TITLE_RBI_TITLE, BATTER_TITLE_BATTING_TITLE) ? 2
        : 0;
}
