/*
 * Works out one colour per province for the chosen map layer. The constructor reads the layer and
 * the wish to hide other kingdoms once, so a change of either needs a new object. GetColor first
 * drops hidden provinces, then sends the rest to the method for the layer: most of these bring a
 * number to Grade, which blends between the bad and the good colour, while religions and kingdoms
 * bring colours of their own. Transparent stands for a province about which the layer has nothing
 * to tell.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;
using MapLayer = Veyrand.Core.Foundation.SaveSettings.MapLayer;

namespace Veyrand.Game.Screens.Play;

/// <summary>Tells the colour of each province for what the map shows now.</summary>
public sealed class MapLayerColors
{
    /// <summary>
    /// The highest building level by kingdom id, kept so that a kingdom's counties are gone through
    /// once and not for each of its provinces.
    /// </summary>
    private readonly Dictionary<string, int> buildingScales = [];
    private readonly Dictionary<string, Rgba> kingdomColors = [];
    private readonly MapLayer layer;
    private readonly bool areOthersHidden;
    private readonly VeyrandWorld world;
    private readonly VeyrandNpc player;
    private readonly MapController settings;

    public MapLayerColors(VeyrandWorld world, VeyrandNpc player, SaveSettings saveSettings, MapController settings)
    {
        (this.world, this.player, this.settings) = (world, player, settings);
        layer = saveSettings.CurrentMapLayer;
        // The kingdom layer shows everybody whatever the setting says; MapLayersPanel disables the
        // button for it there.
        areOthersHidden = saveSettings.IsMapExcludingOtherKingdoms && layer != MapLayer.Kingdom;
    }

    public Rgba GetColor(VeyrandProvince province)
    {
        // Without a player there is no own kingdom, so a province that belongs to any kingdom is
        // hidden.
        if (areOthersHidden && province.AttachedKingdomId != player?.CurrentKingdomId)
        {
            return Rgba.Transparent;
        }

        // Revolt grades the opinion as it is, so 30 lies 0.3 of the way to the good colour, while
        // MapHint writes the same county as 70.
        return layer switch
        {
            MapLayer.ProvinceLordRelationship => GetRelationshipColor(province, false),
            MapLayer.ImprovableRelationships => GetRelationshipColor(province, true),
            MapLayer.Revolt => Grade(GetAverage(province, static county => county.PopulationOpinion), 100),
            MapLayer.EconomicDevelopment => GradeBuildings(province, static county => county.LevelEconomy),
            MapLayer.DefenseDevelopment => GradeBuildings(province, static county => county.LevelDefense),
            MapLayer.MilitaryDevelopment => GradeBuildings(province, static county => county.LevelArmy),
            MapLayer.LearningDevelopment => GradeBuildings(province, static county => county.LevelCulture),
            MapLayer.GuildDevelopment => GradeBuildings(province, static county => county.LevelGuildHall),
            MapLayer.RareResources => Grade(province.ListCounties.Count(static county => county.HasSearchedForRareResources), province.ListCounties.Count),
            MapLayer.Religion => GetReligionColor(province),
            _ => GetKingdomColor(province.AttachedKingdomId),
        };
    }

    // A province without counties counts as one where nothing has been built.
    private static int GetAverage(VeyrandProvince province, Func<VeyrandCounty, int> getValue) =>
        province.ListCounties.Count == 0 ? 0 : province.ListCounties.Sum(getValue) / province.ListCounties.Count;

    /// <summary>
    /// A scale of zero, as for rare resources in a province without counties, gives the bad colour
    /// instead of a division by zero. Values beyond the scale stop at either end.
    /// </summary>
    private Rgba Grade(float value, float scale) =>
        ColorUtils.Lerp(settings.MapLayerRelationshipBad, settings.MapLayerRelationshipGood, scale <= 0f ? 0f : Math.Clamp(value / scale, 0f, 1f));

    private Rgba GradeBuildings(VeyrandProvince province, Func<VeyrandCounty, int> getLevel)
    {
        if (!buildingScales.TryGetValue(province.AttachedKingdomId, out var scale))
        {
            // The cast to a nullable number makes Max return null for a kingdom without counties,
            // where it would otherwise throw. The outer Max keeps the scale at 1 or more.
            scale = Math.Max(1, world.GetAllCountiesInKingdom(province.AttachedKingdomId).Max(static county => (int?)county.MaxBuildingLevelInCounty) ?? 1);
            buildingScales[province.AttachedKingdomId] = scale;
        }

        // GetAverage divides whole numbers: levels 2 and 3 average to 2, which on a scale of 5
        // lies 0.4 of the way to the good colour.
        return Grade(GetAverage(province, getLevel), scale);
    }

    private Rgba GetRelationshipColor(VeyrandProvince province, bool mustBeImprovable)
    {
        var ruler = VeyrandCharacterEngine.Instance.GetProvinceRuler(province.MapProvinceId);
        if (ruler == null || player == null || ruler.CurrentKingdomId != player.CurrentKingdomId)
        {
            return Rgba.Transparent;
        }

        // The player's own province is as good as can be, but there is nothing in it to improve.
        if (ruler == player)
        {
            return mustBeImprovable ? Rgba.Transparent : settings.MapLayerRelationshipGood;
        }

        var relationship = VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(player, ruler, false);
        // A missing relationship fails the pattern, so it is transparent when only improvable ones
        // are wanted and counts as 0 otherwise. Adding 100 moves -100 to 100 onto 0 to 200: a
        // level of 50 becomes 150 of 200, or 0.75.
        return mustBeImprovable && relationship is not { CanBeImproved: true }
            ? Rgba.Transparent
            : Grade((relationship?.RelationshipLevel ?? 0) + 100, 200);
    }

    private Rgba GetReligionColor(VeyrandProvince province)
    {
        var engine = VeyrandReligionEngine.Instance;
        var share = engine.GetReligionDataForProvince(province.Id)?.GetMainReligionProvinceShare();
        var religion = share == null ? null : VeyrandGameEngine.Instance.VeyrandReligionMetadatas.GetReligionById(share.ReligionMetadataId);
        // The religion's own colour is made see-through by the factor from the settings; no
        // grading by its share takes place.
        return religion == null ? Rgba.Transparent : ColorUtils.ToAlpha(religion.Color, settings.MapLayerAlphaFactor);
    }

    private Rgba GetKingdomColor(string kingdomId)
    {
        // Many provinces share a kingdom, so its colour is looked up and parsed once and then kept
        // for the life of this object.
        if (!kingdomColors.TryGetValue(kingdomId, out var color))
        {
            color = ColorUtils.ParseColor(world.GetKingdomById(kingdomId)?.Color);
            kingdomColors[kingdomId] = color;
        }

        return color;
    }
}
