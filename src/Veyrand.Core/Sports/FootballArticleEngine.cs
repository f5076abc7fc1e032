namespace Veyrand.Core.Sports;

/// <summary>Writes the Football league's articles (dormant).</summary>
public class FootballArticleEngine : IArticleEngine;
