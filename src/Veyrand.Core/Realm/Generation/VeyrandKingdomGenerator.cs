/*
 * Builds the world of a new game on a map and, for a loaded game, puts that world back on the map.
 * GenerateWorld settles the save settings, resets and redraws the borders as the scenario wants
 * them, and only then walks the countries, because each kingdom is generated from what the map
 * holds by then. UpdateWorldFromMap goes the other way: the world is the source, and the map is
 * reset and made to match it. Both change the map that the caller passes in.
 */
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

/// <summary>Makes the world of a new game, and every character who comes into it later.</summary>
public static partial class VeyrandKingdomGenerator
{
    private const string DefaultContinent = "Europe";

    /// <summary>A new world: one kingdom for each country of the map, with its lords, their families and its court.</summary>
    public static VeyrandWorld GenerateWorld(
        IWorldMap map,
        VeyrandWorldMetadatas worldMetadatas,
        ProceduralTextMetadata proceduralTextMetadata,
        ScenarioMetadata scenarioMetadata,
        GameSaveMetadata gameSave,
        ScenarioHistoricTemplate historicTemplate)
    {
        historicTemplate ??= new ScenarioHistoricTemplate();
        ApplyScenarioToSettings(scenarioMetadata, gameSave);
        // Has to come before the loop below, which looks each country up on the map and skips
        // those it can't find; countries that the scenario adds exist only after this call.
        ApplyScenarioToMap(map, worldMetadatas, scenarioMetadata, historicTemplate);

        var world = new VeyrandWorld();

        // A generated map has none of the places that scenarios name; there the player gets the largest country.
        var isGenerated = map.GeneratedFrom != null;
        // If several countries share the highest number of provinces, MaxBy takes the first of
        // them. A generated map must have at least one country, or there is no name to read.
        var playerCountry = isGenerated ? map.Countries.MaxBy(country => country.Provinces.Count).Name : scenarioMetadata.PlayerKingdomName;
        var countries = worldMetadatas.ListCountries
            .Concat(isGenerated ? [] : scenarioMetadata.ListAdditionalCountries.Concat(historicTemplate.ListAdditionalCountries));
        foreach (var countryMetadata in countries)
        {
            var country = map.GetCountry(countryMetadata.OriginalCountryName);
            // One unknown name costs only its own kingdom: the error is logged and the remaining
            // countries are still generated.
            if (country == null)
            {
                Logger.LogError("Country " + countryMetadata.OriginalCountryName + " not found in map!");
                continue;
            }

            var isPlayerKingdom = countryMetadata.OriginalCountryName == playerCountry;
            GenerateKingdom(
                world, country, worldMetadatas, countryMetadata, proceduralTextMetadata, isPlayerKingdom, scenarioMetadata, gameSave, historicTemplate);
        }

        GiveClaims(world, scenarioMetadata, historicTemplate);
        var config = new ScenarioConfig(scenarioMetadata);
        // Without the historical template the config keeps what it took from the scenario in its
        // constructor.
        if (scenarioMetadata.UseHistoricalTemplate)
        {
            config.SetStartingYear(historicTemplate.StartingYear);
        }

        world.SetScenarioConfig(config);
        world.CheckForAllKingdomsIntegrity();
        return world;
    }

    /// <summary>Puts the names and borders of a loaded world on the map.</summary>
    public static void UpdateWorldFromMap(IWorldMap map, VeyrandWorldMetadatas worldMetadatas, VeyrandWorld world)
    {
        // The order below matters: provinces are moved by country id, so the countries have to be
        // there with their saved ids before the last loop runs.
        map.Reset();
        foreach (var countryMetadata in worldMetadatas.ListCountries)
        {
            if (map.GetCountry(countryMetadata.OriginalCountryName) != null)
            {
                // An empty override is passed on as null, not as an empty label.
                var overrideName = countryMetadata.GetOverrideName();
                map.SetCustomLabel(countryMetadata.OriginalCountryName, string.IsNullOrEmpty(overrideName) ? null : overrideName);
            }
        }

        foreach (var customCountry in world.ListCustomCountries ?? [])
        {
            RestoreCountry(map, customCountry.CustomName, customCountry.MapCountryId);
        }

        foreach (var kingdom in world.ListKingdoms)
        {
            // Countries that a scenario adds are not in the map's own file.
            RestoreCountry(map, kingdom.OriginalCountryName, kingdom.MapCountryId);
            // Written after the labels from the metadata, so that the name the kingdom bears in
            // this world is the one that stays.
            map.SetCustomLabel(kingdom.OriginalCountryName, kingdom.Name);
        }

        foreach (var province in world.GetAllProvinces())
        {
            // Moves without redrawing; the single Redraw at the end covers all provinces at once.
            // A province whose kingdom isn't found stays where the reset map has it.
            MoveProvinceOnMap(map, province, world.GetKingdomById(province.AttachedKingdomId), false);
        }

        map.Redraw();
    }

    /// <summary>
    /// Works by name, and gives up with a logged error if either name is unknown, leaving the
    /// province with its owner. It doesn't redraw.
    /// </summary>
    public static void ApplyProvinceOverride(IWorldMap map, ScenarioProvinceOverride provinceOverride)
    {
        var countryIndex = map.GetCountryIndex(provinceOverride.OverrideKingdomNameOwner);
        var province = map.GetProvince(provinceOverride.ProvinceName);
        if (countryIndex < 0 || province == null)
        {
            Logger.LogError($"Province {provinceOverride.ProvinceName} can't be given to {provinceOverride.OverrideKingdomNameOwner}: not on the map");
            return;
        }

        map.TransferProvince(countryIndex, province.Index, false);
    }

    /// <summary>
    /// Works by saved ids, and silently does nothing if the map, the kingdom, the province or the
    /// country is missing, or if the province already lies in that country.
    /// </summary>
    internal static void MoveProvinceOnMap(IWorldMap map, VeyrandProvince province, VeyrandKingdom kingdom, bool redraw)
    {
        var mapProvince = map?.GetProvinceById(province.MapProvinceId);
        var country = kingdom == null ? null : map?.GetCountryById(kingdom.MapCountryId);
        if (mapProvince != null && country != null && mapProvince.Country != country)
        {
            map.TransferProvince(map.GetCountryIndex(country.Name), mapProvince.Index, redraw);
        }
    }

    /// <summary>
    /// Writes the saved id onto the country, since MoveProvinceOnMap finds countries by it. A
    /// negative index means there is no country to write to.
    /// </summary>
    private static void RestoreCountry(IWorldMap map, string name, int uniqueId)
    {
        var index = map.CreateCountry(name, DefaultContinent);
        if (index >= 0)
        {
            map.Countries[index].UniqueId = uniqueId;
        }
    }

    /// <summary>Settled before anybody is born: whether women may rule decides whose house a child belongs to.</summary>
    private static void ApplyScenarioToSettings(ScenarioMetadata scenarioMetadata, GameSaveMetadata gameSave)
    {
        var settings = VeyrandGameEngine.Instance.GetSaveSettings();
        // A scenario can only switch sandbox mode on here; for any other, both flags keep the
        // values that the settings already hold.
        if (scenarioMetadata.IsSandboxMode)
        {
            settings.IsSandboxModeEnabled = true;
            settings.HasSelectedCharacterInSandboxMode = false;
        }

        settings.CanWomenRule = scenarioMetadata.CanWomenRule || gameSave.ShouldForceWomenRule;
        settings.IsPeacefulMode = scenarioMetadata.IsPeacefulMode;
        settings.HasMonsters = scenarioMetadata.HasMonsters;
    }

    /// <summary>
    /// New countries are created before the overrides are applied, because an override may hand a
    /// province to one of them. Overrides run from world to scenario to historic template, so a
    /// province named in all three ends up with the owner that the template gives. A generated map
    /// is only reset.
    /// </summary>
    private static void ApplyScenarioToMap(
        IWorldMap map, VeyrandWorldMetadatas worldMetadatas, ScenarioMetadata scenarioMetadata, ScenarioHistoricTemplate historicTemplate)
    {
        // The game before this one may have left its own borders on the map.
        map.Reset();
        if (map.GeneratedFrom != null)
        {
            return;
        }

        foreach (var name in scenarioMetadata.ScenarioNewCountries.Concat(historicTemplate.ScenarioNewCountries))
        {
            map.CreateCountry(name, DefaultContinent);
        }

        var overrides = worldMetadatas.ListProvinceOverrides
            .Concat(scenarioMetadata.ListProvinceOverrides)
            .Concat(historicTemplate.ListProvinceOverrides);
        foreach (var provinceOverride in overrides)
        {
            ApplyProvinceOverride(map, provinceOverride);
        }
    }
}
