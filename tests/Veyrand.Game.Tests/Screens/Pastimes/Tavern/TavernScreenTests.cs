using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;
using EventType = Veyrand.Core.Pastimes.TavernData.TavernEventType;

namespace Veyrand.Game.Tests.Screens.Pastimes;

public sealed class TavernScreenTests
{
    private static VeyrandNpc Player => VeyrandCharacterEngine.Instance.GetPlayerNpc(false);

    private static VeyrandTavernEngine Engine => VeyrandTavernEngine.Instance;

    [Fact]
    public void An_evening_at_the_dice_table_costs_the_stake_and_pays_what_is_left() => GameDriver.PlayWorld(game =>
    {
        Player.Gold = 100;
        game.OpenScreen(KingdomScreen.GetScreenLink());
        game.Click("Tavern");
        game.WaitSeconds(0.8f);
        game.SavePicture("tavern-1-quiet");
        game.Click("Gluckshaus");
        game.WaitSeconds(0.6f);
        Assert.Equal(75, Player.Gold);
        var table = RollUntilFinished(game);
        game.SavePicture("tavern-2-dice");

        // Before the winner is shown.
        game.Get<GluckshausScreen>().OnGoBackToMapScreen();
        game.WaitSeconds(0.6f);
        var gold = Player.Gold;
        Assert.Equal(75 + table.Player.Gold, gold);

        game.OpenScreen(TavernScreen.GetScreenLink());
        game.Click("Gluckshaus");
        var coins = LetThemRoll(game).Player.Gold;
        game.WaitSeconds(1f);
        game.SavePicture("tavern-3-dice-end");
        game.Click("ConfirmButton");
        game.WaitSeconds(0.5f);
        Assert.Equal(gold - GluckshausTable.DefaultGold + coins, Player.Gold);
        game.Click("The pond");
        game.WaitSeconds(0.5f);
        game.Click("CastButton");
        game.WaitSeconds(3.5f);
        game.SavePicture("tavern-4-pond");
    });

    [Fact]
    public void A_round_of_cooking_pays_after_its_conclusion_and_is_cooked_again_when_it_was_left() => GameDriver.PlayWorld(game =>
    {
        Engine.GetTavernData().SetNewEvent(EventType.ChefChallenge);
        game.OpenScreen(TavernScreen.GetScreenLink());
        game.WaitSeconds(0.5f);
        game.SavePicture("tavern-cook-1-hub");
        game.Click("Take part");
        game.WaitSeconds(0.6f);
        game.SavePicture("tavern-cook-2-welcome");

        // The final, against one rival.
        var show = Engine.GetTavernData().ChefChallenge;
        (show.CurrentRound, show.ListRemainingParticipants) = (4, show.ListRemainingParticipants[..2]);
        var gold = Player.Gold;
        game.Click("NextButton");
        game.WaitSeconds(0.4f);
        game.SavePicture("tavern-cook-3-meals");
        game.Click("CellButton");
        var grade = show.GetChefRoundGrade(Player.Id);
        game.WaitSeconds(4.5f);
        game.SavePicture("tavern-cook-4-fire");
        game.WaitUntil(() => game.TryFind("NextButton") != null, 20f);
        game.WaitSeconds(0.4f);
        game.SavePicture("tavern-cook-5-judges");
        Assert.Equal($"{grade} / 10", game.Find<RichLabel>("GradeLabel").Text);
        game.Click("NextButton");
        game.WaitSeconds(0.4f);
        game.SavePicture("tavern-cook-6-ranking");
        game.Click("NextButton");
        game.WaitSeconds(0.4f);
        game.SavePicture("tavern-cook-7-conclusion");
        Assert.Equal((true, gold), (show.IsFinished(), Player.Gold));
        game.Click("NextButton");
        game.WaitSeconds(0.4f);
        Assert.Equal(
            show.WinnerId == Player.Id ? Engine.GetChefChallengeGoldReward(Player) : Engine.GetChefChallengeGoldLossSecondReward(Player), Player.Gold - gold);

        Assert.Equal(EventType.None, Engine.GetTavernData().CurrentTavernEvent);
        Assert.NotNull(game.Get<TavernScreen>());
        game.BackToMap();

        // A lost round that was left is cooked again.
        Engine.GetTavernData().SetNewEvent(EventType.ChefChallenge);
        game.OpenScreen(TavernScreen.GetScreenLink());
        game.Click("Take part");
        game.WaitSeconds(0.6f);
        game.Click("NextButton");
        game.WaitSeconds(0.4f);
        game.Click("CellButton");
        Engine.GetTavernData().ChefChallenge.mapChefIdAndGrade[Player.Id] = 0;
        game.WaitSeconds(6f);
        game.Press(Keys.Escape);
        Assert.NotNull(game.Get<TavernScreen>());
        show = Engine.GetTavernData().ChefChallenge;
        Assert.Equal((0, 10, EventType.ChefChallenge), (show.CurrentRound, show.ListRemainingParticipants.Count, Engine.GetTavernData().CurrentTavernEvent));
    });

    /// <summary>A whole game for three clicks: on, off to look at the table, and on again.</summary>
    private static GluckshausTable LetThemRoll(GameDriver game)
    {
        var table = game.Get<GluckshausScreen>().Table;
        game.Click("RollOnButton");
        game.WaitSeconds(2.5f);
        game.SavePicture("tavern-2-dice-rolling-on");
        game.Click("RollOnButton");
        game.WaitUntil(() => game.Find("RollDiceButton").Enabled);
        Assert.False(table.HasWinner);
        Assert.NotEqual(2 * GluckshausTable.DefaultGold, table.Player.Gold + table.Opponent.Gold);
        table.Opponent.AddGold(6 - table.Opponent.Gold);
        game.Click("RollOnButton");
        game.WaitUntil(() => table.HasWinner, 120f);
        return table;
    }

    /// <summary>The opponent is kept one coin above the end, to keep the evening short.</summary>
    private static GluckshausTable RollUntilFinished(GameDriver game)
    {
        var table = game.Get<GluckshausScreen>().Table;
        game.WaitUntil(() => game.Find("RollDiceButton").Enabled);
        table.Opponent.AddGold(6 - table.Opponent.Gold);
        while (!table.HasWinner)
        {
            game.Click("RollDiceButton");
            game.WaitUntil(() => table.HasWinner || game.Find("RollDiceButton").Enabled);
            table.Opponent.AddGold(Math.Min(0, 6 - table.Opponent.Gold));
        }

        return table;
    }
}
