using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;

namespace Veyrand.Game.Art;

/// <summary>The game's pictures as textures, drawn at exactly the pixel size that is asked for and kept while they are in use.</summary>
public sealed class ArtStore(GraphicsDevice device, ArtBook book) : IDisposable
{
    private const long CacheBytes = 256L * 1024 * 1024;

    /// <summary>Pictures up to so many pixels wide and high share their textures.</summary>
    private const int LargestShared = 128;

    private readonly Dictionary<(string Name, int Width, int Height), ArtPicture> pictures = [];
    private readonly Dictionary<Texture2D, long> lastUses = [];
    private readonly Dictionary<string, (float Width, float Height)> sizes = [];
    private readonly PictureSheet sheet = new(device);
    private long clock;

    public bool Has(string name) => book.Has(name);

    /// <summary>The picture's own width and height; zero for an unknown name.</summary>
    public (float Width, float Height) GetSize(string name)
    {
        if (string.IsNullOrEmpty(name))
        {
            return (0f, 0f);
        }

        if (!sizes.TryGetValue(name, out var size))
        {
            size = sizes[name] = book.GetSize(name);
        }

        return size;
    }

    /// <summary>The picture stretched to so many pixels; null when the art has none of this name.</summary>
    public ArtPicture Get(string name, int width, int height)
    {
        if (string.IsNullOrEmpty(name) || width <= 0 || height <= 0)
        {
            return null;
        }

        if (!pictures.TryGetValue((name, width, height), out var picture))
        {
            if (!Has(name))
            {
                return null;
            }

            MakeRoom();
            using var bitmap = Draw(width, height, canvas => book.Draw(name, canvas, width, height));
            picture = Math.Max(width, height) <= LargestShared ? sheet.Add(bitmap) : new ArtPicture(MakeTexture(bitmap));
            pictures[(name, width, height)] = picture;
        }

        lastUses[picture.Texture] = ++clock;
        return picture;
    }

    /// <summary>Gives back the memory of a large picture that is hardly ever shown again. Not while a frame is being drawn.</summary>
    public void Forget(string name) =>
        Remove(pictures.Where(pair => pair.Key.Name == name && pair.Value.Place == pair.Value.Texture.Bounds).Select(pair => pair.Value.Texture));

    /// <summary>Makes a texture of something drawn by code.</summary>
    public Texture2D Paint(int width, int height, Action<SKCanvas> paint)
    {
        using var bitmap = Draw(width, height, paint);
        return MakeTexture(bitmap);
    }

    public static SKBitmap Draw(int width, int height, Action<SKCanvas> paint)
    {
        var bitmap = new SKBitmap(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        paint(canvas);
        return bitmap;
    }

    public void Dispose()
    {
        foreach (var texture in lastUses.Keys)
        {
            texture.Dispose();
        }

        book.Dispose();
    }

    private Texture2D MakeTexture(SKBitmap bitmap)
    {
        var texture = new Texture2D(device, bitmap.Width, bitmap.Height);
        texture.SetData(bitmap.Bytes);
        return texture;
    }

    private void MakeRoom()
    {
        if (lastUses.Keys.Sum(texture => (long)texture.Width * texture.Height * 4) > CacheBytes)
        {
            Remove(lastUses.OrderBy(use => use.Value).Take(lastUses.Count / 3).Select(use => use.Key));
        }
    }

    private void Remove(IEnumerable<Texture2D> textures)
    {
        foreach (var texture in textures.ToList())
        {
            lastUses.Remove(texture);
            texture.Dispose();
        }

        foreach (var (key, picture) in pictures)
        {
            if (picture.Texture.IsDisposed)
            {
                pictures.Remove(key);
            }
        }
    }
}
