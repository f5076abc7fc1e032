using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Xunit;

namespace Veyrand.Core.Tests.Realm;

public sealed class WorldMapTests
{
    private static readonly AssetStore Assets = new(null);

    private readonly WorldMap map = WorldMap.Load(Assets);

    [Fact]
    public void A_conquered_province_moves_the_border()
    {
        var swabia = map.GetProvince("Swabia");
        var france = map.GetCountry("France");
        var alamans = swabia.Country;
        Assert.Contains(alamans, france.Neighbours);
        Assert.DoesNotContain(map.GetCountry("Bavaria"), france.Neighbours);
        var redraws = 0;
        map.Changed += () => redraws++;

        Assert.True(map.TransferProvince(map.GetCountryIndex("France"), swabia.Index));

        Assert.Same(france, swabia.Country);
        Assert.Contains(swabia, france.Provinces);
        Assert.DoesNotContain(swabia, alamans.Provinces);
        Assert.Contains(map.GetCountry("Bavaria"), france.Neighbours);
        Assert.Equal(1, redraws);
        Assert.False(map.TransferProvince(-1, swabia.Index));
        Assert.Same(france, swabia.Country);
    }

    [Fact]
    public void A_new_kingdom_takes_a_free_name_and_a_free_id()
    {
        var taken = map.Countries.Select(country => country.UniqueId).ToHashSet();

        var index = map.CreateCountry("Free Swabia", "Europe");

        Assert.Equal("Free Swabia", map.Countries[index].Name);
        Assert.DoesNotContain(map.Countries[index].UniqueId, taken);
        Assert.Equal(-1, map.CreateCountry("Free Swabia", "Europe"));
        Assert.Equal(-1, map.CreateCountry("", "Europe"));

        // A loaded game gives its own kingdoms their old ids back.
        map.Countries[index].UniqueId = 700;
        Assert.Same(map.Countries[index], map.GetCountryById(700));
        Assert.Equal(701, map.Countries[map.CreateCountry("Another", "Europe")].UniqueId);
    }

    [Fact]
    public void An_exported_map_comes_back_on_another()
    {
        var index = map.CreateCountry("Free Swabia", "Europe");
        map.TransferProvince(index, map.GetProvince("Swabia").Index);
        map.SetCustomLabel("France", "Francia");
        var (countries, provinces) = (map.GetCountryGeoData(), map.GetProvinceGeoData());

        var other = WorldMap.Load(Assets);
        other.SetCountryGeoData(countries);
        other.SetProvinceGeoData(provinces);

        Assert.Equal("Free Swabia", other.GetProvince("Swabia").Country.Name);
        Assert.Equal("Francia", other.GetCountry("France").CustomLabel);
        Assert.Equal(map.GetProvince("Alsace").Neighbours.Select(near => near.Name), other.GetProvince("Alsace").Neighbours.Select(near => near.Name));
        Assert.Equal(provinces, other.GetProvinceGeoData());

        other.Reset();

        Assert.Equal("Alamans", other.GetProvince("Swabia").Country.Name);
        Assert.Null(other.GetCountry("Free Swabia"));
        Assert.Null(other.GetCountry("France").CustomLabel);
    }

    [Fact]
    public void Every_province_is_found_under_its_middle_and_can_be_reached()
    {
        var shapes = MapShapes.Load(Assets.ContentPath);

        Assert.All(map.Provinces, province =>
        {
            Assert.Equal(province.UniqueId, shapes.GetProvinceIdAt(province.CenterX, province.CenterY));
            Assert.All(province.Neighbours, neighbour => Assert.Contains(province, neighbour.Neighbours));
            Assert.All(shapes.Details, detail => Assert.NotEmpty(detail.Fills[province.UniqueId].Indexes));
        });

        var reached = new HashSet<MapProvince>();
        var toVisit = new Queue<MapProvince>([map.GetProvince("Swabia")]);
        while (toVisit.TryDequeue(out var province))
        {
            if (reached.Add(province))
            {
                province.Neighbours.ForEach(toVisit.Enqueue);
            }
        }

        Assert.DoesNotContain(map.Provinces, province => province.Country.Continent is not ("India" or "Asia") && !reached.Contains(province));
    }
}
