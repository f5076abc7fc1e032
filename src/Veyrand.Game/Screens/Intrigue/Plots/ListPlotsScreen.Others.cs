using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Simulation;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.War;
using Veyrand.Game.UI;
using Trigger = Veyrand.Core.Simulation.VeyrandTriggerEvent.TriggerEvent;

namespace Veyrand.Game.Screens.Intrigue;

/// <content>Other people's plots: talked down, joined, or answered with prison and war.</content>
public sealed partial class ListPlotsScreen
{
    private const int FaithBonus = VeyrandPlotEngine.BONUS_USE_FAITH_ASK_STOP_PLOT;

    public int PriceSacredPointsAskStop = 10;

    private IEnumerable<NpcAction> GetActionsAgainst(VeyrandPlot plot, VeyrandNpc initiator, VeyrandNpc player)
    {
        // Whoever has refused once refuses always.
        var hint = plot.HasPlayerTriedToStopIt ? "plot_ask_stop_again" : "plot_ask_stop_hint";
        var isMember = plot.InvolvesNpc(player);
        yield return Offer(plot, "plot_ask_stop", "talent-diplomacy", () => OnAskToStopClick(plot, initiator, 0), hint);
        yield return Offer(
            plot, isMember ? "plot_stop_supporting" : "plot_join", "talent-intrigue", () => OnJoinOrLeaveClick(plot, initiator), isMember
                ? null
                : "plot_join_hint",
            plot.TargetNpcId == player.Id ? GetString("plot_join_self") : null);
        yield return Offer(plot, "plot_conspirators_see", "people", () => OnSeeConspiratorsClick(plot));
        yield return Offer(plot, "npc_declare_war", "army", () => OnDeclareWarClick(plot, initiator), null, GetWarRefusal(plot, initiator));
        yield return Offer(
            plot, "plot_ask_stop_faith", "faith", () => OnAskToStopWithFaithClick(plot, initiator), hint,
            player.SacredPoints < PriceSacredPointsAskStop ? GetString("plot_ask_stop_faith_error", PriceSacredPointsAskStop).FromHtmlComplete() : null,
            PriceSacredPointsAskStop);
        var arrest = new PlotterArrest(plot, initiator, player);
        yield return Offer(
            plot, "plot_imprison", "lock", () => OnImprisonClick(arrest, initiator), null, arrest.GetRefusalKey() is { } key ? GetString(key) : null);
        foreach (var activity in VeyrandGameEngine.Instance.PlotActivityMetadatas.GetEligibleActionsForNpc(GetWorld(), initiator, player))
        {
            yield return new NpcAction(
                GetNameWithPrices(activity).FromHtmlComplete(), activity.ActivityIcon?.Name, () => OnPlotActivityClick(activity, initiator))
            {
                IsEnabled = GetActivityRefusal(activity, initiator) == null,
                Hint = () => GetActivityRefusal(activity, initiator) ?? "",
            };
        }
    }

    /// <summary>The name alone tells one price; what costs faith may cost gold too.</summary>
    private static string GetNameWithPrices(VeyrandActivityMetadata activity) => activity is { SacredPointsCost: >= 1, GoldCost: >= 1 }
        ? $"{activity.GetNameWithPrice()} ({activity.GoldCost}COINS)"
        : activity.GetNameWithPrice();

    private void OnAskToStopClick(VeyrandPlot plot, VeyrandNpc initiator, int bonusProbability)
    {
        var isStopped = Plots.AskToStopPlot(plot, initiator, GetPlayerNpc(false), bonusProbability);
        VeyrandGameEngine.Instance.TriggerEvent(
            isStopped ? Trigger.AskToStopPlotSuccess : Trigger.AskToStopPlotFailure,
            new Dictionary<string, object> { ["target"] = initiator, ["plot"] = plot },
            0);
        UpdateUi();
    }

    private void OnAskToStopWithFaithClick(VeyrandPlot plot, VeyrandNpc initiator)
    {
        var player = GetPlayerNpc(false);
        if (player.SacredPoints < PriceSacredPointsAskStop)
        {
            ToastWithTranslation("common_error_sacred");
            return;
        }

        player.AddSacredPoints(-PriceSacredPointsAskStop);
        OnAskToStopClick(plot, initiator, FaithBonus);
    }

    private void OnJoinOrLeaveClick(VeyrandPlot plot, VeyrandNpc initiator)
    {
        var player = GetPlayerNpc(false);
        if (plot.TargetNpcId == player.Id)
        {
            ToastWithTranslation("plot_join_self");
            return;
        }

        if (plot.InvolvesNpc(player))
        {
            plot.RemoveConspirator(player);
            ToastWithTranslation("plot_left");
        }
        else
        {
            plot.AddConspirator(player);
            VeyrandGameEngine.Instance.TriggerEvent(
                Trigger.PlotPlayerJoins, new Dictionary<string, object> { ["attacker"] = initiator, ["target"] = GetNpcById(plot.TargetNpcId) }, 0);
        }

        UpdateUi();
    }

    /// <summary>Why no war can be made of it; null when it can.</summary>
    private string GetWarRefusal(VeyrandPlot plot, VeyrandNpc initiator) =>
        plot.TargetNpcId != GetPlayerNpc(false).Id ? GetString("plot_declare_war_target")
        : initiator.GetHighestJob() is not { IsRuling: true } || initiator.GetHighestRulingJobOutsideOfKing() == null ? GetString("plot_declare_war_title")
        : null;

    private void OnDeclareWarClick(VeyrandPlot plot, VeyrandNpc initiator) => Run(async () =>
    {
        if (!await DisplayConfirmPopup(
            RichText.Escape(initiator.FirstName),
            GetString("plot_declare_war_confirm", RichText.Escape(initiator.GetDisplayName())),
            false,
            ConfirmPopupHeaderSprite))
        {
            return;
        }

        if (initiator.IsDead || GetWarRefusal(plot, initiator) != null)
        {
            ToastWithTranslation("activities_not_any_more");
            return;
        }

        var player = GetPlayerNpc(false);
        var world = GetWorld();
        var claimedJob = VeyrandZizedEngine.Instance.CreateCasusBelliToStartWar(player, initiator, VeyrandWar.WarType.PunishmentWar);
        if (claimedJob.KingdomId != player.CurrentKingdomId
            && !world.CanKingdomTravelToOtherProvince(
                VeyrandGameEngine.Instance.WorldMetadatas,
                GetKingdomById(player.CurrentKingdomId),
                GetKingdomById(claimedJob.KingdomId),
                claimedJob.ProvinceId))
        {
            ToastWithTranslation("plot_declare_war_too_far");
            return;
        }

        NavigateToScreen(StartWarScreen.GetScreenLink(), new StartWarArgs(initiator, claimedJob));
    });

    private void OnImprisonClick(PlotterArrest arrest, VeyrandNpc initiator) => Run(async () =>
    {
        var name = RichText.Escape(initiator.FirstName);
        var question = GetString("plot_imprison_confirm", name, PlotterArrest.OpinionPenalty, 100 - arrest.Chance);
        if (arrest.IsRisky
            && arrest.GetRefusalKey() == null
            && !await DisplayConfirmPopup(GetString("plot_imprison"), question, false, ConfirmPopupHeaderSprite))
        {
            return;
        }

        var outcome = arrest.Attempt();
        UpdateUi();
        if (outcome == PlotterArrest.Outcome.Refused)
        {
            ToastWithTranslation(arrest.GetRefusalKey() ?? "activities_not_any_more");
            return;
        }

        var isCaught = outcome == PlotterArrest.Outcome.Imprisoned;
        Toast(GetString(isCaught ? "plot_imprison_success" : "plot_imprison_failure", name));
        PlaySound(isCaught ? FxManager.AvailableSounds.SUCCESS : FxManager.AvailableSounds.FAILURE);
    });
}
