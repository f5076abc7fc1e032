namespace Veyrand.Core.Realm;

/// <summary>What keeps somebody from proposing a law.</summary>
public enum LawRefusal
{
    None,
    OnlyTheKing,
    TooSoon,

    /// <summary>It is law already, another proposal waits for its vote, or nobody speaks of such things yet.</summary>
    NothingToChange,
    Technology,
}
