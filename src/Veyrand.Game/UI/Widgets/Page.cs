using Microsoft.Xna.Framework;
using Myra.Graphics2D;
using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>
/// The root of a screen. It covers the whole window, so that its dialogs can too, but what its layout file holds stands
/// in a column beside the map.
/// </summary>
public sealed class Page : CanvasGroup
{
    public const int ColumnWidth = 1080;
    public const int ColumnMargin = 32;
    public const int NoticesWidth = 130;

    /// <summary>Where the column stands in the window.</summary>
    public HorizontalAlignment ColumnAlignment { get; set; } = HorizontalAlignment.Left;

    /// <summary>What the window's bars take of each side; dialogs cover them.</summary>
    public Thickness Insets { get; set; }

    /// <summary>True spreads the column over the map, as a family tree needs it; the notices at the right edge stay free.</summary>
    public bool IsBroad { get; set; }

    /// <summary>True gives the content the whole window, as a title page needs it.</summary>
    public bool IsWide { get; set; }

    protected override void InternalArrange()
    {
        var whole = ActualBounds;
        var width = GetColumnWidth(whole.Width);
        var margin = Insets.Left > 0 ? Insets.Left : ColumnMargin;
        var x = ColumnAlignment switch
        {
            HorizontalAlignment.Center => (whole.Width - width) / 2,
            HorizontalAlignment.Right => whole.Width - width - ColumnMargin,
            _ => Math.Min(margin, whole.Width - width),
        };
        var column = new Rectangle(whole.X + x, whole.Y + Insets.Top, width, whole.Height - Insets.Top - Insets.Bottom);
        foreach (var child in ChildrenCopy.Where(child => child.Visible))
        {
            child.Arrange(IsWide || child is DialogRoot ? whole : column);
        }
    }

    protected override Point InternalMeasure(Point availableSize)
    {
        foreach (var child in ChildrenCopy.Where(child => child.Visible))
        {
            child.Measure(IsWide || child is DialogRoot
                ? availableSize
                : new Point(GetColumnWidth(availableSize.X), availableSize.Y - Insets.Top - Insets.Bottom));
        }

        return availableSize;
    }

    private int GetColumnWidth(int available) =>
        Math.Min(IsBroad ? Math.Max(ColumnWidth, available - Math.Max(Insets.Left, ColumnMargin) - NoticesWidth) : ColumnWidth, available);
}
