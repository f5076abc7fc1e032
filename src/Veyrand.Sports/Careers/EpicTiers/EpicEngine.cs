/*
 * Hands out skill points after won games and finished seasons, draws the goals of each season and
 * grants the champion's reward. Init must come first, since nearly everything here reads the
 * metadata it sets. Progress lives in the stored progression, which is fetched from the data
 * container at each use. At the end of a season the level is raised, the current goals are judged
 * and paid, and only then are new goals drawn, which also saves the progression.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Club;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Careers;

/// <summary>The epic tiers: skill points from wins and seasons, and the goals and rewards of each tier.</summary>
public partial class EpicEngine : SportsEngine<EpicEngine>
{
    public EpicTiersMetadata EpicTiersMetadata;
    public MinorCoachSkillMetadatas MinorCoachSkillMetadatas;

    /// <summary>
    /// The restart comes last because it empties the skill lists cached from the former metadata;
    /// without it, players would go on seeing the old trees.
    /// </summary>
    public void Init(EpicTiersMetadata epicTiersMetadata, MinorCoachSkillMetadatas minorCoachSkillMetadatas)
    {
        EpicTiersMetadata = epicTiersMetadata;
        MinorCoachSkillMetadatas = minorCoachSkillMetadatas;
        RestartGame();
    }

    public EpicTiersProgression GetProgression() => DataContainer.Instance.GetEpicTiersProgression();

    /// <summary>
    /// A level is rewarded the first time it is won, and the top level each time. With 3 reached,
    /// winning level 4 qualifies and winning level 3 again doesn't. Ask before OnSeasonEnd, which
    /// raises the level reached and would make a first win look like a repeat.
    /// </summary>
    public bool CanReceiveReward(bool isChampion, int level) => isChampion && (GetProgression().MaxLevelReached < level || level == EpicTiersMetadata.MaxLevel);

    /// <summary>The champion's choice: 0 an all-star, 1 payroll, 2 training points, 3 skill points.</summary>
    public void ApplyEpicReward(BasketballTeam coachTeam, int choice)
    {
        // A choice outside 0 to 3 grants nothing and raises no error.
        switch (choice)
        {
            case 0:
                var position = RandomExtension.NextInt(BasketballPlayer.POSITION_PG, BasketballPlayer.POSITION_CENTER);
                var star = coachTeam.AddRandomPlayer(DataContainer.Instance.GetListLastNames(), position, SportsPlayer.PLAYER_LEVEL_ALL_STAR, 0.0);
                star.currentContract = CareerContract.ForTwoSeasons();
                break;
            case 1:
                coachTeam.addMoneyBonus(EpicTiersMetadata.RewardPayrollBonus);
                break;
            case 2:
                coachTeam.AddTrainingPoints(EpicTiersMetadata.RewardTrainingPoints);
                break;
            case 3:
                coachTeam.AddSkillPoints(EpicTiersMetadata.RewardSkillPoints, postAnalytics: true);
                break;
        }
    }

    public void OnGameEnd(BasketballGame game, BasketballTeam coachTeam, bool isPlayoffs, float multiplier)
    {
        if (game.winnerTeam.id == coachTeam.id)
        {
            // Only wins pay, in proportion to the margin, which counts double in the playoffs: a
            // win by 12 is worth 24 there. The fraction is cut off once, after all the factors
            // have been multiplied.
            var margin = (game.winnerScore - game.loserScore) * (isPlayoffs ? 2 : 1);
            coachTeam.AddSkillPoints((int)(EpicTiersMetadata.SkillPointsPerPointsDiff * margin * multiplier), postAnalytics: true);
        }
    }

    public void OnSeasonEnd(BasketballSeason season, BasketballTeam coachTeam, int level)
    {
        if (GetProgression().MaxLevelReached < level)
        {
            GetProgression().OnLevelUp();
        }

        // The goals must be judged before GenerateSeasonGoals replaces them. A goal can be null
        // when its stored id is no longer in the metadata, and it then pays nothing.
        var forGoals = GetSeasonGoals().Where(goal => goal?.IsMet(season, coachTeam) == true).Sum(goal => goal.RewardSkillPoints);
        var forSeason = EpicTiersMetadata.EndSeasonSkillPointsReward + level * EpicTiersMetadata.EndSeasonSkillPointsRewardPerLevel;
        coachTeam.AddSkillPoints(forGoals + forSeason, postAnalytics: true);
        GenerateSeasonGoals();
    }

    /// <summary>
    /// Draws goals when none are stored, so a read can also write and save. The result keeps a null
    /// for each id that the metadata doesn't know.
    /// </summary>
    public List<EpicSeasonGoal> GetSeasonGoals()
    {
        if (GetProgression().GetCurrentSeasonGoals().Count == 0)
        {
            GenerateSeasonGoals();
        }

        return GetProgression().ListSeasonGoals.ConvertAll(GetGoalById);
    }

    public void GenerateSeasonGoals()
    {
        // ConvertAll builds a new list, so the shuffle leaves the metadata's own order alone. If
        // there are fewer goals than a season asks for, all of them are taken.
        var ids = EpicTiersMetadata.ListSeasonGoals.ConvertAll(goal => goal.Id);
        ids.Shuffle();
        GetProgression().ListSeasonGoals = [.. ids.Take(EpicTiersMetadata.SeasonGoalsPerSeason)];
        DataContainer.Instance.SaveEpicTiersProgression();
    }

    public EpicSeasonGoal GetGoalById(string id) => EpicTiersMetadata.ListSeasonGoals.Find(goal => goal.Id == id);

    public override void RestartGame() => cachePositionAndSkillsTree.Clear();
}
