/*
 * Plays one-shot sounds and runs two music channels, one for random background tracks and one for
 * a screen's own piece. The constructor fills the clip lists, then LoadSoundSettings starts or
 * stops the music by the player's setting. The music methods enter fades in a shared table or
 * remove them, and Update turns that table into channel volumes, frame by frame. Update also
 * starts a new track when the background one has ended. Without its calls, a track that is to fade
 * in would stay at volume 0.
 */
using Veyrand.Core.Platform;

namespace Veyrand.Core.Foundation;

/// <summary>The sounds of the interface and the music, with its cross-fades.</summary>
public partial class FxManager
{
    private const int BackgroundChannel = 0;
    private const int ScreenChannel = 1;
    private const int InterfaceTrack = 0;
    private const int EffectsTrack = 1;
    private const float MinPitch = 0.85f;
    private const float MaxPitch = 1.15f;

    // Sounds are not part of the simulation: their draws must not change a seeded run.
    private readonly System.Random random = new();
    /// <summary>
    /// Holds at most one running fade for a channel: a new one replaces the old, and a channel
    /// without an entry keeps its volume.
    /// </summary>
    private readonly Dictionary<IMusicChannel, Fade> fades = [];

    public static FxManager Instance { get; private set; }

    public List<IMusicChannel> ListBgmChannels = [];
    public List<AudioClip> BackgroundMusics = [];
    public List<AudioClip> ClickSounds = [];
    public List<AudioClip> PrimaryClickSounds = [];
    public List<AudioClip> SoftClickSounds = [];
    public List<AudioClip> EconomySounds = [];
    public string RegularSnapshot = "Regular";
    public string GameSnapshot = "Game";
    public float MusicFadeDuration = 2f;

    public bool IsSoundEnabled { get; set; }

    public enum AvailableSounds
    {
        CLICK = 0,
        SOFT_CLICK = 1,
        PRIMARY_CLICK = 2,
        SUCCESS = 3,
        ECONOMY = 4,
        ARMY = 5,
        FAILURE = 6,
    }

    private record struct Fade(float From, float To, float Elapsed);

    public FxManager(FxMetadatas metadatas)
    {
        if (Instance != null)
        {
            GamePlatform.Host?.WriteLog(LogKind.Error, "Duplicated FxManager");
        }

        Instance = this;
        ListBgmChannels = [GamePlatform.Audio.GetMusicChannel(BackgroundChannel), GamePlatform.Audio.GetMusicChannel(ScreenChannel)];
        // Copied, because OnAssetBundleLoaded adds to this list and the catalogue's own would grow
        // with it. The sound lists below are shared with the catalogue.
        BackgroundMusics = [.. metadatas.BackgroundMusics];
        ClickSounds = metadatas.ClickSounds;
        PrimaryClickSounds = metadatas.PrimaryClickSounds;
        SoftClickSounds = metadatas.SoftClickSounds;
        EconomySounds = metadatas.EconomySounds;
        MusicFadeDuration = metadatas.MusicFadeDuration;
        // Comes last, since it may start a track at once and needs the channels and the music in
        // place.
        LoadSoundSettings();
    }

    public bool LoadSoundSettings()
    {
        // Missing settings count as sound off.
        IsSoundEnabled = GetGameSettings()?.HasSoundEnabled == true;
        if (IsSoundEnabled)
        {
            // Both channels go silent first, so a piece on the screen's channel is cut at once
            // while the new background track fades in.
            ListBgmChannels.ForEach(channel => channel.Volume = 0);
            PlayMusicOnChannel(BackgroundChannel, -1, true, false);
        }
        else
        {
            StopMusics();
        }

        return IsSoundEnabled;
    }

    /// <summary>Once a frame: moves the fades on and starts the next track when the music has ended.</summary>
    public void Update(float seconds)
    {
        // Loops over a copy, since the body removes and replaces entries of the table.
        foreach (var (channel, fade) in fades.ToList())
        {
            var elapsed = fade.Elapsed + seconds;
            // With a duration of 2 and 0.5 seconds elapsed the part is 0.25, so a fade from 0 to 1
            // stands at 0.25. The cap keeps a long frame from overshooting, and a duration of zero
            // or less ends the fade at once instead of dividing by it.
            var part = MusicFadeDuration <= 0 ? 1 : Math.Min(1, elapsed / MusicFadeDuration);
            channel.Volume = fade.From + (fade.To - fade.From) * part;
            if (part >= 1)
            {
                fades.Remove(channel);
            }
            else
            {
                // From stays untouched, because the volume is worked out from the start of the
                // fade and not from the last frame.
                fades[channel] = fade with { Elapsed = elapsed };
            }
        }

        // Background tracks are started here without looping, so each comes to its end and lets
        // the next be drawn.
        if (IsSoundEnabled && BackgroundMusics.Count > 0 && !ListBgmChannels[BackgroundChannel].IsPlaying)
        {
            PlayMusicOnChannel(BackgroundChannel, -1, true, false);
        }
    }

    public GameSettings GetGameSettings() => DataContainer.Instance.GetGameSettingsSync();

    public void ChangeToGameSnapshot() => GamePlatform.Audio.ApplySnapshot(GameSnapshot, MusicFadeDuration);

    public void ChangeToRegularSnapshot() => GamePlatform.Audio.ApplySnapshot(RegularSnapshot, MusicFadeDuration);

    public void OnAssetBundleLoaded(List<AudioClip> listAudioClips) => BackgroundMusics.AddRange(listAudioClips);

    /// <summary>
    /// A clip whose name is already in the pool is left out, so loading it again does not raise its
    /// chance of being drawn.
    /// </summary>
    public void OnAssetBundleLoaded(AudioClip newClip)
    {
        if (GetAudioClipFromName(newClip.Name) == null)
        {
            BackgroundMusics.Add(newClip);
        }
    }

    public AudioClip GetAudioClipFromName(string name) => BackgroundMusics.Find(clip => clip.Name == name);

    public void PlaySound(AvailableSounds sound, bool modulate)
    {
        // SUCCESS shares the primary clicks, while ARMY and FAILURE fall through to the plain
        // ones.
        var group = sound switch
        {
            AvailableSounds.SOFT_CLICK => SoftClickSounds,
            AvailableSounds.PRIMARY_CLICK or AvailableSounds.SUCCESS => PrimaryClickSounds,
            AvailableSounds.ECONOMY => EconomySounds,
            _ => ClickSounds,
        };
        if (IsSoundEnabled && group.Count > 0)
        {
            GamePlatform.Audio.PlayOneShot(InterfaceTrack, group[random.Next(group.Count)], 1f, DrawPitch(modulate));
        }
    }

    /// <summary>Plays a clip in the place of what a source is playing; answers the source from now on.</summary>
    public ISoundPlayback PlaySound(ISoundPlayback source, AudioClip clip, bool modulate, float volume)
    {
        // The old sound stops even if no new one can start: with sound off or a null clip the
        // caller gets null back.
        source?.Stop();
        return PlaySound(clip, modulate, volume);
    }

    /// <summary>Plays a clip; null while sound is off.</summary>
    public ISoundPlayback PlaySound(AudioClip clip, bool modulate, float volume = 1f, bool shouldLoop = false) =>
        IsSoundEnabled && clip != null
            ? GamePlatform.Audio.PlayOneShot(EffectsTrack, clip, volume, DrawPitch(modulate), shouldLoop)
            : null;

    /// <summary>
    /// The draw lies from 0 up to but not including 1, so the pitch runs from 0.85 to just under
    /// 1.15; a draw of 0.5 gives 1.
    /// </summary>
    private float DrawPitch(bool modulate) => modulate ? MinPitch + (MaxPitch - MinPitch) * random.NextSingle() : 1f;
}
