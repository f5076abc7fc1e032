namespace Veyrand.Core.Foundation;

/// <summary>A file that all games share was damaged: its version before was taken, or there was none and it began anew.</summary>
public sealed record SharedLoss(string Key, bool IsReset);
