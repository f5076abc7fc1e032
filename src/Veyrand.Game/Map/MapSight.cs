using Microsoft.Xna.Framework;

namespace Veyrand.Game.Map;

/// <summary>A piece of the map as it is drawn into a viewport.</summary>
/// <param name="Corner">Where the piece begins on the sheet, were that drawn whole at this scale.</param>
/// <param name="Size">In pixels.</param>
/// <param name="Scale">So many pixels for one of the sheet.</param>
/// <param name="Detail">Which of the map's shapes are fine enough.</param>
/// <param name="Magnification">So many times larger than usual names and lines are drawn.</param>
public readonly record struct MapSight(Vector2 Corner, Point Size, float Scale, int Detail, float Magnification)
{
    /// <summary>The part of the sheet that it shows.</summary>
    public RectangleF View => new(Corner.X / Scale, Corner.Y / Scale, Size.X / Scale, Size.Y / Scale);

    /// <summary>From sheet pixels to the viewport's.</summary>
    public Matrix Transform => Matrix.CreateScale(Scale, Scale, 1f) * Matrix.CreateTranslation(-Corner.X, -Corner.Y, 0f);

    public Matrix Projection => Matrix.CreateOrthographicOffCenter(0f, Size.X, Size.Y, 0f, 0f, -1f);

    /// <summary>The whole pixel that lies so far beside a place of the sheet; neighbouring pieces agree on it.</summary>
    public Vector2 ToPixel(Vector2 sheet, Vector2 shift) => Vector2.Round(Vector2.Round((sheet * Scale) + shift) - Corner);
}
