namespace Veyrand.Sports.Press;

/// <summary>The telling of a strikeout, after so many strikeouts and outs.</summary>
public class ArticleKSample : ArticleSample
{
    public int kCount = -1;
    public int outs = -1;
}
