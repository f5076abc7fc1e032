using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Culture = Veyrand.Core.Characters.VeyrandNpc.Culture;

namespace Veyrand.Game.Screens.Realm;

/// <summary>Which picture shows a piece of land: from huts in a field to a great town.</summary>
public static class LandPictures
{
    private const int OpenCountryLevels = 2;
    private const string VikingSprite = "province-viking";
    private const string ArabicSprite = "province-arabic";

    private static readonly string[] Lowlands = ["", "-lake", "-woods"];
    private static readonly string[] ProvinceLevelSprites = ["province-0", "province-1", "province-2", "province-3", "province-4"];

    /// <summary>The picture for a level of building; the smallest places look as their people build, and each province keeps its landscape.</summary>
    public static string GetSprite(int level, Culture? culture, int provinceId)
    {
        var highest = Math.Max(1, VeyrandGameEngine.Instance.BuilderMetadatas.MaxBuildingUpgradeLevel);
        var index = Math.Clamp(level * (ProvinceLevelSprites.Length - 1) / highest, 0, ProvinceLevelSprites.Length - 1);
        return (index, culture) switch
        {
            (0, Culture.Viking) => VikingSprite,
            (0, Culture.Sassanid or Culture.Arabic) => ArabicSprite,
            ( < OpenCountryLevels, _) => ProvinceLevelSprites[index] + GetLandscape(provinceId),
            _ => ProvinceLevelSprites[index],
        };
    }

    private static string GetLandscape(int provinceId) => GamePlatform.Map.GetProvinceById(provinceId)?.Landscape switch
    {
        Landscape.Mountains => "-peaks",
        Landscape.DryLand => "",
        _ => Lowlands[Math.Abs(provinceId) % Lowlands.Length],
    };
}
