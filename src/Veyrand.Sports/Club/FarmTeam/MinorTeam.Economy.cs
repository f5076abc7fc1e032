/*
 * Runs the farm team's idle economy on three lists whose lengths are the numbers of generators
 * owned. GeneratePoints turns those counts into income, while the Add methods go through
 * BuyGenerator, which charges for one more. Both first copy the list length into the generator
 * found in the data, so the lists are the source of truth.
 */
using Veyrand.Core.Simulation;

namespace Veyrand.Sports.Club;

/// <summary>Fans, money and training points, and the generators that produce them.</summary>
public abstract partial class MinorTeam
{
    public IdleGenerator GetGeneratorForRevenueType(IdleGeneratorsData data, List<int> listGenerators, int revenueType)
    {
        var generator = data.GetGeneratorByRevenueType(revenueType);
        generator.Count = listGenerators.Count;
        return generator;
    }

    /// <summary>One production tick; the training points returned are for the big-league team.</summary>
    public int GeneratePoints(IdleGeneratorsData data)
    {
        // Fans and money are kept here as fractions; the cast on the training points drops theirs.
        Fans += GetGeneratorForRevenueType(data, ListFansGenerators, REVENUE_TYPE_FANS).GetRevenuePerClick();
        Money += GetGeneratorForRevenueType(data, ListMoneyGenerators, REVENUE_TYPE_MONEY).GetRevenuePerClick();
        return (int)GetGeneratorForRevenueType(data, ListTrainingPointsGenerators, REVENUE_TYPE_TRAINING).GetRevenuePerClick();
    }

    public bool AddFanGenerator(IdleGeneratorsData data) => BuyGenerator(data, ListFansGenerators, REVENUE_TYPE_FANS, ref Fans);

    /// <summary>
    /// Paid in fans like the fan generators; the training generators cost money.
    /// </summary>
    public bool AddMoneyGenerator(IdleGeneratorsData data) => BuyGenerator(data, ListMoneyGenerators, REVENUE_TYPE_MONEY, ref Fans);

    public bool AddTrainingGenerator(IdleGeneratorsData data) => BuyGenerator(data, ListTrainingPointsGenerators, REVENUE_TYPE_TRAINING, ref Money);

    public void LevelUpMaxGenerators(IdleGeneratorsData data)
    {
        Fill(ListFansGenerators, REVENUE_TYPE_FANS);
        Fill(ListMoneyGenerators, REVENUE_TYPE_MONEY);
        Fill(ListTrainingPointsGenerators, REVENUE_TYPE_TRAINING);

        // Tops up without charge: with a MaxLevel of 10, 7 owned gain 3. Math.Max keeps a list
        // already over the limit from asking for a negative array size.
        void Fill(List<int> owned, int revenueType) =>
            owned.AddRange(new int[Math.Max(0, data.GetGeneratorByRevenueType(revenueType).MaxLevel - owned.Count)]);
    }

    private bool BuyGenerator(IdleGeneratorsData data, List<int> owned, int revenueType, ref double purse)
    {
        var generator = GetGeneratorForRevenueType(data, owned, revenueType);
        // Read before the count rises, so that the buyer pays for the level he is getting.
        var price = generator.GetNextLevelPrice();
        if (generator.Count >= generator.MaxLevel || purse < price)
        {
            return false;
        }

        owned.Add(0);
        generator.IncreaseCount();
        purse -= price;
        return true;
    }
}
