namespace Veyrand.Sports.Baseball;

/// <summary>Learns from wins and losses by which statistic a team should order its batters.</summary>
public interface IStrategyLearner
{
    void onGameEnd(bool win);

    int getLineupSortStrategy();

    string getLineupStrategyName();
}
