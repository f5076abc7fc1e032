using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>Two rhymed lines on one keyword of a topic: as a poet writes them, and as most people do.</summary>
public class TavernPoemVerse
{
    [MustBeSet]
    public string Keyword;
    public PoemMood Mood;
    [MustBeSet]
    public LongTextAndTranslation Fine;
    [MustBeSet]
    public LongTextAndTranslation Lame;

    public enum PoemMood
    {
        Tender = 0,
        Merry = 1,
        Grave = 2,
        Bold = 3,
    }
}
