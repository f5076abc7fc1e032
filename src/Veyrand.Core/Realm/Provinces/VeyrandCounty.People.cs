using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

public partial class VeyrandCounty
{
    /// <summary>A county in revolt listens to nobody unless the change is forced.</summary>
    public void ChangeOpinion(int bonus, bool force)
    {
        if (PopulationOpinion <= 0 && !force)
        {
            return;
        }

        var newOpinion = PopulationOpinion + bonus;
        PopulationOpinion = Math.Clamp(newOpinion, 0, MaxOpinion);
        if (newOpinion < 1)
        {
            Logger.Log("County " + Name + " has revolted!", null);
        }
    }

    public void ForceSetOpinion(int newOpinion)
    {
        PopulationOpinion = Math.Clamp(newOpinion, 0, MaxOpinion);
    }

    public void ForceToHighOpinion()
    {
        PopulationOpinion = 90;
    }

    public int GetPriceToImproveOpinion(VeyrandNpc npc) => Math.Max(25, 90 - PopulationOpinion) - 2 * npc.AttributeEconomy;

    /// <summary>One level up, to high taxes at most.</summary>
    public void IncreaseTaxLevel()
    {
        if (TaxLevel <= TaxLevels.Medium)
        {
            ChangeOpinion(-OpinionPerTaxLevel, false);
            TaxLevel++;
        }
    }

    public void DecreaseTaxLevel()
    {
        if (TaxLevel > TaxLevels.None)
        {
            ChangeOpinion(OpinionPerTaxLevel, false);
            TaxLevel--;
        }
    }

    public void ChangeTaxLevel(TaxLevels newLevel)
    {
        ChangeOpinion((TaxLevel - newLevel) * OpinionPerTaxLevel, false);
        TaxLevel = newLevel;
    }

    /// <summary>Ends a revolt at this opinion; a part of the people, from 0 to 1, may have died in it.</summary>
    public void StopRevolt(int newOpinion, float percentageOfDeadPopulation)
    {
        PopulationOpinion = Math.Clamp(newOpinion, 0, MaxOpinion - 1);
        if (percentageOfDeadPopulation is < 0f or > 1f)
        {
            Logger.LogWarning("You can't give us a percentage of dead population greater than 1 or lower than 0");
        }

        if (percentageOfDeadPopulation > 0f)
        {
            Logger.Log("Revolt - Population before " + Population, null);
            if (Population >= 2)
            {
                Population -= Math.Min((int)(Population * percentageOfDeadPopulation), 1);
            }

            Logger.Log("Revolt - Population after " + Population, null);
        }

        Population = Math.Max(Population, 1);
    }

    public void IncreasePopulation(int bonus)
    {
        Population = Math.Clamp(Population + bonus, 1, MAX_POPULATION);
    }

    public bool HasRoomForNewcomers => Population <= 11;

    /// <summary>In percent.</summary>
    public int GetProbabilityOfPopulationGrowth() =>
        Math.Max(2, (int)SumCityUpgrades(upgrade => upgrade.GetPopGrowth()) + 10 * LevelEconomy - 5 * Population);

    public VeyrandProvince.TradedGood GetNeededGoodForGrowth() => Population switch
    {
        < 3 => VeyrandProvince.TradedGood.None,
        < 5 => VeyrandProvince.TradedGood.Food,
        < 7 => VeyrandProvince.TradedGood.Wine,
        < 9 => VeyrandProvince.TradedGood.Art,
        _ => VeyrandProvince.TradedGood.Jewellery,
    };

    public void OnTradeSeasonFinished(bool hasFilledNeeds)
    {
        HasGrowthRestrictedByTrade = !hasFilledNeeds;
    }

    public int GetTradeableGoodsCount() => tradeGoodsCountBonus + 1;

    /// <summary>The gold that the county would bring at other taxes.</summary>
    public int GetWeeklyIncomeAt(TaxLevels level)
    {
        var taxed = (VeyrandCounty)MemberwiseClone();
        taxed.TaxLevel = level;
        return taxed.GetWeeklyIncome();
    }

    /// <summary>The gold that the county brings its lord each week.</summary>
    public int GetWeeklyIncome()
    {
        if (IsRevolt)
        {
            return 0;
        }

        var taxFactor = TaxLevel switch
        {
            TaxLevels.None => 0.0,
            TaxLevels.Low => 0.9,
            TaxLevels.Medium => 1.1,
            _ => 1.25,
        };
        var income = (int)(taxFactor * Population);
        if (IsLordRevolting || AreLeviesRaised)
        {
            income = (int)(income / 1.8);
        }

        if (HasRareResources && HasSearchedForRareResources)
        {
            income++;
        }

        if (IsCapital)
        {
            income++;
        }

        return income + MonumentsIncome + (int)SumCityUpgrades(upgrade => upgrade.GetIncomeBonus());
    }
}
