using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Intrigue;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.UI;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Game.Screens.Characters;

/// <content>Gifts, names, alliances, heirs and titles.</content>
public sealed partial class NpcDetailsScreen
{
    private const int RivalPenalty = -20;
    private const int TitlesAboveLimit = 3;
    private const int BigChange = 20;
    private const int SmallChange = 10;

    private void OnImproveOpinionClick() => Run(async () =>
    {
        var player = GetPlayerNpc(false);
        var relationship = Characters.GetRelationshipBetweenNpcs(selectedNpc, player, true);
        if (GetSaveSettings().IsUsingCourtshipV2 && relationship.Type == VeyrandNpcRelationship.RelationshipType.Courting)
        {
            ToastWithTranslation("npc_improve_opinion_error_courtship");
            return;
        }

        if (IsImprisoned("common_error_prison"))
        {
            return;
        }

        if (!relationship.AreTagsAllowingImproveRelationship())
        {
            Toast(GetString("npc_improve_opinion_impossible", selectedNpc.GetDisplayName()));
            return;
        }

        var cost = GetImproveOpinionCost();
        if (player.Gold < cost)
        {
            Toast(TellPrice(cost));
            return;
        }

        var text = GetString("npc_improve_opinion_confirm", selectedNpc.GetDisplayName().Bold(), Number(cost), selectedNpc.GetOpinionGain(player));
        if (!await DisplayConfirmPopup(selectedNpc.GetDisplayName(), Gendered(text), shouldPauseGame: true))
        {
            return;
        }

        if (player.Gold < cost)
        {
            Toast(TellPrice(cost));
        }
        else if (VeyrandRivalryEngine.Instance.IsRivalryRevealed() && VeyrandRivalryEngine.Instance.GetRivalId(player) == selectedNpc.Id)
        {
            player.ChangeGold(-cost, "rival_improve_opinion");
            selectedNpc.ChangeGold(cost, null);
            ChangeRelationship(player, selectedNpc, RivalPenalty, false);
            ToastWithTranslation("rivalry_improve_opinion");
            UpdateUi();
        }
        else
        {
            ImproveOpinion(player);
        }
    });

    private void ImproveOpinion(VeyrandNpc player)
    {
        if (!Driver.ImproveOpinionBetweenNpcsIfRelevant(player, selectedNpc, false, 1f, VeyrandNpcRelationship.RelationshipChangeReason.ImproveOpinion))
        {
            Toast(GetString("npc_improve_opinion_impossible", selectedNpc.GetDisplayName()));
            return;
        }

        UpdateUi();
        Opinion.RelationshipCard.AnimateHeartIcon();
        PlaySound(FxManager.AvailableSounds.ECONOMY);
        var challenges = ChallengesEngine.GetInstance();
        challenges.AccomplishStarterChallenge(ChallengeModel.StarterChallengeType.IMPROVE_OPINION);
        if (IsTutorialInProgress() &&
            challenges.GetStarterChallenges().Exists(challenge => challenge.StarterType == ChallengeModel.StarterChallengeType.IMPROVE_OPINION))
        {
            Finish();
        }
    }

    private void OnRenameClick() => Run(async () =>
    {
        using var hold = Driver.HoldPause(Life);
        var player = GetPlayerNpc(false);
        var name = await RenameNpcDialog.CreateInstance(null, this).Show(selectedNpc, selectedNpc == player || selectedNpc.IsChildrenOf(player));
        if (!string.IsNullOrEmpty(name))
        {
            selectedNpc.FirstName = name;
            UpdateUi();
            ChallengesEngine.GetInstance().AccomplishVictoriaChallenge(ChallengeModel.VictoriaSubType.RENAME_CHARACTER, true);
        }
    });

    private void OnOfferAllianceClick() => Run(async () =>
    {
        var player = GetPlayerNpc(false);
        if (player.IsAtWar || selectedNpc.IsAtWar)
        {
            ToastWithTranslation("npc_alliance_offer_error_war");
            return;
        }

        var diplomacy = VeyrandDiplomazuRevoru.Instance;
        var name = selectedNpc.GetDisplayName();
        var warning = diplomacy.HasOneKingdomBadName(player, selectedNpc) ? $"<br/><color=bad>{GetString("diplomacy_bad_name")}</color>" : "";
        var question = GetString("npc_alliance_offer_hint", name.Bold(), VeyrandDiplomazuRevoru.REFUSED_ALLIANCE_REL_PENALTY);
        if (!await DisplayConfirmPopup(name, question + warning))
        {
            return;
        }

        if (!diplomacy.CanCreateAllianceBetweenNpc(player, selectedNpc) || diplomacy.AreNpcsAllied(player, selectedNpc))
        {
            ToastWithTranslation("activities_not_any_more");
            return;
        }

        Raise(diplomacy.OfferAlliance(player, selectedNpc) ? Trigger.AllianceOfferSuccess : Trigger.AllianceOfferFailure);
        UpdateUi();
    });

    private void OnDesignateAsHeir()
    {
        var player = GetPlayerNpc();
        var isNamed = GetKingdomById(player.CurrentKingdomId).DesignateHeir(player, selectedNpc);
        Toast(isNamed ? GetString("npc_designate_heir_success", selectedNpc.GetDisplayName()) : GetString("activities_not_any_more"));
        UpdateUi();
    }

    private void OnTransferTitleClick() => Run(async () =>
    {
        var player = GetPlayerNpc(false);
        var limit = GetKingdomById(player.CurrentKingdomId).GetMaxTitlesAllowed(selectedNpc) + TitlesAboveLimit;
        if (selectedNpc.GetListRulingJobs().Count >= limit)
        {
            Toast(GetString("npc_transfer_title_error_count", selectedNpc.GetDisplayName()));
            return;
        }

        var jobs = player.GetListRulingJobs().FindAll(job => job.Type != VeyrandNpcJob.JobType.King).OrderByDescending(job => job.Type).ToList();
        var kingdom = GetKingdomById(player.CurrentKingdomId);
        var labels = jobs.ConvertAll(job => GetString(
            "npc_give_title_income", job.GetLabel(player, GetWorld(), false), Number(player.GetJobWeeklyIncome(job, 0, kingdom))).FromHtmlComplete());
        var index = await OpenOptionsMenu(GetString("npc_give_title"), labels, false, false);
        if (index < 0 || !await DisplayConfirmPopup(
            GetString("npc_give_title"),
            GetString("npc_title_give_confirm", RichText.Escape(selectedNpc.GetDisplayName()).Bold(), jobs[index].GetLabel(player, GetWorld(), false))))
        {
            return;
        }

        // Land may have changed hands while the questions stood open.
        var job = jobs[index];
        var province = GetWorld().GetProvinceById(job.ProvinceId);
        if (province == null || !CanStillAct(player) || !player.GetListRulingJobs().Contains(job))
        {
            ToastWithTranslation("activities_not_any_more");
        }
        else if (VeyrandZizedEngine.Instance.IsProvinceAtWar(province))
        {
            ToastWithTranslation("npc_give_title_error_war");
        }
        else
        {
            Toast(GetString("npc_title_given", selectedNpc.GetDisplayName(), job.GetLabel(selectedNpc, GetWorld(), false)));
            Characters.SwapJobBetweenNpcs(player, selectedNpc, province, job, true);
            UpdateUi();
        }
    });

    private void OnCancelBetrohed() => Run(async () =>
    {
        if (GetNpcById(selectedNpc.SpouseId) is not { IsDead: false } partner)
        {
            ToastWithTranslation("activities_not_any_more");
            return;
        }

        var text = GetString("npc_break_betrohed_hint", selectedNpc.GetDisplayName(), partner.GetDisplayName());
        if (!await DisplayConfirmPopup(selectedNpc.GetDisplayName(), text))
        {
            return;
        }

        if (selectedNpc.SpouseId == partner.Id)
        {
            Characters.CancelBetrohalEngagement(GetPlayerNpc(false), selectedNpc, partner);
            UpdateUi();
        }
        else
        {
            ToastWithTranslation("activities_not_any_more");
        }
    });

    private bool HasGuild() => GetWorld().GetAverageBuildingLevelInKingdom(GetPlayerNpc().CurrentKingdomId) != 0;

    private void OnGuildGiftClick()
    {
        if (!HasGuild())
        {
            ToastWithTranslation("guild_level_locked");
        }
        else if (!IsImprisoned("common_error_prison"))
        {
            NavigateToScreen(GuildGiftsScreen.GetScreenLink(), new NpcDetailsArgs(selectedNpc.Id));
        }
    }

    private void OnConsultNpcLogsClick()
    {
        var logs = selectedNpcRelationship?.GetListLogs();
        if (logs is not { Count: > 0 })
        {
            return;
        }

        var (last, former) = (logs[^1], logs.Count > 1 ? logs[^2] : null);
        var name = selectedNpc.GetDisplayName();
        var text = GetString("npc_rel_logs_part_1", name.Bold(), GetRelChangeLogLabel(last), last.GetReasonLabel(this));
        if (former != null && former.ChangeReason != last.ChangeReason)
        {
            text += "<br/><br/>" + GetString("npc_rel_logs_part_2", name, GetRelChangeLogLabel(former), former.GetReasonLabel(this));
        }

        Run(() => DisplayConfirmPopup(name, text, true));
    }

    private string GetRelChangeLogLabel(VeyrandNpcRelationshipLog log)
    {
        var direction = GetString(log.ChangeAmount < 0 ? "npc_rel_logs_worsen" : "npc_rel_logs_improved");
        return Math.Abs(log.ChangeAmount) switch
        {
            >= BigChange => GetString("npc_rel_logs_change_big") + " " + direction,
            <= SmallChange => GetString("npc_rel_logs_small") + " " + direction,
            _ => direction,
        };
    }

    private void OnMoveToMapClick()
    {
        SendEvent("EVENT_NPC_MAP_ZOOM");
        Driver.MoveMapToKingdom(selectedNpc.CurrentKingdomId);
    }

    private int GetImproveOpinionCost() => selectedNpc.GetImproveOpinionCost(GetKingdomById(selectedNpc.CurrentKingdomId));

    private string Gendered(string text) => DataContainer.Instance.ProceduralTextEngine.ReplaceGenderTexts(text, selectedNpc);

    /// <summary>Tells the player when the character sits in prison, where most things are impossible.</summary>
    private bool IsImprisoned(string refusalKey)
    {
        var isImprisoned = VeyrandPrisonEngine.Instance.IsNpcImprisoned(selectedNpc, false);
        if (isImprisoned)
        {
            ToastWithTranslation(refusalKey);
        }

        return isImprisoned;
    }

    private void Raise(Trigger trigger, Dictionary<string, object> parameters = null) =>
        Driver.TriggerEvent(trigger, parameters ?? new Dictionary<string, object> { ["target"] = selectedNpc }, 0);

    private static void ChangeRelationship(VeyrandNpc npc, VeyrandNpc other, int bonus, bool shouldResetCooldown) => Characters.ChangeRelationshipBetweenNpcs(
        npc, other, true, bonus, shouldResetCooldown, "generic", VeyrandNpcRelationship.RelationshipChangeReason.None);
}
