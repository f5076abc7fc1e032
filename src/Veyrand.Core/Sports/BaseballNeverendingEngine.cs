namespace Veyrand.Core.Sports;

/// <summary>Lets the Baseball league run on without an end (dormant).</summary>
public class BaseballNeverendingEngine : INeverendingEngine;
