namespace Veyrand.Core.Simulation;

/// <summary>A source of income whose price grows with every one bought.</summary>
public class IdleGenerator
{
    public int Id;
    public int revenueType;
    public int initialCost;
    public double initialRevenue;
    public double coefficient;
    public int ProductionTime = 1;
    public int ProductionProgress;
    public int MaxLevel = 10;
    public int Count;

    public double GetRevenuePerClick() => GetRevenuePerClick(this, Count);

    public static double GetRevenuePerClick(IdleGenerator generator, int count) => generator.initialRevenue * count;

    public int GetNextLevelPrice() => GetNextLevelPrice(this, Count);

    public static int GetNextLevelPrice(IdleGenerator generator, int count) => (int)(generator.initialCost * Math.Pow(generator.coefficient, count));

    public void IncreaseCount() => Count++;
}
