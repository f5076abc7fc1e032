using Veyrand.Core.Platform;

namespace Veyrand.Core.Foundation;

/// <summary>Music: a random background track on one channel, a screen's own music on the other.</summary>
public partial class FxManager
{
    private AudioClip nextMusic;
    private Task preparation = Task.CompletedTask;

    /// <summary>Plays a track of the pool; a negative index draws one.</summary>
    public void PlayMusicOnChannel(int channelIndex, int musicIndex, bool fade, bool isLooping)
    {
        if (BackgroundMusics.Count > 0)
        {
            var drawn = BackgroundMusics.Contains(nextMusic) ? nextMusic : BackgroundMusics[random.Next(BackgroundMusics.Count)];
            var clip = musicIndex < 0 ? drawn : BackgroundMusics.ElementAtOrDefault(musicIndex) ?? BackgroundMusics[0];
            PlayMusicOnChannel(channelIndex, clip, fade, isLooping, 1f);
            PrepareNextMusic();
        }
    }

    /// <summary>Plays a clip, fading the other channel out when asked; the channel ends at the given volume.</summary>
    public void PlayMusicOnChannel(int channelIndex, AudioClip clip, bool fade, bool isLooping, float volume = 1f)
    {
        if (!IsSoundEnabled)
        {
            return;
        }

        if (clip == null)
        {
            Logger.LogError("Cannot play null clip on channel " + channelIndex);
            return;
        }

        if (channelIndex >= ListBgmChannels.Count)
        {
            Logger.LogError("Cannot play music on channel " + channelIndex + ", only " + ListBgmChannels.Count + " channels available");
            return;
        }

        var other = ListBgmChannels[channelIndex == BackgroundChannel ? ScreenChannel : BackgroundChannel];
        if (fade && other.IsPlaying && other.Volume > 0)
        {
            FadeTo(other, 0);
        }

        var channel = ListBgmChannels[channelIndex];
        channel.Clip = clip;
        channel.IsLooping = isLooping;
        fades.Remove(channel);
        channel.Volume = fade ? 0 : volume;
        if (fade)
        {
            FadeTo(channel, volume);
        }

        channel.Play();
    }

    public void StopMusicOnChannel(int index, bool fade)
    {
        fades.Remove(ListBgmChannels[index]);
        if (fade)
        {
            FadeTo(ListBgmChannels[index], 0);
        }
        else
        {
            ListBgmChannels[index].Volume = 0;
        }
    }

    public void StopMusicAllChannels(bool fade)
    {
        for (var i = 0; i < ListBgmChannels.Count; i++)
        {
            StopMusicOnChannel(i, fade);
        }
    }

    public void StopMusics() => ListBgmChannels.ForEach(channel => channel.Stop());

    public void MuteMusic()
    {
        fades.Clear();
        ListBgmChannels.ForEach(channel => channel.Volume = 0);
        IsSoundEnabled = false;
    }

    public void UnMuteMusic()
    {
        fades.Clear();
        ListBgmChannels.ForEach(channel => channel.Volume = 1);
        IsSoundEnabled = true;
    }

    // A piece that has yet to be recorded is ready when this one ends. Where recordings can't be kept, trying each time would be in vain.
    private void PrepareNextMusic()
    {
        nextMusic = BackgroundMusics[random.Next(BackgroundMusics.Count)];
        if (IsSoundEnabled && !preparation.IsFaulted)
        {
            preparation = GamePlatform.Audio.Prepare(nextMusic);
        }
    }

    private void FadeTo(IMusicChannel channel, float volume) => fades[channel] = new Fade(channel.Volume, volume, 0);
}
