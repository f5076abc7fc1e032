using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

public partial class VeyrandEconomicEngine
{
    private const string RevoltBoughtOff = "county_revolt_aborted";
    private const string RevoltBeatenDown = "county_revolt_killing";
    private const string RevoltWon = "county_revolt_not_stoppped";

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

        var call = GetCallToPlayer(ruler, duke);
        var isHelped = duke is not { IsPlayer: true } && AskForHelp(ruler, duke);
        var (people, taxes) = (county.Population, county.TaxLevel);
        var (outcome, text) = TryToPayPeople(province, county, ruler) ?? FightRevolt(province, county, ruler, isHelped, playerNpc);
        if (call is { } story)
        {
            // Nothing is left to be decided, so the player hears at once who has decided it, and what it cost.
            var losses = new[] { county.Population < people ? "county_revolt_dead" : null, county.TaxLevel < taxes ? "county_revolt_tax" : null };
            var end = losses.OfType<string>().Select(key => TranslationService.Instance.GetString(key))
                .Prepend(ruler.IsPlayer ? TranslationService.Instance.GetString(outcome + "_own") : text);
            var parameters = new Dictionary<string, object> { ["county"] = county, [VeyrandTriggerEvent.CONST_KEY_OUTCOME] = string.Join("<br>", end) };
            if (!ruler.IsPlayer)
            {
                parameters["target"] = ruler;
                parameters[VeyrandTriggerEvent.CONST_KEY_CASE] =
                    ruler.RulerId == duke.Id ? VeyrandTriggerEvent.EventCase.None : VeyrandTriggerEvent.EventCase.ServesAnother;
            }

            RaiseEvent(story, parameters);
        }

        return outcome is RevoltBeatenDown or RevoltWon;
    }

    /// <summary>The story that tells the player of a revolt in his own land, or in his duchy; null for those of others.</summary>
    private static VeyrandTriggerEvent.TriggerEvent? GetCallToPlayer(VeyrandNpc ruler, VeyrandNpc duke)
    {
        if (ruler.IsPlayer)
        {
            return VeyrandTriggerEvent.TriggerEvent.RevoltInYourCounty;
        }

        return duke is { IsPlayer: true } ? VeyrandTriggerEvent.TriggerEvent.CountAskingForRevolt : null;
    }

    private static bool AskForHelp(VeyrandNpc ruler, VeyrandNpc duke)
    {
        if (duke == null || duke.Id == ruler.Id)
        {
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

    private static (string Outcome, string Text)? TryToPayPeople(VeyrandProvince province, VeyrandCounty county, VeyrandNpc ruler)
    {
        var price = county.GetPriceToImproveOpinion(ruler);
        if (ruler.IsPlayer
            || ruler.GreedynessFactor > 49
            || ruler.IsOverallAggressive
            || price >= (ruler.Gold / 3) + (2 * ruler.GetListJobs().Count))
        {
            return null;
        }

        ruler.ChangeGold(-price, "revolt");
        county.ForceToHighOpinion();
        var text = Tell(RevoltBoughtOff, ruler, ruler.GetDisplayName(true, false, false), county.Name);
        AddRevoltChronicle(text, province, ruler);
        return (RevoltBoughtOff, text);
    }

    private static (string Outcome, string Text) FightRevolt(
        VeyrandProvince province, VeyrandCounty county, VeyrandNpc ruler, bool isHelped, VeyrandNpc playerNpc)
    {
        string outcome;
        if (RandomExtension.RollD100() + (3 * ruler.AttributeEconomy) < ruler.AggressivenessFactor)
        {
            county.StopRevolt(RandomExtension.NextInt(50, 75), (ruler.AggressivenessFactor / 100f * 0.5f) + (isHelped ? 0.1f : 0f));
            outcome = RevoltBeatenDown;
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

            outcome = RevoltWon;
        }

        var text = Tell(outcome, ruler, county.Name, ruler.GetDisplayName(true, false, false));
        if (playerNpc != null && (ruler.IsPlayer || ruler.RulerId == playerNpc.Id))
        {
            AddRevoltChronicle(text, province, ruler);
        }

        return (outcome, text);
    }

    private static string Tell(string key, VeyrandNpc ruler, string first, string second) =>
        DataContainer.Instance.ProceduralTextEngine.ReplaceGenderTexts(TranslationService.Instance.GetString(key, first, second), ruler, false);

    private static void AddRevoltChronicle(string text, VeyrandProvince province, VeyrandNpc ruler) =>
        ChroniclerEngine.GetInstance().AddChronicle(Chronicle.ChronicleType.Revolt, ruler, province.AttachedKingdomId, text);
}
