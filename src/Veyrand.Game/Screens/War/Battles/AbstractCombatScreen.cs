using Veyrand.Core.Platform;
using Veyrand.Game.Screens.Play;

namespace Veyrand.Game.Screens.War;

/// <summary>A fight in a war: the days stand still, the field is heard all around, and it has music of its own.</summary>
public abstract class AbstractCombatScreen : AbstractPlayerScreen
{
    private const float BackgroundVolume = 0.25f;
    private const float MusicVolume = 0.7f;

    private static readonly string[] ListBackgroundAudioClips = ["battlefield-1", "battlefield-2"];

    protected static string[] ListDamagesAudioClips { get; } = ["swords-1", "swords-2", "swords-3", "swords-4"];

    protected abstract string BackgroundMusicCdnId { get; }

    public override bool ShouldPauseGameWhenEntering() => true;

    /// <summary>The din goes round and round, so it must end on every way out.</summary>
    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        listSfxAudioSources.ForEach(sound => sound.Stop());
    }

    /// <summary>A sound that has never been heard on this machine must be recorded first, so all that the fight will need is asked for now.</summary>
    protected void InitSfx(params string[] laterClips) => Run(async () =>
    {
        var din = Draw(ListBackgroundAudioClips);
        var recordings = ListDamagesAudioClips.Concat(laterClips).Select(name => new AudioClip(name)).Prepend(din).Select(GamePlatform.Audio.Prepare).ToList();
        PlayBackgroundMusicIfAvailable(BackgroundMusicCdnId, shouldRestoreMainMusicWhenLeaving: true, MusicVolume, builtInId: "old-banners");
        await Task.WhenAny(recordings[0]).WaitAsync(Life);
        PlayAudioClip(din, shouldAutoDestroy: true, volume: BackgroundVolume, shouldLoop: true);
    });

    protected void PlayOneOf(string[] clips, bool shouldModulate = false) => PlayAudioClip(Draw(clips), shouldAutoDestroy: true, shouldModulate);

    private static AudioClip Draw(string[] clips) => new(clips[Random.Shared.Next(clips.Length)]);
}
