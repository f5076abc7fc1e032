using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;
using HuntDifficulty = Veyrand.Core.Pastimes.VeyrandHuntAnimal.HuntDifficulty;
using HuntRegion = Veyrand.Core.Pastimes.VeyrandHuntAnimal.HuntRegion;

namespace Veyrand.Core.Tests.Pastimes;

public sealed class HuntTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    private static VeyrandHuntEngine Engine => VeyrandHuntEngine.Instance;

    private static VeyrandHuntMetadatas Catalogue => Engine.HuntMetadatas;

    private VeyrandNpc Master => VeyrandCharacterEngine.Instance.GetNpcsOfAgeInKingdom(game.Player.CurrentKingdomId).First(npc => npc != game.Player);

    [Fact]
    public void A_hunt_lives_by_its_events_and_ends_beneath_the_cloth()
    {
        var stories = new List<string>();
        var answer = game.Platform.Ui.Answer;
        game.Platform.Ui.Answer = (triggerEvent, random) =>
        {
            stories.Add(triggerEvent.Trigger.ToString());
            return answer(triggerEvent, random);
        };
        game.Player.Gold = 1000;
        Assert.NotNull(Engine.StartHunt(HuntRegion.Birds, HuntDifficulty.Easy, Master, null, null));
        Assert.Equal(1000 - Catalogue.HuntDifficultyPrices[0], game.Player.Gold);
        Assert.Null(Engine.StartHunt(HuntRegion.Birds, HuntDifficulty.Easy, Master, null, null));

        game.RunDays(Catalogue.HuntDurationInDays + 25);

        Assert.Equal(Catalogue.EventsPerHunt, stories.Count(story => story == "HuntEvent"));
        Assert.Contains("HuntStart", stories);
        Assert.Contains("HuntEnd", stories);
        Assert.True(Engine.GetCurrentHunt(game.Player).IsFinished(game.World));
        var reward = Engine.FinishHunt();
        Assert.True(reward.Item2);
        Assert.Equal(HuntRegion.Birds, reward.Item1.Region);
        Assert.False(Engine.CanStartNewHunt());
        Assert.Empty(game.Failures);
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void The_hunter_is_called_home_though_his_master_of_the_hunt_has_died_and_the_hunters_heir_is_not(bool isHunterDying, bool isCalled)
    {
        game.Player.Gold = 1000;
        var master = VeyrandKingdomGenerator.GenerateCourtisanNpc(game.Kingdom, game.Player, Npc.GENDER_MALE);
        master.Age = 30;
        Engine.StartHunt(HuntRegion.Birds, HuntDifficulty.Easy, master, null, null);
        (isHunterDying ? game.Player : master).IsDying = true;

        game.RunDays(Catalogue.HuntDurationInDays + 25);

        Assert.Equal(isCalled, game.Platform.Ui.ShownEvents.Exists(shown => shown.Trigger == VeyrandTriggerEvent.TriggerEvent.HuntEnd));
    }

    [Fact]
    public void Somebody_else_stands_in_the_stories_of_a_hunt_when_its_master_dies_and_the_talent_is_lost()
    {
        game.Player.Gold = 1000;
        var master = VeyrandKingdomGenerator.GenerateCourtisanNpc(game.Kingdom, game.Player, Npc.GENDER_MALE);
        master.Age = 30;
        var hunt = Engine.StartHunt(HuntRegion.Birds, HuntDifficulty.Easy, master, null, null);
        foreach (var leader in new[] { () => master, GetLeader })
        {
            leader().IsDying = true;
            game.RunDays(2);
        }

        game.RunDays(Catalogue.HuntDurationInDays + 25);

        var stories = game.Platform.Ui.ShownEvents.FindAll(shown => shown.Trigger == VeyrandTriggerEvent.TriggerEvent.HuntEvent);
        Assert.Equal(Catalogue.EventsPerHunt, stories.Count);
        Assert.All(stories, story => Assert.DoesNotContain(master.FirstName, story.GetText()));

        // Without a talent, a lodge, a weapon or lore, a success brings nothing.
        hunt.Progress = 0;
        Engine.AddProgressToCurrentHunt(game.Player, 0);
        Assert.Equal(0, hunt.Progress);

        VeyrandNpc GetLeader() => game.Driver.ListTriggerEvents
            .First(pending => pending.Trigger == VeyrandTriggerEvent.TriggerEvent.HuntEvent)
            .GetSecondTargetNpc(null);
    }

    [Fact]
    public void A_hunter_who_goes_out_each_year_fills_wall_lodge_and_lore_but_not_within_a_few_years()
    {
        var master = Master;
        master.AttributeWar = 4;
        var yearsUntilTen = 0;
        for (var year = 1; year <= 40; year++)
        {
            game.Player.Gold = 5000;
            var price = Engine.CanUpgradeHuntingLodge(game.Player) ? Engine.GetHuntingLodgeUpgradePrice(Engine.GetHunterProfile()) : 0;
            Assert.Equal(price > 0, Engine.UpgradeHuntingLodge(game.Player));
            Assert.Equal(5000 - price, game.Player.Gold);
            Catalogue.ListSkills.FindAll(skill => skill.MinRequiredLevel <= Engine.GetHunterProfile().CurrentLevel).ForEach(Engine.UnlockSkill);
            var region = (HuntRegion)(year % 5);
            var hunt = Engine.StartHunt(region, (HuntDifficulty)Math.Min(3, Engine.GetHunterProfile().HuntingLodgeLevel - 1), master, null, null);
            for (var i = 0; i < Catalogue.EventsPerHunt; i++)
            {
                if (Engine.GetHunterProfile().HuntingLodgeLevel + RandomExtension.RollD6() >= Engine.GetEventScoreToReach(game.Player))
                {
                    Engine.AddProgressToCurrentHunt(game.Player, 0);
                }
            }

            var wanted = Engine.GetAnimalReward(hunt);
            Assert.Equal(region, wanted.Region);
            var gold = game.Player.Gold;
            var trophy = Engine.FinishHunt();
            Assert.Equal(gold + (trophy.Item2 ? 0 : Engine.GetGoldRewardForDuplicateAnimal(trophy.Item1)), game.Player.Gold);
            yearsUntilTen = yearsUntilTen == 0 && Engine.GetTrophiesCount() >= 10 ? year : yearsUntilTen;
        }

        Assert.InRange(yearsUntilTen, 10, 20);
        Assert.InRange(Engine.GetTrophiesCount(), 20, Catalogue.ListAnimals.Count - 1);
        Assert.InRange(Engine.GetHunterProfile().CurrentLevel, 8, VeyrandHunterProfile.MAX_LEVEL);
        Assert.True(Engine.GetAvailableSkillPoints() >= 0);
        Assert.Equal(Engine.GetTrophiesCount(), Engine.GetListTrophies().DistinctBy(trophy => trophy.AnimalId).Count());
    }

    [Theory]
    [InlineData(20, 6)]
    [InlineData(100, 33)]
    public void Only_its_progress_decides_how_great_a_beast_a_hunt_brings_home(int progress, int greatestLevel)
    {
        var hunt = new VeyrandHunt(game.Player, HuntRegion.WesternEurope, HuntDifficulty.Easy, 0, 60, Master.Id, null, null);
        hunt.AddProgress(progress);
        var reachable = Catalogue.ListAnimals.FindAll(animal => animal.Region == hunt.Region && animal.Level <= greatestLevel);

        var beasts = Enumerable.Range(0, 300).Select(_ => Engine.GetAnimalReward(hunt)).ToHashSet();

        Assert.Equal(reachable.ToHashSet(), beasts);
    }

    [Fact]
    public void The_heir_inherits_wall_and_weapons_but_not_the_hunt()
    {
        var item = Catalogue.ListItems[0];
        game.Player.Gold = Engine.GetItemPrice(item) - 1;
        Assert.False(Engine.Buyitem(game.Player, item));
        game.Player.Gold += 1000;
        Assert.True(Engine.Buyitem(game.Player, item));
        Assert.False(Engine.Buyitem(game.Player, item));
        Assert.Equal(999, game.Player.Gold);
        Engine.StartHunt(HuntRegion.WesternEurope, HuntDifficulty.Easy, Master, null, null);
        game.Driver.SaveGame(false);
        game.Leave();
        game.Load();

        Assert.NotNull(Engine.GetCurrentHunt(game.Player));
        game.Player.IsDead = true;
        Assert.DoesNotContain(
            game.Driver.ListTriggerEvents, pending => pending.Trigger == VeyrandTriggerEvent.TriggerEvent.HuntEvent && pending.IsStillValid());
        game.Player.IsDead = false;
        Assert.Null(Engine.GetCurrentHunt(Master));
        Assert.True(Engine.HasPurchasedItem(Catalogue.GetItemById(item.Id)));
    }

    public void Dispose() => game.Dispose();
}
