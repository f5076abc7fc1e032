using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using static Veyrand.Sports.Football.FootballGameStrategy;

namespace Veyrand.Sports.Football;

/// <summary>Which play the computer calls.</summary>
public partial class FootballTeam
{
    private const int FourthDown = 3;
    private const int ShortestKickDistance = 6;
    private const int LongestKickDistance = 34;

    public FootballGameStrategy GetOffensiveStrategy(
        int driveNumber, int driveDistance, int distanceToGoal, List<FootballGameStrategy> listOffenseStrategies, bool isOvertime)
    {
        if (driveNumber == FourthDown && distanceToGoal >= ShortestKickDistance)
        {
            var kick = distanceToGoal > LongestKickDistance || isOvertime ? TYPE_PUNT : TYPE_FG;
            return listOffenseStrategies.Find(strategy => strategy.type == kick);
        }

        if (FindLearned(new(distanceToGoal, driveNumber, driveDistance), listOffenseStrategies, isOffense: true) is { } learned && !SportsDice.RollsBelow(70))
        {
            return learned;
        }

        var isPreferred = SportsDice.RollsBelow(60);
        return Draw(listOffenseStrategies, strategy => isPreferred ? strategy.type == CoachingOffenseStrategy : strategy.type is not (TYPE_PUNT or TYPE_FG));
    }

    /// <summary>The defence that this team in possession will face: the one known to stop it, or else what the defending club likes to play.</summary>
    public FootballGameStrategy GetDefensiveStrategy(
        int driveNumber, int driveDistance, int distanceToGoal, List<FootballGameStrategy> listDefenseStrategies, FootballTeam defendingTeam)
    {
        if (FindLearned(new(distanceToGoal, driveNumber, driveDistance), listDefenseStrategies, isOffense: false) is { } learned && !SportsDice.RollsBelow(50))
        {
            return learned;
        }

        var isPreferred = SportsDice.RollsBelow(70);
        return Draw(listDefenseStrategies, strategy => !isPreferred || strategy.counter == defendingTeam.CoachingDefenseStrategy);
    }

    public void UpdateTeamStrategy(List<FootballStrategyContext> gameResults) => (StrategyLearner ??= new()).OnGameFinished(gameResults);

    /// <summary>Forgets what was learned and prefers other plays.</summary>
    public void ChangeStrategy()
    {
        StrategyLearner.Reset();
        DrawCoachingStrategies();
    }

    /// <summary>Any play of the wanted kind; any at all from a playbook that lacks the kind.</summary>
    private static FootballGameStrategy Draw(List<FootballGameStrategy> playbook, Predicate<FootballGameStrategy> isWanted) =>
        playbook.FindAll(isWanted).Sample() ?? playbook.Sample();

    /// <summary>Null when nothing is learned yet, or the learned play has left the playbook.</summary>
    private FootballGameStrategy FindLearned(FootballStrategyContext situation, List<FootballGameStrategy> playbook, bool isOffense)
    {
        var learnedId = StrategyLearner?.GetBestStrategy(situation, isOffense);
        return playbook.Find(strategy => strategy.id == learnedId);
    }

    private void DrawCoachingStrategies()
    {
        CoachingOffenseStrategy = RandomExtension.NextInt(COACHING_OFFENSE_PASSING_MEDIUM);
        CoachingDefenseStrategy = RandomExtension.NextInt(COACHING_DEFENSE_PASSING_MEDIUM);
    }
}
