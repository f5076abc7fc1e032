using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace Veyrand.Game.Art;

/// <summary>The game's pictures as textures, drawn at exactly the pixel size that is asked for and kept while they are in use.</summary>
public sealed class ArtStore(GraphicsDevice device, ArtBook book) : IDisposable
{
    private const long CacheBytes = 256L * 1024 * 1024;

    private readonly Dictionary<(string Name, int Width, int Height), Entry> textures = [];
    private long bytes;
    private long clock;

    public bool Has(string name) => book.Has(name);

    /// <summary>The picture's own width and height; zero for an unknown name.</summary>
    public (float Width, float Height) GetSize(string name) => book.GetSize(name);

    /// <summary>The picture stretched to so many pixels; null when the art has none of this name.</summary>
    public Texture2D Get(string name, int width, int height)
    {
        if (!Has(name) || width <= 0 || height <= 0)
        {
            return null;
        }

        if (!textures.TryGetValue((name, width, height), out var entry))
        {
            MakeRoom((long)width * height * 4);
            entry = new Entry { Texture = Paint(width, height, canvas => book.Draw(name, canvas, width, height)) };
            textures[(name, width, height)] = entry;
        }

        entry.LastUse = ++clock;
        return entry.Texture;
    }

    /// <summary>Gives back the memory of a picture that is hardly ever shown again. Not while a frame is being drawn.</summary>
    public void Forget(string name)
    {
        foreach (var key in textures.Keys.Where(key => key.Name == name).ToList())
        {
            Remove(key);
        }
    }

    /// <summary>Makes a texture of something drawn by code.</summary>
    public Texture2D Paint(int width, int height, Action<SKCanvas> paint)
    {
        using var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            paint(canvas);
        }

        var texture = new Texture2D(device, width, height);
        texture.SetData(bitmap.Bytes);
        return texture;
    }

    public void Dispose()
    {
        foreach (var entry in textures.Values)
        {
            entry.Texture.Dispose();
        }

        book.Dispose();
    }

    private void MakeRoom(long size)
    {
        bytes += size;
        if (bytes <= CacheBytes)
        {
            return;
        }

        foreach (var (key, _) in textures.OrderBy(pair => pair.Value.LastUse).Take(textures.Count / 3).ToList())
        {
            Remove(key);
        }
    }

    private void Remove((string Name, int Width, int Height) key)
    {
        textures.Remove(key, out var entry);
        bytes -= (long)key.Width * key.Height * 4;
        entry.Texture.Dispose();
    }

    private sealed class Entry
    {
        public Texture2D Texture;
        public long LastUse;
    }
}
