using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>The duels of a soccer match: one rating and a d60 against another, a tie going to the attacker.</summary>
public static class SoccerGameHelper
{
    public static bool DoSkillTest(int skill1, int skill2) => skill1 + RandomExtension.RollD60() >= skill2 + RandomExtension.RollD60();

    public static bool TryToPass(SoccerPlayer passer, SoccerPlayer defender, int range) => DoSkillTest(passer.PassingRating, defender.DefenseRating);

    public static bool TryToDodgeDefender(SoccerPlayer ballOwner, SoccerPlayer defender) => DoSkillTest(ballOwner.TechnicityRating, defender.DefenseRating);

    public static bool TryToKickToGoal(SoccerPlayer shooter, SoccerPlayer goalkeeper) => DoSkillTest(shooter.ShootingRating, goalkeeper.GoalkeeperRating);
}
