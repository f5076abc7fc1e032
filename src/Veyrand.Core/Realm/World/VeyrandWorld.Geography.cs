using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

public partial class VeyrandWorld
{
    private const int DaysOfTravelPerPointOfDistance = 25;

    public VeyrandCountryMetadata.ContinentalRegion GetProvinceContinent(VeyrandWorldMetadatas worldMetadatas, VeyrandProvince province) =>
        worldMetadatas.GetProvinceMetadataByName(province.Name)?.Continent ?? VeyrandCountryMetadata.ContinentalRegion.Europe;

    /// <summary>The regions in which a kingdom owns land, the first one found first.</summary>
    public List<VeyrandCountryMetadata.ContinentalRegion> GetListRegionsAvailableToKingdomByLand(VeyrandKingdom kingdom)
    {
        var worldMetadatas = VeyrandGameEngine.Instance.WorldMetadatas;
        var regions = new List<VeyrandCountryMetadata.ContinentalRegion>();
        foreach (var province in GetIndex().GetProvinces(kingdom.Id))
        {
            var region = GetProvinceContinent(worldMetadatas, province);
            if (!regions.Contains(region))
            {
                regions.Add(region);
            }
        }

        return regions;
    }

    /// <summary>The way from the kingdom's nearest province; the largest number when there is none.</summary>
    public int CalculateDistanceBetweenKingdomAndProvince(VeyrandWorldMetadatas metadatas, VeyrandKingdom originKingdom, VeyrandProvince targetProvince)
    {
        var target = metadatas.GetProvinceMetadataByName(targetProvince?.Name);
        var shortest = int.MaxValue;
        if (target == null)
        {
            return shortest;
        }

        foreach (var province in GetIndex().GetProvinces(originKingdom.Id))
        {
            if (metadatas.GetProvinceMetadataByName(province.Name) is { } origin)
            {
                shortest = Math.Min(shortest, origin.GetDistanceTo(target));
            }
        }

        return shortest;
    }

    /// <summary>The way from the middle of one kingdom to the middle of the other.</summary>
    public int CalculateDistanceBetweenKingdoms(VeyrandWorldMetadatas metadatas, VeyrandKingdom originKingdom, VeyrandKingdom destinationKingdom)
    {
        var origin = GetMiddleOfKingdom(metadatas, originKingdom);
        var destination = GetMiddleOfKingdom(metadatas, destinationKingdom);
        if (origin == null || destination == null)
        {
            return 0;
        }

        return (int)Math.Abs(origin.Value.X - destination.Value.X) + (int)Math.Abs(origin.Value.Y - destination.Value.Y);
    }

    public bool CanKingdomTravelToOtherProvince(
        VeyrandWorldMetadatas metadatas, VeyrandKingdom originKingdom, VeyrandKingdom destinationKingdom, int provinceId)
    {
        if (VeyrandGameEngine.Instance.GetScenarioMetadata()?.ShouldEnableAsia != true)
        {
            return true;
        }

        var province = GetProvinceById(provinceId);
        var distance = CalculateDistanceBetweenKingdomAndProvince(metadatas, originKingdom, province);
        if (distance >= MAX_WAR_TRAVEL_DISTANCE)
        {
            Logger.Log($"Distance between kingdoms {originKingdom.Name} and {province?.Name} ({destinationKingdom?.Name}): {distance}");
        }

        return distance <= MAX_WAR_TRAVEL_DISTANCE;
    }

    public int GetDaysOfTravelPerPointOfDistance() => DaysOfTravelPerPointOfDistance;

    private (double X, double Y)? GetMiddleOfKingdom(VeyrandWorldMetadatas metadatas, VeyrandKingdom kingdom)
    {
        double x = 0;
        double y = 0;
        var count = 0;
        foreach (var province in GetIndex().GetProvinces(kingdom.Id))
        {
            if (metadatas.GetProvinceMetadataByName(province.Name) is { } place)
            {
                x += place.PositionX;
                y += place.PositionY;
                count++;
            }
        }

        return count == 0 ? null : (x / count, y / count);
    }
}
