using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.War;
using Veyrand.Game.Tests.Support;
using Xunit;
using Army = Veyrand.Game.Screens.War.WarBattleScreen.WarBattleArmy;
using Wing = Veyrand.Game.Screens.War.WarBattleScreen.BattlefieldWing;

namespace Veyrand.Game.Tests.Screens.War;

public sealed class BattleTests
{
    [Fact]
    public void No_troops_appear_or_vanish_while_they_are_moved()
    {
        var dice = new Random(7);
        var army = new Army();
        for (var i = 0; i < 200; i++)
        {
            army.ChangeTroopsAtWing((Wing)dice.Next(3), dice.Next(2) == 0 ? 1 : -1);
            var wings = Enum.GetValues<Wing>().Select(army.GetTroopsAtWing).ToList();
            Assert.Equal(10, wings.Sum() + army.TroopsInReserve);
            Assert.DoesNotContain(0, wings);
        }
    }

    [Fact]
    public void What_falls_on_the_field_is_missing_in_the_war() => GameDriver.PlayWorld(game =>
    {
        var war = StartWar();
        var battle = war.ListBattleHistory[^1];
        var (offense, defense) = (battle.OffenseEndTroops, battle.DefenseEndTroops);
        game.OpenScreen(WarBattleScreen.GetScreenLink(), new WarDetailsArgs(war.Id));
        var screen = game.Get<WarBattleScreen>();
        for (var i = 0; i < 7; i++)
        {
            screen.ListPlayerWingCells[1].PlusButton.Click();
        }

        screen.OnStartBattleRoundClick();
        screen.OnStartBattleRoundClick();
        game.WaitSeconds(6);
        game.SavePicture("battle-result");

        Assert.Equal(GetNumber(screen.PlayerReservesLabel.Text), offense - battle.OffenseEndTroops);
        Assert.Equal(GetNumber(screen.AiReservesLabel.Text), defense - battle.DefenseEndTroops);
    });

    [Fact]
    public void A_duel_has_one_winner_however_fast_somebody_clicks() => GameDriver.PlayWorld(game =>
    {
        var war = StartWar();
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var opponent = VeyrandCharacterEngine.Instance.GetNpcById(war.OriginTargetId);
        game.OpenScreen(WarDuelScreen.GetScreenLink(), new WarDuelArg(war.Id, opponent.Id));
        game.WaitSeconds(3.2f);
        game.Click("Go on");
        game.WaitSeconds(0.2f);
        for (var i = 0; i < 40 && !game.Get<WarDuelScreen>().CloseButton.Visible; i++)
        {
            game.Click(game.TryFind("Strike") == null ? "Disarm" : "Strike");
        }

        game.Click("CloseButton");
        game.WaitSeconds(0.5f);
        Assert.Equal(1, player.StatsWarDuelsWon + player.StatsWarDuelsLost);
        Assert.Equal(1, opponent.StatsWarDuelsWon + opponent.StatsWarDuelsLost);
        Assert.NotEqual(player.StatsWarDuelsWon, opponent.StatsWarDuelsWon);
    });

    private static VeyrandWar StartWar()
    {
        var engine = VeyrandZizedEngine.Instance;
        var characters = VeyrandCharacterEngine.Instance;
        var player = characters.GetPlayerNpc(false);
        var soissons = VeyrandGameEngine.Instance.World.ListKingdoms.First(kingdom => kingdom.Name == "Soissons");
        var duke = characters.GetListDukesInKingdom(soissons.Id, false)[0];
        var title = engine.CreateCasusBelliToStartWar(player, duke, VeyrandWar.WarType.Conquest);
        var war = engine.StartWarBetweenNpcs(player, duke, title, player.GetCasusBelliByJob(title), null, VeyrandWar.WarType.Conquest);
        war.RemainingTravelDays = 0;
        engine.PlayBattleForWar(war, player);
        return war;
    }

    private static int GetNumber(string text) => int.Parse(string.Concat(text.Where(char.IsDigit)), CultureInfo.InvariantCulture);
}
