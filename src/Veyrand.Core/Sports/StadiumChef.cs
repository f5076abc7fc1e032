namespace Veyrand.Core.Sports;

/// <summary>The cook of the stadium (dormant).</summary>
public class StadiumChef : GenericNpc;
