using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Realm;

public sealed class ProvincePanelTests
{
    [Fact]
    public void The_panel_folds_away_opens_for_the_next_province_and_bears_odd_ones() => GameDriver.PlayWorld(
        game =>
        {
            var world = VeyrandGameEngine.Instance.World;
            var screens = game.Window.Stage.Root.GetComponentInChildren<ScreenManager>();
            var lord = game.PlaceOf(game.Find("LordButton"));
            game.Click("OpenCloseArrow");
            game.WaitSeconds(0.5f);
            game.MoveTo(lord);
            game.SavePicture("province-folded");
            Assert.Null(game.Window.Pointer.WidgetUnderPointer);
            Assert.NotNull(game.TryFind("ProvinceName"));

            var waste = world.GetAllProvinces()[^1];
            waste.ListCounties.Clear();
            world.GetKingdomById(waste.AttachedKingdomId).CurrentEra = 1;
            screens.ShowOnMap(ProvinceDetailsScreen.GetScreenLink(), new ProvinceDetailsArgs(waste.MapProvinceId));
            game.WaitSeconds(0.5f);
            Assert.Equal("0", game.Find<Figure>("Economy").Text);
            game.Click("EraIcon");
            game.WaitSeconds(0.3f);
            Assert.Equal("Age of kingdoms", game.Get<Toast>().Label.Text);

            screens.ShowOnMap(ProvinceDetailsScreen.GetScreenLink(), new ProvinceDetailsArgs(int.MaxValue));
            game.WaitSeconds(0.3f);
            Assert.Null(screens.CurrentScreen);
        },
        "long-live-the-king");
}
