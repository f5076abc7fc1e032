namespace Veyrand.Sports.Press;

/// <summary>A sentence on a starting pitcher: by his grade in the game, or by that grade against his season.</summary>
public class ArticlePitcherSample : ArticleSample
{
    public int performance;
    public int playerRatingCategory;
    public int gameScoreType;
}
