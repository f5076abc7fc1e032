/*
 * Ends a war once and applies its consequences to titles, gold, levies and opinions. EndWar
 * cancels a war that is no longer valid; otherwise it hands the result to OnOffenseWon or
 * OnDefenseWon, sends the fighters home with ApplyPostWarDead, sets a truce or cooldown and tells
 * the player. The order matters, because later steps read titles and war states that earlier ones
 * change. A won offence leads to a tax payment, independence or a title transfer, while a won
 * defence brings reparations and may cost a count his county. PlayerSurrendersInWar enters the
 * same path after marking the losing side.
 */
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.War;

/// <content>How a war ends and what the winner takes.</content>
public partial class VeyrandZizedEngine
{
    /// <summary>
    /// A war that has already ended is left alone, so a second call can't pay or transfer anything
    /// twice. The flag is set only at the very end of the normal path, which means that code called
    /// on the way still sees a running war.
    /// </summary>
    public void EndWar(VeyrandWar war)
    {
        if (war.HasEnded)
        {
            return;
        }

        var world = GetWorld();
        var player = GetPlayerNpc();
        var attacker = GetNpcById(war.OriginAttackerId);
        var defender = GetNpcById(war.OriginTargetId);
        // The kingdom where the leader is now comes first. The one recorded in the war is used
        // only when he is missing or has no current kingdom.
        var attackerKingdom = world.GetKingdomById(attacker?.CurrentKingdomId ?? war.OffenseKingdomId);
        var defenderKingdom = world.GetKingdomById(defender?.CurrentKingdomId ?? war.DefenseKingdomId);
        Logger.Log($"War of {attacker?.GetCompleteName()} against {defender?.GetCompleteName()} is ending");
        if (!IsWarStillValid(war, attacker, defender))
        {
            CancelInvalidWar(war, attacker, attackerKingdom, defender, defenderKingdom);
            return;
        }

        // A claim may have passed to an heir while the war was checked.
        attacker = GetNpcById(war.OriginAttackerId);
        defender = GetNpcById(war.OriginTargetId);
        // ApplyPostWarDead asks the same question with the same threshold, so the two must be kept
        // alike or the glory could go to the side that lost the title.
        var hasOffenseWon = war.HasOffenseWon(WAR_SCORE_END);
        var winnerKingdom = hasOffenseWon ? attackerKingdom : defenderKingdom;
        var isPlayerInvolved = player != null && war.IsNpcInWar(player);
        // The chronicle is tied to a kingdom only for an internal war without the player; a
        // foreign war, or one in which he fights, passes null.
        var chronicleKingdomId = war.IsInternalWar && !isPlayerInvolved ? war.CurrentKingdomId : null;
        // The role depends on the player's titles and on raised levies. Both can change in the
        // steps below, so it has to be read first.
        var roleOfPlayer = isPlayerInvolved ? GetRole(war, player) : VeyrandTriggerEvent.EventCase.None;
        var fortune = new TurnOfFortune(player);
        var reparations = 0;
        if (hasOffenseWon)
        {
            OnOffenseWon(war, attacker, attackerKingdom, defender, defenderKingdom, chronicleKingdomId);
        }
        else
        {
            reparations = OnDefenseWon(war, attacker, attackerKingdom, defender, defenderKingdom, chronicleKingdomId);
        }

        // Titles have already changed hands here, so levies are sent home from the counties as
        // they are ruled after the war.
        ApplyPostWarDead(war, winnerKingdom.Id, attackerKingdom, defenderKingdom);
        // The outcome may have finished a kingdom, and a dead one gets no truce. The cooldown
        // applies only to a civil war for the crown, not to one over a duchy or county.
        if (!war.IsInternalWar && !attackerKingdom.IsKingdomDead && !defenderKingdom.IsKingdomDead)
        {
            VeyrandDiplomazuRevoru.Instance.CreateTruceBetweenKingdoms(attackerKingdom, defenderKingdom, world.CurrenDayIndex);
        }
        else if (war.IsInternalWar && war.TargetJob.Type == VeyrandNpcJob.JobType.King)
        {
            winnerKingdom.OnCivilWarForKingOver(VeyrandZizedMetadatas.CivilWarAiCooldownDays);
        }

        if (isPlayerInvolved)
        {
            TellPlayerOfWarEnd(war, player, roleOfPlayer, attacker, defender, hasOffenseWon, reparations);
        }

        fortune.TellAfterWar(war);

        war.HasEnded = true;
        Logger.Log($"War between {attacker.GetCompleteName()} and {defender.GetCompleteName()} has ended");
    }

    /// <summary>The gold that the defender loses with this war: none unless it is about taxes.</summary>
    public int GetGoldLostWith(VeyrandWar war) =>
        war.Type == VeyrandWar.WarType.ReduceTaxes && GetNpcById(war.OriginTargetId) is { } defender ? GetGoldLostWithTaxes(defender) : 0;

    public void PlayerSurrendersInWar(VeyrandWar war, VeyrandNpc playerNpc)
    {
        if (!war.CanNpcSurrenderWar(playerNpc))
        {
            return;
        }

        // True stands for the offence. A player who may surrender without being the original
        // attacker therefore gives up for the defence. This must come before EndWar, which reads
        // the result from the war.
        war.SideSurrenders(playerNpc.Id == war.OriginAttackerId);
        // The dukes turn on their king before EndWar runs, because a lost civil war can take his
        // crown, and then neither this test nor the list of dukes would fit.
        if (playerNpc.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King)
        {
            foreach (var duke in VeyrandCharacterEngine.Instance.GetListDukesInKingdom(playerNpc.CurrentKingdomId, false))
            {
                VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
                    duke, playerNpc, true, -20, true, "war_surrender", VeyrandNpcRelationship.RelationshipChangeReason.War);
            }
        }

        EndWar(war);
    }

    /// <summary>The fighters go home: their levies with the losses, their names with the glory.</summary>
    public void ApplyPostWarDead(VeyrandWar war, string winnerKingdomId, VeyrandKingdom attackerKingdom, VeyrandKingdom defenderKingdom)
    {
        // StopWar is told whether the fighter still has another war to fight, and a set keeps that
        // lookup cheap inside the loop.
        var idsInOtherWars = GetListParticipantsInAllWars(war).ToHashSet();
        var hasOffenseWon = war.HasOffenseWon(WAR_SCORE_END);
        // The copy keeps the loop going even if a call inside it changes the participant lists.
        foreach (var id in war.ListOffenseParticipantIds.Concat(war.ListDefenseParticipantIds).ToList())
        {
            var npc = GetNpcById(id);
            if (npc == null || npc.IsDead)
            {
                continue;
            }

            // The side is read before StopWar, while the fighter still belongs to this war.
            var isOnOffense = war.IsNpcOnOffense(npc);
            // Without a winning kingdom nobody counts as a winner, so no glory is given and no
            // feat is recorded. Otherwise a defender wins when the offence has not.
            var isWinner = winnerKingdomId != null && isOnOffense == hasOffenseWon;
            npc.StopWar(war, idsInOtherWars.Contains(id));
            if (isWinner)
            {
                VeyrandCharacterEngine.Instance.ChangeLegacyScore(npc, GetLegacyForWin(war, id), "war");
            }

            // Every fighter bears the loss rate of his whole side, not of his own men. StopWar has
            // to come first, because SendLeviesHome looks at whether he is still at war.
            SendLeviesHome(npc, war.GetArmy(isOnOffense).GetTroopLossPercentage());
            if (npc.IsPlayer)
            {
                npc.GetPlayerArmy()?.OnWarEnd(war, npc, isOnOffense, GetDifficulty());
            }

            if (!war.IsInternalWar && winnerKingdomId != null)
            {
                // Feats are kept for foreign wars only, and each names the enemy's kingdom: the
                // defender's for an attacker and the other way round.
                var feat = isOnOffense
                    ? isWinner ? VeyrandHistoryFeat.HistoryFeatType.ForeignWarConquestWon : VeyrandHistoryFeat.HistoryFeatType.ForeignWarConquestLost
                    : isWinner ? VeyrandHistoryFeat.HistoryFeatType.ForeignWarDefenseWon : VeyrandHistoryFeat.HistoryFeatType.ForeignWarDefenseLost;
                VeyrandHistoryEngine.Instance.AddHistoryFeat(npc, feat, null, isOnOffense ? defenderKingdom : attackerKingdom);
            }
        }
    }

    public void OnReduceTaxWarOffenseWon(
        VeyrandWar war, VeyrandNpc attacker, VeyrandKingdom attackerKingdom, VeyrandNpc defender, VeyrandKingdom defenderKingdom)
    {
        var taken = GetGoldLostWithTaxes(defender);
        // Whole-number division drops the remainder: 1000 gold gives 500 taken, and three
        // attackers get 166 each. The defender still loses the full 500, and a dead attacker's
        // share goes to nobody. The list must not be empty, since its count is the divisor.
        var share = taken / war.ListOffenseParticipantIds.Count;
        if (share > 0)
        {
            foreach (var id in war.ListOffenseParticipantIds)
            {
                var participant = GetNpcById(id);
                if (participant is { IsDead: false })
                {
                    participant.ChangeGold(share, "war_reduce_taxes");
                }
            }
        }

        // Taxes fall by one step and stop at Low.
        if (defenderKingdom.KingdomTaxLevel > VeyrandCounty.TaxLevels.Low)
        {
            defenderKingdom.KingdomTaxLevel--;
        }

        defender.ChangeGold(-taken, "tax_war_lost");
        ChangeOpinionAfterWar(attacker, defender);
    }

    /// <summary>
    /// Half the gold, rounded down: 501 gives 250. A dead defender or one in debt gives 0, so the
    /// payment can't turn into a gain for him.
    /// </summary>
    private static int GetGoldLostWithTaxes(VeyrandNpc defender) => defender.IsDead ? 0 : Math.Max(0, defender.Gold / 2);

    private void OnOffenseWon(
        VeyrandWar war, VeyrandNpc attacker, VeyrandKingdom attackerKingdom, VeyrandNpc defender, VeyrandKingdom defenderKingdom, string chronicleKingdomId)
    {
        var chronicle = AddWarEndChronicle(
            war.IsInternalWar ? Chronicle.ChronicleType.WarEndOffenseWon : Chronicle.ChronicleType.WarForeignEndOffenseWon,
            attacker, chronicleKingdomId, attacker, attackerKingdom, defender, defenderKingdom, true);
        // Here the beaten defender is the main character of the chronicle, unlike in the entry
        // above.
        if (war.IsPunishmentWar)
        {
            AddWarEndChronicle(
                Chronicle.ChronicleType.LordCanBePunishedPunishmentWar,
                defender,
                chronicleKingdomId,
                attacker,
                attackerKingdom,
                defender,
                defenderKingdom,
                true);
        }

        // The reaction needs a stored chronicle to refer to, so it is skipped when none was
        // returned.
        if (!war.IsInternalWar && attacker.IsPlayer && chronicle != null)
        {
            ChroniclerEngine.GetInstance().SendChronicleForAiEventReaction(chronicle, attacker, defenderKingdom);
        }

        if (war.Type == VeyrandWar.WarType.ReduceTaxes)
        {
            OnReduceTaxWarOffenseWon(war, attacker, attackerKingdom, defender, defenderKingdom);
        }
        else if (war.Type == VeyrandWar.WarType.Independence && defenderKingdom.ComputedProvincesCount > 1)
        {
            // A kingdom with a single province has nothing to split off, so such an independence
            // war falls through to the plain title transfer.
            VeyrandKingdomEngine.Instance.OnIndependenceWarWon(war, attacker, attackerKingdom, defender, defenderKingdom);
        }
        else
        {
            TransferTitle(war, attacker, attackerKingdom, defender, defenderKingdom);
        }
    }

    private void TransferTitle(VeyrandWar war, VeyrandNpc attacker, VeyrandKingdom attackerKingdom, VeyrandNpc defender, VeyrandKingdom defenderKingdom)
    {
        var characters = VeyrandCharacterEngine.Instance;
        // The subjects are listed before the title is removed, while they still answer to the
        // defender. Only an internal war needs them; TakeProvince moves the subjects of a foreign
        // one.
        var subjects = war.IsInternalWar ? characters.GetListDirectSubjects(defender) : [];
        characters.RemoveJobFromFamily(defender, war.TargetJob);
        // The winner gets a copy, so setting its kingdom and ruling flag leaves the title recorded
        // in the war for the later steps, which still read the losing kingdom from it.
        var title = war.TargetJob.CopyForChild(true);
        title.KingdomId = attacker.CurrentKingdomId;
        title.IsRuling = true;
        characters.AddJobToFamily(attacker, title, false, false, false);
        if (war.IsInternalWar)
        {
            PassSubjectsOn(attacker, defender, defenderKingdom, title, subjects);
        }
        else
        {
            TakeProvince(war, attacker, attackerKingdom, defenderKingdom, title);
        }

        ChangeOpinionAfterWar(attacker, defender);
    }

    /// <summary>A lord who lost his rank serves the winner, and so do his subjects; one who kept it loses only the counts of that duchy.</summary>
    private static void PassSubjectsOn(VeyrandNpc attacker, VeyrandNpc defender, VeyrandKingdom defenderKingdom, VeyrandNpcJob title, List<VeyrandNpc> subjects)
    {
        var characters = VeyrandCharacterEngine.Instance;
        // The title is already gone from the defender here. A king left with a duchy has lost
        // rank, since Duke is below King; a duke who still rules a second duchy has not.
        var hasLostRank = (defender.GetHighestRulingJob()?.Type ?? VeyrandNpcJob.JobType.None) < title.Type;
        // The winner may have been one of these subjects and can't be made his own ruler. His new
        // lord is settled at the end.
        foreach (var subject in subjects.Where(npc => npc.Id != attacker.Id))
        {
            if (hasLostRank || (title.Type == VeyrandNpcJob.JobType.Duke && IsCountInProvince(subject, title.ProvinceId)))
            {
                characters.ChangeRulerForFamily(subject, attacker, false);
            }
        }

        // A count beaten over a county is not placed under the winner; this concerns duchies and
        // crowns.
        if (hasLostRank && title.Type > VeyrandNpcJob.JobType.Count)
        {
            characters.ChangeRulerForFamily(defender, attacker, false);
        }

        // A player who loses the crown may find that dukes can now propose laws, on a roll of 49
        // or less and only if that was forbidden.
        if (hasLostRank
            && title.Type == VeyrandNpcJob.JobType.King
            && defender.IsPlayer
            && defenderKingdom.KingdomLawDukesProposeLaws == VeyrandKingdom.LawGenericChoices.Forbidden
            && RandomExtension.RollD100() <= 49)
        {
            defenderKingdom.KingdomLawDukesProposeLaws = VeyrandKingdom.LawGenericChoices.Allowed;
        }

        // A former subject who won a duchy from his lord now answers to the king. Nothing changes
        // if there is no king or if he is the king himself.
        var hasLeftLord = title.Type == VeyrandNpcJob.JobType.Duke && subjects.Contains(attacker);
        if (hasLeftLord && characters.GetKingdomKing(attacker.CurrentKingdomId) is { } king && king != attacker)
        {
            attacker.SetNewRuler(king.Id);
        }
    }

    /// <summary>
    /// Only someone whose highest ruling title is count matches, so a duke who also holds a county
    /// in the province doesn't.
    /// </summary>
    private static bool IsCountInProvince(VeyrandNpc npc, int provinceId) =>
        npc.GetHighestRulingJob() is { Type: VeyrandNpcJob.JobType.Count } job && job.ProvinceId == provinceId;

    private void TakeProvince(VeyrandWar war, VeyrandNpc attacker, VeyrandKingdom attackerKingdom, VeyrandKingdom defenderKingdom, VeyrandNpcJob title)
    {
        var province = GetWorld().GetProvinceById(war.TargetJob.ProvinceId);
        // A foreign war can take only a duchy in a province that exists; anything else is logged
        // and goes no further.
        if (war.TargetJob.Type != VeyrandNpcJob.JobType.Duke || province == null)
        {
            Logger.LogError("This is a foreign war but you're trying to take a title that is not duke");
            return;
        }

        var characters = VeyrandCharacterEngine.Instance;
        // The losing king is looked up before the province changes hands, so that the loss can't
        // affect who is found.
        var losingKing = characters.GetKingdomKing(war.TargetJob.KingdomId);
        characters.ChangeProvinceRulerAndSubjects(attacker, province, war.TargetJob.KingdomId, attackerKingdom.Id, false);
        // A king who still has a kingdom now wants his land back: he gets the ambition to expand
        // and a claim of conquest on the title. One who is no more than a count gets the ambition
        // alone.
        if (losingKing != null && losingKing.Id != attacker.Id && !defenderKingdom.IsKingdomDead)
        {
            losingKing.ForceAmbition(VeyrandNpc.NpcAmbition.ExpandTerritory);
            if (losingKing.GetHighestJob()?.Type > VeyrandNpcJob.JobType.Count)
            {
                losingKing.AddCasusBelli(attacker, title, 0, VeyrandWar.WarType.Conquest);
            }
        }

        // One province, one duke: whoever else still bears the title hands it over.
        foreach (var otherDuke in characters.GetProvinceRulers(province.MapProvinceId).Where(npc => npc.Id != attacker.Id).ToList())
        {
            Logger.LogError("There are multiple rulers for province " + province.Name);
            // FindAll returns a separate list, so removing titles inside the loop doesn't disturb
            // it.
            foreach (var job in otherDuke.GetListRulingJobs()
                .FindAll(job => job.Type == VeyrandNpcJob.JobType.Duke && job.ProvinceId == province.MapProvinceId))
            {
                characters.RemoveJobFromFamily(otherDuke, job);
            }
        }
    }

    /// <summary>What an attacker who loses his war pays to the one whom he attacked.</summary>
    public static int GetReparations(VeyrandNpc attacker, VeyrandKingdom kingdom) => GetReparations(attacker.GetWeeklyIncome(kingdom));

    /// <summary>What he would pay if he began a war now and lost it.</summary>
    public static int ForeseeReparations(VeyrandNpc attacker, VeyrandKingdom kingdom) => GetReparations(attacker.GetWeeklyIncomeAtWar(kingdom));

    /// <summary>
    /// An income below 10, even a negative one, counts as 10, so a poor attacker pays for his
    /// defeat as well. Both public methods come here, which keeps the forecast and the real payment
    /// on one formula.
    /// </summary>
    private static int GetReparations(int weeklyIncome) => HUMILIATION_WEEKS_INCOME_REWARD * Math.Max(10, weeklyIncome);

    /// <summary>The reparations that were paid.</summary>
    private int OnDefenseWon(
        VeyrandWar war, VeyrandNpc attacker, VeyrandKingdom attackerKingdom, VeyrandNpc defender, VeyrandKingdom defenderKingdom, string chronicleKingdomId)
    {
        AddWarEndChronicle(
            war.IsInternalWar ? Chronicle.ChronicleType.WarEndDefenseWon : Chronicle.ChronicleType.WarForeignEndDefenseWon,
            attacker, chronicleKingdomId, attacker, attackerKingdom, defender, defenderKingdom, true);
        // This entry is only for a player who was attacked from within his own kingdom.
        if (defender.IsPlayer && attacker.CurrentKingdomId == defender.CurrentKingdomId)
        {
            AddWarEndChronicle(
                Chronicle.ChronicleType.LordCanBePunished, attacker, chronicleKingdomId, attacker, attackerKingdom, defender, defenderKingdom, true);
        }

        // With either side dead no gold moves and no county is taken, but the chronicle above has
        // already been written.
        if (attacker.IsDead || defender.IsDead)
        {
            return 0;
        }

        // The sum is fixed before StripBeatenCount, so the attacker's income still includes a
        // county that he is about to lose.
        var reparations = GetReparations(attacker, attackerKingdom);
        attacker.ChangeGold(-reparations, "war_reparations");
        defender.ChangeGold(reparations, "war_reparations");
        StripBeatenCount(war, attacker, defender);
        // The highest job is read again after the county may have gone. A beaten king or count
        // gives up his wish to expand, while a duke keeps his.
        if (attacker.GetHighestJob()?.Type is VeyrandNpcJob.JobType.King or VeyrandNpcJob.JobType.Count &&
            attacker.Ambition == VeyrandNpc.NpcAmbition.ExpandTerritory)
        {
            attacker.GenerateAmbition();
        }

        if (defender.IsPlayer)
        {
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.WarReward, new Dictionary<string, object> { ["target"] = attacker, ["gold"] = reparations });
        }

        return reparations;
    }

    /// <summary>In a war within a kingdom an aggressive duke takes the county of a count who attacks him and loses.</summary>
    public static bool TakesCountyOfBeaten(VeyrandNpc attacker, VeyrandNpc defender) =>
        defender.GetHighestJob()?.Type == VeyrandNpcJob.JobType.Duke
        && attacker.GetHighestJob() is { Type: VeyrandNpcJob.JobType.Count, IsRuling: true }
        && defender.IsOverallAggressive;

    private static void StripBeatenCount(VeyrandWar war, VeyrandNpc attacker, VeyrandNpc defender)
    {
        if (!war.IsInternalWar || !TakesCountyOfBeaten(attacker, defender))
        {
            return;
        }

        // The title is held in a variable because, once it is removed, the highest job would no
        // longer be this county.
        var title = attacker.GetHighestJob();
        var characters = VeyrandCharacterEngine.Instance;
        characters.RemoveJobFromFamily(attacker, title);
        characters.AddJobToFamily(defender, title, false, false, false);
        ChroniclerEngine.GetInstance().AddChronicle(
            Chronicle.ChronicleType.WarEndDefenseWon,
            attacker,
            attacker.CurrentKingdomId,
            TranslationService.Instance.GetString(
                "chronicles_county_lost", attacker.GetDisplayName(true, false, false), defender.GetDisplayName(true, false, false)));
        characters.ImprisonNpc(attacker, defender);
    }

    /// <summary>
    /// A war from abroad is the king's own, whichever of his dukes is attacked. Dukes and kings always send men;
    /// the men of a count are in the field only when somebody has called them.
    /// </summary>
    private VeyrandTriggerEvent.EventCase GetRole(VeyrandWar war, VeyrandNpc player) =>
        player.Id == war.OriginAttackerId || war.CanNpcSurrenderWar(player) ? VeyrandTriggerEvent.EventCase.None
        : player.GetListRulingJobs().Exists(job => job.Type >= VeyrandNpcJob.JobType.Duke
            || GetWorld().GetCountyById(job.ProvinceId, job.CountyId) is { AreLeviesRaised: true }) ? VeyrandTriggerEvent.EventCase.HelpedInWar
        : VeyrandTriggerEvent.EventCase.HelpedInWarAlone;

    private void TellPlayerOfWarEnd(
        VeyrandWar war,
        VeyrandNpc player,
        VeyrandTriggerEvent.EventCase role,
        VeyrandNpc attacker,
        VeyrandNpc defender,
        bool hasOffenseWon,
        int reparations)
    {
        var isOnOffense = war.IsNpcOnOffense(player);
        var hasWon = isOnOffense == hasOffenseWon;
        // The first target is the leader of the enemy side and the second that of the player's
        // own. Reparations are shown only to the attacker who paid them; a defender who received
        // them hears of it through the WarReward event.
        TriggerEvent(
            hasWon ? VeyrandTriggerEvent.TriggerEvent.WarEndVictory : VeyrandTriggerEvent.TriggerEvent.WarEndDefeat,
            new Dictionary<string, object>
            {
                ["target"] = isOnOffense ? defender : attacker,
                [VeyrandTriggerEvent.CONST_KEY_TARGET2_KEYWORD] = isOnOffense ? attacker : defender,
                ["war"] = war,
                [VeyrandTriggerEvent.CONST_KEY_REPARATIONS] = player == attacker ? reparations : 0,
                [VeyrandTriggerEvent.CONST_KEY_CASE] = role,
            });
        DataContainer.Instance.AnalyticsSender.SendEvent(hasWon ? "EVENT_WAR_WIN" : "EVENT_WAR_LOSS");
        // A victory counts for the live event only in a save where god mode has not been used.
        if (hasWon && !GetSaveSettings().HasUsedGodModeBefore)
        {
            LiveOpsManager.Instance.OnEventTaskDone(LiveOpsManager.EventTaskTypes.WarWon, war.Id);
        }
    }

    /// <summary>
    /// The two leaders are scored apart from those who joined them, and foreign wars apart from
    /// internal ones, which gives four values.
    /// </summary>
    private int GetLegacyForWin(VeyrandWar war, string npcId)
    {
        var isOrigin = npcId == war.OriginAttackerId || npcId == war.OriginTargetId;
        return war.IsInternalWar
            ? isOrigin ? VeyrandZizedMetadatas.WinLegacyScoreOriginNpc : VeyrandZizedMetadatas.WinLegacyScore
            : isOrigin ? VeyrandZizedMetadatas.WinForeignLegacyScoreOriginNpc : VeyrandZizedMetadatas.WinForeignLegacyScore;
    }

    private void SendLeviesHome(VeyrandNpc npc, float deathRate)
    {
        // Levies belong to counties, so a duke or king is affected only through the counties that
        // he rules himself.
        foreach (var job in npc.GetListRulingJobs().Where(job => job.Type == VeyrandNpcJob.JobType.Count))
        {
            var county = GetWorld().GetCountyById(job.ProvinceId, job.CountyId);
            if (county == null)
            {
                continue;
            }

            // The dead are taken off first, whatever happens next. The survivors stay raised if
            // their lord is still in another war.
            county.ApplyDeadOnLevies(npc, deathRate);
            if (!npc.IsInWar)
            {
                county.UnraiseLevies();
            }
        }
    }

    /// <summary>
    /// Used after both a tax war and a title transfer; the death of either leader leaves nothing to
    /// change.
    /// </summary>
    private static void ChangeOpinionAfterWar(VeyrandNpc attacker, VeyrandNpc defender)
    {
        if (!attacker.IsDead && !defender.IsDead)
        {
            VeyrandCharacterEngine.Instance.ChangeRelationshipBetweenNpcs(
                attacker, defender, true, WINNER_LOSER_RELATIONSHIP_CHANGE_WAR, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.War);
        }
    }

    /// <summary>
    /// Returns the stored entry, which OnOffenseWon needs for the reaction to a foreign victory.
    /// The text is filled in by the callback below.
    /// </summary>
    private static Chronicle AddWarEndChronicle(
        Chronicle.ChronicleType type,
        VeyrandNpc mainNpc,
        string kingdomId,
        VeyrandNpc attacker,
        VeyrandKingdom attackerKingdom,
        VeyrandNpc defender,
        VeyrandKingdom defenderKingdom,
        bool hasGenderTexts) =>
        ChroniclerEngine.GetInstance().AddChronicle(type, mainNpc, kingdomId, text =>
        {
            // A missing leader or kingdom leaves an empty string in place of the name. Names go in
            // before the gender forms are chosen, and those follow the attacker.
            text = text
                .Replace("ATTACKER", attacker?.GetDisplayNameBeside(defender) ?? "")
                .Replace("DEFENDER", defender?.GetDisplayNameBeside(attacker) ?? "")
                .ReplaceName("OKINGDOM", attackerKingdom?.Name ?? "")
                .ReplaceName("TKINGDOM", defenderKingdom?.Name ?? "");
            return hasGenderTexts ? DataContainer.Instance.ProceduralTextEngine.ReplaceGenderTexts(text, attacker) : text;
        });
}
