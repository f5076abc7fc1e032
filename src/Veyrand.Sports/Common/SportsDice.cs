using Veyrand.Core.Foundation;

namespace Veyrand.Sports.Common;

/// <summary>The comparisons that the rules make with a roll. They differ by a point, so each rule names its own.</summary>
public static class SportsDice
{
    /// <summary>A d100 (1..100) below the number: succeeds number - 1 times in 100.</summary>
    public static bool RollsBelow(double number) => RandomExtension.RollD100() < number;

    /// <summary>A d100 of at most the number: succeeds that many times in 100.</summary>
    public static bool RollsAtMost(double number) => RandomExtension.RollD100() <= number;

    /// <summary>A d100 above the number.</summary>
    public static bool RollsAbove(double number) => RandomExtension.RollD100() > number;

    /// <summary>A percentage chance: a draw from 0..100 below the chance, which is clamped to 0..100.</summary>
    public static bool Chance(int percent) => RandomExtension.NextInt(0, 100) < Math.Clamp(percent, 0, 100);
}
