using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>Writes the poems of the contest, couplet by couplet, and tells how a judge takes them.</summary>
public static class TavernPoet
{
    private const int BestGrade = 10;
    private const int GoodGrade = 8;
    private const int BadGrade = 4;
    private const int ShortPoem = 2;

    /// <summary>One couplet for each keyword, between the topic's first and last lines. The lower the quality, the more of them limp.</summary>
    public static List<string> Compose(TavernPoemTopic topic, IEnumerable<string> keywords, int quality)
    {
        var couplets = keywords.Select(keyword => WriteCouplet(topic.GetVerse(keyword), RandomExtension.RollD10() <= quality));
        return [topic.Opening.GetText(), .. couplets, topic.Ending.GetText()];
    }

    /// <summary>From 0 to 10: how much of what the judge likes is in it, and little of what he does not.</summary>
    public static int GetPoints(TavernPoemTopic topic, List<string> keywords, TavernPoemTaste taste)
    {
        var moods = keywords.ConvertAll(keyword => topic.GetVerse(keyword).Mood);
        var balance = moods.Count(mood => mood == taste.LikedMood) - moods.Count(mood => mood == taste.DislikedMood);
        var points = (BestGrade / 2) + (BestGrade / 2 * balance / moods.Count);
        return Math.Clamp(moods.Count <= ShortPoem ? points - 2 : points, 0, BestGrade);
    }

    /// <summary>The couplet that stays in the audience's ears after another poet's turn.</summary>
    public static string Remember(TavernPoemTopic topic, string keyword, int grade) => WriteCouplet(topic.GetVerse(keyword), grade > BestGrade / 2);

    public static string GetVerdict(TavernPoemTaste taste, int grade) =>
        RandomExtension.SampleWording(grade >= GoodGrade ? taste.ListPraise : grade <= BadGrade ? taste.ListBlame : taste.ListShrug).GetText();

    private static string WriteCouplet(TavernPoemVerse verse, bool isFine) => (isFine ? verse.Fine : verse.Lame).GetText();
}
