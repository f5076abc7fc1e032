using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.Simulation;
using Veyrand.Game.Screens.War;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Tests.UI;

/// <summary>Double clicks, triple clicks and keys pressed twice.</summary>
public sealed class FastClickTests
{
    private const int Purse = 100_000;

    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    [Fact]
    public void However_fast_one_says_yes_the_price_is_paid_once_and_nothing_else_opens() => GameDriver.PlayWorld(
        game =>
    {
        VeyrandGameEngine.Instance.GetSaveSettings().AreRandomEventsDisabled = true;
        var manager = game.Get<ScreenManager>();
        var province = VeyrandGameEngine.Instance.World.GetProvincesInKingdom(Player.CurrentKingdomId)[0];
        var county = new CountyDetailsArgs(Player.CurrentKingdomId, province.MapProvinceId, province.ListCounties[0].Id);
        var subject = VeyrandCharacterEngine.Instance.GetRulingNpcsInKingdom(Player.CurrentKingdomId).Find(npc => npc.Id != Player.Id);
        var (faults, paid) = (new List<string>(), 0);
        foreach (var (link, args) in new (string, INavigationArgs)[]
        {
            (ActivitiesScreen.GetScreenLink(), null),
            (NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(subject.Id)),
            (CountyDetailsScreen.GetScreenLink(), county),
            (CountyUpgradesScreen.GetScreenLink(), county),
            (ArmyScreen.GetScreenLink(), null),
        })
        {
            for (var i = 0; OpenQuestion(game, link, args, i) is { } question; i++)
            {
                if (question.Popup == null)
                {
                    continue;
                }

                var (page, gold) = (manager.CurrentScreen, Player.Gold);
                var place = game.PlaceOf(question.Popup.ConfirmButton);
                var payments = 0;
                for (var click = 0; click < 2 + (i % 4); click++)
                {
                    game.ClickFast(place, 1);
                    payments += Player.Gold < gold ? 1 : 0;
                    gold = Player.Gold;
                }

                game.WaitSeconds(0.5f);
                paid += payments;
                var text = $"{link}, {question.Label}: paid {payments} times";
                if (payments > 1 || (payments == 1 && (manager.CurrentScreen != page || game.Window.Keys.IsDialogOpen)))
                {
                    faults.Add(text);
                }
            }
        }

        Assert.True(faults.Count == 0, string.Join("\n", faults));
        Assert.True(paid > 10, "Hardly anything was bought: " + paid);
    },
        width: 1000);

    [Fact]
    public void A_next_step_a_moment_later_counts() => GameDriver.PlayWorld(game =>
    {
        var manager = game.Get<ScreenManager>();
        var pages = manager.ScreensContainer.Widgets;
        manager.CloseAll();
        game.WaitSeconds(0.5f);

        // A double click opens a main page and doesn't close it again.
        game.ClickFast(game.PlaceOf(game.Get<MainBottomBarUi>().MainButtons[1]), 3);
        Assert.IsType<ActivitiesScreen>(manager.CurrentScreen);
        game.OpenScreen(ArmyScreen.GetScreenLink());
        game.OpenScreen(SearchScreen.GetScreenLink());
        game.OpenScreen(InProgressScreen.GetScreenLink());
        var back = manager.CurrentScreen.Widget.SelfAndDescendants().OfType<CornerButtons>().First().Widgets.OfType<Button>().First(button => button.IsStep);
        game.ClickFast(game.PlaceOf(back), 2, 0.25f);
        Assert.IsType<ArmyScreen>(manager.CurrentScreen);
        game.ClickFast(game.PlaceOf(game.Get<MainBottomBarUi>().MainButtons[7]), 1, 0.25f);
        Assert.IsType<SearchScreen>(manager.CurrentScreen);

        game.OpenScreen(ArmyScreen.GetScreenLink());
        var answer = manager.CurrentScreen.DisplayConfirmPopup("A messenger", "He won't wait.");
        game.WaitSeconds(0.3f);
        game.Press(Keys.Enter);
        game.Press(Keys.Enter);
        Assert.True(answer is { IsCompleted: true, Result: true } && manager.CurrentScreen is ArmyScreen);
        game.Press(Keys.Escape);
        game.Press(Keys.Escape);
        Assert.Empty(pages);
    });

    /// <summary>Clicks the button of this number on a fresh page; null behind the last one, and no popup where it asked nothing.</summary>
    private static (ConfirmPopup Popup, string Label)? OpenQuestion(GameDriver game, string link, INavigationArgs args, int number)
    {
        var manager = game.Window.Stage.Root.GetComponentInChildren<ScreenManager>();
        manager.ScreensContainer.Widgets.ToList().ForEach(widget => widget.Destroy());
        game.WaitFrames(2);
        while (game.Window.Keys.IsDialogOpen)
        {
            game.Press(Keys.Escape);
            game.WaitSeconds(0.3f);
        }

        Player.ChangeGold(Purse - Player.Gold, null);
        game.OpenScreen(link, args);
        var buttons = manager.CurrentScreen.Widget.SelfAndDescendants().OfType<Button>().Where(button => button.IsShown()).ToList();
        if (number >= buttons.Count)
        {
            return null;
        }

        game.Click(game.PlaceOf(buttons[number]));
        game.WaitSeconds(0.4f);
        var label = string.Join(" ", buttons[number].SelfAndDescendants().OfType<RichLabel>().Select(part => part.Text));
        var popup = game.Window.Stage.Root.GetComponentInChildren<ConfirmPopup>();
        return (popup is { IsActive: true, IsOpen: true } ? popup : null, label);
    }
}
