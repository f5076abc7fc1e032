using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

public partial class VeyrandProvince
{
    private const int YearsOfTradeBeforeCrafts = 10;
    private const int ChanceToLoseCrafts = 20;
    private const int ChanceToLoseTrade = 40;

    /// <summary>Keeps what the yearly trade brought and cost.</summary>
    public void OnTradeSeasonFinished(ProvinceTradeInputOutput provinceTradeIo)
    {
        foreach (var county in ListCounties)
        {
            county.OnTradeSeasonFinished(provinceTradeIo.AreImportSatisfied);
        }

        TradeLastYearImportBalance = provinceTradeIo.TotalGoldImported;
        TradeLastYearExportBalance = provinceTradeIo.TotalGoldExported;
        HasDukeRefusedToPayForTrade = provinceTradeIo.HasDukeRefusedToPay;
    }

    public void ForceTradedGood(TradedGood good)
    {
        OverrideTradedGood = good;
    }

    public void OnRevoltImpactingTrade()
    {
        ChangeTradeProsperity(-1);
    }

    /// <summary>A change that would leave the scale is dropped whole.</summary>
    public void ChangeTradeProsperity(int bonus)
    {
        var newLevel = CurrentTradeProsperityLevel + bonus;
        if (newLevel is >= TradeProsperity.None and <= TradeProsperity.Epic)
        {
            CurrentTradeProsperityLevel = newLevel;
        }
    }

    public void StartNewTrade(TradeTypes type)
    {
        IsReadyToTrade = false;
        CurrentTrade = type;
        CurrentTradeProsperityLevel = TradeProsperity.Low;
    }

    /// <summary>True for the crafts that grow out of long trade.</summary>
    public bool HasTradeLevel2() => CurrentTrade >= TradeTypes.Bakery;

    public void OnTradeMade()
    {
        HadTradePartnerLastYear = true;
    }

    public void ResetTradePartner()
    {
        HadTradePartnerLastYear = false;
    }

    public void SetReadyToTrade()
    {
        HasPotentialTradePartner = false;
        IsReadyToTrade = true;
    }

    public void OnPotentialTradePartnerFound()
    {
        HasPotentialTradePartner = true;
    }

    public void FinishTradeSeason()
    {
        HasPotentialTradePartner = false;
        if (CurrentTrade == TradeTypes.None || !IsReadyToTrade)
        {
            return;
        }

        if (HadTradePartnerLastYear)
        {
            GrowTrade();
        }
        else
        {
            ShrinkTrade();
        }
    }

    public void GrowPopulationWithTrade()
    {
        Logger.Log("Population growth with trade happening in " + Name);
        ListCounties.Sample()?.IncreasePopulation(1);
    }

    private void GrowTrade()
    {
        var limit = HasTradeLevel2() ? TradeProsperity.Epic : TradeProsperity.High;
        if (CurrentTradeProsperityLevel < limit)
        {
            ChangeTradeProsperity(1);
        }

        YearsWithContinuousTrade++;
        if (YearsWithContinuousTrade >= YearsOfTradeBeforeCrafts && CurrentTradeProsperityLevel == TradeProsperity.High && !HasTradeLevel2())
        {
            StartNewTrade(VeyrandTradeEngine.Instance.GetRandomTradeLevel2());
            CurrentTradeProsperityLevel = TradeProsperity.High;
        }
    }

    private void ShrinkTrade()
    {
        if (CurrentTradeProsperityLevel > TradeProsperity.None)
        {
            ChangeTradeProsperity(-1);
        }

        if (CurrentTradeProsperityLevel == TradeProsperity.None
            && RandomExtension.RollD100() < (HasTradeLevel2() ? ChanceToLoseCrafts : ChanceToLoseTrade))
        {
            CurrentTrade = TradeTypes.None;
        }

        YearsWithContinuousTrade = 0;
    }
}
