namespace Veyrand.Game;

/// <summary>Who owned which province at one moment, on a coarse grid; safe to read from any thread.</summary>
public sealed class Territories
{
    /// <summary>One cell is so many pixels of the sheet wide.</summary>
    public const int CellSize = 4;

    private readonly byte[] provinces;
    private readonly int[] countries;

    private Territories(int left, int top, int columns, int rows, byte[] provinces, int[] countries)
    {
        (Left, Top, Columns, Rows) = (left, top, columns, rows);
        this.provinces = provinces;
        this.countries = countries;
    }

    /// <summary>The grid's north-western corner in sheet pixels.</summary>
    public int Left { get; }

    public int Top { get; }

    public int Columns { get; }

    public int Rows { get; }

    public static Territories Read(IWorldMap map, MapShapes shapes, RectangleF part)
    {
        var left = Math.Max(0, (int)part.X / CellSize * CellSize);
        var top = Math.Max(0, (int)part.Y / CellSize * CellSize);
        var columns = (int)Math.Ceiling((Math.Min(shapes.Width, part.Right) - left) / CellSize);
        var rows = (int)Math.Ceiling((Math.Min(shapes.Height, part.Bottom) - top) / CellSize);
        var provinces = new byte[columns * rows];
        Parallel.For(0, rows, row =>
        {
            for (var column = 0; column < columns; column++)
            {
                provinces[(row * columns) + column] =
                    (byte)shapes.GetProvinceIdOnSheet(left + (column * CellSize) + (CellSize / 2), top + (row * CellSize) + (CellSize / 2));
            }
        });
        return new Territories(left, top, columns, rows, provinces, ReadOwners(map));
    }

    /// <summary>The same grid with the owners of today.</summary>
    public Territories Refresh(IWorldMap map) => new(Left, Top, Columns, Rows, provinces, ReadOwners(map));

    /// <summary>The index of the country that a cell belongs to; -1 for none.</summary>
    public int GetCountry(int column, int row) => countries[provinces[(row * Columns) + column]];

    private static int[] ReadOwners(IWorldMap map)
    {
        var owners = new int[256];
        Array.Fill(owners, -1);
        for (var i = 0; i < map.Countries.Count; i++)
        {
            foreach (var province in map.Countries[i].Provinces)
            {
                owners[province.UniqueId] = i;
            }
        }

        return owners;
    }
}
