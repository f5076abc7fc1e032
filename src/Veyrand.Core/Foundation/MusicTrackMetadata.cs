namespace Veyrand.Core;

/// <summary>A piece of background music with its name and its cover.</summary>
public class MusicTrackMetadata : VeyrandGenericMetadataEntity
{
    public Sprite MusicCoverSprite;
    public string MusicCoverImageUrl;

    /// <summary>The clip of the sound catalogue that is this piece.</summary>
    [MustBeSet]
    public string AudioClipName;
}
