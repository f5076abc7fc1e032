/*
 * Plays the gallery scene with simulated mouse, wheel and keys, and checks popups, a long list and
 * a text field by what they then show. Each test finds its widgets by name, acts, lets some time
 * or frames pass where the screen has to follow, and reads the result from a label, the list's
 * cells or the field. Pictures are saved along the way but not compared.
 */
using Microsoft.Xna.Framework.Input;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Gallery;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.UI;

public sealed class WidgetTests
{
    [Fact]
    public void A_question_is_answered_by_its_button_by_escape_and_by_its_end() => GameDriver.Play(
        game =>
        {
            game.Click("ConfirmButton");
            game.WaitSeconds(0.4f);
            game.SavePicture("question");
            game.Click("Proceed");
            Assert.Equal("War it is", game.Find<RichLabel>("AnswerLabel").Text);

            game.Click("OptionsButton");
            game.WaitSeconds(0.4f);
            game.SavePicture("options");
            // Escape chooses none of the options, which is reported as index -1.
            game.Press(Keys.Escape);
            Assert.Equal("Option -1", game.Find<RichLabel>("AnswerLabel").Text);

            game.Click("ConfirmButton");
            // Destroying the popup without a click must still deliver an answer, here the refusal.
            // Otherwise the label would keep "Option -1" from the step before.
            game.Get<ConfirmPopup>().Destroy();
            game.WaitFrames(2);
            Assert.Equal("Peace, for now", game.Find<RichLabel>("AnswerLabel").Text);
        },
        SceneNames.Gallery);

    [Fact]
    public void A_long_list_makes_few_rows_and_keeps_its_place() => GameDriver.Play(
        game =>
        {
            game.Click("Lists");
            game.WaitSeconds(0.4f);
            game.SavePicture("list");
            var list = game.Find<ListView>("People");
            // The pointer has to rest on the list before the wheel turns.
            game.MoveTo("People");
            game.Wheel(-20);
            // The cell count must stay small however long the list is, and the first person's
            // absence shows that the list did scroll.
            Assert.InRange(list.ShownCells.Count(), 5, 25);
            Assert.DoesNotContain(list.ShownCells.OfType<PersonCell>(), cell => cell.NameLabel.Text == "Aldric the 1th");

            var bar = list.SelfAndDescendants().OfType<ScrollBar>().Single();
            game.Drag(game.PlaceOf(bar), game.PlaceOf(bar) + new Microsoft.Xna.Framework.Point(0, 500));
            game.WaitFrames(2);
            game.SavePicture("list-end");
            // The last person may carry either of two names, so both are accepted.
            Assert.Contains(
                list.ShownCells.OfType<PersonCell>(), cell => cell.NameLabel.Text == "Emeric the 500th" || cell.NameLabel.Text == "Dagmar the 500th");
        },
        SceneNames.Gallery);

    [Fact]
    public void Texts_are_typed_selected_and_pasted_with_accents() => GameDriver.Play(
        game =>
        {
            game.Click("NameField");
            game.Type("Élodie");
            // Select all and cut must empty the field and fill the clipboard. Two pastes then give
            // the name twice, which fails if the second replaces the first.
            game.Press(Keys.LeftControl, Keys.A);
            game.Press(Keys.LeftControl, Keys.X);
            var field = game.Find<TextField>("NameField");
            Assert.Equal("", field.Text);
            game.Press(Keys.LeftControl, Keys.V);
            game.Press(Keys.LeftControl, Keys.V);
            Assert.Equal("ÉlodieÉlodie", field.Text);
            game.SavePicture("typed");
        },
        SceneNames.Gallery);
}
