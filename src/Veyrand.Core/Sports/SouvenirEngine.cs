namespace Veyrand.Core.Sports;

/// <summary>Keeps a career's souvenirs (dormant).</summary>
public class SouvenirEngine : SportsEngine<SouvenirEngine>;
