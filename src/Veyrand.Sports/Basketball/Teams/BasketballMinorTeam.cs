using Veyrand.Core.Foundation;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;
using Veyrand.Sports.Press;
using static Veyrand.Sports.Basketball.BasketballPlayer;

namespace Veyrand.Sports.Basketball;

/// <summary>The coach's basketball farm team: it plays each league day and trains its rookies with the wins.</summary>
[Stored]
public class BasketballMinorTeam : MinorTeam
{
    private static readonly TrainingType[] trainingOrder = [TrainingType.Shooting, TrainingType.Assists, TrainingType.Rebounds, TrainingType.Defense];

    public List<BasketballPlayer> ListPlayers = [];

    public BasketballMinorTeam()
    {
    }

    public BasketballMinorTeam(string name, string color)
        : base(name, color)
    {
    }

    public override void RemoveGivenPlayers<T>(List<T> listFreeAgentPlayers) => ListPlayers.RemoveAll(listFreeAgentPlayers.ToHashSet<SportsPlayer>().Contains);

    public override bool CanPlayerBeTrained(SportsPlayer player) =>
        player is BasketballPlayer { playerLevel: SportsPlayer.PLAYER_LEVEL_ROOKIE, TrainingLevelsSum: < 20 };

    public override int GetTrainingPointPerWin() => 2;

    public override void LevelUpPlayer<T>(T player)
    {
        if (player is BasketballPlayer rookie && Array.FindIndex(trainingOrder, rookie.CanTrain) is >= 0 and var index)
        {
            rookie.TrainPlayer(trainingOrder[index]);
        }
    }

    public void OnMinorTeamPlayed(BasketballPlayer player) => player.addOrRemoveEnergy(25);

    /// <summary>Plays the game of the day and answers whether it was won.</summary>
    public override bool HandleMinorTeam(SportsTeam foundTeam, bool hasBigLeagueWon, IPostmanEngine postmanEngine, SeasonConfig seasonConfig)
    {
        var opponents = ShuffleRivals();
        var couldCoachLevelUp = MinorCoach?.CanLevelUp() == true;
        var hasWon = RandomExtension.NextDouble() < GetWinChance(hasBigLeagueWon, seasonConfig);
        MinorCoach?.OnGameEnd(hasWon);
        if (hasWon)
        {
            Wins++;
            GivePotentialTrainingToPlayers(ListPlayers);
            if (!couldCoachLevelUp && MinorCoach?.CanLevelUp() == true)
            {
                postmanEngine.SendMinorCoachLevelUpMessage(foundTeam, this);
            }
        }
        else
        {
            Losses++;
        }

        EndDivisionDay(opponents, hasWon);
        GenerateFakeGameStats();
        ListPlayers.ForEach(OnMinorTeamPlayed);
        return hasWon;
    }

    public override void UpgradeTeamAfterSeason(bool isPreseason)
    {
        base.UpgradeTeamAfterSeason(isPreseason);
        ListPlayers.ForEach(player => player.UpdatePlayerAfterSeason(isPreseason));
    }

    public List<BasketballPlayer> RetireOldPlayers()
    {
        var retiring = ListPlayers.FindAll(player => player.shouldRetireBecauseOfAge(GameConsts.AGE_TO_RETIRE_FOR_GOOD));
        RemoveGivenPlayers(retiring);
        return retiring;
    }

    public override void ChangeTeamInCareerMode(SportsTeam newTeam)
    {
        base.ChangeTeamInCareerMode(newTeam);
        ListPlayers.Clear();
    }

    protected override IEnumerable<SportsPlayer> GetRoster() => ListPlayers;

    protected override void AddToRoster(SportsPlayer player) => ListPlayers.Add((BasketballPlayer)player);

    private float GetWinChance(bool hasBigLeagueWon, SeasonConfig seasonConfig)
    {
        var chance = (hasBigLeagueWon ? 0.48f : 0.36f) - Difficulty / 100f
            + ListPlayers.Count(player => player.currentContract is { IsScrubContract: false }) / 16f
            - (seasonConfig.Difficulty == SeasonDifficulty.Intermediate ? 0.15f : 0);
        if (MinorCoach != null)
        {
            var skills = EpicEngine.GetInstance().MinorCoachSkillMetadatas;
            chance += MinorCoach.CoachingBonus / 100f + skills.GetSkillLevelByType(MinorCoach, MinorCoachSkillMetadata.MinorSkillType.Leadership) / 100f;
        }

        return chance;
    }
}
