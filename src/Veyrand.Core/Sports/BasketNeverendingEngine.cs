namespace Veyrand.Core.Sports;

/// <summary>Lets the Basketball league run on without an end (dormant).</summary>
public class BasketNeverendingEngine : INeverendingEngine;
