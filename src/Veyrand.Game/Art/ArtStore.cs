using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using Svg.Skia;

namespace Veyrand.Game;

/// <summary>
/// The game's pictures as textures. Vector art is drawn at exactly the pixel size that is asked for and kept while it is
/// in use; a painter draws names that no file has, such as portraits.
/// </summary>
public sealed class ArtStore : IDisposable
{
    private const long CacheBytes = 256L * 1024 * 1024;
    private static readonly string[] Extensions = [".svg", ".png", ".jpg"];

    private readonly GraphicsDevice device;
    private readonly Dictionary<string, string> files = new(StringComparer.Ordinal);
    private readonly Dictionary<string, Source> sources = new(StringComparer.Ordinal);
    private readonly Dictionary<(string Name, int Width, int Height), Entry> textures = [];
    private readonly List<(string Prefix, int Size, Action<string, SKCanvas, int, int> Paint)> painters = [];
    private long bytes;
    private long clock;

    /// <summary>Finds pictures below these folders by their path without extension, or by their bare name.</summary>
    public ArtStore(GraphicsDevice device, params string[] folders)
    {
        this.device = device;
        foreach (var folder in folders.Where(Directory.Exists))
        {
            foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
            {
                if (Extensions.Contains(Path.GetExtension(file)))
                {
                    files.TryAdd(Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/'), file);
                    files.TryAdd(Path.GetFileNameWithoutExtension(file), file);
                }
            }
        }
    }

    /// <summary>Names beginning with this prefix are drawn by code into a canvas of the asked pixel size; their own size is a square.</summary>
    public void AddPainter(string prefix, int size, Action<string, SKCanvas, int, int> paint) => painters.Add((prefix, size, paint));

    public bool Has(string name) =>
        !string.IsNullOrEmpty(name) && (files.ContainsKey(name) || FindPainter(name).Paint != null);

    /// <summary>The picture's own width and height; a square for what a painter draws; zero for an unknown name.</summary>
    public (float Width, float Height) GetSize(string name)
    {
        if (!Has(name))
        {
            return (0f, 0f);
        }

        if (files.ContainsKey(name))
        {
            return Open(name).Size;
        }

        var size = FindPainter(name).Size;
        return (size, size);
    }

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
            entry = new Entry { Texture = Draw(name, width, height) };
            textures[(name, width, height)] = entry;
        }

        entry.LastUse = ++clock;
        return entry.Texture;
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

        foreach (var source in sources.Values)
        {
            source.Dispose();
        }
    }

    private (string Prefix, int Size, Action<string, SKCanvas, int, int> Paint) FindPainter(string name) =>
        painters.Find(painter => name.StartsWith(painter.Prefix, StringComparison.Ordinal));

    private Texture2D Draw(string name, int width, int height)
    {
        if (!files.ContainsKey(name))
        {
            var painter = FindPainter(name);
            return Paint(width, height, canvas => painter.Paint(name, canvas, width, height));
        }

        var source = Open(name);
        return Paint(width, height, canvas =>
        {
            canvas.Scale(width / source.Size.Width, height / source.Size.Height);
            if (source.Vector != null)
            {
                canvas.Translate(-source.Vector.Picture.CullRect.Left, -source.Vector.Picture.CullRect.Top);
                canvas.DrawPicture(source.Vector.Picture);
            }
            else
            {
                canvas.DrawImage(source.Image, 0f, 0f, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            }
        });
    }

    private Source Open(string name)
    {
        if (sources.TryGetValue(name, out var source))
        {
            return source;
        }

        var file = files[name];
        source = new Source();
        if (Path.GetExtension(file) == ".svg")
        {
            source.Vector = new SKSvg();
            if (source.Vector.Load(file) == null)
            {
                throw new InvalidDataException($"{file} is not a picture");
            }

            source.Size = (source.Vector.Picture.CullRect.Width, source.Vector.Picture.CullRect.Height);
        }
        else
        {
            source.Image = SKImage.FromEncodedData(file) ?? throw new InvalidDataException($"{file} is not a picture");
            source.Size = (source.Image.Width, source.Image.Height);
        }

        sources[name] = source;
        return source;
    }

    private void MakeRoom(long size)
    {
        bytes += size;
        if (bytes <= CacheBytes)
        {
            return;
        }

        foreach (var (key, entry) in textures.OrderBy(pair => pair.Value.LastUse).Take(textures.Count / 3).ToList())
        {
            textures.Remove(key);
            bytes -= (long)key.Width * key.Height * 4;
            entry.Texture.Dispose();
        }
    }

    private sealed class Entry
    {
        public Texture2D Texture;
        public long LastUse;
    }

    private sealed class Source : IDisposable
    {
        public SKSvg Vector;
        public SKImage Image;
        public (float Width, float Height) Size;

        public void Dispose()
        {
            Vector?.Dispose();
            Image?.Dispose();
        }
    }
}
