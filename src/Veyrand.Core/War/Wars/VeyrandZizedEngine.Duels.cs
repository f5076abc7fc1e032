/*
 * Chooses which personal moments a war gives the player and settles the duels that characters call
 * among themselves. ManageWarDuelsAndPrisoners raises at most one of a duel, a capture or a
 * tactical battle, then rolls separately for a lord's remark; the methods that raise these events
 * first check that the drawn character can take part. StartDuel works apart from this: it resolves
 * the fight at once and checks only the law, so fitness and cooldown are for its caller to test
 * with CanNpcsDuel. The rest answers a bid to become general, weighs a king's war by army size and
 * prices a ransom.
 */
using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Online;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.War;

/// <content>Duels, prisoners and the moments that a war gives the player.</content>
public partial class VeyrandZizedEngine
{
    public void ManageWarDuelsAndPrisoners(
        VeyrandWar war, VeyrandNpc playerNpc, VeyrandKingdom offenseKingdom, VeyrandKingdom defenseKingdom, bool hasOffenseWon)
    {
        if (!playerNpc.IsOfAge)
        {
            return;
        }

        var isOnOffense = war.IsNpcOnOffense(playerNpc);
        // The enemy is drawn from the side opposite the player's before any roll. If he turns out
        // to be captive, under age or missing, the moment is dropped and nobody else is drawn in
        // his place.
        var enemyId = (isOnOffense ? war.ListDefenseParticipantIds : war.ListOffenseParticipantIds).Sample();
        var duelProbability = GetSaveSettings().IsUsingWarDuelsV2
            ? VeyrandZizedMetadatas.PlayerParticipationProbabilityToDuelV2
            : VeyrandZizedMetadatas.PlayerParticipationProbabilityToDuel;
        // The capture roll is made only when the duel roll fails, and a duel that TriggerWarDuel
        // then drops still shuts out the other two branches. A player below duke skips the capture
        // but can reach the tactical battle. With no battle in the history the losses are null,
        // which makes that comparison false.
        if (RandomExtension.RollD100() < duelProbability)
        {
            TriggerWarDuel(war, playerNpc, enemyId);
        }
        else if (RandomExtension.RollD100() < VeyrandZizedMetadatas.ProbabilityToMakePrisoner && playerNpc.GetHighestJob()?.Type >= VeyrandNpcJob.JobType.Duke)
        {
            // The two flags agree when the player's side won: on defence with the offence beaten,
            // false == false gives true, so the enemy is the captive.
            TriggerWarPrisoner(playerNpc, enemyId, isOnOffense ? defenseKingdom : offenseKingdom, isOnOffense == hasOffenseWon, war);
        }
        else if (GetSaveSettings().IsBattlesV2
            && war.IsPlayerParticipatingInWar
            && war.AreArmiesFitForCommand
            && war.ListBattleHistory.LastOrDefault()?.GetTotalLosses() > TacticalBattle.LossesToExceed)
        {
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.WarBattleTacticalEvent, new Dictionary<string, object> { ["war"] = war });
        }

        if (RandomExtension.RollD100() < VeyrandZizedMetadatas.ProbabilityEventAboutWarParticipation)
        {
            ManageWarParticipationEvent(war, playerNpc, offenseKingdom, defenseKingdom);
        }
    }

    /// <summary>Another lord of his side has an opinion of the player's place in the war.</summary>
    public void ManageWarParticipationEvent(VeyrandWar war, VeyrandNpc playerNpc, VeyrandKingdom offenseKingdom, VeyrandKingdom defenseKingdom)
    {
        var comrade = GetNpcById((war.IsNpcOnOffense(playerNpc) ? war.ListOffenseParticipantIds : war.ListDefenseParticipantIds).Sample());
        // The draw comes from the player's own side and can return the player himself, so that
        // case is refused too.
        if (!playerNpc.IsOfAge || comrade is not { IsFree: true, IsOfAge: true } || comrade.Id == playerNpc.Id)
        {
            return;
        }

        TriggerEvent(
            war.IsPlayerParticipatingInWar
                ? VeyrandTriggerEvent.TriggerEvent.LordContestingPlayerOnBattlefield
                : VeyrandTriggerEvent.TriggerEvent.LordContestingPlayerMissingFromBattlefield,
            new Dictionary<string, object> { ["target"] = comrade, ["war"] = war },
            RandomExtension.RollD6());
    }

    public void TriggerWarDuel(VeyrandWar war, VeyrandNpc playerNpc, string targetId)
    {
        var enemy = GetNpcById(targetId);
        if (enemy is not { IsFree: true, IsOfAge: true })
        {
            return;
        }

        // Only a king looks for a captain. For any lower rank this stays null and the enemy meets
        // the player directly.
        var captain = playerNpc.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King
            ? playerNpc.GetAdvisorsCouncil()?.GetAdvisorForType(VeyrandAdvisorsCouncil.AdvisorType.RoyalCaptain)
            : null;
        // The captain must be alive, must not be the very enemy drawn, and must not be on bad
        // terms with the king; a level of 0 is enough. His war attribute then serves as his chance
        // to win, so the outcome is settled before the event is raised. The return keeps the
        // player's own duel from following.
        if (captain is { IsDead: false }
            && captain.Id != enemy.Id
            && RandomExtension.RollGaussianD100() < VeyrandZizedMetadatas.ProbabilityForRoyalCaptainToProtect
            && VeyrandCharacterEngine.Instance.GetRelationshipBetweenNpcs(playerNpc, captain, true).RelationshipLevel >= 0)
        {
            TriggerEvent(
                RandomExtension.RollD100() < captain.AttributeWar
                    ? VeyrandTriggerEvent.TriggerEvent.RoyalCaptainWarDuelWin
                    : VeyrandTriggerEvent.TriggerEvent.RoyalCaptainWarDuelLoss,
                new Dictionary<string, object> { ["target2"] = captain, ["target"] = enemy });
            return;
        }

        TriggerEvent(VeyrandTriggerEvent.TriggerEvent.WarBattleDuelWithPlayerV2, new Dictionary<string, object> { ["target"] = enemy, ["war"] = war });
    }

    public void TriggerWarPrisoner(VeyrandNpc playerNpc, string targetId, VeyrandKingdom targetKingdom, bool hasPlayerWonBattle, VeyrandWar war = null)
    {
        var enemy = GetNpcById(targetId);
        if (enemy is not { IsFree: true, IsOfAge: true })
        {
            return;
        }

        // The ransom is priced for whoever is captive, the enemy after a win and the player after
        // a loss, while the target stays the enemy in both cases.
        TriggerEvent(
            hasPlayerWonBattle ? VeyrandTriggerEvent.TriggerEvent.WarPrisonerMade : VeyrandTriggerEvent.TriggerEvent.WarPlayerMadePrisoner,
            new Dictionary<string, object>
            {
                ["target"] = enemy,
                ["TKINGDOM"] = targetKingdom,
                ["gold"] = GetRansom(hasPlayerWonBattle ? enemy : playerNpc),
                ["war"] = war,
            });
    }

    /// <summary>
    /// The rank test in AreNpcsFitToDuel compares nullable values, so it is false when either
    /// character has no job at all.
    /// </summary>
    public bool CanNpcsDuel(VeyrandNpc initiatorNpc, VeyrandNpc targetNpc) =>
        GetDaysBeforeDuel(initiatorNpc) == 0 && AreNpcsFitToDuel(initiatorNpc, targetNpc);

    /// <summary>
    /// Stops at 0 once the cooldown has passed, which CanNpcsDuel relies on when it compares with
    /// exactly 0.
    /// </summary>
    public static int GetDaysBeforeDuel(VeyrandNpc initiatorNpc) => Math.Max(0, DUELS_COOLDOWN - initiatorNpc.DaysSinceLastDuel);

    /// <summary>Whether the two may cross swords at all, today or on a later day.</summary>
    public static bool AreNpcsFitToDuel(VeyrandNpc initiatorNpc, VeyrandNpc targetNpc) =>
        !initiatorNpc.IsDead
        && initiatorNpc.CanRule()
        && targetNpc.CanRule()
        && initiatorNpc.CurrentKingdomId == targetNpc.CurrentKingdomId
        && initiatorNpc.IsOfAge
        && targetNpc.IsOfAge
        && initiatorNpc.GetHighestJob()?.Type >= targetNpc.GetHighestJob()?.Type
        && targetNpc.IsFree;

    /// <summary>They fight at once, unless the law of the kingdom forbids it.</summary>
    public bool StartDuel(VeyrandNpc initiatorNpc, VeyrandNpc targetNpc, VeyrandKingdom kingdom)
    {
        // False means that no duel took place; true means that they fought, whoever won.
        if (!kingdom.AllowsDuels())
        {
            return false;
        }

        var initiatorDie = RandomExtension.RollD6();
        var targetDie = RandomExtension.RollD6();
        // Both scores are fixed before either OnDuelPlayed call, so the effects on the first
        // fighter can't change what the second one receives.
        var initiatorScore = initiatorDie + initiatorNpc.GetWarAttributeForDuels();
        var targetScore = targetDie + targetNpc.GetWarAttributeForDuels();
        var damageFactor = kingdom.KingdomLawDuels == VeyrandKingdom.LawDuels.MortalDuelsAllowed ? 3f : 0.5f;
        // A 1 against anything higher loses for the initiator whatever the attributes: 1 + 20
        // against 2 + 10 is a defeat. If both roll 1, the scores decide, and a tie goes to the
        // initiator.
        var hasStumbled = initiatorDie == 1 && targetDie != 1;
        var hasInitiatorWon = initiatorScore >= targetScore && !hasStumbled;
        var before = (initiatorNpc.LegacyScore, initiatorNpc.Health, targetNpc.Health);
        // Each fighter is charged by the other's score, cut to a whole number. With 14 against 13
        // the initiator gets 6 and the target 7 at factor 0.5, or 39 and 42 in a mortal duel.
        initiatorNpc.OnDuelPlayed(hasInitiatorWon, (int)(damageFactor * targetScore));
        targetNpc.OnDuelPlayed(!hasInitiatorWon, (int)(damageFactor * initiatorScore));
        var plot = VeyrandPlotEngine.Instance.GetPlotStartedByNpc(targetNpc);
        // A win ends the target's plot only if it was aimed at the initiator. The target then
        // needs a new ambition.
        var isPlotOver = hasInitiatorWon && plot != null && plot.TargetNpcId == initiatorNpc.Id;
        if (isPlotOver)
        {
            plot.CancelPlot();
            targetNpc.GenerateAmbition();
        }

        if (initiatorNpc.IsPlayer)
        {
            TriggerEvent(
                hasInitiatorWon ? VeyrandTriggerEvent.TriggerEvent.DuelWon : VeyrandTriggerEvent.TriggerEvent.DuelLost,
                new Dictionary<string, object>
                {
                    ["target"] = targetNpc,
                    [VeyrandTriggerEvent.CONST_KEY_OUTCOME] = DescribeDuel(initiatorNpc, targetNpc, before, isPlotOver),
                });
            if (hasInitiatorWon)
            {
                LiveOpsManager.Instance.OnEventTaskDone(LiveOpsManager.EventTaskTypes.DuelsWon, targetNpc.Id);
            }
        }

        return true;
    }

    /// <summary>
    /// Reports differences between the current values and those taken before the fight, so it has
    /// to run after both OnDuelPlayed calls. The tuple is matched by position, not by name.
    /// </summary>
    private static string DescribeDuel(VeyrandNpc player, VeyrandNpc opponent, (int Legacy, int Health, int OpponentHealth) before, bool isPlotOver)
    {
        var strings = TranslationService.Instance;
        var lines = new List<string>
        {
            strings.GetString("events_legacy_score", Sign(player.LegacyScore - before.Legacy)),
            strings.GetString("duel_outcome_wound", player.GetDisplayName(), Sign(player.Health - before.Health)),
            strings.GetString("duel_outcome_wound", opponent.GetDisplayName(), Sign(opponent.Health - before.OpponentHealth)),
        };
        if (isPlotOver)
        {
            lines.Add(strings.GetString("duel_outcome_plot", opponent.GetDisplayName()));
        }

        return string.Join("<br>", lines);

        // The three format sections cover plus, minus and zero: 5 gives "+5", -3 gives "-3" and 0
        // gives a bare "0".
        static string Sign(int change) => change.ToString("+#,0;-#,0;0", CultureInfo.CurrentCulture);
    }

    public void PlayerAsksToBecomeGeneral(VeyrandWar war, VeyrandNpc playerNpc)
    {
        if (!war.CanNpcAskToBecomeGeneral(playerNpc))
        {
            return;
        }

        var isOnOffense = war.IsNpcOnOffense(playerNpc);
        var leader = GetNpcById(isOnOffense ? war.OriginAttackerId : war.OriginTargetId);
        var general = war.GetGeneralNpcWithGivenNpc(playerNpc);
        // A missing leader counts as no friend, so the request fails. A missing general counts as
        // skill 0, which leaves friendship as the real hurdle.
        var isFriend = leader != null && GetRelationshipLevel(playerNpc, leader) > 49;
        var isSkilled = playerNpc.GetTotalWarAttribute() >= (general?.GetTotalWarAttribute() ?? 0);
        if (isFriend && isSkilled)
        {
            war.ChangeGeneral(isOnOffense, playerNpc.Id);
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.WarPlayerAsksBecomeGeneralSuccess, leader, 0);
            return;
        }

        var strings = TranslationService.Instance;
        // At least one reason is present here, because the case where both tests pass has already
        // returned. Both can appear, joined by a space.
        var reasons = new[]
        {
            isFriend ? null : strings.GetString("war_general_no_friend", leader?.GetDisplayName()),
            isSkilled ? null : strings.GetString("war_general_no_skill", general?.GetDisplayName()),
        };
        TriggerEvent(VeyrandTriggerEvent.TriggerEvent.WarPlayerAsksBecomeGeneralFailure, new Dictionary<string, object>
        {
            [VeyrandTriggerEvent.CONST_KEY_TARGET_KEYWORD] = leader,
            ["{REASON}"] = string.Join(" ", reasons.Where(reason => reason != null)),
        });
    }

    /// <summary>A king leaves a much stronger kingdom alone.</summary>
    public bool AiDecideIfWarIsRelevant(VeyrandNpc npc, VeyrandNpc targetNpc, VeyrandNpcJob targetJob)
    {
        if (npc.GetHighestJob()?.Type != VeyrandNpcJob.JobType.King || targetJob.KingdomId == npc.CurrentKingdomId)
        {
            return true;
        }

        // A king accepts a kingdom that is less than 20 stronger than his own: 100 against 119 is
        // relevant, 100 against 120 is not.
        return GetKingdomApproximateArmySize(npc, npc.CurrentKingdomId, true) > GetKingdomApproximateArmySize(targetNpc, targetJob.KingdomId, true) - 20;
    }

    private static int GetRansom(VeyrandNpc prisoner)
    {
        // The arms are tried in order, so a king with 2000 gold or less falls through to the fixed
        // range. A player king with 3000 gold is priced at about 2250 to 3000.
        var ransom = prisoner.GetHighestJob()?.Type switch
        {
            VeyrandNpcJob.JobType.King when prisoner.Gold > 2000 => (int)(prisoner.Gold * RandomExtension.NextFloat(0.75f, 1f)),
            VeyrandNpcJob.JobType.King => RandomExtension.NextInt(500, 1000),
            VeyrandNpcJob.JobType.Duke => RandomExtension.NextInt(250, 500),
            _ => 50,
        };
        if (!prisoner.IsPlayer)
        {
            ransom = Math.Min(200, (int)(ransom * 0.8));
        }

        // A prisoner who rules nothing is worth half, rounded down.
        return prisoner.IsRuling() ? ransom : ransom / 2;
    }
}
