namespace Veyrand.Core.Platform;

/// <summary>A kind of item that the server can give to an account; its custom data is JSON.</summary>
public sealed record BackendCatalogItem(string ItemId, string ItemClass, string CustomData);
