using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Goals;

/// <summary>Something that the player could strive for from where he stands, and the page where it is done.</summary>
public sealed record Prospect(string Sprite, string Title, string Text)
{
    /// <summary>What it costs.</summary>
    public string Price { get; init; } = "";

    /// <summary>How far he has come, where that can be counted; Needed is 0 where it can't.</summary>
    public (int Got, int Needed) Progress { get; init; }

    public bool IsReached { get; init; }

    /// <summary>Something else must come first, whatever he pays.</summary>
    public bool IsFar { get; init; }

    /// <summary>Null while there is nothing to do about it.</summary>
    public string Link { get; init; }

    public INavigationArgs Args { get; init; }
}
