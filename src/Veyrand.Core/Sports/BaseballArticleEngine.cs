namespace Veyrand.Core.Sports;

/// <summary>Writes the Baseball league's articles (dormant).</summary>
public class BaseballArticleEngine : IArticleEngine;
