using System.Collections.Concurrent;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace Veyrand.Game;

/// <summary>The painted earth. Its tiles are read in the background and appear over a rough picture of the whole.</summary>
public sealed class EarthTiles : IDisposable
{
    /// <summary>The side of a tile on the sheet, and how far its picture reaches over on every side.</summary>
    private const int TileSize = 1024;
    private const int Margin = 8;

    private readonly GraphicsDevice device;
    private readonly string folder;
    private readonly Dictionary<(int Column, int Row), Texture2D> tiles = [];
    private readonly HashSet<(int Column, int Row)> asked = [];
    private readonly ConcurrentQueue<(int Column, int Row, List<MipLevel> Levels)> ready = new();
    private readonly CancellationTokenSource closing = new();
    private readonly SemaphoreSlim readers = new(3);
    private readonly Texture2D overview;
    private readonly Texture2D sea;
    private readonly Vector2 sheetSize;

    public EarthTiles(GraphicsDevice device, string contentPath, Vector2 sheetSize)
    {
        this.device = device;
        this.sheetSize = sheetSize;
        folder = Path.Combine(contentPath, "map", "earth");
        sea = new Texture2D(device, 1, 1);
        sea.SetData([new Color(178, 199, 194)]);
        overview = MipLevel.MakeTexture(device, ReadLevels(Path.Combine(folder, "overview.jpg"), 0));
    }

    /// <summary>One level of detail at a time: mixing two costs a machine without a graphics card twice as much.</summary>
    public SamplerState Sampler { get; } = new()
    {
        Filter = TextureFilter.LinearMipPoint,
        AddressU = TextureAddressMode.Clamp,
        AddressV = TextureAddressMode.Clamp,
        MipMapLevelOfDetailBias = -0.2f,
    };

    /// <summary>Half as many pixels each way, for weak machines. Holds for tiles that are read from now on.</summary>
    public bool IsCoarse { get; private set; }

    public bool IsComplete => ready.IsEmpty && tiles.Count == asked.Count;

    public void SetCoarse(bool isCoarse)
    {
        if (isCoarse != IsCoarse)
        {
            IsCoarse = isCoarse;
            foreach (var tile in tiles.Values)
            {
                tile.Dispose();
            }

            tiles.Clear();
            asked.Clear();
        }
    }

    /// <summary>Begins to read every tile of this part of the sheet.</summary>
    public void Ask(RectangleF part)
    {
        for (var row = Math.Max(0, (int)(part.Y / TileSize)); row * TileSize < Math.Min(part.Bottom, sheetSize.Y); row++)
        {
            for (var column = Math.Max(0, (int)(part.X / TileSize)); column * TileSize < Math.Min(part.Right, sheetSize.X); column++)
            {
                if (asked.Add((column, row)))
                {
                    _ = ReadTile(column, row, IsCoarse ? 1 : 0);
                }
            }
        }
    }

    /// <summary>Takes over at most one tile that was read, so that no frame is late.</summary>
    public bool Update()
    {
        if (!ready.TryDequeue(out var tile))
        {
            return false;
        }

        if (!tiles.ContainsKey((tile.Column, tile.Row)))
        {
            tiles[(tile.Column, tile.Row)] = MipLevel.MakeTexture(device, tile.Levels);
        }

        return true;
    }

    public void Draw(SpriteBatch batch, MapCamera camera)
    {
        var view = camera.View;
        var shown = tiles.Where(tile => view.Intersects(PlaceOf(tile.Key))).ToList();
        batch.Begin(SpriteSortMode.Deferred, BlendState.Opaque, Sampler, null, null, null, camera.GetTransform());
        if (!new RectangleF(0f, 0f, sheetSize.X, sheetSize.Y).Contains(view))
        {
            // Beyond the sheet lies open sea: it shows only beside panels that cover it, or on the whole plane.
            batch.Draw(sea, new Vector2(view.X, view.Y), null, Color.White, 0f, Vector2.Zero, new Vector2(view.Width, view.Height), SpriteEffects.None, 0f);
        }

        if (!IsComplete)
        {
            batch.Draw(overview, Vector2.Zero, null, Color.White, 0f, Vector2.Zero, sheetSize / new Vector2(overview.Width, overview.Height), SpriteEffects.None, 0f);
        }

        foreach (var (key, texture) in shown)
        {
            var detail = texture.Width / (float)(TileSize + (2 * Margin));
            var source = new Rectangle((int)(Margin * detail), (int)(Margin * detail), (int)(TileSize * detail), (int)(TileSize * detail));
            batch.Draw(texture, new Vector2(key.Column, key.Row) * TileSize, source, Color.White, 0f, Vector2.Zero, 1f / detail, SpriteEffects.None, 0f);
        }

        batch.End();
    }

    public void Dispose()
    {
        closing.Cancel();
        Sampler.Dispose();
        overview.Dispose();
        sea.Dispose();
        foreach (var tile in tiles.Values)
        {
            tile.Dispose();
        }
    }

    private static RectangleF PlaceOf((int Column, int Row) tile) => new(tile.Column * TileSize, tile.Row * TileSize, TileSize, TileSize);

    private async Task ReadTile(int column, int row, int skippedLevels)
    {
        try
        {
            await readers.WaitAsync(closing.Token).ConfigureAwait(false);
            try
            {
                var levels = await Task.Run(() => ReadLevels(Path.Combine(folder, $"{column}-{row}.jpg"), skippedLevels), closing.Token).ConfigureAwait(false);
                ready.Enqueue((column, row, levels));
            }
            finally
            {
                readers.Release();
            }
        }
        catch (OperationCanceledException)
        {
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException)
        {
            // The rough picture stays where a tile cannot be read.
            GamePlatform.Host?.WriteLog(LogKind.Error, exception.Message);
        }
    }

    /// <summary>The picture and its halves, quarters and so on down to one pixel.</summary>
    private static List<MipLevel> ReadLevels(string file, int skippedLevels)
    {
        using var picture = SKBitmap.Decode(file) ?? throw new InvalidDataException(file + " is not a picture");
        using var bitmap = picture.Copy(SKColorType.Rgba8888);
        var levels = MipLevel.MakeChain(bitmap.Width, bitmap.Height, bitmap.Bytes);
        return levels.GetRange(skippedLevels, levels.Count - skippedLevels);
    }
}
