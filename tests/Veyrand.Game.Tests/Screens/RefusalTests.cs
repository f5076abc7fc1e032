using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.War;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Tests.Screens;

public sealed class RefusalTests
{
    private static readonly (Type Screen, string Button)[] Refused =
    [
        (typeof(CountyDetailsScreen), "TaxButton"),
        (typeof(CountyDetailsScreen), "MonumentsButton"),
        (typeof(CountyArmyScreen), "TemporaryDefenseButton"),
        (typeof(PalaceMainScreen), "PrisonButton"),
        (typeof(PalaceMainScreen), "GardenButton"),
        (typeof(PalaceMainScreen), "PullOutButton"),
        (typeof(LoansScreen), "The Drapers' Guild"),
        (typeof(ExpeditionsListScreen), "Voyage to Egypt"),
        (typeof(HuntStartScreen), "StartButton"),
    ];

    [Fact]
    public void What_a_click_would_refuse_is_told_before_it() => GameDriver.PlayWorld(
        game =>
        {
            game.AllowsRefusals = true;
            EveryScreenTests.FurnishWorld();
            var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
            Assert.True(VeyrandZizedEngine.Instance.IsNpcAtWar(player));
            foreach (var (screen, button) in Refused)
            {
                ClickWhatIsRefused(game, screen, button);
            }

            player.Age = 15;
            ClickWhatIsRefused(game, typeof(TavernScreen), "Gluckshaus");
            game.OpenScreen(HuntMainScreen.GetScreenLink());
            Assert.Equal("waiting", game.Find<Button>("StartNewHuntButton").Look);
            Assert.Equal(TranslationService.Instance.GetString("hunt_start_error_age"), game.Find<RichLabel>("StartHintLabel").Text);
        },
        "long-live-the-king",
        height: 720);

    private static void ClickWhatIsRefused(GameDriver game, Type screen, string button)
    {
        game.OpenScreen(EveryScreenTests.LinkOf(screen), EveryScreenTests.Prepare(screen));
        game.WaitFrames(2);
        var hint = FindButton(game.Find(button)).GetHint();

        game.Click(button);
        game.WaitUntil(() => hint.Contains(game.Get<Toast>().Label.Text, StringComparison.Ordinal));
    }

    private static Button FindButton(Widget widget) => widget as Button ?? FindButton(widget.Parent);
}
