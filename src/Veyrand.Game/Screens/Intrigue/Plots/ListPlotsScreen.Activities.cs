using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Simulation;
using Veyrand.Game.UI;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Game.Screens.Intrigue;

/// <content>What else can be undertaken with a plotter, and what the spies say.</content>
public sealed partial class ListPlotsScreen
{
    private const int HighWarAttrition = 12;

    public void OnSpyReportClick() => Run(async () =>
    {
        var lines = GetSpyReport(GetPlayerNpc(false)).ToList();
        var text = string.Join("<br><br>", lines.DefaultIfEmpty("plot_spy_report_empty").Select(key => GetString(key)));
        await DisplayConfirmPopup(GetString("plot_spy_report"), text, true, ConfirmPopupHeaderSprite);
    });

    /// <summary>The keys of all that threatens the player.</summary>
    private IEnumerable<string> GetSpyReport(VeyrandNpc player)
    {
        var kingdom = GetKingdomById(player.CurrentKingdomId);
        if (player.HasTooManyTitles(kingdom))
        {
            yield return "plot_spy_report_too_many_titles";
        }

        if (GetNpcById(VeyrandRivalryEngine.Instance.GetRivalId(player)) != null)
        {
            yield return "plot_spy_report_rival";
        }

        if (Plots.GetPlotTargettingNpc(player) != null)
        {
            yield return "plot_spy_report_plot";
        }

        if (player.GetHighestJob() is not { Type: JobType.King, IsRuling: true })
        {
            yield break;
        }

        if (kingdom.WarAttrition > HighWarAttrition)
        {
            yield return "plot_spy_report_war_attrition";
        }

        var characters = VeyrandCharacterEngine.Instance;
        var dukes = characters.GetListDukesInKingdom(kingdom.Id, true).FindAll(duke => duke != player);
        if (dukes.Count > 0 && dukes.Average(duke => characters.GetRelationshipBetweenNpcs(player, duke, false)?.RelationshipLevel ?? 0) < 0)
        {
            yield return "plot_spy_report_unhappy_dukes";
        }

        if (dukes.Exists(duke => duke.IsOverallAggressive))
        {
            yield return "plot_spy_report_aggressive_duke";
        }
    }

    /// <summary>Why the activity can't begin now; null when it can.</summary>
    private string GetActivityRefusal(VeyrandNpcActivityMetadata activity, VeyrandNpc initiator)
    {
        var player = GetPlayerNpc(false);
        return GetRefusal(new ActivityLaunch(player, activity) { Target = initiator })
            ?? (ReligiousTrial.IsTrial(activity) && !ReligiousTrial.CanBeTried(initiator, player) ? GetString("plot_religious_trial_invalid") : null);
    }

    private void OnPlotActivityClick(VeyrandNpcActivityMetadata activity, VeyrandNpc initiator) => Run(async () =>
    {
        var player = GetPlayerNpc(false);
        var religion = VeyrandGameEngine.Instance.VeyrandReligionMetadatas.GetReligionById(GetKingdomById(player.CurrentKingdomId).MainReligionId);
        var question = activity.GetFormattedConfirmMessage(player).ReplaceName("{TARGET}", RichText.Escape(initiator.FirstName));
        question = DataContainer.Instance.ProceduralTextEngine.ReplaceGenderTexts(question, initiator, false);
        if (activity.IsReligiousActivity() && religion != null)
        {
            question = question.ReplaceWord("{PRIESTS}", religion.DukeJobNamePluralText.GetText());
        }

        if (!await DisplayConfirmPopup(activity.GetConfirmTitle(), WithGains(question, activity).FromHtmlComplete(), false, activity.ActivityConfirmPopupImage))
        {
            return;
        }

        if (GetActivityRefusal(activity, initiator) is { } refusal)
        {
            Toast(refusal);
            return;
        }

        var isTrial = ReligiousTrial.IsTrial(activity);
        var launch = new ActivityLaunch(player, activity)
        {
            Target = initiator,
            Parameters = isTrial ? ReligiousTrial.GetEventParameters(player) : [],
            UsesAltEnd = isTrial && ReligiousTrial.RollAcquittal(player),
        };
        if (TryLaunch(launch))
        {
            ToastStart(activity);
        }

        UpdateUi();
    });
}
