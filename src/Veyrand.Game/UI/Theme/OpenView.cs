using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>
/// What bars and pages leave to be seen of that which lies behind them. Without a graphics card every pixel costs,
/// so the map and the menu's landscape draw only these parts.
/// </summary>
public sealed class OpenView
{
    /// <summary>To spare fewer pixels than these is not worth one more part.</summary>
    private const int SmallestCover = 30_000;

    private readonly List<Rectangle> parts = [];

    /// <summary>The parts of the area that none of these widgets hides, in pixels; they hold until the next call.</summary>
    public IReadOnlyList<Rectangle> Find(Rectangle area, IEnumerable<Widget> inFront)
    {
        parts.Clear();
        parts.Add(area);
        LeaveOut(inFront);
        return parts;
    }

    private void LeaveOut(IEnumerable<Widget> widgets)
    {
        foreach (var widget in widgets)
        {
            if (!widget.Visible || widget.Opacity < 1f || widget.Rotation != 0f)
            {
                continue;
            }

            var box = widget.Bounds - widget.Margin - widget.BorderThickness;
            var start = Vector2.Ceiling(widget.ToGlobal(box.Location.ToVector2())).ToPoint();
            var place = new Rectangle(start, Vector2.Floor(widget.ToGlobal(new Vector2(box.Right, box.Bottom))).ToPoint() - start);
            if (place.Width * place.Height < SmallestCover)
            {
                continue;
            }

            if (widget.Background is Surface { IsOpaque: true })
            {
                LeaveOut(place);
            }
            else if (!widget.ClipToBounds)
            {
                LeaveOut(widget.GetChildren());
            }
        }
    }

    private void LeaveOut(Rectangle cover)
    {
        for (var i = parts.Count - 1; i >= 0; i--)
        {
            var part = parts[i];
            var hidden = Rectangle.Intersect(part, cover);
            if (hidden.Width > 0 && hidden.Height > 0)
            {
                parts.RemoveAt(i);
                Add(part with { Width = hidden.X - part.X });
                Add(part with { X = hidden.Right, Width = part.Right - hidden.Right });
                Add(hidden with { Y = part.Y, Height = hidden.Y - part.Y });
                Add(hidden with { Y = hidden.Bottom, Height = part.Bottom - hidden.Bottom });
            }
        }
    }

    private void Add(Rectangle part)
    {
        if (part.Width > 0 && part.Height > 0)
        {
            parts.Add(part);
        }
    }
}
