namespace Veyrand.Sports.Press;

/// <summary>A closing sentence of a recap; for the standings, whether it is about a club that is not first.</summary>
public class ArticleConclusionSample : ArticleSample
{
    public bool behind;
}
