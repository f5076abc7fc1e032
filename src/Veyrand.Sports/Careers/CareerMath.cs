using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Careers;

/// <summary>The sums that several career modes share.</summary>
internal static class CareerMath
{
    public static float Remap(float value, float from1, float to1, float from2, float to2) => (value - from1) / (to1 - from1) * (to2 - from2) + from2;

    /// <summary>Each point of a rating costs more than the one before, and is rounded down by itself.</summary>
    public static int GetTrainingPrice(int basePrice, double coefficient, int rating, int quantity) =>
        Enumerable.Range(rating + 1, Math.Max(0, quantity)).Sum(level => (int)(basePrice * Math.Pow(coefficient, level)));

    /// <summary>Applies a remotely set factor, unless it is out of all proportion.</summary>
    public static int ScalePrice(int price, string factorKey)
    {
        var factor = (float)(DataContainer.Instance.DeprecatedAnalyticsSender?.GetRemoteConfigDouble(factorKey, 1) ?? 1);
        return factor is > 0.1f and < 2f ? (int)(price * factor) : price;
    }
}
