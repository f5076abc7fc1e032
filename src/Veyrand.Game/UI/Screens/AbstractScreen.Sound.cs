using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Game.UI;

/// <content>Sounds and music of a screen.</content>
public abstract partial class AbstractScreen
{
    private const int MainChannel = 0;
    private const int ScreenChannel = 1;

    protected readonly List<ISoundPlayback> listSfxAudioSources = [];
    protected bool shouldRestoreMainMusicWhenLeaving;

    /// <summary>Plays a sound that ends when the player leaves the screen, if <paramref name="shouldAutoDestroy"/>.</summary>
    public void PlayAudioClip(AudioClip clip, bool shouldAutoDestroy, bool shouldModulate = false, float volume = 1f, bool shouldLoop = false)
    {
        var sound = FxManager.Instance?.PlaySound(clip, shouldModulate, volume, shouldLoop);
        if (sound != null && shouldAutoDestroy)
        {
            listSfxAudioSources.Add(sound);
        }
    }

    /// <summary>Plays a sound of the content by its name.</summary>
    public void LoadAudioClip(string cdnAssetId, bool shouldAutoDestroy, bool shouldLoop = false) =>
        PlayAudioClip(new AudioClip(cdnAssetId), shouldAutoDestroy, false, 1f, shouldLoop);

    /// <summary>Plays the screen's own music in place of the main one.</summary>
    public void PlayBackgroundMusicIfAvailable(string cdnId, bool shouldRestoreMainMusicWhenLeaving = true, float volume = 1f)
    {
        if (string.IsNullOrEmpty(cdnId) || !GamePlatform.Audio.HasClip(cdnId))
        {
            return;
        }

        FxManager.Instance?.PlayMusicOnChannel(ScreenChannel, new AudioClip(cdnId), true, true, volume);
        this.shouldRestoreMainMusicWhenLeaving = shouldRestoreMainMusicWhenLeaving;
    }

    private void RestoreMainMusic()
    {
        if (shouldRestoreMainMusicWhenLeaving)
        {
            shouldRestoreMainMusicWhenLeaving = false;
            FxManager.Instance?.PlayMusicOnChannel(MainChannel, -1, true, false);
        }
    }

    private void StopSounds()
    {
        listSfxAudioSources.ForEach(sound => sound.Stop());
        listSfxAudioSources.Clear();
    }
}
