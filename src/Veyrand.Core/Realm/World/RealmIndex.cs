using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

/// <summary>Who owns which province and where each county lies, ready to look up. Made anew whenever the realm's borders change.</summary>
internal sealed class RealmIndex
{
    private static readonly List<VeyrandProvince> NoProvinces = [];

    private readonly Dictionary<string, List<VeyrandProvince>> provincesByKingdom = new(StringComparer.Ordinal);
    private readonly Dictionary<string, VeyrandProvince> provinceByCounty = new(StringComparer.Ordinal);
    private readonly Dictionary<string, VeyrandProvince> provinceByName = new(StringComparer.Ordinal);

    /// <summary>All provinces in the order of the map.</summary>
    public List<VeyrandProvince> Provinces { get; }

    public RealmIndex(VeyrandWorld world)
    {
        Provinces = [.. world.MapIdAndProvince.Values];
        foreach (var province in Provinces)
        {
            province.JoinWorld(world);
            if (!provincesByKingdom.TryGetValue(province.AttachedKingdomId, out var owned))
            {
                owned = [];
                provincesByKingdom.Add(province.AttachedKingdomId, owned);
            }

            owned.Add(province);
            provinceByName.TryAdd(Glossary.ToEnglish(province.Name) ?? "", province);
            foreach (var county in province.ListCounties)
            {
                provinceByCounty.TryAdd(county.Id, province);
            }
        }
    }

    public List<VeyrandProvince> GetProvinces(string kingdomId) =>
        kingdomId != null && provincesByKingdom.TryGetValue(kingdomId, out var owned) ? owned : NoProvinces;

    public VeyrandProvince GetProvinceOfCounty(string countyId) =>
        countyId == null ? null : provinceByCounty.GetValueOrDefault(countyId);

    public VeyrandProvince GetProvinceByName(string name) =>
        name == null ? null : provinceByName.GetValueOrDefault(Glossary.ToEnglish(name));
}
