using Newtonsoft.Json;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

/// <summary>The realm of one game: its kingdoms, provinces, counties and calendar.</summary>
[Stored]
public partial class VeyrandWorld
{
    /// <summary>The largest distance at which a kingdom may reach a province when distances apply.</summary>
    public const int MAX_WAR_TRAVEL_DISTANCE = 3;

    public enum WorldSeason
    {
        Fall = 0,
        Winter = 1,
        Spring = 2,
        Summer = 3,
    }

    public string Id;
    public int StartingYear;

    /// <summary>False in games from the time when promised children lived at the court of one of the two.</summary>
    public bool ArePromisedAtHome;

    public List<VeyrandKingdom> ListKingdoms { get; set; }

    public Dictionary<int, VeyrandProvince> MapIdAndProvince { get; set; }

    public List<VeyrandCustomCountry> ListCustomCountries { get; set; }

    public int CurrenDayIndex { get; set; }

    public ScenarioConfig ScenarioConfig { get; set; }

    /// <summary>Kingdoms found by id. Never written with the world: copies made by a reader would not be the ones in the list.</summary>
    [NonSerialized]
    [JsonIgnore]
    private Dictionary<string, VeyrandKingdom> mapCacheIdAndKingdom;

    public VeyrandWorld()
    {
        Id = RandomExtension.GenerateId();
        StartingYear = ScenarioConfig.DEFAULT_STARTING_YEAR;
        ListKingdoms = [];
        MapIdAndProvince = [];
        ListCustomCountries = [];
    }

    public void AddKingdom(VeyrandKingdom kingdom)
    {
        ListKingdoms.Add(kingdom);
    }

    public void AddProvince(VeyrandProvince province)
    {
        if (string.IsNullOrEmpty(province.AttachedKingdomId))
        {
            throw new ArgumentException("A province must be attached to a kingdom");
        }

        if (!MapIdAndProvince.TryAdd(province.MapProvinceId, province))
        {
            Logger.LogError($"The world already has a province {province.MapProvinceId}, {province.Name} is left out");
            return;
        }

        province.JoinWorld(this);
        OnProvinceOwnerChanged(province, null);
    }

    public void AddCustomCountry(MapCountry country)
    {
        ListCustomCountries ??= [];
        ListCustomCountries.Add(new VeyrandCustomCountry(country));
    }

    public void SetScenarioConfig(ScenarioConfig config)
    {
        ScenarioConfig = config;
    }

    public ScenarioConfig GetScenarioConfig()
    {
        ScenarioConfig ??= new ScenarioConfig();
        return ScenarioConfig;
    }

    /// <summary>One game day: the date moves on, then every kingdom and every province lives its day.</summary>
    public void AdvancedToNextDay()
    {
        CurrenDayIndex++;
        for (var i = 0; i < ListKingdoms.Count; i++)
        {
            ListKingdoms[i].AdvanceToNextDay(this, CurrenDayIndex);
        }

        var dayOfYear = GetDayOfYear(CurrenDayIndex);
        foreach (var province in GetIndex().Provinces)
        {
            province.AdvanceToNextDay(CurrenDayIndex, dayOfYear);
        }
    }

    public void CheckForAllKingdomsIntegrity()
    {
        for (var i = 0; i < ListKingdoms.Count; i++)
        {
            CheckForKingdomIntegrity(ListKingdoms[i].Id);
        }
    }

    /// <summary>A kingdom that has lost its last province dies.</summary>
    public void CheckForKingdomIntegrity(string kingdomId)
    {
        var kingdom = GetKingdomById(kingdomId);
        if (kingdom == null || kingdom.IsKingdomDead || GetKingdomSize(kingdomId) > 0)
        {
            return;
        }

        kingdom.OnKingdomDies(CurrenDayIndex > 0);
        Logger.Log("Kingdom " + kingdomId + " has no provinces anymore, it's dead", null);
    }
}
