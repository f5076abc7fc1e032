namespace Veyrand.Core.Sports;

/// <summary>Lets a league run on without an end.</summary>
public interface INeverendingEngine;
