using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;

namespace Veyrand.Core.War;

/// <content>Putting a new war together and telling everybody, and the tests whether a war still makes sense.</content>
public partial class VeyrandZizedEngine
{
    public VeyrandWar GenerateWar(
        VeyrandNpc originAttackerNpc,
        VeyrandNpc targetNpc,
        List<VeyrandNpc> listAttackers,
        List<VeyrandNpc> listDefenders,
        bool isInternalWar,
        VeyrandNpcJob targetJob,
        CasusBelli casusBelli,
        VeyrandWar.WarType warType)
    {
        var player = GetPlayerNpc();
        var world = GetWorld();
        var attackerKingdom = world.GetKingdomById(originAttackerNpc.CurrentKingdomId);
        var targetKingdom = world.GetKingdomById(targetJob.KingdomId);
        var isPlayerKingBystander = isInternalWar && !targetNpc.IsPlayer && player?.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King &&
            listDefenders.Exists(npc => npc.Id == player.Id);
        var war = new VeyrandWar();
        war.Init(player, originAttackerNpc, listAttackers, listDefenders, isInternalWar, targetJob);
        war.Type = GetWarType(casusBelli, warType);
        if (isPlayerKingBystander)
        {
            // He is asked first, so he and his own army stay at home for now.
            war.RemoveDefenderParticipant(player);
            listDefenders = listDefenders.FindAll(npc => npc.Id != player.Id);
        }

        var isCalledForHelp = isPlayerKingBystander
            && (!world.GetKingdomById(player.CurrentKingdomId).IsPowerfulKingdom
                || originAttackerNpc.GetHighestJob()?.Type != VeyrandNpcJob.JobType.Count
                || targetNpc.GetHighestJob()?.Type != VeyrandNpcJob.JobType.Count
                || RandomExtension.RollD100() <= 19);

        foreach (var participant in listAttackers.Concat(listDefenders))
        {
            NpcEntersWar(war, participant);
        }

        ApplyOpinionsOfWar(originAttackerNpc, targetNpc);
        HireMercenariesAtStart(war, originAttackerNpc, targetNpc);
        if (isInternalWar)
        {
            OnInternalWarStarted(originAttackerNpc, targetNpc, listAttackers, listDefenders, targetJob);
        }
        else
        {
            VeyrandDiplomazuRevoru.Instance.OnWarStartedBetweenKingdoms(attackerKingdom.Id, targetKingdom.Id);
        }

        TellPlayerDrawnIn(war, player, originAttackerNpc, targetNpc);
        var province = SetFront(war, attackerKingdom, targetKingdom);
        listWars.Add(war);
        originAttackerNpc.RemoveClaim(targetJob);
        VeyrandPlotEngine.Instance.RemovePlotInvolvingNpcs(originAttackerNpc, targetNpc);
        WriteWarChronicle(war, originAttackerNpc, targetNpc, attackerKingdom, targetKingdom, province);
        TellPlayerOfWar(war, player, originAttackerNpc, targetNpc, province, isCalledForHelp);
        return war;
    }

    public bool IsWarStillValid(VeyrandWar war, VeyrandNpc attacker, VeyrandNpc target)
    {
        if (attacker == null || target == null || attacker.CurrentKingdomId != war.OffenseKingdomId || target.CurrentKingdomId != war.DefenseKingdomId)
        {
            Logger.Log($"War of {attacker?.GetCompleteName()} is not valid anymore");
            return false;
        }

        if (war.Type == VeyrandWar.WarType.Independence
            && (attacker.CurrentKingdomId != target.CurrentKingdomId || target.GetHighestJob()?.Type != VeyrandNpcJob.JobType.King))
        {
            Logger.Log("Independence war no longer valid");
            return false;
        }

        if (!attacker.IsDead && !target.IsDead && HoldsTitle(target, war.TargetJob))
        {
            return true;
        }

        if (CanPassOn(war)
            && (target.IsDead ? PassDefenseOn(war, attacker, target) : HoldsTitle(target, war.TargetJob))
            && (!attacker.IsDead || PassClaimOn(war, attacker, target)))
        {
            return true;
        }

        Logger.Log($"War against {target.GetCompleteName()} is not valid anymore (dead: {target.IsDead})");
        return false;
    }

    /// <summary>Whether heirs can fight on when those are dead whose war it is.</summary>
    public bool CanPassOn(VeyrandWar war) => GetSaveSettings().IsUsingContinuousCasusBellis
        && war.Type == VeyrandWar.WarType.Conquest
        && war.TargetJob.Type == VeyrandNpcJob.JobType.Duke;

    public void CancelInvalidWar(VeyrandWar war, VeyrandNpc attacker, VeyrandKingdom attackerKingdom, VeyrandNpc defender, VeyrandKingdom defenderKingdom)
    {
        var player = GetPlayerNpc();
        var opponent = player == null || !war.IsNpcInWar(player) ? null : war.IsNpcOnOffense(player) ? defender : attacker;
        if (opponent != null && opponent != player)
        {
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.WarEndUndecided, new Dictionary<string, object>
            {
                ["target"] = opponent,
                ["{REASON}"] = TellWhyClaimLapsed(war, opponent, attacker, defender, player),
            });
        }
        else if (!war.IsEndTold
            && defender is { IsDead: true }
            && war.IsInternalWar
            && player?.GetHighestRulingJob() is { Type: VeyrandNpcJob.JobType.King } crown
            && crown.KingdomId == war.DefenseKingdomId
            && war.TargetJob.Type == VeyrandNpcJob.JobType.King)
        {
            ToastService.Instance.Toast(TranslationService.Instance.GetString("war_revolt_over", defender.GetDisplayName()));
        }

        AddWarEndChronicle(Chronicle.ChronicleType.WarNotValidAnymore, attacker, null, attacker, attackerKingdom, defender, defenderKingdom, false);
        ApplyPostWarDead(war, null, attackerKingdom, defenderKingdom);
        (war.HasEnded, war.IsUndecided) = (true, true);
    }

    private static VeyrandWar.WarType GetWarType(CasusBelli casusBelli, VeyrandWar.WarType warType)
    {
        if (casusBelli is { IsUsedForPunishment: true })
        {
            return VeyrandWar.WarType.PunishmentWar;
        }

        return casusBelli?.CasusBelliType == VeyrandWar.WarType.Independence ? VeyrandWar.WarType.Independence : warType;
    }

    private static void NpcEntersWar(VeyrandWar war, VeyrandNpc npc)
    {
        npc.StartWar(war);
        if (npc.IsPlayer && npc.IsOfAge)
        {
            war.IsPlayerParticipatingInWar = true;

            // The claim is used up: nobody shall be sent to forge another one while this war is on.
            ChallengesEngine.GetInstance().AccomplishStarterChallenge(ChallengeModel.StarterChallengeType.WAR);
        }
    }

    private void ApplyOpinionsOfWar(VeyrandNpc attacker, VeyrandNpc target)
    {
        var characters = VeyrandCharacterEngine.Instance;
        characters.ChangeRelationshipBetweenNpcs(
            attacker, target, true, WINNER_LOSER_RELATIONSHIP_CHANGE_WAR, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.War);
        foreach (var npc in new[] { attacker, target })
        {
            foreach (var allyId in VeyrandDiplomazuRevoru.Instance.GetListAlliesIdForNpc(npc))
            {
                characters.ChangeRelationshipBetweenNpcs(
                    npc.Id, allyId, false, ALLY_CALLED_WAR_REL_CHANGE, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.War);
            }
        }
    }

    private void HireMercenariesAtStart(VeyrandWar war, VeyrandNpc attacker, VeyrandNpc target)
    {
        if (!attacker.IsPlayer)
        {
            AiTriesToHireMercenaries(war, attacker, true, war.DefenseArmy.GetPowerForBattle(false, false));
        }

        if (!target.IsPlayer)
        {
            AiTriesToHireMercenaries(war, target, false, war.OffenseArmy.GetPowerForBattle(false, false));
        }
    }

    private static void OnInternalWarStarted(
        VeyrandNpc attacker, VeyrandNpc target, List<VeyrandNpc> attackers, List<VeyrandNpc> defenders, VeyrandNpcJob targetJob)
    {
        var characters = VeyrandCharacterEngine.Instance;
        var king = characters.GetKingdomKing(targetJob.KingdomId);
        if (king != null && target.CurrentKingdomId == targetJob.KingdomId && attackers.Exists(npc => npc.Id == king.Id))
        {
            Logger.Log($"{king.GetCompleteName()} is attacking his own duke subject through war, the other dukes are not happy!");
            foreach (var subject in characters.GetListDirectSubjectsForWar(king))
            {
                characters.ChangeRelationshipBetweenNpcs(
                    subject, king, true, -25, true, "generic", VeyrandNpcRelationship.RelationshipChangeReason.InternalWar);
            }
        }

        if (target.IsPlayer && target.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King)
        {
            target.GetAdvisorsCouncil()?.CheckAdvisorsAreNotInWar(attackers);
        }
        else if (attacker.IsPlayer && attacker.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King)
        {
            attacker.GetAdvisorsCouncil()?.CheckAdvisorsAreNotInWar(defenders);
        }
    }

    /// <summary>Allies are not asked, nor are kings whom a treaty binds, nor a lord whose own lord goes to war.</summary>
    private void TellPlayerDrawnIn(VeyrandWar war, VeyrandNpc player, VeyrandNpc attacker, VeyrandNpc target)
    {
        if (player == null || attacker.IsPlayer || target.IsPlayer || !war.IsNpcInWar(player))
        {
            return;
        }

        var diplomacy = VeyrandDiplomazuRevoru.Instance;
        var (friend, enemy) = war.IsNpcOnOffense(player) ? (attacker, target) : (target, attacker);
        if (diplomacy.GetListAlliesForNpc(attacker, false, true).Concat(diplomacy.GetListAlliesForNpc(target, true, true)).Contains(player))
        {
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.WarDraggedByAllies, new Dictionary<string, object> { ["target"] = friend, ["war"] = war });
        }
        else if (!IsPlayersKingdomAttacked(war, player, attacker))
        {
            ToastService.Instance.Toast(
                TranslationService.Instance.GetString("war_drawn_in", friend.GetDisplayNameBeside(enemy), enemy.GetDisplayNameBeside(friend)));
        }
    }

    private VeyrandProvince SetFront(VeyrandWar war, VeyrandKingdom attackerKingdom, VeyrandKingdom targetKingdom)
    {
        var world = GetWorld();
        var province = war.TargetJob.Type == VeyrandNpcJob.JobType.King ? null : world.GetProvinceById(war.TargetJob.ProvinceId);
        province ??= world.GetProvincesInKingdom(targetKingdom).Sample();
        if (province == null)
        {
            return null;
        }

        war.CurrentProvinceId = province.MapProvinceId;
        if (province.ListCounties.Count > 0)
        {
            war.SetWarInCounty(province, province.ListCounties[0]);
        }

        if (war.IsInternalWar)
        {
            return province;
        }

        war.DetermineIfNavalInvasion(world, attackerKingdom, targetKingdom, province);
        war.SetDistanceForTravel(
            world.CalculateDistanceBetweenKingdomAndProvince(VeyrandGameEngine.Instance.WorldMetadatas, attackerKingdom, province),
            attackerKingdom.GetTechnologies());
        attackerKingdom.OnForeignWarStarted();
        Logger.Log($"War with travel time to go from {attackerKingdom.Name} to {targetKingdom.Name} is {war.TotalTravelDays} days");
        return province;
    }

    private void WriteWarChronicle(
        VeyrandWar war, VeyrandNpc attacker, VeyrandNpc target, VeyrandKingdom attackerKingdom, VeyrandKingdom targetKingdom, VeyrandProvince province)
    {
        var type = war.Type switch
        {
            _ when !war.IsInternalWar => Chronicle.ChronicleType.WarForeign,
            VeyrandWar.WarType.PunishmentWar => Chronicle.ChronicleType.WarInternalPunishment,
            VeyrandWar.WarType.ReduceTaxes => Chronicle.ChronicleType.WarInternalTaxes,
            VeyrandWar.WarType.Independence => Chronicle.ChronicleType.WarInternalIndependence,
            _ => Chronicle.ChronicleType.War,
        };
        ChroniclerEngine.GetInstance().AddChronicle(
            type,
            attacker,
            war.IsInternalWar ? war.TargetJob.KingdomId : null,
            text => text
                .Replace("ATTACKER", attacker.GetDisplayNameBeside(target))
                .Replace("TARGET", target.GetDisplayNameBeside(attacker))
                .ReplaceName("PROVINCE", war.GetLandAtStake(GetWorld()) ?? province?.Name ?? "")
                .ReplaceName("OKINGDOM", attackerKingdom.Name)
                .ReplaceName("TKINGDOM", targetKingdom.Name),
            attacker.IsPlayer ? VeyrandSouvenir.VeyrandSouvenirType.WarStartedByPlayer : VeyrandSouvenir.VeyrandSouvenirType.None,
            attacker.IsPlayer ? target : null);
    }

    /// <summary>A king's consort and his children bear his title, and read of the war as well.</summary>
    private static bool IsPlayersKingdomAttacked(VeyrandWar war, VeyrandNpc player, VeyrandNpc attacker) => !attacker.IsPlayer
        && !war.IsInternalWar
        && player != null
        && war.TargetJob.KingdomId == player.CurrentKingdomId
        && player.GetHighestJob()?.Type == VeyrandNpcJob.JobType.King;

    private void TellPlayerOfWar(VeyrandWar war, VeyrandNpc player, VeyrandNpc attacker, VeyrandNpc target, VeyrandProvince province, bool isCalledForHelp)
    {
        if (IsPlayersKingdomAttacked(war, player, attacker) || target.IsPlayer)
        {
            TriggerEvent(VeyrandTriggerEvent.TriggerEvent.WarPlayerAttacked, new Dictionary<string, object>
            {
                ["target"] = attacker,
                ["{TARGET2}"] = VeyrandCharacterEngine.Instance.GetKingdomKing(war.TargetJob.KingdomId),
                ["province"] = province,
                ["war"] = war,
                [VeyrandTriggerEvent.CONST_KEY_CASE] = target.IsPlayer || player.HasAnyRulingTitle()
                    ? VeyrandTriggerEvent.EventCase.None
                    : VeyrandTriggerEvent.EventCase.HouseAttacked,
            });
        }
        else if (isCalledForHelp)
        {
            TriggerEvent(
                VeyrandTriggerEvent.TriggerEvent.WarSubjectCallForHelp,
                new Dictionary<string, object> { ["target"] = target, ["attacker"] = attacker, ["war"] = war });
        }
    }

    /// <summary>Names the dead leader, and whoever has the land now, where it went to a third one while the two were fighting.</summary>
    private string TellWhyClaimLapsed(VeyrandWar war, VeyrandNpc opponent, VeyrandNpc attacker, VeyrandNpc defender, VeyrandNpc player)
    {
        var strings = TranslationService.Instance;
        var title = war.TargetJob;
        var county = title?.Type == VeyrandNpcJob.JobType.Count ? GetWorld().GetCountyById(title.ProvinceId, title.CountyId) : null;
        var province = title?.Type == VeyrandNpcJob.JobType.Duke ? GetWorld().GetProvinceById(title.ProvinceId) : null;
        var holder = county != null
            ? VeyrandCharacterEngine.Instance.GetCountyRuler(title.KingdomId, county, true, true)
            : province != null ? VeyrandCharacterEngine.Instance.GetProvinceRuler(title.ProvinceId) : null;
        var whereLandIs = holder == null || holder == defender || holder == player
            ? null
            : strings.GetString("war_land_passed", county?.Name ?? province.Name, holder.GetDisplayName(true));
        return new[] { opponent, attacker, defender }.FirstOrDefault(leader => leader is { IsDead: true }) is { } dead
            ? $"{strings.GetString("war_leader_dead", dead.GetDisplayName(true))} {whereLandIs}".TrimEnd()
            : whereLandIs ?? strings.GetString("war_claim_lapsed");
    }

    /// <summary>Titles move as new records, so the place decides and not the record's id.</summary>
    private static bool HoldsTitle(VeyrandNpc npc, VeyrandNpcJob title) => npc.GetListRulingJobs().Exists(job =>
        job.Type == title.Type && job.KingdomId == title.KingdomId && job.ProvinceId == title.ProvinceId && job.CountyId == title.CountyId);

    private static bool PassDefenseOn(VeyrandWar war, VeyrandNpc attacker, VeyrandNpc target)
    {
        var newRuler = VeyrandCharacterEngine.Instance.GetProvinceRuler(war.TargetJob.ProvinceId);
        var isAttackerOnOffense = war.IsNpcOnOffense(attacker);
        if (newRuler == null
            || newRuler.CurrentKingdomId != target.CurrentKingdomId
            || newRuler.CurrentKingdomId != war.TargetJob.KingdomId
            || (war.IsNpcInWar(newRuler) && war.IsNpcOnOffense(newRuler) == isAttackerOnOffense))
        {
            return false;
        }

        war.AddParticipantToWarAfterStart(newRuler, !isAttackerOnOffense, predecessor: target);
        war.TransferCasusBelli(newRuler, true);
        Logger.Log($"{newRuler.GetCompleteName()} defends the title now");
        return true;
    }

    private static bool PassClaimOn(VeyrandWar war, VeyrandNpc attacker, VeyrandNpc target)
    {
        var heir = VeyrandCharacterEngine.Instance.GetListNpcChildren(attacker).Find(npc => npc.CheckForCompleteCanRule());
        var isTargetOnOffense = war.IsNpcOnOffense(target);
        if (heir == null || heir.CurrentKingdomId != attacker.CurrentKingdomId || (war.IsNpcInWar(heir) && war.IsNpcOnOffense(heir) == isTargetOnOffense))
        {
            return false;
        }

        war.AddParticipantToWarAfterStart(heir, !isTargetOnOffense, predecessor: attacker);
        war.TransferCasusBelli(heir, false);
        Logger.Log($"{heir.GetCompleteName()} inherits the claim");
        return true;
    }
}
