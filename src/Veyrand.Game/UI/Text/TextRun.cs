namespace Veyrand.Game.UI;

/// <summary>A stretch of rich text that looks the same throughout, or one inline picture.</summary>
public sealed record TextRun
{
    public string Text { get; init; } = "";

    public string Sprite { get; init; }

    public string Link { get; init; }

    /// <summary>The colour's name or "#RRGGBB"; null for the label's own.</summary>
    public string Color { get; init; }

    /// <summary>1 for the label's own size.</summary>
    public float Scale { get; init; } = 1f;

    public bool IsBold { get; init; }

    public bool IsItalic { get; init; }

    public bool IsUnderlined { get; init; }
}
