namespace Veyrand.Core.Foundation;

/// <summary>Numbers as the player reads them.</summary>
public static class NumberExtensions
{
    public static string ToSimplePercentageString(this double number) => $"{number:0.0}";

    public static string ToSimplePercentageString(this float number) => $"{number:0.0}";

    public static string ToDoublePercentageString(this double number) => $"{number:0.00}";

    public static string ToDoublePercentageString(this float number) => $"{number:0.00}";

    public static string ToPercentageString(this double number) => $"{number:0.000}";

    public static string ToPercentageString(this float number) => $"{number:0.000}";

    public static string ToIntPercentageString(this double number) => $"{number:0}";

    public static string ToIntPercentageString(this float number) => $"{number:0}";

    public static string FormatForBonus(this int number) => Strings.FormatNumberForBonus(number);

    public static string FormatForBonus(this float number) => Strings.FormatNumberForBonus(number);

    /// <summary>A height in metres as feet and inches.</summary>
    public static string FromMetricToImperial(this double metric)
    {
        var inches = Math.Round(Math.Abs(metric * 100) / 2.5, 6);
        var feet = (int)(inches / 12);
        var rest = (int)(inches % 12);
        return rest != 0 ? $"{feet}-{rest}" : $"{feet}ft";
    }

    public static string FromMetricToImperial(this float metric) => FromMetricToImperial((double)metric);
}
