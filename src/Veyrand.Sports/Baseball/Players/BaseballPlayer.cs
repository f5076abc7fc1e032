/*
 * Holds the counters that batters and pitchers share, with fielding, training, ageing and the
 * helpers their prices are built from. The derived classes extend the virtual steps and call the
 * base version, so each class handles its own fields. FinishGame runs after a game and
 * UpdatePlayerAfterSeason at the season's change, where initial counters absorb the season ones.
 * SaveSeasonWar reads the season counters and so has to come before that change.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

/// <summary>What batters and pitchers share: the common counters, fielding, training and the change of season.</summary>
public abstract partial class BaseballPlayer : SportsPlayer
{
    public const float GENERATE_MAX_AMPLITUDE = 1.1f;
    public const float GENERATE_MIN_AMPLITUDE = 0.9f;
    public const int HAND_RIGHT = 0;
    public const int HAND_LEFT = 1;

    public int hand;
    public int initialRuns;
    public int seasonRuns;
    public int initialHits;
    public int seasonHits;
    public int initialHomeruns;
    public int seasonHomeruns;
    public int initialBaseOnBall;
    public int seasonWalks;
    public int initialStrikeouts;
    public int seasonStrikeouts;
    public int SeasonErrors;
    public double BonusHits;
    /// <summary>
    /// Drawn for every new player; a prodigy's Skill4 replaces it later.
    /// </summary>
    public int DefenseRating = RandomExtension.NextInt(20, 99);
    public bool HasTrainedDefense;
    public int PotentialBonus;
    public List<double> ListSeasonWars = [];

    protected BaseballPlayer() => personality = RandomExtension.NextInt(1, 6);

    /// <summary>
    /// Career totals are doubles although the counters are whole, so dividing them keeps the
    /// fraction.
    /// </summary>
    public double Runs => initialRuns + seasonRuns;

    public double Hits => initialHits + seasonHits;

    public double Homeruns => initialHomeruns + seasonHomeruns;

    public double Walks => initialBaseOnBall + seasonWalks;

    public double Strikeouts => initialStrikeouts + seasonStrikeouts;

    /// <summary>
    /// A player without a contract shows 0.
    /// </summary>
    public double ContractFormatted => currentContract?.money ?? 0;

    internal bool IsOnInternationalContract => currentContract?.isInternational == true;

    public abstract string GetNotableFactsAboutPlayer();

    public abstract double GetSeasonWar(double leagueAverageRa9);

    public abstract string GetPositionLetter();

    public abstract int getRealDefenseRating();

    public virtual void increaseHits() => seasonHits++;

    public virtual void increaseHomeruns() => seasonHomeruns++;

    public virtual void increaseRuns() => seasonRuns++;

    public abstract void OnPlayerGenerated(bool isRealPlayer);

    public virtual void SetStatsFromProdigy(ProdigyCharacter character)
    {
        IsProdigy = true;
        DefenseRating = character.Skill4;
    }

    /// <summary>
    /// The default rule goes by price; a derived class may judge by something else.
    /// </summary>
    public virtual bool ShouldRetireBecauseOfPerformance() => GetPlayerPrice() < 2;

    public void increaseBaseOnBall() => seasonWalks++;

    public void increaseInitialHitsForRookie(int bonus) => initialHits += bonus;

    public void increaseInitialHrForRookie(int bonus) => initialHomeruns += bonus;

    public void increaseInitialStrikeoutsForRookie(int bonus) => initialStrikeouts += bonus;

    public void AddOrRemoveHitsBonus(int bonus) =>
        BonusHits = Math.Clamp(BonusHits + bonus, -BaseballGameConsts.MAX_BONUS_HITS, BaseballGameConsts.MAX_BONUS_HITS);

    /// <summary>What his trained hits are worth. Training charges <see cref="SportsPlayer.GetNextTrainingLevelPrice"/>: ask that for a price.</summary>
    public int getNextTrainingLevelPrice()
    {
        var trained = Math.Abs(BonusHits);
        // Two trained hits at level 1 give 300. An All-Star pays another 101 for the same two
        // hits.
        var price = (int)((trained + 1) * 75 + playerLevel * 75);
        return playerLevel == PLAYER_LEVEL_ALL_STAR ? price + (int)(trained * 50 + 1) : price;
    }

    public bool CanBeTrained() => !IsLegendary() && TrainingBonus < GameConsts.TRAINING_MAX_LEVEL;

    /// <summary>
    /// The ordinary training works once per player. A forced one always applies and doesn't use up
    /// that one chance. The rating has no upper limit here.
    /// </summary>
    public void TrainDefense(bool forceTraining)
    {
        if (HasTrainedDefense && !forceTraining)
        {
            return;
        }

        HasTrainedDefense |= !forceTraining;
        DefenseRating += 10;
    }

    /// <summary>
    /// Triples with every full ten points: 65 costs 829 and 80 costs 6661. A 45 would cost 181 and
    /// is raised to 300, a 90 is held at 7000.
    /// </summary>
    public int GetDefenseTrainingPrice() => Math.Clamp((int)(Math.Pow(3, Math.Clamp(DefenseRating / 10, 0, 10)) + 100), 300, 7000);

    public void ApplyDefenseSpecialty() => DefenseRating += 10;

    public override bool isPlayingAtPosition(string position) => GetPositionLetter() == position;

    /// <summary>
    /// Creates the list if it is null, then appends, so the latest season is last, as
    /// GetProjectedWar expects.
    /// </summary>
    public void SaveSeasonWar(double averageRunsPerOut) => (ListSeasonWars ??= []).Add(GetSeasonWar(averageRunsPerOut));

    /// <summary>
    /// Weights the last three seasons towards the latest. WARs of 1, 2 and 3 give 2.5, times 0.8 is
    /// 2.0, and an age of 25 adds 0.5. Past 30 the age term subtracts. With fewer than three
    /// seasons the result is 0.
    /// </summary>
    public double GetProjectedWar() =>
        ListSeasonWars is [.., var oldest, var middle, var latest] ? (0.1 * oldest + 0.3 * middle + 0.6 * latest) * 0.8 + (30 - age) * 0.1 : 0;

    /// <summary>
    /// A rating of 90 or more costs the full price; each three points below take off 1, so 60 is 10
    /// cheaper. The minimum is 2.
    /// </summary>
    public int getInternationalPrice() => Math.Max(2, BaseballGameConsts.INTERNATIONAL_PLAYER_PRICE - (int)(Math.Max(0, 90 - GetPlayerRating()) / 3.0));

    /// <summary>Baseball titles come from votes and games, never from a player's own figures.</summary>
    public override void checkForTitles()
    {
    }

    public override void FinishGame(bool hasTeamWon, bool wasPlaying, int gameScore)
    {
        if (wasPlaying)
        {
            // A game counts twice; the per-game rates are calibrated on that.
            seasonGames += 2;
            AddOrRemoveMorale(hasTeamWon ? GameConsts.MORAL_WIN_BONUS : GameConsts.MORAL_LOSS_MALUS);
            checkForTitles();
        }
        else
        {
            addOrRemoveEnergy(GameConsts.ENERGY_REST_BONUS);
        }

        RestForInjury(wasPlaying);
    }

    public override void UpdatePlayerAfterSeason(bool fromPreSeason)
    {
        base.UpdatePlayerAfterSeason(fromPreSeason);
        RollOver(ref initialRuns, ref seasonRuns);
        RollOver(ref initialHits, ref seasonHits);
        RollOver(ref initialBaseOnBall, ref seasonWalks);
        RollOver(ref initialHomeruns, ref seasonHomeruns);
        RollOver(ref initialStrikeouts, ref seasonStrikeouts);
        SeasonErrors = 0;
        // The counters roll over in either case, but a preseason change doesn't develop or age the
        // player.
        if (fromPreSeason)
        {
            return;
        }

        // Growth uses up one point of potential a season and turns it into a lasting bonus.
        // Decline starts only when none is left and he is past the age limit.
        if (potential >= 1)
        {
            potential--;
            PotentialBonus++;
        }
        else if (age > BaseballGameConsts.AGE_OLD_PLAYER)
        {
            Decline();
        }
    }

    /// <summary>Ends a season for one counter: its value goes into the career and it starts again.</summary>
    protected static void RollOver(ref int career, ref int season)
    {
        career += season;
        season = 0;
    }

    /// <summary>The random factor of the generators, drawn anew at every use.</summary>
    protected static double DrawAmplitude() => RandomExtension.NextDouble(GENERATE_MIN_AMPLITUDE, GENERATE_MAX_AMPLITUDE);

    protected void DrawPotentialAndHand(double talent)
    {
        if (playerLevel == PLAYER_LEVEL_ROOKIE)
        {
            GeneratePotential();
            // Exactly 1 adds one point up to 4, more than 1 adds two up to 5. Lower talent keeps
            // the drawn value, and only rookies get here.
            potential = talent switch
            {
                1 => Math.Min(potential + 1, 4),
                > 1 => Math.Min(potential + 2, 5),
                _ => potential,
            };
        }

        hand = RandomExtension.NextInt(0, 10) <= 3 ? HAND_LEFT : HAND_RIGHT;
    }

    protected void BecomeMvpCandidate()
    {
        playerLevel = PLAYER_LEVEL_ALL_STAR;
        AddPopularity(2);
    }

    /// <summary>
    /// One match is enough; called without titles it returns false.
    /// </summary>
    protected bool HasAnyTitle(params ReadOnlySpan<int> titles)
    {
        foreach (var title in titles)
        {
            if (listTitles.Contains(title))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>
    /// The limit of 20 holds for rookies and for anyone on a minor-team contract, whatever his
    /// level.
    /// </summary>
    protected float CapBeginnerPrice(float price) => playerLevel == PLAYER_LEVEL_ROOKIE || currentContract?.isMinorTeam == true ? Math.Min(price, 20) : price;

    /// <summary>
    /// Negative prices become 0 and halves go to the even number: 2.5 gives 2, 3.5 gives 4.
    /// </summary>
    protected static int RoundPrice(float price) => (int)Math.Round(Math.Max(0, price), MidpointRounding.ToEven);

    private void Decline()
    {
        potential = 0;
        // The bonus has no floor and can turn negative, which lowers LineupValue for a batter.
        PotentialBonus -= age >= 35 ? 3 : 1;
        // Past 33 the loss is certain, even for a legend. Before that a legend is spared and
        // others lose 5 points about half the time.
        if (age > 33 || (!IsLegendary() && RandomExtension.RollD100() < 50))
        {
            DefenseRating -= 5;
        }

        DefenseRating = Math.Max(10, DefenseRating);
    }
}
