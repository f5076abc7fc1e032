using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Realm;
using Veyrand.Core.War;
using Veyrand.Game.Screens.War;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Game.Screens.Characters;

/// <content>Claims, wars, plots and duels.</content>
public sealed partial class NpcDetailsScreen
{
    private void OnFabricateClaimClick() => Run(async () =>
    {
        var player = GetPlayerNpc(false);
        var name = selectedNpc.GetDisplayName();
        if (GetClaimRefusal(player, out var job) is { } refusal)
        {
            Toast(refusal);
            return;
        }

        var peace = VeyrandDiplomazuRevoru.Instance.GetTruceBetweenKingdoms(player.CurrentKingdomId, selectedNpc.CurrentKingdomId);
        if (peace != null && !await DisplayConfirmPopup(name, GetString("npc_casus_belli_truce", GetWorld().GetDateForDay(peace.EndWorldDay))))
        {
            return;
        }

        if (GetCapitalRefusal(player, job) is { } capital)
        {
            Toast(capital);
            return;
        }

        var war = VeyrandZizedEngine.Instance;
        var cost = war.GetCostOfCasiusBelli(player, selectedNpc);
        if (player.Gold < cost)
        {
            Toast(GetString("npc_casus_belli_error_gold", Number(cost)).FromHtmlComplete());
            return;
        }

        var time = WarTexts.TellTimeToClaim(player, selectedNpc);
        var text = GetString("npc_casus_belli_confirm", name.Bold(), Number(cost), war.GetOpinionImpactOfCasusBelli(player, selectedNpc), time);
        var titles = WarTexts.GetTitlesWarning(VeyrandWar.WarType.Conquest, player, job);
        string[] outlook = [Gendered(text), WarTexts.GetStrengths(player, selectedNpc, job), WarTexts.GetCountyAtStake(player, selectedNpc), titles];
        if (!await DisplayConfirmPopup(name, string.Join("<br><br>", outlook.OfType<string>())))
        {
            return;
        }

        // The title may have been lost, or another claim begun, while the questions stood open.
        if (!CanStillAct(player) || !selectedNpc.GetListRulingJobs().Contains(job) || GetClaimRefusal(player, out _) != null)
        {
            ToastWithTranslation("activities_not_any_more");
        }
        else if (player.Gold < cost)
        {
            Toast(GetString("npc_casus_belli_error_gold", Number(cost)).FromHtmlComplete());
        }
        else
        {
            war.StartCreatingCasusBelli(GetWorld(), player, selectedNpc, job);
            UpdateUi();
            ToastWithTranslation("npc_casus_belli_success");
        }
    });

    /// <summary>Why no claim can be forged; null when one can, on the title that is handed out.</summary>
    private string GetClaimRefusal(VeyrandNpc player, out VeyrandNpcJob job)
    {
        job = null;
        var name = selectedNpc.GetDisplayName();
        if (selectedNpc.GetListJobs().Find(player.IsFabricatingClaim) is { } claimed)
        {
            return player.HasClaim(claimed)
                ? GetString("npc_casus_belli_error_already_claimed", name)
                : GetString("npc_casus_belli_error_already_claiming_against", name, player.GetCasusBelliByJob(claimed).ProgressAsPercentage);
        }

        job = selectedNpc.GetHighestRulingJobOutsideOfKing();
        if (job != null && npcArgs.ProvinceContextId > 0)
        {
            // Whoever comes from a province means that province.
            job = selectedNpc.GetListRulingJobs().Find(other => other.Type == JobType.Duke && other.ProvinceId == npcArgs.ProvinceContextId) ?? job;
        }

        if (job == null || (job.KingdomId != player.CurrentKingdomId && job.Type != JobType.Duke))
        {
            return GetString("npc_casus_belli_error_foreign");
        }

        return player.ListCasusBelli.Find(claim => !claim.IsFinished) is { } other
            ? GetString("npc_casus_belli_error_already_claiming", GetNpcById(other.NpcTargetId)?.GetDisplayName(), GetKingdomById(other.KingdomId)?.Name)
            : null;
    }

    /// <summary>The province of a foreign capital falls last; null for any other.</summary>
    private string GetCapitalRefusal(VeyrandNpc player, VeyrandNpcJob job) => selectedNpc.CurrentKingdomId != player.CurrentKingdomId
        && GetWorld().GetProvinceById(job.ProvinceId) is { } province
        && province.MustFallLast(GetKingdomById(selectedNpc.CurrentKingdomId))
            ? GetString("npc_casus_belli_capital", province.Name)
            : null;

    private string GetClaimHint(VeyrandNpc player)
    {
        var price = Price(VeyrandZizedEngine.Instance.GetCostOfCasiusBelli(player, selectedNpc));
        return $"{GetString("npc_casus_belli_hint")}<br>{GetString("npc_casus_belli_price", price)}".FromHtmlComplete();
    }

    /// <summary>Why no war can be begun for the title that the player claims; null when one can.</summary>
    private string GetWarRefusal(VeyrandNpc player, VeyrandNpcJob job)
    {
        if (job == null)
        {
            return GetString("npc_casus_belli_none", selectedNpc.GetDisplayName());
        }

        var isForeign = job.KingdomId != player.CurrentKingdomId;
        return isForeign && job.Type != JobType.Duke ? GetString("npc_casus_belli_error_foreign")
            : VeyrandDiplomazuRevoru.Instance.GetTruceBetweenKingdoms(player.CurrentKingdomId, job.KingdomId) is { } truce
                ? GetString("war_start_error_truce", GetWorld().GetDateForDay(truce.EndWorldDay))
            : VeyrandPrisonEngine.Instance.IsNpcImprisoned(selectedNpc, false) ? GetString("war_start_error_prison")
            : isForeign && VeyrandZizedEngine.Instance.GetNpcWars(player).Exists(war => war.DefenseKingdomId == job.KingdomId)
                ? GetString("war_start_error_already_war", GetKingdomById(job.KingdomId)?.Name)
            : null;
    }

    private void OnStartWarClick()
    {
        var player = GetPlayerNpc(false);
        var job = selectedNpc.GetListJobs().Find(player.HasClaim);
        if (GetWarRefusal(player, job) is { } refusal)
        {
            Toast(refusal);
        }
        else
        {
            NavigateToScreen(StartWarScreen.GetScreenLink(), new StartWarArgs(selectedNpc, job));
            ChallengesEngine.GetInstance().AccomplishStarterChallenge(ChallengeModel.StarterChallengeType.WAR);
        }
    }

    private void OnCancelCasusBelliClick() => Run(async () =>
    {
        var name = selectedNpc.GetDisplayName();
        if (await DisplayConfirmPopup(name, GetString("npc_casus_belli_delete_confirm", name)))
        {
            GetPlayerNpc(false).RemoveClaim(selectedNpc.Id);
            UpdateUi();
        }
    });

    private void OnAskToJoinPlot()
    {
        var player = GetPlayerNpc(false);
        var plots = VeyrandPlotEngine.Instance;
        var plot = plots.GetPlotStartedByNpc(player);
        if (plot?.CanNpcJoinPlot(selectedNpc) != true || GetNpcById(plot.TargetNpcId) is not { } target)
        {
            ToastWithTranslation("activities_not_any_more");
            return;
        }

        if (IsImprisoned("plot_ask_prison"))
        {
            return;
        }

        var opinionOfPlayer = Characters.GetRelationshipBetweenNpcs(player, selectedNpc, true);
        var answer = ForeseeAnswerToPlot(player, target, plot);
        if (answer == Trigger.PlotInviteConspiratorSuccess)
        {
            plots.NpcJoinsPlot(target, plot, selectedNpc, Characters.GetRelationshipBetweenNpcs(selectedNpc, target, false), opinionOfPlayer);
        }

        Raise(answer, new Dictionary<string, object> { ["attacker"] = selectedNpc, ["target"] = target, ["plot"] = plot });
        UpdateUi();
    }

    /// <summary>Whether somebody joins depends on how much he hates the target and how much he trusts the player.</summary>
    private Trigger ForeseeAnswerToPlot(VeyrandNpc player, VeyrandNpc target, VeyrandPlot plot)
    {
        var plots = VeyrandPlotEngine.Instance;
        var opinionOfTarget = Characters.GetRelationshipBetweenNpcs(selectedNpc, target, false);
        if (opinionOfTarget == null || opinionOfTarget.RelationshipLevel > plots.GetMinOpinionThresholdToJoinPlot(player, selectedNpc, target, plot))
        {
            return Trigger.PlotInviteConspiratorFailure;
        }

        var opinionOfPlayer = Characters.GetRelationshipBetweenNpcs(player, selectedNpc, false)?.RelationshipLevel ?? 0;
        var needed = plots.GetMinRelationshipBetweenPlotterAndPotentialConspiratorToJoin(player, selectedNpc, plot);
        if (opinionOfPlayer >= needed)
        {
            return Trigger.PlotInviteConspiratorSuccess;
        }

        return opinionOfPlayer >= 0 && opinionOfPlayer + selectedNpc.GetImproveOpinionBonus(player) > needed
            ? Trigger.PlotInviteConspiratorFailureButPossible
            : Trigger.PlotInviteConspiratorFailure;
    }

    /// <summary>What the answer would be, and what is missing for a better one.</summary>
    private string GetJoinHint(VeyrandPlot plot)
    {
        var player = GetPlayerNpc(false);
        if (GetNpcById(plot.TargetNpcId) is not { } target)
        {
            return "";
        }

        var answer = ForeseeAnswerToPlot(player, target, plot);
        if (answer != Trigger.PlotInviteConspiratorFailure)
        {
            return GetString(answer == Trigger.PlotInviteConspiratorSuccess ? "plot_join_likely" : "plot_join_possible");
        }

        var opinionOfTarget = Characters.GetRelationshipBetweenNpcs(selectedNpc, target, false)?.RelationshipLevel ?? 0;
        var worstOpinion = VeyrandPlotEngine.Instance.GetMinOpinionThresholdToJoinPlot(player, selectedNpc, target, plot);
        return opinionOfTarget > worstOpinion
            ? GetString("plot_join_no_hatred", target.GetDisplayName(), opinionOfTarget, worstOpinion)
            : GetString(
                "plot_join_no_trust",
                Characters.GetRelationshipBetweenNpcs(player, selectedNpc, false)?.RelationshipLevel ?? 0,
                VeyrandPlotEngine.Instance.GetMinRelationshipBetweenPlotterAndPotentialConspiratorToJoin(player, selectedNpc, plot));
    }

    private void OnAskToStopPlot()
    {
        var plots = VeyrandPlotEngine.Instance;
        if (plots.GetListKnownPlots().Find(plot => plot.InitiatorNpcId == selectedNpc.Id) is { } plot)
        {
            var isStopped = plots.AskToStopPlot(plot, selectedNpc, GetPlayerNpc(false), 0);
            Raise(
                isStopped ? Trigger.AskToStopPlotSuccess : Trigger.AskToStopPlotFailure,
                new Dictionary<string, object> { ["target"] = selectedNpc, ["plot"] = plot });
            UpdateUi();
        }
        else
        {
            ToastWithTranslation("activities_not_any_more");
        }
    }

    private void OnAssassinateClick() => CreatePlotAgainstNpc(VeyrandPlot.PlotType.Assassinate, isIndependencePlot: false);

    private void OnReclaimThroneClick() => CreatePlotAgainstNpc(VeyrandPlot.PlotType.ClaimTitle, isIndependencePlot: false);

    private void OnCreateIndependenceWarClick() => CreatePlotAgainstNpc(VeyrandPlot.PlotType.ClaimTitle, isIndependencePlot: true);

    private NpcAction OfferPlot(string labelKey, string sprite, Action start, bool isAside = false)
    {
        var player = GetPlayerNpc(false);
        var refusal = VeyrandPlotEngine.Instance.IsNpcInPlot(player) ? GetString("plot_ask_join_already_in") : null;
        var price = refusal == null ? VeyrandPlotEngine.Instance.GetHighestPriceOfPlot(player, selectedNpc) : 0;
        var label = price > 0 ? $"{GetString(labelKey)} {$"0–{Number(price)}\u00A0COINS".FromHtmlComplete()}" : GetString(labelKey);
        return new NpcAction(label, sprite, start)
        {
            IsEnabled = player.IsOfAge,
            Refusal = player.IsOfAge ? refusal : null,
            Hint = !player.IsOfAge ? () => GetString("common_error_age")
                : price > 0 ? () => GetString("plot_spouse_hint", player.GetWeddedSpouse()?.GetDisplayName(), Number(price)).FromHtmlComplete()
                : null,
            IsAside = isAside,
        };
    }

    private void CreatePlotAgainstNpc(VeyrandPlot.PlotType type, bool isIndependencePlot)
    {
        var player = GetPlayerNpc(false);
        if (VeyrandPlotEngine.Instance.IsNpcInPlot(player))
        {
            ToastWithTranslation("plot_ask_join_already_in");
        }
        else if (!IsImprisoned("plot_ask_prison"))
        {
            var goldBefore = player.Gold;
            VeyrandPlotEngine.Instance.CreateNewPlotAgainstTarget(GetWorld(), player, selectedNpc, type, isIndependencePlot, false);
            ChallengesEngine.GetInstance().AccomplishStarterChallenge(ChallengeModel.StarterChallengeType.PLOT);
            if (VeyrandPlotEngine.Instance.IsNpcInPlot(player))
            {
                Toast(player.Gold < goldBefore
                    ? GetString("plot_started_paid", player.GetWeddedSpouse()?.GetDisplayName(), Number(goldBefore - player.Gold))
                    : GetString("plot_started"));
            }

            UpdateUi();
        }
    }

    private void OnDuelClick() => Run(async () =>
    {
        var player = GetPlayerNpc(false);
        var kingdom = GetKingdomById(player.CurrentKingdomId);
        var question = $"{GetString("duel_hint")}<br/>{GetString("duel_odds", player.GetWarAttributeForDuels(), selectedNpc.GetWarAttributeForDuels())}";
        question += kingdom.KingdomLawDuels == VeyrandKingdom.LawDuels.MortalDuelsAllowed ? $"<br/>{GetString("duel_law_sharp")}" : "";
        if (!kingdom.AllowsDuels())
        {
            ToastWithTranslation("duel_law_forbidden");
        }
        else if (await DisplayConfirmPopup(GetString("duel_title"), question))
        {
            if (VeyrandZizedEngine.Instance.CanNpcsDuel(player, selectedNpc) && VeyrandZizedEngine.Instance.StartDuel(player, selectedNpc, kingdom))
            {
                UpdateUi();
            }
            else
            {
                ToastWithTranslation("activities_not_any_more");
            }
        }
    });
}
