using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;
using Veyrand.Sports.Careers;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;
using Xunit;
using ConditionType = Veyrand.Sports.Careers.RandomEventCondition.ConditionType;

namespace Veyrand.Sports.Tests.Careers;

public class CareerContentTests
{
    [Fact]
    public void The_catalogues_hold_what_the_rules_count_on()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        var driver = league.Driver;
        var (career, epic, prodigy, school) = (driver.MyPlayerMetadata, driver.EpicTiersMetadata, driver.ProdigyMetadata, driver.HighSchoolMetadatas);

        var badges = career.BadgesCategories.ListCategories.SelectMany(category => category.ListBadges);
        Assert.Equal(Enum.GetValues<MyPlayerBadge.UnlockCondition>(), badges.Select(badge => badge.Condition).Distinct().Order());
        Assert.InRange(career.GenericRandomEvents.FirstSeasonEventDay, 4, 81);
        Assert.InRange(epic.SeasonGoalsPerSeason, 1, epic.ListSeasonGoals.Count);
        Assert.Equal(
            Enum.GetValues<ProdigyEquipment.EquipmentRarity>(),
            prodigy.ListEquipments.Where(item => item.IsEnabled).Select(item => item.Rarity).Distinct().Order());
        Assert.Equal(prodigy.ListTrainingPrices.Count, prodigy.ListTrainingSkillsPoints.Count);
        Assert.Equal(driver.PlayerGoalGenericMetadatas.MaxLevel, driver.PlayerGoalGenericMetadatas.TrainingPointsRequiredForLevelUp.Length);
        Assert.True(school.LeagueSize % 2 == 0 && school.ListCities.Count >= school.LeagueSize);
        Assert.All(
            Enumerable.Range(1, 21),
            age => Assert.Contains(driver.LegacyMetadatas.ListInfluenceChoices, choice => choice.MinAge <= age && age <= choice.MaxAge));
        Assert.All(driver.ScenarioMetadatas.ListScenarios, scenario => Assert.Equal(scenario.Id, scenario.SeasonConfig.ScenarioId));
        List<BasketballSkill>[] trees =
            [epic.PgSkillsTree, epic.SgSkillsTree, epic.SfSkillsTree, epic.PfSkillsTree, epic.CSkillsTree, epic.MasterySkillstree, epic.SuperheroSkillsTree];
        Assert.Distinct(trees.SelectMany(tree => tree).Select(skill => skill.Id));
        Assert.All(trees, tree => Assert.Null(tree[0].ExcludesAnotherBadge));
        foreach (var catalogue in new object[] { career, prodigy, school, driver.LegacyMetadatas })
        {
            Assert.DoesNotContain(
                catalogue.GetType().GetFields(), field => field.GetValue(catalogue) is List<string> { Count: < 3 } or List<Translation> { Count: < 3 });
        }
    }

    [Fact]
    public void Every_scenario_can_be_played()
    {
        List<Scenario> scenarios;
        using (var league = TestLeague.Start(DataContainer.GameType.Basketball))
        {
            scenarios = league.Driver.ScenarioMetadatas.ListScenarios;
        }

        Assert.NotEmpty(scenarios);
        foreach (var scenario in scenarios)
        {
            using var league = TestLeague.Start(DataContainer.GameType.Basketball, config: scenario.SeasonConfig);
            league.Step();
            Assert.All(league.Basketball.ListTeams, team => Assert.InRange(team.ListPlayers.Count, 10, 20));
            Assert.Equal(1, league.Season.currentDay);
        }
    }

    [Fact]
    public void Whatever_an_event_waits_for_can_happen()
    {
        using var league = TestLeague.Start(DataContainer.GameType.Basketball);
        foreach (var events in new[] { SportsContent.LoadCatalogue<RandomEvents>().ListEvents, league.Driver.MyPlayerMetadata.GenericRandomEvents.ListEvents })
        {
            var choices = events.SelectMany(scene => scene.ListChoices).ToList();
            Assert.All(events.SelectMany(scene => scene.ListConditions), condition => Assert.True(
                condition.Type switch
                {
                    ConditionType.PREVIOUS_EVENT => events.Exists(scene => scene.IsUnique && scene.Id == condition.StringValue),
                    ConditionType.PREVIOUS_CHOICE => choices.Exists(choice => choice.ShouldSaveForLater && choice.ChoiceId == condition.StringValue),
                    ConditionType.TRAIT => choices.SelectMany(choice => choice.ListRewards).Any(reward => reward.Trait?.Id == condition.StringValue),
                    _ => true,
                },
                condition.StringValue));
        }
    }
}
