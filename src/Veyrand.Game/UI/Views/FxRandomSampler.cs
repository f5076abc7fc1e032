using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;

namespace Veyrand.Game.UI;

/// <summary>Lets sounds of a place be heard now and then while it is on show: a bird, a bell, a drop of water.</summary>
public sealed class FxRandomSampler : OrvantaComponent
{
    private static readonly Random Random = new();

    private float timeBeforeNextSample;
    private AudioClip nextClip;

    public List<AudioClip> ListAudioClips = [];

    /// <summary>From 0, seldom, to 1, often.</summary>
    public float Frequency = 0.5f;
    public float Volume = 1f;
    public bool CanModulate = true;
    public float IntervalMinFrequence = 5f;
    public float IntervalMaxFrequence = 30f;

    /// <summary>The names of the sounds, with commas.</summary>
    public string Clips
    {
        set => ListAudioClips = [.. value.Split(',', StringSplitOptions.TrimEntries).Select(name => new AudioClip(name))];
    }

    protected override void OnCreated() => Schedule();

    protected override void Update(float seconds)
    {
        timeBeforeNextSample -= seconds;
        if (timeBeforeNextSample <= 0f)
        {
            FxManager.Instance?.PlaySound(nextClip, CanModulate, Volume);
            Schedule();
        }
    }

    private void Schedule()
    {
        var interval = IntervalMinFrequence + ((1f - Frequency) * (IntervalMaxFrequence - IntervalMinFrequence));
        timeBeforeNextSample = interval * (0.8f + (Random.NextSingle() * 0.45f));
        Logger.Log("Next sound in " + timeBeforeNextSample);
        nextClip = ListAudioClips.Count == 0 ? null : ListAudioClips[Random.Next(ListAudioClips.Count)];
        if (nextClip != null && IsSoundEnabled())
        {
            // A sound that has yet to be recorded would miss its moment; if that fails it is only not heard.
            _ = GamePlatform.Audio.Prepare(nextClip);
        }
    }
}
