/*
 * Gives a pitcher his starting career from a talent coefficient, or adjusts it to a prodigy's
 * skills. generatePitcher turns the coefficient into a hit factor, then GenerateRecord sets
 * innings and games before GenerateCounters multiplies those innings into hits, runs and
 * strikeouts. OnPlayerGenerated closes the sequence, since it stores the ERA that results.
 */
using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Baseball;

public partial class BaseballPitcher
{
    /// <summary>Makes a pitcher with a career behind him; a coefficient of 0 takes the one of his level.</summary>
    public static BaseballPitcher generatePitcher(string name, int level, bool isStarter, double coeffArg)
    {
        var pitcher = new BaseballPitcher { name = name, playerLevel = level, isStarter = isStarter };
        var coeff = coeffArg > 0 ? coeffArg : pitcher.GetCoeffByLevel();
        // Roughly the hits allowed per inning: a coefficient of 1.2 gives 0.7, one of 1.0 gives
        // 0.9. The extra 0.25 looks at the argument, so a coefficient taken from the level doesn't
        // bring it.
        var hitFactor = 1.9 - coeff + ((float)coeffArg == ROOKIE_LEVEL_COEFF ? 0.25 : 0);
        pitcher.GenerateRecord(hitFactor);
        pitcher.GenerateCounters(coeff, hitFactor);
        pitcher.DrawPotentialAndHand(hitFactor);
        pitcher.OnPlayerGenerated(isRealPlayer: false);
        return pitcher;
    }

    public override void OnPlayerGenerated(bool isRealPlayer) => BaseCareerEra = Era;

    public override void SetStatsFromProdigy(ProdigyCharacter character)
    {
        base.SetStatsFromProdigy(character);
        initialStrikeouts += character.Skill3;
        initialHits = (int)(1.2 * initialInningsPlayed - 2 * character.Skill1 / 1000.0);
        // Lowers the walks already present, where hits are replaced outright: 40 walks and a
        // Skill2 of 50 leave 30.
        initialBaseOnBall = (int)(initialBaseOnBall - character.Skill2 / 5.0);
    }

    /// <summary>
    /// Raises the career ERA by about half but leaves BaseCareerEra as it was stored.
    /// </summary>
    public void MakeReallyBad() => initialRuns = (int)(1.5f * initialRuns);

    private void GenerateRecord(double hitFactor)
    {
        var seasons = playerLevel switch
        {
            PLAYER_LEVEL_ROOKIE => 0.5,
            PLAYER_LEVEL_ELITE => 3,
            PLAYER_LEVEL_ALL_STAR => 3.5,
            _ => 1,
        };
        initialInningsPlayed = seasons * BaseballGameConsts.AVG_PLAYED_INNINGS_PITCHERS * DrawAmplitude();
        if (isStarter)
        {
            initialGames = initialInningsPlayed / 7 * DrawAmplitude();
            initialWins = (int)(DrawAmplitude() * hitFactor * initialGames * 0.5);
            // Losses are what the wins leave over: 12.6 games with 5 wins give 7 losses.
            initialLoses = (int)(initialGames - initialWins);
        }
        else
        {
            // A reliever gets half the innings, spread at two per game, where a starter goes about
            // seven.
            initialInningsPlayed /= 2;
            initialGames = initialInningsPlayed / 2;
            initialSavesAttempts = (int)(initialGames * 0.5 * DrawAmplitude());
            initialSaves = (int)(DrawAmplitude() * hitFactor * (initialSavesAttempts / 2));
        }
    }

    private void GenerateCounters(double coeff, double hitFactor)
    {
        initialHits = (int)(hitFactor * initialInningsPlayed * DrawAmplitude());
        initialBaseOnBall = (int)(3 * initialInningsPlayed * BaseballGameConsts.LEAGUE_BB * DrawAmplitude());
        // Runs and home runs are shares of the hits, so initialHits has to be set first.
        initialRuns = (int)(DrawAmplitude() * initialHits * 0.39);
        initialHomeruns = (int)(DrawAmplitude() * initialHits * 0.09);
        initialStrikeouts = (int)(coeff * initialInningsPlayed * DrawAmplitude());
    }
}
