using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Realm;
using Veyrand.Core.War;
using RewardType = Veyrand.Core.Simulation.VeyrandTriggerEvent.ChoiceReward.RewardType;

namespace Veyrand.Core.Simulation;

/// <summary>What each reward of a choice changes in the world.</summary>
public partial class VeyrandEventDirectorEngine
{
    private static VeyrandCharacterEngine Characters => VeyrandCharacterEngine.Instance;

    /// <summary>Applies one reward. Rewards that open a screen are followed by the popup itself.</summary>
    public void ApplyEventReward(
        VeyrandTriggerEvent triggerEvent,
        VeyrandTriggerEvent.EventChoice choice,
        VeyrandTriggerEvent.ChoiceReward reward,
        VeyrandNpc playerNpc,
        VeyrandNpc targetNpc,
        VeyrandNpc secondTargetNpc)
    {
        var kingdom = GetWorld().GetKingdomById(playerNpc.CurrentKingdomId);
        var amount = (int)reward.RewardNumberValue;
        _ = ApplyToPlayer(triggerEvent, reward, playerNpc, targetNpc, kingdom, amount)
            || ApplyToTargets(triggerEvent, reward, playerNpc, targetNpc, secondTargetNpc, amount)
            || ApplyToOpinions(reward, playerNpc, targetNpc, secondTargetNpc, amount)
            || ApplyToRealm(triggerEvent, reward, playerNpc, targetNpc, secondTargetNpc, kingdom, amount)
            || ApplyToPastimes(triggerEvent, reward, playerNpc, targetNpc, secondTargetNpc, amount);
    }

    /// <summary>What the player owes if the choice costs more than there is, however its dice fall; 0 when it makes no debt grow.</summary>
    public static int GetDebtAfterChoice(VeyrandTriggerEvent triggerEvent, VeyrandTriggerEvent.EventChoice choice, VeyrandNpc playerNpc)
    {
        var cost = Math.Max(choice.ListSuccessRewards.Sum(GetCost), choice.HasTest ? choice.ListFailureRewards.Sum(GetCost) : 0);
        return cost > 0 ? Math.Max(0, cost - playerNpc.Gold) : 0;

        int GetCost(VeyrandTriggerEvent.ChoiceReward reward) => reward?.Type switch
        {
            RewardType.GIVE_GOLD_PLAYER => -reward.GetGoldReward(playerNpc, triggerEvent),
            RewardType.GIVE_GOLD_TO_TARGET when IsAlive(triggerEvent.GetTargetNpc()) => reward.GetGoldReward(playerNpc, triggerEvent),
            RewardType.HERO_TRAINING when GetHeroInTraining(triggerEvent, playerNpc) != null => VeyrandHeroEngine.Instance.GetTrainingPrice(),
            RewardType.JOIN_ORDER => triggerEvent.GetOrderMetadataFromParameters()?.GetEntryPrice() ?? 0,
            _ => 0,
        };
    }

    /// <summary>The hero of whom the letter speaks, as long as he serves the player: there may be two.</summary>
    private static VeyrandHero GetHeroInTraining(VeyrandTriggerEvent triggerEvent, VeyrandNpc playerNpc) =>
        VeyrandHeroEngine.Instance.GetListHeroes().Find(hero => hero.RulerId == playerNpc.Id && hero.Id == triggerEvent?.GetMainNpc()?.Id);

    private static bool IsAlive(VeyrandNpc npc) => npc is { IsDead: false };

    private bool ApplyToPlayer(
        VeyrandTriggerEvent triggerEvent,
        VeyrandTriggerEvent.ChoiceReward reward,
        VeyrandNpc playerNpc,
        VeyrandNpc targetNpc,
        VeyrandKingdom kingdom,
        int amount)
    {
        switch (reward.Type)
        {
            case RewardType.GIVE_GOLD_PLAYER:
                playerNpc.ChangeGold(reward.GetGoldReward(playerNpc, triggerEvent), "event_gold_npc");
                return true;
            case RewardType.REDUCE_HEALTH_PLAYER:
                Wound(playerNpc, reward, amount);
                RecordWarDuel(reward, targetNpc, playerNpc);
                return true;
            case RewardType.INCREASE_HEALTH_PLAYER:
                playerNpc.ChangeHealth(Math.Abs(amount), VeyrandNpc.HealthDecreaseCause.Generic);
                return true;
            case RewardType.RESEARCH:
                kingdom?.GetTechnologies().AddResearchProgress(amount);
                return true;
            case RewardType.LEGACY_SCORE:
                Characters.ChangeLegacyScore(playerNpc, amount, "random_event");
                return true;
            case RewardType.SACRED_POINTS:
                playerNpc.AddSacredPoints(amount);
                return true;
            case RewardType.CHANGE_ATTRIBUTE:
                playerNpc.ChangeAttribute(reward.AttributeType, amount);
                return true;
            case RewardType.DIVORCE when IsAlive(playerNpc.GetWeddedSpouse()):
                Characters.OrganizeDivorce(playerNpc, playerNpc.GetWeddedSpouse());
                return true;
            case RewardType.TRY_HAVING_CHILDREN:
                Characters.NpcTriesToHaveChild(playerNpc, GetWorld().CurrenDayIndex, true);
                return true;
            case RewardType.REMOVE_TRAITOR_TRAIT:
                playerNpc.HasTraitTraitor = false;
                return true;
            case RewardType.ARMY_TP:
                playerNpc.GetPlayerArmy()?.AddTrainingPoints(amount);
                return true;
            case RewardType.EXECUTE_PLAYER when IsAlive(targetNpc):
                VeyrandDiplomazuRevoru.Instance.ExecuteNpc(targetNpc, playerNpc);
                return true;
            default:
                return false;
        }
    }

    private bool ApplyToTargets(
        VeyrandTriggerEvent triggerEvent,
        VeyrandTriggerEvent.ChoiceReward reward,
        VeyrandNpc playerNpc,
        VeyrandNpc targetNpc,
        VeyrandNpc secondTargetNpc,
        int amount)
    {
        switch (reward.Type)
        {
            case RewardType.GIVE_GOLD_TO_TARGET when IsAlive(targetNpc):
                var gold = reward.GetGoldReward(playerNpc, triggerEvent);
                playerNpc.ChangeGold(-gold, "event_give_gold");
                targetNpc.ChangeGold(gold, "event_give_gold");
                return true;
            case RewardType.REDUCE_HEALTH_TARGET when IsAlive(targetNpc):
                Wound(targetNpc, reward, amount);
                RecordWarDuel(reward, playerNpc, targetNpc);
                return true;
            case RewardType.REDUCE_HEALTH_TARGET2 when IsAlive(secondTargetNpc):
                Wound(secondTargetNpc, reward, amount);
                return true;
            case RewardType.EXECUTE_TARGET when IsAlive(targetNpc):
                VeyrandDiplomazuRevoru.Instance.ExecuteNpc(playerNpc, targetNpc);
                return true;
            case RewardType.TARGET_LOSES_MINOR_TITLE when IsAlive(targetNpc):
                TakeMinorTitle(targetNpc);
                return true;
            case RewardType.MARRIAGE_BETWEEN_TARGETS when IsAlive(targetNpc) && IsAlive(secondTargetNpc):
                if (!string.IsNullOrEmpty(targetNpc.SpouseId) || !string.IsNullOrEmpty(secondTargetNpc.SpouseId))
                {
                    return true;
                }

                if (secondTargetNpc == playerNpc)
                {
                    VeyrandLoveEngine.Instance.WedBeloved(playerNpc, targetNpc);
                }
                else
                {
                    Characters.OrganizeMarriage(targetNpc, secondTargetNpc, playerNpc, null);
                }

                return true;
            default:
                return targetNpc != null && ApplyToTarget(triggerEvent, reward, playerNpc, targetNpc, amount);
        }
    }

    private bool ApplyToTarget(
        VeyrandTriggerEvent triggerEvent, VeyrandTriggerEvent.ChoiceReward reward, VeyrandNpc playerNpc, VeyrandNpc targetNpc, int amount)
    {
        switch (reward.Type)
        {
            case RewardType.NICKNAME:
                Characters.AddNicknameToNpc(targetNpc, GetNicknames(reward.NicknameIndexCategory));
                return true;
            case RewardType.CHANGE_ATTRIBUTE_TARGET:
                targetNpc.ChangeAttribute(reward.AttributeType, amount);
                return true;
            case RewardType.REMOVE_NPC_FROM_GAME:
                Characters.RemoveNpcFromGame(targetNpc);
                return true;
            case RewardType.TARGET_BECOMES_SAINT:
                VeyrandReligionEngine.Instance.MakeNpcSaint(targetNpc);
                return true;
            case RewardType.CONVERT_TO_RELIGION when triggerEvent.GetReligionFromParameters() is { } religion:
                targetNpc.ConvertToReligion(religion.Id);
                VeyrandOrdersEngine.Instance.OnPlayerConvertNpc(playerNpc, targetNpc);
                return true;
            case RewardType.CHANGE_AGGRESSIVENESS:
                targetNpc.ChangeAggressiveness(amount);
                return true;
            case RewardType.CHANGE_GREEDYNESS:
                targetNpc.ChangeGreedyness(amount);
                return true;
            case RewardType.NPC_FALLS_IN_LOVE:
                VeyrandLoveEngine.Instance.NpcPotentiallyFallsInLove(playerNpc, targetNpc, amount);
                return true;
            case RewardType.NPC_BECOMES_MISTRESS:
                VeyrandLoveEngine.Instance.OnNpcBecomesPlayerMistress(playerNpc, targetNpc);
                return true;
            case RewardType.FREE_TARGET_PRISON:
                VeyrandPrisonEngine.Instance.ReleaseNpcFromPrison(playerNpc, targetNpc);
                return true;
            default:
                return false;
        }
    }

    private bool ApplyToRealm(
        VeyrandTriggerEvent triggerEvent,
        VeyrandTriggerEvent.ChoiceReward reward,
        VeyrandNpc playerNpc,
        VeyrandNpc targetNpc,
        VeyrandNpc secondTargetNpc,
        VeyrandKingdom kingdom,
        int amount)
    {
        var province = triggerEvent?.GetProvinceFromParameters();
        switch (reward.Type)
        {
            case RewardType.JOIN_WAR_DEFENDER:
                triggerEvent?.GetWarFromParameters()?.AddDefenderParticipant(playerNpc);
                return true;
            case RewardType.COUNTY_OPINION:
                triggerEvent?.GetCountyFromParameters()?.ChangeOpinion(amount, false);
                return true;
            case RewardType.PROVINCE_OPINION:
                province?.ChangeOpinionInAllCounties(amount);
                return true;
            case RewardType.REDUCE_POPULATION_PROVINCE:
                province?.ListCounties.Sample()?.IncreasePopulation(amount);
                return true;
            case RewardType.RELIGION_DECISION:
                VeyrandReligionEngine.Instance.OnReligionDecisionTaken(
                    playerNpc, reward.ReligionDecision, triggerEvent?.GetSecondKingdomFromParameters(), province);
                return true;
            case RewardType.RELIGION_PROVINCE_CONVERT:
                if (province != null && VeyrandReligionEngine.Instance.ReligionMetadatas.GetReligionById(kingdom?.MainReligionId) is { } religion)
                {
                    VeyrandReligionEngine.Instance.SpreadReligionInProvince(religion, kingdom, province, amount);
                }

                return true;
            case RewardType.CANCEL_CURRENT_LAW:
                kingdom?.CancelProposedLaw();
                return true;
            case RewardType.ACCEPT_CURRENT_LAW:
                kingdom?.VoteOnNewLaw(GetWorld(), true);
                return true;
            case RewardType.DUKE_GATHERING_DUKE_PLAYER_REVOLT:
                VeyrandDiplomazuRevoru.Instance.DukeGatheringWithDukePlayerRevolt(playerNpc, kingdom, secondTargetNpc);
                return true;
            case RewardType.BUILD_SOMETHING:
                if (targetNpc != null && province != null && triggerEvent.GetKingdomFromParameters() is { } land &&
                    triggerEvent.GetCountyFromParameters() is { } county)
                {
                    VeyrandBuilderEngine.Instance.BuildCountyBuilding(targetNpc, land, province, county, reward.BuildingType);
                }

                return true;
            case RewardType.ADD_COURTIER_NPC:
                AddCourtier(triggerEvent, reward, playerNpc, kingdom);
                return true;
            default:
                return false;
        }
    }

    private bool ApplyToPastimes(
        VeyrandTriggerEvent triggerEvent,
        VeyrandTriggerEvent.ChoiceReward reward,
        VeyrandNpc playerNpc,
        VeyrandNpc targetNpc,
        VeyrandNpc secondTargetNpc,
        int amount)
    {
        switch (reward.Type)
        {
            case RewardType.GIVE_ARTEFACT_FRAGMENT:
                VeyrandArtefactsEngine.Instance.AddProgressToArtefactSearch(amount);
                return true;
            case RewardType.HERO_TRAINING when GetHeroInTraining(triggerEvent, playerNpc) is { } hero:
                VeyrandHeroEngine.Instance.ApplyHeroTraining(hero, playerNpc);
                playerNpc.ChangeGold(-VeyrandHeroEngine.Instance.GetTrainingPrice(), "hero_training");
                return true;
            case RewardType.KNIGHT_XP:
                VeyrandTournamentEngine.Instance.GetPlayerKnight()?.AddXp(VeyrandTournamentEngine.Instance.TournamentsMetadatas, amount);
                return true;
            case RewardType.TRIGGER_EVENT:
                TriggerEvent(reward.TriggerEventType, new Dictionary<string, object>(triggerEvent?.GetParameters() ?? []), reward.TriggerEventDelay);
                return true;
            case RewardType.PLEDGE:
                ChallengesEngine.GetInstance().CreatePledge(GetWorld(), targetNpc, reward.PledgeType, reward.PledgeDuration, secondTargetNpc);
                return true;
            case RewardType.HUNT_PROGRESS:
                VeyrandHuntEngine.Instance.AddProgressToCurrentHunt(playerNpc, 0);
                return true;
            case RewardType.MYTHOS_PROGRESS:
                VeyrandMythosEngine.Instance.AddProgressToInvestigation(amount);
                return true;
            case RewardType.MYTHOS_ENDING:
                VeyrandMythosEngine.Instance.EndInvestigation(playerNpc);
                return true;
            case RewardType.ORDER_XP when triggerEvent?.GetOrderMetadataFromParameters() is { } order:
                VeyrandOrdersEngine.Instance.AddPlayerXp(order, playerNpc, amount);
                return true;
            case RewardType.JOIN_ORDER when triggerEvent?.GetOrderMetadataFromParameters() is { } order:
                VeyrandOrdersEngine.Instance.NpcJoinsOrder(playerNpc, order);
                return true;
            case RewardType.UNLOCK_ACHIEVEMENT:
                UnlockAchievement(reward.AchievementId);
                return true;
            case RewardType.ADD_SOUVENIR:
                ChroniclerEngine.GetInstance().AddPlayerSouvenir(playerNpc, reward.SouvenirType, targetNpc);
                return true;
            default:
                return false;
        }
    }

    private ProceduralTextSample GetNicknames(int category)
    {
        var words = DataContainer.Instance.ProceduralTextEngine.ProceduralTextMetadata;
        return category switch
        {
            1 => words.ListNicknamePlotters,
            2 => words.ListNicknameBuilders,
            _ => words.ListNicknameWarriors,
        };
    }
}
