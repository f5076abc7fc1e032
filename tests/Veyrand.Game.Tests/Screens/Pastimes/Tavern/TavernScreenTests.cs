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
        for (var i = 0; i < 6; i++)
        {
            game.WaitUntil(() => game.Find("RollDiceButton").Enabled);
            game.Click("RollDiceButton");
            game.WaitSeconds(1.1f);
        }

        game.SavePicture("tavern-2-dice");
        game.Click("HurryToggle");
        game.WaitUntil(() => game.TryFind("Get up") != null, 300f);
        game.WaitSeconds(0.5f);
        game.SavePicture("tavern-3-dice-end");
        var gold = Player.Gold;
        Assert.True(gold is 80 or > 95, $"{gold}");
        game.Click("Get up");
        game.WaitSeconds(0.5f);
        Assert.Equal(gold, Player.Gold);
        game.Click("The pond");
        game.WaitSeconds(0.5f);
        game.Click("CastButton");
        game.WaitSeconds(1.2f);
        game.SavePicture("tavern-4-pond");
        game.WaitUntil(() => game.Find("CastButton").Enabled);
        game.SavePicture("tavern-5-pond-after");
    });

    [Fact]
    public void A_cook_stays_until_he_is_sent_home() => GameDriver.PlayWorld(game =>
    {
        Engine.GetTavernData().SetNewEvent(EventType.ChefChallenge);
        game.OpenScreen(TavernScreen.GetScreenLink());
        game.WaitSeconds(0.5f);
        game.SavePicture("tavern-cook-1-hub");
        game.Click("Take part");
        game.WaitSeconds(0.6f);
        game.SavePicture("tavern-cook-2-welcome");
        for (var round = 0; round < 5 && Engine.GetTavernData().ChefChallenge != null; round++)
        {
            game.Click("NextButton");
            game.WaitSeconds(0.5f);
            game.SavePicture("tavern-cook-3-meals");
            game.Click("CellButton");
            game.WaitSeconds(1.5f);
            game.SavePicture("tavern-cook-4-fire");
            game.WaitUntil(() => game.TryFind("NextButton") != null, 20f);
            game.WaitSeconds(0.5f);
            game.SavePicture("tavern-cook-5-judges");
            game.Click("NextButton");
            game.WaitSeconds(0.5f);
            game.SavePicture($"tavern-cook-6-ranking-{round}");
            game.Click("NextButton");
            game.WaitSeconds(0.5f);
        }

        Assert.Equal(EventType.None, Engine.GetTavernData().CurrentTavernEvent);
        Assert.NotNull(game.Get<TavernScreen>());
    });

    [Fact]
    public void A_poem_is_made_of_the_chosen_words_and_judged() => GameDriver.PlayWorld(game =>
    {
        Engine.GetTavernData().SetNewEvent(EventType.PoemChallenge);
        game.OpenScreen(TavernScreen.GetScreenLink());
        game.WaitSeconds(0.5f);
        game.Click("Take part");
        game.WaitSeconds(0.6f);
        game.SavePicture("tavern-poem-1-topic");
        game.Click("NextStepButton");
        game.WaitSeconds(0.5f);
        Assert.False(game.Find("NextStepButton").Enabled);
        var words = game.Find<EvenGrid>("CompositionContent").Widgets.Cast<Button>().Take(4).Select(button => button.Text).ToList();
        words.ForEach(word => game.Click(word));
        game.SavePicture("tavern-poem-2-words");
        game.Click("NextStepButton");
        game.WaitSeconds(3f);
        game.SavePicture("tavern-poem-3-recital");
        game.WaitUntil(() => game.TryFind("Hear the others") != null, 20f);
        game.WaitSeconds(0.5f);
        game.SavePicture("tavern-poem-4-verdict");
        game.Click("NextStepButton");
        game.WaitSeconds(0.6f);
        game.SavePicture("tavern-poem-5-ranking");
        Assert.Equal(EventType.None, Engine.GetTavernData().CurrentTavernEvent);
    });

    [Theory]
    [InlineData("back")]
    [InlineData("map")]
    public void Nobody_runs_away_from_a_verdict_to_try_again(string way) => GameDriver.PlayWorld(game =>
    {
        Engine.GetTavernData().SetNewEvent(EventType.PoemChallenge);
        game.OpenScreen(TavernScreen.GetScreenLink());
        game.Click("Take part");
        game.WaitSeconds(0.5f);
        game.Click("NextStepButton");
        game.WaitSeconds(0.5f);
        game.Find<EvenGrid>("CompositionContent").Widgets.Cast<Button>().Take(3).Select(button => button.Text).ToList().ForEach(word => game.Click(word));
        game.Click("NextStepButton");
        game.WaitSeconds(1f);
        if (way == "back")
        {
            game.Press(Microsoft.Xna.Framework.Input.Keys.Escape);
        }
        else
        {
            game.Window.Stage.Root.GetComponentInChildren<ScreenManager>().GoBackToMapScreen();
        }

        game.WaitSeconds(0.5f);
        Assert.Equal(EventType.None, Engine.GetTavernData().CurrentTavernEvent);
        Assert.Null(game.TryFind("Take part"));
    });
}
