/*
 * Builds link tags whose address tells which province or county was clicked, with bold tags around
 * the link on request.
 */
using Veyrand.Core.Realm;

namespace Veyrand.Core.Simulation;

/// <summary>Names that open a screen when clicked.</summary>
public partial class BaseProceduralTextEngine
{
    public string MakeProvinceLink(VeyrandProvince province, bool isBold) => MakeLink($"province/{province.MapProvinceId}", province.Name, isBold);

    public string MakeCountyLink(VeyrandKingdom kingdom, VeyrandProvince province, VeyrandCounty county, bool isBold) =>
        MakeCountyLink(kingdom.Id, province.MapProvinceId, county, isBold);

    /// <summary>
    /// Kingdom "k1", map province 3 and county 7 give the address "county/k1/3/7"; code that reads
    /// it depends on this order.
    /// </summary>
    public string MakeCountyLink(string kingdomId, int provinceMapId, VeyrandCounty county, bool isBold) =>
        MakeLink($"county/{kingdomId}/{provinceMapId}/{county.Id}", county.Name, isBold);

    private static string MakeLink(string address, string name, bool isBold)
    {
        var link = $"<link={address}>{name}</link>";
        return isBold ? $"<b>{link}</b>" : link;
    }
}
