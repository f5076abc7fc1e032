using Veyrand.Core.Foundation;

namespace Veyrand.Core.Pastimes;

/// <summary>What a judge of the poem contest wants to hear, and what he says of what he has heard.</summary>
public class TavernPoemTaste
{
    [MustBeSet]
    public string JudgeId;
    public TavernPoemVerse.PoemMood LikedMood;
    public TavernPoemVerse.PoemMood DislikedMood;

    /// <summary>Said before the poets begin, as a hint.</summary>
    [MustBeSet]
    public LongTextAndTranslation Wish;
    [MustBeSet]
    public List<LongTextAndTranslation> ListPraise = [];
    [MustBeSet]
    public List<LongTextAndTranslation> ListShrug = [];
    [MustBeSet]
    public List<LongTextAndTranslation> ListBlame = [];
}
