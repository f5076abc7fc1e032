using Microsoft.Xna.Framework;

namespace Veyrand.Game.Map;

/// <summary>A name whose letters stand one by one on the map.</summary>
public sealed class CurvedName
{
    private RectangleF? bounds;

    public List<Letter> Letters { get; } = [];

    /// <summary>Of a kingdom that has land in the window: its name as it is spelt. Null for every other name.</summary>
    public string Text { get; set; }

    /// <summary>A place on the sheet well inside the kingdom.</summary>
    public Vector2 Heart { get; set; }

    /// <summary>The kingdom's size in cells of the territories.</summary>
    public int Area { get; set; }

    /// <summary>The height of its line on the sheet.</summary>
    public float Size => Letters.Count > 0 ? Letters[0].Size : 0f;

    /// <summary>What its letters may cover of the sheet.</summary>
    public RectangleF Bounds => bounds ??= RectangleF.Around(Letters.ConvertAll(letter => (letter.Place.X, letter.Place.Y))).Grow(Size * 1.2f, Size * 1.2f);

    public void Add(string sign, Vector2 place, float angle, float size)
    {
        Letters.Add(new Letter(sign, place, angle, size));
        bounds = null;
    }

    /// <summary>A letter in its place on the sheet; the size is the height of its line.</summary>
    public readonly record struct Letter(string Sign, Vector2 Place, float Angle, float Size);
}
