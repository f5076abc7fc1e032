using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.War;
using Veyrand.Game.Tests.Support;
using Xunit;

namespace Veyrand.Game.Tests.Screens.War;

public sealed class TreatyTests
{
    [Fact]
    public void A_treaty_counts_once_the_wax_is_cold() => GameDriver.PlayWorld(game =>
    {
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var other = VeyrandGameEngine.Instance.World.ListKingdoms.First(kingdom => kingdom.Name == "Soissons");
        var gold = player.Gold;

        DrawUp();
        game.WaitSeconds(1);
        game.Get<DiplomacyCreateTreatyScreen>().OnBackPressed();
        game.WaitSeconds(4);
        Assert.Empty(VeyrandDiplomazuRevoru.Instance.GetListTreatiesForKingdoms(player.CurrentKingdomId, other.Id));
        Assert.Equal(gold, player.Gold);

        DrawUp();
        game.WaitSeconds(4);
        Assert.Single(VeyrandDiplomazuRevoru.Instance.GetListTreatiesForKingdoms(player.CurrentKingdomId, other.Id));
        Assert.Equal(gold - 600, player.Gold);

        void DrawUp()
        {
            game.OpenScreen(DiplomacyCreateTreatyScreen.GetScreenLink(), DiplomacyCreateTreatyScreen.GenerateArgs(other));
            game.Get<DiplomacyCreateTreatyScreen>().OnAddPlayerClauseClick();
            game.WaitSeconds(0.5f);
            game.Click("Gold at once");
            game.WaitSeconds(0.5f);
            game.Click("NumberField");
            game.Type("600");
            game.Click("Proceed");
            game.WaitSeconds(0.5f);
            game.Click("ValidateTreatyButton");
        }
    });
}
