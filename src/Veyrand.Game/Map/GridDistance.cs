namespace Veyrand.Game.Map;

/// <summary>Spreads distances over a grid from the cells where they are known.</summary>
public static class GridDistance
{
    private static readonly (int X, int Y, float Length)[] Steps =
        [(-1, 0, 1f), (0, -1, 1f), (-1, -1, 1.4142f), (1, -1, 1.4142f), (-2, -1, 2.2361f), (2, -1, 2.2361f), (-1, -2, 2.2361f), (1, -2, 2.2361f)];

    /// <summary>Two sweeps with the steps of a chess king and knight are near enough to true distances.</summary>
    public static float[] Spread(float[] distance, int columns, int rows)
    {
        Sweep(distance, columns, rows, 1);
        Sweep(distance, columns, rows, -1);
        return distance;
    }

    private static void Sweep(float[] distance, int columns, int rows, int way)
    {
        for (var i = 0; i < rows; i++)
        {
            var row = way > 0 ? i : rows - 1 - i;
            for (var j = 0; j < columns; j++)
            {
                var column = way > 0 ? j : columns - 1 - j;
                var best = distance[(row * columns) + column];
                foreach (var (x, y, length) in Steps)
                {
                    var (otherColumn, otherRow) = (column + (x * way), row + (y * way));
                    if (otherColumn >= 0 && otherColumn < columns && otherRow >= 0 && otherRow < rows)
                    {
                        best = Math.Min(best, distance[(otherRow * columns) + otherColumn] + length);
                    }
                }

                distance[(row * columns) + column] = best;
            }
        }
    }
}
