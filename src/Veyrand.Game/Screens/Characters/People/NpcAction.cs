using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Characters;

/// <summary>Something that the player can do with the character of the sheet.</summary>
public sealed class NpcAction(string label, string sprite, Action run)
{
    public string Label { get; } = label;

    public string Sprite { get; } = sprite;

    public Action Run { get; } = run;

    /// <summary>What the card beside the button tells; asked for when it is wanted.</summary>
    public Func<string> Hint { get; init; }

    /// <summary>False shows the button, but it does nothing now; its hint says why.</summary>
    public bool IsEnabled { get; init; } = true;

    /// <summary>Why a click will only be refused; null when nothing stands in the way.</summary>
    public string Refusal { get; init; }

    /// <summary>The link of the screen that it opens, if it does.</summary>
    public string LeadsTo { get; init; }

    /// <summary>Seldom wanted: it gives way to what changes something between the two.</summary>
    public bool IsAside { get; init; }

    /// <summary>The number of the lesson that wants it done; -1 for none.</summary>
    public int Lesson { get; init; } = -1;

    /// <summary>False while the game has no such screen yet.</summary>
    public bool IsThere => LeadsTo == null || Layouts.FindScreen(LeadsTo) != null;
}
