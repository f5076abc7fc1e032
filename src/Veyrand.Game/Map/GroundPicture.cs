using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Veyrand.Game.Map;

/// <summary>
/// Keeps the drawn map, so that a frame draws only what has changed or has just come into view. The picture is made of cells
/// and wraps round at its edges: a cell that leaves the view at one side makes room for one that enters at the other.
/// </summary>
public sealed class GroundPicture(GraphicsDevice device, Action<MapSight> draw) : IDisposable
{
    private const int Cell = 64;

    private readonly List<Rectangle> missing = [];
    private RenderTarget2D picture;

    /// <summary>For each cell of the picture: which cell of the map it shows.</summary>
    private Point?[,] cells = new Point?[0, 0];
    private float scale;
    private float magnification = 1f;

    /// <summary>What was seen in the last frame, in pixels of the whole sheet at this scale, and how many of them look different since.</summary>
    private RectangleF seen;
    private float changed;

    private int Columns => cells.GetLength(0);

    private int Rows => cells.GetLength(1);

    /// <summary>Everything looks different now.</summary>
    public void Forget() => Array.Clear(cells);

    /// <summary>This part of the sheet looks different now, and the lines round it.</summary>
    public void Forget(RectangleF part)
    {
        var reach = BorderLines.Reach * magnification;
        var pixels = new RectangleF(part.X * scale, part.Y * scale, part.Width * scale, part.Height * scale).Grow(reach, reach);
        changed += seen.GetSharedArea(pixels);
        for (var column = 0; column < Columns; column++)
        {
            for (var row = 0; row < Rows; row++)
            {
                if (cells[column, row] is { } cell && pixels.Intersects(new RectangleF(cell.X * Cell, cell.Y * Cell, Cell, Cell)))
                {
                    cells[column, row] = null;
                }
            }
        }
    }

    /// <summary>Shows the map in these parts of the window.</summary>
    public void Draw(SpriteBatch batch, MapCamera camera, IReadOnlyList<Rectangle> parts)
    {
        var window = device.Viewport;
        magnification = camera.Magnification;
        var origin = camera.ToSheet(Vector2.Zero) * camera.Scale;
        var corner = Vector2.Round(origin).ToPoint();
        var isRecolored = changed > window.Width * window.Height / 2f;
        (seen, changed) = (new RectangleF(corner.X, corner.Y, window.Width, window.Height), 0f);
        if (camera.Scale != scale || isRecolored)
        {
            // While one comes nearer or backs away, or all the land takes on other colours, nothing of a frame serves the next.
            origin = camera.Scale == scale ? corner.ToVector2() : origin;
            scale = camera.Scale;
            Forget();
            foreach (var part in parts)
            {
                DrawInto(part, origin + part.Location.ToVector2(), camera);
            }

            device.Viewport = window;
            return;
        }

        Fit(window.Bounds.Size);
        Complete(camera, parts, corner);
        batch.Begin(SpriteSortMode.Deferred, BlendState.Opaque, SamplerState.PointClamp);
        foreach (var part in parts)
        {
            Show(batch, part, corner);
        }

        batch.End();
    }

    public void Dispose() => picture?.Dispose();

    private static int Wrap(int value, int length) => ((value % length) + length) % length;

    private static int ToCell(int pixel) => (pixel - Wrap(pixel, Cell)) / Cell;

    private void Fit(Point window)
    {
        var (columns, rows) = ((window.X / Cell) + 2, (window.Y / Cell) + 2);
        if ((columns, rows) != (Columns, Rows))
        {
            picture?.Dispose();
            picture = new RenderTarget2D(
                device, columns * Cell, rows * Cell, false, SurfaceFormat.Color, DepthFormat.None, 0, RenderTargetUsage.PreserveContents);
            cells = new Point?[columns, rows];
        }
    }

    private void Complete(MapCamera camera, IReadOnlyList<Rectangle> parts, Point corner)
    {
        missing.Clear();
        foreach (var part in parts)
        {
            FindMissing(part with { Location = part.Location + corner });
        }

        if (missing.Count == 0)
        {
            return;
        }

        var targets = device.GetRenderTargets();
        device.SetRenderTarget(picture);
        foreach (var block in missing)
        {
            var place = new Rectangle(Wrap(block.X, Columns) * Cell, Wrap(block.Y, Rows) * Cell, block.Width * Cell, block.Height * Cell);
            DrawInto(place, block.Location.ToVector2() * Cell, camera);
        }

        device.SetRenderTargets(targets);
    }

    /// <summary>Gathers the cells that are not in the picture into a few blocks, none of which reaches over the picture's edge.</summary>
    private void FindMissing(Rectangle pixels)
    {
        var (right, bottom) = (ToCell(pixels.Right - 1), ToCell(pixels.Bottom - 1));
        for (var row = ToCell(pixels.Y); row <= bottom; row++)
        {
            for (var column = ToCell(pixels.X); column <= right; column++)
            {
                if (!Claim(column, row))
                {
                    continue;
                }

                var first = column;
                while (column < right && Wrap(column + 1, Columns) != 0 && Claim(column + 1, row))
                {
                    column++;
                }

                Add(new Rectangle(first, row, column - first + 1, 1));
            }
        }
    }

    private void Add(Rectangle run)
    {
        var above = Wrap(run.Y, Rows) == 0 ? -1 : missing.FindIndex(block => (block.X, block.Width, block.Bottom) == (run.X, run.Width, run.Y));
        if (above < 0)
        {
            missing.Add(run);
        }
        else
        {
            missing[above] = Rectangle.Union(missing[above], run);
        }
    }

    /// <summary>Gives a cell of the map its place in the picture; false when it has it already.</summary>
    private bool Claim(int column, int row)
    {
        ref var cell = ref cells[Wrap(column, Columns), Wrap(row, Rows)];
        var isNew = cell != new Point(column, row);
        cell = new Point(column, row);
        return isNew;
    }

    private void DrawInto(Rectangle place, Vector2 corner, MapCamera camera)
    {
        device.Viewport = new Viewport(place);
        draw(new MapSight(corner, place.Size, camera.Scale, camera.Detail, camera.Magnification));
    }

    private void Show(SpriteBatch batch, Rectangle part, Point corner)
    {
        for (var y = part.Y; y < part.Bottom;)
        {
            var top = Wrap(y + corner.Y, picture.Height);
            var height = Math.Min(part.Bottom - y, picture.Height - top);
            for (var x = part.X; x < part.Right;)
            {
                var left = Wrap(x + corner.X, picture.Width);
                var width = Math.Min(part.Right - x, picture.Width - left);
                batch.Draw(picture, new Vector2(x, y), new Rectangle(left, top, width, height), Color.White);
                x += width;
            }

            y += height;
        }
    }
}
