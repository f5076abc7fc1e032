namespace Veyrand.Sports.Common;

/// <summary>Averages and shares of statistics.</summary>
public static class Ratio
{
    /// <summary>The quotient, or 0 when there is nothing to divide by.</summary>
    public static double Of(double total, double divisor) => divisor == 0 ? 0 : total / divisor;
}
