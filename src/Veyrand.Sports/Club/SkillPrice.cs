namespace Veyrand.Sports.Club;

/// <summary>What one skill from 0 to 100 adds to the price of a coach or an archeologist.</summary>
internal static class SkillPrice
{
    public static double Of(int skill) => 0.062 * skill * skill + 1.5501 * skill + 8.724;
}
