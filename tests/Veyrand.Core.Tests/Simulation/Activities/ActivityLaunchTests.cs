using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Simulation;

public sealed class ActivityLaunchTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    [Fact]
    public void The_question_before_an_activity_names_all_that_it_costs()
    {
        var driver = game.Driver;
        var activities = driver.ActivityMetadatas.ListActivities
            .Concat(driver.OrdersActivityMetadatas.ListActivities)
            .Concat(driver.NpcActivityMetadatas.ListNpcActivities)
            .Concat(driver.PlotActivityMetadatas.ListNpcActivities);

        Assert.All(activities, activity =>
        {
            var question = activity.GetFormattedConfirmMessage(game.Player);
            Assert.True(activity.GoldCost == 0 || question.Contains($"{activity.GoldCost} COINS", StringComparison.Ordinal), question);
            Assert.True(activity.SacredPointsCost == 0 || question.Contains($"{activity.SacredPointsCost} {{SACREDCUR}}", StringComparison.Ordinal), question);
        });
    }

    [Theory]
    [InlineData(0, 0, -30, 0, ActivityRefusal.None)]
    [InlineData(50, 10, 50, 10, ActivityRefusal.None)]
    [InlineData(50, 10, 49, 10, ActivityRefusal.Gold)]
    [InlineData(50, 10, 100, 9, ActivityRefusal.SacredPoints)]
    public void The_whole_price_is_taken_or_nothing(int goldCost, int sacredCost, int gold, int sacred, ActivityRefusal expected)
    {
        var launch = Prepare("harvest-home", gold);
        (launch.Activity.GoldCost, launch.Activity.SacredPointsCost) = (goldCost, sacredCost);
        game.Player.AddSacredPoints(sacred - game.Player.SacredPoints);

        Assert.Equal(expected, launch.FindRefusal());
        Assert.Equal(expected == ActivityRefusal.None, launch.TryStart());
        Assert.Equal(expected == ActivityRefusal.None ? (gold - goldCost, sacred - sacredCost) : (gold, sacred), (game.Player.Gold, game.Player.SacredPoints));
    }

    [Theory]
    [InlineData(79, false)]
    [InlineData(80, true)]
    public void A_richer_table_is_paid_for_too(int gold, bool isServed)
    {
        var launch = Prepare("harvest-home", gold) with { Budget = new() { GoldCost = 30 } };
        (launch.Activity.GoldCost, launch.Activity.SacredPointsCost) = (50, 0);

        Assert.Equal((isServed, isServed ? 0 : gold), (launch.TryStart(), game.Player.Gold));
    }

    [Theory]
    [InlineData(false, ActivityRefusal.NobodyToMeet)]
    [InlineData(true, ActivityRefusal.None)]
    public void Nobody_eats_soup_with_dukes_who_do_not_exist(bool hasDukes, ActivityRefusal expected)
    {
        var launch = Prepare("mission-dukes", 1000) with { Target = game.Player };
        if (!hasDukes)
        {
            VeyrandCharacterEngine.Instance.GetListDukesInKingdom(game.Kingdom.Id, false).ForEach(duke => duke.DieForReal(0));
        }

        Assert.Equal(expected, launch.FindRefusal());
    }

    [Fact]
    public void A_banquet_waits_for_its_day_and_needs_a_living_guest()
    {
        var launch = Prepare("banquet", 1000);
        var guests = VeyrandEventDirectorEngine.ListActivityTargets(game.Player, launch.Activity);
        Assert.True(launch.TryStart());
        game.World.CurrenDayIndex += launch.Activity.CooldownDays - 1;
        Assert.Equal(ActivityRefusal.Cooldown, launch.FindRefusal());
        game.World.CurrenDayIndex++;
        Assert.Equal(ActivityRefusal.None, launch.FindRefusal());

        var courtier = VeyrandKingdomGenerator.GenerateCourtisanNpc(game.Kingdom, game.Player, Npc.GENDER_MALE);
        Assert.Equal(ActivityRefusal.NobodyToMeet, (launch with { Player = courtier }).FindRefusal());
        guests[0].DieForReal(0);
        Assert.False((launch with { Target = guests[0] }).TryStart());
    }

    [Fact]
    public void Nobody_is_the_guest_of_a_husband_or_wife()
    {
        var banquet = Prepare("banquet", 1000).Activity;
        var guest = VeyrandEventDirectorEngine.ListActivityTargets(game.Player, banquet)[0];
        (game.Player.Age, guest.Age) = (30, 30);
        Assert.Contains(guest, VeyrandEventDirectorEngine.ListActivityTargets(game.Player, banquet));
        game.Player.SpouseId = guest.Id;
        Assert.DoesNotContain(guest, VeyrandEventDirectorEngine.ListActivityTargets(game.Player, banquet));
    }

    [Fact]
    public void Nobody_comes_from_prison_to_a_banquet()
    {
        var banquet = Prepare("banquet", 1000).Activity;
        var guests = VeyrandEventDirectorEngine.ListActivityTargets(game.Player, banquet);

        VeyrandPrisonEngine.Instance.ImprisonNpc(guests[0], game.Player);

        Assert.Equal(guests.Skip(1), VeyrandEventDirectorEngine.ListActivityTargets(game.Player, banquet));
    }

    [Fact]
    public void A_pilgrim_turns_back_for_a_banquet_and_his_heir_does_not_finish_the_journey()
    {
        Assert.True(Prepare("pilgrimage", 1000).TryStart());

        var banquet = Prepare("banquet", 1000);
        Assert.Equal((true, ActivityRefusal.None), (banquet.InterruptsJourney, banquet.FindRefusal()));
        Assert.Contains(game.Driver.ListTriggerEvents, pending => pending.IsOfJourney);
        Assert.All(game.Driver.ListTriggerEvents.Where(pending => pending.IsOfJourney), pending => Assert.True(pending.EndsWithCharacter));
    }

    public void Dispose() => game.Dispose();

    private ActivityLaunch Prepare(string activityId, int gold)
    {
        game.Player.ChangeGold(gold - game.Player.Gold, null);
        // A copy, since the tests change its price and the catalogues outlive a test.
        return new ActivityLaunch(game.Player, JsonConverter.Clone(game.Driver.ActivityMetadatas.GetActivityMetadataById(activityId)));
    }
}
