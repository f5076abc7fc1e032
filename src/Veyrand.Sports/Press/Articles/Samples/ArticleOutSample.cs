namespace Veyrand.Sports.Press;

/// <summary>The telling of an out, after so many outs and hits.</summary>
public class ArticleOutSample : ArticleSample
{
    public int outs = -1;
    public int hits = -1;
}
