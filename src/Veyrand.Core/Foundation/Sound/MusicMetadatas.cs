using Veyrand.Core.Platform;

namespace Veyrand.Core.Foundation;

/// <summary>What the music player can show: every piece of background music.</summary>
[Catalogue("music")]
public class MusicMetadatas
{
    public List<MusicTrackMetadata> ListMusicTracks = [];

    /// <summary>The piece that a clip plays; null when it is none of them.</summary>
    public MusicTrackMetadata GetMusicMetadataFromAudioClip(AudioClip audioClip) =>
        ListMusicTracks.Find(track => track.AudioClipName == audioClip?.Name);
}
