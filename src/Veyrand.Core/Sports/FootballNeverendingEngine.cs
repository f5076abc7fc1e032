namespace Veyrand.Core.Sports;

/// <summary>Lets the Football league run on without an end (dormant).</summary>
public class FootballNeverendingEngine : INeverendingEngine;
