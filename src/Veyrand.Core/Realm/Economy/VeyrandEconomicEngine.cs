/*
 * Runs the yearly step of the realm's economy and the economy advisor's occasional windfall.
 * OnDayPassed lets a day through when dayOfYear is a multiple of 360, grows the counties and then
 * reports on the player's kingdom. HandleEconomicAdvisor stands apart from that path: it rolls
 * against the better economy attribute and hands the gold to the game engine as an event.
 * Characters and events are reached through the singletons of other engines.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.Realm;

/// <summary>The economy of the lords: growth, building, taxes, begging and revolts.</summary>
public partial class VeyrandEconomicEngine : IVeyrandEngine
{
    public const int RAISE_TAXES_LORD_DISAGREEEMENT = -25;
    public const int ASK_MONEY_PENALTY = -10;
    public const int TAX_SPECIAL_CONTRIBUTION_MULTIPLIER = 1;

    private static VeyrandEconomicEngine instance;

    public static VeyrandEconomicEngine Instance => instance ??= new VeyrandEconomicEngine();

    public VeyrandEconomyMetadatas EconomyMetadatas;

    public void RegisterToGameEngine() => VeyrandGameEngine.Instance.RegisterVeyrandEngine(this);

    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    public void OnDayPassed(VeyrandWorld world, int currentDay, int dayOfYear)
    {
        if (dayOfYear % 360 != 0)
        {
            return;
        }

        GrowPopulations(world);
        var kingdom = world.GetKingdomById(Characters.GetPlayerNpc(true)?.CurrentKingdomId);
        if (kingdom != null)
        {
            GenerateEconomicReport(world, kingdom, TranslationService.Instance);
        }
    }

    /// <summary>Now and then the economy advisor brings money home.</summary>
    public void HandleEconomicAdvisor(VeyrandNpc playerNpc, VeyrandNpc advisorNpc, int currentDay)
    {
        // The player's economy counts one more when it is strictly the higher: 12 against 10 gives
        // 13, while 10 against 10 gives 10.
        var chance = playerNpc.AttributeEconomy > advisorNpc.AttributeEconomy ? playerNpc.AttributeEconomy + 1 : advisorNpc.AttributeEconomy;
        if (RandomExtension.RollD100() >= chance)
        {
            return;
        }

        var kingdom = VeyrandGameEngine.Instance.World.GetKingdomById(playerNpc.CurrentKingdomId);
        // The chance is also the multiplier, so a high attribute pays more often and pays more.
        // With a chance of 13, a weekly income of 4 is raised to 10 and brings 130.
        var gold = chance * Math.Max(10, playerNpc.GetWeeklyIncome(kingdom));
        RaiseEvent(VeyrandTriggerEvent.TriggerEvent.AdvisorEconomy, new() { ["target"] = advisorNpc, ["gold"] = gold });
    }

    private static void RaiseEvent(VeyrandTriggerEvent.TriggerEvent type, Dictionary<string, object> parameters) =>
        VeyrandGameEngine.Instance.TriggerEvent(type, parameters, 0);

    private static void GrowPopulations(VeyrandWorld world)
    {
        foreach (var province in world.GetAllProvinces())
        {
            foreach (var county in province.ListCounties)
            {
                // The roll comes last, so it is drawn just for counties that pass the other tests;
                // an opinion of exactly 25 fails.
                if (!county.IsRevolt
                    && county.PopulationOpinion > 25
                    && county.HasRoomForNewcomers
                    && RandomExtension.RollD100() < county.GetProbabilityOfPopulationGrowth())
                {
                    county.IncreasePopulation(1);
                }
            }
        }
    }
}
