namespace Veyrand.Sports.Baseball;

/// <summary>The arithmetic that every baseball rate shares.</summary>
internal static class BaseballMath
{
    /// <summary>A rate over nothing is 0, so that no figure is ever not a number.</summary>
    public static double Rate(double count, double total) => total == 0 ? 0 : count / total;

    /// <summary>Ends a season for one counter: its value goes into the career and it starts again.</summary>
    public static void RollOver(ref int career, ref int season)
    {
        career += season;
        season = 0;
    }
}
