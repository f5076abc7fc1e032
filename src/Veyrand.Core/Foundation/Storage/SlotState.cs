namespace Veyrand.Core.Foundation;

/// <summary>Which state of a saved game could be read.</summary>
public enum SlotState
{
    /// <summary>Nothing is stored: a new game.</summary>
    Empty = 0,

    /// <summary>The last save.</summary>
    Newest = 1,

    /// <summary>The last save is damaged; the one before it is complete.</summary>
    PreviousVersion = 2,

    /// <summary>Only the autosave copy is complete.</summary>
    AutoSave = 3,

    /// <summary>Something is stored, but no complete state can be read. The game must not be started or saved.</summary>
    Unreadable = 4,

    /// <summary>The last save is whole, but from a newer version of the game. This one must neither start nor save it.</summary>
    Newer = 5,
}
