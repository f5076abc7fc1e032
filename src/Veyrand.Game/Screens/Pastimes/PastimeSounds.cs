/*
 * Builds lists of numbered takes and plays a random one of them.
 */
using Veyrand.Core.Platform;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>Sounds that come in several takes, of which any will do.</summary>
public static class PastimeSounds
{
    /// <summary>
    /// Numbers start at 1: the name dice gives dice-1, dice-2 and dice-3.
    /// </summary>
    public static List<AudioClip> Takes(string name, int count = 3) =>
        [.. Enumerable.Range(1, count).Select(number => new AudioClip(FormattableString.Invariant($"{name}-{number}")))];

    /// <summary>
    /// The list must not be empty, or the index fails.
    /// </summary>
    public static void PlayAny(this AbstractScreen screen, List<AudioClip> clips, float volume = 1f) =>
        screen.PlayAudioClip(clips[Random.Shared.Next(clips.Count)], shouldAutoDestroy: true, shouldModulate: true, volume);
}
