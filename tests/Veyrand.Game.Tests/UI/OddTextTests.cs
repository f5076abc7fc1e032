using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;
using Veyrand.Game.Host;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.UI;

public sealed class OddTextTests
{
    [Fact]
    public void Labels_and_fields_show_any_text_and_the_caret_walks_through_it() => GameDriver.Play(
        game =>
        {
            var list = new VerticalStackPanel { Width = 1200, Background = UiResources.Theme.GetSurface("fishing-line") };
            game.Window.Stage.Root.Widgets.Add(list);
            foreach (var text in OddTexts.All)
            {
                list.Widgets.Add(new RichLabel { Text = RichText.Escape(text) });
                list.Widgets.Add(new RichLabel { Text = text, Width = 90, Height = 40, MaxFontSize = 30, Visible = list.Widgets.Count < 4 });
                list.Widgets.Add(new TextField { Text = text });
            }

            game.WaitFrames(2);
            game.SavePicture("odd-texts");
            foreach (var field in list.Widgets.OfType<TextField>().ToList())
            {
                list.Widgets.Remove(field);
                list.Widgets.Insert(0, field);
                game.WaitFrames();
                game.Click(game.PlaceOf(field));
                game.Press(Keys.End);
                Assert.Equal(field.Text.Length, field.CursorPosition);
                PressUntil(() => field.CursorPosition == 0, field.Text.Length, Keys.Left);
                game.Press(Keys.Insert);
                game.Type("😀é");
                game.Press(Keys.Insert);
                Assert.StartsWith("😀é", field.Text, StringComparison.Ordinal);
                PressUntil(() => field.CursorPosition == 0, 2, Keys.Back);
                PressUntil(() => field.Text.Length == 0, field.Text.Length, Keys.Delete);
            }

            void PressUntil(Func<bool> isDone, int most, Keys key)
            {
                for (var i = 0; i < most && !isDone(); i++)
                {
                    game.Press(key);
                }

                Assert.True(isDone());
            }
        },
        SceneNames.Gallery);

    [Theory]
    [InlineData("abcdefghijklmnopqrstuvw", "😀", "abcdefghijklmnopqrstuvw")]
    [InlineData("abcdefghijklmnopqrstuv", "😀", "abcdefghijklmnopqrstuv😀")]
    [InlineData("abcdefghijklmnopqr", "👨‍👩‍👧", "abcdefghijklmnopqr")]
    [InlineData("abcdefghijklmnopqrstuvw", "e\u0301", "abcdefghijklmnopqrstuvw")]
    [InlineData("abcdefghijklmnopqrstuv", "x😀", "abcdefghijklmnopqrstuvx")]
    [InlineData("", "a\u0007b\tc\r\nd", "ab c d")]
    public void A_paste_is_cut_between_two_letters(string before, string pasted, string after) => GameDriver.Play(
        game =>
        {
            var field = game.Find<TextField>("NameField");
            game.Click("NameField");
            game.Type(before);
            Clipboard.SetText(pasted);
            game.Press(Keys.LeftControl, Keys.V);
            Assert.Equal(after, field.Text);
        },
        SceneNames.Gallery);

    [Fact]
    public void Names_read_from_the_right_stand_so_in_any_sentence()
    {
        (string Text, string Drawn)[] lines =
        [
            ("אבג", "גבא"),
            ("(אב) a", "(בא) a"),
            ("a אב גד z", "a דג בא z"),
            ("a אב 1,200 גד z", "a דג 1,200 בא z"),
            ("אב (גד).", ".(דג) בא"),
            ("אב, 20 years", "בא, 20 years"),
            ("אב 20", "20 בא"),
        ];
        Assert.All(lines, line => Assert.Equal(line.Drawn, ReadingOrder.Set(line.Text)));
    }

    [Fact]
    public void A_widget_that_cannot_be_drawn_is_left_out_and_reported_once() => GameDriver.Play(
        game =>
        {
            var row = new HorizontalStackPanel();
            var neighbour = new RichLabel { Text = "Neighbour" };
            Widget[] faulty = [new Faulty { FailsToMeasure = true }, new Faulty()];
            row.Widgets.Add(faulty[0]);
            row.Widgets.Add(neighbour);
            row.Widgets.Add(faulty[1]);
            game.Window.Stage.Root.Widgets.Add(row);
            for (var i = 0; i < 3; i++)
            {
                game.SavePicture("faulty-widget");
                game.WaitFrames();
            }

            Assert.All(faulty, widget => Assert.False(widget.Visible));
            Assert.True(neighbour.IsShown());
            Assert.Equal(2, game.Failures.Count);
            game.Failures.Clear();
        },
        SceneNames.Gallery);

    private sealed class Faulty : Widget
    {
        public bool FailsToMeasure { get; init; }

        public override void InternalRender(RenderContext context) => throw new InvalidOperationException("No picture");

        protected override Point InternalMeasure(Point availableSize) =>
            FailsToMeasure ? throw new InvalidOperationException("No size") : new Point(10, 10);
    }
}
