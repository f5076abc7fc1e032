namespace Veyrand.Core;

/// <summary>Something that happens and asks the player for a choice.</summary>
public class VeyrandTriggerEvent;
