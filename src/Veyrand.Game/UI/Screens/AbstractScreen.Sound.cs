using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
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

    /// <summary>Plays a downloaded sound, or without it the game's own of that name.</summary>
    public void LoadAudioClip(string cdnAssetId, bool shouldAutoDestroy, bool shouldLoop = false) => Run(async () =>
    {
        if (await FindClip(cdnAssetId, cdnAssetId) is { } clip)
        {
            PlayAudioClip(clip, shouldAutoDestroy, shouldModulate: false, 1f, shouldLoop);
        }
        else if (!CdnAssetsHelper.Instance.AreAdditionalAssetsAvailableForDownload)
        {
            Logger.LogWarning("Audio clip not found: " + cdnAssetId);
        }
    });

    /// <summary>Plays the screen's own music in place of the main one: the downloaded piece, or without it the built-in one.</summary>
    public void PlayBackgroundMusicIfAvailable(string cdnId, bool shouldRestoreMainMusicWhenLeaving = true, float volume = 1f, string builtInId = null) =>
        Run(async () =>
        {
            if (await FindClip(cdnId, builtInId ?? cdnId) is not { } clip)
            {
                Logger.Log("CDN SFX not found: " + cdnId);
                return;
            }

            Logger.Log("CDN SFX loaded: " + clip.Name);
            FxManager.Instance?.PlayMusicOnChannel(ScreenChannel, clip, true, true, volume);
            this.shouldRestoreMainMusicWhenLeaving = shouldRestoreMainMusicWhenLeaving;
        });

    private static async Task<AudioClip> FindClip(string cdnId, string builtInId)
    {
        var assets = CdnAssetsHelper.Instance;
        if (await assets.LoadAudioClipAsync(cdnId) is { } downloaded)
        {
            return downloaded;
        }

        // The sound device still knows a download that has been deleted since.
        var isBuiltIn = !string.IsNullOrEmpty(builtInId) && !assets.GetListLocalCdnFiles().Exists(entry => entry.Id == builtInId);
        return isBuiltIn && GamePlatform.Audio.HasClip(builtInId) ? new AudioClip(builtInId) : null;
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
