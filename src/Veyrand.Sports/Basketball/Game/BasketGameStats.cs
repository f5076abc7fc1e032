using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Basketball;

/// <summary>One player's box-score line in one basketball game.</summary>
public class BasketGameStats
{
    private const int MadeShotMark = 100;

    public bool IsStarter;
    public bool AreThreePointersAllowed = true;
    public int twoPointsFGAttempts;
    public int twoPointsFGMade;
    public int threePointsFGAttempts;
    public int threePointsFGMade;
    public int TwoPointsFGAttemptsAgainst;
    public int TwoPointsFGMadeAgainst;
    public int ThreePointsFGAttemptsAgainst;
    public int ThreePointsFGMadeAgainst;
    public int offensiveRebounds;
    public int defensiveRebounds;
    public int steals;
    public int turnovers;
    public int fouls;
    public int freeThrowsAttempts;
    public int freeThrowsMade;
    public int assists;
    public int blocks;
    public int GameSuccess;

    /// <summary>Percentage points on the player's next shot, which uses them up.</summary>
    public int ShotBonus;

    /// <summary>Percentage points that his pass gives a team-mate's shot.</summary>
    public int ShotAssistBonus = 1;
    public bool IsBlacktopMode;
    public double XPoints;
    public int Dunks;

    /// <summary>The zone of each shot (1 to 3 paint, 4 to 6 mid-range, 7 to 9 three), plus 100 when it went in.</summary>
    public List<int> ListShotPositions = [];
    public int PlusMinus;

    public int PointsMade => CountPoints(twoPointsFGMade, threePointsFGMade) + (IsBlacktopMode ? 0 : freeThrowsMade);

    public int PointsAgainst => CountPoints(TwoPointsFGMadeAgainst, ThreePointsFGMadeAgainst);

    public int ReboundsMade => offensiveRebounds + defensiveRebounds;

    public void IncreaseTurnovers() => turnovers++;

    public void IncreaseOffensiveRebounds() => offensiveRebounds++;

    public void IncreaseDefensiveRebounds() => defensiveRebounds++;

    public void IncreaseFreeThrowsMade() => freeThrowsMade++;

    public void IncreaseFreeThrowsAttempts() => freeThrowsAttempts++;

    public void IncreaseFouls() => fouls++;

    public void IncreaseGameSuccess() => GameSuccess++;

    public void IncreaseBlocks() => blocks++;

    public void IncreaseSteals()
    {
        steals++;
        ShotBonus += 10;
    }

    public void IncreaseAssists()
    {
        assists++;
        ShotAssistBonus++;
    }

    public void OnShotAssistFailed() => ShotAssistBonus = Math.Max(0, ShotAssistBonus - 1);

    public void IncreaseTwoPointsFGAttempts(bool isPaintShot)
    {
        twoPointsFGAttempts++;
        ListShotPositions.Add(RandomExtension.NextInt(1, 3) + (isPaintShot ? 0 : 3));
    }

    public void IncreaseTwoPointsFGMade(bool isPaintShot)
    {
        twoPointsFGMade++;
        Dunks += isPaintShot ? 1 : 0;
        ListShotPositions[^1] += MadeShotMark;
    }

    public void IncreaseThreePointsFGAttempts()
    {
        threePointsFGAttempts++;
        ListShotPositions.Add(RandomExtension.NextInt(7, 9));
    }

    public void IncreaseThreePointsFGMade()
    {
        threePointsFGMade++;
        ListShotPositions[^1] += MadeShotMark;
    }

    public void OnShotAgainst(bool isSuccess, bool isThreePointer)
    {
        var made = isSuccess ? 1 : 0;
        if (isThreePointer)
        {
            ThreePointsFGAttemptsAgainst++;
            ThreePointsFGMadeAgainst += made;
        }
        else
        {
            TwoPointsFGAttemptsAgainst++;
            TwoPointsFGMadeAgainst += made;
        }
    }

    public void OnPointsScored(int points) => PlusMinus += points;

    public void OnPointsScoreAgainst(int points) => PlusMinus -= points;

    public void AddXPoints(BasketballPlayer player, int shotPointsValue, double shotBonus)
    {
        var percentage = shotPointsValue switch
        {
            3 => player.Base3FieldGoalPercentage,
            2 => player.BaseFieldGoalPercentage,
            1 => player.BaseFreeThrowsPercentage,
            _ => 0,
        };
        XPoints += (shotBonus / 100 + percentage - 0.05) * shotPointsValue;
    }

    public int GetFieldGoals() => twoPointsFGMade + threePointsFGMade;

    public int GetFieldGoalsAttempts() => twoPointsFGAttempts + threePointsFGAttempts;

    public int GetFieldGoals2() => twoPointsFGMade;

    public int GetFieldGoals2Attempts() => twoPointsFGAttempts;

    public float GetFieldGoalPercentage() => (float)Ratio.Of(GetFieldGoals(), GetFieldGoalsAttempts());

    public float GetFieldGoal2Percentage() => (float)Ratio.Of(twoPointsFGMade, twoPointsFGAttempts);

    public float GetFieldGoal3Percentage() => (float)Ratio.Of(threePointsFGMade, threePointsFGAttempts);

    public float GetFieldGoalPercentageAgainst() =>
        (float)Ratio.Of(TwoPointsFGMadeAgainst + ThreePointsFGMadeAgainst, TwoPointsFGAttemptsAgainst + ThreePointsFGAttemptsAgainst);

    public float GetFreeThrowPercentage() => (float)Ratio.Of(freeThrowsMade, freeThrowsAttempts);

    public bool HasPlayed() => GameSuccess != 0 || freeThrowsAttempts > 0 || ReboundsMade > 0 || PointsMade > 0 || assists > 0 || blocks > 0;

    public int GetGamescore() => (int)(PointsMade + 0.4 * GetFieldGoals() - 0.7 * GetFieldGoalsAttempts() - 0.4 * (freeThrowsAttempts - freeThrowsMade)
        + 0.7 * offensiveRebounds + 0.3 * defensiveRebounds + steals + 0.7 * assists + 0.7 * blocks - 0.4 * fouls - turnovers);

    public int GetPossessions() => (int)(GetFieldGoalsAttempts() + turnovers - offensiveRebounds + 0.4 * freeThrowsAttempts);

    public bool IsTripleDouble(int threshold)
    {
        static int Reached(int count) => count >= 10 ? 1 : 0;

        return Reached(PointsMade) + Reached(ReboundsMade) + Reached(assists) + Reached(steals) + Reached(blocks) >= threshold;
    }

    private int CountPoints(int twos, int threes) => IsBlacktopMode ? twos + 2 * threes : 2 * twos + 3 * threes;
}
