using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

public partial class VeyrandEconomicEngine
{
    /// <summary>Once a week every revolt is settled one way or another.</summary>
    public void ManageRevolts(VeyrandWorld world, int currentDay)
    {
        if (currentDay % 7 != 0)
        {
            return;
        }

        var playerNpc = Characters.GetPlayerNpc(true);
        foreach (var province in world.GetAllProvinces())
        {
            foreach (var county in province.ListCounties)
            {
                if (county.IsRevolt
                    && ManageRevoltInCounty(world, province, county, playerNpc)
                    && RandomExtension.RollD100() < EconomyMetadatas.ProbabilityForRevoltToImpactTrade)
                {
                    province.OnRevoltImpactingTrade();
                }
            }
        }
    }

    internal static int GetChanceThatCalmReturns(VeyrandKingdom kingdom, VeyrandCounty county)
    {
        var chance = 0;
        if (Knows(VeyrandTechnology.TechnologySubtype.MilitaryReduceRevoltUncommon))
        {
            chance = !Knows(VeyrandTechnology.TechnologySubtype.MilitaryReduceRevoltRare) ? 5
                : Knows(VeyrandTechnology.TechnologySubtype.MilitaryReduceRevoltEpic) ? 15
                : 10;
        }

        return chance + (int)VeyrandBuilderEngine.Instance.GetCountyUpgradeMetadatas(county).Sum(upgrade => upgrade?.GetRevoltBonus() ?? 0f);

        bool Knows(VeyrandTechnology.TechnologySubtype subtype) =>
            kingdom != null && VeyrandTechEngine.Instance.HasUnlockedTechnologyWithSubtype(kingdom.GetTechnologies(), subtype);
    }

    /// <summary>True when the revolt left wounds: the people were beaten down, or nobody could stop them.</summary>
    private bool ManageRevoltInCounty(VeyrandWorld world, VeyrandProvince province, VeyrandCounty county, VeyrandNpc playerNpc)
    {
        var kingdom = world.GetKingdomById(province.AttachedKingdomId);
        if (RandomExtension.RollD100() < GetChanceThatCalmReturns(kingdom, county))
        {
            county.StopRevolt(RandomExtension.NextInt(50, 70), 0f);
            return false;
        }

        var ruler = Characters.GetCountyRuler(province.AttachedKingdomId, county, true, true);
        var duke = Characters.GetProvinceRuler(province.MapProvinceId);
        if (ruler == null)
        {
            // Nobody is there to fight or to pay; the people tire of it.
            county.StopRevolt(RandomExtension.NextInt(40, 70), 0f);
            return false;
        }

        var isHelped = AskForHelp(county, ruler, duke);
        return !TryToPayPeople(province, county, ruler) && FightRevolt(province, county, ruler, isHelped, playerNpc);
    }

    private static bool AskForHelp(VeyrandCounty county, VeyrandNpc ruler, VeyrandNpc duke)
    {
        if (duke == null || duke.Id == ruler.Id)
        {
            if (ruler.IsPlayer)
            {
                RaiseEvent(VeyrandTriggerEvent.TriggerEvent.RevoltInYourCounty, new() { ["county"] = county });
            }

            return false;
        }

        if (duke.IsPlayer)
        {
            RaiseEvent(VeyrandTriggerEvent.TriggerEvent.CountAskingForRevolt, new() { ["target"] = ruler, ["county"] = county });
            return false;
        }

        var isRefused = Characters.GetRelationshipBetweenNpcs(duke, ruler, true).RelationshipLevel < RandomExtension.NextInt(-10, 10);
        Characters.ChangeRelationshipBetweenNpcs(
            duke,
            ruler,
            true,
            isRefused ? -10 : 5,
            false,
            isRefused ? "revolt_help_refused" : "revolt_granted",
            VeyrandNpcRelationship.RelationshipChangeReason.Revolt);
        return !isRefused;
    }

    private static bool TryToPayPeople(VeyrandProvince province, VeyrandCounty county, VeyrandNpc ruler)
    {
        var price = county.GetPriceToImproveOpinion(ruler);
        if (ruler.IsPlayer
            || ruler.GreedynessFactor > 49
            || ruler.IsOverallAggressive
            || price >= (ruler.Gold / 3) + (2 * ruler.GetListJobs().Count))
        {
            return false;
        }

        ruler.ChangeGold(-price, "revolt");
        county.ForceToHighOpinion();
        AddRevoltChronicle("county_revolt_aborted", province, ruler, ruler.GetDisplayName(true, false, false), county.Name);
        return true;
    }

    private static bool FightRevolt(VeyrandProvince province, VeyrandCounty county, VeyrandNpc ruler, bool isHelped, VeyrandNpc playerNpc)
    {
        string outcome;
        if (RandomExtension.RollD100() + (3 * ruler.AttributeEconomy) < ruler.AggressivenessFactor)
        {
            county.StopRevolt(RandomExtension.NextInt(50, 75), (ruler.AggressivenessFactor / 100f * 0.5f) + (isHelped ? 0.1f : 0f));
            outcome = "county_revolt_killing";
        }
        else if (RandomExtension.RollD100() < (10 * ruler.AttributeDiplomacy) + 50 + (isHelped ? 25 : 0))
        {
            county.StopRevolt(RandomExtension.NextInt(40, 70), 0f);
            outcome = "county_revolt_negotiated";
        }
        else
        {
            county.StopRevolt(RandomExtension.NextInt(70, 90), RandomExtension.NextInt(0, 20) / 100f);
            if (county.TaxLevel >= VeyrandCounty.TaxLevels.Medium)
            {
                county.DecreaseTaxLevel();
            }

            outcome = "county_revolt_not_stoppped";
        }

        if (playerNpc != null && (ruler.IsPlayer || ruler.RulerId == playerNpc.Id))
        {
            AddRevoltChronicle(outcome, province, ruler, county.Name, ruler.GetDisplayName(true, false, false));
        }

        return outcome != "county_revolt_negotiated";
    }

    private static void AddRevoltChronicle(string key, VeyrandProvince province, VeyrandNpc ruler, string first, string second)
    {
        var text = DataContainer.Instance.ProceduralTextEngine.ReplaceGenderTexts(TranslationService.Instance.GetString(key, first, second), ruler, false);
        ChroniclerEngine.GetInstance().AddChronicle(Chronicle.ChronicleType.Revolt, ruler, province.AttachedKingdomId, text);
    }
}
