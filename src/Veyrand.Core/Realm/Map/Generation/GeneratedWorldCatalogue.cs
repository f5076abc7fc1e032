using Veyrand.Core.Characters;
using Veyrand.Core.Platform;
using Region = Veyrand.Core.Realm.VeyrandCountryMetadata.ContinentalRegion;

namespace Veyrand.Core.Realm;

/// <summary>The world's catalogue for a generated map. Peoples, faiths and wares are lent by the written one; its history is not.</summary>
public static class GeneratedWorldCatalogue
{
    /// <summary>The plane is so many points of distance wide; a point is then as long as on the painted earth.</summary>
    private const int PointsAcross = 16;

    /// <summary>An army needs ships to get from one region to another.</summary>
    private static readonly Region[] Islands = [Region.Britannia, Region.Hibernia, Region.Sardinia, Region.Corsica];

    /// <summary>The same map always gives the same catalogue, so none is stored with a game.</summary>
    public static VeyrandWorldMetadatas Create(IWorldMap map, VeyrandWorldMetadatas written)
    {
        // Only peoples that no scenario leaves out.
        var peoples = written.ListCountries.FindAll(country =>
            country.Continent is not (Region.India or Region.Asia) && country.Culture is not (VeyrandNpc.Culture.Viking or VeyrandNpc.Culture.Sassanid));
        var colors = written.ListColorsForNewKingdoms;
        T Lend<T>(List<T> list, int id) => list[(int)(MapNoise.Hash(id, 0, map.GeneratedFrom.Seed) % list.Count)];
        return new VeyrandWorldMetadatas
        {
            ListCountries = [.. map.Countries.Select((country, i) => Describe(country, Lend(peoples, country.UniqueId), colors[i % colors.Count]))],
            ListProvinces = [.. map.Provinces.Select(province => Describe(province, Lend(written.ListProvinces, province.UniqueId)))],
            ListNewKingdomNames = written.ListNewKingdomNames,
            ListColorsForNewKingdoms = colors,
            ListHistoricTemplates = written.ListHistoricTemplates,
        };
    }

    private static VeyrandCountryMetadata Describe(MapCountry country, VeyrandCountryMetadata people, Rgba color) => new()
    {
        OriginalCountryName = country.Name,
        Color = color,
        Culture = people.Culture,
        ReligionType = people.ReligionType,
        DefaultInheritanceRule = people.DefaultInheritanceRule,
        CapitalCityName = country.Provinces.SelectMany(GetCounties).FirstOrDefault(),
    };

    private static VeyrandProvinceMetadata Describe(MapProvince province, VeyrandProvinceMetadata market) => new()
    {
        ProvinceDebugName = province.Name,
        Continent = province.Land.Landmass == 0 ? Region.Europe : Islands[(province.Land.Landmass - 1) % Islands.Length],
        CanHaveNavalInvasion = province.Land.IsCoastal,
        PositionX = (int)((province.CenterX + 0.5f) * PointsAcross),
        PositionY = (int)((province.CenterY + 0.5f) * PointsAcross / MapPlane.Aspect),
        ListCountiesName = GetCounties(province),
        ListTradeTypes = market.ListTradeTypes,
    };

    private static List<string> GetCounties(MapProvince province) => [.. province.Land.Cities.DefaultIfEmpty(province.Name)];
}
