using SkiaSharp;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Game.UI;

/// <content>Fetching, storing and reading the files. What a server sends is a stranger's: it is measured before it is unpacked.</content>
public static partial class Vezavodadodiz
{
    private const int MostBytes = 16 * 1024 * 1024;
    private const long MostPixels = 32L * 1024 * 1024;
    private const long MostBytesOnDisk = 256L * 1024 * 1024;
    private const int PatienceSeconds = 30;

    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);
    private static readonly SKSamplingOptions NearestPixel = new(SKFilterMode.Nearest);
    private static readonly SocketsHttpHandler Loopback = new() { UseProxy = false };
    private static HttpMessageHandler web;

    /// <summary>What answers the requests.</summary>
    internal static HttpMessageHandler Web
    {
        get => web ??= new SocketsHttpHandler();
        set => web = value;
    }

    /// <summary>Fetches a picture and stores it at <paramref name="path"/>; false when there is none to be had.</summary>
    public static async Task<bool> DownloadImageAtUrlAsync(string url, string path, int maxSize, bool isSquare, CancellationToken token = default)
    {
        // While the game's own server isn't running, its addresses lead nowhere.
        var located = GamePlatform.Web.Locate(url);
        if (!IsRemote(url) || ServerConnection.IsBelow(located, ServerConnection.OwnAddress) || !Uri.TryCreate(located, UriKind.Absolute, out var address))
        {
            Logger.LogError($"'{url}' is no address of a picture");
            return false;
        }

        try
        {
            Logger.Log("Custom image - Downloading at " + url);
            using var client = new HttpClient(address.IsLoopback ? Loopback : Web, false)
            {
                MaxResponseContentBufferSize = MostBytes,
                Timeout = TimeSpan.FromSeconds(PatienceSeconds),
            };
            var bytes = await client.GetByteArrayAsync(address, token);
            Logger.Log("Custom image - Downloaded at " + url);
            await Task.Run(
                () =>
                {
                    using var texture = Decode(bytes) ?? throw new InvalidDataException("That is no picture");
                    SaveTextureToFile(path, maxSize, isSquare, texture);
                    MakeRoom();
                },
                token);
            return true;
        }
        catch (Exception exception) when (!token.IsCancellationRequested
            && exception is HttpRequestException or OperationCanceledException or InvalidDataException or IOException or UnauthorizedAccessException)
        {
            Logger.LogError($"{url}: {exception.Message}");
            return false;
        }
    }

    /// <summary>Writes a PNG file. A square one keeps the top and the middle, where a face is, and is no larger than <paramref name="maxSize"/>.</summary>
    public static void SaveTextureToFile(string path, int maxSize, bool isSquare, SKBitmap texture)
    {
        var side = Math.Min(texture.Width, texture.Height);
        using var block = new SKBitmap();
        texture.ExtractSubset(block, isSquare ? SKRectI.Create((texture.Width - side) / 2, 0, side, side) : texture.Info.Rect);
        using var smaller = isSquare && maxSize < side ? ResizeTexture(block, maxSize, maxSize) : null;
        using var data = (smaller ?? block).Encode(SKEncodedImageFormat.Png, 100);

        // Whoever reads the file meanwhile sees all of it or nothing.
        Directory.CreateDirectory(Path.GetDirectoryName(path));
        var temporary = $"{path}.{Guid.NewGuid():N}.tmp";
        try
        {
            File.WriteAllBytes(temporary, data.ToArray());
            File.Move(temporary, path, true);
        }
        finally
        {
            Delete(temporary);
        }
    }

    /// <summary>Takes the nearest pixel, so that no colour appears which the picture doesn't have.</summary>
    public static SKBitmap ResizeTexture(SKBitmap source, int width, int height) => Resize(source, width, height, NearestPixel);

    private static SKBitmap Resize(SKBitmap source, int width, int height, SKSamplingOptions sampling) =>
        source.Resize(source.Info.WithSize(Math.Max(1, width), Math.Max(1, height)), sampling);

    /// <summary>Keeps the newest pictures that fit.</summary>
    private static void MakeRoom()
    {
        var bytes = 0L;
        foreach (var file in Directory.CreateDirectory(GetCacheFolder()).GetFiles("*.jpg").OrderByDescending(file => file.LastWriteTimeUtc))
        {
            if ((bytes += file.Length) > MostBytesOnDisk)
            {
                Delete(file.FullName);
            }
        }
    }

    private static SKBitmap Decode(byte[] bytes)
    {
        using var data = SKData.CreateCopy(bytes);
        using var codec = SKCodec.Create(data);
        if (codec == null || (long)codec.Info.Width * codec.Info.Height > MostPixels)
        {
            return null;
        }

        var bitmap = new SKBitmap(new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        if (codec.GetPixels(bitmap.Info, bitmap.GetPixels()) == SKCodecResult.Success)
        {
            return bitmap;
        }

        bitmap.Dispose();
        return null;
    }

    /// <summary>The picture within its largest size, then halved again and again, so that it stays smooth however small it is drawn.</summary>
    private static List<(SKSizeI Size, byte[] Pixels)> ReadLevels(string path, int maxSize)
    {
        SKBitmap level;
        try
        {
            level = Decode(File.ReadAllBytes(path));
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return null;
        }

        if (level == null)
        {
            return null;
        }

        var scale = Math.Min(1f, maxSize / (float)Math.Max(level.Width, level.Height));
        var (width, height) = ((int)MathF.Round(level.Width * scale), (int)MathF.Round(level.Height * scale));
        var levels = new List<(SKSizeI, byte[])>();
        do
        {
            using var larger = level;
            level = levels.Count == 0 ? ResizeTexture(larger, width, height) : Resize(larger, width, height, Smooth);
            levels.Add((level.Info.Size, level.Bytes));
            (width, height) = (level.Width / 2, level.Height / 2);
        }
        while (width > 0 || height > 0);

        level.Dispose();
        return levels;
    }

    private static void Delete(string path)
    {
        try
        {
            File.Delete(path);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Logger.LogException(exception);
        }
    }
}
