namespace Veyrand.Core.Sports;

/// <summary>Writes the Basketball league's articles (dormant).</summary>
public class BasketballArticleEngine : IArticleEngine;
