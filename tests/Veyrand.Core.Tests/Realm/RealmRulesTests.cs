using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Realm;

public sealed class RealmRulesTests
{
    [Fact]
    public void The_calendar_counts_leap_years_from_the_scenarios_first_year()
    {
        using var game = TestGame.WithoutWorld();
        var world = new VeyrandWorld();

        Assert.Equal((1, 481), (world.GetDayOfYear(0), world.GetCurrentYear(0)));
        Assert.Equal((366, 481), (world.GetDayOfYear(365), world.GetCurrentYear(365)));
        Assert.Equal((1, 482), (world.GetDayOfYear(366), world.GetCurrentYear(366)));
        world.CurrenDayIndex = 79;
        Assert.Equal(VeyrandWorld.WorldSeason.Spring, world.GetCurrentSeason());
        world.CurrenDayIndex = 1825;
        Assert.Equal(500, world.GetGoldLimit());
    }

    [Fact]
    public void A_loan_is_paid_back_week_by_week_and_then_gone()
    {
        using var game = TestGame.Start();
        var offer = new VeyrandLoanMetadata { Principal = 1000, InterestRate = 0.12f, DurationInMonths = 12 };
        var gold = game.Player.Gold;

        game.Kingdom.TakeLoan(offer, game.Player);

        Assert.Equal(gold + 1000, game.Player.Gold);
        Assert.Equal((88, 22), (offer.GetMonthlyPayment(), game.Kingdom.GetWeeklyLoanPayment()));
        for (var week = 0; week < 38; week++)
        {
            game.Kingdom.OnLoanWeeklyPaymentDone();
        }

        Assert.Equal(231, game.Kingdom.GetLoanByMetaId(offer).GetPriceToRepayInAdvance());
        for (var week = 0; week < 10; week++)
        {
            game.Kingdom.OnLoanWeeklyPaymentDone();
        }

        Assert.False(game.Kingdom.HasLoans());
        Assert.Equal(83, new VeyrandLoanMetadata { Principal = 1000, DurationInMonths = 12 }.GetMonthlyPayment());
    }

    [Theory]
    [InlineData(1, 2)]
    [InlineData(7, 4)]
    [InlineData(14, 6)]
    public void A_larger_realm_is_trusted_with_more_loans(int provinces, int loans)
    {
        using var realm = new SmallRealm();
        realm.North.UpdateKingdomSize(provinces);

        Assert.Equal(loans, VeyrandEconomicEngine.Instance.EconomyMetadatas.GetListAvailableLoans(realm.North).Count);
    }

    [Fact]
    public void A_relationship_stays_on_its_scale_and_remembers_four_reasons_of_the_player()
    {
        using var game = TestGame.Start();
        game.Driver.GetSaveSettings().ShouldKeepRelationshipLogs = true;
        var relationship = new VeyrandNpcRelationship { RelationshipLevel = 90, IsPlayerRelationship = true };

        for (var amount = 30; amount < 35; amount++)
        {
            relationship.ImproveRelationship(amount, true, "test", VeyrandNpcRelationship.RelationshipChangeReason.Gift);
        }

        Assert.Equal(100, relationship.RelationshipLevel);
        Assert.Equal([31, 32, 33, 34], relationship.GetListLogs().Select(log => log.ChangeAmount));
        for (var week = 0; week < 6; week++)
        {
            relationship.OnWeekPassed();
        }

        Assert.False(relationship.CanBeImproved);
        relationship.OnWeekPassed();
        Assert.True(relationship.CanBeImproved);
    }

    [Fact]
    public void A_scenario_is_won_by_its_second_group_but_never_by_an_empty_one()
    {
        using var game = TestGame.Start();
        var prince = new VeyrandNpc();
        prince.ListJobs.Add(new VeyrandNpcJob { Type = VeyrandNpcJob.JobType.King });
        var isKing = new ScenarioVictoryCondition { Type = ScenarioVictoryCondition.VictoryConditionType.IsKing };
        var tooMuchGold = new ScenarioVictoryCondition { Type = ScenarioVictoryCondition.VictoryConditionType.ReachGoldAmount, GoalGoldAmount = 1000000 };
        var scenario = new ScenarioMetadata();
        scenario.ListVictoryConditionGroups.Add(new ScenarioVictoryConditionsGroup());
        scenario.ListVictoryConditionGroups.Add(new ScenarioVictoryConditionsGroup { IsOrOperator = true, ListConditions = [tooMuchGold] });
        Assert.False(scenario.CheckForVictoryConditions(game.World, game.Player));

        scenario.ListVictoryConditionGroups.Add(new ScenarioVictoryConditionsGroup { ListConditions = [isKing] });

        Assert.Same(scenario.ListVictoryConditionGroups[2], scenario.CheckForVictoryConditionGroup(game.World, game.Player));
        Assert.False(scenario.CheckForVictoryConditions(game.World, prince));
    }
}
