using System.Collections.Concurrent;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Veyrand.Game;

/// <summary>The tiles of one grid as textures. They are read in the background; a coarse set has half as many pixels each way.</summary>
public sealed class TileSet(GraphicsDevice device, IEarthPictures pictures, EarthGrid grid, bool isCoarse) : IDisposable
{
    private readonly Dictionary<Point, Texture2D> tiles = [];
    private readonly ConcurrentDictionary<Point, bool> asked = [];
    private readonly ConcurrentQueue<(Point Tile, List<MipLevel> Levels)> ready = new();
    private readonly SemaphoreSlim readers = new(3);

    public bool IsComplete => tiles.Count == asked.Count;

    public Rectangle PlaceOf(Point tile) => new(tile.X * grid.Side, tile.Y * grid.Side, grid.Side, grid.Side);

    /// <summary>The tiles that lie in a part of the sheet.</summary>
    public IEnumerable<Point> Find(RectangleF part)
    {
        for (var row = Math.Max(0, (int)(part.Y / grid.Side)); row * grid.Side < part.Bottom; row++)
        {
            for (var column = Math.Max(0, (int)(part.X / grid.Side)); column * grid.Side < part.Right; column++)
            {
                yield return new Point(column, row);
            }
        }
    }

    /// <summary>Begins to read every tile of this part of the sheet.</summary>
    public void Ask(RectangleF part)
    {
        foreach (var tile in Find(part).Where(tile => asked.TryAdd(tile, true)))
        {
            _ = Task.Run(() => Read(tile));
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
                tiles.Remove(tile, out var texture);
                texture?.Dispose();
            }
        }
    }

    /// <summary>Takes over at most one tile that was read, so that no frame is late.</summary>
    public bool Update()
    {
        if (!ready.TryDequeue(out var read) || !asked.ContainsKey(read.Tile) || tiles.ContainsKey(read.Tile))
        {
            return false;
        }

        tiles[read.Tile] = read.Levels == null ? null : MipLevel.MakeTexture(device, read.Levels);
        return true;
    }

    /// <summary>Draws a piece of the sheet that lies within one tile; false when there is no picture of it.</summary>
    public bool Draw(SpriteBatch batch, Rectangle piece)
    {
        var tile = new Point(piece.X / grid.Side, piece.Y / grid.Side);
        if (tiles.GetValueOrDefault(tile) is not { } texture)
        {
            return false;
        }

        var part = grid.GetPart(tile.X, tile.Y);
        var detail = texture.Width / (float)part.Width;
        var source = new Rectangle((int)((piece.X - part.Left) * detail), (int)((piece.Y - part.Top) * detail), (int)(piece.Width * detail), (int)(piece.Height * detail));
        batch.Draw(texture, piece, source, Color.White);
        return true;
    }

    public void Dispose() => Keep(default);

    private async Task Read(Point tile)
    {
        await readers.WaitAsync().ConfigureAwait(false);
        try
        {
            // The view may have moved on while the tile waited.
            if (asked.ContainsKey(tile))
            {
                ready.Enqueue((tile, ReadLevels(tile)));
            }
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException)
        {
            // A rougher picture stays where a tile cannot be read.
            GamePlatform.Host?.WriteLog(LogKind.Error, exception.Message);
            ready.Enqueue((tile, null));
        }
        finally
        {
            readers.Release();
        }
    }

    private List<MipLevel> ReadLevels(Point tile)
    {
        using var picture = pictures.GetTile(grid, tile.X, tile.Y);
        if (picture == null)
        {
            return null;
        }

        // Near tiles are never seen from afar and need no smaller copies.
        return grid == EarthGrid.Near
            ? [new MipLevel(picture.Width, picture.Height, picture.Bytes)]
            : MipLevel.MakeChain(picture.Width, picture.Height, picture.Bytes)[(isCoarse ? 1 : 0)..];
    }
}
