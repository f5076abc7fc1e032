using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;
using static Veyrand.Sports.Tests.Careers.CareerScript;

namespace Veyrand.Sports.Tests.Careers;

public class EpicTiersTests
{
    private static EpicEngine Epic => EpicEngine.GetInstance();

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 100)]
    [InlineData(2, 220)]
    [InlineData(10, 3340)]
    [InlineData(11, 2500)]
    [InlineData(20, 5000)]
    public void A_skill_costs_by_the_player_s_level(int level, int price) => Assert.Equal(price, EpicEngine.GetLevelUpPrice(level));

    [Fact]
    public void A_learnt_shot_raises_that_player_s_percentage_and_nobody_else_s()
    {
        using var league = Start();
        league.Team.OrganizePositions();
        var skill = Epic.EpicTiersMetadata.GetPositionSkillsTree(league.Team.ListPlayers[0])[0];
        (skill.Type, skill.OverrideBonus) = (BasketballSkill.BadgeType.AllFg, 20);
        var before = Shoot(league);

        league.Team.SkillPoints = 99;
        Assert.False(Epic.UnlockSkill(league.Team, league.Team.ListPlayers[0], skill));
        league.Team.SkillPoints = 100;
        Assert.True(Epic.UnlockSkill(league.Team, league.Team.ListPlayers[0], skill));
        league.Restart();
        var after = Shoot(league);

        Assert.InRange(after.Pupil - before.Pupil, 0.12, 0.28);
        Assert.InRange(after.Others - before.Others, -0.03, 0.03);
    }

    [Theory]
    [InlineData(SpecialGameMode.EpicTiers, true)]
    [InlineData(SpecialGameMode.None, false)]
    public void What_a_team_has_learnt_wins_the_season_s_own_games_where_skills_are_played(SpecialGameMode mode, bool counts)
    {
        double PlayFortyDays(bool hasLearnt)
        {
            using var league = TestLeague.Start(DataContainer.GameType.Basketball, config: new SeasonConfig { SpecialSelectedGameMode = mode });
            var skills = Epic.GetFixedAvailableSkills().Where(skill => skill.Type != BasketballSkill.BadgeType.Immortal).ToList();
            foreach (var player in hasLearnt ? league.Team.ListPlayers : [])
            {
                skills.ForEach(skill => Epic.GetProgression().AddSkillToPlayer(player, skill));
            }

            league.PlayDays(40);
            return (league.Team.PointsScored - league.Team.PointsAllowed) / 40.0;
        }

        var gain = PlayFortyDays(hasLearnt: true) - PlayFortyDays(hasLearnt: false);
        Assert.True(counts ? gain > 8 : gain == 0, $"{gain:0.0} points a game");
    }

    [Theory]
    [InlineData(0, 1, 0, 0, 0)]
    [InlineData(1, 0, 5, 0, 0)]
    [InlineData(2, 0, 0, 1500, 0)]
    [InlineData(3, 0, 0, 0, 2000)]
    [InlineData(4, 0, 0, 0, 0)]
    public void A_champion_gets_the_reward_he_chose_and_no_other(int choice, int players, double money, int training, int skill)
    {
        using var league = Start();
        var team = league.Team;
        var roster = team.ListPlayers.ToList();
        (team.teamMoney, team.TrainingPoints, team.SkillPoints) = (0, 0, 0);

        Epic.ApplyEpicReward(team, choice);

        var stars = team.ListPlayers.Except(roster).ToList();
        Assert.Equal((players, money, training, skill), (stars.Count, team.teamMoney, team.TrainingPoints, team.SkillPoints));
        Assert.All(stars, star => Assert.Equal(SportsPlayer.PLAYER_LEVEL_ALL_STAR, star.playerLevel));
        league.PlayDays(3);
    }

    [Fact]
    public void Every_tree_can_be_climbed_to_its_top_with_one_skill_of_each_step()
    {
        using var league = Start();
        var rules = Epic.EpicTiersMetadata;
        foreach (var tree in new[]
        {
            rules.PgSkillsTree, rules.SgSkillsTree, rules.SfSkillsTree, rules.PfSkillsTree, rules.CSkillsTree, rules.MasterySkillstree,
            rules.SuperheroSkillsTree,
        })
        {
            foreach (var takesSecond in new[] { false, true })
            {
                var player = new BasketballPlayer();
                while (tree.FindAll(skill => Epic.IsSkillUnlockable(player, tree, skill)) is [var first, ..] open)
                {
                    Assert.Equal(first.ExcludesAnotherBadge == null ? [first.Id] : [first.Id, first.ExcludesAnotherBadge], open.Select(skill => skill.Id));
                    Epic.GetProgression().AddSkillToPlayer(player, takesSecond ? open[^1] : first);
                }

                Assert.Equal(tree.Count - tree.Count(skill => skill.ExcludesAnotherBadge != null) / 2, Epic.GetListPlayerSkills(player).Count);
            }
        }
    }

    [Fact]
    public void An_ability_grows_to_its_last_level_and_is_not_sold_beyond()
    {
        using var league = Start();
        var (player, ability) = (league.Team.ListPlayers[0], Epic.EpicTiersMetadata.ListAbilities[0]);
        league.Team.SkillPoints = 100_000;

        var bought = Enumerable.Range(0, 9).Count(_ => Epic.UnlockAbility(league.Team, player, ability));

        Assert.Equal(ability.MaxLevel + 1, bought);
        Assert.Equal(100_000 - Epic.EpicTiersMetadata.AbilityUnlockPrices.Take(bought).Sum(), league.Team.SkillPoints);
        Assert.Equal(bought * ability.GetBonus(), Epic.GetBonusFromSkillsAndType(player, ability.Type));
    }

    [Fact]
    public void A_season_pays_for_wins_and_goals_and_stores_the_next_goals()
    {
        using var league = Start();
        var rules = Epic.EpicTiersMetadata;
        league.PlaySeason();
        var forWins = league.Team.SkillPoints;
        Assert.True(forWins > 0);
        var goals = rules.ListSeasonGoals.FindAll(goal => goal.Type is EpicSeasonGoal.GoalType.FiftyWins or EpicSeasonGoal.GoalType.SixtyWins);
        Epic.GetProgression().ListSeasonGoals = goals.ConvertAll(goal => goal.Id);
        (league.Season.getTeamStatsById(league.Team.id).wins, league.Basketball.DdaLevel) = (50, 3);
        Assert.True(Epic.CanReceiveReward(isChampion: true, 3));

        AssertStores(league.Step, SportsContainer.PREFS_EPIC_TIERS);
        league.Restart();

        Assert.Equal(
            goals[0].RewardSkillPoints + rules.EndSeasonSkillPointsReward + 3 * rules.EndSeasonSkillPointsRewardPerLevel, league.Team.SkillPoints - forWins);
        Assert.Equal((1, rules.SeasonGoalsPerSeason), (Epic.GetProgression().MaxLevelReached, Epic.GetSeasonGoals().Distinct().Count()));
        AssertStores(Epic.GenerateSeasonGoals, SportsContainer.PREFS_EPIC_TIERS);
    }

    private static TestLeague Start() =>
        TestLeague.Start(DataContainer.GameType.Basketball, config: new SeasonConfig { SpecialSelectedGameMode = SpecialGameMode.EpicTiers });

    private static (double Pupil, double Others) Shoot(TestLeague league)
    {
        List<KeyValuePair<string, BasketGameStats>> lines = [];
        for (var round = 0; round < 80; round++)
        {
            var game = new BasketballGame(
                TestLeague.SaveAndLoad(league.Team), TestLeague.SaveAndLoad(league.Basketball.ListTeams[1]), isBlacktopMode: false, isMpMode: false);
            game.InitGameConfig(new BasketGameConfig { AreSkillsEnabled = true }, isOnlineGame: false);
            game.PlayToTheEnd();
            lines.AddRange(game.homeTeamStats);
        }

        var shots = lines.ToLookup(line => line.Key == league.Team.ListPlayers[0].id, line => line.Value);
        double Share(bool isPupil) => (double)shots[isPupil].Sum(line => line.GetFieldGoals()) / shots[isPupil].Sum(line => line.GetFieldGoalsAttempts());
        return (Share(isPupil: true), Share(isPupil: false));
    }
}
