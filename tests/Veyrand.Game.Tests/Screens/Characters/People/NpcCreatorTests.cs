using Veyrand.Core.Characters;
using Veyrand.Core.Simulation;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Characters;

public sealed class NpcCreatorTests
{
    [Fact]
    public void The_answers_make_a_countess_and_leave_the_king_as_he_was() => GameDriver.PlayWorld(
        game =>
        {
            var king = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
            var (face, gender) = (king.Avatar, king.Gender);
            game.Type("A");
            var option = game.Find("IsFemaleToggle").SelfAndDescendants().OfType<RichLabel>().Single();
            Assert.True(option.ActualBounds.Height < option.ActualFontSize * 2, "There is room for this on one line");
            game.Click("I am a woman");
            Answer("Go on");
            game.Click("NpcNameField");
            game.Type("ëlis");
            Answer("Go on");
            Answer("Peace");
            Answer("father's shop");
            Answer("apple trees");
            Answer("Another land");
            Answer("Saxony");
            Answer("Go on");
            Answer("What heaven gave me");
            Answer("Ride there");

            var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
            Assert.Equal(("Aëlis", true), (player.FirstName, player.IsFemale()));
            Assert.Equal("Saxony", VeyrandGameEngine.Instance.World.GetKingdomById(player.CurrentKingdomId).Name);
            Assert.Equal(VeyrandNpcJob.JobType.Count, player.GetHighestRulingJob().Type);
            Assert.False(king.IsPlayer);
            Assert.Equal((face, gender), (king.Avatar, king.Gender));

            void Answer(string answer)
            {
                game.Click(answer);
                game.WaitSeconds(1.2f);
            }
        },
        "write-your-own-legend");
}
