using System.Collections.Concurrent;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using Veyrand.Core.Platform;

namespace Veyrand.Game.Map;

/// <summary>
/// The tiles of one grid as textures. They are read in the background, made smaller for each level of detail, and cut into
/// pieces so small that taking one over makes no frame late. Each level has half as many pixels each way as the one before.
/// </summary>
public sealed class TileSet(GraphicsDevice device, IEarthPictures pictures, EarthGrid grid, int finestLevel, int coarsestLevel) : IDisposable
{
    private readonly Dictionary<Piece, Texture2D> textures = [];
    private readonly Dictionary<Piece, SKBitmap> waiting = [];
    private readonly Dictionary<Point, Task<List<(Piece, SKBitmap)>>> reading = [];
    private readonly ConcurrentDictionary<Point, bool> asked = [];
    private readonly SemaphoreSlim readers = new(3);
    private byte[] pixels = [];

    /// <summary>How much of the sheet a piece of the first level shows each way.</summary>
    public int PieceSide => grid == EarthGrid.Near ? 128 : 256;

    public bool IsComplete => reading.Count == 0 && waiting.Count == 0;

    /// <summary>The squares of this side that lie in a part of the sheet.</summary>
    public static IEnumerable<Rectangle> FindSquares(RectangleF part, int side)
    {
        for (var y = Math.Max(0, (int)(part.Y / side)) * side; y < part.Bottom; y += side)
        {
            for (var x = Math.Max(0, (int)(part.X / side)) * side; x < part.Right; x += side)
            {
                yield return new Rectangle(x, y, side, side);
            }
        }
    }

    /// <summary>Begins to read every tile of this part of the sheet.</summary>
    public void Ask(RectangleF part)
    {
        foreach (var square in FindSquares(part, grid.Side))
        {
            var tile = GetTile(square.Location);
            if (!reading.ContainsKey(tile) && asked.TryAdd(tile, true))
            {
                reading[tile] = Task.Run(() => Read(tile));
            }
        }
    }

    /// <summary>Forgets the tiles that lie outside this part.</summary>
    public void Keep(RectangleF part)
    {
        foreach (var (tile, _) in asked)
        {
            if (!part.Intersects(new RectangleF(tile.X * grid.Side, tile.Y * grid.Side, grid.Side, grid.Side)))
            {
                asked.TryRemove(tile, out _);
                Drop(textures, tile);
                Drop(waiting, tile);
            }
        }
    }

    /// <summary>
    /// Takes over one piece that was read, one that is seen at this level before any other.
    /// Answers the part of the sheet that it shows if it is seen now.
    /// </summary>
    public RectangleF? TakeOver(RectangleF view, int level, bool onlySeen)
    {
        Collect();
        level = Math.Clamp(level, finestLevel, coarsestLevel);
        var (best, rank) = (default(Piece), float.MaxValue);
        foreach (var piece in waiting.Keys)
        {
            var isSeen = piece.Level == level && view.Intersects(piece.Place);
            var distance = isSeen ? 0f : 1f + ((piece.Place.Center - view.Center).Length() / piece.Place.Width);
            (best, rank) = distance < rank ? (piece, distance) : (best, rank);
        }

        if (waiting.Count == 0 || (onlySeen && rank > 0f))
        {
            return null;
        }

        waiting.Remove(best, out var picture);
        using (picture)
        {
            textures[best] = MakeTexture(picture);
        }

        return best.Level == level ? best.Place : null;
    }

    /// <summary>Draws a square of the sheet that lies within one piece, at this level or else a coarser one; false when there is no picture of it.</summary>
    public bool Draw(SpriteBatch batch, Rectangle square, int level)
    {
        for (level = Math.Clamp(level, finestLevel, coarsestLevel); level <= coarsestLevel; level++)
        {
            var side = GetSide(level);
            var piece = new Piece(new Point(square.X / side * side, square.Y / side * side), side, level);
            if (textures.TryGetValue(piece, out var texture))
            {
                batch.Draw(
                    texture, square, ToPixels(square with { Location = square.Location - piece.Corner + new Point(EarthGrid.Margin) }, level), Color.White);
                return true;
            }
        }

        return false;
    }

    public void Dispose() => Keep(default);

    private Point GetTile(Point place) => new(place.X / grid.Side, place.Y / grid.Side);

    private int GetSide(int level) => Math.Min(grid.Side, PieceSide << level);

    private Rectangle ToPixels(Rectangle part, int level)
    {
        var detail = grid.Fineness / (1 << level);
        return new Rectangle((part.Location.ToVector2() * detail).ToPoint(), (part.Size.ToVector2() * detail).ToPoint());
    }

    private void Drop<T>(Dictionary<Piece, T> pieces, Point tile)
        where T : IDisposable
    {
        foreach (var (piece, picture) in pieces)
        {
            if (GetTile(piece.Corner) == tile)
            {
                pieces.Remove(piece);
                picture.Dispose();
            }
        }
    }

    private void Collect()
    {
        foreach (var (tile, work) in reading)
        {
            if (!work.IsCompleted)
            {
                continue;
            }

            reading.Remove(tile);
            foreach (var (piece, picture) in work.Result)
            {
                waiting[piece] = picture;
            }

            if (!asked.ContainsKey(tile))
            {
                Drop(waiting, tile);
            }
        }
    }

    private Texture2D MakeTexture(SKBitmap picture)
    {
        pixels = pixels.Length < picture.ByteCount ? new byte[picture.ByteCount] : pixels;
        picture.GetPixelSpan().CopyTo(pixels);
        var texture = new Texture2D(device, picture.Width, picture.Height);
        texture.SetData(pixels, 0, picture.ByteCount);
        return texture;
    }

    private async Task<List<(Piece, SKBitmap)>> Read(Point tile)
    {
        await readers.WaitAsync().ConfigureAwait(false);
        try
        {
            // The view may have moved on while the tile waited.
            return asked.ContainsKey(tile) ? Cut(tile, pictures.GetTile(grid, tile.X, tile.Y)) : [];
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException)
        {
            // A rougher picture stays where a tile cannot be read.
            GamePlatform.Host?.WriteLog(LogKind.Error, exception.Message);
            return [];
        }
        finally
        {
            readers.Release();
        }
    }

    private List<(Piece, SKBitmap)> Cut(Point tile, SKBitmap picture)
    {
        List<(Piece, SKBitmap)> pieces = [];
        var corner = tile * new Point(grid.Side);
        for (var level = 0; picture != null; level++)
        {
            using var whole = picture;
            var side = GetSide(level);
            foreach (var square in level < finestLevel ? [] : FindSquares(new RectangleF(0f, 0f, grid.Side, grid.Side), side))
            {
                var part = ToPixels(square with { Size = new Point(side + (2 * EarthGrid.Margin)) }, level);
                var piece = new SKBitmap(whole.Info.WithSize(part.Width, part.Height));
                using var source = whole.PeekPixels();
                source.ReadPixels(piece.Info, piece.GetPixels(), piece.RowBytes, part.X, part.Y);
                pieces.Add((new Piece(corner + square.Location, side, level), piece));
            }

            picture = level == coarsestLevel
                ? null
                : whole.Resize(whole.Info.WithSize(whole.Width / 2, whole.Height / 2), new SKSamplingOptions(SKFilterMode.Linear));
        }

        return pieces;
    }

    private readonly record struct Piece(Point Corner, int Side, int Level)
    {
        public RectangleF Place => new(Corner.X, Corner.Y, Side, Side);
    }
}
