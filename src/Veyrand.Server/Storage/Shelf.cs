namespace Veyrand.Server.Storage;

/// <summary>What a player's file is kept for.</summary>
internal enum Shelf
{
    CloudSaves = 0,

    /// <summary>Sent, but not yet declared complete.</summary>
    Arriving = 1,
    Uploads = 2,
}
