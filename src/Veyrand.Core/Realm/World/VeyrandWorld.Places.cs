using Newtonsoft.Json;
using Veyrand.Core.Characters;
using Veyrand.Core.Platform;

namespace Veyrand.Core.Realm;

public partial class VeyrandWorld
{
    [NonSerialized]
    [JsonIgnore]
    private RealmIndex index;

    /// <summary>The kingdom of this id, dead ones included, or null.</summary>
    public VeyrandKingdom GetKingdomById(string kingdomId)
    {
        if (string.IsNullOrEmpty(kingdomId))
        {
            return null;
        }

        mapCacheIdAndKingdom ??= new Dictionary<string, VeyrandKingdom>(StringComparer.Ordinal);
        if (mapCacheIdAndKingdom.TryGetValue(kingdomId, out var kingdom))
        {
            return kingdom;
        }

        kingdom = ListKingdoms.Find(candidate => candidate.Id == kingdomId);
        if (kingdom != null)
        {
            mapCacheIdAndKingdom.Add(kingdomId, kingdom);
        }

        return kingdom;
    }

    public List<VeyrandKingdom> GetListCurrentKingdoms() => ListKingdoms.FindAll(kingdom => !kingdom.IsKingdomDead);

    public VeyrandProvince GetProvinceById(int mapId) => MapIdAndProvince.GetValueOrDefault(mapId);

    public VeyrandCounty GetCountyById(int mapProvinceId, string countyId) => GetProvinceById(mapProvinceId)?.GetCountyById(countyId);

    public List<VeyrandProvince> GetProvincesInKingdom(VeyrandKingdom kingdom) => GetProvincesInKingdom(kingdom?.Id);

    /// <summary>The provinces of a kingdom in the order of the map, as a list of the caller's own.</summary>
    public List<VeyrandProvince> GetProvincesInKingdom(string kingdomId) => [.. GetIndex().GetProvinces(kingdomId)];

    public List<VeyrandProvince> GetAllProvinces() => [.. GetIndex().Provinces];

    /// <summary>What one character has begun to build is another's from now on. The fame of a monument stays with its builder.</summary>
    internal void PassWorks(VeyrandNpc former, VeyrandNpc successor)
    {
        foreach (var county in GetAllProvinces().SelectMany(province => province.ListCounties))
        {
            if (county.BuildingStarterNpcId == former.Id)
            {
                county.BuildingStarterNpcId = successor.Id;
            }

            foreach (var monument in county.GetListMonuments().Where(monument => (monument.OwnerNpcId ?? monument.InitialBuilderNpcId) == former.Id))
            {
                monument.OwnerNpcId = successor.Id;
            }
        }
    }

    /// <summary>Another is the builder of the unfinished monuments from now on.</summary>
    internal void PassMonuments(VeyrandNpc former, VeyrandNpc successor)
    {
        foreach (var monument in GetAllProvinces()
            .SelectMany(province => province.ListCounties)
            .SelectMany(county => county.GetListMonuments())
            .Where(monument => !monument.IsFinished && monument.InitialBuilderNpcId == former.Id))
        {
            monument.InitialBuilderNpcId = successor.Id;
        }
    }

    public List<VeyrandCounty> GetAllCountiesInKingdom(string kingdomId)
    {
        var counties = new List<VeyrandCounty>();
        foreach (var province in GetIndex().GetProvinces(kingdomId))
        {
            counties.AddRange(province.ListCounties);
        }

        return counties;
    }

    /// <summary>The number of provinces of a kingdom.</summary>
    public int GetKingdomSize(string kingdomId) => GetIndex().GetProvinces(kingdomId).Count;

    public VeyrandCounty GetKingdomCapital(string kingdomId)
    {
        foreach (var province in GetIndex().GetProvinces(kingdomId))
        {
            if (province.GetCapitalCounty() is { } capital)
            {
                return capital;
            }
        }

        return null;
    }

    public VeyrandProvince GetProvinceByName(string name) => GetIndex().GetProvinceByName(name);

    public VeyrandCounty GetCountyByName(string kingdomId, string name)
    {
        foreach (var province in GetIndex().GetProvinces(kingdomId))
        {
            if (province.GetCountyByName(name) is { } county)
            {
                return county;
            }
        }

        return null;
    }

    public VeyrandProvince GetProvinceWithCounty(string kingdomId, string countyId)
    {
        var province = GetProvinceWithCounty(countyId);
        return province != null && province.AttachedKingdomId == kingdomId ? province : null;
    }

    public VeyrandProvince GetProvinceWithCounty(string countyId) => GetIndex().GetProvinceOfCounty(countyId);

    public void OnNewCountyRuler(VeyrandNpc newCountNpc, VeyrandNpcJob job)
    {
        GetCountyById(job.ProvinceId, job.CountyId)?.SetNewRuler(newCountNpc);
    }

    /// <summary>Writes into every county who rules it, as the titles of the living say.</summary>
    public void ComputeCountyRulerCache()
    {
        foreach (var province in GetIndex().Provinces)
        {
            foreach (var county in province.ListCounties)
            {
                var ruler = VeyrandCharacterEngine.Instance.GetCountyRuler(province.AttachedKingdomId, county, false, false);
                if (ruler != null)
                {
                    county.SetNewRuler(ruler);
                }
            }
        }
    }

    public int GetAverageBuildingLevelInKingdom(VeyrandKingdom kingdom) => GetAverageBuildingLevelInKingdom(kingdom?.Id);

    /// <summary>The average level of the kingdom's guild halls, rounded up.</summary>
    public int GetAverageBuildingLevelInKingdom(string kingdomId)
    {
        var sum = 0;
        var count = 0;
        foreach (var province in GetIndex().GetProvinces(kingdomId))
        {
            foreach (var county in province.ListCounties)
            {
                sum += county.LevelGuildHall;
                count++;
            }
        }

        return count == 0 ? 0 : (int)Math.Ceiling((double)sum / count);
    }

    /// <summary>The provinces of a kingdom without a copy, for rules that only read them.</summary>
    internal IReadOnlyList<VeyrandProvince> ReadProvinces(string kingdomId) => GetIndex().GetProvinces(kingdomId);

    /// <summary>Kingdom sizes and the map's borders follow every change of ownership at once.</summary>
    internal void OnProvinceOwnerChanged(VeyrandProvince province, string oldKingdomId)
    {
        index = null;
        var newOwner = GetKingdomById(province.AttachedKingdomId);
        GetKingdomById(oldKingdomId)?.UpdateKingdomSize(GetKingdomSize(oldKingdomId));
        newOwner?.UpdateKingdomSize(GetKingdomSize(newOwner.Id));
        VeyrandKingdomGenerator.MoveProvinceOnMap(GamePlatform.Map, province, newOwner, true);
    }

    internal void OnCountyAdded()
    {
        index = null;
    }

    private RealmIndex GetIndex()
    {
        if (index == null)
        {
            index = new RealmIndex(this);
            foreach (var kingdom in ListKingdoms)
            {
                kingdom.UpdateKingdomSize(index.GetProvinces(kingdom.Id).Count);
            }
        }

        return index;
    }
}
