namespace Veyrand.Sports.Common;

/// <summary>The switches of features that are not for every league.</summary>
public static class FeaturesUmpire
{
    public const bool INTERNATIONAL_SCOUTING = false;
}
