using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Press;

/// <summary>A paragraph of a basketball game's article; without tags it suits every game.</summary>
public class BasketArticleSample
{
    [MustBeSet]
    public string Text;

    public List<ArticleTag> ListTags = [];

    public enum ArticleTag
    {
        ONESIDED = 0,
        CLOSEGAME = 1,
        PLAYOFFS = 2,
    }
}
