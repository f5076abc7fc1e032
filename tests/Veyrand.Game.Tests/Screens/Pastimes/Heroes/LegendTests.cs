using Veyrand.Core.Characters;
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
        Assert.False(game.Find("InsertButton").Enabled);
    });
}
