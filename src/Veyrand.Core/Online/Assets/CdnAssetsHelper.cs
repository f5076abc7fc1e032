using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Online;

/// <summary>The optional assets. Nothing comes from a server: they are the pieces of music, which this computer records for itself.</summary>
public static class CdnAssetsHelper
{
    public static bool AreAdditionalAssetsAvailableForDownload => !Pieces.TrueForAll(GamePlatform.Audio.IsPrepared);

    public static bool HasDownloadedAssets => Pieces.Exists(GamePlatform.Audio.IsPrepared);

    private static List<AudioClip> Pieces => CatalogueShelf.Get<FxMetadatas>("sounds").BackgroundMusics;

    /// <summary>Makes what is missing and tells after each piece how many percent are there. Fails when one can't be kept.</summary>
    public static async Task LoadCdn(Action<int> progressCallback)
    {
        var pieces = Pieces;
        for (var i = 0; i < pieces.Count; i++)
        {
            await GamePlatform.Audio.Prepare(pieces[i]);
            progressCallback?.Invoke((i + 1) * 100 / pieces.Count);
        }
    }

    public static void ClearDownloadedAssets() => Pieces.ForEach(GamePlatform.Audio.Discard);
}
