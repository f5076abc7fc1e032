using Newtonsoft.Json;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

/// <summary>A province of the map: land of one kingdom, made of counties and ruled by a duke.</summary>
public partial class VeyrandProvince
{
    public enum TradeTypes
    {
        None = 0,
        Agriculture = 1,
        Iron = 2,
        Wood = 3,
        Wool = 4,
        Stone = 5,
        Bakery = 6,
        Carpenters = 7,
        Blacksmith = 8,
        Clothes = 9,
        StoneMasons = 10,
    }

    public enum TradedGood
    {
        None = 0,
        Food = 1,
        Wine = 2,
        Art = 3,
        Jewellery = 4,
    }

    public enum TradeProsperity
    {
        None = 0,
        Low = 1,
        Medium = 2,
        High = 3,
        Epic = 4,
    }

    public string Id { get; set; }

    public int MapProvinceId;

    public string AttachedKingdomId
    {
        get;
        set
        {
            var oldKingdomId = field;
            field = value;
            if (oldKingdomId != value)
            {
                world?.OnProvinceOwnerChanged(this, oldKingdomId);
            }
        }
    }

    public VeyrandNpc.Culture Culture;
    public string OriginalName;
    /// <summary>Stored in English, told in the player's language.</summary>
    public string Name { get => Glossary.Translate(field); set => field = Glossary.ToEnglish(value); }
    public int Size;

    public List<VeyrandCounty> ListCounties { get; set; }

    public TradeTypes CurrentTrade { get; set; }

    public TradeProsperity CurrentTradeProsperityLevel { get; set; }

    public int TradeLastYearImportBalance { get; set; }

    public int TradeLastYearExportBalance { get; set; }

    public bool HasDukeRefusedToPayForTrade { get; set; }

    public TradedGood OverrideTradedGood { get; set; }

    public bool HadTradePartnerLastYear { get; set; }

    public bool HasPotentialTradePartner { get; set; }

    public bool IsReadyToTrade { get; set; }

    public int YearsWithContinuousTrade { get; set; }

    /// <summary>The world that counts this province among a kingdom's land. Found again after a load, never written.</summary>
    [NonSerialized]
    [JsonIgnore]
    private VeyrandWorld world;

    public VeyrandProvince()
    {
        Id = RandomExtension.GenerateId();
        ListCounties = [];
    }

    /// <summary>Whether ships can land here.</summary>
    public bool HasCoast => VeyrandGameEngine.Instance.WorldMetadatas?.GetProvinceMetadataByName(Name) is { CanHaveNavalInvasion: true };

    public int TradeLastYearTradeBalance => TradeLastYearExportBalance - TradeLastYearImportBalance;

    public void AddCounty(VeyrandCounty county)
    {
        ListCounties.Add(county);
        world?.OnCountyAdded();
    }

    public VeyrandCounty GetCountyById(string countyId)
    {
        foreach (var county in ListCounties)
        {
            if (county.Id == countyId)
            {
                return county;
            }
        }

        return null;
    }

    public VeyrandCounty GetCountyByName(string name)
    {
        foreach (var county in ListCounties)
        {
            if (county.Name == Glossary.Translate(name))
            {
                return county;
            }
        }

        return null;
    }

    public int GetDukeArmySize() => Size;

    public string GetOriginalMapName() => Name;

    public string GetDisplayLabel() => Name;

    /// <summary>Every seventh day the counties live their week.</summary>
    public void AdvanceToNextDay(int currentDayIndex, int dayOfYear)
    {
        if (currentDayIndex % 7 != 0)
        {
            return;
        }

        for (var i = 0; i < ListCounties.Count; i++)
        {
            ListCounties[i].OnWeekPassed(AttachedKingdomId, currentDayIndex);
        }
    }

    /// <summary>The province gets a new owner: trade suffers, and a capital here is one no longer.</summary>
    public void ChangeKingdom(string newKingdomId)
    {
        AttachedKingdomId = newKingdomId;
        ChangeTradeProsperity(-1);
        GetCapitalCounty()?.DesignateAsCapital(false);
    }

    public bool HasCapital() => GetCapitalCounty() != null;

    /// <summary>The player can't claim a foreign capital while its kingdom has other provinces.</summary>
    public bool MustFallLast(VeyrandKingdom kingdom) => HasCapital() && kingdom?.ComputedProvincesCount >= 2;

    public VeyrandCounty GetCapitalCounty()
    {
        foreach (var county in ListCounties)
        {
            if (county.IsCapital)
            {
                return county;
            }
        }

        return null;
    }

    public void ChangeOpinionInAllCounties(int bonus)
    {
        foreach (var county in ListCounties)
        {
            county.ChangeOpinion(bonus, false);
        }
    }

    public int GetOverallLevel() => ListCounties.Count == 0 ? 0 : ListCounties.Sum(county => county.GetOverallLevel()) / ListCounties.Count;

    public int GetMaxCountyLevel() => ListCounties.Count == 0 ? 0 : ListCounties.Max(county => county.GetOverallLevel());

    public int GetTotalTempleLevels() => ListCounties.Sum(county => county.LevelCulture);

    internal void JoinWorld(VeyrandWorld newWorld)
    {
        world = newWorld;
    }
}
