using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.UI;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Game.Screens.Intrigue;

/// <content>The player's own plot, and who is in a plot.</content>
public sealed partial class ListPlotsScreen
{
    private const int BestOpinionOfTarget = 10;

    private IEnumerable<NpcAction> GetOwnActions(VeyrandPlot plot) =>
    [
        Offer(plot, "plot_cancel", "delete", () => OnCancelClick(plot), "plot_cancel_hint"),
        Offer(plot, "plot_find_conspirators", "people", () => OnFindConspiratorsClick(plot), "plot_find_conspirators_hint"),
        Offer(plot, "plot_find_conspirators_with_gold", "search", () => OnPotentialConspiratorsClick(plot), "plot_find_conspirators_with_gold_hint"),
        Offer(plot, "plot_conspirators_see", "talent-intrigue", () => OnSeeConspiratorsClick(plot)),
    ];

    private void OnCancelClick(VeyrandPlot plot) => Run(async () =>
    {
        if (await DisplayConfirmPopup(GetString("plot_cancel"), GetString("plot_cancel_confirm")))
        {
            // It may have struck, or failed, while the player was thinking.
            ToastWithTranslation(plot.TargetNpcId == null ? "plot_over" : "plot_cancelled");
            if (plot.TargetNpcId != null)
            {
                plot.CancelPlot();
            }

            UpdateUi();
        }
    });

    private void OnFindConspiratorsClick(VeyrandPlot plot)
    {
        var joined = Plots.PlayerTriesToFindConspirators(GetPlayerNpc(false), plot, false);
        UpdateUi();
        Toast(joined == 0 ? GetString("plot_find_conspirators_nobody") : GetString("plot_find_conspirators_success", joined));
    }

    /// <summary>Everybody in the realm who has no love for the target, the mighty first.</summary>
    private void OnPotentialConspiratorsClick(VeyrandPlot plot)
    {
        var player = GetPlayerNpc(false);
        var target = GetNpcById(plot.TargetNpcId);
        var opinions = VeyrandCharacterEngine.Instance.GetRelationshipsForNpc(target.Id)
            .Where(relationship => relationship.RelationshipLevel <= BestOpinionOfTarget)
            .Select(relationship => (Npc: GetNpcById(relationship.GetOtherNpcId(target)), relationship.RelationshipLevel))
            .Where(entry => entry.Npc is { IsDead: false } npc && npc != player && npc.CurrentKingdomId == player.CurrentKingdomId && !plot.InvolvesNpc(npc))
            .OrderByDescending(entry => entry.Npc.GetHighestJob()?.IsRuling == true)
            .ThenByDescending(entry => entry.Npc.GetHighestJob()?.Type ?? JobType.None)
            .ThenBy(entry => entry.RelationshipLevel)
            .ThenBy(entry => entry.Npc.FirstName, StringComparer.CurrentCulture)
            .Select(entry => entry.Npc)
            .ToList();
        if (opinions.Count == 0)
        {
            ToastWithTranslation("plot_find_conspirators_empty");
            return;
        }

        NavigateToScreen(
            NpcPickerScreen.GetScreenLink(),
            new NpcPickerArgs(GetPlotTitle(plot, target), opinions, NpcPickerScreen.NpcPickerConfig.RelationshipWith, false, -1)
            {
                NpcRelationshipSubject = target,
            });
    }

    private void OnSeeConspiratorsClick(VeyrandPlot plot) => Run(async () =>
    {
        plotWithOpenList = null;
        var player = GetPlayerNpc(false);
        while (plot.TargetNpcId != null)
        {
            var conspirators = plot.GetInvolvedNpcIds().Select(GetNpcById).Where(npc => npc != null).ToList();
            var index = await OpenOptionsMenu(
                GetString("plots_title"),
                conspirators.ConvertAll(
                    npc => plot.HasConspiratorBeenRevealed(player, npc) ? RichText.Escape(npc.GetDisplayName()) : GetString("plot_conspirators_unknown")),
                false,
                false);
            if (index < 0)
            {
                return;
            }

            if (plot.HasConspiratorBeenRevealed(player, conspirators[index]))
            {
                plotWithOpenList = plot;
                SeeNpcDetails(conspirators[index]);
                return;
            }

            ToastWithTranslation("plot_conspirators_unknown_hint");
        }
    });
}
