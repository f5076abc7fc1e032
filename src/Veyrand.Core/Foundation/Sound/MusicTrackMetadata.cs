using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Foundation;

/// <summary>A piece of background music with its name and its cover.</summary>
public class MusicTrackMetadata : VeyrandGenericMetadataEntity
{
    public Sprite MusicCoverSprite;
    public string MusicCoverImageUrl;

    /// <summary>The clip of the sound catalogue that is this piece.</summary>
    [MustBeSet]
    public string AudioClipName;
}
