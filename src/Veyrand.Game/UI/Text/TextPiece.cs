using FontStashSharp;
using Microsoft.Xna.Framework;

namespace Veyrand.Game.UI;

/// <summary>A word or an inline picture at its place in a laid-out text.</summary>
public sealed class TextPiece
{
    public TextRun Run;
    public string Text;
    public SpriteFontBase Font;

    /// <summary>Where it may be clicked: the full height of its line.</summary>
    public Rectangle Bounds;

    public float LineWidth;

    /// <summary>Where its letters, or its picture, begin.</summary>
    public Vector2 Position;
}
