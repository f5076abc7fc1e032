namespace Veyrand.Core.Sports;

/// <summary>Somebody who finds young players (dormant).</summary>
public class Scout : GenericNpc;
