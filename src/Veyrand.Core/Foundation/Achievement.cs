namespace Veyrand.Core;

/// <summary>A feat that the account unlocks once.</summary>
public class Achievement;
