/*
 * Gives a batter his starting career, either drawn at random around a talent coefficient or set
 * from a prodigy's skills. generateBatter fills the counters first, then potential and hand, and
 * calls OnPlayerGenerated last, because that step stores the career OPS as BaseCareerOps and would
 * store a figure without a career if it ran earlier. Within both paths at-bats lead to hits and
 * hits to extra-base hits, so the assignments depend on their order.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

public partial class BaseballBatter
{
    /// <summary>Makes a batter with a career behind him; a coefficient of 0 takes the one of his level.</summary>
    public static BaseballBatter generateBatter(string name, string position, int level, double initialCoeff)
    {
        var batter = new BaseballBatter { name = name, playerLevel = level, preferedPosition = position };
        // A rookie without a given coefficient gets 95% of his level's figure; an explicit one is
        // used unchanged.
        var coeff = initialCoeff > 0 ? initialCoeff : batter.GetCoeffByLevel() * (level == PLAYER_LEVEL_ROOKIE ? 0.95 : 1);
        batter.GenerateCareer(coeff);
        batter.DrawPotentialAndHand(coeff);
        if (RandomExtension.NextInt(0, 100) <= 6)
        {
            batter.preferedPosition = DH_POSITION;
        }

        batter.OnPlayerGenerated(isRealPlayer: false);
        return batter;
    }

    public override void OnPlayerGenerated(bool isRealPlayer)
    {
        // A real player keeps the switch-hitting flag he came with; only generated ones are drawn.
        if (!isRealPlayer)
        {
            IsSwitchHitter = RandomExtension.RollD100() < 2;
        }

        BaseCareerOps = CareerOps;
    }

    public override void SetStatsFromProdigy(ProdigyCharacter character)
    {
        base.SetStatsFromProdigy(character);
        var power = character.Skill2 / 1000.0;
        // Needs initialAtBat to be filled beforehand. Skill1 of 50 means a .270 average, so 510
        // at-bats give 137 hits after truncation.
        initialHits = (int)((character.Skill1 / 1000.0 + 0.22) * initialAtBat);
        initialDoubleHits = (int)((power + BaseballGameConsts.LEAGUE_DOUBLE) * initialHits);
        initialTripleHits = (int)((power + BaseballGameConsts.LEAGUE_TRIPLE) * initialHits);
        initialHomeruns = (int)((power + BaseballGameConsts.LEAGUE_HR) * initialHits);
        initialSteals = (int)(character.Skill3 / 101.0 * initialStealsAttempts);
    }

    private void GenerateCareer(double coeff)
    {
        initialAtBat = (int)(coeff * BaseballGameConsts.AVG_AT_BAT * DrawAmplitude());
        var games = initialAtBat / RandomExtension.NextInt(2, 4);
        initialGames = games;
        initialHits = (int)(coeff * BaseballGameConsts.AVG_AVG * DrawAmplitude() * initialAtBat);
        initialRuns = (int)(DrawAmplitude() * initialHits / 2.5);
        initialDoubleHits = (int)(BaseballGameConsts.LEAGUE_DOUBLE * initialHits);
        initialTripleHits = (int)(BaseballGameConsts.LEAGUE_TRIPLE * initialHits);
        initialHomeruns = (int)(BaseballGameConsts.LEAGUE_HR * initialHits * DrawAmplitude());
        // The halving is an integer division, so 101 hits count as 50 before the random factor.
        initialRbi = (int)(DrawAmplitude() * (initialHits / 2));
        initialBaseOnBall = (int)(BaseballGameConsts.AVERAGE_BB_PER_GAME * games * DrawAmplitude());
        initialStealsAttempts = (int)(coeff * (BaseballGameConsts.LEAGUE_STEALS_ATTEMPTS * initialGames * DrawAmplitude()));
        initialSteals = (int)(coeff * DrawAmplitude() * (initialStealsAttempts * BaseballGameConsts.LEAGUE_STEALS_SUCCESS));
        var chances = initialAtBat - initialHits - initialDoubleHits - initialTripleHits - initialHomeruns;
        // Talent works in reverse here: a coefficient of 1.2 multiplies strikeouts by 0.8, one of
        // 0.9 by 1.1.
        initialStrikeouts = (int)((2 - coeff) * DrawAmplitude() * BaseballGameConsts.LEAGUE_STRIKEOUTS * chances);
    }
}
