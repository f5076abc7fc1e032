namespace Veyrand.Sports.Press;

/// <summary>The telling of a hit, after so many others in the half-inning.</summary>
public class ArticleHitSample : ArticleSample
{
    public int hitsCount = -1;
}
