using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;

namespace Veyrand.League.Lives;

/// <summary>A coach who climbs the epic tiers.</summary>
/// <remarks>He teaches his five best players, the cheapest skill first, and takes stars for titles until he has five.</remarks>
internal sealed class EpicLife : Life
{
    private const int StarsOfAGreatTeam = 5;

    public override SeasonConfig Config => new() { SpecialSelectedGameMode = SpecialGameMode.EpicTiers };

    private static EpicEngine Epic => EpicEngine.GetInstance();

    internal override void Begin()
    {
        Tell($"You are {Team.coachName} and coach {Name(Team)}.");
        TellGoals();
    }

    internal override void StartSeason() => TellGoals();

    internal override void EndDay()
    {
        bool isTaught;
        do
        {
            var lesson = Team.ListPlayers.OrderByDescending(player => player.GetPlayerRating())
                .Take(StarsOfAGreatTeam)
                .Select(player => (Player: player, Skill: FindNextSkill(player)))
                .Where(next => next.Skill != null)
                .MinBy(next => Epic.GetLevelUpPrice(next.Player, next.Skill));
            isTaught = lesson.Skill != null && Epic.UnlockSkill(Team, lesson.Player, lesson.Skill);
        }
        while (isTaught);
    }

    internal override void EndSeason()
    {
        foreach (var player in Team.ListPlayers)
        {
            if (Epic.GetPlayerSkillsWithMetadata(player).FindAll(skill => Remember($"{player.id} {skill.Id}")) is { Count: > 0 } skills)
            {
                Tell($"{player.name} learns {List(skills.Select(skill => $"{skill.Name} ({skill.GetDescription(Data.StringProvider)})"))}.");
            }
        }

        TellSeason();
        var met = Epic.GetSeasonGoals().FindAll(goal => goal.IsMet(Season, Team));
        var rewards = List(met.Select(goal => $"{goal.Name} (+{goal.RewardSkillPoints} skill points)"));
        Tell(met.Count == 0 ? "You reach none of your goals." : $"You reach {rewards}.");
        if (Season.DdaLevel > 0)
        {
            Tell($"You stand on tier {Season.DdaLevel}.");
        }

        if (!Epic.CanReceiveReward(Season.playoffsChampionTeamId == Team.id, Season.DdaLevel))
        {
            return;
        }

        var wantsStar = Team.ListPlayers.Count(player => player.playerLevel == SportsPlayer.PLAYER_LEVEL_ALL_STAR) < StarsOfAGreatTeam;
        Epic.ApplyEpicReward(Team, wantsStar ? 0 : 3);
        Tell(wantsStar ? $"For the title you ask for a star, and {Team.ListPlayers[^1].name} comes." : "For the title you ask for skill points.");
    }

    private static BasketballSkill? FindNextSkill(BasketballPlayer player)
    {
        var rules = Epic.EpicTiersMetadata;
        List<BasketballSkill>[] trees = [rules.GetPositionSkillsTree(player), rules.MasterySkillstree, rules.SuperheroSkillsTree];
        return trees.Select(tree => tree.Find(skill => Epic.IsSkillUnlockable(player, tree, skill))).FirstOrDefault(skill => skill != null);
    }

    private void TellGoals() => Tell($"Your goals: {string.Join(" ", Epic.GetSeasonGoals().Select(goal => goal.Description))}");
}
