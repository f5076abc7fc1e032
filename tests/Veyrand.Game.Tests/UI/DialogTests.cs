/*
 * Drives the gallery scene through clicks, keys and timed waits, then checks the labels, widgets
 * and pixels that result. Play opens the scene, chooses a tab and hands the driver to the test
 * body; Open brings up a dialog and Read fetches the answer that the gallery writes into a label.
 * Within one body the steps build on each other, since the label keeps the last answer and a
 * dialog must be finished before the next is opened.
 */
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using SkiaSharp;
using Veyrand.Game.Host;
using Veyrand.Game.Screens.Gallery;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.UI;

/// <summary>Each dialog and small view alone, with the gallery's made-up data, in the smallest window.</summary>
public sealed class DialogTests
{
    [Fact]
    public void Numbers_and_colours_are_only_taken_when_they_are_valid() => Play("Controls", game =>
    {
        game.SavePicture("gallery-controls");
        Open(game, "NumberButton", "number");
        // 9999 is brought down to 500 and the dialog stays open, for the next keys go into the
        // same field. Ctrl+A marks the 500 so that 20 takes its place instead of being added to
        // it.
        game.Type("9999");
        game.Press(Keys.Enter);
        Assert.Equal("500", game.Find<TextField>("NumberField").Text);
        game.Press(Keys.LeftControl, Keys.A);
        game.Type("20");
        game.Press(Keys.Enter);
        Assert.Equal("Number 20", Read(game, "AnswerLabel"));
        Assert.False(game.Window.Keys.IsTyping);

        Open(game, "ColorButton", "colour");
        // The label is checked before a code is typed, so each pass proves that the code before it
        // was refused: no hash, too short, not hexadecimal. The last code is valid and is checked
        // after the loop.
        foreach (var code in new[] { "ff8800", "#FF88", "#GG8800", "#ff8800" })
        {
            Assert.Equal("Number 20", Read(game, "AnswerLabel"));
            game.Click("HexCodeField");
            game.Press(Keys.LeftControl, Keys.A);
            game.Type(code);
            game.Press(Keys.Enter);
        }

        Assert.Equal("Colour FF8800FF", Read(game, "AnswerLabel"));
        Open(game, "ColorButton");
        var field = game.PlaceOf(game.Find("ColorPicker"));
        game.Drag(field, field + new Point(60, -30));
        Assert.NotEqual("#8A2530", game.Find<TextField>("HexCodeField").Text);
        game.Click("ClearButton");
        Assert.Equal("Colour 00000000", Read(game, "AnswerLabel"));
        Open(game, "ColorButton");
        game.Press(Keys.Escape);
        // Clearing answers a colour of zeros, while Escape answers none; the two must stay
        // distinguishable.
        Assert.Equal("Colour none", Read(game, "AnswerLabel"));
    });

    [Fact]
    public void Rows_that_make_room_for_others_do_not_live_on() => Play("Controls", game =>
    {
        var screen = game.Get<WidgetsScreen>();
        var picker = GenericStringPickerPopup.InstantiateNewPopup(screen, null, false);
        // A leftover row that Show has to replace. It must be out of Content at once, leaving the
        // two new rows, but its destruction is looked for after WaitFrames.
        var old = screen.InstantiateTemplate<AvatarView>(null, picker.Content);
        picker.Show("Choose", ["One", "Two"], -1);
        Assert.Equal(2, picker.Content.Widgets.Count);
        game.WaitFrames();
        Assert.True(old.IsDestroyed);
    });

    [Fact]
    public void A_dialog_takes_the_keyboard_from_the_field_below_it() => Play("Controls", game =>
    {
        game.Click("NameField");
        game.Type("Ada");
        var answer = game.Get<WidgetsScreen>().DisplayConfirmPopup("A messenger", "He won't wait.");
        game.WaitSeconds(0.3f);
        // Were the field still listening, it would now read "Adalbert"; the keys must not answer
        // the question either.
        game.Type("lbert");
        Assert.Equal("Ada", game.Find<TextField>("NameField").Text);
        Assert.False(answer.IsCompleted);
    });

    [Fact]
    public void A_long_question_keeps_its_button_in_the_window() => Play("Controls", game =>
    {
        var text = string.Join("<br/>", Enumerable.Range(1, 40).Select(number => $"Article {number} of the treaty binds both crowns for ever."));
        foreach (var picture in new[] { null, new Veyrand.Core.Platform.Sprite("events/court") })
        {
            var answer = game.Get<WidgetsScreen>().DisplayConfirmPopup("Do you accept what the ambassadors have agreed upon?", text, false, picture);
            game.WaitSeconds(0.4f);
            game.SavePicture(picture == null ? "gallery-long-question" : "gallery-long-offer");
            var button = game.PlaceOf(game.Get<ConfirmPopup>().ConfirmButton);
            // The window is 720 high, so 690 keeps the button's place at least 30 pixels above the
            // lower edge, with forty lines of text and with a picture besides.
            Assert.InRange(button.Y, 0, 690);
            game.Click(button);
            Assert.True(answer is { IsCompleted: true, Result: true });
        }
    });

    [Fact]
    public void Each_picker_answers_what_was_chosen() => Play("Dialogs", game =>
    {
        Open(game, "Offer", "offer");
        game.Click("Ask the cook");
        Assert.Equal("Reply: False", Read(game));

        Open(game, "Verdict", "verdict");
        game.Click("Ransom him");
        Assert.Equal("Reply: 1", Read(game));

        Open(game, "Emblem", "emblem");
        var cells = game.Get<GenericSpritePicker>().Content.Widgets;
        // Assert.Single returns the one cell with a visible checkmark, so this proves both that no
        // second cell is marked and that the marked one is the third.
        Assert.Equal(cells[2], Assert.Single(cells, cell => ObjectTreeUtils.FindDeepChild(cell, "Checkmark").Visible));
        game.Click(game.PlaceOf(cells[^1]));
        // The reply is a zero-based index: the last of the cells answers with their count less
        // one.
        Assert.Equal($"Reply: {cells.Count - 1}", Read(game));

        Open(game, "Name", "name");
        // The spaces at both ends, the angle brackets, the slash and the exclamation mark are
        // dropped, and the letters stay, even the b of the tag.
        game.Type(" <b>Jean/Paul! ");
        game.Press(Keys.Enter);
        Assert.Equal("Reply: bJeanPaul", Read(game));

        Open(game, "Portrait", "portrait");
        // ToList gathers the places of the tabs before the first click, so nothing a click changes
        // can disturb the walk through the tree. The last tab is left open, and the first portrait
        // shown there is chosen.
        game.Get<NpcAvatarPicker>().TabSelectorsView.SelfAndDescendants()
            .OfType<Button>()
            .Skip(1)
            .Select(game.PlaceOf)
            .ToList()
            .ForEach(place => game.Click(place));
        game.Click(game.PlaceOf(game.Get<NpcAvatarPicker>().Content.ShownCells.First().Widget));
        Assert.StartsWith("Reply: portrait_male_", Read(game));
    });

    [Fact]
    public void Toasts_come_one_at_a_time_and_go_by_a_click_or_by_themselves() => Play("Dialogs", game =>
    {
        Open(game, "Toasts", "toast");
        var hidden = 0;
        game.Get<Toast>().ToastHiddenEvent += () => hidden++;
        Assert.Null(game.TryFind("A second message"));
        game.Click("The harvest");
        game.WaitSeconds(0.6f);
        Assert.Equal(1, hidden);
        game.SavePicture("gallery-long-toast");
        // Counted from the click, the second toast must still stand after about 2.9 seconds and be
        // gone after about 3.7.
        game.WaitSeconds(2.3f);
        game.Find("A second message");
        game.WaitSeconds(0.8f);
        Assert.Null(game.TryFind("A second message"));

        Open(game, "Feat", "feat");
        game.Find("Master mason");
    });

    [Fact]
    public void A_test_of_timing_is_won_only_in_its_last_quarter() => Play("Dialogs", game =>
    {
        // The waits fall before, within and after the winning stretch, which must therefore begin
        // between 1.2 and 1.6 seconds and end before 2.1.
        foreach (var (seconds, reply) in new[] { (1.2f, "Reply: False"), (1.6f, "Reply: True"), (2.1f, "Reply: False") })
        {
            game.Click("Move");
            game.WaitSeconds(seconds);
            game.SavePicture($"gallery-moving-{(int)(seconds * 10)}");
            game.Click("QteTimer");
            Assert.Equal(reply, Read(game));
        }
    });

    [Fact]
    public void A_long_press_counts_once_and_is_no_click() => Play("Dialogs", game =>
    {
        var (clicks, presses) = (0, 0);
        var button = game.Get<DialogsGallery>().Widget.SelfAndDescendants().OfType<Button>().First(button => button.Text == "Move");
        button.Clicked += () => clicks++;
        button.AddComponent<LongClickButton>().OnLongClick += () => presses++;
        game.MoveTo("Move");
        // The counts add up over both presses: 1.4 seconds is still a click, while 3.2 seconds
        // adds one long press and leaves the clicks at one.
        game.Hold(PointerButton.Left, 1.4f);
        Assert.Equal((1, 0), (clicks, presses));
        game.Hold(PointerButton.Left, 3.2f);
        Assert.Equal((1, 1), (clicks, presses));
    });

    [Fact]
    public void A_gradient_swings_there_and_back_and_stops_with_its_place() => Play("Dialogs", game =>
    {
        var sheen = game.Find<AnimatedUiGradient>("Sheen");
        var middle = game.PlaceOf(sheen);
        // Compares the green of two pixels, 200 to either side of the middle; a negative result
        // means that the right is the greener.
        int GreenAtLeftOverRight()
        {
            using var seen = SKBitmap.Decode(game.SavePicture("gallery-gradient"));
            return seen.GetPixel(middle.X - 200, middle.Y).Green - seen.GetPixel(middle.X + 200, middle.Y).Green;
        }

        game.WaitUntil(() => sheen.Angle > 179f);
        Assert.InRange(GreenAtLeftOverRight(), -140, -100);
        // Two seconds on, the sign must have turned, which shows the gradient swung back.
        game.WaitSeconds(2f);
        Assert.InRange(GreenAtLeftOverRight(), 100, 140);

        game.Get<DialogsGallery>().Destroy();
        game.WaitFrames();
        // The angle is noted after the destruction has had its frames; from then on it may not
        // change at all.
        var last = sheen.Angle;
        game.WaitSeconds(0.5f);
        Assert.Equal(last, sheen.Angle);
    });

    [Fact]
    public void Portraits_and_arms_are_drawn_and_a_bar_keeps_to_its_bounds() => Play("People", game =>
    {
        game.SavePicture("gallery-people");
        var page = game.Get<PeopleGallery>();
        Assert.All(page.Avatars, view => Assert.True(UiResources.Art.Has(view.AvatarImage.Sprite)));
        Assert.All([.. page.KingdomBlazons, .. page.DynastyBlazons], view => Assert.True(UiResources.Art.Has(view.BlazonIcon.Sprite)));
        // No assertion follows: it is enough that an unreadable colour, nulls and numbers out of
        // range are taken and drawn without an exception.
        page.KingdomBlazons[0].SetColors("no colour", null, null, 9999, -1);
        game.SavePicture("gallery-strange-arms");

        game.Click("Texts");
        game.WaitSeconds(0.3f);
        game.SavePicture("gallery-texts");

        var bar = game.Get<WidgetsScreen>().Health;
        // A lower bound under zero counts as zero, so 0 of -10 to 10 is empty, not half full. 25
        // of 20 fills the bar but keeps its number in the label. The last case gives (2.5 - 1.5) /
        // 2 = 0.5, and its label rounds halves to the even number: 2 and 4.
        foreach (var (value, least, most, part, label) in new[]
        {
            (0f, -10f, 10f, 0f, "0 / 10"), (25f, 10f, 20f, 1f, "25 / 20"), (2.5f, 1.5f, 3.5f, 0.5f, "2 / 4"),
        })
        {
            bar.UpdateBar(value, least, most, false);
            Assert.Equal((part, label), (bar.CurrentPercent, bar.Label.Text));
        }
    });

    private static void Play(string tab, Action<GameDriver> test) => GameDriver.Play(
        game =>
        {
            game.Click(tab);
            game.WaitSeconds(0.3f);
            test(game);
        },
        SceneNames.Gallery,
        height: 720);

    private static void Open(GameDriver game, string button, string picture = null)
    {
        game.Click(button);
        game.WaitSeconds(0.4f);
        if (picture != null)
        {
            game.SavePicture("gallery-" + picture);
        }
    }

    /// <summary>
    /// Waits first, so that an answer given by the last click has time to reach the label.
    /// </summary>
    private static string Read(GameDriver game, string label = "ReplyLabel")
    {
        game.WaitSeconds(0.3f);
        return game.Find<RichLabel>(label).Text;
    }
}
