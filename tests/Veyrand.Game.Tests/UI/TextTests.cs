/*
 * Checks how marked-up text becomes runs, pieces on lines and finally pixels. The first test
 * parses markup without the game. The others run inside GameDriver.Play on the gallery scene,
 * where they lay out runs with the theme's body font, or add widgets to the stage root and then
 * measure, click or photograph them. Expected widths and heights come from a second layout of the
 * same or a shorter text, so they hold whatever the font measures.
 */
using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;
using SkiaSharp;
using Veyrand.Game.Host;
using Veyrand.Game.Tests.Support;
using Veyrand.Game.UI;
using Xunit;

namespace Veyrand.Game.Tests.UI;

public sealed class TextTests
{
    [Fact]
    public void Markup_nests_and_names_from_outside_stay_plain()
    {
        // The escaped name must come through as literal characters: its bold tag may not make the
        // run bold, nor its sprite tag a picture. The unknown tag and the bare "<" in the line
        // below stay text as well.
        var name = RichText.Escape("<b>Bob</b> & <sprite name=\"gold\">");
        var runs = RichText.Parse($"<color=#FF0000>Lord <link=npc/7><size=200%>{name}</size></link></color> <unknown> 3 < 4");

        Assert.Equal("Lord <b>Bob</b> & <sprite name=\"gold\"> <unknown> 3 < 4", string.Concat(runs.Select(run => run.Text)));
        var link = Assert.Single(runs, run => run.Link == "npc/7");
        // The link run takes its colour from the tag around it, and 200% becomes a scale of 2.
        Assert.Equal(("#FF0000", 2f, false, null as string), (link.Color, link.Scale, link.IsBold, link.Sprite));
        Assert.Null(runs[^1].Color);
    }

    [Fact]
    public void An_amount_moves_to_the_next_line_with_its_coin_and_leaves_no_room_behind() => GameDriver.Play(
        game =>
        {
            const string Offer = "He offers 130 <sprite name=\"gold\">";
            // The inner layout has no limit and yields the natural width. Two pixels less is just
            // too narrow for the coin, which must then take the amount along to the next line.
            var wrapped = LayOut(Offer, LayOut(Offer, int.MaxValue).Size.X - 2);

            Assert.Equal(0f, wrapped.Pieces.Find(piece => piece.Text == "130").Position.X);
            // The first line must be as wide as "He offers" alone, so the space at the break may
            // not count.
            Assert.Equal(LayOut("He offers", int.MaxValue).Pieces[0].LineWidth, wrapped.Pieces[0].LineWidth, 0.01f);

            static TextLayout LayOut(string text, int width) => TextLayout.Create(RichText.Parse(text), UiResources.Theme.GetText("body"), 30f, width);
        },
        SceneNames.Gallery);

    [Fact]
    public void No_line_begins_with_a_mark() => GameDriver.Play(
        game =>
        {
            // At a width of 1 nothing fits, so the text breaks wherever a break is allowed. What
            // still shares a piece, such as "demande :", may not be parted.
            const string Question = "Il demande : « Qui ? »";
            var wrapped = TextLayout.Create(RichText.Parse(Question), UiResources.Theme.GetText("body"), 30f, 1);

            Assert.Equal(["Il", "demande :", "« Qui ? »"], wrapped.Pieces.ConvertAll(piece => piece.Text));
        },
        SceneNames.Gallery);

    [Fact]
    public void Words_stand_evenly_apart_on_a_line_that_begins_between_two_pixels() => GameDriver.Play(
        game =>
        {
            var root = game.Window.Stage.Root;
            root.Widgets.Add(new CanvasGroup { Background = UiResources.Theme.GetSurface("fishing-line") });
            // Nine words leave eight gaps. Each word begins and ends with H, so the same letter
            // shapes border each gap.
            root.Widgets.Add(new RichLabel { Left = 1, Text = "H HiH HlH HoH HaH HeH HrH HnH H" });
            game.WaitFrames();
            using var picture = SKBitmap.Decode(game.SavePicture("word-gaps"));
            // A column holds ink if one of its top 24 pixels is dark, so the backdrop there must
            // stay at 200 red or above.
            var ink = Enumerable.Range(0, 500).Where(x => Enumerable.Range(0, 24).Any(y => picture.GetPixel(x, y).Red < 200)).ToList();
            // Neighbouring ink columns 10 and 16 have 16 - 10 - 1 = 5 empty ones between them.
            // Gaps of up to two columns are taken for those between letters and dropped.
            var gaps = ink.Zip(ink.Skip(1), (left, right) => right - left - 1).Where(gap => gap > 2).ToList();
            Assert.Equal(Enumerable.Repeat(gaps[0], 8), gaps);
        },
        SceneNames.Gallery);

    [Fact]
    public void A_label_finds_its_size_and_its_links() => GameDriver.Play(
        game =>
        {
            var label = new RichLabel { Width = 400, Height = 200, MinFontSize = 20, MaxFontSize = 60, Text = "Short" };
            game.Window.Stage.Root.Widgets.Add(label);
            Assert.Equal(60, label.ActualFontSize);
            Assert.False(label.IsOverflowing);

            // Too long for size 60 but not for the minimum, so the label has to settle on a size
            // between. The link's place is asked for afterwards, when it belongs to that smaller
            // text.
            label.Text = string.Concat(Enumerable.Repeat("many words ", 9)) + "and <link=npc/3>one link</link>";
            Assert.InRange(label.ActualFontSize, 20, 45);
            Assert.False(label.IsOverflowing);
            var clicked = "";
            label.LinkClicked += link => clicked = link;
            game.Click(label.GetLinkPlace("npc/3").Center);
            Assert.Equal("npc/3", clicked);

            // Ten times as many words do not fit even at 20: the size stops at the minimum and the
            // label reports the overflow.
            label.Text = string.Concat(Enumerable.Repeat("many words ", 90));
            Assert.Equal(20, label.ActualFontSize);
            Assert.True(label.IsOverflowing);
        },
        SceneNames.Gallery);

    [Fact]
    public void A_row_has_room_for_the_lines_that_its_text_needs_beside_a_neighbour() => GameDriver.Play(
        game =>
        {
            var label = new RichLabel { Text = "Nine words that would fit on one line alone" };
            var alone = label.Measure(new Point(10_000, 10_000));
            // Beside the picture the label gets about alone.X + 20 - 100, which is 80 less than
            // its single line needs, so it wraps to two. A row that measured the label at its full
            // width would come out one line high.
            var row = new HorizontalStackPanel { Width = alone.X + 20, VerticalAlignment = VerticalAlignment.Top };
            StackPanel.SetProportionType(label, ProportionType.Fill);
            row.Widgets.Add(label);
            row.Widgets.Add(new Picture { Width = 100, Height = 10 });
            game.Window.Stage.Root.Widgets.Add(row);
            game.WaitFrames(3);
            Assert.InRange(row.ActualBounds.Height, (2 * alone.Y) - 2, 2 * alone.Y);
        },
        SceneNames.Gallery);
}
