using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.War;
using ReligionDecisionType = Veyrand.Core.Realm.VeyrandReligionEngine.ReligionDecisionType;

namespace Veyrand.Core.Simulation;

/// <summary>What the player reads about a reward.</summary>
public partial class VeyrandTriggerEvent
{
    public partial class ChoiceReward
    {
        /// <summary>What several rewards bring, as it is told after a colon.</summary>
        public static string JoinLabels(
            IEnumerable<ChoiceReward> rewards, VeyrandNpc playerNpc, VeyrandTriggerEvent randomEvent, IStringProvider stringProvider)
        {
            var texts = new MidSentenceStrings(stringProvider);
            var all = rewards.ToList();
            var labels = all.Select(reward => reward.GetRewardLabel(playerNpc, randomEvent, texts, all));
            return string.Join(", ", labels.Where(label => !string.IsNullOrEmpty(label)));
        }

        /// <summary>The reward in words; empty for one that speaks for itself.</summary>
        public string GetRewardLabel(VeyrandNpc playerNpc, VeyrandTriggerEvent randomEvent, IStringProvider stringProvider) =>
            GetRewardLabel(playerNpc, randomEvent, stringProvider, [this]);

        private string GetRewardLabel(VeyrandNpc playerNpc, VeyrandTriggerEvent randomEvent, IStringProvider stringProvider, List<ChoiceReward> all)
        {
            var value = (int)RewardNumberValue;
            var target = randomEvent?.GetTargetNpc();
            var second = randomEvent?.GetSecondTargetNpc(null);
            return Type switch
            {
                RewardType.GIVE_GOLD_TO_TARGET when target is { IsDead: true } => "",
                RewardType.GIVE_GOLD_TO_TARGET => stringProvider.GetString("events_pay_gold", GetGoldReward(playerNpc, randomEvent)),
                RewardType.GIVE_GOLD_PLAYER => FormatBonusNumber(GetGoldReward(playerNpc, randomEvent)) + " COINS",
                RewardType.JOIN_ORDER when randomEvent?.GetOrderMetadataFromParameters()?.GetEntryPrice() is > 0 and var price =>
                    FormatBonusNumber(-price) + " COINS",
                RewardType.REDUCE_HEALTH_PLAYER =>
                    stringProvider.GetString(IsDeathWound ? "events_reduce_health_player_killed" : "events_reduce_health_player_wounded"),
                RewardType.RESEARCH => stringProvider.GetString(IsResearching(playerNpc) ? "events_tech_research_progress" : "events_tech_research_idle"),
                RewardType.REDUCE_HEALTH_TARGET => GetWoundLabel(target, stringProvider),
                RewardType.REDUCE_HEALTH_TARGET2 => GetWoundLabel(second, stringProvider),
                RewardType.LEGACY_SCORE => GetLegacyLabel(playerNpc, stringProvider, value),
                RewardType.GIVE_ARTEFACT_FRAGMENT => stringProvider.GetString("events_artefact_fragments", value),
                RewardType.INCREASE_HEALTH_PLAYER => stringProvider.GetString("events_health_increase"),
                RewardType.SACRED_POINTS => stringProvider.GetString("events_sacred_points", FormatBonusNumber(value)),
                RewardType.CHANGE_ATTRIBUTE => GetAttributeLabel(playerNpc, stringProvider, value),
                RewardType.CHANGE_ATTRIBUTE_TARGET when GetAttributeLabel(target, stringProvider, value) is { Length: > 0 } learned =>
                    target == null ? learned : stringProvider.GetString("news_about", target.FirstName, learned),
                RewardType.CHANGE_ATTRIBUTE_TARGET => "",
                RewardType.EXECUTE_PLAYER => stringProvider.GetString("events_execution_player"),
                RewardType.KNIGHT_XP when VeyrandTournamentEngine.Instance.GetPlayerKnight() is { IsTiedToNpc: true } =>
                    stringProvider.GetString("events_knight_xp_own", value),
                RewardType.KNIGHT_XP => stringProvider.GetString("events_knight_xp", value),
                RewardType.HUNT_PROGRESS => stringProvider.GetString("hunt_event_reward_progress"),
                RewardType.MYTHOS_PROGRESS => stringProvider.GetString(value < 0 ? "events_reward_mythos_setback" : "events_reward_mythos_progress"),
                RewardType.ARMY_TP when playerNpc != null && playerNpc.GetPlayerArmy() == null => "",
                RewardType.ARMY_TP => stringProvider.GetString("events_reward_army_tp", FormatBonusNumber(value)),
                RewardType.PLEDGE => stringProvider.GetString("events_reward_pledge"),
                RewardType.WAR_DUEL_V2 => stringProvider.GetString("events_reward_war_duel_v2"),
                RewardType.ADD_COURTIER_NPC => stringProvider.GetString("events_reward_courtier"),
                _ => GetRealmLabel(randomEvent, stringProvider, value)
                    ?? GetOpinionLabel(playerNpc, target, second, stringProvider, value, all)
                    ?? GetTargetLabel(playerNpc, randomEvent, target, second, stringProvider, value)
                    ?? "",
            };
        }

        private static bool IsResearching(VeyrandNpc playerNpc) =>
            VeyrandGameEngine.Instance.World?.GetKingdomById(playerNpc?.CurrentKingdomId)?.GetTechnologies().ListResearches.Count > 0;

        private string GetWoundLabel(VeyrandNpc npc, IStringProvider stringProvider) => npc == null
            ? ""
            : stringProvider.GetString(IsDeathWound ? "events_reduce_health_npc_killed" : "events_reduce_health_npc_wounded", NameOf(npc));

        private string GetRealmLabel(VeyrandTriggerEvent randomEvent, IStringProvider stringProvider, int value) => Type switch
        {
            RewardType.COUNTY_OPINION => stringProvider.GetString("events_county_opinion_change", FormatBonusNumber(value)),
            RewardType.REDUCE_POPULATION_PROVINCE => stringProvider.GetString("events_reduce_population", FormatBonusNumber(value)),
            RewardType.PROVINCE_OPINION =>
                stringProvider.GetString("events_province_opinion", randomEvent?.GetProvinceFromParameters()?.Name, FormatBonusNumber(value)),
            RewardType.BUILD_SOMETHING => stringProvider.GetString("events_target_build_something"),
            RewardType.ACCEPT_CURRENT_LAW => stringProvider.GetString("events_reward_accept_law"),
            RewardType.RELIGION_DECISION => ReligionDecision is ReligionDecisionType.SPREAD or ReligionDecisionType.SPREAD_FOCUS
                ? stringProvider.GetString("events_reward_faith_at_home")
                : stringProvider.GetString("events_reward_faith_abroad", randomEvent?.GetSecondKingdomFromParameters()?.Name),
            RewardType.RELIGION_PROVINCE_CONVERT => stringProvider.GetString("events_reward_religion_province_convert"),
            RewardType.ORDER_XP when randomEvent?.GetOrderMetadataFromParameters() is { } order =>
                $"+{value.ToString(CultureInfo.CurrentCulture)} {order.XpPointsNameAndTranslations?.GetText()}",
            _ => null,
        };

        private string GetOpinionLabel(
            VeyrandNpc playerNpc, VeyrandNpc target, VeyrandNpc second, IStringProvider stringProvider, int value, List<ChoiceReward> all)
        {
            string Changed(string improved, string worsened) => stringProvider.GetString(value >= 0 ? improved : worsened, Colored(value));

            return Type switch
            {
                RewardType.CHANGE_RELATIONSHIP_WITH_TARGET => GetNewOpinionLabel(playerNpc, target, target, second, stringProvider, all),
                RewardType.CHANGE_RELATIONSHIP_WITH_TARGET2 => GetNewOpinionLabel(playerNpc, second, target, second, stringProvider, all),
                RewardType.CHANGE_RELATIONSHIP_BETWEEN_TARGETS when target != null && second != null => stringProvider.GetString(
                    value >= 0 ? "events_rel_improved_other_targets" : "events_rel_worsened_other_targets", target.FirstName, second.FirstName, Colored(value)),
                RewardType.CHANGE_RELATIONSHIP_RULER => stringProvider.GetString("events_rel_changed_ruler", FormatBonusNumber(value)),
                RewardType.IMPROVE_RELATIONSHIP_ALL_DUKES or RewardType.MAKE_DUKES_REL_0 or RewardType.IMPROVE_RELATIONSHIP_ALL_COURTISANS
                    when VeyrandEventDirectorEngine.ListWhoThinksAgain(this, playerNpc, target, second).Count == 0 => "",
                RewardType.IMPROVE_RELATIONSHIP_ALL_SUBJECTS => Changed("events_rel_improved_all_subjects", "events_rel_worsened_all_subjects"),
                RewardType.IMPROVE_RELATIONSHIP_ALL_DUKES => Changed("events_rel_improved_all_dukes", "events_rel_worsened_all_dukes"),
                RewardType.IMPROVE_RELATIONSHIP_ALL_COURTISANS => Changed("events_rel_improved_all_courtisans", "events_rel_worsened_all_courtisans"),
                RewardType.IMPROVE_RELATIONSHIP_BELIEVERS => Changed("events_reward_rel_believers_improved", "events_reward_rel_believers_worsened"),
                RewardType.MAKE_DUKES_REL_0 => stringProvider.GetString("events_reward_male_dukes_rel_zero"),
                _ => null,
            };
        }

        /// <summary>One choice can move the same opinion twice, as that of a friend and that of a courtier: he reads what comes of it in the end.</summary>
        private static string GetNewOpinionLabel(
            VeyrandNpc playerNpc, VeyrandNpc npc, VeyrandNpc target, VeyrandNpc second, IStringProvider stringProvider, List<ChoiceReward> all)
        {
            if (npc is not { IsDead: false } || npc.Id == playerNpc.Id)
            {
                return "";
            }

            var level = VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(playerNpc, npc, true)?.RelationshipLevel ?? 0;
            var newLevel = VeyrandEventDirectorEngine.ForetellOpinion(level, all, npc, playerNpc, target, second);
            var change = newLevel - level;
            return change == 0 ? ""
                : stringProvider.GetString(change > 0 ? "events_rel_improved" : "events_rel_worsened", Colored(change), newLevel, npc.FirstName);
        }

        /// <summary>Nobody learns more than there is to learn.</summary>
        private string GetAttributeLabel(VeyrandNpc npc, IStringProvider stringProvider, int value)
        {
            var level = npc?.GetAttribute(AttributeType) ?? 0;
            var change = npc == null ? value : Math.Clamp(level + value, 0, VeyrandNpc.MAX_ATTRIBUTE) - level;
            return change == 0 ? "" : FormatBonusNumber(change) + stringProvider.GetStringArray("npc_attributes").ElementAtOrDefault((int)AttributeType);
        }

        /// <summary>Nobody loses a fame that he doesn't have.</summary>
        private string GetLegacyLabel(VeyrandNpc playerNpc, IStringProvider stringProvider, int value)
        {
            var change = playerNpc == null ? value : Math.Max(value, -playerNpc.LegacyScore);
            return change == 0 ? "" : stringProvider.GetString("events_legacy_score", FormatBonusNumber(change));
        }

        private string GetTargetLabel(
            VeyrandNpc playerNpc,
            VeyrandTriggerEvent randomEvent,
            VeyrandNpc target,
            VeyrandNpc second,
            IStringProvider stringProvider,
            int value) => target == null
            ? null
            : Type switch
            {
                RewardType.NICKNAME => stringProvider.GetString("events_nickname", target.FirstName),
                RewardType.EXECUTE_TARGET => GetExecutionLabel(playerNpc, target, stringProvider),
                RewardType.TARGET_LOSES_MINOR_TITLE => stringProvider.GetString("events_target_loses_title", target.GetCompleteName()),
                RewardType.TARGET_BECOMES_SAINT => stringProvider.GetString("events_target_becomes_saint", NameOf(target)),
                RewardType.CONVERT_TO_RELIGION when randomEvent.GetReligionFromParameters() is { } religion =>
                    stringProvider.GetString("events_target_convert_religion", NameOf(target), religion.GetName()),
                RewardType.CHANGE_AGGRESSIVENESS => stringProvider.GetString(
                    value > 0 ? "events_reward_increase_aggressiveness" : "events_reward_reduce_aggressiveness", NameOf(target)),
                RewardType.CHANGE_GREEDYNESS => stringProvider.GetString(
                    value > 0 ? "events_reward_increase_greedyness" : "events_reward_reduce_greedyness", NameOf(target)),
                RewardType.NPC_BECOMES_MISTRESS => stringProvider.GetString("events_reward_mistress", target.FirstName),
                RewardType.MARRIAGE_BETWEEN_TARGETS when second != null
                        && string.IsNullOrEmpty(target.SpouseId)
                        && string.IsNullOrEmpty(second.SpouseId)
                        && target.CanBePairedWith(second) =>
                    stringProvider.GetString(target.IsGrownUp ? "events_rel_marriage" : "events_rel_betrothal", NameOf(target), NameOf(second)),
                _ => null,
            };

        /// <summary>A death is remembered by everybody, or by a family: that is worth more than a line about the victim.</summary>
        private static string GetExecutionLabel(VeyrandNpc playerNpc, VeyrandNpc target, IStringProvider stringProvider)
        {
            var (mourners, loss) = VeyrandDiplomazuRevoru.GetOpinionLostByExecution(target);
            var text = stringProvider.GetString("events_execution_target", target.GetCompleteName())
                + ", "
                + stringProvider.GetString(mourners, Colored(loss));
            return VeyrandZizedEngine.Instance.GetWarAgainst(playerNpc, target) is { } war
                ? $"{text}, {stringProvider.GetString(VeyrandZizedEngine.Instance.CanPassOn(war) ? "events_execution_war_heir" : "events_execution_ends_war")}"
                : text;
        }

        private static string NameOf(VeyrandNpc npc) => npc.GetDisplayName(false, false, false);

        private static string Colored(int value)
        {
            var text = value.ToString(CultureInfo.CurrentCulture);
            return value >= 0 ? text.ColorForGreenBonus() : text.ColorForRedBonus();
        }
    }
}
