using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Pastimes;

public sealed class HuntScreenTests
{
    private static VeyrandHuntEngine Engine => VeyrandHuntEngine.Instance;

    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    [Fact]
    public void From_the_kingdoms_page_to_the_trophy_on_the_wall() => GameDriver.PlayWorld(game =>
    {
        Player.Age = 20;
        Player.Gold = 3000;
        game.OpenScreen(KingdomScreen.GetScreenLink());
        game.Click("Hunt");
        game.WaitSeconds(0.6f);
        game.SavePicture("hunt-1-lodge");

        game.Click("Weapons and bait");
        game.WaitSeconds(0.6f);
        game.Click("Boar spear with a crossbar");
        game.WaitSeconds(0.6f);
        game.Click("Proceed");
        game.WaitSeconds(0.6f);
        game.SavePicture("hunt-2-weapons");
        Assert.Single(Engine.GetHunterProfile().ListPurchasedItems);
        game.Press(Microsoft.Xna.Framework.Input.Keys.Escape);
        game.WaitSeconds(0.6f);

        game.Click("Prepare a hunt");
        game.WaitSeconds(0.6f);
        game.Click("Your bare hands");
        game.WaitSeconds(0.6f);
        game.Click("Boar spear with a crossbar");
        game.WaitSeconds(0.6f);

        // What is bought on the way to a hunt is taken along.
        var bow = Engine.HuntMetadatas.GetOrderedListItems().First(item => !Engine.HasPurchasedItem(item));
        game.ClickThrough("ItemLabel");
        game.SavePicture("hunt-3-own");
        game.ClickThrough("ShopButton");
        game.SavePicture("hunt-3-shop");
        game.ClickThrough(bow.GetName(), "Proceed");
        Assert.Equal(bow.GetName(), game.Find<RichLabel>("ItemLabel").Text);

        game.Click("Master of the hunt");
        game.WaitSeconds(0.6f);
        game.SavePicture("hunt-3-picker");
        game.Click(game.PlaceOf(game.Get<NpcPickerCell>().Widget));
        game.WaitSeconds(0.6f);
        game.SavePicture("hunt-4-start");
        game.Click("StartButton");
        game.WaitSeconds(0.8f);
        game.SavePicture("hunt-5-running");
        Assert.NotNull(Engine.GetCurrentHunt(Player));

        Engine.AddProgressToCurrentHunt(Player, 30);
        var world = VeyrandGameEngine.Instance;
        _ = world.DisplayTriggerEvent(world.ListTriggerEvents.First(pending => pending.Trigger == VeyrandTriggerEvent.TriggerEvent.HuntEnd), true);
        game.WaitSeconds(1.2f);
        game.SavePicture("hunt-6-last-horn");
        game.Click("Lift the cloth");
        game.WaitSeconds(1.2f);
        game.SavePicture("hunt-7-end");
        Assert.Equal(1, Engine.GetTrophiesCount());
        game.Click("Hang it up");
        game.WaitSeconds(0.6f);
        game.SavePicture("hunt-8-home");

        EnlargeLodge(game);
        game.Click("Trophies");
        game.WaitSeconds(0.6f);
        game.SavePicture("hunt-9-trophies");
        game.Press(Microsoft.Xna.Framework.Input.Keys.Escape);
        game.WaitSeconds(0.5f);
        game.Click("Hunter's lore");
        game.WaitSeconds(0.6f);
        game.Click("Reading mud");
        game.WaitSeconds(0.6f);
        game.Click("Proceed");
        game.WaitSeconds(0.6f);
        game.SavePicture("hunt-10-lore");
        Assert.Single(Engine.GetHunterProfile().ListUnlockedSkills);
    });

    private static void EnlargeLodge(GameDriver game)
    {
        game.ClickThrough("LodgeButton");
        Assert.Null(game.TryFind("Proceed"));

        Engine.GetListTrophies().Add(Engine.GetListTrophies()[0]);
        game.Get<HuntMainScreen>().OnGameloopUpdate();
        foreach (var (gold, goldAfter, level) in new[] { (119, 119, 1), (3000, 2880, 2) })
        {
            Player.Gold = gold;
            game.ClickThrough("LodgeButton", "Proceed");
            Assert.Equal((goldAfter, level), (Player.Gold, Engine.GetHunterProfile().HuntingLodgeLevel));
        }
    }
}
