using Veyrand.Core.Platform;
using Veyrand.Core.Realm;

namespace Veyrand.Game.Map;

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
        FillLakes(provinces, columns, rows);
        return new Territories(left, top, columns, rows, provinces, ReadOwners(map, part));
    }

    /// <summary>The same grid with the owners of today.</summary>
    public Territories Refresh(IWorldMap map, RectangleF window) => new(Left, Top, Columns, Rows, provinces, ReadOwners(map, window));

    /// <summary>
    /// For each province id the index of its country; -1 for water and unclaimed land, and for the far lands of India and
    /// Asia where the window does not show them.
    /// </summary>
    public IReadOnlyList<int> Owners => countries;

    /// <summary>The index of the country that a cell belongs to; -1 for none.</summary>
    public int GetCountry(int column, int row) => GetCountry((row * Columns) + column);

    /// <summary>The same for a cell's number, row by row.</summary>
    public int GetCountry(int cell) => countries[provinces[cell]];

    /// <summary>The id of the province that a cell belongs to; 0 for none.</summary>
    public int GetProvince(int column, int row) => provinces[(row * Columns) + column];

    private static int[] ReadOwners(IWorldMap map, RectangleF window)
    {
        var owners = new int[256];
        Array.Fill(owners, -1);
        var showsAsia = window.Width > MapPlane.SheetWidth * 0.75f;
        for (var i = 0; i < map.Countries.Count; i++)
        {
            if (showsAsia || map.Countries[i].Continent is not ("India" or "Asia"))
            {
                map.Countries[i].Provinces.ForEach(province => owners[province.UniqueId] = i);
            }
        }

        return owners;
    }

    /// <summary>Small waters inside the land belong to the province around them: no border runs along a pond.</summary>
    private static void FillLakes(byte[] provinces, int columns, int rows)
    {
        const int LargestLake = 160;
        var seen = new bool[provinces.Length];
        var stack = new Stack<int>();
        var water = new List<int>(LargestLake + 1);
        for (var start = 0; start < provinces.Length; start++)
        {
            if (provinces[start] != 0 || seen[start])
            {
                continue;
            }

            water.Clear();
            byte shore = 0;
            stack.Push(start);
            seen[start] = true;
            while (stack.TryPop(out var cell))
            {
                if (water.Count <= LargestLake)
                {
                    water.Add(cell);
                }

                var (row, column) = Math.DivRem(cell, columns);
                foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(column + 1, row), (column - 1, row), (column, row + 1), (column, row - 1)])
                {
                    if (x < 0 || y < 0 || x >= columns || y >= rows)
                    {
                        continue;
                    }

                    var other = (y * columns) + x;
                    shore = provinces[other] != 0 ? provinces[other] : shore;
                    if (provinces[other] == 0 && !seen[other])
                    {
                        seen[other] = true;
                        stack.Push(other);
                    }
                }
            }

            if (water.Count <= LargestLake)
            {
                water.ForEach(cell => provinces[cell] = shore);
            }
        }
    }
}
