using Veyrand.Core.Platform;

namespace Veyrand.Core.Foundation;

/// <summary>Music: a random background track on one channel, a screen's own music on the other.</summary>
public partial class FxManager
{
    /// <summary>How loud the channels are when the sound comes back; one that a fade has silenced stays silent.</summary>
    private readonly Dictionary<IMusicChannel, float> levels = [];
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
            if (channelIndex == BackgroundChannel)
            {
                // The screen with a piece of its own has been left in the meantime.
                levels.Clear();
                levels[ListBgmChannels[ScreenChannel]] = 0;
            }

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
        if (fade && other.IsPlaying && (other.Volume > 0 || fades.ContainsKey(other)))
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
        if (IsSoundEnabled)
        {
            levels.Clear();
            ListBgmChannels.ForEach(channel => levels[channel] = fades.TryGetValue(channel, out var fade) ? fade.To : channel.Volume);
        }

        fades.Clear();
        ListBgmChannels.ForEach(channel => channel.Volume = 0);
        IsSoundEnabled = false;
    }

    public void UnMuteMusic()
    {
        if (IsSoundEnabled)
        {
            return;
        }

        fades.Clear();
        ListBgmChannels.ForEach(channel => channel.Volume = levels.GetValueOrDefault(channel, 1));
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
