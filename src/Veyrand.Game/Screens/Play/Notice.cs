namespace Veyrand.Game.Screens.Play;

/// <summary>Something that waits for the player: its picture, what it says and what a click does.</summary>
/// <param name="Key">Names the matter and what its picture shows of it; the same key is the same notice.</param>
public sealed record Notice(string Key, string Picture, string Hint, Action Click)
{
    /// <summary>Danger, not an opportunity.</summary>
    public bool IsUrgent { get; init; }

    /// <summary>There is news in it.</summary>
    public bool HasChip { get; init; }

    /// <summary>How many matters it stands for, when they are several.</summary>
    public int Count { get; init; }

    /// <summary>One click is enough, such as for an event that then opens.</summary>
    public bool IsUniqueClick { get; init; }
}
