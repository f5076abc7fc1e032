namespace Veyrand.Game.Screens.Characters;

/// <summary>How near a family tree is looked at: what a card measures then, and whether its letters can be read.</summary>
public sealed record TreeZoom(float Scale, int ColumnWidth, int RowHeight, bool HasNames)
{
    private const int Portrait = 136;
    private const int Label = 34;

    /// <summary>From far away to close at hand.</summary>
    public static readonly TreeZoom[] Steps =
    [
        new(0.6f, 98, 138, false),
        new(0.8f, 144, 236, true),
        new(1.05f, 184, 306, true),
        new(1.5f, 258, 420, true),
    ];

    public int PortraitSize => Of(Portrait);

    public int LabelHeight => HasNames ? Of(Label) : 0;

    public int CardHeight => PortraitSize + (2 * LabelHeight) + (2 * TreeCard.Padding);

    /// <summary>From the upper edge of a card to the middle of its face.</summary>
    public int FaceMiddle => TreeCard.Padding + (PortraitSize / 2);

    /// <summary>A measure that grows and shrinks with the portraits.</summary>
    public int Of(int size) => (int)(size * Scale);
}
