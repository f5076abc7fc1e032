using Veyrand.Core.Characters;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Online;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using ActivityType = Veyrand.Core.Simulation.VeyrandActivityMetadata.ActivityType;

namespace Veyrand.Game.Screens.Simulation;

/// <content>Why something can't be undertaken now, whatever it costs.</content>
public sealed partial class ActivitiesScreen
{
    private string GetHindrance(VeyrandActivityMetadata activity)
    {
        if (activity.Type == ActivityType.BecomeEmpire && !Kingdom.CanBeMadeAnEmpire)
        {
            return Kingdom.IsEmpire
                ? GetString("activities_make_empire_already")
                : GetString("activities_make_empire_too_small", VeyrandKingdom.ProvincesOfAnEmpire);
        }

        return FindHindrance(activity.Type) is { } key ? GetString(key) : GetHindrance(new ActivityLaunch(Player, activity));
    }

    /// <summary>The key of what stands in the way of this kind of activity; null when nothing does.</summary>
    private string FindHindrance(ActivityType type)
    {
        switch (type)
        {
            case ActivityType.ImprovePlot:
                var plot = VeyrandPlotEngine.Instance.GetPlotStartedByNpc(Player);
                return plot == null ? "activities_improve_plot_none" : plot.PlotBonus >= 1 ? "activities_improve_plot_already" : null;
            case ActivityType.SpreadRumors:
                return FindKing() == null || ListConspirators().Count == 0 ? "activities_no_target" : null;
            case ActivityType.AiDialogPromenade:
                return Player.GetWeddedSpouse() is not { IsDead: false } ? "activities_no_spouse"
                    : BackendService.Instance.IsLoggedIn ? null : "npc_dialog_network_error";
            case ActivityType.ChangeKingdomReligion:
                return ListReligionsExcept(Kingdom.MainReligionId).Count == 0 ? "activities_no_other_religion" : null;
            case ActivityType.PlayerNpcChangeReligion:
                return VeyrandOrdersEngine.Instance.IsMemberOfReligiousOrder(Player) ? "orders_change_religion_error"
                    : ListReligionsExcept(Player.CurrentReligionId).Count == 0 ? "activities_no_other_religion" : null;
            case ActivityType.ReligionSendPriests:
                return GetReligion() == null ? "activities_forbidden" : null;
            case ActivityType.AsksToBecomeAdvisorToKing:
                return FindKing() == null ? "activities_no_target"
                    : VeyrandCareerEngine.Instance.IsAdvisorToKing(Player, true) ? "activities_advisor_already" : null;
            case ActivityType.MoveToAnotherKingdom:
                return Player.GetWeddedSpouse()?.IsRuling() == true ? "activities_move_another_kingdom_ruling"
                    : Player.GetHighestJob()?.Type != VeyrandNpcJob.JobType.Courtisan || ListOtherKingdoms().Count == 0 ? "activities_forbidden" : null;
            default:
                return null;
        }
    }

    /// <summary>The king whom the player serves; null for the king himself.</summary>
    private VeyrandNpc FindKing() => VeyrandCharacterEngine.Instance.GetKingdomKing(Player.CurrentKingdomId) is { } king && king.Id != Player.Id ? king : null;

    private List<VeyrandNpc> ListConspirators() =>
        VeyrandCharacterEngine.Instance.GetRulingNpcsInKingdom(Player.CurrentKingdomId).FindAll(npc => npc.Id != Player.Id && npc.Id != FindKing()?.Id);

    private List<VeyrandReligionMetadata> ListReligionsExcept(string religionId) =>
    [
        .. VeyrandReligionEngine.Instance.GetListReligionsActiveInWorld(GetWorld())
            .Where(religion => religion.Id != religionId)
            .OrderBy(religion => religion.GetName(), StringComparer.CurrentCulture),
    ];

    private List<VeyrandKingdom> ListOtherKingdoms() =>
        [
            .. GetWorld().GetListCurrentKingdoms()
                .Where(kingdom => kingdom.Id != Player.CurrentKingdomId)
                .OrderBy(kingdom => kingdom.Name, StringComparer.CurrentCulture),
        ];
}
