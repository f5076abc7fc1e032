/*
 * Samples every fourth label, groups the samples by owner and judges each group by its median
 * relief and mean dryness. The median keeps a few steep spots from turning a flat province into
 * mountains. Water and unclaimed land form groups of their own.
 */
using Veyrand.Core.Platform;

namespace Veyrand.MapBuilder;

/// <summary>Finds for each province the landscape that prevails in it.</summary>
public static class Landscapes
{
    private const int Step = 4;
    private const float MountainRelief = 520f;
    private const float Dryness = 0.6f;

    /// <summary>By province id.</summary>
    public static Dictionary<int, Landscape> Find(Ground ground, byte[] labels) =>
        Enumerable.Range(0, labels.Length / Step)
            .Select(i => (Owner: (int)labels[i * Step], X: i * Step % Sheet.Width, Y: i * Step / Sheet.Width))
            .GroupBy(place => place.Owner)
            .ToDictionary(
                land => land.Key,
                land => Choose(
                    land.Select(place => ground.ReliefAt(place.X, place.Y)).Order().ElementAt(land.Count() / 2),
                    land.Average(place => ground.DrynessAt(place.X, place.Y))));

    /// <summary>
    /// Relief is asked first, so dry mountains stay Mountains; a value exactly on a limit does not
    /// pass it.
    /// </summary>
    private static Landscape Choose(float relief, float dryness) =>
        relief > MountainRelief ? Landscape.Mountains : dryness > Dryness ? Landscape.DryLand : Landscape.Lowland;
}
