namespace Veyrand.Core.Foundation;

/// <summary>Several saves that belong together. Disposing it without a commit forgets them.</summary>
public interface ISaveBatch : IDisposable
{
    /// <summary>
    /// Writes all of it behind the game, and the copy to which a damaged game falls back when asked; the task ends when it is on disk, or fails with
    /// the reason.
    /// </summary>
    Task Commit(bool withAutoSaveCopy = false);

    /// <summary>Instead of writing it: true when the current game's folder is known to hold all of it already.</summary>
    bool IsStored() => false;
}
