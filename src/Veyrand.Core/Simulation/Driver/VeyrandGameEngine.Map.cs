using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;

namespace Veyrand.Core.Simulation;

/// <summary>Neighbours on the map and flights over it.</summary>
public partial class VeyrandGameEngine
{
    private const float MAP_ZOOM = 0.025f;
    private const string DEFAULT_COUNTRY = "France";

    /// <summary>In this edition each game has a generated map of its own.</summary>
    public static bool HasCustomMap => AppConsts.GetGameType() == AppConsts.GameType.Wyndral;

    /// <summary>From now on the world's catalogue describes the places of the generated map.</summary>
    public void AdoptGeneratedMap() =>
        WorldMetadatas = OstelricWorldMetadatas = GeneratedWorldCatalogue.Create(Map, CatalogueShelf.Get<VeyrandWorldMetadatas>("world"));

    public List<VeyrandKingdom> GetListNeighborCountries(string kingdomId) => GetListNeighborCountries(World.GetKingdomById(kingdomId));

    /// <summary>The living kingdoms that border on this one; null when the map knows none.</summary>
    public List<VeyrandKingdom> GetListNeighborCountries(VeyrandKingdom kingdom)
    {
        var country = kingdom == null ? null : Map.GetCountryById(kingdom.MapCountryId);
        if (country == null)
        {
            Logger.Log("We haven't found a neighbor for " + kingdom?.Name);
            return null;
        }

        var neighbours = country.Neighbours.Select(neighbour => neighbour.UniqueId).ToHashSet();
        var kingdoms = World.GetListCurrentKingdoms().FindAll(other => neighbours.Contains(other.MapCountryId));
        if (kingdoms.Count == 0)
        {
            Logger.Log("We haven't found a target country for " + kingdom.Name);
            return null;
        }

        return kingdoms;
    }

    public List<VeyrandProvince> GetListNeighborProvincesForCountry(string kingdomId) =>
        GetListNeighborProvincesForCountry(World.GetKingdomById(kingdomId));

    /// <summary>The neighbours of every province of the kingdom, its own among them.</summary>
    public List<VeyrandProvince> GetListNeighborProvincesForCountry(VeyrandKingdom kingdom) => World.GetProvincesInKingdom(kingdom)
        .SelectMany(GetListNeighborsProvince)
        .Where(province => province != null)
        .ToList();

    public List<VeyrandProvince> GetListNeighborsProvince(VeyrandProvince province)
    {
        var mapProvince = Map.GetProvinceById(province.MapProvinceId);
        if (mapProvince == null)
        {
            Logger.LogError($"Can't find province at id {province.MapProvinceId}");
            return [];
        }

        return mapProvince.Neighbours.ConvertAll(neighbour => World.GetProvinceById(neighbour.UniqueId));
    }

    public void MoveMapToKingdom(string kingdomId)
    {
        var name = World.GetKingdomById(kingdomId)?.OriginalCountryName;
        if (string.IsNullOrEmpty(name))
        {
            Logger.Log("Default flight to France");
            name = DEFAULT_COUNTRY;
        }

        Map.FlyToCountry(name, 0, MAP_ZOOM);
    }

    public void MoveMapToProvince(VeyrandProvince province)
    {
        if (Map.GetProvinceById(province.MapProvinceId) is { } mapProvince)
        {
            Map.FlyToProvince(mapProvince.Index, 0, MAP_ZOOM);
        }
    }

    /// <summary>Comes before the world, whose borders are then put on this map.</summary>
    private void LoadCustomMap()
    {
        if (!HasCustomMap || Map == null)
        {
            return;
        }

        var mapData = DataContainer.Instance.DataSaver.Load<WyndralCustomMapData>(PREFS_CUSTOM_MAP, true);
        if (mapData?.ProvincesDataJson == null)
        {
            // On any other map the world's provinces would be different places, and the next save would keep that.
            throw new InvalidDataException("The saved game has lost its map");
        }

        Map.SetCountryGeoData(mapData.CountriesDataJson);
        Map.SetProvinceGeoData(mapData.ProvincesDataJson);
        if (Map.GeneratedFrom != null)
        {
            AdoptGeneratedMap();
        }
    }
}
