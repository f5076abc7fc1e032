using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Press;

/// <summary>One issue of the year's magazine: its possible titles and subjects.</summary>
public class ArticleMagazineIssueData
{
    public int IssueNumber;

    [MustBeSet]
    public List<string> ListTitles = [];

    [MustBeSet]
    public List<ArticleMagazineSample.ArticleType> ListAllowedTypes = [];
}
