namespace Veyrand.Core.Sports;

/// <summary>Runs a prodigy's career (dormant).</summary>
public class ProdigyEngine : SportsEngine<ProdigyEngine>;
