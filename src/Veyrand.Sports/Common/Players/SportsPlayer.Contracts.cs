/*
 * Decides whether a player takes an offer and moves his contracts through the years. Offers gather
 * in listOfferedContract, EvaluateListOffers picks one without changing the contracts, and
 * AcceptContract then stores it. An extension waits in nextContract until addOneYearToContract
 * sees the current contract end. The chance of a yes starts at 100, loses points for low pay or
 * unwanted years, and gains some for fans and clauses before SportsDice draws.
 */
using Veyrand.Core.Foundation;
using Veyrand.Sports.Press;

namespace Veyrand.Sports.Common;

/// <summary>How a player answers offers, signs, and lets a contract run down.</summary>
public abstract partial class SportsPlayer
{
    private const double InsultingShareOfPrice = 0.6;
    /// <summary>
    /// Ten years is treated as a special length that costs no reluctance, however many years he
    /// wants.
    /// </summary>
    private const int LifetimeContractYears = 10;

    public bool isContractSoonExpiring() => nextContract == null && currentContract is { isMinorTeam: false, remainingDuration: 1 };

    /// <summary>
    /// The "or" belongs to the pattern, so the nextContract check covers both cases: a last year,
    /// or two years left of which the second is a player option.
    /// </summary>
    public bool isEligibleForExtension() =>
        nextContract == null && currentContract is { remainingDuration: 1 } or { remainingDuration: 2, HasPlayerOption: true };

    /// <summary>
    /// In the last year the answer comes from nextContract, and is 0 when none is signed.
    /// </summary>
    public double getNextYearMoneyContract() => (currentContract?.remainingDuration == 1 ? nextContract : currentContract)?.money ?? 0;

    public bool hasAlreadyReceivedOfferFromTeam(string teamId) => getContractOfferedByTeam(teamId) != null;

    public SportsContract getContractOfferedByTeam(string teamId) => listOfferedContract?.Find(offer => offer.teamId == teamId);

    public int GetYearsWantedForContract() => age switch
    {
        > 36 => 1,
        >= 33 => 5,
        >= 31 => 4,
        >= 29 => 3,
        >= 26 => 2,
        _ => 1,
    };

    /// <summary>The offer that he accepts, or null. Turning several down raises what he asks.</summary>
    public SportsContract EvaluateListOffers(bool isFreeAgent, bool isOffseason, SeasonConfig seasonConfig)
    {
        var price = GetPlayerPriceForTrade();
        SportsContract best = null;
        foreach (var offer in listOfferedContract)
        {
            // An offer at or above his price needs no draw, and the later of two equal ones wins.
            // Below the price only the first acceptance is drawn; after that more money is enough.
            // With a price of 20, an offer of 15 that passed the draw loses to 18 without another
            // draw.
            var isBetter = offer.money > 0 && offer.money >= price ? best == null || offer.money >= best.money
                : best != null ? offer.money > best.money
                : EvaluateContractOffer(offer, isFreeAgent, isOffseason, seasonConfig);
            if (isBetter)
            {
                best = offer;
            }
        }

        // Matches two or more offers of which the first is no extension. A greed of 1.1 and a
        // price of 25 give a minimum of 27, which FreeAgentFinder must then beat.
        if (best == null && listOfferedContract is [{ isExtension: false }, _, ..])
        {
            minAskedPriceForContract = Math.Floor(greedyness * price);
        }

        return best;
    }

    public bool EvaluateContractOfferYears(Season season, int years, bool isExtension, int fansContractFactor)
    {
        if (years == GetYearsWantedForContract())
        {
            return true;
        }

        var config = season.GetSeasonConfig();
        // Each year off his wish costs 27 points. Two years off, with a fan factor of 12 and
        // Intermediate difficulty, leaves 100 - 54 + 10 - 15 = 41.
        var reluctance = CountUnwantedYears(years, config) * 27 * DrawExtensionFactor(isExtension, config);
        return SportsDice.Chance((int)(100 - reluctance + Math.Min(25, fansContractFactor - 2)) - GetDifficultyMalus(config));
    }

    public bool EvaluateExtensionContractOfferMoney(
        Season season, double money, int years, bool isExtension, int fansContractFactor, bool hasNoTradeClause, bool hasPlayerOption)
    {
        var price = GetPlayerPriceForTrade();
        // The test for zero also protects the division below when his price is 0.
        if (money == 0 || money < InsultingShareOfPrice * price)
        {
            return false;
        }

        if (money >= price)
        {
            return true;
        }

        var config = season.GetSeasonConfig();
        // For a price of 20, an offer of 15 and a greed of 1 this is 36 points.
        var reluctance = price * 27 / money * GetGreed(isExtension) * DrawExtensionFactor(isExtension, config);
        var chance = (int)(100 - reluctance + Math.Min(25, fansContractFactor - 2));
        return SportsDice.Chance(chance + GetClausesBonus(years, hasNoTradeClause, hasPlayerOption) - GetDifficultyMalus(config));
    }

    public void AcceptContract(SportsContract contract, bool isFreeAgent)
    {
        listOfferedContract.Clear();
        if (contract.isExtension)
        {
            // The running contract stays in force; StartNextContract swaps this one in later.
            nextContract = contract;
        }
        else
        {
            contract.IsRestrictedByFa = isFreeAgent;
            currentContract = contract;
            nextContract = null;
        }

        // Drops a minimum raised by earlier refusals back to 0, but keeps a negative one.
        minAskedPriceForContract = Math.Min(0, minAskedPriceForContract);
        AddOrRemoveMorale(25);
    }

    public virtual void GoesToFreeAgency()
    {
        popularity /= 2;
        listOfferedContract.Clear();
    }

    /// <summary>The yearly run-down. Without an inbox no letter tells of a player option.</summary>
    public void addOneYearToContract(IPostmanEngine postmanEngine)
    {
        var contract = currentContract;
        if (contract == null)
        {
            StartNextContract();
            return;
        }

        contract.AddOneYear();
        // Read after AddOneYear, since the option comes up when exactly one year is left.
        var isOptionYear = contract is { HasPlayerOption: true, remainingDuration: 1 };
        if (contract.isMinorTeam)
        {
            // The farm year was not counted; with the flag gone, the next run-down takes a year
            // off.
            contract.isMinorTeam = false;
        }
        else if (contract.remainingDuration <= 0 || (isOptionYear && nextContract != null))
        {
            // A signed extension replaces the option year, so the old contract is ended here even
            // if a year was left.
            contract.remainingDuration = 0;
            StartNextContract();
        }
        else if (isOptionYear)
        {
            DecidePlayerOption(postmanEngine);
        }
    }

    private static bool IsHardOrExtreme(SeasonConfig config) => config.IsHardMode || config.IsExtremeMode;

    private static double DrawExtensionFactor(bool isExtension, SeasonConfig config) =>
        isExtension && !IsHardOrExtreme(config) ? RandomExtension.NextDouble(1.0, 1.1) : 1.0;

    private static int GetDifficultyMalus(SeasonConfig config) =>
        IsHardOrExtreme(config) ? 35 : config.Difficulty == SeasonDifficulty.Intermediate ? 15 : 0;

    /// <summary>
    /// Four years with both clauses add 4 + 3 = 7 points; a no-trade clause on a one-year deal adds
    /// nothing.
    /// </summary>
    private static int GetClausesBonus(int years, bool hasNoTradeClause, bool hasPlayerOption) =>
        (hasNoTradeClause && years > 1 ? Math.Min(5, years) : 0) + (hasPlayerOption ? Math.Min(3, years) : 0);

    /// <summary>
    /// In an extension a modest player gives no discount: a greed of 0.8 counts as 1.
    /// </summary>
    private double GetGreed(bool isExtension) => isExtension ? Math.Max(greedyness, 1.0) : greedyness;

    private int CountUnwantedYears(int years, SeasonConfig config) =>
        years == LifetimeContractYears || config.SpecialSelectedGameMode == SpecialGameMode.College ? 0 : Math.Abs(GetYearsWantedForContract() - years);

    private bool EvaluateContractOffer(SportsContract contract, bool isFreeAgent, bool isOffseason, SeasonConfig seasonConfig)
    {
        if (contract.money == 0)
        {
            return false;
        }

        var price = GetPlayerPriceForTrade();
        var isHard = IsHardOrExtreme(seasonConfig);
        // For a price of 20, an offer of 16, a greed of 1 and one unwanted year this is 35 + 24 =
        // 59.
        var reluctance = price * 28 / contract.money * GetGreed(contract.isExtension) + CountUnwantedYears(contract.duration, seasonConfig) * 24;
        reluctance *= DrawExtensionFactor(contract.isExtension, seasonConfig);
        var chance = (int)(100 - reluctance + Math.Min(23, contract.fanFactor - 2));
        if (isFreeAgent && !isOffseason && !isHard)
        {
            chance += 5;
        }

        chance += GetClausesBonus(contract.duration, contract.HasNoTradeClause, contract.HasPlayerOption) - GetDifficultyMalus(seasonConfig);
        if (contract.money < InsultingShareOfPrice * price)
        {
            // A low offer is not refused outright here, unlike in
            // EvaluateExtensionContractOfferMoney; it only loses most of its chance.
            chance -= isHard ? 100 : 60;
        }

        return SportsDice.Chance(chance);
    }

    private void StartNextContract()
    {
        // Without a next contract this leaves currentContract null, and the player has no deal.
        currentContract = nextContract;
        nextContract = null;
        currentContract?.isExtension = false;
    }

    private void DecidePlayerOption(IPostmanEngine postmanEngine)
    {
        // He stays when the contract pays at least his current price. The caller has made sure
        // that no nextContract is waiting, so a refusal leaves him without any contract.
        if (currentContract.money >= GetPlayerPrice())
        {
            currentContract.HasPlayerOption = false;
            postmanEngine?.SendPlayerOptionAcceptedMessage(this);
            Logger.Log(name + " is taking his player option and staying one more year!");
        }
        else
        {
            currentContract = null;
            postmanEngine?.SendPlayerOptionRefusedMessage(this);
            Logger.Log(name + " is not taking his player option and will become a FA!");
        }
    }
}
