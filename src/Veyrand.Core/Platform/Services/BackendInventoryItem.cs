namespace Veyrand.Core.Platform;

/// <summary>One item that the server holds for the player.</summary>
public sealed record BackendInventoryItem(string ItemInstanceId, string ItemId, string ItemClass);
