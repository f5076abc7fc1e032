using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Characters;

public sealed class HouseTests
{
    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    [Fact]
    public void A_dynasty_is_founded_only_under_a_name_and_by_the_last_click() => GameDriver.PlayWorld(game =>
    {
        game.OpenScreen(DynastyCreateScreen.GetScreenLink());
        Rename(game, "Ab");
        game.Click("Found the dynasty");
        Assert.Null(VeyrandDynastyEngine.Instance.GetNpcDynasty(Player));

        Rename(game, "Ab<b>c");
        game.Click("Found the dynasty");
        game.WaitSeconds(0.5f);
        Assert.Equal("Abbc", VeyrandDynastyEngine.Instance.GetNpcDynasty(Player).DynastyName);
        Assert.Equal("Abbc", game.Find<RichLabel>("DynastyNameLabel").Text);
    });

    [Theory]
    [InlineData("a-county-of-ones-own", "Only a ruling duke or king")]
    [InlineData("the-gardener-king", "a legacy of 1,000")]
    public void Who_can_never_found_a_dynasty_hears_it_before_he_gathers_fame(string scenarioId, string refusal) => GameDriver.PlayWorld(
        game =>
        {
            game.OpenScreen(NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(Player.Id));
            game.WaitSeconds(0.5f);
            if (game.TryFind("Found a dynasty") == null)
            {
                game.Click("More");
                game.WaitSeconds(0.5f);
            }

            game.Click("Found a dynasty");
            game.ExpectToast(refusal);
        },
        scenarioId);

    [Fact]
    public void A_virtue_is_chosen_once_and_the_clock_runs_on_afterwards() => GameDriver.PlayWorld(game =>
    {
        var engine = VeyrandGameEngine.Instance;
        if (engine.IsGamePaused)
        {
            engine.TogglePause();
        }

        var war = Player.AttributeWar;
        game.OpenScreen(VirtuesScreen.GetScreenLink());
        Assert.True(engine.IsGamePaused);
        game.Get<VirtuesScreen>().ChangeCurrentCard(-3);
        game.Click("This shall be mine");
        game.WaitSeconds(0.3f);
        Assert.Equal(war + 1, Player.AttributeWar);
        Assert.False(engine.IsGamePaused);

        game.OpenScreen(VirtuesScreen.GetScreenLink());
        Assert.Null(game.TryFind("This shall be mine"));
        Assert.False(engine.IsGamePaused);
    });

    [Fact]
    public void An_order_takes_nothing_for_a_call_to_arms_in_peace_and_sends_its_men_to_a_war() => GameDriver.PlayWorld(game =>
    {
        Player.Gold = 1000;
        game.OpenScreen(OrdersListScreen.GetScreenLink());
        game.Click("Bucellarii");
        game.WaitSeconds(0.5f);
        game.Click("Swear the oath");
        game.WaitSeconds(0.5f);
        var order = VeyrandOrdersEngine.Instance.GetListNpcOrders(Player).Single();
        order.PlayerCurrentLevel = 1;
        game.Get<OrderDetailsScreen>().UpdateUi();
        var gold = Player.Gold;
        game.Click("Call the warriors to arms");
        game.WaitSeconds(0.5f);
        Assert.Null(game.TryFind("Proceed"));

        var enemy = VeyrandCharacterEngine.Instance.GetNpcs().First(npc =>
            npc.CurrentKingdomId != Player.CurrentKingdomId && npc.GetHighestRulingJob()?.Type == VeyrandNpcJob.JobType.King);
        var war = VeyrandZizedEngine.Instance.StartWarBetweenNpcs(Player, enemy, enemy.GetHighestRulingJob(), null, null, VeyrandWar.WarType.Conquest);
        var army = war.GetArmy(true);
        army.AddMercenaries(4);
        game.Get<OrderDetailsScreen>().UpdateUi();
        game.Click("Call the warriors to arms");
        game.WaitSeconds(0.5f);
        game.Find("Your army has hired men already, with a strength of 4");
        Assert.Null(game.TryFind("Proceed"));

        army.AddMercenaries(2);
        game.Click("Call the warriors to arms");
        game.WaitSeconds(0.5f);
        game.Find("The new men will take their place");
        game.Click("Proceed");
        game.WaitSeconds(0.5f);
        Assert.Equal((4, gold - 40), (army.MercenariesCount, Player.Gold));

        game.CloseDialogs();
        game.ClickThrough(TranslationService.Instance.GetString("orders_leave_button"), "Proceed");
        Assert.Empty(VeyrandOrdersEngine.Instance.GetListNpcOrders(Player));
        game.Get<OrdersListScreen>();
    });

    private static void Rename(GameDriver game, string name)
    {
        game.Click("NameField");
        game.Press(Keys.LeftControl, Keys.A);
        game.Type(name);
    }
}
