/*
 * Holds one magazine piece as plain data: a title and a text, both marked as required, and a kind
 * from the enum that ArticleMagazineIssueData also uses to list what an issue allows.
 */
using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Press;

/// <summary>A short piece of the magazine.</summary>
public class ArticleMagazineSample
{
    [MustBeSet]
    public string Title;

    /// <summary>
    /// Left unset, this is RecentGameScore, the member with value 0.
    /// </summary>
    public ArticleType Type;

    [MustBeSet]
    public string Text;

    public enum ArticleType
    {
        RecentGameScore = 0,
        RecentPitcherGameScore = 1,
        MvpRace = 2,
        Draft = 3,
        MinorTeam = 4,
        AllStar = 5,
        InternationalScout = 6,
        Training = 7,
        Trade = 8,
        BigWin = 9,
        MvpInterview = 10,
        FrontOfficeInterview = 11,
        CupPrediction = 12,
        TeamToWatch = 13,
        StadiumChef = 14,
        RookieOfYearPrediction = 15,
        JungWedding = 16,
    }
}
