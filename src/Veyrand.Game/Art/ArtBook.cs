using System.Collections.Concurrent;
using SkiaSharp;
using Svg.Skia;
using Veyrand.Core.Platform;

namespace Veyrand.Game.Art;

/// <summary>All pictures of the game by name, drawn onto any canvas: those in files, and those that code paints, such as portraits.</summary>
public sealed class ArtBook : IDisposable
{
    private static readonly string[] Extensions = [".svg", ".png", ".jpg"];

    /// <summary>Before a picture's name: its shape in plain white, to be tinted.</summary>
    public const string ShapePrefix = "shape/";

    private readonly Dictionary<string, string> files = new(StringComparer.Ordinal);
    private readonly ConcurrentDictionary<string, Lazy<Source>> sources = new(StringComparer.Ordinal);
    private readonly ConcurrentDictionary<string, bool> damagedFiles = new(StringComparer.Ordinal);
    private readonly List<Painter> painters = [];
    private volatile bool isClosed;

    /// <summary>Finds pictures below these folders by their path without extension; those no deeper than one folder also by their bare name.</summary>
    public ArtBook(params string[] folders)
    {
        foreach (var folder in folders.Where(Directory.Exists))
        {
            foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
            {
                if (Extensions.Contains(Path.GetExtension(file)))
                {
                    var name = Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/');
                    files.TryAdd(name, file);
                    if (name.Count(letter => letter == '/') < 2)
                    {
                        files.TryAdd(Path.GetFileNameWithoutExtension(file), file);
                    }
                }
            }
        }
    }

    /// <summary>The game's own book: its art folders and its painters.</summary>
    public static ArtBook Open(string contentPath)
    {
        var book = new ArtBook(Path.Combine(contentPath, "art"), Path.Combine(contentPath, "screens/theme"));
        book.AddPainter(ShapePrefix, (100, 100), book.PaintShape);
        book.AddPainter("theme/", (512, 512), MaterialPainter.Paint);
        book.AddPainter("portraits/", (200, 200), PortraitPainter.Paint);
        book.AddPainter("blazons/kingdoms/", (120, 120), ShieldPainter.Paint);
        book.AddPainter("blazons/dynasties/", (120, 120), ShieldPainter.Paint);
        book.AddPainter("events/", (600, 400), new ScenePainter(book).Paint);
        var emblems = new EmblemPainter(book, Path.Combine(contentPath, "art/emblems.json"));
        book.AddPainter(emblems.Knows, (100, 100), emblems.Paint);
        return book;
    }

    /// <summary>Names beginning with this prefix are drawn by code into a canvas of the asked pixel size; a file of the same name wins.</summary>
    public void AddPainter(string prefix, (float Width, float Height) size, Action<string, SKCanvas, int, int> paint) =>
        AddPainter(name => name.StartsWith(prefix, StringComparison.Ordinal), size, paint);

    public void AddPainter(Predicate<string> knows, (float Width, float Height) size, Action<string, SKCanvas, int, int> paint) =>
        painters.Add(new Painter(knows, size, paint));

    /// <summary>A file that can't be read counts as missing, once somebody has asked for it.</summary>
    public bool Has(string name) => !string.IsNullOrEmpty(name)
        && (files.TryGetValue(name, out var file) ? !damagedFiles.ContainsKey(file) : FindPainter(name) != null);

    /// <summary>The picture's own width and height; zero for an unknown name.</summary>
    public (float Width, float Height) GetSize(string name) =>
        !Has(name) ? (0f, 0f) : files.TryGetValue(name, out var file) ? Find(file)?.Size ?? (0f, 0f) : FindPainter(name).Size;

    /// <summary>Draws the picture stretched to so many pixels; nothing for an unknown name.</summary>
    public void Draw(string name, SKCanvas canvas, int width, int height)
    {
        if (!Has(name))
        {
            return;
        }

        canvas.Save();
        if (files.TryGetValue(name, out var file))
        {
            DrawSource(Find(file), canvas, width, height);
        }
        else
        {
            FindPainter(name).Paint(name, canvas, width, height);
        }

        canvas.Restore();
    }

    /// <summary>Draws a picture that has a file at its own size.</summary>
    public void DrawOwnSize(string name, SKCanvas canvas)
    {
        if (files.TryGetValue(name, out var file) && Find(file) is { } source)
        {
            canvas.Save();
            DrawSource(source, canvas, source.Size.Width, source.Size.Height);
            canvas.Restore();
        }
    }

    /// <summary>Reads the files on a quiet thread before anybody needs them, so that no picture holds up a frame.</summary>
    public Task ReadAhead() => Task.Factory.StartNew(ReadAll, CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default);

    public void Dispose()
    {
        isClosed = true;
        foreach (var source in sources.Values.Where(source => source.IsValueCreated))
        {
            source.Value.Dispose();
        }
    }

    private void ReadAll()
    {
        Thread.CurrentThread.Priority = ThreadPriority.BelowNormal;
        foreach (var file in files.Values.Distinct().ToList())
        {
            if (isClosed)
            {
                return;
            }

            try
            {
                ReadOnce(file);
            }
            catch (Exception)
            {
                // Whoever asks for this picture is told.
            }
        }
    }

    private void PaintShape(string name, SKCanvas canvas, int width, int height)
    {
        using var filter = SKColorFilter.CreateBlendMode(SKColors.White, SKBlendMode.SrcIn);
        using var paint = new SKPaint { ColorFilter = filter };
        canvas.SaveLayer(paint);
        Draw(name[ShapePrefix.Length..], canvas, width, height);
        canvas.Restore();
    }

    private static void DrawSource(Source source, SKCanvas canvas, float width, float height)
    {
        if (source == null)
        {
            return;
        }

        canvas.Scale(width / source.Size.Width, height / source.Size.Height);
        if (source.Vector != null)
        {
            canvas.Translate(-source.Vector.CullRect.Left, -source.Vector.CullRect.Top);
            canvas.DrawPicture(source.Vector);
        }
        else
        {
            canvas.DrawImage(source.Image, 0f, 0f, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }
    }

    private Painter FindPainter(string name) => painters.Find(painter => painter.Knows(name));

    /// <summary>Null for a file that can't be read: the game goes on without the picture.</summary>
    private Source Find(string file)
    {
        if (damagedFiles.ContainsKey(file))
        {
            return null;
        }

        try
        {
            return ReadOnce(file);
        }
        catch (Exception exception)
        {
            damagedFiles[file] = true;
            GamePlatform.Host.WriteLog(LogKind.Exception, $"The picture {file} can't be read: {exception.Message}", exception.ToString());
            return null;
        }
    }

    private Source ReadOnce(string file) => sources.GetOrAdd(file, _ => new Lazy<Source>(() => Read(file))).Value;

    private static Source Read(string file)
    {
        var source = new Source();
        if (Path.GetExtension(file) == ".svg")
        {
            source.Vector = ReadVector(file);
            source.Size = (source.Vector.CullRect.Width, source.Vector.CullRect.Height);
        }
        else
        {
            source.Image = SKImage.FromEncodedData(file) ?? throw new InvalidDataException($"{file} is not a picture");
            source.Size = (source.Image.Width, source.Image.Height);
        }

        return source;
    }

    /// <summary>Keeps the strokes alone: the reader's own document is many times as large, and nobody asks for it again.</summary>
    private static SKPicture ReadVector(string file)
    {
        using var reader = new SKSvg();
        var drawing = reader.Load(file) ?? throw new InvalidDataException($"{file} is not a picture");
        using var recorder = new SKPictureRecorder();
        recorder.BeginRecording(drawing.CullRect).DrawPicture(drawing);
        return recorder.EndRecording();
    }

    private sealed record Painter(Predicate<string> Knows, (float Width, float Height) Size, Action<string, SKCanvas, int, int> Paint);

    private sealed class Source : IDisposable
    {
        public SKPicture Vector;
        public SKImage Image;
        public (float Width, float Height) Size;

        public void Dispose()
        {
            Vector?.Dispose();
            Image?.Dispose();
        }
    }
}
