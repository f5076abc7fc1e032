using Veyrand.Core.Foundation;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using AdvisorType = Veyrand.Core.Realm.VeyrandAdvisorsCouncil.AdvisorType;

namespace Veyrand.Game.Screens.Realm;

/// <content>Once a year an advisor goes on a mission.</content>
public sealed partial class AdvisorsScreen
{
    public List<VeyrandActivityMetadata> GetListAvailableActivities() => VeyrandEventDirectorEngine.Instance.GetListAvailableActivities(
        GetPlayerNpc(false), VeyrandActivityMetadata.ActivityUiScreen.Advisors);

    public void OnMissionClick(AdvisorType type) => Run(async () =>
    {
        var missions = GetListAvailableActivities().FindAll(activity => activity.RequiredAdvisorType == type);
        if (missions.Count == 0)
        {
            return;
        }

        var index = await OpenOptionsMenu(
            GetStringArray("advisor_types")[(int)type], missions.ConvertAll(Describe), shouldPauseGame: true, shouldUseLargeTemplate: true);
        if (index >= 0)
        {
            OnMissionSelected(type, missions[index]);
        }
    });

    public void OnMissionSelected(AdvisorType type, VeyrandActivityMetadata activity)
    {
        var player = GetPlayerNpc(false);
        if (player.GetAdvisorsCouncil() is not { IsMissionAvailable: true } council || council.GetAdvisorForType(type) is not { } advisor)
        {
            return;
        }

        var isFailure = activity.CanHaveFailure && council.GetAdvisorBonus(type) + RandomExtension.RollD6() < activity.AdvisorEventDifficulty;
        StartActivity(
            player,
            activity,
            hasStarted =>
            {
                if (hasStarted)
                {
                    OnMissionLaunched(council);
                }
            },
            advisor,
            hint => $"{hint.ReplaceName("{TARGET}", advisor.GetDisplayName(true))}<br/>{GetString("advisors_mission_risk")}",
            isFailure);
    }

    public void OnMissionLaunched(VeyrandAdvisorsCouncil council)
    {
        council.OnMissionLaunched();
        UpdateUi();
        ToastWithTranslation("advisors_mission_start");
        PlaySound(FxManager.AvailableSounds.SUCCESS);
    }

    private string Describe(VeyrandActivityMetadata mission) =>
        $"{mission.GetNameWithPrice()}<br/><size=80%>{GetString("activities_may_bring", mission.GetGainsLabel(this))}</size>";
}
