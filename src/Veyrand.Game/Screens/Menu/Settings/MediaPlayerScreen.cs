using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Menu;

/// <summary>The piece of music that is playing, with the way to the one before and the one after it.</summary>
public sealed class MediaPlayerScreen : AbstractScreen
{
    private const int MusicChannel = 0;
    private const string DefaultArtworkSprite = "lyre";

    private MusicTrackMetadata currentTrack;
    private AudioClip playingClip;

    public Picture TrackMediaImage;
    public RichLabel TrackNameLabel;
    public RichLabel SilenceLabel;

    private static MusicMetadatas MusicMetadatas => CatalogueShelf.Get<MusicMetadatas>("music");

    public static string GetScreenLink() => "Common/MediaPlayer";

    public override string GetScreenNameForAnalytics() => "SCREEN_MEDIA_PLAYER";

    public override void OnNavigateTo(INavigationArgs args, bool fromBack) => UpdateUi();

    public void OnPreviousClick() => ChangeClipIndex(-1);

    public void OnNextClick() => ChangeClipIndex(1);

    // When a piece ends, another begins by itself.
    protected override void Update(float seconds)
    {
        base.Update(seconds);
        var clip = GamePlatform.Audio.GetMusicChannel(MusicChannel).Clip;
        if (clip != playingClip)
        {
            playingClip = clip;
            currentTrack = MusicMetadatas.GetMusicMetadataFromAudioClip(clip);
            UpdateUi();
        }
    }

    private void ChangeClipIndex(int change)
    {
        var tracks = MusicMetadatas.ListMusicTracks;
        var selectedTrackIndex = tracks.IndexOf(currentTrack) + change;
        currentTrack = tracks[selectedTrackIndex < 0 ? tracks.Count - 1 : selectedTrackIndex % tracks.Count];
        if (FxManager.Instance?.GetAudioClipFromName(currentTrack.AudioClipName) is { } clip)
        {
            FxManager.Instance.PlayMusicOnChannel(MusicChannel, clip, true, false);
        }

        UpdateUi();
    }

    private void UpdateUi()
    {
        SilenceLabel.Visible = !IsSoundEnabled();
        TrackNameLabel.Text = currentTrack?.GetName() ?? GetString("media_player_none");
        TrackMediaImage.Sprite = currentTrack?.MusicCoverSprite?.Name ?? DefaultArtworkSprite;
        Vezavodadodiz.Cover(TrackMediaImage, currentTrack?.MusicCoverSprite == null ? currentTrack?.MusicCoverImageUrl : null, Vezavodadodiz.PageSize);
    }
}
