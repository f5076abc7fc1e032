/*
 * Trains the rookies through a counter per player id in MapPlayerIdAndTraining.
 * GivePotentialTrainingToPlayers raises the counters of the players it is given through Train and
 * wears down those of the absent. When a counter passes the player's threshold its entry is
 * dropped and LevelUpPlayer runs. The season statistics are kept apart, in
 * mapPlayerIdAndMinorStats.
 */
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Club;

/// <summary>How rookies grow on the farm, and their statistics there.</summary>
public abstract partial class MinorTeam
{
    public virtual void LevelUpPlayer<T>(T player)
        where T : SportsPlayer => player.TrainPlayer();

    /// <summary>
    /// Refuses everyone by default, so training only happens where a subclass overrides this.
    /// </summary>
    public virtual bool CanPlayerBeTrained(SportsPlayer player) => false;

    public virtual int GetTrainingThreshold(SportsPlayer player) => 50;

    public virtual int GetTrainingPointPerWin() => 1;

    /// <summary>
    /// A player without an entry counts as 0.
    /// </summary>
    public int GetPlayerXp(string playerId) => MapPlayerIdAndTraining.GetValueOrDefault(playerId);

    public void GivePotentialTrainingToPlayers(IReadOnlyCollection<SportsPlayer> listPlayers)
    {
        foreach (var player in listPlayers)
        {
            if (CanPlayerBeTrained(player) && player.playerLevel == SportsPlayer.PLAYER_LEVEL_ROOKIE)
            {
                Train(player);
            }

            if (player.IsInjured())
            {
                player.RestForInjury(false);
            }
        }

        // ToList takes a snapshot of the absent players' ids, because the loop changes the
        // dictionary it reads from.
        foreach (var playerId in MapPlayerIdAndTraining.Keys.Except(listPlayers.Select(player => player.id)).ToList())
        {
            // An absent player on 3 goes to 2, then 1, and loses his entry on the third call.
            if (--MapPlayerIdAndTraining[playerId] <= 0)
            {
                MapPlayerIdAndTraining.Remove(playerId);
            }
        }
    }

    public void GenerateFakeGameStats()
    {
        foreach (var player in GetRoster())
        {
            if (!mapPlayerIdAndMinorStats.TryGetValue(player.id, out var stats))
            {
                stats = mapPlayerIdAndMinorStats[player.id] = new MinorTeamPlayerStats(player.id);
            }

            stats.OnGamePlayed(player);
        }
    }

    public List<MinorTeamPlayerStats> GetListRankedPlayerGameStats() => [.. mapPlayerIdAndMinorStats.Values.OrderByDescending(stats => stats.GetGamescore())];

    private void Train(SportsPlayer player)
    {
        var counter = GetPlayerXp(player.id) + 1;
        if (MinorCoach != null && SportsDice.RollsBelow(GetTrainingThreshold(player) + GetCoachSkillFor(player)))
        {
            counter += GetTrainingPointPerWin();
        }

        MapPlayerIdAndTraining[player.id] = counter;
        // With a TrainingBonus of 0 the counter must reach 11, with 2 it must reach 31. Any
        // surplus is lost, as the next count starts from nothing.
        if (counter > player.TrainingBonus * 10 + 10)
        {
            MapPlayerIdAndTraining.Remove(player.id);
            LevelUpPlayer(player);
        }
    }

    /// <summary>
    /// Reached only when Train has found a coach; players of other sports get no coach bonus.
    /// </summary>
    private int GetCoachSkillFor(SportsPlayer player) => player is BasketballPlayer basketballPlayer
        ? EpicEngine.GetInstance().MinorCoachSkillMetadatas.GetSkillLevelByTypeAndPosition(MinorCoach, basketballPlayer.Position)
        : 0;
}
