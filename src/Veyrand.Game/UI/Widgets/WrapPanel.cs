using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>Sets its children side by side and begins a new row where they no longer fit.</summary>
public sealed class WrapPanel : Container
{
    public int Spacing { get; set; } = 12;

    /// <summary>Where the rows stand when they are shorter than the panel.</summary>
    public HorizontalAlignment RowAlignment { get; set; } = HorizontalAlignment.Center;

    protected override Point InternalMeasure(Point availableSize)
    {
        var rows = GetRows(availableSize.X);
        return rows.Count == 0 ? Point.Zero : new Point(rows.Max(row => row.Width), rows.Sum(row => row.Height) + (Spacing * (rows.Count - 1)));
    }

    protected override void InternalArrange()
    {
        var bounds = ActualBounds;
        var y = bounds.Y;
        foreach (var (children, width, height) in GetRows(bounds.Width))
        {
            var x = bounds.X + RowAlignment switch
            {
                HorizontalAlignment.Center => (bounds.Width - width) / 2,
                HorizontalAlignment.Right => bounds.Width - width,
                _ => 0,
            };
            foreach (var (child, size) in children)
            {
                child.Arrange(new Rectangle(x, y, size.X, height));
                x += size.X + Spacing;
            }

            y += height + Spacing;
        }
    }

    private List<(List<(Widget Child, Point Size)> Children, int Width, int Height)> GetRows(int available)
    {
        var rows = new List<(List<(Widget Child, Point Size)> Children, int Width, int Height)>();
        foreach (var child in ChildrenCopy.Where(child => child.Visible))
        {
            var size = child.Measure(new Point(available, 100_000));
            if (rows.Count == 0 || rows[^1].Width + Spacing + size.X > available)
            {
                rows.Add(([(child, size)], size.X, size.Y));
            }
            else
            {
                var row = rows[^1];
                row.Children.Add((child, size));
                rows[^1] = (row.Children, row.Width + Spacing + size.X, Math.Max(row.Height, size.Y));
            }
        }

        return rows;
    }
}
