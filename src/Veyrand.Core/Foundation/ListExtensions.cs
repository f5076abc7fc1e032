namespace Veyrand.Core.Foundation;

/// <summary>Draws, shuffles and look-ups in lists.</summary>
public static class ListExtensions
{
    /// <summary>Any element with the same chance; the type's empty value when there is none.</summary>
    public static T Sample<T>(this IEnumerable<T> list) => RandomExtension.GetRandomElementOfList(list);

    public static bool isEmpty<T>(this ICollection<T> list) => list.Count == 0;

    public static void Shuffle<T>(this IList<T> list)
    {
        for (var n = list.Count - 1; n > 0; n--)
        {
            list.Swap(RandomExtension.NextInt(n), n);
        }
    }

    public static void Swap<T>(this IList<T> list, int indexA, int indexB) => (list[indexA], list[indexB]) = (list[indexB], list[indexA]);

    /// <summary>The first element with the highest score above 0, or the type's empty value.</summary>
    public static T MaxByOrDefault<T>(this IEnumerable<T> list, Func<T, int> selector) => list.MaxByOrDefault(item => (double)selector(item));

    /// <summary>The first element with the highest score above 0, or the type's empty value.</summary>
    public static T MaxByOrDefault<T>(this IEnumerable<T> list, Func<T, double> selector)
    {
        var best = default(T);
        var bestScore = 0.0;
        foreach (var item in list)
        {
            var score = selector(item);
            if (score > bestScore)
            {
                best = item;
                bestScore = score;
            }
        }

        return best;
    }

    public static bool ContainsAll<T>(this IEnumerable<T> source, IEnumerable<T> values) => values.All(source.Contains);

    // Not an extension method: it would clash with the one of System.Linq, which does the same.
    public static IEnumerable<T> DistinctBy<T, TKey>(IEnumerable<T> source, Func<T, TKey> keySelector) => Enumerable.DistinctBy(source, keySelector);
}
