using Veyrand.Core.Characters;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Realm;

public sealed class BlazonEditorTests
{
    [Fact]
    public void A_kingdom_takes_the_colour_and_the_name_that_the_player_chooses() => GameDriver.PlayWorld(game =>
    {
        var kingdom = VeyrandGameEngine.Instance.World.GetKingdomById(VeyrandCharacterEngine.Instance.GetPlayerNpc(false).CurrentKingdomId);
        game.OpenScreen(KingdomBlazonEditorScreen.GetScreenLink());
        game.Click("Outline");
        game.WaitSeconds(0.4f);
        game.Click("ColorPicker");
        game.Click("Proceed");
        game.WaitSeconds(0.4f);
        var outline = ColorUtils.ParseColor(kingdom.ForegroundBorderColor);
        Assert.True(outline is { A: 1f, R: > 0.3f }, kingdom.ForegroundBorderColor);

        game.Click("Rename the kingdom");
        game.WaitSeconds(0.4f);
        game.Type("N");
        game.Click("Proceed");
        Assert.Equal("Francia", kingdom.Name);
        game.Type("eustria");
        game.Click("Proceed");
        Assert.Equal("Neustria", kingdom.Name);
        Assert.Equal("Neustria", GamePlatform.Map.GetCountry(kingdom.OriginalCountryName).CustomLabel);
    });
}
