/*
 * Builds a kingdom from a country of the map: its crown, king, provinces, counties and court, then
 * its capital, player, faith and technologies. GenerateKingdom sets the order, and the order
 * matters: dukes need the king as liege, counts need their duke, the capital needs the counties,
 * and the player is chosen among people who already exist. Where settings compete, a scenario's
 * country or ruler override is taken before the historic template's. AddNewKingdom is the shorter
 * path for a crown founded during play, and GiveClaims works across kingdoms once they stand in
 * the world.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Platform;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;

namespace Veyrand.Core.Realm;

public static partial class VeyrandKingdomGenerator
{
    /// <summary>
    /// Marks a job that is tied to no province, as for kings and courtiers.
    /// </summary>
    private const int NoProvince = -1;
    /// <summary>
    /// Used when the map gives no size. Without named counties a province gets one county more than
    /// its size, so this default makes three.
    /// </summary>
    private const int DefaultProvinceSize = 2;

    /// <summary>The kingdom of one country of the map with everybody in it; null when the scenario leaves the country out.</summary>
    public static VeyrandKingdom GenerateKingdom(
        VeyrandWorld world,
        MapCountry country,
        VeyrandWorldMetadatas worldMetadatas,
        VeyrandCountryMetadata countryMetadata,
        ProceduralTextMetadata proceduralTextMetadata,
        bool isPlayerKingdom,
        ScenarioMetadata scenarioMetadata,
        GameSaveMetadata gameSave,
        ScenarioHistoricTemplate historicTemplate)
    {
        // A scenario may have given all of a country's land to others: nobody is born to rule nothing.
        if (country.Provinces.Count == 0 || !IsCountryEnabled(countryMetadata, scenarioMetadata, historicTemplate))
        {
            return null;
        }

        var kingdom = CreateKingdom(country, countryMetadata);
        // Either source is enough, and the step is taken once: a StartingEra of 3 moves the
        // kingdom on by a single call, just as 1 does.
        if (scenarioMetadata.StartingEra > 0 || historicTemplate.StartingEra > 0)
        {
            kingdom.GoesToNextEra();
            kingdom.LawCastleUpkeepByKing = VeyrandKingdom.LawGenericChoices.Forbidden;
        }

        var overrideMetadata = FindOverride(country, scenarioMetadata, historicTemplate);
        var king = CreateKing(
            world, country, kingdom, countryMetadata, overrideMetadata, isPlayerKingdom, scenarioMetadata, historicTemplate);
        // The king comes first because each duke is generated with him as liege.
        foreach (var mapProvince in country.Provinces)
        {
            GenerateProvince(world, mapProvince, kingdom, king, worldMetadatas, proceduralTextMetadata, isPlayerKingdom, scenarioMetadata);
        }

        // The court must stand before ChoosePlayer runs, since a player who starts as a courtier
        // is drawn from it.
        GenerateCourtForKing(kingdom, king, proceduralTextMetadata);
        // Has to follow the provinces, because the town is looked up among the kingdom's counties.
        // The names go from the scenario's choice to the override's to the country's own.
        ChooseCapital(
            world, kingdom, scenarioMetadata.GetCapitalOverrideForCountry(country.Name), overrideMetadata?.CapitalCityName, countryMetadata.CapitalCityName);
        if (isPlayerKingdom)
        {
            ChoosePlayer(world, kingdom, king, scenarioMetadata, gameSave);
        }

        VeyrandReligionEngine.Instance.InitReligionInKingdom(world, kingdom);
        AdvanceTechnologies(kingdom, scenarioMetadata, historicTemplate);
        Logger.Log(VeyrandCharacterEngine.Instance.listNpcs.Count + " lords have been generated!", null);
        return kingdom;
    }

    /// <summary>Gives a kingdom the name, colours, faith and laws of its country; answers the first name of its king.</summary>
    public static string ApplyCountryMetadataToKingdom(MapCountry country, VeyrandCountryMetadata countryMetadata, VeyrandKingdom kingdom, string kingName)
    {
        // May run twice on one kingdom, first for the country and then for its override. An empty
        // name, a negative blazon index or an unknown religion leaves what was there, whereas
        // colour, inheritance rule and culture are overwritten on each run.
        var overrideName = countryMetadata.GetOverrideName();
        if (!string.IsNullOrEmpty(overrideName))
        {
            country.CustomLabel = overrideName;
            kingdom.Name = overrideName;
            Logger.Log(country.Name + " is now known as " + overrideName, null);
        }

        kingdom.Color = countryMetadata.Color.ToHex();
        kingdom.KingdomInheritanceRule = countryMetadata.DefaultInheritanceRule;
        kingdom.Culture = countryMetadata.Culture;
        if (countryMetadata.BlazonIndex >= 0)
        {
            kingdom.BlazonIndex = countryMetadata.BlazonIndex;
        }

        var religion = VeyrandReligionEngine.Instance.ReligionMetadatas?.GetReligionByType(countryMetadata.ReligionType);
        if (religion != null)
        {
            kingdom.StartFollowingReligion(religion, false);
        }

        // The name passed in is the fallback, so an override that names no king keeps the one the
        // country gave.
        return string.IsNullOrEmpty(countryMetadata.InitialKingName) ? kingName : countryMetadata.InitialKingName;
    }

    /// <summary>A kingdom born during play, with its first king. His house has its share in the crown once it lives there.</summary>
    public static VeyrandKingdom AddNewKingdom(VeyrandWorld world, MapCountry country, VeyrandNpc newKing)
    {
        var kingdom = new VeyrandKingdom
        {
            MapCountryId = country.UniqueId,
            OriginalCountryName = country.Name,
            Name = country.Name,
            Culture = newKing.CharacterCulture,
            Color = VeyrandGameEngine.Instance.WorldMetadatas.ListColorsForNewKingdoms.Sample().ToHex(),
            ForegroundColor = Rgba.White.ToHex(),
        };
        DrawBlazon(kingdom);
        // The kingdom joins the world before the new king takes his job in it.
        world.AddKingdom(kingdom);
        newKing.StartJob(CreateKingJob(kingdom));
        // A king has no liege, so whatever ruler he had before is cleared.
        newKing.SetNewRuler(null);
        return kingdom;
    }

    /// <summary>
    /// Sassanid and Viking countries are let in by a flag in either the scenario or the template,
    /// but India and Asia depend on the scenario alone. The tests add up: a Sassanid country placed
    /// in Asia needs both permissions.
    /// </summary>
    private static bool IsCountryEnabled(VeyrandCountryMetadata country, ScenarioMetadata scenario, ScenarioHistoricTemplate template)
    {
        if (country.Culture == VeyrandNpc.Culture.Sassanid && !scenario.ShouldEnableSassanid && !template.ShouldEnableSassanid)
        {
            return false;
        }

        if (country.Culture == VeyrandNpc.Culture.Viking && !scenario.ShouldEnableVikings && !template.ShouldEnableVikings)
        {
            return false;
        }

        return country.Continent is not (VeyrandCountryMetadata.ContinentalRegion.India or VeyrandCountryMetadata.ContinentalRegion.Asia)
            || scenario.ShouldEnableAsia;
    }

    private static VeyrandKingdom CreateKingdom(MapCountry country, VeyrandCountryMetadata countryMetadata)
    {
        var overrideName = countryMetadata.GetOverrideName();
        var kingdom = new VeyrandKingdom
        {
            OriginalCountryName = country.Name,
            MapCountryId = country.UniqueId,
            Name = string.IsNullOrEmpty(overrideName) ? country.Name : overrideName,
            Culture = countryMetadata.Culture,
        };
        DrawBlazon(kingdom);
        return kingdom;
    }

    private static void DrawBlazon(VeyrandKingdom kingdom)
    {
        var blazons = VeyrandGameEngine.Instance.BlazonMetadatas;
        kingdom.BlazonIndex = blazons.GetRandomBlazon();
        // NextInt is given the last index as its upper bound, hence the minus one.
        kingdom.BlazonForegroundIndex = RandomExtension.NextInt(0, blazons.ListBlazonForeground.Count - 1);
    }

    private static VeyrandNpc CreateKing(
        VeyrandWorld world,
        MapCountry country,
        VeyrandKingdom kingdom,
        VeyrandCountryMetadata countryMetadata,
        VeyrandCountryMetadata overrideMetadata,
        bool isPlayerKingdom,
        ScenarioMetadata scenario,
        ScenarioHistoricTemplate template)
    {
        var culture = countryMetadata.Culture;
        // Drawn before any override is applied, so a name left to chance follows the country's own
        // culture even if the override changes the kingdom's. It stays in use when neither the
        // country nor the override sets a last name.
        var lastName = GenerateFamilyNameFromCulture(kingdom.Culture);
        var firstName = ApplyCountryMetadataToKingdom(country, countryMetadata, kingdom, null);
        lastName = ChooseName(countryMetadata.InitialKingLastName, lastName);
        if (overrideMetadata != null)
        {
            // The override is laid over the country's values, so it wins where it says something.
            // With "Karl" from the country and nothing from the override, the king is still Karl.
            firstName = ApplyCountryMetadataToKingdom(country, overrideMetadata, kingdom, firstName);
            lastName = ChooseName(overrideMetadata.InitialKingLastName, lastName);
            culture = overrideMetadata.Culture;
        }

        world.AddKingdom(kingdom);
        // The king is the player's character just when the scenario starts with neither a count
        // nor a courtier; otherwise ChoosePlayer hands out the role later.
        var king = new VeyrandNpc
        {
            Name = lastName,
            IsPlayer = isPlayerKingdom && !scenario.ShouldStartAsCount && !scenario.ShouldStartAsCourtisan,
            FamilyId = RandomExtension.GenerateShortId(),
            Gender = Npc.GENDER_MALE,
        };
        king.SetFirstName(firstName);
        king.ChangeCurrentKingdom(kingdom, false);
        // The second argument is true when neither source named the king; firstName is then still
        // null.
        king.Init(culture, firstName == null, false);
        king.StartJob(CreateKingJob(kingdom));
        king.GenerateAmbition();
        king.ChangeGold(scenario.KingStartingGold, "start");
        VeyrandCharacterEngine.Instance.AddNewNpc(king);

        // The template is asked just when the scenario has no ruler for this country; the two are
        // not merged.
        var rulerOverride = scenario.GetRulerOverrideForCountry(country.Name) ?? template.GetRulerOverrideForCountry(country.Name);
        if (rulerOverride != null)
        {
            ApplyRulerOverride(king, kingdom, rulerOverride);
        }

        // Waits until the ruler override is applied, since that recalculates health from the new
        // age. Kings get a higher floor than other newcomers: at 19 or less they are given 20
        // more, so 12 becomes 32.
        if (king.Health <= 19)
        {
            king.ChangeHealth(20, VeyrandNpc.HealthDecreaseCause.Generic);
        }

        return king;
    }

    private static void ApplyRulerOverride(VeyrandNpc king, VeyrandKingdom kingdom, ScenarioRulerOverride rulerOverride)
    {
        king.SetFirstName(rulerOverride.OverrideRulerName);
        king.Age = rulerOverride.OverrideRulerAge;
        // Health depends on the age set just above, so it has to be worked out again.
        king.CalculateHealthAtCreation();
        // A total below 1 means the attributes were left unset, and the generated ones stay.
        // Otherwise all five are copied, zeros included: an override with War 8 and nothing else
        // leaves the other four at 0.
        if (rulerOverride.GetTotalAttributes() >= 1)
        {
            king.AttributeEconomy = rulerOverride.AttributeEconomy;
            king.AttributeDiplomacy = rulerOverride.AttributeDiplomacy;
            king.AttributeIntrigue = rulerOverride.AttributeIntrigue;
            king.AttributeWar = rulerOverride.AttributeWar;
            king.AttributeLearning = rulerOverride.AttributeLearning;
        }

        if (rulerOverride.IsFemale)
        {
            king.Gender = Npc.GENDER_FEMALE;
            // The avatar was made for a man and has to be drawn again. This must come before the
            // override's own picture is set, or it would replace it.
            king.GenerateAvatar();
        }

        if (!string.IsNullOrEmpty(rulerOverride.OverrideRulerAvatar))
        {
            king.Avatar = rulerOverride.OverrideRulerAvatar;
        }

        // A size of 0 or 1 asks for no army.
        if (rulerOverride.ArmySize < 2)
        {
            return;
        }

        // ArmySize counts units. The player's army is raised in soldiers, hence the
        // multiplication, while the other kingdoms take the number of units as it is.
        if (king.IsPlayer)
        {
            king.GetPlayerArmy().ForceUnitCreation(VeyrandArmyUnit.UnitType.Infantry, rulerOverride.ArmySize * VeyrandArmyUnit.SoldiersInUnit);
        }
        else
        {
            kingdom.InitOverrideKingdomArmy(rulerOverride.ArmySize);
        }
    }

    /// <summary>Kings who are about to sail when the game begins: they have a claim, and they want the land.</summary>
    private static void GiveClaims(VeyrandWorld world, ScenarioMetadata scenario, ScenarioHistoricTemplate template)
    {
        // Needs the kingdoms, provinces and dukes to be in place, because claims are found by
        // province name and directed at the duke who rules there now.
        foreach (var kingdom in world.GetListCurrentKingdoms())
        {
            var name = kingdom.OriginalCountryName;
            var ruler = scenario.GetRulerOverrideForCountry(name) ?? template.GetRulerOverrideForCountry(name);
            // A missing ruler, an empty name, an unknown province or a province without a duke
            // each end in a null duke, and the kingdom is passed over.
            var province = string.IsNullOrEmpty(ruler?.ClaimedProvinceName) ? null : world.GetProvinceByName(ruler.ClaimedProvinceName);
            var duke = province == null ? null : VeyrandCharacterEngine.Instance.GetProvinceRuler(province.MapProvinceId);
            // A king gets no claim on land that a duke of his own kingdom already holds.
            if (duke != null && duke.CurrentKingdomId != kingdom.Id)
            {
                var king = VeyrandCharacterEngine.Instance.GetKingdomKing(kingdom.Id);
                king.AddCasusBelli(duke, duke.GetDukeJobForProvince(province), ruler.ClaimScoreToReach, VeyrandWar.WarType.Conquest);
                king.ForceAmbition(VeyrandNpc.NpcAmbition.ExpandTerritory);
            }
        }
    }

    private static void GenerateProvince(
        VeyrandWorld world,
        MapProvince mapProvince,
        VeyrandKingdom kingdom,
        VeyrandNpc king,
        VeyrandWorldMetadatas worldMetadatas,
        ProceduralTextMetadata proceduralTextMetadata,
        bool isPlayerKingdom,
        ScenarioMetadata scenario)
    {
        var provinceMetadata = worldMetadatas.GetProvinceMetadataByName(mapProvince.Name);
        var size = mapProvince.Attributes.TryGetValue("size", out var attribute) ? (int)attribute : DefaultProvinceSize;
        // The list of county names decides the number when the province has metadata, and the
        // map's size is then ignored. Without it a size of 4 gives 5 counties. The province's Size
        // stores this count, not the map's figure.
        var countiesCount = provinceMetadata?.ListCountiesName.Count ?? size + 1;
        var province = new VeyrandProvince
        {
            Name = mapProvince.Name,
            OriginalName = mapProvince.Name,
            Size = countiesCount,
            MapProvinceId = mapProvince.UniqueId,
            Culture = kingdom.Culture,
        };
        province.ChangeKingdom(kingdom.Id);
        world.AddProvince(province);

        // Created with no county, as none exists yet; his first one is given to him in the loop
        // below. 89 is his chance in percent of being married.
        var duke = GenerateLordWithFamily(
            kingdom, king, VeyrandNpcJob.JobType.Duke, mapProvince.UniqueId, null, 89, proceduralTextMetadata, scenario);
        if (isPlayerKingdom)
        {
            var isGentleStart = scenario.Difficulty == ScenarioMetadata.ScenarioDifficulty.Easy || scenario.IsTutorialScenario || scenario.IsPeacefulMode;
            // Adjusted just in the player's kingdom: 60 for easy, tutorial or peaceful scenarios
            // and 30 for the rest.
            VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
                king, duke, true, isGentleStart ? 60 : 30, false, "generic", VeyrandNpcRelationship.RelationshipChangeReason.None);
        }

        for (var i = 0; i < countiesCount; i++)
        {
            var county = new VeyrandCounty();
            county.InitName(provinceMetadata != null ? provinceMetadata.ListCountiesName[i] : $"{mapProvince.Name}/County {i}");
            province.AddCounty(county);
            var count = duke;
            // The duke keeps the first county himself through a second job beside his duchy. A
            // province of one county therefore has no separate count, and one of three has two.
            if (i == 0)
            {
                duke.StartJob(new VeyrandNpcJob
                {
                    Type = VeyrandNpcJob.JobType.Count,
                    KingdomId = kingdom.Id,
                    ProvinceId = mapProvince.UniqueId,
                    CountyId = county.Id,
                    IsRuling = true,
                });
            }
            else
            {
                // The duke is passed as liege, so counts answer to him and not to the king.
                count = GenerateLordWithFamily(
                    kingdom, duke, VeyrandNpcJob.JobType.Count, mapProvince.UniqueId, county.Id, 84, proceduralTextMetadata, scenario);
            }

            county.SetNewRuler(count);
        }
    }

    private static VeyrandCountryMetadata FindOverride(MapCountry country, ScenarioMetadata scenario, ScenarioHistoricTemplate template) =>
        scenario.ListOverrideCountries.Find(candidate => candidate.OriginalCountryName == country.Name)
        ?? template.ListOverrideCountries.Find(candidate => candidate.OriginalCountryName == country.Name);

    /// <summary>The first of these towns that lies in the kingdom.</summary>
    private static void ChooseCapital(VeyrandWorld world, VeyrandKingdom kingdom, params string[] names)
    {
        // Names that are empty or lie outside the kingdom are skipped. If none fits, no capital is
        // designated here.
        foreach (var name in names)
        {
            if (!string.IsNullOrEmpty(name) && world.GetCountyByName(kingdom.Id, name) is { } capital)
            {
                capital.DesignateAsCapital(true);
                return;
            }
        }
    }

    private static void AdvanceTechnologies(VeyrandKingdom kingdom, ScenarioMetadata scenario, ScenarioHistoricTemplate template)
    {
        // The template's level goes before the scenario's, the reverse of how overrides are
        // chosen, and just one of the two is applied.
        if (template.ShouldAdvanceTechAtStart)
        {
            VeyrandTechEngine.Instance.AdvanceKingdomToTechnologyLevel(kingdom, template.StartingTechLevel);
        }
        else if (scenario.ShouldAdvanceTechAtStart)
        {
            VeyrandTechEngine.Instance.AdvanceKingdomToTechnologyLevel(kingdom, scenario.StartingTechLevel);
        }
    }

    private static string ChooseName(string preferred, string otherwise) => string.IsNullOrEmpty(preferred) ? otherwise : preferred;

    private static VeyrandNpcJob CreateKingJob(VeyrandKingdom kingdom) => new()
    {
        Type = VeyrandNpcJob.JobType.King,
        KingdomId = kingdom.Id,
        ProvinceId = NoProvince,
        IsRuling = true,
    };
}
