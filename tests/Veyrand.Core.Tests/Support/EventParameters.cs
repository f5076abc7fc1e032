/*
 * Builds the parameter dictionary of an event by handing each key to CreateValue, which takes
 * people, places and ids from the singleton engines. A game with a world, a player and that
 * player's subjects must therefore be running before Create is called. Nothing is kept between
 * calls, so the values follow the game as it stands at that moment.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;

namespace Veyrand.Core.Tests.Support;

/// <summary>Living people and places of the running game for the parameters of an event.</summary>
public static class EventParameters
{
    public static Dictionary<string, object> Create(IEnumerable<string> keys)
    {
        var parameters = new Dictionary<string, object>();
        foreach (var key in keys)
        {
            // The indexer overwrites, so a key given twice yields one entry where Add would throw.
            parameters[key] = CreateValue(key);
        }

        return parameters;
    }

    private static object CreateValue(string key)
    {
        var world = VeyrandGameEngine.Instance.World;
        var player = VeyrandCharacterEngine.Instance.GetPlayerNpc(false);
        var subjects = VeyrandCharacterEngine.Instance.GetListDirectSubjectsOfAge(player);
        // Looked up for every key before the switch, so even a plain gold amount needs a player
        // whose kingdom has a province. The subjects are indexed only in the arm that is chosen:
        // the target needs one subject of age, the child needs four. Attacker and hero are both
        // subjects[2], so an event with both keys gets the same person twice.
        var province = world.GetProvincesInKingdom(player.CurrentKingdomId)[0];
        return key switch
        {
            VeyrandTriggerEvent.CONST_KEY_TARGET or VeyrandTriggerEvent.CONST_KEY_TARGET_KEYWORD => subjects[0],
            VeyrandTriggerEvent.CONST_KEY_TARGET2 or VeyrandTriggerEvent.CONST_KEY_TARGET2_KEYWORD => subjects[1],
            VeyrandTriggerEvent.CONST_KEY_ATTACKER => subjects[2],
            VeyrandTriggerEvent.CONST_KEY_CHILD => subjects[3],
            VeyrandTriggerEvent.CONST_KEY_HERO => subjects[2],
            VeyrandTriggerEvent.CONST_KEY_TARGET_KINGDOM => world.GetKingdomById(player.CurrentKingdomId),
            VeyrandTriggerEvent.CONST_KEY_TARGET_KINGDOM2 => world.GetListCurrentKingdoms().Find(kingdom => kingdom.Id != player.CurrentKingdomId),
            VeyrandTriggerEvent.CONST_KEY_PROVINCE => province,
            VeyrandTriggerEvent.CONST_KEY_COUNTY => province.ListCounties[0],
            VeyrandTriggerEvent.CONST_KEY_GOLD => 120,
            VeyrandTriggerEvent.CONST_KEY_WAR => new VeyrandWar(),
            VeyrandTriggerEvent.CONST_KEY_PLOT => new VeyrandPlot(),
            VeyrandTriggerEvent.CONST_KEY_RELIGION => VeyrandReligionEngine.Instance.ReligionMetadatas.ListReligions[0].Id,
            VeyrandTriggerEvent.CONST_KEY_ORDER => VeyrandOrdersEngine.Instance.OrderMetadatas.ListOrders.FirstOrDefault()?.Id,
            _ => "something",
        };
    }
}
