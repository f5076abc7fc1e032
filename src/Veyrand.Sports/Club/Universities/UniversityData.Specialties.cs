/*
 * Gives prospects of first-league universities a lasting bonus for each of the university's two
 * strategies. The player's sport selects the table in which a strategy number is looked up, and
 * numbers without a matching case change nothing. The bonuses are added to the player's own
 * figures, so the method should run once per player; a second run would add them again.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Baseball;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Common;
using Veyrand.Sports.Football;

namespace Veyrand.Sports.Club;

/// <summary>What a first-league university trains into its prospects.</summary>
public partial class UniversityData
{
    /// <summary>
    /// The numbers are shared between sports: 0 means shooting in basketball, contact in baseball
    /// and passing in football. Only defence keeps the same number, 3, in all of them, so a
    /// strategy has no meaning without the sport.
    /// </summary>
    public const int STRATEGY_SHOOTING = 0;
    public const int STRATEGY_REBOUNDS = 1;
    public const int STRATEGY_ASSISTS = 2;
    public const int STRATEGY_DEFENSE = 3;
    public const int STRATEGY_CONTACT = 0;
    public const int STRATEGY_POWER = 1;
    public const int STRATEGY_SPEED = 2;
    public const int STRATEGY_PITCHING = 4;
    public const int STRATEGY_COMMAND = 5;
    public const int STRATEGY_STRIKEOUTS = 6;

    private const int STRATEGY_PASSING = 0;
    private const int STRATEGY_RUSHING = 1;
    private const int STRATEGY_RECEIVING = 2;

    public void ApplySpecialtiesOnPlayer(SportsPlayer player)
    {
        if (!IsInFirstLeague)
        {
            return;
        }

        // If both strategies are the same, the bonus counts twice: two times shooting adds 0.02 to
        // the field goal percentage.
        foreach (var specialty in (int[])[FirstStrategy, SecondStrategy])
        {
            // The overloads below are chosen by compile-time type, so the player must first be
            // matched to his sport.
            switch (player)
            {
                case BasketballPlayer basketballPlayer:
                    ApplySpecialtyOnPlayer(specialty, basketballPlayer);
                    break;
                case BaseballPlayer baseballPlayer:
                    ApplySpecialtyOnPlayer(specialty, baseballPlayer);
                    break;
                case FootballPlayer footballPlayer:
                    ApplySpecialtyOnPlayer(specialty, footballPlayer);
                    break;
            }
        }
    }

    private static void ApplySpecialtyOnPlayer(int specialty, BasketballPlayer player)
    {
        switch (specialty)
        {
            case STRATEGY_SHOOTING:
                player.BaseFieldGoalPercentage += 0.01;
                break;
            case STRATEGY_REBOUNDS:
                player.BaseDefenseReboundsPerGame += 0.5;
                break;
            case STRATEGY_ASSISTS:
                player.BaseAssistsPerGame += 0.2;
                break;
            case STRATEGY_DEFENSE:
                player.DefenseRating += 5;
                break;
        }
    }

    private static void ApplySpecialtyOnPlayer(int specialty, BaseballPlayer player)
    {
        // The role counts as well as the number: batting strategies leave pitchers unchanged and
        // pitching strategies leave batters unchanged, while defence applies to both.
        switch (specialty, player)
        {
            case (STRATEGY_CONTACT, BaseballBatter):
                player.increaseInitialHitsForRookie(FivePercent(player.initialHits));
                break;
            case (STRATEGY_POWER, BaseballBatter):
                player.increaseInitialHrForRookie(FivePercent(player.initialHomeruns));
                break;
            case (STRATEGY_SPEED, BaseballBatter batter):
                batter.IncreaseInitialStealsForRookie(FivePercent(batter.initialSteals));
                break;
            case (STRATEGY_DEFENSE, _):
                player.ApplyDefenseSpecialty();
                break;
            // Hits and home runs count against a pitcher, so his bonus lowers them where a
            // batter's raises them.
            case (STRATEGY_PITCHING, BaseballPitcher):
                player.increaseInitialHitsForRookie(-FivePercent(player.initialHits));
                break;
            case (STRATEGY_COMMAND, BaseballPitcher):
                player.increaseInitialHrForRookie(-FivePercent(player.initialHomeruns));
                break;
            case (STRATEGY_STRIKEOUTS, BaseballPitcher):
                player.increaseInitialStrikeoutsForRookie(FivePercent(player.initialStrikeouts));
                break;
        }

        // The fraction is cut off: 150 gives 7, and a total under 20 gives no bonus at all.
        static int FivePercent(int total) => (int)(total * 0.05);
    }

    private static void ApplySpecialtyOnPlayer(int specialty, FootballPlayer player)
    {
        switch (specialty)
        {
            // Fewer attempts for the same completions raise the success rate: 200 of 300 becomes
            // 200 of 275, from about 67 to 73 percent. Attempts never drop below completions,
            // which keeps the rate within 100 percent.
            case STRATEGY_PASSING when player.isOffensive() && player.careerPassingAttempts >= 1:
                player.careerPassingAttempts = Math.Max(player.careerPassingMade, player.careerPassingAttempts - 25);
                break;
            case STRATEGY_RUSHING when player.isOffensive():
                player.careerRushingYards += 50;
                break;
            case STRATEGY_RECEIVING when player.isOffensive():
                // This works like passing: 40 catches from 45 targets become 40 from 40, not 40
                // from 35.
                player.careerReceivingTargets = Math.Max(player.careerReceivingReceptions, player.careerReceivingTargets - 10);
                break;
            case STRATEGY_DEFENSE when player.isDefensive():
                player.defensiveLinePassingRating += 5;
                player.defensiveLineRunningRating += 5;
                break;
        }
    }

    /// <summary>
    /// The draws are independent, so both can give the same strategy. The constructor uses this,
    /// and so does FireCoach outside baseball.
    /// </summary>
    private void DrawSpecialties()
    {
        FirstStrategy = RandomExtension.NextInt(0, 3);
        SecondStrategy = RandomExtension.NextInt(0, 3);
    }
}
