using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Pastimes;

public sealed class HeroTests : IDisposable
{
    private readonly TestGame game = TestGame.Start();

    private static VeyrandHeroEngine Engine => VeyrandHeroEngine.Instance;

    [Fact]
    public void A_hired_hero_joins_the_court_at_23_and_earns_the_school_a_point()
    {
        Engine.OnDayPassed(game.World, 2, 2);
        Assert.Empty(Engine.GetListHeroes());
        PassYear();
        Assert.Equal(7, Engine.GetListHeroes().Count);
        var hero = Engine.GetListHeroes()[0];
        (hero.Age, hero.AttributeWar, hero.AttributeLearning, hero.AttributeIntrigue) = (21, 2, 1, 0);
        var rival = VeyrandCharacterEngine.Instance.GetNpcsOfAgeInKingdom(game.Kingdom.Id).First(npc => !npc.IsPlayer);
        Engine.LordHiresHero(rival, hero, isStealing: false);
        (game.Player.Gold, rival.Gold) = (1000, 0);

        Engine.LordHiresHero(game.Player, hero, isStealing: true);
        Assert.Equal((490, 255), (game.Player.Gold, rival.Gold));
        PassYear();
        Assert.Same(hero, Engine.GetHeroHiredByLord(game.Player));
        PassYear();

        Assert.DoesNotContain(hero, Engine.GetListHeroes());
        var courtier = Assert.Single(VeyrandCharacterEngine.Instance.GetNpcsOfAgeInKingdom(game.Kingdom.Id), npc => npc.IsHeroNpc);
        Assert.Equal((hero.FirstName, 23, 2, game.Player.Id), (courtier.FirstName, courtier.Age, courtier.AttributeWar, courtier.RulerId));
        Assert.Equal(1, Engine.GetHeroData().HeroSchoolPoints);
    }

    [Theory]
    [InlineData(200, 100, 3)]
    [InlineData(199, 199, 1)]
    public void A_hero_is_loyal_to_the_lord_who_pays_for_his_training_and_serves_the_heir(int gold, int left, int loyalty)
    {
        PassYear();
        var hero = Engine.GetListHeroes()[0];
        var lord = VeyrandCharacterEngine.Instance.GetNpcsOfAgeInKingdom(game.Kingdom.Id).First(npc => !npc.IsPlayer);
        Engine.LordHiresHero(lord, hero, isStealing: false);
        (hero.Age, hero.Loyalty, lord.Gold) = (18, 2, gold);

        PassYear();

        Assert.Equal((left, loyalty), (lord.Gold, hero.Loyalty));
        Engine.OnNpcDied(lord, game.Player);
        Assert.Same(hero, Engine.GetHeroHiredByLord(game.Player));
    }

    [Fact]
    public void Of_two_heroes_each_is_taught_for_what_was_paid_for_him_and_both_serve_the_heir()
    {
        PassYear();
        var (first, second) = (Engine.GetListHeroes()[0], Engine.GetListHeroes()[1]);
        first.StartServingLord(game.Player);
        second.StartServingLord(game.Player);
        (first.Age, second.Age, game.Player.Gold) = (18, 18, 1000);

        Pay(second);
        Pay(second);
        Pay(first);

        Assert.Equal((2, 3, 700), (first.Loyalty, second.Loyalty, game.Player.Gold));
        var heir = VeyrandCharacterEngine.Instance.GetNpcsOfAgeInKingdom(game.Kingdom.Id).First(npc => !npc.IsPlayer);
        Engine.OnNpcDied(game.Player, heir);
        Assert.Equal((heir.Id, heir.Id), (first.RulerId, second.RulerId));

        void Pay(VeyrandHero hero)
        {
            var letter = new VeyrandTriggerEvent();
            letter.SetParameters(new() { ["HERO"] = hero }, game.Player);
            var reward = new VeyrandTriggerEvent.ChoiceReward { Type = VeyrandTriggerEvent.ChoiceReward.RewardType.HERO_TRAINING };
            VeyrandEventDirectorEngine.Instance.ApplyEventReward(letter, null, reward, game.Player, null, null);
        }
    }

    [Fact]
    public void A_school_at_its_highest_level_can_have_bought_every_perk()
    {
        game.Player.Gold = 10_000;
        foreach (var perk in Engine.LegendMetadatas.ListHeroSchoolPerks)
        {
            Assert.False(Engine.UnlockPerk(game.Player, perk));
            Engine.GetHeroData().OnHeroTrained();
            Assert.True(Engine.UnlockPerk(game.Player, perk));
        }
    }

    public void Dispose() => game.Dispose();

    private void PassYear() => Engine.OnDayPassed(game.World, 1, 1);
}
