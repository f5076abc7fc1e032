using System.Security.Cryptography;
using System.Text;
using Microsoft.Xna.Framework.Graphics;
using SkiaSharp;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Game.Host;

namespace Veyrand.Game.UI;

/// <summary>The remote image cache: shows pictures from the web, fetched once and kept on disk and in memory.</summary>
public static partial class Vezavodadodiz
{
    /// <summary>The longest side of a picture that fills a page.</summary>
    public const int PageSize = 1920;

    /// <summary>The longest side of a picture in a row of a list.</summary>
    public const int IconSize = 512;

    private const long MostPixelsInMemory = 32L * 1024 * 1024;

    private static readonly Dictionary<(string Url, int MaxSize), Texture2D> MemoryCache = [];

    public static bool IsRemote(string path) => ContentServer.IsTrusted(path);

    /// <summary>True when the picture can be shown without the web.</summary>
    public static bool IsCached(string url) => !string.IsNullOrEmpty(url) && File.Exists(GetPath(url));

    /// <summary>Takes the picture out of the cache.</summary>
    public static void Forget(string url) => Delete(GetPath(url));

    public static string Sha1(string text) => BitConverter.ToString(SHA1.HashData(Encoding.ASCII.GetBytes(text)));

    public static string GetCacheFolder() => SaveManager.DetermineSavePath(nameof(Vezavodadodiz));

    /// <summary>
    /// Lays the picture over what the image shows, and tells whether it could. Nobody is told when the caller or the image has
    /// gone meanwhile, or the image was given another picture. Without a caller nothing is downloaded.
    /// </summary>
    public static void LoadSpriteIntoImage(Component caller, Picture image, string url, Action<bool> loadingCallback, int maxSize)
    {
        if (string.IsNullOrEmpty(url))
        {
            Logger.LogError("Trying to load an image with an empty url");
        }
        else if (caller != null || IsCached(url))
        {
            var request = PictureRequest.Of(image);
            request.Run(async () =>
            {
                var isShown = await Load(request, url, maxSize, true, caller?.Life ?? default);
                loadingCallback?.Invoke(isShown);
            });
        }
    }

    /// <summary>For rows and pages that are filled again and again: an empty address takes the web picture away, the same one leaves it be.</summary>
    public static void Cover(Picture image, string url, int maxSize, bool isUsingMemoryCache = true)
    {
        if (string.IsNullOrEmpty(url))
        {
            image.GetComponent<PictureRequest>()?.Drop();
        }
        else if (PictureRequest.Of(image) is var request && request.Url != url)
        {
            request.Run(() => Load(request, url, maxSize, isUsingMemoryCache, default));
        }
    }

    /// <summary>Shows what may be a name of the game's art or an address; <paramref name="standIn"/> shows while there is neither.</summary>
    public static void ShowArtOrAddress(Picture image, string path, string standIn)
    {
        image.Sprite = string.IsNullOrEmpty(path) || IsRemote(path) ? standIn : path;
        Cover(image, IsRemote(path) ? path : null, PageSize);
    }

    /// <summary>Fails when the picture can't be had; cancelled when the image goes first.</summary>
    public static async Task LoadSpriteIntoImageAsync(Picture image, string url, bool isUsingMemoryCache)
    {
        ArgumentException.ThrowIfNullOrEmpty(url);
        if (!await Load(PictureRequest.Of(image), url, PageSize, isUsingMemoryCache, default))
        {
            throw new IOException("Couldn't load image at url " + url);
        }
    }

    public static void LoadSpriteIntoImageAndForget(Picture image, string url, bool isUsingMemoryCache) => Cover(image, url, PageSize, isUsingMemoryCache);

    /// <summary>Textures don't outlive their window.</summary>
    internal static void ClearMemory()
    {
        foreach (var texture in MemoryCache.Values)
        {
            texture.Dispose();
        }

        MemoryCache.Clear();
    }

    /// <summary>The picture's file in the cache, unless only the optional files have it.</summary>
    private static string GetPath(string url)
    {
        var (own, cdn) = (GetCacheFolder() + Sha1(url) + ".jpg", CdnAssetsHelper.Instance);
        return !File.Exists(own) && cdn.GetCdnFileEntryFromUrl(url) is { } entry && cdn.GetCdnPathForFile(entry) is var path && File.Exists(path) ? path : own;
    }

    private static async Task<bool> Load(PictureRequest request, string url, int maxSize, bool isUsingMemoryCache, CancellationToken callerLife)
    {
        using var wanted = CancellationTokenSource.CreateLinkedTokenSource(request.Begin(url), callerLife);
        var token = wanted.Token;
        if (isUsingMemoryCache && MemoryCache.TryGetValue((url, maxSize), out var known))
        {
            request.Show(known, false);
            return true;
        }

        var path = GetPath(url);
        var isOnDisk = File.Exists(path) || await DownloadImageAtUrlAsync(url, path, maxSize, false, token);
        token.ThrowIfCancellationRequested();
        if (!isOnDisk)
        {
            Logger.Log("Couldn't load image at url " + url);
            return false;
        }

        return await LoadSpriteFromPath(request, url, path, maxSize, isUsingMemoryCache, token);
    }

    private static async Task<bool> LoadSpriteFromPath(
        PictureRequest request, string url, string path, int maxSize, bool isUsingMemoryCache, CancellationToken token)
    {
        var levels = await Task.Run(() => ReadLevels(path, maxSize), token);
        token.ThrowIfCancellationRequested();
        if (levels == null)
        {
            Logger.Log($"Corrupted cache image for {url} at path {path}. Deleting");
            Delete(path);
            return false;
        }

        // A kept texture may be on show anywhere, so none is ever dropped: once the memory is full, each image owns its picture.
        if (!isUsingMemoryCache || MemoryCache.Values.Sum(texture => (long)texture.Width * texture.Height) > MostPixelsInMemory)
        {
            request.Show(CreateTexture(levels), true);
            return true;
        }

        // Another image may have asked for the same picture meanwhile.
        request.Show(MemoryCache[(url, maxSize)] = MemoryCache.GetValueOrDefault((url, maxSize)) ?? CreateTexture(levels), false);
        return true;
    }

    private static Texture2D CreateTexture(List<(SKSizeI Size, byte[] Pixels)> levels)
    {
        var texture = new Texture2D(VeyrandWindow.Current.GraphicsDevice, levels[0].Size.Width, levels[0].Size.Height, true, SurfaceFormat.Color);
        for (var level = 0; level < levels.Count; level++)
        {
            texture.SetData(level, null, levels[level].Pixels, 0, levels[level].Pixels.Length);
        }

        return texture;
    }
}
