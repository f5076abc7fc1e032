namespace Veyrand.Server.Storage;

/// <summary>What a player's file is kept for.</summary>
internal enum Shelf
{
    CloudSaves = 0,

    /// <summary>Sent, but not yet declared complete.</summary>
    Arriving = 1,
    Uploads = 2,

    /// <summary>Saved games that have come with a report. The player doesn't see them, so they never take the room of his own.</summary>
    Reports = 3,
}
