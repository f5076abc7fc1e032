/*
 * Stores ten ratings for a pupil and groups them into five skills: shooting, three-pointers,
 * rebounds, passing and defense. Ratings start at random and grow through TrainPlayer, which
 * answers the cost for the caller to charge. UpdateSportsPlayerFromRatings must run after a
 * change, as it copies the five skills to the player on the court.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Basketball;

namespace Veyrand.Sports.Careers;

/// <summary>The ten trainable ratings of a pupil, which set the numbers of the player on the court.</summary>
public class HighSchoolPlayer
{
    private const int RatingsCount = 10;
    private const int MaxRating = 99;
    private const int YouthHandicap = 15;

    public string Id = RandomExtension.GenerateShortId();
    public string PlayerId;
    private List<int> listRatings;

    public static int GetRatingsCountForGame() => RatingsCount;

    public static int GetMaxRating() => MaxRating;

    /// <summary>
    /// A roll of 60 gives 59, or 44 for a scrub; a roll of 95 gives 94, or 75 for a scrub, whose
    /// ratings stay between 5 and 75.
    /// </summary>
    public void GenerateRandomRatingsForPlayer(bool shouldBeScrubs) => listRatings =
    [
        .. Enumerable.Range(0, RatingsCount)
            .Select(_ => Math.Max(5, RandomExtension.RollGaussianD100() - 1))
            .Select(rating => shouldBeScrubs ? Math.Clamp(rating - 15, 5, 75) : rating),
    ];

    /// <summary>
    /// A missing or short list is replaced by ten zeros, which are kept, so callers can index and
    /// change the result directly.
    /// </summary>
    public List<int> GetRatings() => listRatings is { Count: >= RatingsCount } ? listRatings : listRatings = [.. new int[RatingsCount]];

    public int GetRatingByIndex(int index) => GetRatings()[index];

    public int GetShootingRating() => GetGroupRating(0, 3);

    public int GetShooting3Rating() => GetGroupRating(3, 1);

    public int GetReboundsRating() => GetGroupRating(4, 2);

    public int GetPassingRating() => GetGroupRating(6, 2);

    public int GetDefenseRating() => GetGroupRating(8, 2);

    /// <summary>
    /// The five skills weigh the same, so the single three-point rating counts as much as the three
    /// shooting ratings together. Division drops the remainder: skills that sum to 349 average 69.
    /// </summary>
    public int GetAverageRating() => (GetShootingRating() + GetShooting3Rating() + GetReboundsRating() + GetPassingRating() + GetDefenseRating()) / 5;

    /// <summary>Answers what the training costs: 0 when it is free, or refused for want of points.</summary>
    public int TrainPlayer(int index, int quantity, HighSchoolMetadatas metadata, bool isFree, int trainingPoints)
    {
        // Cut to what is left below 99 before pricing, so that the coach doesn't pay for points
        // that can't be added: at 95, a request for 10 becomes 4.
        quantity = Math.Min(quantity, MaxRating - GetRatingByIndex(index));
        var cost = isFree ? 0 : GetUpgradePrice(index, quantity, metadata);
        if (trainingPoints < cost)
        {
            return 0;
        }

        GetRatings()[index] += quantity;
        return cost;
    }

    public int GetUpgradePrice(int index, int quantity, HighSchoolMetadatas metadata) =>
        CareerMath.GetTrainingPrice(metadata.BaseUpgradePrice, metadata.UpgradePriceCoefficient, GetRatingByIndex(index), quantity);

    public void UpdateSportsPlayerFromRatings(BasketballPlayer player)
    {
        // Ties the pupil to his player; the lookups by PlayerId depend on it.
        PlayerId = player.id;
        player.UpdateFromFranchisePlayer(
            OnCourt(GetShootingRating()),
            OnCourt(GetShooting3Rating()),
            OnCourt(GetReboundsRating()),
            OnCourt(GetPassingRating()),
            OnCourt(GetDefenseRating()));
    }

    /// <summary>
    /// Pupils play 15 below their rating but not under 1: 60 becomes 45, and 10 becomes 1.
    /// </summary>
    private static int OnCourt(int rating) => Math.Max(1, rating - YouthHandicap);

    private int GetGroupRating(int first, int count) => GetRatings().GetRange(first, count).Sum() / count;
}
