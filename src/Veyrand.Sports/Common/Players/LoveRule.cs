namespace Veyrand.Sports.Common;

/// <summary>Love, marriage and children are for adults, and between adults. Whatever brings people together, or tells of it, asks here.</summary>
public static class LoveRule
{
    private const int AdultAge = 18;

    public static bool IsAdult(int age) => age >= AdultAge;

    public static bool AllowsPair(int age, int otherAge) => IsAdult(age) && IsAdult(otherAge);

    public static bool AllowsParent(int parentAge, int childAge) => IsAdult(parentAge - childAge);
}
