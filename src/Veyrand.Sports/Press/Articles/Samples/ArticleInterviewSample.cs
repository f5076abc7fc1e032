namespace Veyrand.Sports.Press;

/// <summary>A quote after runs were scored, which may also be good enough for the feed.</summary>
public class ArticleInterviewSample : ArticleSample
{
    public bool CanBeUsedForPersona;
}
