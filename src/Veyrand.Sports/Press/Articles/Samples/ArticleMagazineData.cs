namespace Veyrand.Sports.Press;

/// <summary>The magazine's issues, its pieces and the words that announce it in the inbox.</summary>
public class ArticleMagazineData
{
    public List<ArticleMagazineIssueData> ListIssuesData = [];
    public List<ArticleMagazineSample> ListMagazineSamples = [];
    public List<string> ListPostmanTexts = [];

    public ArticleMagazineIssueData GetIssueDataByIssueNumber(int issue) => ListIssuesData.Find(data => data.IssueNumber == issue);
}
