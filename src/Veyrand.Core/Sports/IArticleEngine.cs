namespace Veyrand.Core.Sports;

/// <summary>Writes a league's articles.</summary>
public interface IArticleEngine;
