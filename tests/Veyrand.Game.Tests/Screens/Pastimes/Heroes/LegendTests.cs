using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Game.Art;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Tests.Support;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Pastimes;

public sealed class LegendTests
{
    [Fact]
    public void A_legend_takes_the_crown_once_with_the_look_that_was_chosen() => GameDriver.PlayWorld(game =>
    {
        var characters = VeyrandCharacterEngine.Instance;
        var former = characters.GetPlayerNpc(false);
        var titles = former.GetListRulingJobs().Count;
        var army = former.GetPlayerArmy();
        game.OpenScreen(HeroLegendsScreen.GetScreenLink());
        game.Click("Artur");
        game.Get<HeroLegendsScreen>().OnPreviousSkinClick();
        game.WaitSeconds(1);
        game.Click("InsertButton");
        game.WaitSeconds(0.5f);
        game.Click("I shall be this person from now on");
        game.WaitSeconds(0.5f);

        var player = characters.GetPlayerNpc(false);
        Assert.Equal(("Artur", 9, titles), (player.FirstName, player.AttributeWar, player.GetListRulingJobs().Count));
        Assert.Empty(former.GetListRulingJobs());
        Assert.Same(army, player.GetPlayerArmy());
        Assert.False(game.Find("InsertButton").Enabled);

        // A name that nobody has designed would silently get an ordinary face.
        var looks = VeyrandHeroEngine.Instance.LegendMetadatas.ListLegends
            .SelectMany(legend => (legend.ListSkins ?? []).Select(skin => skin.PortraitPath).Prepend(legend.Portrait));
        Assert.Equal(LegendPortraits.Names.Order(), looks.Order());
    });

    [Fact]
    public void Only_a_disloyal_hero_is_lured_away_and_his_lord_gets_half_the_price() => GameDriver.PlayWorld(game =>
    {
        var characters = VeyrandCharacterEngine.Instance;
        var player = characters.GetPlayerNpc(false);
        var lord = characters.GetListDirectSubjectsForWar(player)[0];
        var hero = new VeyrandHero { IsHeroNpc = true };
        hero.Init(player.CharacterCulture, true, false);
        hero.StartServingLord(lord);
        (hero.Loyalty, hero.AttributeIntrigue, player.Gold, lord.Gold) = (6, 6, 3000, 0);
        VeyrandHeroEngine.Instance.GetListHeroes().Add(hero);
        game.OpenScreen(HeroesScreen.GetScreenLink());

        game.Get<HeroesScreen>().OnHeroClick(hero);
        game.WaitSeconds(0.3f);
        Assert.Null(game.TryFind("Proceed"));

        hero.Loyalty = 5;
        var price = hero.GetPrice();
        game.Get<HeroesScreen>().OnHeroClick(hero);
        game.ClickThrough("Proceed");
        Assert.Equal((player.Id, 3000 - price, price / 2), (hero.RulerId, player.Gold, lord.Gold));
    });
}
