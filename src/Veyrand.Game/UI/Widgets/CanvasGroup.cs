using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;

namespace Veyrand.Game.UI;

/// <summary>A part of a screen that fades, answers and blocks the mouse as one.</summary>
public class CanvasGroup : Panel
{
    /// <summary>False makes everything inside deaf to the mouse while it still covers what is behind.</summary>
    public bool IsInteractive { get; set; } = true;

    /// <summary>False lets the mouse through to what is behind.</summary>
    public bool BlocksPointer { get; set; } = true;

    public override Widget HitTest(Point point) => BlocksPointer ? base.HitTest(point) : null;
}
