/*
 * Works out which screen a reward of an event leads to, with the arguments that the screen takes.
 * Find reads the kingdom, the target and the war from the event and picks by the type of the
 * reward, while FindCounty handles the one case that needs a further lookup. Nothing is opened
 * here; the caller gets the link and navigates.
 */
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Realm;
using Veyrand.Game.Screens.War;
using Veyrand.Game.UI;
using Reward = Veyrand.Core.Simulation.VeyrandTriggerEvent.ChoiceReward;
using RewardType = Veyrand.Core.Simulation.VeyrandTriggerEvent.ChoiceReward.RewardType;

namespace Veyrand.Game.Screens.Simulation;

/// <summary>Which rewards of an event lead to a screen.</summary>
internal static class RewardLinks
{
    /// <summary>The screen that follows the reward; null for most, and when whom or what it would show is missing.</summary>
    public static (string Screen, INavigationArgs Args)? Find(VeyrandTriggerEvent triggerEvent, Reward reward)
    {
        var kingdom = triggerEvent.GetKingdomFromParameters();
        var target = triggerEvent.GetTargetNpc();
        var war = triggerEvent.GetWarFromParameters();
        // A case whose guard fails falls through to the last arm, so SEE_TARGET without a target
        // gives null. A duel needs both the war and the target, a battle only the war. UI_LINK
        // brings its own link and no arguments.
        return reward.Type switch
        {
            RewardType.UI_LINK when !string.IsNullOrEmpty(reward.ScreenLink) => (reward.ScreenLink, null),
            RewardType.SEE_KINGDOM when kingdom != null => (KingdomDetailsScreen.GetScreenLink(), new KingdomDetailsArgs(kingdom.Id)),
            RewardType.SEE_TARGET when target != null => (NpcDetailsScreen.GetScreenLink(), new NpcDetailsArgs(target.Id)),
            RewardType.SEE_COUNTY => FindCounty(triggerEvent.GetCountyFromParameters()),
            RewardType.AI_PROMENADE_CONVERSATION when target != null => (NpcDialogScreen.GetScreenLink(), new NpcDialogArgs(target.Id, true)),
            RewardType.KINGDOM_TREATY when kingdom != null => (DiplomacyCreateTreatyScreen.GetScreenLink(), new KingdomDetailsArgs(kingdom.Id)),
            RewardType.WAR_DUEL_V2 when war != null && target != null => (WarDuelScreen.GetScreenLink(), new WarDuelArg(war.Id, target.Id)),
            RewardType.BATTLE_V2 when war != null => (WarBattleScreen.GetScreenLink(), new WarDetailsArgs(war.Id)),
            _ => null,
        };
    }

    /// <summary>
    /// The screen needs the kingdom and the province as well, and both come from the province that
    /// holds the county; without such a province there is no link.
    /// </summary>
    private static (string Screen, INavigationArgs Args)? FindCounty(VeyrandCounty county) =>
        county != null && VeyrandGameEngine.Instance.World.GetProvinceWithCounty(county.Id) is { } province
            ? (CountyDetailsScreen.GetScreenLink(), new CountyDetailsArgs(province.AttachedKingdomId, province.MapProvinceId, county.Id))
            : null;
}
