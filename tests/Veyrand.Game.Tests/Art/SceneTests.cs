using SkiaSharp;
using Veyrand.Core.Platform;
using Veyrand.Game.Art;
using Xunit;

namespace Veyrand.Game.Tests.Art;

public sealed class SceneTests
{
    [Fact]
    public void Every_picture_of_a_story_can_be_put_together_and_no_two_are_alike()
    {
        using var art = ArtBook.Open(new AssetStore().ContentPath);

        var pictures = EventScenes.Names.ToDictionary(name => name, name => Draw(art, name));

        Assert.Equal(pictures.Count, pictures.Values.Distinct().Count());
        Assert.Equal(pictures["events/court"], Draw(art, "events/court"));
        Assert.Equal(pictures["events/plot-2"], Draw(art, "events/plot-2+woman"));
    }

    [Fact]
    public void Every_picture_can_be_told_of_anybody_in_any_season()
    {
        using var art = ArtBook.Open(new AssetStore().ContentPath);
        string[] tellings = ["+woman+with-woman+and-woman+winter", "+with-man+and-man+autumn", "+with-girl+and-boy", "+with-boy+and-girl"];

        // A piece that nobody can stand in for throws.
        Parallel.ForEach(EventScenes.Names, name => Array.ForEach(tellings, telling => Draw(art, name + telling)));
    }

    [Theory]
    [InlineData("asking-for-money", "+with-man", "+with-woman")]
    [InlineData("asking-for-money", "+with-man", "+with-boy")]
    [InlineData("one-cushion", "+with-man", "+with-woman")]
    [InlineData("gift-that-pleases", "+with-woman", "+with-man")]
    [InlineData("child-at-door", "+with-boy", "+with-man")]
    [InlineData("lost-track", "+and-man", "+and-woman")]
    [InlineData("duel-won", "", "+woman")]
    [InlineData("duel-won", "+woman", "+woman+and-man")]
    [InlineData("proposal", "", "+woman")]
    [InlineData("royal-progress", "", "+woman")]
    [InlineData("pilgrim-and-mule", "", "+woman")]
    [InlineData("note-on-pillow", "", "+woman")]
    [InlineData("cook-knows", "", "+woman")]
    [InlineData("third-cup", "", "+woman")]
    [InlineData("hawk", "+autumn", "+winter")]
    public void A_picture_shows_whom_and_when_its_story_means(string picture, string one, string other)
    {
        using var art = ArtBook.Open(new AssetStore().ContentPath);

        Assert.NotEqual(Draw(art, "events/" + picture + one), Draw(art, "events/" + picture + other));
    }

    [Theory]
    [InlineData("harvest")]
    [InlineData("hay-before-the-storm")]
    [InlineData("wolves-in-the-snow")]
    [InlineData("silent-market")]
    [InlineData("chess")]
    public void A_picture_with_a_season_of_its_own_or_without_a_sky_is_the_same_all_year(string picture)
    {
        using var art = ArtBook.Open(new AssetStore().ContentPath);

        Assert.Equal(Draw(art, "events/" + picture), Draw(art, "events/" + picture + "+winter"));
    }

    [Theory]
    [InlineData("proposal")]
    [InlineData("hand-over-stream")]
    [InlineData("evening-for-two")]
    [InlineData("third-cup")]
    public void Whoever_is_courted_is_grown_up(string picture)
    {
        using var art = ArtBook.Open(new AssetStore().ContentPath);

        Assert.Equal(Draw(art, "events/" + picture + "+with-woman"), Draw(art, "events/" + picture + "+with-girl"));
    }

    private static string Draw(ArtBook art, string name)
    {
        using var bitmap = new SKBitmap(90, 60);
        using var canvas = new SKCanvas(bitmap);
        art.Draw(name, canvas, 90, 60);
        return Convert.ToHexString(System.Security.Cryptography.SHA256.HashData(bitmap.Bytes));
    }
}
