namespace Veyrand.Sports.Careers;

/// <summary>The five ratings: 0 shooting, 1 three-point shooting, 2 rebounds, 3 passing, 4 defense.</summary>
public partial class MyFranchisePlayer
{
    internal const int RatingsCount = 5;
    internal const int MaxSuperstarTraining = 3;

    public int GetRatingByIndex(int index) => Rating(index);

    public int GetTotalShootingRating() => GetRatingWithBonuses(0, (item, upgrade) => item.GetShootingWithUpgradeData(upgrade));

    public int GetTotalShooting3Rating() => GetRatingWithBonuses(1, (item, upgrade) => item.GetShooting3WithUpgradeData(upgrade));

    public int GetTotalReboundsRating() => GetRatingWithBonuses(2, (item, upgrade) => item.GetReboundsWithUpgradeData(upgrade));

    public int GetTotalPassingRating() => GetRatingWithBonuses(3, (item, upgrade) => item.GetPassingWithUpgradeData(upgrade));

    public int GetTotalDefenseRating() => GetRatingWithBonuses(4, (item, upgrade) => item.GetDefenseWithUpgradeData(upgrade));

    /// <summary>All five with their bonuses, in the order of their indexes.</summary>
    public int[] GetTotalRatings() =>
        [GetTotalShootingRating(), GetTotalShooting3Rating(), GetTotalReboundsRating(), GetTotalPassingRating(), GetTotalDefenseRating()];

    public int GetTotalRating() => ShootingRating + Shooting3Rating + ReboundsRating + PassingRating + DefenseRating;

    public int GetAverageRating() => GetTotalRating() / RatingsCount;

    public int GetMaxRating() => IsChallengeMode ? 120 : 99;

    public int GetUpgradePrice(int index, int quantity, MyPlayerMetadata metadata)
    {
        var sum = CareerMath.GetTrainingPrice(metadata.BaseUpgradePrice, metadata.UpgradePriceCoefficient, Rating(index), quantity);
        return CareerMath.ScalePrice(IsChallengeMode ? 2 * sum : sum, "firebase_qev_my_player_factor");
    }

    /// <summary>False when there is nothing to train or the points do not cover the price.</summary>
    public bool TrainPlayer(int index, int quantity, MyPlayerMetadata metadata, bool isFree)
    {
        quantity = Math.Min(quantity, GetMaxRating() - Rating(index));
        if (quantity < 1)
        {
            return false;
        }

        var price = isFree ? 0 : GetUpgradePrice(index, quantity, metadata);
        if (!isFree && FollowersCount == 0)
        {
            FollowersCount = 1;
        }

        if (FranchisePoints < price)
        {
            return false;
        }

        AddTrainingPoints(-price, "training");
        Rating(index) += quantity;
        for (var i = 0; i < RatingsCount; i++)
        {
            Rating(i) = Math.Min(Rating(i), GetMaxRating());
        }

        return true;
    }

    public void UpgradeSuperstarTraining(int index) => SuperstarTraining(index) = Math.Min(MaxSuperstarTraining, SuperstarTraining(index) + 1);

    public int GetSuperstarTrainingByIndex(int index) => SuperstarTraining(index);

    public void EnableChallengeMode()
    {
        IsChallengeMode = true;
        for (var i = 0; i < RatingsCount; i++)
        {
            Rating(i) = 20;
        }
    }

    internal int GetBestRating() => Enumerable.Range(0, RatingsCount).Max(GetRatingByIndex);

    private int GetRatingWithBonuses(int index, Func<MyPlayerItem, MyPlayerItemUpgradeData, int> getBonus)
    {
        var engine = MyPlayerEngine.GetInstance();
        var bonus = engine.GetItemMeta(CurrentItemId) is { } item ? getBonus(item, engine.GetItemUpgrades().GetValueOrDefault(item.Id)) : 0;
        return Rating(index) + 2 * SuperstarTraining(index) + bonus;
    }

    private ref int Rating(int index) =>
        ref index == 1 ? ref Shooting3Rating : ref index == 2 ? ref ReboundsRating : ref index == 3 ? ref PassingRating
        : ref index == 4 ? ref DefenseRating : ref ShootingRating;

    private ref int SuperstarTraining(int index) =>
        ref index == 1 ? ref SuperStarStat2 : ref index == 2 ? ref SuperStarStat3 : ref index == 3 ? ref SuperStarStat4
        : ref index == 4 ? ref SuperStarStat5 : ref SuperStarStat1;
}
