namespace Veyrand.Core.Sports;

/// <summary>The leader of a museum expedition (dormant).</summary>
public class ExpeditionArcheologist : GenericNpc;
