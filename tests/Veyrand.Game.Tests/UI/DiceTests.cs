using Veyrand.Game.Host;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.UI;

public sealed class DiceTests
{
    [Fact]
    public void A_die_tumbles_and_rests_on_its_number_once() => GameDriver.Play(
        game =>
        {
            var die = Layouts.Create<Dice2DActor>(game.Window.Stage.Root);
            var results = new List<int>();
            die.OnRoll += results.Add;
            die.RollDie(4);
            game.WaitSeconds(0.3f);
            Assert.Empty(results);
            game.WaitSeconds(1.5f);
            Assert.Equal([4], results);
            Assert.Equal("dice-4", die.DiceImage.Sprite);

            die.RollDie();
            die.FinishRolling();
            Assert.InRange(results[^1], 1, 6);
            Assert.Equal("dice-" + results[^1], die.DiceImage.Sprite);
        },
        SceneNames.Gallery);
}
