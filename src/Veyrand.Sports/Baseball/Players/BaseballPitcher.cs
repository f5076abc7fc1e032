/*
 * Records what a pitcher does in a game and derives his role, rating, price and level from it.
 * Outs, runs and strikeouts are reported one at a time, and the five-argument FinishGame then
 * books the win, loss or save on top of the shared end-of-game work. evolvePlayerIfNeeded reads
 * the season's innings and ERA, so it must run before UpdatePlayerAfterSeason moves them into the
 * career.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

/// <summary>A starter or a reliever; the shared counters hold what he allowed, and the strikeouts he threw.</summary>
public partial class BaseballPitcher : BaseballPlayer
{
    public const string STARTER_POSITION_LETTERS = "SP";
    public const string RELIEVER_POSITION_LETTERS = "RP";
    public const int QUALITY_START_TRESHOLD = 60;

    /// <summary>
    /// The numbers partly differ in meaning from the batter's, and 3 is not used here.
    /// </summary>
    public const int PITCHER_TITLE_PLAYER_WEEK = 1;
    public const int PITCHER_TITLE_PLAYER_MONTH = 2;
    public const int PITCHER_TITLE_CUP_MVP = 4;
    public const int PITCHER_TITLE_ALL_STAR = 5;
    public const int PITCHER_TITLE_SAVES_TITLE = 6;
    public const int PITCHER_TITLE_WINS_TITLE = 7;
    public const int PITCHER_TITLE_K_TITLE = 8;
    public const int PITCHER_TITLE_ERA_TITLE = 9;
    public const int PITCHER_TITLE_ROOKIE_YEAR = 10;
    public const int PITCHER_TITLE_MVP_CANDIDATE = 11;
    public const int PITCHER_TITLE_MVP = 12;
    public const int PITCHER_TITLE_CLOSER_YEAR = 13;
    public const int PITCHER_TITLE_NO_HITTER = 14;
    public const int PITCHER_TITLE_PERFECT_GAME = 15;

    public double initialInningsPlayed;
    public double seasonInningsPlayed;
    public int initialWins;
    public int seasonWins;
    public int initialLoses;
    public int seasonLoses;
    public int seasonSaves;
    public int seasonSavesAttempts;
    public int initialSaves;
    public int initialSavesAttempts;
    public int initialNotEarnedRuns;
    public int seasonNotEarnedRuns;
    public bool isStarter = true;
    /// <summary>
    /// Moves a starter to the bullpen without changing isStarter, so his SP letters and his
    /// starter's price stay.
    /// </summary>
    public bool isSetAsReliever;
    /// <summary>The stored figure. Report a game through <see cref="LastGameScore"/>, which keeps the best.</summary>
    public int lastGameScore;
    public int seasonQualityStartsCount;
    public int seasonCompleteGames;
    public int seasonShutouts;
    public double BaseCareerEra;
    public bool IsSetAsCloser;

    /// <summary>The best game score since the last vote; only 0 lowers it, and a good one counts a quality start.</summary>
    public int LastGameScore
    {
        get => lastGameScore;
        set
        {
            lastGameScore = value == 0 ? 0 : Math.Max(value, lastGameScore);
            // Goes by the reported value and not by the kept best: after a 70, a later 62 still
            // adds a quality start. Setting the same game twice would count it twice.
            seasonQualityStartsCount += value >= QUALITY_START_TRESHOLD ? 1 : 0;
        }
    }

    /// <summary>A starter who has not been moved to the bullpen.</summary>
    public bool IsInRotation => isStarter && !isSetAsReliever;

    public bool IsCloser => !isStarter && (IsSetAsCloser || SaveRate > 0.8);

    /// <summary>
    /// Six save attempts make the season decide; up to five, the career rate does. Five saves in
    /// six attempts are 0.83, enough to count as a closer.
    /// </summary>
    private double SaveRate =>
        seasonSavesAttempts > 5 ? Ratio.Of(seasonSaves, seasonSavesAttempts) : Ratio.Of(CareerSaves, CareerSaveAttempts);

    /// <summary>Counts one out: innings go 6.0, 6.3, 6.6, 7.0.</summary>
    public void increaseInningsPlayed()
    {
        seasonInningsPlayed += 0.3;
        // From 6.6 the next out gives 6.9, whose fraction passes 0.7 and is rounded up to 7.
        // Fractions near 0.3 and 0.6 stay below the limit, which also absorbs floating-point
        // error.
        if (seasonInningsPlayed % 1 >= 0.7)
        {
            seasonInningsPlayed = Math.Ceiling(seasonInningsPlayed);
        }

        // Energy is taken for each out, not each inning, and a reliever tires twice as fast.
        addOrRemoveEnergy(BaseballGameConsts.PITCHER_INNING_ENERGY_MALUS * (isStarter ? 1 : 2));
    }

    public void increaseStrikeouts()
    {
        seasonStrikeouts++;
        AddOrRemoveMorale(2);
    }

    /// <summary>
    /// These runs stay out of seasonRuns and therefore out of the ERA.
    /// </summary>
    public void increaseNotEarnedRuns()
    {
        seasonNotEarnedRuns++;
        AddOrRemoveMorale(-1);
    }

    public override void increaseHomeruns()
    {
        AddOrRemoveMorale(-4);
        base.increaseHomeruns();
    }

    public override void increaseRuns()
    {
        AddOrRemoveMorale(-2);
        base.increaseRuns();
    }

    public void increaseSeasonCompleteGames() => seasonCompleteGames++;

    public void increaseSeasonShutouts() => seasonShutouts++;

    public void FinishGame(bool hasTeamWon, bool inLineup, bool isStarter, bool isCloser, bool shouldTakeWinOrLoss)
    {
        // The base counts the game and its morale. It gets a game score of 0; LastGameScore is set
        // separately.
        FinishGame(hasTeamWon, inLineup, 0);
        // The parameter hides the field of the same name, so the role in this game decides. A
        // starter without a decision gets neither win nor loss, and a closer's attempt counts even
        // if the team loses.
        if (isStarter && shouldTakeWinOrLoss)
        {
            seasonWins += hasTeamWon ? 1 : 0;
            seasonLoses += hasTeamWon ? 0 : 1;
        }
        else if (!isStarter && isCloser)
        {
            seasonSavesAttempts++;
            seasonSaves += hasTeamWon ? 1 : 0;
        }
    }

    /// <summary>
    /// Grows exponentially as the ERA falls: 4.00 gives 70, 2.00 gives 98, and 99 is the cap.
    /// Without an inning the rating is 0, although Era then returns a rookie's figure.
    /// </summary>
    public override int GetPlayerRating() => inningsPlayed == 0 ? 0 : Math.Min((int)(25.177 * Math.Exp(0.1708 * (10 - Era))), 99);

    public override int getRealDefenseRating() => DefenseRating;

    /// <summary>
    /// Pitchers have no form, so neither state occurs for them.
    /// </summary>
    public override bool isHot() => false;

    public override bool isCold() => false;

    public override bool isReadyForRetirement() => age >= GameConsts.PLAYER_RETIREMENT_MIN_AGE && inningsPlayed > (isStarter ? 600 : 160);

    /// <summary>
    /// Replaces the price rule of the base class: a pitcher is judged by his ERA alone.
    /// </summary>
    public override bool ShouldRetireBecauseOfPerformance() => Era > 5.5;

    public override bool IsMvp() => HasAnyTitle(PITCHER_TITLE_MVP);

    public override string GetPositionLetter() => isStarter ? STARTER_POSITION_LETTERS : RELIEVER_POSITION_LETTERS;

    public override string GetNotableFactsAboutPlayer()
    {
        var record = isStarter ? $"{seasonWins}-{seasonLoses} " : $"{seasonSaves}/{seasonSavesAttempts} SV ";
        return $"{record}{seasonStrikeouts}K {SeasonEra.ToPercentageString()}ERA" + (IsMvp() ? " - MVP" : "");
    }

    public override string ToString() => $"{name} {Math.Round(seasonInningsPlayed, 1)}IP {seasonHits}H {seasonRuns}R";

    public override int GetPlayerPrice()
    {
        if (IsOnInternationalContract)
        {
            return getInternationalPrice();
        }

        var price = GetBasePrice() + (float)(CareerVorp * 0.0625 / seasonsCount * 0.5 * 4.2f);
        if (playerLevel != PLAYER_LEVEL_ROOKIE)
        {
            price = Math.Max(price, 1) + (playerLevel == PLAYER_LEVEL_ALL_STAR ? 1 : 0);
        }

        // The reliever's discount covers the titles too, while the bonus for a legend is added in
        // full afterwards.
        price = (price + GetTitlesPrice()) * (isStarter ? 1 : 0.75f) + (IsLegendary() ? 2 : 0);
        // The ERA minimum comes after the beginner cap, so a strong rookie keeps it. Its highest
        // value, 20, equals the cap.
        return RoundPrice(Math.Max(CapBeginnerPrice(price), GetLowestPrice()));
    }

    /// <summary>
    /// Moves up one level at most. A rookie starter needs 32 innings and a reliever more than 16; a
    /// normal player needs a good ERA plus enough innings or eight wins.
    /// </summary>
    public override void evolvePlayerIfNeeded()
    {
        var isPromoted = playerLevel switch
        {
            PLAYER_LEVEL_ROOKIE => seasonInningsPlayed >= 32 || (!isStarter && seasonInningsPlayed > 16),
            PLAYER_LEVEL_NORMAL => SeasonEra < BaseballGameConsts.LEVEL_PITCHER_REGULAR && (seasonInningsPlayed > (isStarter ? 80 : 24) || seasonWins > 7),
            _ => false,
        };
        playerLevel += isPromoted ? 1 : 0;
    }

    public override void UpdatePlayerAfterSeason(bool fromPreSeason)
    {
        base.UpdatePlayerAfterSeason(fromPreSeason);
        // Innings are fractional and RollOver takes whole counters, so they are moved by hand.
        initialInningsPlayed += seasonInningsPlayed;
        seasonInningsPlayed = 0;
        RollOver(ref initialWins, ref seasonWins);
        RollOver(ref initialLoses, ref seasonLoses);
        RollOver(ref initialSaves, ref seasonSaves);
        RollOver(ref initialSavesAttempts, ref seasonSavesAttempts);
        RollOver(ref initialNotEarnedRuns, ref seasonNotEarnedRuns);
        // These have no career counterpart and are simply dropped.
        seasonCompleteGames = seasonShutouts = lastGameScore = seasonQualityStartsCount = 0;
        if (HasAnyTitle(PITCHER_TITLE_ALL_STAR))
        {
            playerLevel = PLAYER_LEVEL_ALL_STAR;
        }
    }

    public override void addTitle(int title)
    {
        // Title numbers start at 1; anything lower is ignored and never reaches the list.
        if (title < PITCHER_TITLE_PLAYER_WEEK)
        {
            return;
        }

        base.addTitle(title);
        if (title is PITCHER_TITLE_MVP_CANDIDATE or PITCHER_TITLE_MVP)
        {
            BecomeMvpCandidate();
        }
    }

    public override void becomesAllStar()
    {
        base.becomesAllStar();
        addTitle(PITCHER_TITLE_ALL_STAR);
    }

    private int GetTitlesPrice() =>
        HasAnyTitle(PITCHER_TITLE_MVP, PITCHER_TITLE_CLOSER_YEAR, PITCHER_TITLE_PERFECT_GAME) ? 5
        : HasAnyTitle(PITCHER_TITLE_MVP_CANDIDATE, PITCHER_TITLE_ALL_STAR, PITCHER_TITLE_NO_HITTER, PITCHER_TITLE_ROOKIE_YEAR) ? 3
        : HasAnyTitle(PITCHER_TITLE_ERA_TITLE, PITCHER_TITLE_K_TITLE, PITCHER_TITLE_WINS_TITLE) ? 2
        : 0;

    /// <summary>
    /// The first matching limit wins and the limits are exclusive: a starter at 2.80 costs at least
    /// 14, one at exactly 3.00 at least 10.
    /// </summary>
    private int GetLowestPrice() => Era switch
    {
        < 2 => isStarter ? 20 : 7,
        < 3 => isStarter ? 14 : 4,
        < 3.5 => isStarter ? 10 : 2,
        < 4 => isStarter ? 7 : 0,
        _ => 0,
    };
}
