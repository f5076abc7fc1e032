/*
 * Counts down in Update and, at zero, plays a random clip from the list, then draws a new wait in
 * Schedule. Creation only schedules, so the first sound also comes after a wait.
 */
namespace Veyrand.Game;

/// <summary>Lets sounds of a place be heard now and then: a cry, a bell, a dog.</summary>
public sealed class FxRandomSampler : OrvantaComponent
{
    private static readonly Random Random = new();

    private float timeBeforeNextSample;

    public List<AudioClip> ListAudioClips = [];

    /// <summary>From 0, seldom, to 1, often.</summary>
    public float Frequency = 0.5f;
    public float Volume = 1f;
    public bool CanModulate = true;
    public float IntervalMinFrequence = 5f;
    public float IntervalMaxFrequence = 30f;

    protected override void OnCreated() => Schedule();

    protected override void Update(float seconds)
    {
        timeBeforeNextSample -= seconds;
        if (timeBeforeNextSample > 0f)
        {
            return;
        }

        // An empty list plays nothing, but the countdown goes on, so clips can be added later.
        if (ListAudioClips.Count > 0)
        {
            FxManager.Instance?.PlaySound(ListAudioClips[Random.Next(ListAudioClips.Count)], CanModulate, Volume);
        }

        Schedule();
    }

    private void Schedule()
    {
        // A Frequency of 0.5 gives 5 + 0.5 * 25 = 17.5 seconds, which the next line spreads to
        // between 14 and about 21.9.
        var interval = IntervalMinFrequence + ((1f - Frequency) * (IntervalMaxFrequence - IntervalMinFrequence));
        timeBeforeNextSample = interval * (0.8f + (Random.NextSingle() * 0.45f));
    }
}
