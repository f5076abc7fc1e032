/*
 * Decides by weighted random draws how a plate appearance, an out in play and a steal attempt end.
 * getHitResult builds a hit chance from the rates of batter and pitcher, bends it by bonuses, game
 * settings, auto balance, inning and defense, and then bounds it. One draw against that chance
 * leads to DrawKindOfHit or DrawMiss, which draw again for the exact code. The only state that can
 * change here is IsInDebugMode, a static switch that makes the steps log their values.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

/// <summary>The odds of a game (hits, errors, steals) and the reading of its log.</summary>
public static partial class BaseballGameHelper
{
    public const string DH_POSITION = BaseballBatter.DH_POSITION;
    /// <summary>
    /// These take the place of the league average in the log5 formula, for balances from -3 to 3. A
    /// higher one lowers the hit chance: batter and pitcher both at 0.26 give 0.331 with 0.20, 0.26
    /// with 0.26 and 0.110 with 0.5.
    /// </summary>
    public const double AVG_AVG_BALANCE_INSANELY_LOW = 0.20;
    public const double AVG_AVG_BALANCE_VERY_LOW = 0.22;
    public const double AVG_AVG_BALANCE_LOW = 0.24;
    public const double AVG_AVG = 0.26;
    public const double AVG_AVG_BALANCE_HIGH = 0.27;
    public const double AVG_AVG_BALANCE_VERY_HIGH = 0.34;
    public const double AVG_AVG_BALANCE_INSANE = 0.5;
    public const double AUTO_BALANCE_CHANGE_LATITUDE = 0.15;
    /// <summary>
    /// Applied unevenly: the upper ERA bound is 1.7 times the base value, the lower one 0.7 times.
    /// </summary>
    public const double AUTO_BALANCE_CHANGE_LATITUDE_PITCHERS = 0.7;
    public const double MAX_AVG = 0.32;
    public const double MAX_AVG_V3 = 0.32;

    public static bool IsInDebugMode { get; set; }

    /// <summary>Draws the outcome of one plate appearance as a <see cref="GameHit"/> code.</summary>
    public static int getHitResult(
        BaseballBatter batter,
        BaseballPitcher pitcher,
        float batterBonus,
        float pitcherBonus,
        int currentInning,
        int defenseRating,
        int shouldBalancePitching,
        int numberOfOuts,
        bool isPlayerTeam,
        int battingTeamStrategy,
        int pitchingTeamStrategy,
        BaseballGameConfig gameConfig,
        bool isUsingAutoBalanceV3)
    {
        var rates = PitchingRates.Of(pitcher, pitcherBonus);
        TraceMatchup(batter, pitcher, rates);
        var chance = getAdvancedLog5Probability(rates.Hits, batter.Average, GetLeagueAverage(batter, pitcher, shouldBalancePitching, isUsingAutoBalanceV3));
        Trace("Hit probability is {0}", chance);
        chance = AddPlayerBonuses(chance, batter, pitcher);
        Trace("Hit probability before game config {0}", chance);
        // Bonuses are added before the multipliers, so injuries, auto balance and late innings
        // scale them too.
        chance += GetConfigBonus(gameConfig, batter, isPlayerTeam);
        chance *= (batter.IsInjured() ? 0.9 : 1) * (pitcher.IsInjured() ? 1.1 : 1);
        Trace("Hit probability before Auto balance {0}", chance);
        chance *= GetAutoBalance(pitcher) * GetAutoBalance(batter, isUsingAutoBalanceV3);
        var (lateFactor, inningCap, floor) = currentInning switch
        {
            > BaseballGameConsts.INNINGS_BEFORE_STUPID_GAME => (3.0, 0.96, AVG_AVG),
            > BaseballGameConsts.INNINGS_BEFORE_LATE_GAME => (1.2, 0.48, 0),
            _ => (1, isUsingAutoBalanceV3 ? MAX_AVG_V3 : MAX_AVG, 0),
        };
        chance *= lateFactor;
        Trace("Hit probability before defense {0}", chance);
        // A rating of 50 is neutral and every 10 points above it take off 0.01. A defensive focus
        // moves the neutral point to 45, which takes off a further 0.005.
        chance -= (defenseRating - (pitchingTeamStrategy == BaseballTeam.COACHING_FOCUS_DEFENSE ? 45 : 50)) / 1000.0;
        // A batter is also held to 1.15 times his own average: 0.250 gives at most 0.2875, or
        // 0.316 with V3.
        chance = Math.Min(chance, Math.Min(inningCap, 1.15 * batter.Average * (isUsingAutoBalanceV3 ? 1.1 : 1)));
        // The floor comes after the cap and so beats it: in the longest games a 0.200 batter is
        // capped at 0.23, then raised to 0.26.
        chance = Math.Max(chance, Math.Max(floor, gameConfig?.isMpMode == true ? 0.15 : 0));
        Trace("Final hit probability is {0}", chance);
        return RandomExtension.NextDouble() < chance
            ? DrawKindOfHit(batter, batterBonus, rates, battingTeamStrategy)
            : DrawMiss(batter, rates, numberOfOuts);
    }

    /// <summary>Whether an out in play is fumbled, and the fielder who had the ball.</summary>
    public static Pair<bool, BaseballBatter> isItAnError(List<BaseballBatter> listDefenders, BaseballGameConfig gameConfig)
    {
        var fielder = listDefenders.Sample();
        // A fielder rated 70 fumbles 2% of the time, or 8% in hard mode. Above 90 the normal
        // chance is negative, and no draw falls under it.
        var chance = (gameConfig?.isHardMode == true ? 0.1 : 0.04) - (fielder.DefenseRating - 50) / 1000.0;
        return new(RandomExtension.NextDouble() < chance, fielder);
    }

    public static bool tryToStealBase(BaseballBatter catcher, double initialStealPercentage, BaseballGameConfig gameConfig)
    {
        var arm = catcher?.playerLevel switch
        {
            null => 15,
            SportsPlayer.PLAYER_LEVEL_ROOKIE => 20,
            SportsPlayer.PLAYER_LEVEL_ELITE => 40,
            SportsPlayer.PLAYER_LEVEL_ALL_STAR => 50,
            _ => 30,
        };
        // Hard mode turns 70 into 0.5. The upper bound matters because a rate of 1 would wipe out
        // the failure term of the log5 formula and make the steal certain.
        var runnerRate = Math.Clamp(initialStealPercentage / 100 - (gameConfig?.isHardMode == true ? 0.2 : 0), 0, 0.9);
        return RandomExtension.NextDouble() < getAdvancedLog5Probability(1 - arm / 100.0, runnerRate, BaseballGameConsts.LEAGUE_STEALS_SUCCESS);
    }

    /// <summary>
    /// Equal rates give back that rate; otherwise the result lies between the two, as 0.3 and 0.2
    /// give 0.3 / 1.1 = 0.27. The larger has to come first.
    /// </summary>
    public static double getBasicProbability(double max, double min) => Ratio.Of(max, 1 - min + max);

    /// <summary>
    /// Chance that a side winning pa of its games beats one winning pb: 0.6 against 0.4 gives 0.36
    /// / 0.52 = 0.69.
    /// </summary>
    public static double getLog5Probability(double pa, double pb) => Ratio.Of(pa - pa * pb, pa + pb - 2 * pa * pb);

    /// <summary>
    /// Weighs the odds of success against those of failure, built the same way from the
    /// complements. When one side equals the average, the result is the other side's rate.
    /// </summary>
    public static double getAdvancedLog5Probability(double pa, double pb, double avg)
    {
        var odds = Ratio.Of(pa * pb, avg);
        return Ratio.Of(odds, odds + Ratio.Of((1 - pa) * (1 - pb), 1 - avg));
    }

    /// <summary>
    /// A positive balance favours the pitcher, a negative one the batter. A very low ERA or very
    /// high OPS overrides it: with balance 3, an ERA of 1.1 turns 0.5 into 0.20, which helps the
    /// batter instead.
    /// </summary>
    private static double GetLeagueAverage(BaseballBatter batter, BaseballPitcher pitcher, int balance, bool isUsingAutoBalanceV3)
    {
        var balanced = balance switch
        {
            -3 => AVG_AVG_BALANCE_INSANELY_LOW,
            -2 => AVG_AVG_BALANCE_VERY_LOW,
            -1 => AVG_AVG_BALANCE_LOW,
            1 => AVG_AVG_BALANCE_HIGH,
            2 => AVG_AVG_BALANCE_VERY_HIGH,
            3 => AVG_AVG_BALANCE_INSANE,
            _ => AVG_AVG,
        };

        // The balance never helps those who dominate already.
        return balance switch
        {
            > 0 => pitcher.Era switch
            {
                <= 1.25 => AVG_AVG_BALANCE_INSANELY_LOW,
                <= 1.8 => AVG_AVG_BALANCE_LOW,
                <= BaseballGameConsts.PITCHER_NO_AUTO_BALANCE_THRESHOLD => AVG_AVG,
                _ => balanced,
            },
            < 0 => batter.CareerOps switch
            {
                >= 1.2 => AVG_AVG_BALANCE_INSANE,
                >= 1.1 => AVG_AVG_BALANCE_HIGH,
                >= BaseballGameConsts.BATTER_NO_AUTO_BALANCE_THRESHOLD when !isUsingAutoBalanceV3 => AVG_AVG,
                _ => balanced,
            },
            _ => balanced,
        };
    }

    private static double AddPlayerBonuses(double chance, BaseballBatter batter, BaseballPitcher pitcher)
    {
        chance += (batter.isPlayIngAtPreferredPosition() ? 0.01 : 0) + (batter.currentPosition == DH_POSITION ? 0.01 : 0);
        Trace("Hit probability before bonus {0}", chance);
        // Training counts only when positive, on either side.
        chance += 0.001 * ((batter.TrainingBonus > 0 ? batter.BonusHits : 0) - Math.Max(0, pitcher.TrainingBonus));
        Trace("Hit probability before potential {0}", chance);
        chance += 0.002 * (batter.PotentialBonus - pitcher.PotentialBonus) + (pitcher.energy == 0 ? 0.05 : 0);
        Trace("Hit probability before platoon {0}", chance);
        return chance + (batter.IsSwitchHitter || batter.hand != pitcher.hand ? 0.025 : 0);
    }

    private static double GetConfigBonus(BaseballGameConfig config, BaseballBatter batter, bool isPlayerTeam)
    {
        if (config == null)
        {
            return 0;
        }

        // Hard and extreme add up to 0.06, taken from the user's batters and given to their
        // opponents. Without a userTeamId the handicap is 0, while the slugfest bonus still goes
        // to the catchers of both sides.
        var handicap = config.userTeamId == null ? 0 : (config.isHardMode ? 0.02 : 0) + (config.isExtremeMode ? 0.04 : 0);
        var slugfest = config.isCatcherSlugfest && batter.currentPosition == BaseballBatter.CATCHER_POSITION ? 0.05 : 0;
        return (isPlayerTeam ? -handicap : handicap) + slugfest;
    }

    /// <summary>
    /// Factor on the hit chance that pulls a pitcher back towards his base ERA. With a base of 4,
    /// an ERA over 6.8 halves the chance and one under 2.8 doubles it. A base of 0 or less is
    /// caught first, as it gives nothing to compare with.
    /// </summary>
    private static double GetAutoBalance(BaseballPitcher pitcher) => pitcher.Era switch
    {
        _ when pitcher.BaseCareerEra <= 0 => 1,
        var era when era > (1 + AUTO_BALANCE_CHANGE_LATITUDE_PITCHERS) * pitcher.BaseCareerEra => 0.5,
        var era when era < AUTO_BALANCE_CHANGE_LATITUDE_PITCHERS * pitcher.BaseCareerEra || era < 1.2 => 2,
        _ => 1,
    };

    /// <summary>
    /// With a base OPS of 0.800, more than 0.92 halves the hit chance and less than 0.68 doubles
    /// it; V3 widens these limits to 0.98 and 0.62.
    /// </summary>
    private static double GetAutoBalance(BaseballBatter batter, bool isUsingAutoBalanceV3)
    {
        var band = AUTO_BALANCE_CHANGE_LATITUDE * (isUsingAutoBalanceV3 ? 1.5 : 1);
        return batter.CareerOps switch
        {
            _ when batter.BaseCareerOps <= 0 => 1,
            var ops when ops > (1 + band) * batter.BaseCareerOps => 0.5,
            var ops when ops < (1 - band) * batter.BaseCareerOps => 2,
            _ => 1,
        };
    }

    private static int DrawKindOfHit(BaseballBatter batter, float batterBonus, PitchingRates rates, int battingTeamStrategy)
    {
        // Good form shrinks the appearances and so raises the extra-base rates. A form sum of 125
        // is neutral; energy 100 with morale 50 and no bonus gives a factor of 0.925.
        var appearances = (batter.AtBat + batter.Walks) * (1 - (1.5 * batter.energy + batter.morale + batterBonus - 125) / 1000);
        appearances = appearances == 0 ? 0.1 : appearances;
        var power = battingTeamStrategy == BaseballTeam.COACHING_FOCUS_HR ? 3.252 : 3.25;
        // Each bound adds to the one before, so a single draw picks the kind. With 20 homers, 5
        // triples and 30 doubles in 500 appearances, against rates of 0.03 homers and 0.26 hits,
        // the bounds are 0.145, 0.186 and 0.269; draws from there up are singles.
        var homerun = power * batter.Homeruns / appearances + 0.5 * rates.Homeruns;
        var triple = homerun + batter.TripleHits / appearances + 0.5 * 0.24 * rates.Hits;
        var twoBases = triple + batter.DoubleHits / appearances + 0.5 * 0.174 * rates.Hits;
        var draw = RandomExtension.NextDouble();
        return draw < homerun ? GameHit.HOMERUN : draw < triple ? GameHit.TRIPLE : draw < twoBases ? GameHit.DOUBLE : GameHit.SINGLE;
    }

    private static int DrawMiss(BaseballBatter batter, PitchingRates rates, int numberOfOuts)
    {
        // Walk, strikeout and sacrifice are tried in turn, so each chance applies only to what the
        // earlier ones left over.
        if (Happens(batter.Walks, rates.Walks))
        {
            return GameHit.WALK;
        }

        if (Happens(batter.Strikeouts, rates.Strikeouts))
        {
            return GameHit.STRIKEOUT;
        }

        return numberOfOuts <= 1 && RandomExtension.NextDouble() < batter.SluggingAverage ? GameHit.SACRIFICE : GameHit.OUT;

        bool Happens(double batterCount, double pitcherRate)
        {
            var batterRate = Ratio.Of(batterCount, batter.AtBat + batter.Walks);
            return RandomExtension.NextDouble() < getBasicProbability(Math.Max(batterRate, pitcherRate), Math.Min(batterRate, pitcherRate));
        }
    }

    private static void TraceMatchup(BaseballBatter batter, BaseballPitcher pitcher, PitchingRates rates)
    {
        if (IsInDebugMode)
        {
            Logger.Log(batter.name + " is at bat with average " + batter.Average.ToPercentageString());
            Logger.Log("{0} is pitching with base batters faced {1} and op avg {2}".Format(pitcher.name, pitcher.BattersFaced, pitcher.OppAverage));
            Logger.Log("{0} adjusted batters faced $battersFaced. Op avg is {1}".Format(pitcher.name, rates.Hits));
        }
    }

    private static void Trace(string format, double chance)
    {
        if (IsInDebugMode)
        {
            Logger.Log(format.Format(chance));
        }
    }

    /// <summary>What a pitcher allows per batter, in today's form; without an inning behind him, what the league allows.</summary>
    private readonly record struct PitchingRates(double Hits, double Homeruns, double Walks, double Strikeouts)
    {
        private static readonly PitchingRates league = new(
            BaseballGameConsts.AVG_AVG,
            BaseballGameConsts.AVG_AVG * BaseballGameConsts.LEAGUE_HR,
            BaseballGameConsts.LEAGUE_BB,
            BaseballGameConsts.LEAGUE_STRIKEOUTS);

        public static PitchingRates Of(BaseballPitcher pitcher, float bonus)
        {
            var outs = 3 * pitcher.inningsPlayed;
            // Good form counts as extra batters faced: energy 100 and morale 50 without a bonus
            // give a factor of 1.065, so 90 hits against 400 batters read as 0.211, not 0.225.
            var faced = pitcher.BattersFaced * (1 + (1.5 * pitcher.energy + pitcher.morale + bonus - 135) / 1000);
            return outs == 0 ? league : new(pitcher.Hits / faced, pitcher.Homeruns / faced, pitcher.Walks / outs, pitcher.Strikeouts / outs);
        }
    }
}
